/*
 * Shows a quote at the bottom of the window, and tells the screen how much height to keep free for
 * it. `useQuoteHeight` doesn't measure the line but repeats its bottom gap, text style and line
 * limit, so a change to one must be made in the other, or the clock may overlap the quote.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/i18n';
import { MAX_FONT_SCALE, space, useText } from '@/core/tokens';
import { useRotatingQuote } from '@/faces/useRotatingQuote';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { FadeInView, FitText } from '@/ui';
import { useSidePadding } from './useSidePadding';

const FADE_MS = 500;
const MAX_LINES = 2;

/** Returns how far the longest quote reaches up from the bottom edge. */
export function useQuoteHeight(): number {
  const { fontScale } = useWindowDimensions();
  // Reserves both lines even for a short quote, so the clock doesn't move when the quote changes.
  // A line height of 20 at a scale of 1.2 gives 48.
  const lines = MAX_LINES * useText().bodyStrong.lineHeight * Math.min(fontScale, MAX_FONT_SCALE);
  return useSafeAreaInsets().bottom + space.xxl + lines;
}

/** Motivating quotes along the bottom edge. Each fades into the next. */
export function QuoteLine({ color }: { color: string }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const sides = useSidePadding(space.xxxl);
  // Serves as translation key and as React key: a new value mounts a new line, while the old one
  // fades out.
  const key = useRotatingQuote(useStudyTimer((state) => state.isRunning));
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Animated.View
        key={key}
        exiting={FadeOut.duration(FADE_MS)}
        style={[styles.line, sides, { bottom: bottom + space.xxl }]}
      >
        <FadeInView duration={FADE_MS}>
          <FitText
            variant="bodyStrong"
            color={color}
            numberOfLines={MAX_LINES}
            minScale={0.7}
            style={styles.quote}
          >
            {t('focus.quoted', { quote: t(key) })}
          </FitText>
        </FadeInView>
      </Animated.View>
    </View>
  );
}

/**
 * `absolute` lets the leaving and the arriving quote share one place during the fade.
 */
const styles = StyleSheet.create({
  line: { position: 'absolute', width: '100%' },
  quote: { fontStyle: 'italic', textAlign: 'center' },
});
