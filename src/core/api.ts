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
/** It needs no account, and answers nothing but that the server is there. */
const KNOCK = '/api';
const KNOCK_AGAIN_MS = 10_000;

/** Why a call to the server failed. */
export class CloudError extends Error {
  constructor(
    /** The answer's HTTP status, 0 when no answer came. */
    readonly status: number,
    /** The server's own code, or 'timeout', 'offline', 'signed_out' or 'unknown': somebody else may have answered. */
    readonly code: string,
  ) {
    super(`${status} ${code}`);
  }

  /** Or somebody else did. */
  get isUnanswered(): boolean {
    return this.status === 0 || this.code === 'unknown';
  }
}

/** The server's own last word on a request. Any other failure says nothing about it, and is worth another try. */
export const isRefusal = (error: unknown): error is CloudError =>
  error instanceof CloudError &&
  error.status >= 400 &&
  error.status < 500 &&
  error.status !== 401 &&
  !['unknown', 'rate_limited'].includes(error.code);

/** For what is repeated until it is done: the server's last word ends it, too. */
export function passRefusal(error: unknown): void {
  if (!isRefusal(error)) throw error;
}

type Content = Pick<HttpRequest, 'method' | 'credentials' | 'headers' | 'body'>;

export interface CloudRequestInit extends Partial<Content> {
  /** How long nothing may come or go, where that isn't as long as for others. */
  silenceMs?: number;
  /** The server does it once, however often it is sent: under this id or, with `true`, until it has answered. */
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
  /** Server sync is on for the account unless this says false. */
  readonly syncEnabled?: boolean;
}

export type CloudTokenGetter = () => Promise<string | null | undefined>;

/** Tells this launch apart from the user's other devices. */
export const CLOUD_DEVICE_ID = randomUuid();

/** The server didn't take a token that the getter held for good. Tells its code. */
export const tokenRefused = createSignal<string>();

let getToken: CloudTokenGetter | undefined;

/** Whoever knows the signed-in user hands in the source of session tokens, and takes it away at sign-out. */
export function setCloudTokenGetter(getter: CloudTokenGetter | null | undefined): void {
  getToken = getter ?? undefined;
}

/** Whatever else went wrong, nobody answered. */
const asCloudError = (error: unknown) =>
  error instanceof CloudError ? error : new CloudError(0, isTimeoutError(error) ? 'timeout' : 'offline');

/** Somebody answered. */
function noteAnswer(): void {
  const wasSilent = isServerSilent();
  server.silence = undefined;
  if (wasSilent) serverReached.emit();
}

/** Nobody did. A network may refuse one kind of request alone, so another one tells whether the server is out of reach. */
function knock(): void {
  if (server.silence) return;
  server.silence = 'suspected';
  const ask = () =>
    exchange(KNOCK, API_BASE_URL + KNOCK, { headers: {} }).catch(() => {
      // Another request may have been answered meanwhile.
      if (server.silence) server.silence = 'certain';
      throw new Error('Nobody answers');
    });
  void untilDone('reaching the server', ask, () => server.silence !== undefined, KNOCK_AGAIN_MS);
}

const withoutIds = (path: string) =>
  path.replace(/\/[0-9a-f-]{8,}/g, '/:id').replace(/\/[A-Z0-9]{8}(?=\/|$)/g, '/:id');

/** Starts a watch on one phase of a call; a slow one is worth an event. */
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

/** A long text goes packed, as do the server's. */
async function pack(request: Content): Promise<Content> {
  const { body, headers } = request;
  if (typeof body !== 'string' || body.length < PACKED_FROM) return request;
  return { ...request, body: await packed(body), headers: { ...headers, 'Content-Encoding': 'gzip' } };
}

/** On a slow line it may take as long as it likes, but nothing may stall. */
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

/** The ids of requests that are neither done nor refused for good. Whoever tries again sends the same request. */
const undecided = new Map<string, string>();

function idOf(request: string): string {
  const id = undecided.get(request) ?? randomUuid();
  undecided.set(request, id);
  return id;
}

/** One request that needs no account; it answers and fails as `cloudRequest` does. */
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
 * Sends one request to the server as the signed-in user and gives the parsed answer, nothing for a 204.
 * Every failure is a `CloudError`. A read that fails fast is tried once more.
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

/** The header for images that the app's views load themselves; empty without a token. */
export async function cloudAuthHeaders(): Promise<Record<string, string>> {
  try {
    const token = getToken && (await withTimeout(getToken(), TOKEN_WAIT_MS, 'The token'));
    return token ? { Authorization: `Bearer ${token}` } : {};
  } catch {
    return {};
  }
}

type Account = { user: CloudUser };

/** The calls on the user's own account. */
export const cloud = {
  me: () => cloudRequest<Account>('/api/me'),
  patchMe: (fields: Partial<CloudUser>) =>
    cloudRequest<Account>('/api/me', { method: 'PATCH', body: JSON.stringify(fields) }),
  deleteAccount: () => cloudRequest<void>('/api/me', { method: 'DELETE' }),
};
