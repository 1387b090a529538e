/*
 * Builds one shared look from the home metrics and the subject's colour and hands it to both
 * buttons, the blocker at the start edge and the sound at the end edge. A button is rendered only
 * if its feature is available, so both, one or neither may show.
 */
import { router } from 'expo-router';
import { withAlpha } from '@/core/color';
import { AppBlockerButton } from '@/focus/blocker/AppBlockerButton';
import { FocusSoundButton } from '@/focus/sounds/FocusSoundButton';
import { useFocusSound } from '@/focus/sounds/useFocusSound';
import { widgetBridge } from '@/modules/marlevo-widget';
import { useWindowSize } from '@/platform/windowSize';
import { useRunColors } from '@/subjects/useRunColors';
import { useHomeMetrics } from './useHomeMetrics';

/** The buttons for the app blocker and the focus sound, below the header during a run. */
export function FocusAids({ onPickSound }: { onPickSound: () => void }) {
  const { menuTop, gutter, headerControl } = useHomeMetrics();
  const { width } = useWindowSize();
  const { subject: color } = useRunColors();
  const hasSounds = useFocusSound((sounds) => sounds.supported);
  const hasBlocker = widgetBridge.appBlockerAvailable;
  // Spread into both buttons, so they keep the same top, size and tint. Beside the blocker, the
  // sound button may take half the window, 195 of 390; alone it has no limit.
  const look = {
    top: menuTop,
    size: headerControl,
    color,
    borderColor: withAlpha(color, 1 / 3),
    backgroundColor: withAlpha(color, 20 / 255),
  };
  return (
    <>
      {hasBlocker && (
        <AppBlockerButton {...look} start={gutter} onPress={() => router.navigate('/app-blocker')} />
      )}
      {hasSounds && (
        <FocusSoundButton
          {...look}
          end={gutter}
          maxWidth={hasBlocker ? Math.round(width * 0.5) : undefined}
          onOpenPicker={onPickSound}
        />
      )}
    </>
  );
}
