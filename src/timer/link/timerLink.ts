import type { AccountScope } from '@/core/accountScope';
import { CloudError, type CloudRequestInit, isRefusal } from '@/core/api';
import { logger } from '@/core/logger';
import { createSignal } from '@/core/signal';
import { MINUTE_MS } from '@/core/time';
import { tryAgain } from '@/core/untilDone';
import { createCommandQueue, type QueuedTimerCommand } from './commandQueue';
import { type Connection, createConnection } from './connection';
import { createDeviceKey } from './deviceKey';
import { isSnapshot, type ServerTimerState, type TimerCommand, type TimerSnapshot } from './protocol';
import { createServerClock } from './serverClock';
import type { LinkServices } from './services';
import { storedValue } from './storedValue';

const OWNER_KEY = 'timer_cloud_owner_v1';
const DEVICE_KEY = 'timer_cloud_device_v1';
const EPOCH_KEY = 'timer_cloud_epoch_v1';
const FAREWELL_KEY = 'timer_cloud_farewell_v1';

const NOTHING = {
  status: 'idle',
  sessionStart: null,
  runStartedAt: null,
  elapsedBefore: 0,
  targetMs: null,
  pomo: null,
} as const;

export interface TimerLinkUpdate extends TimerSnapshot {
  readonly source: 'read' | 'command' | 'conflict' | 'socket';
  /** The command that the server refused, if the source is "conflict". */
  readonly refused?: TimerCommand;
}

type Sender = Pick<AccountScope, 'request'>;

const failureOf = (error: unknown) => (error instanceof CloudError ? error : new CloudError(0, 'unknown'));

/**
 * The link to the timer that the server keeps for all of a user's devices. It sends commands, and receives
 * the timer's states.
 */
