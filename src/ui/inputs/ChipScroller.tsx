import { Children, isValidElement, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { layout, space } from '@/core/tokens';
import { reveal, useMouseScrolling } from '@/platform/scrolling';

/** Enough of the next chip shows to tell that there is one. */
const PEEK = 48;
/** Room for the focus ring and the chips' touch areas, which takes none of the layout's. */
const OVERHANG = 6;

interface ChipScrollerProps {
  /** The place of the chip that is kept in view. */
  shown?: number;
  /** How far from its edge the first chip begins. */
  inset?: number;
  /** It is to reach to the edges of the page, past the content on both sides. */
  style?: StyleProp<ViewStyle>;
  /** Each with a key. */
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
