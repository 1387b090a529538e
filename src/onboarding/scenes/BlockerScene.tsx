/*
 * Stacks the scene from back to front: a halo, a wave, the ring of bubbles and the phone. The
 * scene, the bubbles and the phone each call the same motion hook and turn its values into their
 * own styles. To a screen reader the whole stack is one labelled image.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate } from 'react-native-reanimated';
import { withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { radius } from '@/core/tokens';
import { BlockerPhone } from './BlockerPhone';
import { Bubble, DISTRACTION_BUBBLES } from './Bubble';
import { useBlockerMotion } from './blockerMotion';

/** Restless apps surround a phone, until a wave locks and calms them. */
export function BlockerScene({ size, accent }: { size: number; accent: string }) {
  const { t } = useTranslation();
  const { lapping } = useBlockerMotion();

  // The sine completes two cycles while lap goes from 0 to 1. At full calm the opacity swings
  // between 0.5 and 1 and the scale between 0.97 and 1.03.
  const halo = lapping(({ lap, calm }) => {
    const breath = Math.sin(4 * Math.PI * lap);
    return {
      opacity: calm * (0.75 + 0.25 * breath),
      transform: [{ scale: 0.92 + 0.08 * calm + 0.03 * breath }],
    };
  });
  // The wave runs while lap goes from 0.26 to 0.52. The clamp holds part at 0 or 1 outside that
  // window, where the opacity is 0. At lap 0.39, part is 0.5 and the scale is already 0.98,
  // because the cubic easing starts fast.
  const wave = lapping(({ lap }) => {
    const part = clamp((lap - 0.26) / 0.26, 0, 1);
    return {
      opacity: interpolate(part, [0, 0.15, 1], [0, 0.45, 0]),
      transform: [{ scale: 0.3 + 0.78 * (1 - (1 - part) ** 3) }],
    };
  });
  const disc = (part: number, alpha: number) => ({
    width: Math.round(part * size),
    height: Math.round(part * size),
    backgroundColor: withAlpha(accent, alpha),
  });

  return (
    <View
      accessible
      role="img"
      aria-label={t('onboarding.appBlocker.sceneA11y')}
      pointerEvents="none"
      style={[styles.scene, { width: size, height: size }]}
    >
      <Animated.View style={[styles.disc, disc(0.72, 0.16), halo]} />
      <Animated.View style={[styles.disc, disc(0.98, 0.06), { borderWidth: 2, borderColor: accent }, wave]} />
      {DISTRACTION_BUBBLES.map((app, index) => (
        <Bubble key={app.icon} {...app} index={index} sceneSize={size} accent={accent} />
      ))}
      <BlockerPhone sceneSize={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  disc: { position: 'absolute', borderRadius: radius.pill },
});
