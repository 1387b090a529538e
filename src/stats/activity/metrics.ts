/*
 * Turns the activity totals into text for a metric dropdown: `METRICS` sets the order of the
 * options, and `metricOptions` takes each note from `metricTotal`.
 */
import { secondsLabel } from '@/charts/kit/labels';
import { t } from '@/core/i18n';
import type { ActivityCalendar, ActivityMetric } from '@/utils/activity';

export const METRICS: readonly ActivityMetric[] = ['sessions', 'time', 'subjects'];

type Totals = ActivityCalendar['totals'];

export function metricTotal(totals: Totals, metric: ActivityMetric): string {
  // Time is formatted as a duration, while the other two metrics are counts placed in a translated
  // phrase.
  if (metric === 'time') return secondsLabel(totals.time);
  return t(metric === 'sessions' ? 'stats.metric.sessionCount' : 'stats.metric.subjectCount', {
    count: totals[metric],
  });
}

/** Returns the metrics as options for a dropdown, each with its total. */
export const metricOptions = (totals: Totals) =>
  METRICS.map((value) => ({ value, label: t(`stats.metric.${value}`), note: metricTotal(totals, value) }));
