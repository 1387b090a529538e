import { t } from '@/core/i18n';
import { SECOND_MS } from '@/core/time';
import { personName } from '@/groups/people';
import type { BoardRow } from '@/groups/records';
import { formatDurationShort } from '@/utils/format';

export const timeOf = (seconds: number) => formatDurationShort(seconds * SECOND_MS);

export const streakOf = ({ streak }: BoardRow) =>
  streak ? t('social.group.streakA11y', { count: streak }) : '';

export const spokenPlace = (row: BoardRow, rank: number | null, studying = false) =>
  [
    rank && t('social.group.rankA11y', { rank }),
    personName(row),
    timeOf(row.seconds),
    streakOf(row),
    studying && t('social.group.studyingNow'),
  ]
    .filter(Boolean)
    .join(', ');

/** Returns the rows for the podium: the first three if all of them have study time, otherwise none. */
export const podiumOf = (rows: readonly BoardRow[]) => (rows[2]?.seconds ? rows.slice(0, 3) : []);
