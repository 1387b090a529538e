/*
 * Covers the app with a label and a spinner: it fades in, reports through `onShown` once it is
 * opaque, and fades out when it leaves. The outer component puts the cover into an overlay portal,
 * and the inner one reads `leaving` from the overlay context and drives one shared opacity in both
 * directions.
 */
import { use, useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { DialogFrame, OverlayContext, OverlayPortal, Text, useBack } from '@/ui';

const FADE_IN_MS = 180;
/**
 * Used for the fade below and as the portal's `fadeMs`, so that both work with the same duration.
 */
const FADE_OUT_MS = 220;

interface CoverProps {
  label: string;
  /** Called once the cover hides everything. */
  onShown: () => void;
}

/**
 * Hides the whole app while its language changes. When unmounted, it fades out without changing its content.
 */
export const LanguageSwitchCover = (props: CoverProps) => (
  <OverlayPortal level="gate" fadeMs={FADE_OUT_MS}>
    <Cover {...props} />
  </OverlayPortal>
);

function Cover({ label, onShown }: CoverProps) {
  const { colors } = useTheme();
  const { leaving } = use(OverlayContext);
  const opacity = useSharedValue(0);
  // Keeps `onShown` out of the effect's dependencies: a new callback on a rerender does not
  // restart the fade.
  const shown = useEffectEvent(onShown);
  useBack(() => {});

  // With reduced motion, Reanimated finishes both fades immediately.
  useEffect(() => {
    if (leaving) return opacity.set(withTiming(0, { duration: FADE_OUT_MS }));
    const tell = () => shown();
    opacity.set(
      withTiming(1, { duration: FADE_IN_MS }, (finished) => {
        // `finished` is false when the fade in was cut short, and `onShown` is then not called.
        // The animation's callback runs on the UI thread, so the call has to be scheduled back.
        if (finished) scheduleOnRN(tell);
      }),
    );
  }, [leaving, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <DialogFrame label={label} style={[styles.cover, { backgroundColor: colors.background }, fade]}>
      <Text variant="sectionTitle">{label}</Text>
      <ActivityIndicator color={colors.accent} />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.lg },
});
