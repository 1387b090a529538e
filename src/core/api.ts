import { type HttpAnswer, type HttpRequest, send } from '@/platform/http';
import { packed } from '@/platform/packed';
import { randomUuid } from '@/platform/uuid';
import { track } from './analytics';
import { API_BASE_URL } from './config';
import { createSignal } from './signal';
import { wait } from './time';
import { isServerSilent, server, serverReached, untilDone } from './untilDone';
import { REQUEST_ID, SERVER_MARK } from './wire';
import { isTimeoutError, withTimeout } from './withTimeout';

const TOKEN_WAIT_MS = 10_000;
const SILENCE_MS = 15_000;
const PACKED_FROM = 2_000;
const REPEAT_AFTER_MS = 800;
const REPEAT_WITHIN_MS = 5_000;
const SLOW_MS = 5_000;
/** This route needs no account, and returns nothing: a response only shows that the server can be reached. */
const KNOCK = '/api';
const KNOCK_AGAIN_MS = 10_000;

export class CloudError extends Error {
  constructor(
    /** The response's HTTP status, or 0 if none came. The app's own errors may have a status, too. */
    readonly status: number,
    /**
     * The server's error code, or one of the app's, such as 'timeout', 'offline', 'signed_out', or 'unknown'
     * if something other than the server may have responded.
     */
    readonly code: string,
  ) {
    super(`${status} ${code}`);
  }

  /** Whether no response came, or one that may not be the server's. */
  get isUnanswered(): boolean {
    return this.status === 0 || this.code === 'unknown';
  }
}

/** Whether the server has refused the request for good. After any other error, a retry may succeed. */
export const isRefusal = (error: unknown): error is CloudError =>
  error instanceof CloudError &&
  error.status >= 400 &&
  error.status < 500 &&
  error.status !== 401 &&
  !['unknown', 'rate_limited'].includes(error.code);

/** Ignores a refusal, so that `untilDone` doesn't repeat the request, and rethrows any other error. */
export function passRefusal(error: unknown): void {
  if (!isRefusal(error)) throw error;
}

type Content = Pick<HttpRequest, 'method' | 'credentials' | 'headers' | 'body'>;

export interface CloudRequestInit extends Partial<Content> {
  /** How long the request may go without any progress, if not `SILENCE_MS`. */
  silenceMs?: number;
  /**
   * Makes the server do the request only once, however often it is sent. The value is the request's id. With
   * `true`, the same request keeps one id until the server has done or refused it.
   */
  once?: string | true;
}

/** The server's record of the signed-in user. */
export interface CloudUser {
  readonly profileId: string;
  readonly displayName: string | null;
  readonly username: string | null;
  readonly avatarUrl: string | null;
  readonly avatarEmoji: string | null;
  /** The app language chosen last on any device, and when (epoch milliseconds). */
  readonly language: string | null;
  readonly languageUpdatedAt: number | null;
  /** Server sync is on for the account unless this is false. */
  readonly syncEnabled?: boolean;
}

export type CloudTokenGetter = () => Promise<string | null | undefined>;

/** Tells this device apart from the user's others. New at each launch. */
export const CLOUD_DEVICE_ID = randomUuid();

/** Emits the server's code when it rejects a session token that the getter considered valid. */
export const tokenRefused = createSignal<string>();

let getToken: CloudTokenGetter | undefined;

/** `account/account.ts` sets the source of session tokens at sign-in, and removes it at sign-out. */
export function setCloudTokenGetter(getter: CloudTokenGetter | null | undefined): void {
  getToken = getter ?? undefined;
}

/** Any error but a `CloudError` means that there was no response. */
const asCloudError = (error: unknown) =>
  error instanceof CloudError ? error : new CloudError(0, isTimeoutError(error) ? 'timeout' : 'offline');

/** Marks the server as reachable, and emits `serverReached` if it wasn't. */
function noteAnswer(): void {
  const wasSilent = isServerSilent();
  server.silence = undefined;
  if (wasSilent) serverReached.emit();
}

/**
 * Called when a request got no response, or no session token could be fetched for it. Some networks block
 * single requests, so the server counts as unreachable only once a plain request to `/api` fails too.
 */
function knock(): void {
  if (server.silence) return;
  server.silence = 'suspected';
  const ask = () =>
    exchange(KNOCK, API_BASE_URL + KNOCK, { headers: {} }).catch(() => {
      // Another request may have got a response meanwhile.
      if (server.silence) server.silence = 'certain';
      throw new Error('Nobody answers');
    });
  void untilDone('reaching the server', ask, () => server.silence !== undefined, KNOCK_AGAIN_MS);
}

const withoutIds = (path: string) =>
  path.replace(/\/[0-9a-f-]{8,}/g, '/:id').replace(/\/[A-Z0-9]{8}(?=\/|$)/g, '/:id');

/** Measures one phase of a request, and reports a slow one to analytics. */
function stopwatch(phase: 'token' | 'fetch', route: string) {
  const start = Date.now();
  return (outcome: string) => {
    const ms = Date.now() - start;
    if (ms >= SLOW_MS) track('cloud_slow', { path: withoutIds(route), phase, ms, outcome });
  };
}

async function sessionToken(route: string): Promise<string> {
  if (!getToken) throw new CloudError(401, 'signed_out');
  const done = stopwatch('token', route);
  let token: string | null | undefined;
  try {
    token = await withTimeout(getToken(), TOKEN_WAIT_MS, 'The token');
  } catch (error) {
    const failure = asCloudError(error);
    done(failure === error || failure.code === 'timeout' ? failure.code : 'error');
    if (failure.isUnanswered) knock();
    throw failure;
  }
  done('ok');
  if (!token) throw new CloudError(401, 'signed_out');
  return token;
}

