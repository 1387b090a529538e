/*
 * Lists the widgets that the app offers, tying each provider to the key of its texts and to its
 * icon. The order matters: the gallery shows the cards, and draws their previews, from first to
 * last.
 */
import type { WidgetProviderId } from '@/modules/marlevo-widget';
import type { GlyphName } from '@/ui';

/** The kinds of home-screen widgets. `name` is the last part of the keys of their texts. */
export const WidgetCatalog = [
  { id: 'TimerWidgetProvider', name: 'studyTimer', icon: 'timer-outline' },
  { id: 'CompactTimerWidgetProvider', name: 'compactTimer', icon: 'timer-play-outline' },
  { id: 'DailyGoalWidgetProvider', name: 'dailyGoal', icon: 'target' },
  { id: 'DailySubjectWidgetProvider', name: 'subjectShare', icon: 'chart-donut' },
  { id: 'WeeklyBarWidgetProvider', name: 'weeklyStudy', icon: 'chart-bar' },
  { id: 'MonthlyHeatmapWidgetProvider', name: 'monthlyHeatmap', icon: 'calendar-month' },
  { id: 'MonthlyTotalsWidgetProvider', name: 'monthlyTotals', icon: 'calendar-text' },
  { id: 'ActivityHeatmapWidgetProvider', name: 'activity', icon: 'calendar-blank-multiple' },
  { id: 'TimelineWidgetProvider', name: 'todayTimeline', icon: 'timeline-clock-outline' },
  { id: 'InsightsWidgetProvider', name: 'insights', icon: 'lightbulb-on-outline' },
  { id: 'QuoteWidgetProvider', name: 'dailyQuote', icon: 'format-quote-open' },
] as const satisfies readonly { id: WidgetProviderId; name: string; icon: GlyphName }[];

/**
 * A union of the entries above with their literal IDs and names, which `as const` preserves and
 * `satisfies` checks without widening. A new entry therefore extends this type by itself.
 */
export type WidgetKind = (typeof WidgetCatalog)[number];
