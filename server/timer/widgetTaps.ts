import { sum } from '@/core/numbers';
import { SECOND_MS } from '@/core/time';
import type { ServerDatabase } from '../database';
import type { Command } from './commands';

// What a widget tells the server by itself counts at once, but only until its phone's app tells the same: widgets don't know
// what others did, or whether they were heard. Yet the app may know only how long was studied in all, where each tap has
// its time. So where the taps come to the same sum, or lack only the last of it, they count.

type Deed = Command & Readonly<{ id: number; story: number; runId?: number; leftMs?: number }>;

const isResume = ({ type }: Deed) => type === 'resume';
const isChange = ({ type }: Deed) => type === 'pause' || type === 'resume';
const isSum = (deed: Deed) => 'isSum' in deed && deed.isSum === true;

/** When a run was halted each time, less when it went on: that is the same for all who tell of the same time. */
const sumOf = (deeds: readonly Deed[]) =>
  sum(
    deeds
      .toSorted((a, b) => a.at - b.at)
      .map(({ type, at }) => (type === 'resume' ? -at : at))
      .filter((at, index, all) => index === 0 || at > 0 !== all[index - 1]! > 0),
  );

/**
 * Lets the device's commands count, in place of what its widgets had told by then. Returns the stories that this
 * changes.
 */
export const createRelease =
  (db: ServerDatabase) =>
  (accountId: string, device: string | undefined, toldAt = 0): number[] => {
    const read = (standing: string, name: string, until: number) =>
      db
        .all<Pick<Deed, 'id' | 'story'> & { command: string }>(
          `SELECT id, story, command FROM timer_commands WHERE account_id = ? AND standing != 'counts'
            AND standing = ? AND command ->> ? IS ? AND at <= ? ORDER BY at, id`,
          ...[accountId, standing, name, device ?? null, until],
        )
        .map(({ command, ...row }): Deed => ({ ...JSON.parse(command), ...row }));
    const told = read('waits', 'device', Number.MAX_SAFE_INTEGER);
    const taps = read('tapped', 'widgetOf', toldAt);
    const counting = new Map(told.map((deed) => [deed, deed.story]));
    const runs = new Set(told.filter(isSum).map(({ runId = 0 }) => runId));
    for (const run of runs) {
      const next = Math.min(...[...runs].filter((start) => start > run));
      const own = taps.filter((tap) => isChange(tap) && tap.at > run && tap.at < next);
      const ofRun = told.filter((deed) => deed.runId === run && (isChange(deed) || deed.type === 'stop'));
      const sums = ofRun.filter(isSum);
      // Of what was done in the app itself, and of the run's end, it knows the time. Phones count whole seconds.
      const known = ofRun.filter((deed) => !isSum(deed));
      const missingMs = sumOf(ofRun) - sumOf([...known, ...own]);
      const last = sums.at(-1)!;
      // A resume that tells no time that was left only closes the sum, a millisecond before the run's end.
      const endedAt = last.type === 'resume' && last.leftMs === undefined ? last.at + 1 : undefined;
      const leftMs = sums.findLast((deed) => deed.leftMs !== undefined)?.leftMs;
      // The server heard of a pause, and of no tap after it: the rest was studied last.
      const lastTap = own.at(-1);
      const isRestUnheard =
        endedAt && leftMs !== undefined && missingMs >= SECOND_MS && lastTap?.type === 'pause';
      if (Math.abs(missingMs) >= SECOND_MS && !isRestUnheard) continue;
      for (const deed of sums) counting.delete(deed);
      for (const tap of own) counting.set(tap, last.story);
      if (isRestUnheard) counting.set(last, last.story);
      // Only the app knows which block went on, and how much of it was left.
      const resumed = isRestUnheard
        ? { ...last, at: Math.max(lastTap.at, endedAt - missingMs) }
        : own.findLast(isResume);
      if (!resumed || leftMs === undefined) continue;
      const { id, at } = resumed;
      const leftAt = endedAt ?? (last.type === 'pause' ? lastTap!.at : last.at);
      const more = JSON.stringify({ at, runId: run, leftMs: Math.max(0, leftAt + leftMs - at) });
      db.run('UPDATE timer_commands SET at = ?, command = json_patch(command, ?) WHERE id = ?', at, more, id);
    }
    for (const deed of [...told, ...taps]) {
      const story = counting.get(deed);
      db.run(
        'UPDATE timer_commands SET standing = ?, story = ? WHERE id = ?',
        story ? 'counts' : 'replaced',
        story ?? deed.story,
        deed.id,
      );
    }
    return [...told, ...taps].map(({ story }) => story);
  };
