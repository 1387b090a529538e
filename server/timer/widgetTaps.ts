import { SECOND_MS } from '@/core/time';
import type { ServerDatabase } from '../database';
import type { Command } from './commands';

// What a widget tells the server by itself counts at once, but only until its device tells the same: widgets don't know what
// others did, or whether they were heard.

interface Row {
  readonly id: number;
  readonly story: number;
  readonly at: number;
  readonly command: string;
}

/** A phone tells of 10 minutes of pauses in all. If its widget told of one of 4 and one of 6, these count instead. */
function keepPauses(db: ServerDatabase, told: readonly Row[], taps: readonly Row[]): void {
  const parse = ({ command }: Row) => JSON.parse(command) as Command;
  const sums = told
    .map((row) => ({ ...row, command: parse(row) }))
    .filter(({ command }) => 'isSum' in command && command.isSum);
  const pauses = taps
    .map((row) => ({ ...row, type: parse(row).type }))
    .filter(({ type }) => type === 'pause' || type === 'resume');
  for (const [index, { id, story, at: end, command }] of sums.entries()) {
    const sum = sums[index - 1];
    if (command.type !== 'resume' || !sum) continue;
    const { runId = end, pomoId, device } = command;
    // The phone has told of the earlier ones one by one.
    const since = Math.max(runId, ...told.filter((row) => row.id < sum.id).map(({ at }) => at + SECOND_MS));
    const own = pauses.filter(({ at }) => at > since && at < end);
    const pausedMs = own.reduce((ms, { type, at }) => ms + (type === 'pause' ? end - at : at - end), 0);
    // Phones count whole seconds.
    if (Math.abs(end - sum.at - pausedMs) >= SECOND_MS) continue;
    for (const { id, type, at } of own) {
      const named = JSON.stringify({ type, runId, pomoId, device, at });
      const sql =
        "UPDATE OR REPLACE timer_commands SET story = ?, command = ?, standing = 'counts' WHERE id = ?";
      db.run(sql, story, named, id);
    }
    db.run("UPDATE timer_commands SET standing = 'replaced' WHERE id IN (?, ?)", sum.id, id);
  }
}

/**
 * Lets the device's commands count, in place of what its widgets had told by then. Returns the stories that this
 * changes.
 */
export const createRelease =
  (db: ServerDatabase) =>
  (accountId: string, device: string | undefined, toldAt = 0): number[] => {
    const own = "WHERE account_id = ? AND standing != 'counts' AND standing = ? AND command ->> ? IS ?";
    const name = device ?? null;
    const told = db.all<Row>(
      `UPDATE timer_commands SET standing = 'counts' ${own} RETURNING id, story, at, command`,
      ...[accountId, 'waits', 'device', name],
    );
    const ofWidgets = [accountId, 'tapped', 'widgetOf', name, toldAt];
    const taps = db.all<Row>(
      `SELECT id, story, at, command FROM timer_commands ${own} AND at <= ?`,
      ...ofWidgets,
    );
    keepPauses(
      db,
      told.toSorted((a, b) => a.id - b.id),
      taps,
    );
    db.run(`DELETE FROM timer_commands ${own} AND at <= ?`, ...ofWidgets);
    return [...told, ...taps].map(({ story }) => story);
  };
