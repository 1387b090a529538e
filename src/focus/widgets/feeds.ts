import { t } from '@/core/i18n';
import { logger } from '@/core/logger';
import type { WidgetBridge } from '@/modules/marlevo-widget';
import { computePunchCard } from '@/utils/activity';
import { getTodayKey } from '@/utils/dayKeys';
import {
  medianSeconds,
  pctDelta,
  prepareSessions,
  previousPeriod,
  resolvePeriod,
  secondsBy,
  sessionsIn,
  sumSeconds,
} from '@/utils/periods';
import { QUOTE_MOODS } from '@/utils/quotes';
import type { DayKey, SessionRow } from '@/utils/rows';

export interface WidgetInsights {
  readonly weekStart: DayKey;
  /** How much more was studied this week than in as many days just before it, in percent. */
  readonly weekDeltaPct: number | null;
  /** The hour of the day with the most study time in the last 30 days. */
  readonly bestHour: number | null;
  readonly topSubject: string;
  readonly typicalSec: number;
}

/** Returns the key with the largest amount: the first of several, or undefined if all amounts are 0. */
function largest<Key>(amounts: Iterable<[Key, number]>): Key | undefined {
  let best: [Key | undefined, number] = [undefined, 0];
  for (const entry of amounts) if (entry[1] > best[1]) best = entry;
  return best[0];
}

export function computeWidgetInsights(sessions: readonly SessionRow[], today: DayKey): WidgetInsights {
  const week = resolvePeriod('week', { today });
  const thisWeek = sessionsIn(sessions, week);
  const delta = pctDelta(sumSeconds(thisWeek), sumSeconds(sessionsIn(sessions, previousPeriod(week))));
  const { minutes } = computePunchCard(sessionsIn(sessions, resolvePeriod('last30', { today })));
  const byHour = Array.from({ length: 24 }, (_, hour) => minutes.reduce((sum, day) => sum + day[hour]!, 0));
  return {
    weekStart: week.startKey,
    weekDeltaPct: delta === null ? null : Math.round(delta),
    bestHour: largest(byHour.entries()) ?? null,
    topSubject: largest(secondsBy(thisWeek, 'subject')) ?? '',
    typicalSec: Math.round(medianSeconds(thisWeek)),
  };
}

/** Prepares what the quote widget and the insights widget show, because they can't do so themselves. */
export function createWidgetFeeds(
  bridge: WidgetBridge,
  getSessionsInRange: (first: DayKey, last: DayKey) => Promise<readonly SessionRow[]>,
) {
  let written = '';
  let pushes = 0;
  return {
    /** Writes the quotes in the app's language. */
    pushWidgetQuotePool(): void {
      const moods = Object.entries(QUOTE_MOODS).map(([mood, keys]) => [mood, keys.map((key) => t(key))]);
      const quotePool = JSON.stringify(Object.fromEntries(moods));
      if (quotePool !== bridge.getWidgetState().quotePool) bridge.setWidgetState({ quotePool });
    },

    async pushWidgetInsights(): Promise<void> {
      if (bridge.getWidgetCount('InsightsWidgetProvider') === 0) return;
      const push = ++pushes;
      try {
        const today = getTodayKey();
        // The last 30 days include this week and the days with which it is compared.
        const rows = await getSessionsInRange(resolvePeriod('last30', { today }).startKey, today);
        const insights = JSON.stringify(computeWidgetInsights(prepareSessions(rows), today));
        if (push !== pushes || insights === written) return;
        written = insights;
        bridge.setWidgetState({ insights });
      } catch (error) {
        logger.debug('[widget] pushWidgetInsights failed:', error);
      }
    },
  };
}
