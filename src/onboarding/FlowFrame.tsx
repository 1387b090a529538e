/*
 * Lays out one onboarding page as a column: a header with the back button and progress dots, the
 * step's content, then the buttons. It keeps no state of its own: the parent passes the position
 * and the busy flag, and each press goes back to it through a callback. While busy, the buttons
 * are disabled and the arrow gives way to a spinning icon. Colour gradients lie behind the content
 * and over the screen's top and bottom edges, and let touches through.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { contrastOn, flattenOn, withAlpha } from '@/core/color';
import { dirIcon } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { button, layout, radius, shadow, space } from '@/core/tokens';
import { useContentPadding, useScreenMetrics } from '@/core/useScreenMetrics';
import { Icon, ProgressDot, Text, Touchable, useLoop } from '@/ui';
import { BACK_BUTTON_SIZE } from './sizes';

/**
 * Turns at a constant speed, so the end of a turn joins the next without a jerk. No repeat count
 * is set here, so alone it would turn once; it is combined with the style from useLoop().
 */
const SPIN = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 800,
  animationTimingFunction: 'linear',
} as const;

interface FlowFrameProps {
  accent: string;
  /** Counted from 0. */
  position: number;
  total: number;
  busy: boolean;
  /**
   * Already translated; it is both the button's text and its accessible name.
   */
  label: string;
  onPress: () => void;
  /**
   * Can't be called at position 0, where the button isn't rendered. Its empty box stays, so the
   * dots keep their place.
   */
  onBack: () => void;
  /** If this is given, "Not now" is shown below the button. */
  onNotNow?: () => void;
  /**
   * Placed straight into the page's column without a wrapper, so the content itself has to take up
   * the free height to keep the buttons at the bottom.
   */
  children: ReactNode;
}

/** The frame around all steps, with the back button, the progress and the buttons to continue. */
export function FlowFrame(props: FlowFrameProps) {
  const { accent, position, total, busy, label, onPress, onBack, onNotNow, children } = props;
  const { t } = useTranslation();
  const { background } = useTheme().colors;
  const { insets, bottomInset } = useScreenMetrics(false);
  const { paddingHorizontal } = useContentPadding();
  const wash = withAlpha(accent, 0.15);
  // The wash as an opaque colour. The top band needs it to hide content that scrolls under the
  // status bar while still matching the tint around it.
  const washed = flattenOn(wash, background);
  // The background's own colour at zero opacity, so that the fades don't pass through a foreign
  // tint.
  const clear = withAlpha(background, 0);
  const ink = contrastOn(accent);

  // Order matters here: the wash comes first and lies behind everything, the two edge bands come
  // last and cover the content. Each band is solid across the safe-area inset and fades over
  // space.lg: with an inset of 48 and a space.lg of 16, the top one starts to fade at 48 / 64 =
  // 0.75.
  return (
    <View style={styles.page}>
      <LinearGradient pointerEvents="none" colors={[wash, clear]} style={[styles.band, styles.wash]} />
      <View style={[styles.header, { paddingTop: insets.top + space.sm }]}>
        <View style={styles.back}>
          {position > 0 && (
            <Touchable
              aria-label={t('onboarding.goBack')}
              haptic="light"
              hitSlop={12}
              disabled={busy}
              onPress={onBack}
              style={styles.back}
            >
              <Icon name={dirIcon('arrow-left')} />
            </Touchable>
          )}
        </View>
        <View
          accessible
          role="progressbar"
          aria-label={t('onboarding.stepOf', { step: position + 1, total })}
          aria-valuemin={1}
          aria-valuemax={total}
          aria-valuenow={position + 1}
          style={styles.dots}
        >
          {Array.from({ length: total }, (_, dot) => (
            <ProgressDot key={dot} active={dot === position} accent={accent} idle="border" />
          ))}
        </View>
      </View>

      {children}

      <View style={{ paddingHorizontal, paddingBottom: bottomInset }}>
        <Touchable
          dim={0.9}
          aria-label={label}
          aria-busy={busy}
          disabled={busy}
          onPress={onPress}
          style={[styles.primary, shadow.accent(accent), { backgroundColor: accent }]}
        >
          <Text variant="button" color={ink} style={styles.label}>
            {label}
          </Text>
          <Animated.View style={[useLoop(), busy && SPIN]}>
            <Icon name={busy ? 'loading' : dirIcon('arrow-right')} size={20} color={ink} />
          </Animated.View>
        </Touchable>
        {onNotNow && (
          <Touchable
            aria-label={t('onboarding.notNowA11y')}
            hitSlop={12}
            disabled={busy}
            onPress={onNotNow}
            style={styles.notNow}
          >
            <Text variant="buttonSm" color="textSecondary">
              {t('onboarding.notNow')}
            </Text>
          </Touchable>
        )}
      </View>

      <LinearGradient
        pointerEvents="none"
        colors={[washed, washed, withAlpha(washed, 0)]}
        locations={[0, insets.top / (insets.top + space.lg), 1]}
        style={[styles.band, { top: 0, height: insets.top + space.lg }]}
      />
      <LinearGradient
        pointerEvents="none"
        colors={[clear, background, background]}
        locations={[0, space.lg / (insets.bottom + space.lg), 1]}
        style={[styles.band, { bottom: 0, height: insets.bottom + space.lg }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  band: { position: 'absolute', start: 0, end: 0 },
  wash: { top: 0, height: '50%' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: layout.gutter,
  },
  back: {
    width: BACK_BUTTON_SIZE,
    height: BACK_BUTTON_SIZE,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dots: { flexDirection: 'row', gap: space.sm },
  primary: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    padding: space.lg,
    borderRadius: button.borderRadius,
  },
  label: { flexShrink: 1, textAlign: 'center' },
  notNow: { alignItems: 'center', marginTop: space.xs, paddingVertical: space.md },
});
