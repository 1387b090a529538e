import { t } from '@/core/i18n';
import { SECOND_MS } from '@/core/time';
import { hashOf, personName } from '@/groups/people';
import type { BoardRow, Person } from '@/groups/records';
import { formatDurationShort } from '@/utils/format';

/** On the global board some have no name, and are told apart by a number. */
export const nameOf = (person: Person) =>
  personName(person, `${t('social.group.someone')} · ${hashOf(person.profileId) % 100_000}`);

export const timeOf = (seconds: number) => formatDurationShort(seconds * SECOND_MS);

export const streakOf = ({ streak }: BoardRow) =>
  streak ? t('social.group.streakA11y', { count: streak }) : '';

export const spokenPlace = (row: BoardRow, rank: number | null, studying = false) =>
  [
    rank && t('social.group.rankA11y', { rank }),
    nameOf(row),
    timeOf(row.seconds),
    streakOf(row),
    studying && t('social.group.studyingNow'),
  ]
    .filter(Boolean)
    .join(', ');

/** The rows that stand on the podium: three with time, or none. */
export const podiumOf = (rows: readonly BoardRow[]) => (rows[2]?.seconds ? rows.slice(0, 3) : []);
