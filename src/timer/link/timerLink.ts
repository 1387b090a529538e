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
  /** With "conflict". */
  readonly refused?: TimerCommand;
}

type Sender = Pick<AccountScope, 'request'>;

const failureOf = (error: unknown) => (error instanceof CloudError ? error : new CloudError(0, 'unknown'));

/** The line to the timer that the server keeps for all of a user's devices: commands go up, states come down. */
export function createTimerLink(services: LinkServices) {
  const { now, steady, values, native } = services;
  const clock = createServerClock(services);
  const queue = createCommandQueue(values);
  /** Commands for the account that was signed out of, which could not be sent before. */
  const farewell = createCommandQueue(values, FAREWELL_KEY);
  const { ensureDeviceKey, forgetDeviceKey } = createDeviceKey(services, clock.tellNative);
  const owner = storedValue<string>(values, OWNER_KEY);
  const ownName = storedValue<string>(values, DEVICE_KEY);
  const knownEpoch = storedValue<string>(values, EPOCH_KEY);
  const updates = createSignal<TimerLinkUpdate>();
  const changes = createSignal<string>();
  const accountLeft = createSignal<number | undefined>();
  let scope: AccountScope | undefined;
  /** That of a user who is signing out: what is queued by then goes with the farewell. */
  let parting: AccountScope | undefined;
  let connection: Connection | undefined;
  /** The latest state that the server told. */
  let held: ServerTimerState | undefined;
  /** Missing while the app is in the background. The steady clock stands still during a sleep, so `lead` grows. */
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
    // While a command is on its way, listeners pass over what the socket brings. When that is newer than the command's
    // answer, they get it now.
    updates.emit(isNews ? update : { ...update, state: held!, reason: undefined });
  }

  /**
   * Sends a request and learns the server's time from it. An answer that isn't fresh tells nothing of the present: a
   * device that slept finds one from before its sleep.
   */
  async function timed(from: Sender, path: string, init?: CloudRequestInit) {
    const sentAt = now();
    const snapshot = await from.request(path, init);
    if (!isSnapshot(snapshot)) throw new CloudError(0, 'bad_state');
    return { snapshot, isFresh: clock.noteClock(snapshot.serverNow, sentAt, now()) };
  }

  /** A new epoch says that the server went back to an older copy of its data, which doesn't know this device's run. */
  function checkEpoch({ epoch }: TimerSnapshot): void {
    if (epoch === undefined || epoch === knownEpoch.get()) return;
    if (knownEpoch.get() !== undefined) {
      held = undefined;
      forgetAccount();
    }
    knownEpoch.set(epoch);
  }

  /** Tells whether the server answered. */
  async function read(refused?: TimerCommand, isLastTry = false): Promise<boolean> {
    if (!scope) return false;
    try {
      const { snapshot, isFresh } = await timed(scope, `/api/timer?now=${clock.serverNow()}`);
      checkEpoch(snapshot);
      // Where every answer takes so long, the second one has to do.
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

  /** Tells whether the next command may follow. */
  async function send(from: AccountScope, head: QueuedTimerCommand, more?: true): Promise<boolean> {
    const { cmd } = head;
    if (!held && !(await read())) return false;
    try {
      const { snapshot, isFresh } = await post(from, head, more);
      // First, for the listeners ask what is still queued.
      queue.removeHead(head);
      if (!isFresh) return await read();
      adopt({ ...snapshot, source: 'command' });
      return true;
    } catch (error) {
      if (!isRefusal(error)) return false;
      queue.removeHead(head);
      // The server has no such run, or won't have it: listeners hear which command was refused.
      return (error.status !== 409 && cmd.type !== 'start') || read(cmd);
    }
  }

  async function sendAll(): Promise<void> {
    for (let [head, next] = queue.all(); scope && scope !== parting && head; [head, next] = queue.all()) {
      if (!(await send(scope, head, next && true))) break;
      // Without a socket, nobody tells this device which sessions came of it.
      if (!next && !connection?.isOpen()) changes.emit('sessions');
    }
    flushing = undefined;
    if (isStuck()) void retry();
  }

  /** Without a socket, the next attempt to connect sends what is queued. */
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
    // A moment later, so that the commands of one action are all there.
    flushing ??= Promise.resolve().then(sendAll);
    return flushing;
  }

  /** The run was last changed on another device, and this one only shows it. */
  const isFollowing = () =>
    held?.device !== undefined && held.device !== deviceName() && queue.all().length === 0;

  /** Tells the account what became of its timer here. Rejects while the server is out of reach. */
  async function sayFarewell(to: Sender): Promise<void> {
    for (let [head, next] = farewell.all(); head; [head, next] = farewell.all()) {
      await post(to, head, next && true).catch((error) => {
        if (!isRefusal(error)) throw error;
      });
      farewell.removeHead(head);
    }
  }

  /**
   * To be called before the sign-out. The account gets what was studied until now, and its timer stands still. On this
   * device the run goes on.
   */
  async function leave(user: AccountScope): Promise<void> {
    await flush();
    if (!held) await read();
    connection?.close();
    parting = scope;
    const unsent = queue.all();
    const begun = unsent.filter(({ cmd }) => cmd.type === 'start').at(-1);
    const isIdle = held?.sessionStart === null && !held.pomo;
    // Where the link was never on, what is queued may be another account's.
    if (scope && (begun || !(isIdle || isFollowing()))) {
      const at = Math.round(now() + clock.serverOffset());
      const runId = begun ? Math.round(begun.at) : (held?.sessionStart ?? held?.pomo?.id);
      farewell.clear();
      for (const entry of unsent) farewell.add(entry);
      farewell.add({ cmd: { type: 'leave', runId }, at, toldAt: at });
      // This one stays in the queue until the same user signs in again. It has to name something: after a launch
      // without signal, when only the server knows the run, that is the instant of the leave.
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

  /** Another user signed in: what was studied until the sign-out is the former one's. */
  function takeOver(): void {
    const leaving = queue.all().find(({ cmd }) => cmd.type === 'return');
    forgetAccount(leaving && leaving.at - clock.serverOffset());
  }

  return {
    /**
     * The link is on until the scope closes. What is still queued then waits until the same user signs in again, as it
     * waits for a connection; when another user signs in, it is dropped.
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
        // Another device's run is no longer shown here, and one of this device goes on.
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
    /** Whether to share a run that begins now. It says nothing of the present one: a launch begins without the link. */
    isTimerLinkEnabled: () => scope !== undefined,
    isTimerLinkOpen: () => connection?.isOpen() ?? false,

    /** Queues the command with its instant in server time, also while the link is not yet on. */
    sendTimerCommand(cmd: TimerCommand, at: number): Promise<void> {
      queue.add({ cmd, at, toldAt: Math.round(now() + clock.serverOffset()) });
      clock.noteDeed(at);
      return flush();
    },
    frontSince,
    hasQueuedTimerCommands: () => queue.all().length > 0,
    /** Whether the server has yet to hear of a run, or of what became of it after a sign-out. */
    hasQueuedRun: () => queue.all().some(({ cmd }) => cmd.type === 'start' || cmd.type === 'return'),
    clearTimerQueue: queue.clear,
    readServerTimer: () => read(),
    /** Server time minus local time. */
    serverOffset: clock.serverOffset,
    leave,
    /** The user could not be signed out after all. */
    stay(): void {
      parting = undefined;
      connection?.setActive(true);
    },
    sayFarewell,
    /** The account was deleted, and its timer with it. */
    forgetAccount: () => forgetAccount(),

    subscribeTimerLink: updates.subscribe,
    /** Synced data of that kind changed on the server. */
    subscribeTimerLinkChanges: changes.subscribe,
    /**
     * Another user signed in, or the account is gone: nothing on this device belongs to its timer any more. Given an
     * instant, what was studied until then belongs to the former user.
     */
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
