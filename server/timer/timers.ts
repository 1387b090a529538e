import { clamp } from '@/core/numbers';
import { createSignal } from '@/core/signal';
import { DAY_MS, SECOND_MS } from '@/core/time';
import type { ServerTimerState, TimerSnapshot } from '@/timer/link/protocol';
import type { ServerContext } from '../context';
import { Refusal } from '../http';
import type { SyncService } from '../sync/routes';
import type { Command, CommandOf } from './commands';
import { apply, believed, NOTHING_NEW, type Verdict } from './rules';
import { createRunBooks } from './runBook';
import { advance, dueAt, NO_TIMER, type Timer } from './timer';

/** How long the clock waits for the rest of a device's queue. */
const QUEUE_WAIT_MS = 5 * SECOND_MS;

/** `timer` is as the last command left it; what the clock made of it up to `settled_at` is filed. */
const SCHEMA = `
  CREATE TABLE IF NOT EXISTS timers (
    account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE PRIMARY KEY,
    version INTEGER NOT NULL,
    timer TEXT NOT NULL,
    settled_at INTEGER NOT NULL,
    due_at INTEGER
  );
  CREATE INDEX IF NOT EXISTS timers_by_due ON timers (due_at)`;

const stateOf = (
  { capMs: _, tz: __, changedAt: ___, ...shown }: Timer,
  version: number,
): ServerTimerState => ({
  version,
  ...shown,
});

/** The one timer of each account. */
export function createTimers({ db, now, closing }: ServerContext, sync: SyncService) {
  db.upgrade('timers', SCHEMA);
  const bookOf = createRunBooks(db, sync);
  const settled = createSignal<{ accountId: string; snapshot: TimerSnapshot }>();
  let alarm: ReturnType<typeof setTimeout> | undefined;

  function load(accountId: string) {
    const row = db.first<{ version: number; timer: string; settled_at: number }>(
      'SELECT * FROM timers WHERE account_id = ?',
      accountId,
    );
    const last: Timer = row ? JSON.parse(row.timer) : NO_TIMER;
    return { last, version: row?.version ?? 0, settledAt: row?.settled_at ?? 0 };
  }

  /** Takes a command's outcome, if any, and lets the clock run: to the present, unless more commands follow. */
  function settle(accountId: string, verdict?: Verdict, isMoreComing = false): TimerSnapshot {
    const outcome = verdict === NOTHING_NEW ? undefined : verdict;
    const { last, version, settledAt } = load(accountId);
    const from = outcome ?? { timer: last, ended: [] };
    const reached = outcome ? outcome.timer.changedAt : settledAt;
    const until = isMoreComing ? reached : Math.max(reached, now());
    const before = advance(last, settledAt);
    const { timer, ended } = advance(from.timer, until);
    const isChanged = outcome !== undefined || JSON.stringify(timer) !== JSON.stringify(before.timer);
    // From the clock, so that it grows even over a database that was restored.
    const next = isChanged ? Math.max(version + 1, now()) : version;
    const saved = bookOf(accountId).refile(before.ended, [...from.ended, ...ended]);
    const due = isMoreComing ? now() + QUEUE_WAIT_MS : (dueAt(timer) ?? null);
    db.run(
      'REPLACE INTO timers VALUES (?, ?, ?, ?, ?)',
      accountId,
      next,
      JSON.stringify(from.timer),
      until,
      due,
    );
    return {
      state: stateOf(timer, next),
      serverNow: now(),
      ...(saved.length > 0 && { saved }),
      ...(ended.at(-1)?.endedBy === 'cap' && { reason: 'cap' }),
    };
  }

  /** A device has stopped a run, and saved it as it knew it. */
  function stop(
    accountId: string,
    command: CommandOf<'stop'>,
    isMoreComing: boolean,
  ): TimerSnapshot | undefined {
    const book = bookOf(accountId);
    const { last, settledAt } = load(accountId);
    const { runId: start, at, studiedMs } = command;
    const filed = book.find(start);
    const isFinal = filed && !advance(last, settledAt).ended.some((run) => run.start === start);
    // An end by the clock that the device merely confirms stays open to a pause that is still on its way.
    const isConfirmed = filed && !filed.pomodoro && Math.abs(filed.studiedMs - studiedMs) < SECOND_MS;
    const verdict = isFinal || isConfirmed ? NOTHING_NEW : apply(last, command, now());
    if (isFinal && !isConfirmed && filed.endedBy !== 'stop') {
      book.refile([filed], [{ ...filed, end: believed(at, now()), studiedMs, endedBy: 'stop' }]);
    }
    const snapshot = settle(accountId, verdict, isMoreComing);
    if (verdict || filed || snapshot.state.sessionStart === start) {
      const { subject, tz } = filed ?? last;
      book.overrule({ start, end: at, studiedMs, subject, tz, pomodoro: false, endedBy: 'stop' });
    }
    return verdict && snapshot;
  }

  function obey(accountId: string, command: Command, isMoreComing: boolean): TimerSnapshot | undefined {
    if (command.type === 'stop') return stop(accountId, command, isMoreComing);
    const { last } = load(accountId);
    const isRepeated =
      (command.type === 'start' || command.type === 'skip') &&
      (last.sessionStart === command.at || bookOf(accountId).find(command.at));
    const verdict = isRepeated ? NOTHING_NEW : apply(last, command, now());
    return verdict && settle(accountId, verdict, isMoreComing);
  }

  function planAlarm(): void {
    clearTimeout(alarm);
    const due = db.first<{ due: number | null }>('SELECT MIN(due_at) AS due FROM timers')?.due;
    if (due) alarm = setTimeout(settleAllDue, clamp(due - now(), 0, DAY_MS));
  }

  function read(accountId: string): TimerSnapshot {
    const snapshot = db.transaction(() => settle(accountId));
    settled.emit({ accountId, snapshot });
    planAlarm();
    return snapshot;
  }

  function settleAllDue(): void {
    try {
      const due = db.all<{ id: string }>('SELECT account_id AS id FROM timers WHERE due_at <= ?', now());
      for (const { id } of due) read(id);
      planAlarm();
    } catch (error) {
      console.error('The timers could not be settled:', error);
      clearTimeout(alarm);
      alarm = setTimeout(settleAllDue, QUEUE_WAIT_MS);
    }
  }

  planAlarm();
  closing.subscribe(() => clearTimeout(alarm));

  return {
    /** Emits the present state; an unchanged one keeps its version. */
    settled,
    read,

    /** The timer as it is now, for whoever only looks. */
    stateOf(accountId: string): ServerTimerState {
      const { last, version } = load(accountId);
      return stateOf(advance(last, now()).timer, version);
    },

    /** The time zone in which the last run began. */
    zoneOf: (accountId: string) => load(accountId).last.tz,

    /** With more to come, other devices hear nothing yet: the state on the way may be hours old. */
    command(accountId: string, command: Command, isMoreComing = false): TimerSnapshot {
      const snapshot = db.transaction(() => obey(accountId, command, isMoreComing));
      planAlarm();
      if (!snapshot) throw new Refusal(409, 'conflict');
      if (!isMoreComing) settled.emit({ accountId, snapshot });
      return snapshot;
    },
  };
}

export type Timers = ReturnType<typeof createTimers>;
