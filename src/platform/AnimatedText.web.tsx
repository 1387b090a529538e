/*
 * Writes each new value of the shared text straight into the page, without re-rendering, while
 * screen readers get only the final text from a hidden copy.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, type TextStyle } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import type { AnimatedTextProps } from './AnimatedText';
import { textStart } from './textStart';

export function AnimatedText({ text, finalText, style }: AnimatedTextProps) {
  const element = useRef<Text>(null);
  // Kept from the first render. If the child changed on a later render, React would overwrite what
  // the reaction has written.
  const [firstText] = useState(() => text.get());
  useAnimatedReaction(
    () => text.get(),
    (current) => {
      // In a browser, the ref of a `Text` is its HTML element.
      const node: unknown = element.current;
      if (node instanceof HTMLElement) node.textContent = current;
    },
  );
  return (
    <>
      <Text style={styles.spoken}>{finalText}</Text>
      <Text ref={element} aria-hidden style={[textStart, style]}>
        {firstText}
      </Text>
    </>
  );
}

/**
 * Clips the text away visually but leaves it to screen readers, which `display: 'none'` would not.
 */
const UNSEEN = { clipPath: 'inset(50%)' } as TextStyle;
const styles = StyleSheet.create({ spoken: { position: 'absolute', ...UNSEEN } });
