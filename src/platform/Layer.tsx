import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface LayerProps {
  /** Whether a layer above this one keeps touches, the focus and screen readers away from it. */
  covered: boolean;
  /** True for a dialog, sheet or menu above the page, false for the page itself. */
  floating?: boolean;
  /** Hides the layer, but keeps its content and state. */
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
