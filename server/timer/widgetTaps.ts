import { sum } from '@/core/numbers';
import { SECOND_MS } from '@/core/time';
import type { ServerDatabase } from '../database';
import type { Command } from './commands';

// What a widget tells the server by itself counts at once, but only until its phone's app tells the same: widgets don't know
// what others did, or whether they were heard. Yet the app may know only how long was studied in all, where each tap has
// its time. So where the taps come to the same sum, they count.

interface Row {
  readonly id: number;
  readonly story: number;
  readonly at: number;
  readonly command: string;
}

const parse = ({ id, story, at, command }: Row) => ({ ...(JSON.parse(command) as Command), id, story, at });
type Deed = ReturnType<typeof parse>;

const goesOn = ({ type }: Deed) => type === 'resume';
const isSum = (deed: Deed) => 'isSum' in deed && deed.isSum === true;

/** When it was halted each time, less when it went on: that is the same for all who tell of the same time. */
const sumOf = (deeds: readonly Deed[]) =>
  sum(
    deeds
      .toSorted((a, b) => a.at - b.at)
      .filter((deed, index, all) => index === 0 || goesOn(deed) !== goesOn(all[index - 1]!))
      .map((deed) => (goesOn(deed) ? -deed.at : deed.at)),
  );

/** Those that the others lack. */
const besides = (deeds: readonly Deed[], others: readonly Deed[]) =>
  JSON.stringify(
    deeds
      .filter(
        (one) => !others.some((two) => goesOn(one) === goesOn(two) && Math.abs(one.at - two.at) < SECOND_MS),
      )
      .map(({ id }) => id),
  );

/** Lets the taps count where they come to the same as what the app tells of that run. */
function keepTaps(db: ServerDatabase, told: readonly Deed[], taps: readonly Deed[]): void {
  const changes = told.filter(
    (deed) => deed.type === 'pause' || deed.type === 'resume' || deed.type === 'stop',
  );
  const runs = new Set(changes.filter(isSum).map(({ runId = 0 }) => runId));
  for (const run of runs) {
    const ofRun = changes.filter(({ runId }) => runId === run);
    const sums = ofRun.filter(isSum);
    const next = Math.min(...[...runs].filter((start) => start > run));
    const own = taps.filter(({ type, at }) => ['pause', 'resume'].includes(type) && at > run && at < next);
    // Of what was done in the app itself, and of the run's end, it knows the time.
    const known = ofRun.filter((deed) => !isSum(deed));
    // Phones count whole seconds.
    if (Math.abs(sumOf(ofRun) - sumOf([...own, ...known])) >= SECOND_MS) continue;
    const ids = 'WHERE id IN (SELECT value FROM json_each(?))';
    db.run(`UPDATE timer_commands SET standing = 'replaced' ${ids}`, besides(sums, own));
    const { story } = sums[0]!;
    db.run(`UPDATE timer_commands SET standing = 'counts', story = ? ${ids}`, story, besides(own, sums));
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
    const inOrder = (rows: readonly Row[]) => rows.map(parse).sort((a, b) => a.at - b.at || a.id - b.id);
    keepTaps(db, inOrder(told), inOrder(taps));
    db.run(`DELETE FROM timer_commands ${own} AND at <= ?`, ...ofWidgets);
    return [...told, ...taps].map(({ story }) => story);
  };