export function createTimerLink(services: LinkServices) {
  const { now, steady, values, native } = services;
  const clock = createServerClock(services);
  const queue = createCommandQueue(values);
  /** Commands that still have to be sent to the account that was signed out. */
  const farewell = createCommandQueue(values, FAREWELL_KEY);
  const { ensureDeviceKey, forgetDeviceKey } = createDeviceKey(services, clock.tellNative);
  const owner = storedValue<string>(values, OWNER_KEY);
  const ownName = storedValue<string>(values, DEVICE_KEY);
  const knownEpoch = storedValue<string>(values, EPOCH_KEY);
  const updates = createSignal<TimerLinkUpdate>();
  const changes = createSignal<string>();
  const accountLeft = createSignal<number | undefined>();
  let scope: AccountScope | undefined;
  /** The scope of a user who is signing out. The queue isn't sent any more then: `farewell` has a copy. */
  let parting: AccountScope | undefined;
  let connection: Connection | undefined;
  /** The latest state from the server. */
  let held: ServerTimerState | undefined;
  /**
   * When the app came to the foreground; missing in the background. `lead` is how far the device's clock was
   * ahead of the steady one then. This distance grows when the device sleeps, because the steady clock stands
   * still.
   */
  let front: { readonly since: number; readonly lead: number } | undefined;
  let flushing: Promise<void> | undefined;
  let isRetrying = false;

  /** The name under which the server knows this device. */
  function deviceName(): string {
    if (!ownName.get()) ownName.set(services.deviceId);
    return ownName.get()!;
  }

  const openedNow = () => ({ since: now(), lead: now() - steady() });

  /** When the app was opened, or when the device woke up with the app still open. */
  function frontSince(): number {
    if (front && now() - steady() - front.lead > MINUTE_MS) front = openedNow();
    return front?.since ?? Number.POSITIVE_INFINITY;
  }

  function adopt(update: TimerLinkUpdate): void {
    const isNews = !held || update.state.version >= held.version;
    if (isNews) held = update.state;
    // While a command is being sent, listeners ignore what the socket brings. If that is newer than the
    // response to the command, they get it now.
    updates.emit(isNews ? update : { ...update, state: held!, reason: undefined });
  }

  /**
   * Sends a request, and learns the server's time from it. A response that isn't fresh says nothing about the
   * present: a device that slept may get one from before its sleep.
   */
  async function timed(from: Sender, path: string, init?: CloudRequestInit) {
    const sentAt = now();
    const snapshot = await from.request(path, init);
    if (!isSnapshot(snapshot)) throw new CloudError(0, 'bad_state');
    return { snapshot, isFresh: clock.noteClock(snapshot.serverNow, sentAt, now()) };
  }

  /**
   * Forgets the account's timer if the epoch is new: the server went back to an older copy of its data, which
   * doesn't know this device's run.
   */
  function checkEpoch({ epoch }: TimerSnapshot): void {
    if (epoch === undefined || epoch === knownEpoch.get()) return;
    if (knownEpoch.get() !== undefined) {
      held = undefined;
      forgetAccount();
    }
    knownEpoch.set(epoch);
  }

  /** Reads the timer from the server. Resolves to whether that worked. */
  async function read(refused?: TimerCommand, isLastTry = false): Promise<boolean> {
    if (!scope) return false;
    try {
      const { snapshot, isFresh } = await timed(scope, `/api/timer?now=${clock.serverNow()}`);
      checkEpoch(snapshot);
      // If every response takes this long, the second one has to do.
      if (!isFresh && !isLastTry) return await read(refused, true);
      adopt({ ...snapshot, source: refused ? 'conflict' : 'read', refused });
      return true;
    } catch (error) {
      const { status, code } = failureOf(error);
      if (status !== 0 && code !== 'signed_out') logger.debug('[TimerLink] read failed:', error);
      return false;
    }
  }

  function post(to: Sender, { cmd, at, toldAt }: QueuedTimerCommand, more?: true) {
    const command = { ...cmd, at: Math.round(at) };
    const body = { baseVersion: held?.version ?? 0, cmd: command, more, device: deviceName(), toldAt };
    return timed(to, '/api/timer/command', { method: 'POST', body: JSON.stringify(body) });
  }

  /** Sends the first command in the queue. Resolves to whether the next one may follow. */
  async function send(from: AccountScope, head: QueuedTimerCommand, more?: true): Promise<boolean> {
    const { cmd } = head;
    if (!held && !(await read())) return false;
    try {
      const { snapshot, isFresh } = await post(from, head, more);
      // Removes the command before `adopt` calls the listeners, because they check what is still queued.
      queue.removeHead(head);
      if (!isFresh) return await read();
      adopt({ ...snapshot, source: 'command' });
      return true;
    } catch (error) {
      if (!isRefusal(error)) return false;
      queue.removeHead(head);
      // If the server doesn't know the run, or refused its start, `read` tells the listeners which command
      // was refused.
      return (error.status !== 409 && cmd.type !== 'start') || read(cmd);
    }
  }

  async function sendAll(): Promise<void> {
    for (let [head, next] = queue.all(); scope && scope !== parting && head; [head, next] = queue.all()) {
      if (!(await send(scope, head, next && true))) break;
      // Without a socket, the server can't tell this device that its sessions have changed.
      if (!next && !connection?.isOpen()) changes.emit('sessions');
    }
    flushing = undefined;
    if (isStuck()) void retry();
  }

  /**
   * Whether commands wait although the socket is open. Without a socket, the next attempt to connect sends
   * them.
   */
  const isStuck = () => (connection?.isOpen() && queue.all().length > 0) ?? false;

  async function retry(): Promise<void> {
    if (isRetrying) return;
    isRetrying = true;
    async function sendRest(): Promise<void> {
      await flush();
      if (isStuck()) throw new CloudError(0, 'offline');
    }
    await tryAgain('[TimerLink] sending', sendRest, isStuck);
    isRetrying = false;
  }

  function flush(): Promise<void> {
    // Sends a moment later, when all commands of one action are queued.
    flushing ??= Promise.resolve().then(sendAll);
    return flushing;
  }

  /** Whether the run was last changed on another device, and this one only shows it. */
  const isFollowing = () =>
    held?.device !== undefined && held.device !== deviceName() && queue.all().length === 0;

  /** Sends the signed-out account what it still lacks. Rejects if the server can't be reached. */
  async function sayFarewell(to: Sender): Promise<void> {
    for (let [head, next] = farewell.all(); head; [head, next] = farewell.all()) {
      await post(to, head, next && true).catch((error) => {
        if (!isRefusal(error)) throw error;
      });
      farewell.removeHead(head);
    }
  }

  /**
   * Call this before the sign-out. A run of this device continues here, but the account's timer stops, and
   * the account gets what was studied until now.
   */
  async function leave(user: AccountScope): Promise<void> {
    await flush();
    if (!held) await read();
    connection?.close();
    parting = scope;
    const unsent = queue.all();
    const begun = unsent.filter(({ cmd }) => cmd.type === 'start').at(-1);
    const isIdle = held?.sessionStart === null && !held.pomo;
    // If the link was never on, the queued commands may be another account's.
    if (scope && (begun || !(isIdle || isFollowing()))) {
      const at = Math.round(now() + clock.serverOffset());
      const runId = begun ? Math.round(begun.at) : (held?.sessionStart ?? held?.pomo?.id);
      farewell.clear();
      for (const entry of unsent) farewell.add(entry);
      farewell.add({ cmd: { type: 'leave', runId }, at, toldAt: at });
      // The `return` stays in the queue until the same user signs in again. It has to name a run or cycle.
      // After a launch without signal, when only the server knows which, the instant of the `leave` takes the
      // id's place.
      queue.add({ cmd: { type: 'return', runId: runId ?? at }, at, toldAt: at });
      await sayFarewell(user).catch((error) => logger.debug('[TimerLink] leave failed:', error));
    }
    await forgetDeviceKey(user);
  }

  function forgetAccount(leftAt?: number): void {
    queue.clear();
    knownEpoch.set(undefined);
    native.clearCloudTimerAuth();
    accountLeft.emit(leftAt);
  }

  /** Called when another user signs in: what was studied until the sign-out belongs to the former one. */
  function takeOver(): void {
    const leaving = queue.all().find(({ cmd }) => cmd.type === 'return');
    forgetAccount(leaving && leaving.at - clock.serverOffset());
  }

  return {
    /**
     * Turns the link on until the scope closes. Commands that are still queued at that point are kept until
     * the same user signs in again. If another user signs in, they are dropped.
     */
    setTimerLinkEnabled(user: AccountScope): void {
      if ((owner.get() ?? user.userId) !== user.userId) takeOver();
      else farewell.clear();
      owner.set(user.userId);
      scope = user;
      connection = createConnection(user, services, {
        async catchUp() {
          if (await read()) await flush();
          void ensureDeviceKey(user, deviceName());
        },
        returned: () => void (clock.isMeasured() ? flush() : read().then(flush)),
        opened(wasLost) {
          void flush();
          if (wasLost) changes.emit('sessions');
        },
        message(message) {
          if (isSnapshot(message)) {
            if (clock.isFresh(message.serverNow)) adopt({ ...message, source: 'socket' });
            else void read();
          } else if (typeof message.kind === 'string') changes.emit(message.kind);
        },
      });
      user.onClose(() => {
        scope = connection = undefined;
        // Another device's run disappears here, and a run of this device continues.
        if (held && isFollowing()) {
          const state = { ...held, ...NOTHING };
          updates.emit({ state, serverNow: now() + clock.serverOffset(), source: 'read' });
        }
        held = undefined;
        native.clearCloudTimerAuth();
      });
    },
    setTimerLinkActive(isInForeground: boolean): void {
      front = isInForeground ? (front ?? openedNow()) : undefined;
      connection?.setActive(isInForeground);
    },
    /**
     * Whether to share a run that begins now. Says nothing about the present run, because the link is off at
     * first after a launch.
     */
    isTimerLinkEnabled: () => scope !== undefined,
    isTimerLinkOpen: () => connection?.isOpen() ?? false,

    /** Queues the command with its instant in server time, even before the link is on. */
    sendTimerCommand(cmd: TimerCommand, at: number): Promise<void> {
      queue.add({ cmd, at, toldAt: Math.round(now() + clock.serverOffset()) });
      clock.noteDeed(at);
      return flush();
    },
    frontSince,
    hasQueuedTimerCommands: () => queue.all().length > 0,
    /** Whether the server still has to receive a run's start, or the `return` after a sign-out. */
    hasQueuedRun: () => queue.all().some(({ cmd }) => cmd.type === 'start' || cmd.type === 'return'),
    clearTimerQueue: queue.clear,
    readServerTimer: () => read(),
    /** Server time minus local time. */
    serverOffset: clock.serverOffset,
    leave,
    /** Call this if the sign-out failed after `leave`. */
    stay(): void {
      parting = undefined;
      connection?.setActive(true);
    },
    sayFarewell,
    /** Call this when the account was deleted, and its timer with it. */
    forgetAccount: () => forgetAccount(),

    subscribeTimerLink: updates.subscribe,
    /** Emits the kind of synced data that may have changed on the server. */
    subscribeTimerLinkChanges: changes.subscribe,
    /**
     * Emitted when another user signed in, or the account's timer is gone. A run on this device is then no
     * longer linked. If an instant is given, what was studied until then belongs to the former user.
     */
    subscribeAccountLeft: accountLeft.subscribe,

    /** Calls back when the timer's status or subject changes. The first state that arrives is no change. */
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
