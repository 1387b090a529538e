/*
 * Draws a short text with a bobbing arrow that fades in and out. It is purely visual: screen
 * readers skip it and touches pass through.
 */
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useTranslation } from '@/core/i18n';
import { row, space } from '@/core/tokens';
import { BobbingCurvedArrow, CURVED_ARROW_TIP_INSET, Text } from '@/ui';

/** The distance from the row's end to the middle of its switch. */
const TO_SWITCH = 26;

/** Points at the switch of the row above. */
export function ToggleHint() {
  const { t } = useTranslation();
  return (
    <Animated.View
      aria-hidden
      entering={FadeIn.duration(200)}
      exiting={FadeOut.duration(160)}
      style={styles.hint}
    >
      <Text variant="meta" style={styles.text}>
        {t('settings.appBlocker.toggleHint')}
      </Text>
      <BobbingCurvedArrow color="accent" />
    </Animated.View>
  );
}

/**
 * The end padding places the arrow's tip, not its edge, below the middle of the switch, so it has
 * to change along with the row's padding or the switch's width. The negative top margin pulls the
 * hint up towards the row.
 */
const styles = StyleSheet.create({
  hint: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'flex-end',
    gap: space.xs,
    marginTop: -space.sm,
    marginBottom: space.md,
    paddingStart: row.paddingHorizontal,
    paddingEnd: row.paddingHorizontal + TO_SWITCH - CURVED_ARROW_TIP_INSET,
    pointerEvents: 'none',
  },
  text: { flexShrink: 1 },
});
