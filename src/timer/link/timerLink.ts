import type { AccountScope } from '@/core/accountScope';
import { CloudError, type CloudRequestInit } from '@/core/api';
import { logger } from '@/core/logger';
import { createSignal } from '@/core/signal';
import { SECOND_MS } from '@/core/time';
import { createCommandQueue, type QueuedTimerCommand } from './commandQueue';
import { type Connection, createConnection } from './connection';
import { createDeviceKey } from './deviceKey';
import { isSnapshot, type ServerTimerState, type TimerCommand, type TimerSnapshot } from './protocol';
import { type ClockSample, createServerClock } from './serverClock';
import type { LinkServices } from './services';
import { storedValue } from './storedValue';

const OWNER_KEY = 'timer_cloud_owner_v1';
const DEVICE_KEY = 'timer_cloud_device_v1';
const RETRY_MS = 5 * SECOND_MS;

export interface TimerLinkUpdate extends TimerSnapshot {
  readonly source: 'read' | 'command' | 'conflict' | 'socket';
  /** With "conflict". */
  readonly refused?: TimerCommand;
}

const failureOf = (error: unknown) => (error instanceof CloudError ? error : new CloudError(0, 'unknown'));

/** A 401 says that the token isn't ready, and nothing about the command. */
const isPassing = ({ status, code }: CloudError) =>
  status < 400 || status === 401 || status >= 500 || code === 'rate_limited';

