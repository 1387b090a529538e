import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface RulerProps {
  onMeasure: (width: number) => void;
  /** The lines of text, in the style in which they will be shown. */
  children: ReactNode;
}

/** Lays out lines of text invisibly, and reports the width of the widest one. */
export const Ruler = ({ onMeasure, children }: RulerProps) => (
  <View aria-hidden style={styles.nowhere}>
    <View style={styles.wide}>
      {/* A browser reports whole pixels, which may be up to half a pixel too few. */}
      <View onLayout={({ nativeEvent }) => onMeasure(nativeEvent.layout.width + 0.5)}>{children}</View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  nowhere: { position: 'absolute', width: 0, height: 0, overflow: 'hidden', opacity: 0 },
  wide: { position: 'absolute', width: 10_000, alignItems: 'flex-start' },
});
