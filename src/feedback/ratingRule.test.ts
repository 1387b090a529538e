/*
 * Tests when the rating prompt may appear. The session queries are mocked and the date is set by
 * hand, while the prompt's own records go through the key-value store. `student` has to run first
 * in a test: it sets the date, clears those records and supplies the session data.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { kvStore } from '@/core/kvStore';
import { DAY_MS } from '@/core/time';
import { getFirstSessionDate, getSessionCount } from '@/store/queries';
import { ensureInstallTime, markRatingPromptShown, shouldShowRatingPrompt } from './ratingRule';

vi.mock('@/store/queries');
afterEach(() => void vi.useRealTimers());

/**
 * Months count from 0, so this is 11 March. A first session on 8 March is 3 days back, just
 * enough; one on 9 March is 2.
 */
const NOW = new Date(2026, 2, 11, 0, 30).getTime();

async function student(firstDay: string | null, sessions: number) {
  vi.setSystemTime(NOW);
  await kvStore.multiRemove(['app_install_time', 'rating_prompt_last_shown_at', 'rating_prompt_ask_count']);
  vi.mocked(getFirstSessionDate).mockResolvedValue(firstDay);
  vi.mocked(getSessionCount).mockResolvedValue(sessions);
}

test.each([
  ['2026-03-08', 3, false, true],
  ['2026-03-09', 3, false, false],
  ['2026-03-08', 2, false, false],
  ['2026-03-08', 3, true, false],
])('first session on %s, %i in all, rated: %s, asked: %s', async (firstDay, sessions, hasRated, asks) => {
  await student(firstDay, sessions);
  expect(await shouldShowRatingPrompt(hasRated)).toBe(asks);
});

test('asks five times at most, twenty days apart', async () => {
  await student('2026-01-01', 10);
  for (let showing = 1; showing <= 5; showing++) {
    expect(await shouldShowRatingPrompt(false)).toBe(true);
    await markRatingPromptShown();
    // One millisecond before the pause ends the answer is still no. At exactly 20 days the next
    // round expects yes.
    vi.setSystemTime(NOW + showing * 20 * DAY_MS - 1);
    expect(await shouldShowRatingPrompt(false)).toBe(false);
    vi.setSystemTime(NOW + showing * 20 * DAY_MS);
  }
  // The last pause is over here, so the count of 5 is what refuses.
  expect(await shouldShowRatingPrompt(false)).toBe(false);
});

test('the install time is recorded once', async () => {
  await student(null, 0);
  await ensureInstallTime();
  vi.setSystemTime(NOW + DAY_MS);
  expect(await ensureInstallTime()).toBe(NOW);
});
