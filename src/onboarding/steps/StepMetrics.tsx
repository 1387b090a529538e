/*
 * Shows the metric marquee before its heading, in sizes worked out beforehand by `stepSizes`.
 */
import { useTranslation } from '@/core/i18n';
import { StepShell } from '../StepShell';
import { MetricMarquee } from '../scenes/MetricMarquee';
import type { StepSizes } from '../sizes';

/**
 * `marqueeHeight` and `marqueeRowH` belong together: the lower limit of the height is three rows,
 * so changing one alone breaks that relation.
 */
export function StepMetrics({
  accent,
  marqueeHeight,
  marqueeRowH,
  marqueeInset,
  gap,
}: StepSizes & { accent: string }) {
  const { t } = useTranslation();
  return (
    <StepShell
      title="onboarding.metricsStep.title"
      titleAccent={accent}
      subtitle={t('onboarding.metricsStep.subtitle')}
      titlePlacement="bottom"
      bodyFirst
      topGap={gap}
    >
      <MetricMarquee height={marqueeHeight} rowH={marqueeRowH} inset={marqueeInset} accent={accent} />
    </StepShell>
  );
}
