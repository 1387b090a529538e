import { deflateSync, inflateSync } from 'node:zlib';
import { DAY_MS } from '@/core/time';
import { MAX_RUN_MS } from '@/utils/timerDefaults';
import type { ServerDatabase } from '../database';
import type { createStories } from './stories';

type Stories = ReturnType<typeof createStories>;

const WEEK_MS = 7 * DAY_MS;
/**
 * The steps in which to look for the stories that matter to a command: those at its instant (1), the runs
 * that lose time to them (2), and others that take time from the runs of step 2 (3).
 */
const STEPS = [1, 2, 3];

/** Each row has stories that began in the same week, and the instants of their first and last command. */
const SCHEMA = `
  CREATE TABLE packed_commands (
    account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    since INTEGER NOT NULL,
    until INTEGER NOT NULL,
    commands BLOB NOT NULL
  );
  CREATE INDEX packed_commands_by_end ON packed_commands (account_id, until)`;

const COLUMNS = 'story, at, begins_run, standing, command';

/**
 * Compresses commands older than a week to a tenth of their size, because few are needed again. They are
 * unpacked when a command or a changed session from around their time arrives, maybe months later from a
 * device that was without signal.
 */
export function withPacking(db: ServerDatabase, nowOf: (accountId: string) => number, stories: Stories) {
  db.upgrade('packed commands', SCHEMA);
  /** When each account's commands may be packed next. */
  const turns = new Map<string, number>();

  function unpackBeside(accountId: string, instant: number): void {
    let [from, to] = [instant, instant];
    for (const _ of STEPS) {
      from -= MAX_RUN_MS;
      to += MAX_RUN_MS;
      const packs = db.all<{ commands: Uint8Array }>(
        'DELETE FROM packed_commands WHERE account_id = ? AND until >= ? AND since <= ? RETURNING commands',
        ...[accountId, from, to],
      );
      for (const { commands } of packs) {
        db.run(
          `INSERT OR IGNORE INTO timer_commands (account_id, ${COLUMNS})
            SELECT ?, value ->> 0, value ->> 1, value ->> 2, value ->> 3, value ->> 4 FROM json_each(?)`,
          ...[accountId, inflateSync(commands).toString()],
        );
      }
      const found = db.first<{ first: number | null; last: number | null }>(
        `SELECT min(story) AS first, max(at) AS last FROM timer_commands WHERE account_id = ?1 AND story IN
          (SELECT story FROM timer_commands WHERE account_id = ?1 AND at BETWEEN ?2 AND ?3)`,
        ...[accountId, from, to],
      )!;
      from = Math.min(from, found.first ?? from);
      to = Math.max(to, found.last ?? to);
    }
  }

  /** Unpacks the commands around these instants. Call this before looking for a command from that time. */
  function unpackFor(accountId: string, ...instants: (number | undefined)[]): void {
    for (const at of instants) {
      if (at !== undefined && at < nowOf(accountId) - WEEK_MS)
        db.transaction(() => unpackBeside(accountId, at));
    }
  }

  /** Returns the earliest instant that matters to the stories with a command at `since` or later. */
  function reachOf(accountId: string, since: number): number {
    const sql = 'SELECT min(story) AS first FROM timer_commands WHERE account_id = ? AND at >= ?';
    const { first } = db.first<{ first: number | null }>(sql, accountId, since)!;
    return Math.min(since, first ?? since) - MAX_RUN_MS;
  }

  return {
    ...stories,

    storyNamed(accountId: string, name: number) {
      unpackFor(accountId, name);
      return stories.storyNamed(accountId, name);
    },

    read(accountId: string, ids: readonly number[]) {
      unpackFor(accountId, ...ids);
      return stories.read(accountId, ids);
    },

    keep(...[accountId, given, shownId]: Parameters<Stories['keep']>) {
      const { runId, pomoId } = given as { runId?: number; pomoId?: number };
      unpackFor(accountId, given.at, runId, pomoId, shownId);
      return stories.keep(accountId, given, shownId);
    },

    forgetEnded(accountId: string, shownId: number | undefined) {
      db.run('DELETE FROM packed_commands WHERE account_id = ?', accountId);
      stories.forgetEnded(accountId, shownId);
    },

    /**
     * Packs old commands, but none since the start of the story `shownId`. May be called often, but packs an
     * account's commands once a day at most.
     */
    pack(accountId: string, shownId = Number.POSITIVE_INFINITY): void {
      const now = nowOf(accountId);
      if ((turns.get(accountId) ?? 0) > now) return;
      turns.set(accountId, now + DAY_MS);
      const reach = STEPS.reduce((at) => reachOf(accountId, at), Math.min(now - WEEK_MS, shownId));
      // Only whole weeks: a week that is packed day by day takes three times the space.
      const since = Math.floor(reach / WEEK_MS) * WEEK_MS;
      // Stories with waiting commands stay in `timer_commands`, where `release` looks for them.
      const past = `account_id = ?1 AND story IN (
        SELECT story FROM timer_commands WHERE account_id = ?1 AND at < ?2 EXCEPT
        SELECT story FROM timer_commands WHERE account_id = ?1 AND (at >= ?2 OR standing IN ('waits', 'tapped')))`;
      const weeks = db.all<{ since: number; until: number; commands: string }>(
        `SELECT min(story) AS since, max(at) AS until, json_group_array(json_array(${COLUMNS}) ORDER BY id) AS commands
          FROM timer_commands WHERE ${past} GROUP BY story / ${WEEK_MS}`,
        ...[accountId, since],
      );
      for (const { since, until, commands } of weeks) {
        const values = [accountId, since, until, deflateSync(commands)];
        db.run('INSERT INTO packed_commands VALUES (?, ?, ?, ?)', ...values);
      }
      if (weeks.length > 0) db.run(`DELETE FROM timer_commands WHERE ${past}`, accountId, since);
    },
  };
}
