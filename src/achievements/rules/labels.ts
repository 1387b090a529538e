import { t } from '@/core/i18n';
import { formatHours, msToHours, roundTo } from '@/utils/format';
import { COUNT_NOUNS, DURATION_TYPES } from './ladder';
import type { ScoredAchievement } from './scoring';

type Rung = Pick<ScoredAchievement, 'type' | 'current' | 'goal'>;

// Formatters are slow to make.
const formats = new Map<string | undefined, Intl.NumberFormat>();

function newFormat(locale?: string) {
  try {
    return new Intl.NumberFormat(locale, { localeMatcher: 'lookup' });
  } catch {
    return new Intl.NumberFormat();
  }
}

/** A whole number with its digits grouped as a locale does; the device's own unless given. */
export function groupDigits(value: number, locale?: string): string {
  const format = formats.get(locale) ?? newFormat(locale);
  formats.set(locale, format);
  return format.format(value);
}

/** How much of a rung is done: "250 of 1,000 sessions". */
export function progressLabel({ type, current, goal }: Rung): string {
  const write = DURATION_TYPES.has(type) ? formatHours : groupDigits;
  const values = { done: write(Math.min(current, goal)), goal: write(goal) };
  const noun = COUNT_NOUNS[type];
  return noun
    ? t(`achievements.progress.${noun}`, { ...values, count: goal })
    : t('achievements.progress.of', values);
}

function timeToGo(ms: number): string {
  const hours = msToHours(ms);
  return hours < 1
    ? t('achievements.nextUp.minutesToGo', { count: Math.max(1, roundTo(hours * 60)) })
    : t('achievements.nextUp.hoursToGo', { count: roundTo(hours, hours < 10 ? 1 : 0) });
}

/** How much of a rung is left: "3 days to go". Weeks and months have no such text, and say what is done. */
export function remainingLabel(rung: Rung): string {
  const count = Math.max(0, rung.goal - rung.current);
  if (DURATION_TYPES.has(rung.type)) return timeToGo(count);
  const noun = COUNT_NOUNS[rung.type];
  return noun === 'sessions' || noun === 'days' || noun === 'subjects'
    ? t(`achievements.nextUp.${noun}ToGo`, { count })
    : progressLabel(rung);
}
