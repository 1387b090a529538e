/*
 * Shows the hero picture before the welcome heading, both in the step's accent colour.
 */
import { useTranslation } from '@/core/i18n';
import { StepShell } from '../StepShell';
import { OnboardingHero } from '../scenes/OnboardingHero';
import type { StepSizes } from '../sizes';

/**
 * `stepSizes` caps `heroSize` at 55 % of `contentHeight`, for example 220 of 400, which leaves the
 * rest of the body free.
 */
export function StepWelcome({ accent, heroSize, gap }: StepSizes & { accent: string }) {
  const { t } = useTranslation();
  return (
    <StepShell
      title="onboarding.welcome.title"
      titleAccent={accent}
      subtitle={t('onboarding.welcome.subtitle')}
      largeSubtitle
      titlePlacement="middle"
      bodyFirst
      topGap={gap}
    >
      <OnboardingHero size={heroSize} accent={accent} />
    </StepShell>
  );
}
