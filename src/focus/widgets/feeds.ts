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
  /** Against as many days just before this week. */
  readonly weekDeltaPct: number | null;
  /** Of the last 30 days. */
  readonly bestHour: number | null;
  readonly topSubject: string;
  readonly typicalSec: number;
}

/** The first of those with the largest amount, if any has one. */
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

/** What the quote widget and the insights widget show, and only the app can prepare. */
export function createWidgetFeeds(
  bridge: WidgetBridge,
  getSessionsInRange: (first: DayKey, last: DayKey) => Promise<readonly SessionRow[]>,
) {
  let written = '';
  let pushes = 0;
  return {
    /** In the app's language. */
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
        // These hold this week and the days before it too.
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
