import { useEffect } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Easing, ReduceMotion, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { MAX_FONT_SCALE } from '@/core/tokens';
import { AnimatedText } from '@/platform/AnimatedText';
import { formatFixed, groupDigits, roundTo } from '@/utils/format';

interface CountUpProps {
  value: number;
  decimals?: number;
  suffix?: string;
  /** In ms. */
  duration?: number;
  /** The font and the colour. */
  style?: StyleProp<TextStyle>;
}

/** A number that counts up from 0 to its value. If the value changes, it continues from the number shown. */
export function CountUp(props: CountUpProps) {
  const { value, decimals = 0, suffix = '', duration = 900, style } = props;
  const figure = useSharedValue(0);

  useEffect(() => {
    const run = { duration, easing: Easing.out(Easing.cubic), reduceMotion: ReduceMotion.Never };
    figure.set(withTiming(value, run));
  }, [figure, value, duration]);

  const final = decimals > 0 ? formatFixed(value, decimals) : groupDigits(roundTo(value));
  const separator = decimals > 0 ? '' : (/\D/.exec(final)?.[0] ?? '');
  const text = useDerivedValue(() => {
    // In a browser the first frame may have begun before the animation, which then gives a negative number.
    const now = Math.max(0, figure.get());
    const shown = now === value ? final : formatFixed(now, decimals).replace(/\B(?=(\d{3})+$)/g, separator);
    return shown + suffix;
  });
  return (
    <AnimatedText
      text={text}
      finalText={final + suffix}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      style={style}
    />
  );
}
