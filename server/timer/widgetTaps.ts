import { sum } from '@/core/numbers';
import { SECOND_MS } from '@/core/time';
import { MAX_RUN_MS } from '@/utils/timerDefaults';
import type { ServerDatabase } from '../database';
import type { Command } from './commands';
import { isSum } from './play';

// What a widget sends by itself counts at once, but only until its phone's app reports the same: widgets
// don't know what other devices did, or whether their taps reached the server. Yet the app may know only the
// total study time, while each tap has its instant. So the taps stay if they come to the same total, or would
// with one more resume at the end, which may never have reached the server.

type Deed = Command &
  Readonly<{ id: number; story: number; runId?: number; leftMs?: number; closesSum?: boolean }>;

const isChange = ({ type }: Deed) => type === 'pause' || type === 'resume';

/** Adds the instants of pauses and stops, minus those of resumes: equal study time gives an equal sum. */
const sumOf = (deeds: readonly Deed[]) =>
  sum(
    deeds
      .toSorted((a, b) => a.at - b.at)
      .map(({ type, at }) => (type === 'resume' ? -at : at))
      .filter((at, index, all) => index === 0 || at > 0 !== all[index - 1]! > 0),
  );

/**
 * Returns, by id, the commands that count, out of those that a device's app sent (`told`) and the `taps` on
 * its widgets.
 */
export function countingOf(told: readonly Deed[], taps: readonly Deed[]): Map<number, Deed> {
  const counting = new Map(told.map((deed) => [deed.id, deed]));
  const runs = new Set(told.filter(isSum).map(({ runId = 0 }) => runId));
  for (const run of runs) {
    const next = Math.min(...[...runs].filter((start) => start > run));
    const heard = taps.filter((tap) => isChange(tap) && tap.at > run && tap.at < next);
    const ofRun = told.filter((deed) => deed.runId === run && (isChange(deed) || deed.type === 'stop'));
    const sums = ofRun.filter(isSum);
    // The app knows the time of what was done in the app itself, and of the run's end.
    const known = ofRun.filter((deed) => !isSum(deed));
    const missingMs = (deeds: readonly Deed[]) => sumOf(ofRun) - sumOf([...known, ...deeds]);
    const last = sums.at(-1)!;
    // A `closesSum` resume is dated 1 ms before the run's end, because at the end it would have no effect.
    const lastAt = last.at + Number(last.closesSum === true);
    // If the last tap that arrived is a pause, any missing time was studied just before `lastAt`, after a
    // resume that got lost. Less than a second isn't missing, because phones count whole seconds.
    const restMs = heard.at(-1)?.type === 'pause' ? missingMs(heard) : 0;
    const deeds = restMs < SECOND_MS ? heard : [...heard, { ...last, at: lastAt - restMs }];
    if (Math.abs(missingMs(deeds)) >= SECOND_MS) continue;
    // Only the app knows to which run the taps belong, and how much of it was left.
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
 * Settles which of a device's commands and its widgets' taps up to `toldAt` count (`countingOf`). Returns the
 * changed stories.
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
