import { type StyleProp, StyleSheet, Text, TextInput, type TextStyle, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { direction } from './direction';

export interface AnimatedTextProps {
  text: SharedValue<string>;
  /** The text at the end of the animation. Screen readers say it, and on Android it sets the size. */
  finalText: string;
  /** The largest factor by which the system's font size may enlarge the text. */
  maxFontSizeMultiplier: number;
  style?: StyleProp<TextStyle>;
}

const AnimatedInput = Animated.createAnimatedComponent(TextInput);

/** A text that changes from frame to frame without re-rendering. */
export function AnimatedText({ text, finalText, maxFontSizeMultiplier, style }: AnimatedTextProps) {
  // `defaultValue` sets the first text. The later ones go to `text`, which the native text field has, but the
  // type of `TextInput` lacks.
  const animatedProps = useAnimatedProps(() => ({ text: text.get(), defaultValue: text.get() }));
  return (
    <View accessible accessibilityRole="text" accessibilityLabel={finalText}>
      <Text maxFontSizeMultiplier={maxFontSizeMultiplier} style={[style, styles.size]}>
        {finalText}
      </Text>
      <AnimatedInput
        editable={false}
        pointerEvents="none"
        importantForAccessibility="no"
        underlineColorAndroid="transparent"
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        animatedProps={animatedProps}
        style={[styles.field, { textAlign: direction.isRtl() ? 'right' : 'left' }, style]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  size: { opacity: 0 },
  field: { ...StyleSheet.absoluteFill, padding: 0, margin: 0, includeFontPadding: false },
});
