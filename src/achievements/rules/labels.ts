import { t } from '@/core/i18n';
import { durationParts, formatHours, groupDigits, roundTo } from '@/utils/format';
import { unitOf } from './ladder';
import type { ScoredAchievement } from './scoring';

type Rung = Pick<ScoredAchievement, 'type' | 'current' | 'goal'>;

/** How much of a rung is done: "250 of 1,000 sessions". */
export function progressLabel({ type, current, goal }: Rung): string {
  const unit = unitOf(type);
  const write = unit === 'time' ? formatHours : groupDigits;
  const values = { done: write(Math.min(current, goal)), goal: write(goal) };
  return unit && unit !== 'time'
    ? t(`achievements.progress.${unit}`, { ...values, count: goal })
    : t('achievements.progress.of', values);
}

function timeToGo(ms: number): string {
  const { value, unit } = durationParts(ms);
  return unit === 'minute'
    ? t('achievements.nextUp.minutesToGo', { count: Math.max(1, value) })
    : t('achievements.nextUp.hoursToGo', { count: roundTo(value, value < 10 ? 1 : 0) });
}

/** How much of a rung is left: "3 days to go". Weeks and months have no such text, and show what is done. */
export function remainingLabel(rung: Rung): string {
  const count = Math.max(0, rung.goal - rung.current);
  const unit = unitOf(rung.type);
  if (unit === 'time') return timeToGo(count);
  return unit === 'sessions' || unit === 'days' || unit === 'subjects'
    ? t(`achievements.nextUp.${unit}ToGo`, { count })
    : progressLabel(rung);
}