/** The line to the timer that the server keeps for all of a user's devices: commands go up, states come down. */
export function createTimerLink(services: LinkServices) {
  const { now, values, native } = services;
  const clock = createServerClock(services);
  const queue = createCommandQueue(values);
  const { ensureDeviceKey, forgetDeviceKey } = createDeviceKey(services, clock.tellNative);
  const owner = storedValue<string>(values, OWNER_KEY);
  /** What the server knows this device by. */
  const ownName = storedValue<string>(values, DEVICE_KEY);
  const updates = createSignal<TimerLinkUpdate>();
  const changes = createSignal<string>();
  const accountLeft = createSignal();
  let scope: AccountScope | undefined;
  let connection: Connection | undefined;
  let held: ServerTimerState | undefined;
  let flushing: Promise<void> | undefined;
  let retry: ReturnType<typeof setTimeout> | undefined;

  function adopt(update: TimerLinkUpdate, sample?: ClockSample): void {
    clock.noteClock(update.serverNow, sample);
    if (held && update.state.version < held.version) return;
    held = update.state;
    updates.emit(update);
  }

  async function timed(from: AccountScope, path: string, init?: CloudRequestInit) {
    const sentAt = now();
    const snapshot = await from.request(path, init);
    if (!isSnapshot(snapshot)) throw new CloudError(0, 'bad_state');
    return { snapshot, sample: { sentAt, receivedAt: now() } };
  }

  /** Tells whether the server answered. */
  async function read(refused?: TimerCommand): Promise<boolean> {
    if (!scope) return false;
    try {
      const { snapshot, sample } = await timed(scope, '/api/timer');
      adopt({ ...snapshot, source: refused ? 'conflict' : 'read', refused }, sample);
      return true;
    } catch (error) {
      const { status, code } = failureOf(error);
      if (status !== 0 && code !== 'signed_out') logger.debug('[TimerLink] read failed:', error);
      return false;
    }
  }

  function post(to: AccountScope, { cmd, at }: QueuedTimerCommand, more?: true) {
    if (!ownName.get()) ownName.set(services.deviceId);
    const command = { ...cmd, at: Math.round(at) };
    const body = { baseVersion: held?.version, cmd: command, more, device: ownName.get() };
    return timed(to, '/api/timer/command', { method: 'POST', body: JSON.stringify(body) });
  }

  /** Tells whether the next command may follow. */
  async function send(from: AccountScope, head: QueuedTimerCommand, more?: true): Promise<boolean> {
    const { cmd } = head;
    if (!held && !(await read())) return false;
    try {
      const { snapshot, sample } = await post(from, head, more);
      // First, for the listeners ask what is still queued.
      queue.removeHead(head);
      adopt({ ...snapshot, source: 'command' }, sample);
      return true;
    } catch (error) {
      if (isPassing(failureOf(error))) return false;
      queue.removeHead(head);
      return (failureOf(error).status !== 409 && cmd.type !== 'start') || read(cmd);
    }
  }

  async function sendAll(): Promise<void> {
    for (let [head, next] = queue.all(); scope && head; [head, next] = queue.all()) {
      if (!(await send(scope, head, next && true))) break;
    }
    flushing = undefined;
    // Without a socket, the next attempt to connect sends it.
    if (connection?.isOpen() && queue.all().length > 0) retry = setTimeout(flush, RETRY_MS);
  }

  function flush(): Promise<void> {
    clearTimeout(retry);
    // A moment later, so that the commands of one action are all there.
    flushing ??= Promise.resolve().then(sendAll);
    return flushing;
  }

  /** Before the sign-out: the account gets what was studied until now, and doesn't count on. The device does. */
  async function leave(user: AccountScope): Promise<void> {
    await flush();
    connection?.close();
    if (held && (held.sessionStart !== null || held.pomo) && queue.all().length === 0) {
      const meant = { runId: held.sessionStart ?? undefined, pomoId: held.pomo?.id };
      const at = now() + clock.serverOffset();
      // It waits for the same user's return.
      queue.add({ cmd: { type: 'return', ...meant }, at });
      await post(user, { cmd: { type: 'leave', ...meant }, at }).catch((error) =>
        logger.debug('[TimerLink] leave failed:', error),
      );
    }
    await forgetDeviceKey(user);
  }

  function forgetAccount(): void {
    queue.clear();
    native.clearCloudTimerAuth();
    accountLeft.emit();
  }

  return {
    /**
     * The link is on until the scope closes. The server counts a run on after that, so the queue waits for the same
     * user's return, as it does offline; another user's sign-in drops it.
     */
    setTimerLinkEnabled(user: AccountScope): void {
      if ((owner.get() ?? user.userId) !== user.userId) forgetAccount();
      owner.set(user.userId);
      scope = user;
      connection = createConnection(user, services, {
        async catchUp() {
          if (await read()) await flush();
          void ensureDeviceKey(user);
        },
        returned: () => void (clock.isMeasured() ? flush() : read().then(flush)),
        opened(wasLost) {
          void flush();
          if (wasLost) changes.emit('sessions');
        },
        message(message) {
          if (message.type === 'state' && isSnapshot(message)) adopt({ ...message, source: 'socket' });
          else if (typeof message.kind === 'string') changes.emit(message.kind);
        },
      });
      user.onClose(() => {
        clearTimeout(retry);
        scope = connection = held = undefined;
        native.clearCloudTimerAuth();
      });
    },
    setTimerLinkActive: (isInForeground: boolean) => connection?.setActive(isInForeground),
    /** False for a moment at each launch, too: it says whether to share a run, never whether one is shared. */
    isTimerLinkEnabled: () => scope !== undefined,
    isTimerLinkOpen: () => connection?.isOpen() ?? false,

    /** Queues the command with its instant in server time, also while the link is not yet on. */
    sendTimerCommand(cmd: TimerCommand, at: number): Promise<void> {
      queue.add({ cmd, at });
      return flush();
    },
    hasQueuedTimerCommands: () => queue.all().length > 0,
    clearTimerQueue: queue.clear,
    readServerTimer: () => read(),
    /** Server time minus local time. */
    serverOffset: clock.serverOffset,
    leave,
    /** The account was deleted, and its timer with it. */
    forgetAccount,

    subscribeTimerLink: updates.subscribe,
    /** Synced data of that kind changed on the server. */
    subscribeTimerLinkChanges: changes.subscribe,
    /** Another user signed in, or the account is gone: nothing on this device belongs to its timer any more. */
    subscribeAccountLeft: accountLeft.subscribe,

    /** Calls back when the timer's status or subject changes, which the first state seen doesn't. */
    subscribeTimerStatus(callback: () => void): () => void {
      const keyOf = ({ status, subject }: ServerTimerState) => `${status}|${subject}`;
      let last = held && keyOf(held);
      return updates.subscribe(({ state }) => {
        const before = last;
        last = keyOf(state);
        if (before !== undefined && before !== last) callback();
      });
    },
  };
}

export type TimerLink = ReturnType<typeof createTimerLink>;
