import { useRef, useState } from 'react';
import { Text } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import type { AnimatedTextProps } from './AnimatedText';
import { textStart } from './textStart';

export function AnimatedText({ text, style }: AnimatedTextProps) {
  const element = useRef<Text>(null);
  const [firstText] = useState(() => text.get());
  useAnimatedReaction(
    () => text.get(),
    (current) => {
      // In a browser the element behind a text is the page's own.
      const node: unknown = element.current;
      if (node instanceof HTMLElement) node.textContent = current;
    },
  );
  return (
    <Text ref={element} style={[textStart, style]}>
      {firstText}
    </Text>
  );
}
