import { clamp } from '@/core/numbers';
import { createWorkSignal } from '@/core/signal';
import { DAY_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { ServerTimerState, TimerSnapshot } from '@/timer/link/protocol';
import type { ServerContext } from '../context';
import type { SyncService } from '../sync/routes';
import type { CommandRequest } from './commands';
import { countOnce, goesUntil, isGoing } from './countOnce';
import { sessionsOf } from './sessions';
import { COMMANDS, COUNTS_FROM, CYCLES, createStories } from './stories';
import { studyDays } from './studyDays';
import { advance, dueAt, IDLE, NO_TIMER, type Timer } from './timer';

/** How long the clock waits for the rest of a device's queue. */
const QUEUE_WAIT_MS = 5 * SECOND_MS;
/** `timer` is what the devices showed at `settled_at`. */
const TIMERS = `
  CREATE TABLE IF NOT EXISTS timers (
    account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE PRIMARY KEY,
    version INTEGER NOT NULL,
    timer TEXT NOT NULL,
    settled_at INTEGER NOT NULL,
    due_at INTEGER
  );
  CREATE INDEX IF NOT EXISTS timers_by_due ON timers (due_at)`;

/**
 * The last of `going` is the story that devices show. Before the server stored commands, it knew no more of a run than
 * its timer. Such a run goes on from its present block or break, and devices call it by its cycle's first start.
 */
const STORIES = `
  ${COMMANDS};
  ALTER TABLE timers ADD COLUMN going TEXT NOT NULL DEFAULT '[]';
  CREATE TEMP TABLE taken AS SELECT account_id, timer, timer -> 'pomo' ->> 'id' AS cycle,
    ifnull(timer ->> 'sessionStart', timer -> 'pomo' ->> 'since') AS start FROM timers;
  INSERT INTO timer_commands (account_id, story, at, begins_run, command)
    SELECT account_id, start, start, 1, json_patch(
      json_object('type', 'taken', 'at', start, 'timer', json(timer)), json_object('pomo', timer -> 'pomo'))
    FROM taken WHERE start NOT NULL;
  INSERT INTO timer_commands (account_id, story, at, begins_run, command)
    SELECT account_id, start, cycle, 0, json_object('type', 'return', 'at', cycle)
    FROM taken WHERE cycle != start;
  DROP TABLE taken;
  UPDATE timers SET going = (SELECT json_group_array(DISTINCT story) FROM timer_commands
    WHERE timer_commands.account_id = timers.account_id);
  DROP TABLE IF EXISTS timer_runs`;

/**
 * Sessions that were filed of such a timer don't name their run. They are found by the times of its blocks. An earlier
 * update may have filed them twice, so such runs are played once more.
 */
const NAMES_OF_TAKEN = `
  UPDATE sessions SET run = at FROM (
    SELECT account_id, at, length + ifnull(pause, 1e15) AS period, pause,
      ifnull(timer ->> 'runStartedAt' + length - timer ->> 'elapsedBefore', timer -> 'pomo' ->> 'breakEnd' - pause) AS due
    FROM (
      SELECT *, timer -> 'pomo' -> 'config' ->> 'shortMs' AS pause,
        coalesce(timer -> 'pomo' -> 'config' ->> 'focusMs', timer ->> 'targetMs', timer ->> 'capMs') AS length
      FROM (SELECT *, command -> 'timer' AS timer FROM timer_commands WHERE command ->> 'type' = 'taken')
    )
  ) AS taken
  WHERE sessions.account_id = taken.account_id AND start_time > at AND run IS NULL AND source = 'timer'
    AND ((end_time - due) % period = 0 OR (start_time - due - pause) % period = 0);
  UPDATE timer_commands SET counts_from = 1 WHERE command ->> 'type' = 'taken';
  UPDATE timers SET due_at = 1 WHERE account_id IN (SELECT account_id FROM timer_commands WHERE counts_from = 1)`;

const stateOf = (timer: Timer, version: number): ServerTimerState => {
  const { status, sessionStart, elapsedBefore, runStartedAt, subject, targetMs, pomo } = timer;
  const { from, resumes, tz, capMs, device } = timer;
  return {
    version,
    status,
    sessionStart,
    elapsedBefore,
    runStartedAt,
    subject,
    targetMs,
    device,
    ...(sessionStart !== null && {
      resumes: resumes.map(([afterMs, studiedMs]) => [
        afterMs + from.at - sessionStart,
        Math.max(0, studiedMs + from.elapsedMs),
      ]),
      savedMs: Math.max(0, from.elapsedMs),
      utcOffset: tz ? studyDays(tz).utcOffsetAt(sessionStart) : undefined,
    }),
    ...(status !== 'idle' && targetMs === null && { stopAfterMs: capMs }),
    pomo,
  };
};

/** The one timer that an account's devices share, and the sessions that come of it. */
export function createTimers(context: ServerContext, sync: SyncService) {
  const { db, now, closing } = context;
  db.upgrade('timers', TIMERS, STORIES, COUNTS_FROM, NAMES_OF_TAKEN, CYCLES);
  const stories = createStories(context);
  const settled = createWorkSignal<{ accountId: string; snapshot: TimerSnapshot }>();
  let nextWake: ReturnType<typeof setTimeout> | undefined;

  function load(accountId: string) {
    const row = db.first<{
      version: number;
      timer: string;
      settled_at: number;
      due_at: number | null;
      going: string;
    }>('SELECT * FROM timers WHERE account_id = ?', accountId);
    return {
      version: row?.version ?? 0,
      // One of an older version lacks members.
      timer: { ...NO_TIMER, ...(JSON.parse(row?.timer ?? '{}') as Partial<Timer>) },
      settledAt: row?.settled_at ?? 0,
      shownId: (JSON.parse(row?.going ?? '[]') as number[]).at(-1),
      due: row?.due_at ?? null,
    };
  }

  function save(accountId: string, last: ReturnType<typeof load>): void {
    db.run(
      'REPLACE INTO timers (account_id, version, timer, settled_at, going, due_at) VALUES (?, ?, ?, ?, ?, ?)',
      accountId,
      last.version,
      JSON.stringify(last.timer),
      last.settledAt,
      JSON.stringify(last.shownId ? [last.shownId] : []),
      last.due,
    );
  }

  /**
   * Plays these stories once more from their beginning, with the one that devices show, and files their sessions anew.
   * Devices then show the run that the student began last; when none goes, the one that was last going or paused.
   */
  function replay(accountId: string, ids: readonly number[], shownId: number | undefined) {
    const played = stories.read(accountId, shownId ? [...ids, shownId] : ids);
    const beside = stories.readBeside(accountId, played);
    // Earlier runs that went on meanwhile lose time to these, or get it back.
    const wentOn = beside.filter((story) => {
      const end = goesUntil(story, now());
      return played.some(({ id, timer }) => story.id < timer.begunAt && end > id);
    });
    const filed = [...played, ...wentOn];
    const others = wentOn.length > 0 ? stories.readBeside(accountId, filed) : beside;
    const all = countOnce([...filed, ...others], shownId, now());
    const counted = all.slice(0, played.length);
    const shown =
      counted
        .filter(({ isInHand }) => isInHand)
        .sort((a, b) => a.timer.begunAt - b.timer.begunAt)
        .at(-1) ??
      counted
        .filter(({ timer }) => !isGoing(timer))
        .sort((a, b) => a.lastAt - b.lastAt)
        .at(-1);
    for (const story of all.slice(0, filed.length)) {
      const { names, ended, open, timer } = story;
      const isSetAside = open && (timer.isLeft || story !== shown);
      const openSince = timer.status === 'idle' ? timer.pomo?.since : timer.from.at;
      sync.fileRun(
        accountId,
        names,
        sessionsOf(db, accountId, isSetAside ? [...ended, open] : ended),
        isSetAside ? undefined : openSince,
      );
    }
    return {
      timer: shown?.timer.isLeft ? { ...shown.timer, ...IDLE, pomo: null } : (shown?.timer ?? NO_TIMER),
      ended: counted.flatMap(({ ended }) => ended).sort((a, b) => a.end - b.end),
      shownId: shown?.id,
      dues: [...(shown ? [dueAt(shown.timer) ?? []] : []), stories.waitsUntil(accountId)].flat(),
    };
  }

  function settle(accountId: string, given: readonly number[] = [], device?: string): TimerSnapshot {
    const last = load(accountId);
    const news = [...given, ...stories.release(accountId, device)];
    if (news.length === 0 && (last.due ?? Number.POSITIVE_INFINITY) > now()) {
      return { state: stateOf(last.timer, last.version), serverNow: now() };
    }
    const { timer, ended, shownId, dues } = replay(accountId, news, last.shownId);
    const shownBefore = stateOf(advance(last.timer, last.settledAt).timer, last.version);
    const isChanged = JSON.stringify(stateOf(timer, last.version)) !== JSON.stringify(shownBefore);
    // From the clock, so that it grows even over a database that was restored.
    const version = isChanged ? Math.max(last.version + 1, now()) : last.version;
    const due = dues.length > 0 ? Math.min(...dues) : null;
    save(accountId, { version, timer, settledAt: now(), shownId, due });
    const justEnded = ended.filter(({ end }) => end > last.settledAt);
    const saved = sessionsOf(db, accountId, justEnded);
    return {
      state: stateOf(timer, version),
      serverNow: now(),
      ...(saved.length > 0 && { saved }),
      ...(justEnded.at(-1)?.isCapped && { reason: 'cap' }),
    };
  }

  const keep = (accountId: string, { cmd, device, since, more }: CommandRequest) =>
    stories.keep(
      accountId,
      { ...cmd, device, since },
      load(accountId).shownId,
      more ? now() + QUEUE_WAIT_MS : 0,
    );

  function wakeWhenDue(): void {
    clearTimeout(nextWake);
    const due = db.first<{ due: number | null }>('SELECT MIN(due_at) AS due FROM timers')?.due;
    if (due) nextWake = setTimeout(settleAllDue, clamp(due - now(), 0, DAY_MS));
  }

  /** Does the work as one transaction, and then emits what came of it. */
  function publish(accountId: string, work: () => TimerSnapshot): TimerSnapshot {
    const snapshot = db.transaction(work);
    settled.emit({ accountId, snapshot });
    wakeWhenDue();
    return snapshot;
  }

  const read = (accountId: string) => publish(accountId, () => settle(accountId));

  function settleDue(accountId: string): void {
    try {
      read(accountId);
    } catch (error) {
      console.error('A timer could not be settled:', error);
      // It must not hold up the others.
      db.run('UPDATE timers SET due_at = ? WHERE account_id = ?', now() + MINUTE_MS, accountId);
    }
  }

  function settleAllDue(): void {
    try {
      const due = db.all<{ id: string }>('SELECT account_id AS id FROM timers WHERE due_at <= ?', now());
      for (const { id } of due) settleDue(id);
      wakeWhenDue();
    } catch (error) {
      console.error('The timers could not be settled:', error);
      clearTimeout(nextWake);
      nextWake = setTimeout(settleAllDue, QUEUE_WAIT_MS);
    }
  }

  sync.runsPushed.subscribe(({ accountId, runs }) => {
    const pushed = runs.flatMap((run) => stories.storyNamed(accountId, run) ?? []);
    if (pushed.length > 0) replay(accountId, pushed, load(accountId).shownId);
  });
  sync.erased.subscribe((accountId) => stories.forgetEnded(accountId, load(accountId).shownId));
  wakeWhenDue();
  closing.subscribe(() => clearTimeout(nextWake));

  return {
    /** Emits the present state; an unchanged one keeps its version. */
    settled,
    read,

    /** The timer as it is now, for whoever only looks. */
    stateOf(accountId: string): ServerTimerState {
      const { timer, version } = load(accountId);
      return stateOf(advance(timer, now()).timer, version);
    },

    /** While the device has more in its queue, the command is only stored, and devices hear nothing yet. */
    command(accountId: string, request: CommandRequest): TimerSnapshot {
      if (!request.more) {
        return publish(accountId, () => settle(accountId, [keep(accountId, request)], request.device));
      }
      const last = db.transaction(() => {
        keep(accountId, request);
        const known = load(accountId);
        const due = now() + QUEUE_WAIT_MS;
        save(accountId, { ...known, due: Math.min(due, known.due ?? due) });
        return known;
      });
      wakeWhenDue();
      return { state: stateOf(last.timer, last.version), serverNow: now() };
    },
  };
}

export type Timers = ReturnType<typeof createTimers>;
