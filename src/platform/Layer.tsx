import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface LayerProps {
  /** Whether something lies over it: then it takes no touches and no focus, and screen readers skip it. */
  covered: boolean;
  /** Whether it lies over the page, or is the page. */
  floating?: boolean;
  /** Out of sight, and left as it is. */
  hidden?: boolean;
  children: ReactNode;
}

/** One of the layers that fill the window, of which only the topmost can be used. */
export const Layer = ({ covered, floating, hidden, children }: LayerProps) => (
  <View
    collapsable={false}
    style={[floating ? StyleSheet.absoluteFill : styles.page, hidden && styles.hidden]}
    pointerEvents={covered ? 'none' : 'box-none'}
    importantForAccessibility={covered ? 'no-hide-descendants' : 'auto'}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 }, hidden: { display: 'none' } });
