import { useTranslation } from '@/core/i18n';
import { StepShell } from '../StepShell';
import { MetricMarquee } from '../scenes/MetricMarquee';

interface StepMetricsProps {
  accent: string;
  marqueeHeight: number;
  marqueeRowH: number;
  marqueeInset: number;
  gap: number;
}

export function StepMetrics({ accent, marqueeHeight, marqueeRowH, marqueeInset, gap }: StepMetricsProps) {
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
