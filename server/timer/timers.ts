import { clamp } from '@/core/numbers';
import { createWorkSignal } from '@/core/signal';
import { DAY_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { ServerTimerState, TimerSnapshot } from '@/timer/link/protocol';
import type { ServerContext } from '../context';
import { Refusal } from '../http';
import type { SyncService } from '../sync/routes';
import { createAccountTime } from './accountTime';
import type { CommandRequest } from './commands';
import { countOnce } from './countOnce';
import { withPacking } from './packing';
import { dueAt, isOpen } from './play';
import { isGoing, type Run, totalOf } from './run';
import { sessionsOf } from './sessions';
import { IDLE, NO_TIMER, shownState } from './state';
import { createStories, type Story } from './stories';

const RETRY_MS = 5 * SECOND_MS;

/** `state` is what the devices showed at `settled_at`, and `story` the run or cycle that it comes from. */
const SCHEMA = `
  CREATE TABLE timers (
    account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE PRIMARY KEY,
    version INTEGER NOT NULL,
    state TEXT NOT NULL,
    story INTEGER,
    settled_at INTEGER NOT NULL,
    due_at INTEGER
  );
  CREATE INDEX timers_by_due ON timers (due_at)`;

/** `ahead`: how far the account's time is ahead of the machine's. `due_at` is in the machine's time. */
const OWN_TIME = `
  ALTER TABLE timers ADD ahead INTEGER NOT NULL DEFAULT 0;
  -- An earlier version had a clock of its own, by which open runs were begun.
  CREATE TABLE IF NOT EXISTS clock (latest INTEGER NOT NULL);
  UPDATE timers SET ahead = latest - unixepoch() * 1000, due_at = due_at - latest + unixepoch() * 1000
    FROM clock WHERE latest > unixepoch() * 1000 AND state ->> 'status' != 'idle';
  DROP TABLE clock`;

const begunAt = (runs: Story['runs']) => runs.at(-1)?.begunAt ?? 0;
const endOf = (runs: readonly Pick<Run, 'spans'>[]) => runs.at(-1)?.spans.at(-1)?.[1] ?? 0;

const goes = ({ waiting, runs }: Story) => (waiting ? waiting.breakEnd !== null : runs.some(isGoing));

/**
 * Picks the story that is going and was begun last. If none is going, picks one that is paused, unless the
 * student has begun another since they paused it.
 */
function chooseShown(stories: readonly Story[]): Story | undefined {
  const latest = stories.toSorted((a, b) => begunAt(b.runs) - begunAt(a.runs));
  return (
    latest.find(goes) ?? latest.find((story) => isOpen(story) && story.lastAt >= begunAt(latest[0]!.runs))
  );
}

/**
 * Keeps the timer that an account's devices share, and files its sessions. An app's command counts once its
 * whole queue has arrived (`release`), a widget's at once. Then `play` replays its story, and `countOnce`
 * settles overlaps with other runs.
 */
export function createTimers(context: ServerContext, sync: SyncService) {
  const { db, closing } = context;
  db.upgrade('timers', SCHEMA, OWN_TIME);
  const { aheadOf, nowOf, clockSet, followClock, catchUp, rejoin } = createAccountTime(context, sync);
  const stories = withPacking(db, nowOf, createStories(db, nowOf));
  const settled = createWorkSignal<{ accountId: string; snapshot: TimerSnapshot }>();
  let nextWake: ReturnType<typeof setTimeout> | undefined;

  function load(accountId: string) {
    const row = db.first<{
      version: number;
      state: string;
      story: number | null;
      settled_at: number;
      due_at: number | null;
      ahead: number;
    }>('SELECT * FROM timers WHERE account_id = ?', accountId);
    return {
      state: {
        ...NO_TIMER,
        ...(row && JSON.parse(row.state)),
        version: row?.version ?? 0,
      } as ServerTimerState,
      storyId: row?.story ?? undefined,
      settledAt: row?.settled_at ?? 0,
      due: (row?.ahead ?? 0) + (row?.due_at ?? Number.POSITIVE_INFINITY),
    };
  }

  /** Returns the timer's state as it was last settled. */
  const stateOf = (accountId: string) => load(accountId).state;
  const snapshotOf = (accountId: string): TimerSnapshot => ({
    state: stateOf(accountId),
    serverNow: nowOf(accountId),
  });

  function save(accountId: string, { state, storyId, settledAt, due }: ReturnType<typeof load>): void {
    const ahead = aheadOf(accountId);
    db.run(
      `REPLACE INTO timers (account_id, version, state, story, settled_at, due_at, ahead)
        VALUES (?, ?, ?, ?, ?, ?, ?)`,
      accountId,
      state.version,
      JSON.stringify(state),
      storyId ?? null,
      settledAt,
      Number.isFinite(due) ? due - ahead : null,
      ahead,
    );
  }

  /**
   * Replays these stories from their beginning, and files their sessions anew. If several are open, devices
   * switch to the one that `chooseShown` picks.
   */
  function replay(accountId: string, ids: readonly number[]) {
    const played = stories.read(accountId, ids);
    const shown = chooseShown(played);
    const others = played.filter((story) => isOpen(story) && story !== shown);
    if (others.length > 0) {
      for (const story of others) stories.replace(accountId, story);
      return replay(accountId, ids);
    }
    const beside = stories.readBeside(accountId, played);
    // Earlier runs that overlap with the played stories lose time to them, or get it back.
    const earlier = beside.filter((story) =>
      played.some(({ id, runs }) => story.id < begunAt(runs) && endOf(story.runs) > id),
    );
    const filed = [...played, ...earlier];
    const neighbours = earlier.length > 0 ? stories.readBeside(accountId, filed) : beside;
    const counted = countOnce([...filed, ...neighbours], nowOf(accountId), (run) =>
      sessionsOf(db, accountId, run),
    );
    for (const story of filed) {
      const ended = counted.get(story)!.filter(({ endedBy }) => endedBy);
      const sessions = ended.flatMap((run) => sessionsOf(db, accountId, run));
      const openSince = story.waiting?.since ?? (isOpen(story) ? story.runs.at(-1)?.start : undefined);
      // If a run goes on after a correction, the rest is a new run, which devices identify by its own start.
      // So that start is added to the names. The starts of a cycle's blocks aren't, or deleting or
      // correcting one block could change another.
      const resumed = story.runs.filter(({ start, cycle }) => start !== cycle?.since);
      const names = [...story.names, ...resumed.map(({ start }) => start)];
      sync.fileStory(accountId, names, sessions, openSince);
    }
    return {
      latest: shown ?? played.toSorted((a, b) => b.lastAt - a.lastAt)[0],
      shown,
      run: shown && counted.get(shown)!.find(({ endedBy }) => !endedBy),
      ended: played.flatMap((story) => counted.get(story)!.filter(({ endedBy }) => endedBy)),
    };
  }

  /** Brings the timer up to date if these stories have changed, or if it was due to change by itself. */
  function settle(accountId: string, news: readonly number[] = []): TimerSnapshot {
    const last = load(accountId);
    if (news.length === 0 && last.due > nowOf(accountId)) {
      return { state: last.state, serverNow: nowOf(accountId) };
    }
    const { latest, shown, run, ended } = replay(accountId, [
      ...news,
      ...(last.storyId ? [last.storyId] : []),
    ]);
    const now = nowOf(accountId);
    // Devices apply changes by the clock themselves, so only news gets a new version. Versions come from the
    // clock, so that they grow even after an old database was restored.
    const version = news.length > 0 ? Math.max(last.state.version + 1, now) : last.state.version;
    const state = { ...last.state, ...(shown ? shownState(shown, run, now) : IDLE), version };
    const due = (shown && dueAt(shown)) ?? Number.POSITIVE_INFINITY;
    save(accountId, { state, settledAt: now, storyId: latest?.id, due });
    if (!shown && aheadOf(accountId) !== 0) {
      // Keeps a run that ended by itself from going on: by the machine's time, its end may still lie ahead.
      if (latest?.runs.at(-1)?.endedBy === 'itself') stories.replace(accountId, latest);
      rejoin(accountId, now, latest?.id);
    }
    stories.pack(accountId, latest?.id);
    const justEnded = ended
      .filter(({ spans }) => endOf([{ spans }]) > last.settledAt)
      .sort((a, b) => a.start - b.start);
    const saved = justEnded.flatMap((run) => sessionsOf(db, accountId, run));
    const final = justEnded.at(-1);
    const isCapped = final?.targetMs === null && totalOf(final.spans) >= final.lengthMs;
    return {
      state,
      serverNow: nowOf(accountId),
      ...(saved.length > 0 && { saved }),
      ...(isCapped && { reason: 'cap' }),
    };
  }

  function wakeWhenDue(): void {
    clearTimeout(nextWake);
    const due = db.first<{ due: number | null }>('SELECT MIN(due_at) AS due FROM timers')?.due;
    if (due) nextWake = setTimeout(settleAllDue, clamp(due - context.now(), 0, DAY_MS));
  }

  /** Does the work in one transaction, then emits the result. `toldNow`: the account's time on a device. */
  function publish(accountId: string, work: () => TimerSnapshot, toldNow = 0): TimerSnapshot {
    followClock();
    const snapshot = db.transaction(() => {
      const { state, settledAt } = load(accountId);
      // Catches up only for a run that is already open: one that begins now must get no time from before.
      if (state.status !== 'idle' || state.pomo) catchUp(accountId, toldNow - nowOf(accountId));
      else if (aheadOf(accountId) !== 0) rejoin(accountId, settledAt);
      return work();
    });
    settled.emit({ accountId, snapshot });
    wakeWhenDue();
    return snapshot;
  }

  const read = (accountId: string, toldNow?: number) => publish(accountId, () => settle(accountId), toldNow);

  function settleDue(accountId: string): void {
    try {
      read(accountId);
    } catch (error) {
      console.error('A timer could not be settled:', error);
      // Retry in a minute, so that this timer doesn't hold up the others.
      db.run('UPDATE timers SET due_at = ? WHERE account_id = ?', context.now() + MINUTE_MS, accountId);
    }
  }

  function settleAllDue(): void {
    try {
      followClock();
      const sql = 'SELECT account_id AS id FROM timers WHERE due_at <= ?';
      const due = db.all<{ id: string }>(sql, context.now());
      for (const { id } of due) settleDue(id);
      wakeWhenDue();
    } catch (error) {
      console.error('The timers could not be settled:', error);
      clearTimeout(nextWake);
      nextWake = setTimeout(settleAllDue, RETRY_MS);
    }
  }

  sync.storiesPushed.subscribe(({ accountId, stories: names }) => {
    const pushed = names.flatMap((name) => stories.storyNamed(accountId, name) ?? []);
    if (pushed.length > 0) publish(accountId, () => settle(accountId, pushed));
  });
  sync.erased.subscribe((accountId) => stories.forgetEnded(accountId, load(accountId).storyId));
  wakeWhenDue();
  closing.subscribe(() => clearTimeout(nextWake));

  return {
    /** Emits the present state. Only commands and pushes give it a new version, not changes by the clock. */
    settled,
    clockSet,
    read,

    nowOf,
    stateOf,
    snapshotOf,

    /** Throws if `keep` refuses the command. Commands that the device sent before it still count. */
    command(
      accountId: string,
      { cmd, device, more, toldAt }: CommandRequest,
      widgetOf?: string,
    ): TimerSnapshot {
      let story: number | undefined;
      const snapshot = publish(
        accountId,
        () => {
          const given = { ...cmd, device: device ?? widgetOf, widgetOf };
          story = stories.keep(accountId, given, load(accountId).storyId);
          if (widgetOf) return settle(accountId, story ? [story] : []);
          return settle(accountId, more ? [] : stories.release(accountId, device, toldAt));
        },
        toldAt,
      );
      if (!story) throw new Refusal(409, 'conflict');
      return snapshot;
    },
  };
}

export type Timers = ReturnType<typeof createTimers>;
