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
 * The last of `going` is the story that devices show. Before commands were kept, a timer was all that was known of a
 * run. It goes on from the block or break that it was in, and devices call it by its cycle's first start.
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
 * What the clock had filed of such a timer bears no run's name. It is known by the times of its blocks. An update before
 * this one may have filed them twice: told once more, each counts once.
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
        studiedMs + from.elapsedMs,
      ]),
      savedMs: from.elapsedMs,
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
  let alarm: ReturnType<typeof setTimeout> | undefined;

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
      shown: (JSON.parse(row?.going ?? '[]') as number[]).at(-1),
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
      JSON.stringify(last.shown ? [last.shown] : []),
      last.due,
    );
  }

  /**
   * Tells these stories once more from their beginning, with the one that devices show, and files their sessions. The
   * student has the run in hand that was begun last; when none goes, the one that they last had going or paused.
   */
  function tell(accountId: string, ids: readonly number[], lastShown: number | undefined) {
    const told = stories.read(accountId, lastShown ? [...ids, lastShown] : ids);
    const beside = stories.readBeside(accountId, told);
    // Earlier runs that went on meanwhile give time to these, or get it back.
    const wentOn = beside.filter((story) => {
      const end = goesUntil(story, now());
      return told.some(({ id, timer }) => story.id < timer.begunAt && end > id);
    });
    const filed = [...told, ...wentOn];
    const others = wentOn.length > 0 ? stories.readBeside(accountId, filed) : beside;
    const all = countOnce([...filed, ...others], lastShown, now());
    const counted = all.slice(0, told.length);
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
      shown: shown?.id,
      dues: [...(shown ? [dueAt(shown.timer) ?? []] : []), stories.waitsUntil(accountId)].flat(),
    };
  }

  function settle(accountId: string, given: readonly number[] = [], device?: string): TimerSnapshot {
    const last = load(accountId);
    const news = [...given, ...stories.release(accountId, device)];
    if (news.length === 0 && (last.due ?? Number.POSITIVE_INFINITY) > now()) {
      return { state: stateOf(last.timer, last.version), serverNow: now() };
    }
    const { timer, ended, shown, dues } = tell(accountId, news, last.shown);
    const shownBefore = stateOf(advance(last.timer, last.settledAt).timer, last.version);
    const isChanged = JSON.stringify(stateOf(timer, last.version)) !== JSON.stringify(shownBefore);
    // From the clock, so that it grows even over a database that was restored.
    const version = isChanged ? Math.max(last.version + 1, now()) : last.version;
    const due = dues.length > 0 ? Math.min(...dues) : null;
    save(accountId, { version, timer, settledAt: now(), shown, due });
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
      load(accountId).shown,
      more ? now() + QUEUE_WAIT_MS : 0,
    );

  function planAlarm(): void {
    clearTimeout(alarm);
    const due = db.first<{ due: number | null }>('SELECT MIN(due_at) AS due FROM timers')?.due;
    if (due) alarm = setTimeout(settleAllDue, clamp(due - now(), 0, DAY_MS));
  }

  function announce(accountId: string, work: () => TimerSnapshot): TimerSnapshot {
    const snapshot = db.transaction(work);
    settled.emit({ accountId, snapshot });
    planAlarm();
    return snapshot;
  }

  const read = (accountId: string) => announce(accountId, () => settle(accountId));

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
      planAlarm();
    } catch (error) {
      console.error('The timers could not be settled:', error);
      clearTimeout(alarm);
      alarm = setTimeout(settleAllDue, QUEUE_WAIT_MS);
    }
  }

  sync.runsPushed.subscribe(({ accountId, runs }) => {
    const pushed = runs.flatMap((run) => stories.storyNamed(accountId, run) ?? []);
    if (pushed.length > 0) tell(accountId, pushed, load(accountId).shown);
  });
  sync.erased.subscribe((accountId) => stories.forgetEnded(accountId, load(accountId).shown));
  planAlarm();
  closing.subscribe(() => clearTimeout(alarm));

  return {
    /** Emits the present state; an unchanged one keeps its version. */
    settled,
    read,

    /** The timer as it is now, for whoever only looks. */
    stateOf(accountId: string): ServerTimerState {
      const { timer, version } = load(accountId);
      return stateOf(advance(timer, now()).timer, version);
    },

    /** With more to come, nothing is told yet. */
    command(accountId: string, request: CommandRequest): TimerSnapshot {
      if (!request.more) {
        return announce(accountId, () => settle(accountId, [keep(accountId, request)], request.device));
      }
      const last = db.transaction(() => {
        keep(accountId, request);
        const known = load(accountId);
        const due = now() + QUEUE_WAIT_MS;
        save(accountId, { ...known, due: Math.min(due, known.due ?? due) });
        return known;
      });
      planAlarm();
      return { state: stateOf(last.timer, last.version), serverNow: now() };
    },
  };
}

export type Timers = ReturnType<typeof createTimers>;
