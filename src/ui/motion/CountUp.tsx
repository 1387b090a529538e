import { useEffect } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Easing, ReduceMotion, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { MAX_FONT_SCALE } from '@/core/tokens';
import { AnimatedText } from '@/platform/AnimatedText';

interface CountUpProps {
  value: number;
  decimals?: number;
  prefix?: string;
  suffix?: string;
  /** In ms. */
  duration?: number;
  /** The font and the colour. */
  style?: StyleProp<TextStyle>;
}

// Exact halves go up in Hermes as in a browser.
function fixed(value: number, decimals: number): string {
  'worklet';
  const unit = 10 ** decimals;
  return (Math.round(value * unit) / unit).toFixed(decimals);
}

/** A number that runs up to its value, and on from where it stands when the value changes. */
export function CountUp(props: CountUpProps) {
  const { value, decimals = 0, prefix = '', suffix = '', duration = 900, style } = props;
  const figure = useSharedValue(0);

  useEffect(() => {
    const run = { duration, easing: Easing.out(Easing.cubic), reduceMotion: ReduceMotion.Never };
    figure.set(withTiming(value, run));
  }, [figure, value, duration]);

  const text = useDerivedValue(() => prefix + fixed(figure.get(), decimals) + suffix);
  return (
    <AnimatedText
      text={text}
      finalText={prefix + fixed(value, decimals) + suffix}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      style={style}
    />
  );
}
