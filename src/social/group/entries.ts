import type { BoardRow, GroupFeedItem, LeaderboardPage } from '@/groups/records';
import { dayKeyFor } from '@/utils/dayKeys';
import type { DayKey } from '@/utils/rows';

/** One line of the group page's list. */
export type Entry = { key: string } & (
  | { kind: 'place'; row: BoardRow; rank: number | null }
  | { kind: 'day'; day: DayKey }
  | { kind: 'session'; item: GroupFeedItem; first: boolean; last: boolean }
);

/** Returns the board's rows, followed by the viewer's own row if it isn't among them. */
export const boardEntries = ({ rows, meRow }: LeaderboardPage): Entry[] =>
  [...rows, ...(meRow ? [meRow] : [])].map((row, index) => ({
    kind: 'place',
    key: row.profileId,
    row,
    rank: index < rows.length ? index + 1 : null,
  }));

/**
 * Lists the sessions under their study days. If the end time is shared, the day follows the viewer's time
 * zone and day start.
 */
export function feedEntries(items: readonly GroupFeedItem[]): Entry[] {
  const days = new Map<DayKey, { key: string; item: GroupFeedItem }[]>();
  // The key is the position, because two sessions may have the same end, or none.
  items.forEach((item, index) => {
    // Minus 1 ms: a session that ends exactly with a day belongs to that day.
    const day = item.endTime ? dayKeyFor(item.endTime - 1) : item.date;
    days.set(day, [...(days.get(day) ?? []), { key: `session-${index}`, item }]);
  });
  return [...days].flatMap(([day, sessions]): Entry[] => [
    { kind: 'day', key: `day-${day}`, day },
    ...sessions.map(
      (session, index): Entry => ({
        kind: 'session',
        ...session,
        first: index === 0,
        last: index === sessions.length - 1,
      }),
    ),
  ]);
}

/**
 * Returns the viewer's rank and the number of places. Undefined if the viewer has no study time, or if the
 * rank isn't known.
 */
export function ownPlace({ rows, meRow, me, myRank, total }: LeaderboardPage) {
  const index = rows.findIndex(({ profileId }) => profileId === me);
  const rank = myRank === undefined ? index + 1 : myRank;
  return rank && (rows[index] ?? meRow)?.seconds ? { rank, count: total ?? rows.length } : undefined;
}

export const togetherOn = ({ together, rows }: LeaderboardPage) =>
  together ?? rows.reduce((sum, { seconds }) => sum + seconds, 0);
