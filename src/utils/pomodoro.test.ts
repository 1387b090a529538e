/*
 * Checks the pomodoro cycle by passing instants to its functions, which need no faked clock. All
 * tests can share one starting cycle, because a change returns a new state and leaves the old one
 * as it was.
 */
import { expect, test } from 'vitest';
import { MINUTE_MS } from '@/core/time';
import {
  afterBreak,
  afterFocus,
  breakLeftMs,
  CLASSIC,
  catchUp,
  isFullBlock,
  parsePomo,
  pauseBreak,
  resumeBreak,
  STALE_MS,
  sanitizeConfig,
  skipToFocus,
  startCycle,
} from './pomodoro';

const T = 1_700_000_000_000;
const cycle = startCycle(CLASSIC, T);

// The numbers are minutes of focus, short and long break, then the blocks in a cycle. Rounding
// comes before the limits: 0.4 becomes 0 and is then raised to 1.
test.each([
  [
    [0, 45, 4, 1],
    [5, 30, 5, 2],
  ],
  [
    [25.5, 0.4, 61, 9],
    [26, 1, 60, 8],
  ],
  [
    [24.4, 5, 15, 4],
    [24, 5, 15, 4],
  ],
])('the lengths %j are rounded and kept within their limits', (given, kept) => {
  const config = ([focus = 0, short = 0, long = 0, every = 0]: number[]) => ({
    focusMs: focus * MINUTE_MS,
    shortMs: short * MINUTE_MS,
    longMs: long * MINUTE_MS,
    every,
    autoStart: true,
  });
  expect(sanitizeConfig(config(given))).toEqual(config(kept));
});

test('the long break follows the last block, and after it the cycle waits for the user to begin a new one', () => {
  const phases = [];
  let state = cycle;
  for (let block = 0; block < CLASSIC.every; block++) {
    const rest = afterFocus(state, T);
    state = afterBreak(rest);
    phases.push(`${rest.phase} ${state.phase}`);
  }
  expect(phases).toEqual(['short focus', 'short focus', 'short focus', 'long ready']);
  // A new cycle gets a new `id`, but `seq` goes on from the old one and doesn't return to 1.
  expect(skipToFocus(state, T + 1)).toEqual({ ...startCycle(CLASSIC, T + 1), seq: state.seq + 1 });
  const early = afterBreak(afterFocus({ ...cycle, config: { ...CLASSIC, autoStart: false } }, T));
  expect(early.phase).toBe('ready');
  expect(skipToFocus(early, T + 1)).toMatchObject({ id: T, done: 1, phase: 'focus', since: T + 1 });
});

test('a paused break keeps the time that it has left', () => {
  const rest = afterFocus(cycle, T);
  const paused = pauseBreak(rest, T + MINUTE_MS);
  expect(pauseBreak(paused, T + 2 * MINUTE_MS)).toBe(paused);
  // One of five minutes had passed at the pause, so four are left, however late it is.
  expect(breakLeftMs(paused, T + 9 * MINUTE_MS)).toBe(4 * MINUTE_MS);
  expect(resumeBreak(paused, T + 9 * MINUTE_MS)).toMatchObject({
    breakEnd: T + 13 * MINUTE_MS,
    pausedLeftMs: null,
  });
  expect(resumeBreak(rest, T)).toBe(rest);
  // The wait is counted from the pause, not from the start of the break. The cycle is dropped
  // exactly when the limit is reached.
  expect(catchUp(paused, T + MINUTE_MS + STALE_MS - 1).state).toBe(paused);
  expect(catchUp(paused, T + MINUTE_MS + STALE_MS).state).toBeUndefined();
});

test('a block counts as whole if at most a second is missing', () => {
  // A block of 25 minutes is 1,500,000 ms, so 1,499,000 is the least that counts.
  expect([1_499_000, 1_498_999].map((ms) => isFullBlock(cycle, ms))).toEqual([true, false]);
});

// The texts stand for nothing stored, broken JSON, a state without its `config`, and valid JSON
// that isn't an object.
test.each(['', '[', '{"phase":"focus"}', 'null'])('the stored text %j is read as no cycle', (text) => {
  expect(parsePomo(text)).toBeUndefined();
});
