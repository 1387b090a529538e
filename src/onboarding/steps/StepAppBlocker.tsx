/*
 * Shows the blocker scene under its heading, as a square-sized drawing that fits both the window's
 * width and the height left for the step's body.
 */
import { useTranslation } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { layout } from '@/core/tokens';
import { useWindowSize } from '@/platform/windowSize';
import { StepShell } from '../StepShell';
import { BlockerScene } from '../scenes/BlockerScene';
import type { StepSizes } from '../sizes';

export function StepAppBlocker({ accent, contentHeight, gap }: StepSizes & { accent: string }) {
  const { t } = useTranslation();
  const { width } = useWindowSize();
  // With a `contentHeight` of 500 and enough width, this gives 330. At 240, 0.66 yields only
  // 158.4, so the lower limit raises it to 220.
  const size = Math.round(clamp(Math.min(width - 2 * layout.gutter, 0.66 * contentHeight), 220, 420));
  return (
    <StepShell
      title="onboarding.appBlocker.title"
      subtitle={t('onboarding.appBlocker.subtitle')}
      largeSubtitle
      titlePlacement="top"
      topGap={gap}
    >
      <BlockerScene size={size} accent={accent} />
    </StepShell>
  );
}
