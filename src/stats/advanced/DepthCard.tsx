/*
 * Sorts the period's sessions into buckets by length and draws them as bars. The dropdown switches
 * the bars and the subtitle between the number of sessions and their time; the choice is local
 * state, so it survives a change of period but not an unmount.
 */
import { useState } from 'react';
import { type DepthMetric, HistogramBars } from '@/charts/HistogramBars';
import { useTranslation } from '@/core/i18n';
import { Dropdown } from '@/ui';
import { computeSessionDepth, DEEP_WORK_MINUTES, DEPTH_BUCKETS } from '@/utils/activity';
import { StatsCard } from '../frame/StatsCard';
import type { Rows } from '../sums';

/**
 * A bucket counts as deep only if it starts at the threshold or above, so one that merely contains
 * it does not. The index fits the bars only while they keep the order of `DEPTH_BUCKETS`.
 */
const FIRST_DEEP_BUCKET = DEPTH_BUCKETS.findIndex(({ min }) => min >= DEEP_WORK_MINUTES);

/** A histogram of the sessions' lengths. */
export function DepthCard({ rows }: { rows: Rows }) {
  const { t } = useTranslation();
  const [metric, setMetric] = useState<DepthMetric>('count');
  const { buckets } = computeSessionDepth(rows);
  return (
    <StatsCard
      title={t('stats.advanced.depthTitle')}
      subtitle={t(
        metric === 'count' ? 'stats.advanced.depthSubtitleCount' : 'stats.advanced.depthSubtitleTime',
        {
          minutes: DEEP_WORK_MINUTES,
        },
      )}
      trailing={
        <Dropdown<DepthMetric>
          value={metric}
          options={[
            { value: 'count', label: t('stats.advanced.depthCount') },
            { value: 'time', label: t('stats.advanced.depthTime') },
          ]}
          onSelect={setMetric}
          accessibilityLabel={t('stats.advanced.depthMetricA11y')}
        />
      }
    >
      <HistogramBars buckets={buckets} deepFromIndex={FIRST_DEEP_BUCKET} metric={metric} maxHeight={180} />
    </StatsCard>
  );
}
