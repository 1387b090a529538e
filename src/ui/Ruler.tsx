import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface RulerProps {
  onMeasure: (width: number) => void;
  /** Lines of text, in the style that they will have. */
  children: ReactNode;
}

/** Lays out lines unseen, and tells how wide the widest is. */
export const Ruler = ({ onMeasure, children }: RulerProps) => (
  <View aria-hidden style={styles.nowhere}>
    <View style={styles.wide}>
      {/* A browser tells whole pixels, at times half a one too few. */}
      <View onLayout={({ nativeEvent }) => onMeasure(nativeEvent.layout.width + 0.5)}>{children}</View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  nowhere: { position: 'absolute', width: 0, height: 0, overflow: 'hidden', opacity: 0 },
  wide: { position: 'absolute', width: 10_000, alignItems: 'flex-start' },
});
