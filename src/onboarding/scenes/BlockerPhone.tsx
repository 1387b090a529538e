/*
 * Draws a phone whose screen holds two layers on top of each other: a stack of notices and a focus
 * view with a lock icon and a clock. The motion hook supplies chaos and calm, which set the
 * opacity of the two layers, so the phone changes state without mounting or unmounting anything.
 * Each measure derives from sceneSize, directly or through the width and height of the phone, and
 * font scaling is off to keep the text in proportion.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { SECOND_MS } from '@/core/time';
import { font, lh, radius, typeface } from '@/core/tokens';
import { Icon, Text } from '@/ui';
import { pad } from '@/utils/dayKeys';
import { useBlockerMotion } from './blockerMotion';

/**
 * The colours are also the React keys, so they must differ. In a scene of 300, each notice is 23
 * high with gaps of 7 and an inset of 10, so four need 133 of the 167 inside the frame. Five would
 * still fit, but a sixth would be clipped.
 */
const NOTICE_COLORS = ['#EF4444', '#F97316', '#EC4899', '#F59E0B'];

/** The phone in the scene about the app blocker. It shakes with notifications, then shows a running clock. */
export function BlockerPhone({ sceneSize }: { sceneSize: number }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { lapping, drifting } = useBlockerMotion();
  // For a scene of 300 this gives a phone of 102 by 180, an inset of 10 and a label size of 8.
  const width = Math.round(0.34 * sceneSize);
  const height = Math.round(0.6 * sceneSize);
  const inset = Math.round(0.1 * width);
  const labelSize = Math.round(0.075 * width);

  // Both movements are multiplied by chaos, so the phone stands still when chaos is 0. The fixed
  // decimals also keep tiny angles out of exponent notation in the string.
  const shake = drifting(({ chaos, float }) => ({
    transform: [
      { translateY: 0.006 * sceneSize * chaos * float(0.4) },
      { rotate: `${(1.2 * chaos * float(2.1)).toFixed(3)}deg` },
    ],
  }));
  const noise = lapping(({ chaos }) => ({ opacity: chaos }));
  // The focus view grows from 94% to full size as calm goes from 0 to 1.
  const focus = lapping(({ calm }) => ({ opacity: calm, transform: [{ scale: 0.94 + 0.06 * calm }] }));

  return (
    <Animated.View
      style={[
        { width, height, borderRadius: 0.18 * width, padding: Math.max(3, Math.round(0.045 * width)) },
        { borderWidth: 1.5, borderColor: colors.border, backgroundColor: colors.card },
        shake,
      ]}
    >
      <View style={[styles.screen, { borderRadius: 0.14 * width, backgroundColor: colors.background }]}>
        <Animated.View style={[StyleSheet.absoluteFill, { padding: inset, gap: 0.7 * inset }, noise]}>
          {NOTICE_COLORS.map((color) => (
            <Notice key={color} color={color} height={Math.round(0.13 * height)} />
          ))}
        </Animated.View>
        <Animated.View
          style={[StyleSheet.absoluteFill, styles.focus, { paddingHorizontal: 0.5 * inset }, focus]}
        >
          <Icon name="shield-lock" size={Math.round(0.36 * width)} color="accent" />
          <Clock phoneWidth={width} marginTop={0.03 * height} />
          <Text
            color="textSecondary"
            numberOfLines={1}
            allowFontScaling={false}
            style={{ ...typeface(font.semibold), fontSize: labelSize, lineHeight: lh(labelSize + 4) }}
          >
            {t('onboarding.appBlocker.focusMode')}
          </Text>
        </Animated.View>
      </View>
    </Animated.View>
  );
}

function Notice({ color, height }: { color: string; height: number }) {
  // Both text bars take the notice's own colour and differ only in opacity.
  const bar = (alpha: number) => ({
    height: 0.14 * height,
    borderRadius: 2,
    backgroundColor: withAlpha(color, alpha),
  });
  return (
    <View
      style={[
        styles.notice,
        { height, borderRadius: 0.3 * height, paddingHorizontal: 0.25 * height, gap: 0.2 * height },
        { backgroundColor: withAlpha(color, 0.18) },
      ]}
    >
      <View style={[styles.sender, { width: 0.42 * height, backgroundColor: color }]} />
      <View style={{ flex: 1, gap: 0.12 * height }}>
        <View style={[bar(0.7), { width: '80%' }]} />
        <View style={[bar(0.4), { width: '55%' }]} />
      </View>
    </View>
  );
}

/**
 * The seconds are state of this small component, so a tick renders the clock again but not the
 * whole phone. Counting starts on mount, not when the focus view becomes visible.
 */
function Clock({ phoneWidth, marginTop }: { phoneWidth: number; marginTop: number }) {
  const [seconds, setSeconds] = useState(0);
  useEffect(() => {
    // The updater function reads the latest value, which lets one interval serve the whole life of
    // the component. After 3599 the count returns to 0, so 59:59 is followed by 00:00 and the
    // minutes never need a third digit.
    const ticker = setInterval(() => setSeconds((before) => (before + 1) % 3600), SECOND_MS);
    // Without this the interval would go on setting state after the scene is gone.
    return () => clearInterval(ticker);
  }, []);
  const size = { fontSize: Math.round(0.2 * phoneWidth), lineHeight: Math.round(0.25 * phoneWidth) };
  return (
    <Text allowFontScaling={false} style={[styles.clock, size, { marginTop }]}>
      {`${pad(Math.floor(seconds / 60))}:${pad(seconds % 60)}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  focus: { alignItems: 'center', justifyContent: 'center' },
  notice: { flexDirection: 'row', alignItems: 'center' },
  sender: { aspectRatio: 1, borderRadius: radius.pill },
  clock: { ...typeface(font.bold), fontVariant: ['tabular-nums'] },
});