/** Compresses a long text, as the server does in its responses. */
async function pack(request: Content): Promise<Content> {
  const { body, headers } = request;
  if (typeof body !== 'string' || body.length < PACKED_FROM) return request;
  return { ...request, body: await packed(body), headers: { ...headers, 'Content-Encoding': 'gzip' } };
}

/** Sends a request. It may be slow, but times out once nothing is sent or received for `silenceMs`. */
async function exchange(route: string, url: string, request: Content, silenceMs = SILENCE_MS) {
  const done = stopwatch('fetch', route);
  const abort = new AbortController();
  let silence: ReturnType<typeof setTimeout> | undefined;
  try {
    const answer = await new Promise<HttpAnswer>((resolve, reject) => {
      function onProgress(): void {
        clearTimeout(silence);
        silence = setTimeout(() => reject(new CloudError(0, 'timeout')), silenceMs);
      }
      onProgress();
      pack(request)
        .then((content) => send(url, { ...content, signal: abort.signal, onProgress }))
        .then(resolve, reject);
    });
    if (!answer.header(SERVER_MARK)) throw new CloudError(answer.status, 'unknown');
    done(String(answer.status));
    noteAnswer();
    return answer;
  } catch (error) {
    const failure = asCloudError(error);
    done(failure.status ? String(failure.status) : failure.code);
    abort.abort();
    if (route !== KNOCK) knock();
    throw failure;
  } finally {
    clearTimeout(silence);
  }
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const sendsDeviceId = (method: string, route: string) =>
  (method === 'POST' && route === '/api/sync/push') || (method === 'PATCH' && route === '/api/me');

const routeOf = (path: string) => path.replace(/\?.*/s, '');

/** The ids of `once` requests that were neither done nor refused yet, so that a retry sends the same id. */
const undecided = new Map<string, string>();

function idOf(request: string): string {
  const id = undecided.get(request) ?? randomUuid();
  undecided.set(request, id);
  return id;
}

/** Sends one request, and adds no session token. Returns and throws the same as `cloudRequest`. */
export async function openRequest<T = unknown>(path: string, init: CloudRequestInit = {}): Promise<T> {
  if (!API_BASE_URL) throw new CloudError(0, 'offline');
  const { once, silenceMs, ...content } = init;
  const request = [init.method, path, init.body].join(' ');
  const headers = {
    ...init.headers,
    ...(typeof init.body === 'string' && { 'Content-Type': 'application/json' }),
    ...(once && { [REQUEST_ID]: once === true ? idOf(request) : once }),
  };
  const sent = { ...content, headers };
  const { status, text } = await exchange(routeOf(path), API_BASE_URL + path, sent, silenceMs);
  const body = status === 204 ? undefined : parseJson(text);
  if (status === 204 || (status < 300 && body !== undefined)) {
    undecided.delete(request);
    return body as T;
  }
  const code = (body as { error?: { code?: unknown } } | null | undefined)?.error?.code;
  const error = new CloudError(status, typeof code === 'string' && code ? code : 'unknown');
  if (isRefusal(error)) undecided.delete(request);
  throw error;
}

async function attempt(path: string, method: string, init: CloudRequestInit): Promise<unknown> {
  const route = routeOf(path);
  const headers = {
    ...init.headers,
    Authorization: `Bearer ${await sessionToken(route)}`,
    ...(sendsDeviceId(method, route) && { 'X-Device-Id': CLOUD_DEVICE_ID }),
  };
  try {
    return await openRequest(path, { ...init, method, headers });
  } catch (error) {
    if (error instanceof CloudError && error.status === 401 && error.code !== 'unknown')
      tokenRefused.emit(error.code);
    throw error;
  }
}

const isPassing = (error: unknown) =>
  error instanceof CloudError &&
  (['timeout', 'offline'].includes(error.code) || [500, 501, 502, 503, 504].includes(error.status));

/**
 * Sends a request as the signed-in user, and returns the parsed response, or undefined for a 204. Every
 * failure is a `CloudError`. A GET that quickly fails for a temporary reason is retried once.
 */
export async function cloudRequest<T = unknown>(path: string, init: CloudRequestInit = {}): Promise<T> {
  const method = (init.method ?? 'GET').toUpperCase();
  const start = Date.now();
  try {
    return (await attempt(path, method, init)) as T;
  } catch (error) {
    if (method !== 'GET' || !isPassing(error) || Date.now() - start >= REPEAT_WITHIN_MS) throw error;
  }
  await wait(REPEAT_AFTER_MS);
  return (await attempt(path, method, init)) as T;
}

/** Returns the authorization header for downloads that don't use `cloudRequest`; empty without a token. */
export async function cloudAuthHeaders(): Promise<Record<string, string>> {
  try {
    const token = getToken && (await withTimeout(getToken(), TOKEN_WAIT_MS, 'The token'));
    return token ? { Authorization: `Bearer ${token}` } : {};
  } catch {
    return {};
  }
}

type Account = { user: CloudUser };

export const cloud = {
  me: () => cloudRequest<Account>('/api/me'),
  patchMe: (fields: Partial<CloudUser>) =>
    cloudRequest<Account>('/api/me', { method: 'PATCH', body: JSON.stringify(fields) }),
  deleteAccount: () => cloudRequest<void>('/api/me', { method: 'DELETE' }),
};
