/*
 * Draws a list of options in an overlay, above a press area that fills the window and calls
 * `onClose`. The menu isn't placed by coordinates: one spacer above it and one beside it push it
 * to the trigger that `anchor` describes. Both spacers can shrink, so the menu moves back into the
 * window where it would not fit. Choices and dismissals only go to the parent, which owns the
 * selected value.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rtlSign } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { layout, radius, shadow, space, stroke } from '@/core/tokens';
import { useWindowSize } from '@/platform/windowSize';
import { FadeInView } from '../motion/FadeInView';
import { Pressable } from '../Pressable';
import { ListRow } from '../rows/ListRow';
import { DialogFrame } from './DialogFrame';
import { OverlayPortal } from './OverlayPortal';
import type { DropdownAnchor } from './useAnchor';
import { useBack } from './useBack';

interface DropdownOption<Value> {
  /**
   * Has to be unique as a string too, because `String(value)` is the row's key: 1 and '1' would
   * clash. The selected row is found with `===`, so an object matches only if it is the same
   * instance.
   */
  readonly value: Value;
  readonly label: string;
  /** A short text at the end of the option's row. */
  readonly note?: string;
  readonly leading?: ReactNode;
}

export interface DropdownMenuProps<Value> {
  accessibilityLabel: string;
  /**
   * The trigger's place and size, measured from the window's top left corner.
   */
  anchor: DropdownAnchor;
  value: Value;
  options: readonly DropdownOption<Value>[];
  onSelect: (value: Value) => void;
  onClose: () => void;
  minWidth?: number;
  /** A list that is taller than this scrolls. */
  maxHeight?: number;
}

/**
 * Shows a menu's options below its trigger. The parent has to remove it: it doesn't close by itself after a
 * choice, nor after a press outside.
 */
export const DropdownMenu = <Value,>(props: DropdownMenuProps<Value>) => (
  <OverlayPortal level="dialog">
    <MenuLayer {...props} />
  </OverlayPortal>
);

function MenuLayer<Value>(props: DropdownMenuProps<Value>) {
  const { anchor, value, options, onSelect, onClose, minWidth = 210, maxHeight } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const window = useWindowSize();
  useBack(onClose);
  // The space between the trigger's end edge and the window's edge. In a window 400 wide, a
  // trigger at x 300 with a width of 40 leaves 60; from right to left, the end edge is the left
  // one, so it is 300. The spacer is narrower by the gutter, which the layer's padding already
  // takes up, and is 0 if the trigger reaches into the gutter.
  const beyond = rtlSign() < 0 ? anchor.x : window.width - anchor.x - anchor.width;
  // The press area comes first, so that the menu lies on top of it. The layers around the menu are
  // `box-none`, or they would catch the presses beside the menu that are meant to close it.
  return (
    <>
      <Pressable
        style={StyleSheet.absoluteFill}
        onPress={onClose}
        role="button"
        tabIndex={-1}
        aria-label={t('misc.closeMenu')}
      />
      <View pointerEvents="box-none" style={[styles.window, { paddingBottom: bottom + space.xs }]}>
        <View style={[styles.gap, { height: anchor.y + anchor.height + space.xs }]} />
        <DialogFrame label={props.accessibilityLabel} pointerEvents="box-none" style={styles.line}>
          <FadeInView
            duration={120}
            style={[
              styles.menu,
              shadow.overlay,
              { minWidth, backgroundColor: colors.elevated, borderColor: colors.border },
            ]}
          >
            <ScrollView style={{ maxHeight }} showsVerticalScrollIndicator={false} bounces={false}>
              {options.map((option) => (
                <ListRow
                  key={String(option.value)}
                  dense
                  title={option.label}
                  value={option.note}
                  leading={option.leading}
                  selected={option.value === value}
                  trailing={null}
                  haptic="selection"
                  onPress={() => onSelect(option.value)}
                />
              ))}
            </ScrollView>
          </FadeInView>
          <View style={[styles.gap, { width: Math.max(0, beyond - layout.gutter) }]} />
        </DialogFrame>
      </View>
    </>
  );
}

/**
 * `line` is limited to the layer's height, so that a long menu can't outgrow the window. In
 * `menu`, the hidden overflow cuts the rows off at the rounded corners.
 */
const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, paddingHorizontal: layout.gutter },
  // Pushes the menu to its trigger's place, but shrinks where the window would cut the menu off.
  gap: { flexShrink: 1 },
  line: { flexDirection: 'row', justifyContent: 'flex-end', maxHeight: '100%' },
  menu: {
    maxWidth: '100%',
    overflow: 'hidden',
    paddingVertical: space.xs,
    borderRadius: radius.card,
    borderWidth: stroke.thin,
  },
});
