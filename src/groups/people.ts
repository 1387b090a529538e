import { t } from '@/core/i18n';
import { SECOND_MS } from '@/core/time';
import type { LiveMember, Person } from './records';

export const personName = ({ username, displayName }: Person) =>
  username ? `@${username}` : displayName || t('social.group.someone');

/** What stands for someone without a picture. */
export function initialOf(name: string): string {
  const [first = '?'] = name.replace(/^@/, '').trim();
  return first.toUpperCase();
}

/** A member's run so far; `now` is in the server's clock. */
export function liveSeconds({ status, startedAt, elapsedBefore }: LiveMember, now: number): number {
  if (status !== 'studying' || startedAt === null) return elapsedBefore;
  return elapsedBefore + Math.max(0, Math.floor((now - startedAt) / SECOND_MS));
}

/** The rows, and after them those of a later page that aren't among them yet. */
export function joinRows<Row extends Person>(rows: readonly Row[], page: readonly Row[]): Row[] {
  const known = new Set(rows.map(({ profileId }) => profileId));
  return [...rows, ...page.filter(({ profileId }) => !known.has(profileId))];
}
