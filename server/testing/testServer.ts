import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { Writable } from 'node:stream';
import { CloudError, type CloudRequestInit } from '@/core/api';
import { REQUEST_ID, SERVER_MARK } from '@/core/wire';
import { IN_MEMORY, type SqlValue } from '../database';
import { type Interceptor, type ServerOptions, startServer } from '../server';
import { eraseCopy } from '../sync/copy';

export const refuseWith =
  (status: number, code = 'forced'): Interceptor =>
  async () =>
    Response.json({ error: { code } }, { status, headers: { [SERVER_MARK]: '1' } });

/** The server does its work, but its response gets lost. */
export const loseAnswer: Interceptor = async (_request, answer, { incoming }) => {
  const response = await answer();
  incoming.socket.destroy();
  return response;
};

/** Returns the body of a push with these changes. */
export const pushOf = (changes: object) => ({
  ...{ sessions: [], deletedSessions: [], deletedSubjects: [], readBy: { day_start_time: '00:00' } },
  ...{ sentAt: Date.now(), erased_at: Number.MAX_SAFE_INTEGER, ...changes },
});

/** Starts the real server in the test's process, by default on a free port with its database in memory. */
export async function startTestServer(options: Partial<ServerOptions> = {}) {
  const codes = new Map<string, string>();
  const hooks: { intercept?: Interceptor } = { intercept: options.intercept };
  const server = await startServer({
    databaseFile: IN_MEMORY,
    now: () => Date.now(),
    bootedAt: () => 0,
    deliverCode: (email, code) => codes.set(email, code),
    ...options,
    intercept: (request, answer, connection) => hooks.intercept?.(request, answer, connection) ?? answer(),
  });
  const address = `http://127.0.0.1:${server.port}`;

  /** Returns and throws the same as `cloudRequest`. */
  async function call<Answer>(path: string, { once, ...init }: CloudRequestInit = {}): Promise<Answer> {
    const id = typeof once === 'string' && { [REQUEST_ID]: once };
    const headers = { 'Content-Type': 'application/json', ...id, ...init.headers };
    const response = await fetch(address + path, { ...init, headers }).catch(() => {
      throw new CloudError(0, 'offline');
    });
    const body = response.headers.has(SERVER_MARK) ? await response.json().catch(() => undefined) : null;
    if (!response.ok || body === null) throw new CloudError(response.status, body?.error?.code ?? 'unknown');
    return body;
  }

  /**
   * Sends a request without a network. Each comes from a new network address, so that no test reaches the
   * limits for one caller.
   */
  const ask = async (path: string, init?: RequestInit) =>
    server.app.request(path, init, {
      incoming: { socket: { remoteAddress: randomUUID() } },
      outgoing: new Writable().end(),
    });

  /** Skips the interceptor, so that a test's faults affect only its own requests. */
  async function auth<Answer>(step: string, body: object): Promise<Answer> {
    const init = {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    };
    const response = await ask(`/api/auth/${step}`, init);
    if (!response.ok) throw new CloudError(response.status, (await response.json()).error.code);
    return response.json().catch(() => undefined);
  }

  /** Signs in one more device. The first sign-in creates the account. */
  async function signIn(email: string) {
    await auth('code', { email });
    const { user, secret } = await auth<{ user: { id: string }; secret: string }>('verify', {
      email,
      code: codes.get(email),
      inCookie: false,
    });
    // A new token each time, because the test's clock may jump.
    const token = async () => (await auth<{ token: string }>('token', { secret })).token;
    const request = async <Answer = unknown>(path: string, init: CloudRequestInit = {}) =>
      call<Answer>(path, { ...init, headers: { Authorization: `Bearer ${await token()}`, ...init.headers } });
    const send = <Answer = unknown>(method: string, path: string, body?: unknown) =>
      request<Answer>(path, { method, body: JSON.stringify(body) });
    return {
      profileId: user.id,
      email,
      secret,
      token,
      /** Replaces `cloudRequest`. */
      request,
      send,
      /** Sends a push like a device that knows of all resets. */
      push: (changes: object) =>
        send('POST', '/api/sync/push', pushOf({ sentAt: server.context.now(), ...changes })),
    };
  }

  return {
    ...server,
    address,
    /** Set `intercept` to delay, refuse or drop requests. */
    hooks,
    /** The last code sent to each address. */
    codes,
    ask,
    call,
    signIn,
    /** Copies all data of the server. Returns a function that restores it by the steps of the README. */
    copy(): () => void {
      const { db } = server.context;
      const names = db.all<{ name: string }>("SELECT name FROM sqlite_master WHERE type = 'table'");
      const tables = names.map(({ name }) => ({
        name,
        rows: db.all<Record<string, SqlValue>>(`SELECT * FROM ${name}`),
      }));
      const [, command] = /\.restore \S+" "([^"]+)"/.exec(readFileSync('README.md', 'utf8')) ?? [];
      return () => {
        db.script('PRAGMA foreign_keys = OFF');
        for (const { name, rows } of tables) {
          db.run(`DELETE FROM ${name}`);
          for (const row of rows) {
            const values = Object.values(row);
            db.run(`INSERT INTO ${name} (${Object.keys(row)}) VALUES (${values.map(() => '?')})`, ...values);
          }
        }
        db.script(`PRAGMA foreign_keys = ON; ${command}`);
      };
    },
    /** Makes the server lose what the account has synced. */
    resetCopy(accountId: string): void {
      eraseCopy(server.context.db, accountId, 0);
      server.context.db.run('DELETE FROM sync_copies WHERE account_id = ?', accountId);
    },
  };
}

export type TestServer = Awaited<ReturnType<typeof startTestServer>>;
export type TestUser = Awaited<ReturnType<TestServer['signIn']>>;
