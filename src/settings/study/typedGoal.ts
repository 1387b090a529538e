import { t } from '@/core/i18n';
import { clampGoal, GOAL_MAX, GOAL_MIN, GOAL_STEP } from '@/utils/goal';

const OFF_GRID = 0.001;

/** The daily goal that a typed text begins with, with a decimal point or comma; else what is wrong with it. */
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
