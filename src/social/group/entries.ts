import type { BoardRow, GroupFeedItem, LeaderboardPage } from '@/groups/records';
import { dayKeyFor } from '@/utils/dayKeys';
import type { DayKey } from '@/utils/rows';

/** One line of the group page's list. */
export type Entry = { key: string } & (
  | { kind: 'place'; row: BoardRow; rank: number | null }
  | { kind: 'day'; day: DayKey }
  | { kind: 'session'; item: GroupFeedItem; first: boolean; last: boolean }
);

/** The board's rows, and after them the viewer's own when it isn't among them. */
export const boardEntries = ({ rows, meRow }: LeaderboardPage): Entry[] =>
  [...rows, ...(meRow ? [meRow] : [])].map((row, index) => ({
    kind: 'place',
    key: row.profileId,
    row,
    rank: index < rows.length ? index + 1 : null,
  }));

/** The sessions under their days, as the viewer's clock has them. */
export function feedEntries(items: readonly GroupFeedItem[]): Entry[] {
  const days = new Map<DayKey, { key: string; item: GroupFeedItem }[]>();
  // Keyed by position: two sessions may share an end, or have none.
  items.forEach((item, index) => {
    // What ends with a day was studied in it.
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

/** The viewer's place among how many; none without time. */
export function ownPlace({ rows, meRow, me, myRank, total }: LeaderboardPage) {
  const index = rows.findIndex(({ profileId }) => profileId === me);
  const rank = myRank === undefined ? index + 1 : myRank;
  return rank && (rows[index] ?? meRow)?.seconds ? { rank, count: total ?? rows.length } : undefined;
}

export const togetherOn = ({ together, rows }: LeaderboardPage) =>
  together ?? rows.reduce((sum, { seconds }) => sum + seconds, 0);
