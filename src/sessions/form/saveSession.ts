/*
 * Connects the session draft with the store. The form calls overlapOf first and saveSession once
 * nothing overlaps or the user insists. Errors from the check end here, but those from saving
 * reach the caller, which has to report them.
 */
import { AnalyticsEvents, track } from '@/core/analytics';
import { logger } from '@/core/logger';
import { insertManualSession, updateSession } from '@/store/manualSessions';
import { getSessionsByDate } from '@/store/queries';
import { daysBetween, getTodayKey } from '@/utils/dayKeys';
import { getAdjustedSession } from '@/utils/periods';
import type { SessionRow } from '@/utils/rows';
import { changesIn, findOverlap, keepsTimes, type SessionDraft, secondsOf, spanOf } from './sessionDraft';

/** Returns another stored session that the new times overlap. If the check fails, saving continues. */
export async function overlapOf(draft: SessionDraft, editedId?: number): Promise<SessionRow | undefined> {
  // A correction of only the subject or note can't cause a new overlap, so it needs no query.
  if (keepsTimes(draft)) return undefined;
  const span = spanOf(draft);
  try {
    const overlap = findOverlap(await getSessionsByDate(draft.day), span, editedId);
    // The search compares stored instants; only the match is adjusted, for the times in the
    // warning.
    return overlap && getAdjustedSession(overlap);
  } catch (error) {
    logger.debug('[logSession] overlap check failed:', error);
    return undefined;
  }
}

/** Stores a new session, or the correction of an old one. */
export async function saveSession(draft: SessionDraft, notes: string | null): Promise<void> {
  const { subject, day, minutes, stored } = draft;
  const { start } = spanOf(draft);
  if (stored) await updateSession(stored.id, changesIn(draft, notes));
  else await insertManualSession({ subject, startTimeMs: start, durationSec: secondsOf(draft), notes });
  // Runs only after the write has succeeded, so a failed save isn't counted.
  track(stored ? AnalyticsEvents.manualSessionEdited : AnalyticsEvents.manualSessionAdded, {
    duration_minutes: minutes,
    days_back: daysBetween(day, getTodayKey()),
    ...(stored && { source: stored.source }),
  });
}
