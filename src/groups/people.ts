import { t } from '@/core/i18n';
import { SECOND_MS } from '@/core/time';
import type { LiveMember, Person } from './records';

export const personName = ({ username, displayName }: Person) =>
  username ? `@${username}` : displayName || t('social.group.someone');

/** Returns the letter that is shown for a person without a picture. */
export function initialOf(name: string): string {
  const [first = '?'] = name.replace(/^@/, '').trim();
  return first.toUpperCase();
}

/** Returns the seconds of a member's run so far, without its pauses. `now` must be the server's time. */
export function liveSeconds({ status, startedAt, elapsedBefore }: LiveMember, now: number): number {
  if (status !== 'studying' || startedAt === null) return elapsedBefore;
  return elapsedBefore + Math.max(0, Math.floor((now - startedAt) / SECOND_MS));
}

/** Appends the rows of a later page, but not the people who are already in the list. */
export function joinRows<Row extends Person>(rows: readonly Row[], page: readonly Row[]): Row[] {
  const known = new Set(rows.map(({ profileId }) => profileId));
  return [...rows, ...page.filter(({ profileId }) => !known.has(profileId))];
}
