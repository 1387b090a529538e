/*
 * Checks when pages turn, by time and by touch, against a progress bar that is computed from the
 * clock instead of drawn. `story` starts a playback and records the page it reports; the tests
 * then move the time on and touch. Vitest's fake timers also replace `Date`, so the length of a
 * press and the progress follow the same clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createPlayback, STORY_PAGE_MS } from './playback';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const wait = (ms: number) => void vi.advanceTimersByTime(ms);

/** A story of four pages. Its progress bar calls `onEnd` after every animation, even one that was stopped. */
function story() {
  let valueNow = () => 0;
  // The arrow looks `valueNow` up at each call, so it follows the replacements made by `set` and
  // `run`.
  const seen = { page: -1, progress: () => valueNow() };
  const playback = createPlayback(
    4,
    {
      get: seen.progress,
      set(value) {
        valueNow = () => value;
      },
      run(ms, onEnd) {
        // Read before `valueNow` is replaced: a new function that called `valueNow` would call
        // itself without end.
        const [from, start] = [valueNow(), Date.now()];
        valueNow = () => from + (1 - from) * Math.min(1, (Date.now() - start) / ms);
        setTimeout(onEnd, ms);
      },
    },
    (page) => {
      seen.page = page;
    },
  );
  playback.start();
  const touch = (ms: number, step: 1 | -1) => {
    playback.press();
    wait(ms);
    playback.release();
    playback.tap(step);
  };
  return { playback, seen, touch };
}

test('pages turn by themselves, and the last one stays, with a full progress bar', () => {
  const { seen, touch } = story();
  wait(3 * STORY_PAGE_MS - 1);
  expect(seen.page).toBe(2);
  wait(10 * STORY_PAGE_MS);
  touch(100, 1);
  touch(1000, -1);
  wait(STORY_PAGE_MS);
  expect([seen.page, seen.progress()]).toEqual([3, 1]);
  // 250 ms is the longest press that still counts as a tap.
  touch(250, -1);
  expect([seen.page, seen.progress()]).toEqual([2, 0]);
});

test('a long press turns no page, and afterwards the page has the rest of its time', () => {
  const { seen, touch } = story();
  wait(0.4 * STORY_PAGE_MS);
  touch(9000, 1);
  expect([seen.page, seen.progress()]).toEqual([0, 0.4]);
  // The page had 2320 of its 5800 ms before the press, so 3480 are left.
  wait(3479);
  expect(seen.page).toBe(0);
  wait(1);
  expect(seen.page).toBe(1);
});

test('the next page has its full time after a tap, whether `release` is called before or after `tap`', () => {
  const { playback, seen, touch } = story();
  wait(0.99 * STORY_PAGE_MS);
  touch(200, 1);
  playback.press();
  playback.tap(1);
  wait(130);
  playback.release();
  // With the 130 ms before `release`, this makes 5799, one short of a full page.
  wait(STORY_PAGE_MS - 131);
  expect(seen.page).toBe(2);
  wait(1);
  expect(seen.page).toBe(3);
});

test('a page continues after a finger slides off, and a tap back on the first page restarts it', () => {
  const { playback, seen, touch } = story();
  wait(STORY_PAGE_MS / 2);
  touch(50, -1);
  wait(STORY_PAGE_MS / 2);
  expect([seen.page, seen.progress()]).toEqual([0, 0.5]);
  playback.press();
  wait(50);
  playback.release();
  wait(STORY_PAGE_MS / 2);
  expect(seen.page).toBe(1);
});
