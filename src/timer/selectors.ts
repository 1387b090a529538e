import type { Translate } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { HOUR_MS } from '@/core/time';
import { getTodayKey, todayDate } from '@/utils/dayKeys';
import { goalHoursForDayKey, isRestDay } from '@/utils/goal';
import { blockNumber, isBreak, isBreakPaused, type PomoState } from '@/utils/pomodoro';
import type { StudyTimerState } from './state';

/** What the start button begins when there is no pomodoro cycle yet. */
export type TimerMode = 'countdown' | 'pomodoro' | 'timer';

// Selectors of the timer's state. Each returns a single value, so that a screen re-renders only when that
// changes.

/** The pomodoro cycle during a break, or while it waits for the user to begin a block. Otherwise null. */
export const waitingCycle = ({ pomo }: StudyTimerState): PomoState | null =>
  pomo?.phase === 'focus' ? null : pomo;

type Choice = Pick<StudyTimerState, 'pomodoroAvailable' | 'settings' | 'pomo'>;

/** Whether the start button begins a pomodoro cycle. */
export const isPomodoroArmed = ({ pomodoroAvailable, settings, pomo }: Choice) =>
  pomodoroAvailable && settings.timer_mode === 'pomodoro' && !pomo;

export const canChooseMode = (state: StudyTimerState) => !state.isRunning && !waitingCycle(state);

export function timerMode(state: StudyTimerState): TimerMode {
  if (isPomodoroArmed(state)) return 'pomodoro';
  return state.targetMs > 0 ? 'countdown' : 'timer';
}

export const studiedToday = ({ todayTotal, isRunning, elapsedTodayMs }: StudyTimerState) =>
  todayTotal + (isRunning ? elapsedTodayMs : 0);

export const todaysGoalHours = ({ settings }: StudyTimerState) =>
  goalHoursForDayKey(settings.goal_hours, settings.goal_by_day, getTodayKey());

/** Which part of today's goal `studiedMs` reaches, from 0 to 1; 0 without a goal. */
export function goalFraction(state: StudyTimerState, studiedMs = studiedToday(state)): number {
  const goalMs = todaysGoalHours(state) * HOUR_MS;
  return goalMs > 0 ? Math.min(studiedMs / goalMs, 1) : 0;
}

export const isRestDayToday = ({ settings }: StudyTimerState) => isRestDay(settings.study_days, todayDate());

/**
 * How full the ring is, from 0 to 1: what is left of a countdown, focus block or break, and otherwise the
 * progress towards today's goal, which is 1 on a rest day. Also 1 while a cycle waits for the user.
 */
export function ringProgress(state: StudyTimerState): number {
  const { targetMs, remainingMs, breakRemainingMs } = state;
  if (targetMs > 0) return clamp(remainingMs / targetMs, 0, 1);
  const cycle = waitingCycle(state);
  if (cycle) {
    const { longMs, shortMs } = cycle.config;
    return isBreak(cycle) ? clamp(breakRemainingMs / (cycle.phase === 'long' ? longMs : shortMs), 0, 1) : 1;
  }
  return isRestDayToday(state) ? 1 : goalFraction(state);
}

/** The line under the ring's clock. */
export function statusText(state: StudyTimerState, t: Translate, subject: string): string {
  if (state.isRunning) return t('home.status.studying', { subject });
  const cycle = waitingCycle(state);
  if (cycle) {
    if (!isBreak(cycle)) {
      return t('home.pomodoro.ready', { n: blockNumber(cycle), every: cycle.config.every });
    }
    if (isBreakPaused(cycle)) return t('home.pomodoro.breakPaused');
    return t(cycle.phase === 'long' ? 'home.pomodoro.longBreak' : 'home.pomodoro.shortBreak');
  }
  if (isPomodoroArmed(state)) {
    const { pomodoro_focus_min: focus, pomodoro_short_min: short, pomodoro_every: every } = state.settings;
    return t('home.pomodoro.mode', { focus, short, every });
  }
  return t(state.targetMs > 0 ? 'home.status.timerReady' : 'home.status.todaysFocus');
}

/**
 * Tells the place in the pomodoro cycle, such as "Focus 2/4" or "Next: focus 2/4". Undefined without a cycle,
 * and while that waits for the user.
 */
export function cycleText({ pomo, isRunning }: StudyTimerState, t: Translate): string | undefined {
  if (!pomo) return undefined;
  const place = { n: blockNumber(pomo), every: pomo.config.every };
  if (pomo.phase === 'focus') return isRunning ? t('home.pomodoro.focusOf', place) : undefined;
  return isBreak(pomo) ? t('home.pomodoro.nextFocus', place) : undefined;
}
