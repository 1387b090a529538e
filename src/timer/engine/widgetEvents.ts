/*
 * Turns one widget event into analytics reports through the function it is given: one for a start,
 * up to two for an added widget, none for another name.
 */
import { AnalyticsEvents, type track } from '@/core/analytics';
import type { WidgetEvent } from '@/modules/marlevo-widget';

/**
 * As a Map, it finds nothing for a type like 'constructor', which a plain object would inherit.
 */
const ADDED = new Map<string, string>(
  Object.entries({
    timer: AnalyticsEvents.widgetAddedTimer,
    goal: AnalyticsEvents.widgetAddedGoal,
    daily: AnalyticsEvents.widgetAddedSubject,
    weekly: AnalyticsEvents.widgetAddedWeekly,
    monthly: AnalyticsEvents.widgetAddedMonthly,
    monthly_totals: AnalyticsEvents.widgetAddedMonthlyTotals,
    activity: AnalyticsEvents.widgetAddedActivity,
    timeline: AnalyticsEvents.widgetAddedTimeline,
    insights: AnalyticsEvents.widgetAddedInsights,
    timer_compact: AnalyticsEvents.widgetAddedCompactTimer,
    quote: AnalyticsEvents.widgetAddedQuote,
  }),
);

/** Reports what the user did on the widgets to the analytics, dated when it was done. */
export function reportWidgetEvent({ name, at, minutes, type }: WidgetEvent, report: typeof track): void {
  // A missing or zero `at` leaves the report without a timestamp.
  const options = at ? { timestamp: new Date(at) } : undefined;
  if (name === 'session_started_widget') {
    report(AnalyticsEvents.sessionStartedFromWidget, undefined, options);
  } else if (name === 'manual_timer_started_widget') {
    report(AnalyticsEvents.manualTimerStartedFromWidget, { minutes: minutes ?? 0 }, options);
  } else if (name === 'widget_added') {
    report(AnalyticsEvents.widgetAdded, { type: type ?? 'unknown' }, options);
    // An unlisted type such as 'clock' is reported as 'widget_added_clock'. A missing one gets
    // only the general event above, as 'unknown'.
    if (type) report(ADDED.get(type) ?? `widget_added_${type}`, undefined, options);
  }
}
