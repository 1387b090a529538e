/*
 * Works out the times that a screen shows from the run, the stored facts and one instant. What is
 * left of a target or a break is rounded first; then one value is picked for the main clock and
 * formatted. Nothing is kept between calls, so `elapsedMs` and `now` must belong to the same
 * moment.
 */
import { SECOND_MS } from '@/core/time';
import { formatDuration } from '@/utils/format';
import { breakLeftMs, effectiveConfig } from '@/utils/pomodoro';
import { isPomodoroArmed } from '../selectors';
import type { StudyTimerState } from '../state';
import { studiedOnDay, type TimerRun } from './run';

interface Shown {
  readonly run: TimerRun;
  readonly facts: Pick<StudyTimerState, 'pomo' | 'settings' | 'todayTotal'>;
  readonly elapsedMs: number;
  readonly now: number;
  readonly pomodoroAvailable: boolean;
}

// In whole seconds, so that all clocks on a screen move together, and nothing re-renders in between.
const passed = (ms: number) => Math.floor(ms / SECOND_MS) * SECOND_MS;
/**
 * Rounds up, so that a countdown reads zero just when nothing is left: 400 ms left give 1000,
 * while 400 ms elapsed give 0.
 */
const left = (ms: number) => Math.ceil(ms / SECOND_MS) * SECOND_MS;

export function shownTimes({ run, facts, elapsedMs, now, pomodoroAvailable }: Shown) {
  const { pomo, settings, todayTotal } = facts;
  const waiting = pomo && pomo.phase !== 'focus' ? pomo : null;
  const remainingMs = run.target > 0 ? left(Math.max(0, run.target - elapsedMs)) : 0;
  const breakRemainingMs = waiting ? left(breakLeftMs(waiting, now)) : 0;

  // The order decides: a going run hides a waiting break, and a chosen target hides an armed
  // pomodoro.
  function shownMs(): number {
    if (run.running) return run.target > 0 ? remainingMs : elapsedMs;
    if (waiting) return waiting.phase === 'ready' ? waiting.config.focusMs : breakRemainingMs;
    if (run.target > 0) return run.target;
    return isPomodoroArmed({ ...facts, pomodoroAvailable }) ? effectiveConfig(settings).focusMs : todayTotal;
  }

  const { display: displayTime, displayClock } = formatDuration(shownMs());
  return {
    elapsedMs: passed(elapsedMs),
    elapsedTodayMs: passed(studiedOnDay(run, elapsedMs, now)),
    remainingMs,
    breakRemainingMs,
    displayTime,
    displayClock,
  };
}
