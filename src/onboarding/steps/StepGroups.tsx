/*
 * Shows a sample board under the heading, with rows that grow with the height left for the body.
 */
import { useTranslation } from '@/core/i18n';
import { StepShell } from '../StepShell';
import { SampleBoard } from '../scenes/SampleBoard';
import { type StepSizes, share } from '../sizes';

export function StepGroups({ accent, contentHeight, gap }: StepSizes & { accent: string }) {
  const { t } = useTranslation();
  // A row takes a tenth of `contentHeight`: 50 of 500, but 44 instead of 24 at 240.
  return (
    <StepShell
      title="onboarding.groups.title"
      subtitle={t('onboarding.groups.subtitle')}
      largeSubtitle
      titlePlacement="top"
      topGap={gap}
    >
      <SampleBoard accent={accent} rowHeight={share(contentHeight, 0.1, 44, 58)} />
    </StepShell>
  );
}
