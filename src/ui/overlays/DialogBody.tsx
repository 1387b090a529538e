import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { modal, space } from '@/core/tokens';

/**
 * The part of a dialog that scrolls if the window is too low for the whole dialog, or if this part is taller
 * than `maxHeight`.
 */
export const DialogBody = ({ maxHeight, children }: { maxHeight?: number; children: ReactNode }) => (
  <ScrollView
    nestedScrollEnabled
    style={[styles.body, { maxHeight }]}
    contentContainerStyle={styles.content}
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  // As wide as the card and a little higher than its content, so that no glow or focus ring is cut off.
  body: { flexGrow: 0, flexShrink: 1, marginHorizontal: -modal.padding, marginVertical: -space.xs },
  content: { paddingHorizontal: modal.padding, paddingVertical: space.xs },
});
