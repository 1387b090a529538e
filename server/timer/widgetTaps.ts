import { sum } from '@/core/numbers';
import { SECOND_MS } from '@/core/time';
import { MAX_RUN_MS } from '@/utils/timerDefaults';
import type { ServerDatabase } from '../database';
import type { Command } from './commands';
import { isSum } from './play';

// What a widget tells the server by itself counts at once, but only until its phone's app tells the same: widgets don't know
// what others did, or whether they were heard. Yet the app may know only how long was studied in all, where each tap has
// its time. So the taps count where they come to the same sum, if need be with a last resume that the server didn't hear of.

type Deed = Command &
  Readonly<{ id: number; story: number; runId?: number; leftMs?: number; closesSum?: boolean }>;

const isChange = ({ type }: Deed) => type === 'pause' || type === 'resume';

/** When a run was halted each time, less when it went on: that is the same for all who tell of the same time. */
const sumOf = (deeds: readonly Deed[]) =>
  sum(
    deeds
      .toSorted((a, b) => a.at - b.at)
      .map(({ type, at }) => (type === 'resume' ? -at : at))
      .filter((at, index, all) => index === 0 || at > 0 !== all[index - 1]! > 0),
  );

/** What counts, by their ids, of what a device told and of what was tapped on its widgets by then. */
export function countingOf(told: readonly Deed[], taps: readonly Deed[]): Map<number, Deed> {
  const counting = new Map(told.map((deed) => [deed.id, deed]));
  const runs = new Set(told.filter(isSum).map(({ runId = 0 }) => runId));
  for (const run of runs) {
    const next = Math.min(...[...runs].filter((start) => start > run));
    const heard = taps.filter((tap) => isChange(tap) && tap.at > run && tap.at < next);
    const ofRun = told.filter((deed) => deed.runId === run && (isChange(deed) || deed.type === 'stop'));
    const sums = ofRun.filter(isSum);
    // Of what was done in the app itself, and of the run's end, it knows the time.
    const known = ofRun.filter((deed) => !isSum(deed));
    const missingMs = (deeds: readonly Deed[]) => sumOf(ofRun) - sumOf([...known, ...deeds]);
    const last = sums.at(-1)!;
    // A resume that closes a sum comes a millisecond before the run's end: at the same instant it would leave no trace.
    const lastAt = last.at + Number(last.closesSum === true);
    // What is missing after a pause was studied last. Phones count whole seconds.
    const restMs = heard.at(-1)?.type === 'pause' ? missingMs(heard) : 0;
    const deeds = restMs < SECOND_MS ? heard : [...heard, { ...last, at: lastAt - restMs }];
    if (Math.abs(missingMs(deeds)) >= SECOND_MS) continue;
    // Only the app knows which block went on, and how much of it was left.
    const { leftMs = MAX_RUN_MS } = sums.findLast((deed) => deed.leftMs !== undefined) ?? {};
    const end = deeds.at(-1);
    const dueAt = leftMs + (end?.type === 'pause' ? end.at : lastAt);
    for (const { id } of sums) counting.delete(id);
    for (const deed of deeds) {
      const leftThen = Math.max(0, dueAt - deed.at);
      const more = { story: last.story, runId: run, leftMs: leftThen, closesSum: undefined };
      counting.set(deed.id, { ...deed, ...more });
    }
  }
  return counting;
}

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
    const counting = countingOf(told, taps);
    for (const deed of [...told, ...taps]) {
      const { id, story, ...command } = counting.get(deed.id) ?? deed;
      db.run(
        'UPDATE OR REPLACE timer_commands SET standing = ?, story = ?, at = ?, command = ? WHERE id = ?',
        ...[counting.has(id) ? 'counts' : 'replaced', story, command.at, JSON.stringify(command), id],
      );
    }
    return [...told, ...taps].map(({ story }) => story);
  };
