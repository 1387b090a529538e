import { useTranslation } from '@/core/i18n';
import { StepShell } from '../StepShell';
import { OnboardingHero } from '../scenes/OnboardingHero';

export function StepWelcome({ accent, heroSize, gap }: { accent: string; heroSize: number; gap: number }) {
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
