/*
 * Decides whether the user may be asked for a rating, and keeps the records for that decision in
 * the key-value store. The check reads them, and `markRatingPromptShown` writes the time and count
 * that hold back the next prompt, so the check doesn't change its answer on its own account. If
 * the check fails, the error is logged and the answer is no.
 */
import { kvStore } from '@/core/kvStore';
import { logger } from '@/core/logger';
import { DAY_MS } from '@/core/time';
import { getFirstSessionDate, getSessionCount } from '@/store/queries';
import { dayKeyFor, daysBetween, getTodayKey, parseYmd } from '@/utils/dayKeys';

const INSTALL_TIME_KEY = 'app_install_time';
const LAST_SHOWN_KEY = 'rating_prompt_last_shown_at';
const ASK_COUNT_KEY = 'rating_prompt_ask_count';

const RATING_MIN_SESSIONS = 3;
const RATING_MIN_DAYS_INSTALLED = 3;
const MAX_SHOWINGS = 5;
const PAUSE_MS = 20 * DAY_MS;

/**
 * A missing or unreadable value gives NaN and so becomes 0, which the code here takes as "never":
 * a last showing at 0 lies far more than 20 days back.
 */
const readNumber = async (key: string) => Number.parseInt((await kvStore.getItem(key)) ?? '', 10) || 0;

/** Returns when the app was installed. The first call stores that time: now, or the earliest trace of use. */
export async function ensureInstallTime(): Promise<number> {
  const stored = await readNumber(INSTALL_TIME_KEY);
  if (stored > 0) return stored;
  const firstDay = await getFirstSessionDate();
  const traces = [firstDay ? parseYmd(firstDay).getTime() : 0, await readNumber(LAST_SHOWN_KEY)];
  // Zeros mean "no trace" and must go, or the minimum would be 1970. With a first session on 1
  // March and a prompt shown on 5 March, a call on 11 March stores 1 March.
  const installTime = Math.min(Date.now(), ...traces.filter((time) => time > 0));
  await kvStore.setItem(INSTALL_TIME_KEY, String(installTime));
  return installTime;
}

/** Returns whether the user may be asked for a rating now. If you then ask, call `markRatingPromptShown`. */
export async function shouldShowRatingPrompt(hasRated: boolean): Promise<boolean> {
  // Returns before the store is touched, so this call records no install time for a user who has
  // rated.
  if (hasRated) return false;
  try {
    const daysInstalled = daysBetween(dayKeyFor(await ensureInstallTime()), getTodayKey());
    return (
      daysInstalled >= RATING_MIN_DAYS_INSTALLED &&
      (await getSessionCount()) >= RATING_MIN_SESSIONS &&
      (await readNumber(ASK_COUNT_KEY)) < MAX_SHOWINGS &&
      Date.now() - (await readNumber(LAST_SHOWN_KEY)) >= PAUSE_MS
    );
  } catch (error) {
    logger.warn('[rating] eligibility check failed:', error);
    return false;
  }
}

export async function markRatingPromptShown(): Promise<void> {
  try {
    const showings = await readNumber(ASK_COUNT_KEY);
    await kvStore.multiSet([
      [LAST_SHOWN_KEY, String(Date.now())],
      [ASK_COUNT_KEY, String(showings + 1)],
    ]);
  } catch (error) {
    logger.warn('[rating] failed to persist prompt state:', error);
  }
}
