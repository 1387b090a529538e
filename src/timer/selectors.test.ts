/*
 * Checks the ring, its texts, the start button's mode and the goal fraction on states made from
 * the defaults plus a small patch. The clock stands still at noon on one weekday, because goals
 * and rest days depend on the day. Each table row holds a name, a patch, the expected progress and
 * status, and the cycle text if there should be one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { t } from '@/core/i18n';
import { MINUTE_MS } from '@/core/time';
import { CLASSIC, type PomoState, startCycle } from '@/utils/pomodoro';
import { cycleText, goalFraction, ringProgress, statusText, timerMode } from './selectors';
import { DEFAULT_STATE, type StudyTimerState } from './state';

// A Tuesday.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2025, 2, 4, 12) }));
afterEach(() => void vi.useRealTimers());

type Patch = Partial<Omit<StudyTimerState, 'settings'>> & { settings?: Partial<StudyTimerState['settings']> };

/**
 * Settings are merged separately, so a patch with one setting keeps the defaults of the others.
 * The patch follows pomodoroAvailable, so a case can switch that off.
 */
const stateOf = ({ settings, ...patch }: Patch): StudyTimerState => ({
  ...DEFAULT_STATE,
  pomodoroAvailable: true,
  ...patch,
  settings: { ...DEFAULT_STATE.settings, ...settings },
});
const cycle = (patch: Partial<PomoState>) => ({ ...startCycle(CLASSIC, 0), ...patch });

/**
 * One block done makes the next one 2 of 4. After four done the count begins again at 1.
 */
const shortBreak = cycle({ phase: 'short', done: 1, breakEnd: 1 });
const longBreak = cycle({ phase: 'long', done: 4, breakEnd: 1 });

// The default goal is two hours, so 60 minutes fill half the ring; the stopwatch row gets there
// with 30 stored and 30 running. The weekly strings start on Sunday, which puts Tuesday third: 90
// minutes of its 3 hours are 0.5. One minute left of a five-minute break gives 0.2.
test.each<[string, Patch, progress: number, status: string, second?: string]>([
  ['idle, half the goal done', { todayTotal: 60 * MINUTE_MS }, 0.5, "Today's Focus"],
  ['idle without a goal', { settings: { goal_hours: 0 }, todayTotal: MINUTE_MS }, 0, "Today's Focus"],
  ['rest day', { settings: { study_days: '1101111' } }, 1, "Today's Focus"],
  [
    'weekly plan',
    { settings: { goal_by_day: '[9,9,3,9,9,9,9]' }, todayTotal: 90 * MINUTE_MS },
    0.5,
    "Today's Focus",
  ],
  [
    'stopwatch',
    { isRunning: true, todayTotal: 30 * MINUTE_MS, elapsedTodayMs: 30 * MINUTE_MS },
    0.5,
    'Studying Art',
  ],
  ['armed countdown', { targetMs: 9, remainingMs: 9 }, 1, 'Focus timer ready'],
  ['countdown', { isRunning: true, targetMs: 8, remainingMs: 2 }, 0.25, 'Studying Art'],
  ['pomodoro armed', { settings: { timer_mode: 'pomodoro' } }, 0, '🍅 Pomodoro · 25/5 ×4'],
  [
    'focus block',
    { isRunning: true, targetMs: 8, remainingMs: 4, pomo: cycle({ done: 1 }) },
    0.5,
    'Studying Art',
    '🍅 Focus 2/4',
  ],
  [
    'short break',
    { pomo: shortBreak, breakRemainingMs: MINUTE_MS },
    0.2,
    '☕ Short break',
    'Next: focus 2/4',
  ],
  [
    'long break',
    { pomo: longBreak, breakRemainingMs: 3 * MINUTE_MS },
    0.2,
    '🌿 Long break',
    'Next: focus 1/4',
  ],
  [
    'paused break',
    { pomo: { ...shortBreak, breakEnd: null, pausedLeftMs: MINUTE_MS }, breakRemainingMs: MINUTE_MS },
    0.2,
    'Break paused',
    'Next: focus 2/4',
  ],
  ['ready', { pomo: cycle({ phase: 'ready', done: 2 }) }, 1, 'Ready for focus 3/4'],
])('the ring and its texts show: %s', (_, patch, progress, status, second) => {
  const state = stateOf(patch);
  expect(ringProgress(state)).toBeCloseTo(progress);
  expect(statusText(state, t, 'Art')).toBe(status);
  // Rows without a fifth entry expect undefined here.
  expect(cycleText(state, t)).toBe(second);
});

test('the start button begins what was chosen last', () => {
  const pomodoro = { timer_mode: 'pomodoro' } as const;
  expect(timerMode(stateOf({}))).toBe('timer');
  expect(timerMode(stateOf({ targetMs: 9 }))).toBe('countdown');
  // An armed pomodoro wins over a chosen countdown, which counts again once pomodoro is
  // unavailable.
  expect(timerMode(stateOf({ targetMs: 9, settings: pomodoro }))).toBe('pomodoro');
  expect(timerMode(stateOf({ targetMs: 9, settings: pomodoro, pomodoroAvailable: false }))).toBe('countdown');
});

test('a goal is reached with its last minute, not by rounding', () => {
  // 119.6 of 120 minutes is about 0.997; rounded to whole minutes it would pass as reached.
  expect(goalFraction(stateOf({ todayTotal: 119.6 * MINUTE_MS }))).toBeLessThan(1);
  expect(goalFraction(stateOf({ todayTotal: 130 * MINUTE_MS }))).toBe(1);
});
