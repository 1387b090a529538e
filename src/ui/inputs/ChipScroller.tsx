import { Children, isValidElement, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { layout, space } from '@/core/tokens';
import { reveal, useMouseScrolling } from '@/platform/scrolling';

/** How much of the next chip stays visible, so that the student sees that there is one. */
const PEEK = 48;
/** Space for the focus ring and the chips' touch areas. A negative margin keeps it out of the layout. */
const OVERHANG = 6;

interface ChipScrollerProps {
  /** The index of the chip that is kept in view. */
  shown?: number;
  /** The space between the row's edge and its first chip. */
  inset?: number;
  /** Must let the row reach both edges of the page, beyond the page's padding. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A row of chips that scrolls sideways, by finger, wheel or mouse. */
export function ChipScroller({ shown, inset = layout.gutter, style, children }: ChipScrollerProps) {
  const scroller = useRef<ScrollView>(null);
  const chip = useRef<View>(null);
  useMouseScrolling(scroller);

  function show(animated: boolean) {
    if (!scroller.current || !chip.current) return;
    reveal(scroller.current, chip.current, { horizontal: true, margin: PEEK, animated });
  }
  const glide = useEffectEvent(() => show(true));
  useEffect(() => {
    if (shown !== undefined) glide();
  }, [shown]);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={() => show(false)}
      style={[styles.scroller, style]}
      contentContainerStyle={[styles.row, { paddingStart: inset }]}
    >
      {Children.toArray(children)
        .filter(isValidElement)
        .map((child, index) => (
          <View key={child.key} ref={index === shown ? chip : undefined} collapsable={false}>
            {child}
          </View>
        ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroller: { flexGrow: 0, marginVertical: -OVERHANG },
  row: { gap: space.sm, paddingEnd: layout.gutter, paddingVertical: OVERHANG },
});
