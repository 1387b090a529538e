/*
 * Collects rows that the server reports as saved, and later writes their end, day, subject and
 * length over the device's own row with the same start. `note` keeps well-formed rows in memory,
 * the latest per start, and `adopt` works them off during a sync run. A row that has no local twin
 * yet stays for a later call, until half an hour has passed.
 */
import { MINUTE_MS } from '@/core/time';
import { getSubjectTombstones } from '@/store/queries';
import { newNames } from '@/utils/renames';
import type { SessionRow } from '@/utils/rows';
import type { SyncRun } from './run';

const WAIT_MS = 30 * MINUTE_MS;

type SavedRow = Pick<SessionRow, 'date' | 'subject' | 'duration'> & { start_time: number; end_time: number };

function isSavedRow(given: unknown): given is SavedRow {
  const row = given as Partial<SavedRow> | null;
  return (
    [row?.start_time, row?.end_time, row?.duration].every(Number.isFinite) &&
    [row?.date, row?.subject].every((text) => typeof text === 'string')
  );
}

/** The server saves a shared run, and so does the device, by its own clock. The server's values are to stand. */
export function createServerSaved() {
  const waiting = new Map<number, { row: SavedRow; at: number }>();
  return {
    note(rows: readonly unknown[]): void {
      for (const row of rows.filter(isSavedRow)) waiting.set(row.start_time, { row, at: Date.now() });
    },

    async adopt(run: SyncRun): Promise<void> {
      for (const [start, { row, at }] of [...waiting]) {
        if (Date.now() - at > WAIT_MS) {
          waiting.delete(start);
          continue;
        }
        await run.db.transaction(async (tx) => {
          const twin = await tx.first<SessionRow>('SELECT * FROM sessions WHERE start_time = ?', start);
          // The device hasn't saved this run yet, so the entry stays in the map.
          if (!twin) return;
          waiting.delete(start);
          // The entry is already dropped here, so a twin that was entered by hand, annotated or
          // edited keeps its own values for good.
          if (twin.cloud_dirty === null || twin.source === 'manual' || twin.notes || twin.edited_at) return;
          // The timer there knows the subject by the name that the run began with.
          const subject = newNames(await getSubjectTombstones(tx)).get(row.subject) ?? row.subject;
          const saved = { ...row, subject };
          const fields = ['end_time', 'date', 'subject', 'duration'] as const;
          await tx.run(
            `UPDATE sessions SET ${fields.map((name) => `${name} = ?`)}, cloud_dirty = NULL WHERE id = ?`,
            ...fields.map((name) => saved[name]),
            twin.id,
          );
          // `twin` was read before the update, so writing equal values doesn't count as a change.
          if (fields.some((name) => twin[name] !== saved[name])) run.localChanged = true;
        });
      }
    },
  };
}
