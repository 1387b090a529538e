import { t } from '@/core/i18n';
import { clampGoal, GOAL_MAX, GOAL_MIN, GOAL_STEP } from '@/utils/goal';

const OFF_GRID = 0.001;

/**
 * Reads the daily goal at the start of a typed text, with a decimal point or comma. Returns an error text if
 * it isn't valid.
 */
export function readGoal(typed: string): { hours: number } | { error: string } {
  const number = Number.parseFloat(typed.replace(',', '.'));
  if (Number.isNaN(number)) return { error: t('settings.study.invalidNumber') };
  if (number < GOAL_MIN || number > GOAL_MAX) {
    return { error: t('settings.study.goalRange', { min: GOAL_MIN, max: GOAL_MAX }) };
  }
  const hours = clampGoal(number);
  return Math.abs(hours - number) > OFF_GRID
    ? { error: t('settings.study.goalStep', { step: GOAL_STEP }) }
    : { hours };
}
