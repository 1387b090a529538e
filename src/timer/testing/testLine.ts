/*
 * Plays the server in tests of the timer link. Both ways in, the socket and `request`, hand out
 * the same `line.state`, which a test sets directly or through `push`, and `signIn` connects a
 * link to them. Waiting is done by advancing fake timers, so a test must install those first.
 */
import { vi } from 'vitest';
import { type CloudRequest, createScope } from '@/core/accountScope';
import type { Socket } from '@/core/liveLine';
import type { ServerTimerState } from '../link/protocol';
import type { TimerLink } from '../link/timerLink';

export const IDLE: ServerTimerState = {
  version: 1,
  status: 'idle',
  sessionStart: null,
  elapsedBefore: 0,
  runStartedAt: null,
  subject: 'General',
  targetMs: null,
};

/** A fake server without rules: it responds with the state that the test sets, and notes what it is sent. */
export function createLine() {
  const sockets: Socket[] = [];
  const emit = (name: 'onopen' | 'onmessage' | 'onclose', event = {}) =>
    (sockets.at(-1)?.[name] as ((event: object) => void) | null)?.(event);
  const line = {
    state: IDLE,
    epoch: undefined as string | undefined,
    aheadMs: 0,
    tripMs: 0,
    answersPings: true,
    opensSockets: true,
    /** The errors with which requests fail, by the last part of their path. */
    failures: new Map<string, Error>(),
    calls: [] as string[],
    commands: [] as object[],
    sockets,

    openSocket(): Socket {
      const send = () => line.answersPings && emit('onmessage', { data: 'pong' });
      const socket = { onopen: null, onmessage: null, onclose: null, send, close() {} };
      sockets.push(socket);
      // Opens a microtask later, so that the caller has the socket and can set `onopen` first.
      queueMicrotask(() => line.opensSockets && emit('onopen'));
      return socket;
    },
    cut: () => emit('onclose'),

    async push(changes: Partial<ServerTimerState>, reason?: 'cap'): Promise<void> {
      // Makes a new object, because `IDLE` is the starting state of every line.
      line.state = { ...line.state, ...changes };
      const message = { type: 'state', state: line.state, serverNow: Date.now() + line.aheadMs, reason };
      emit('onmessage', { data: JSON.stringify(message) });
      await vi.advanceTimersByTimeAsync(0);
    },

    async signIn(link: TimerLink, userId = 'ada') {
      const signedIn = createScope(userId, request as CloudRequest);
      link.setTimerLinkEnabled(signedIn.scope);
      link.setTimerLinkActive(true);
      await vi.advanceTimersByTimeAsync(0);
      return signedIn;
    },
  };

  async function request(path: string, init?: RequestInit): Promise<unknown> {
    const name = path.slice(path.lastIndexOf('/') + 1).replace(/\?.*/, '');
    line.calls.push(`${init?.method ?? 'GET'} ${name}`);
    if (name === 'command') line.commands.push(JSON.parse(String(init?.body)).cmd);
    if (line.failures.has(name)) throw line.failures.get(name);
    // The server's clock is read halfway through the trip: for a request at 1000 with `tripMs` 200
    // and `aheadMs` 5000 it says 6100, and the response arrives at 1200.
    const serverNow = Date.now() + line.tripMs / 2 + line.aheadMs;
    if (line.tripMs) await new Promise((resolve) => setTimeout(resolve, line.tripMs));
    // The state is read after the wait, so a push during the trip is in the response.
    return { state: line.state, epoch: line.epoch, serverNow, ticket: 'ticket', key: 'secret' };
  }

  return line;
}
