/*
 * Draws a list of options above the page, just below the measured trigger. `DropdownMenu` only
 * opens a portal, and `MenuLayer` does the work inside it: a press area fills the layer beneath
 * the menu, so that a press beside the menu calls `onClose`, which `useBack` receives too. A
 * chosen row reports its value through `onSelect`.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { rtlSign } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { layout, radius, shadow, space, stroke } from '@/core/tokens';
import { FadeInView } from './FadeInView';
import { selectionAsync } from './haptics';
import { ListRow } from './ListRow';
import { OverlayPortal } from './OverlayPortal';
import { useBack } from './useBack';

export interface DropdownOption<Value> {
  readonly value: Value;
  readonly label: string;
  /** A short text at the end of the option's row. */
  readonly note?: string;
  readonly leading?: ReactNode;
}

/** Where a menu's trigger stands in the window. */
export interface DropdownAnchor {
  /**
   * Counted from the window's left edge, in a right-to-left layout too.
   */
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

interface DropdownMenuProps<Value> {
  anchor: DropdownAnchor;
  value: Value;
  options: readonly DropdownOption<Value>[];
  /** The screen applies the value and stops drawing the menu, which never closes by itself. */
  onSelect: (value: Value) => void;
  onClose: () => void;
  minWidth?: number;
  /** Longer lists scroll. */
  maxHeight?: number;
}

export const DropdownMenu = <Value,>(props: DropdownMenuProps<Value>) => (
  <OverlayPortal level="dialog">
    <MenuLayer {...props} />
  </OverlayPortal>
);

function MenuLayer<Value>(props: DropdownMenuProps<Value>) {
  const { anchor, value, options, onSelect, onClose, minWidth = 210, maxHeight } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const window = useWindowDimensions();
  useBack(onClose);
  // The room between the trigger and the window's edge on the side that `end` means: left in a
  // right-to-left layout, otherwise right. In a window 400 wide, a trigger at x 250 with a width
  // of 100 leaves 50, so the menu's end lines up with the trigger's. If less than `layout.gutter`
  // is left, the gutter is used instead.
  const beyond = rtlSign() < 0 ? anchor.x : window.width - anchor.x - anchor.width;
  const rows = options.map((option) => {
    // Compared by identity, so an object has to be the very one in `options`. The row's key is the
    // value as a string, so two values must not read the same, as 1 and "1" do.
    const selected = option.value === value;
    return (
      <ListRow
        key={String(option.value)}
        dense
        title={option.label}
        value={option.note}
        leading={option.leading}
        selected={selected}
        trailing={null}
        onPress={() => {
          selectionAsync();
          // Called for the option that is already selected as well, so the receiver has to cope
          // with an unchanged value.
          onSelect(option.value);
        }}
      />
    );
  });
  return (
    <>
      <Pressable
        style={StyleSheet.absoluteFill}
        onPress={onClose}
        role="button"
        tabIndex={-1}
        aria-label={t('misc.closeMenu')}
      />
      <FadeInView
        duration={120}
        style={[
          styles.menu,
          {
            top: anchor.y + anchor.height + space.xs,
            end: Math.max(layout.gutter, beyond),
            minWidth,
            backgroundColor: colors.elevated,
            borderColor: colors.border,
          },
        ]}
      >
        {maxHeight === undefined ? (
          rows
        ) : (
          <ScrollView style={{ maxHeight }} showsVerticalScrollIndicator={false} bounces={false}>
            {rows}
          </ScrollView>
        )}
      </FadeInView>
    </>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    overflow: 'hidden',
    paddingVertical: space.xs,
    borderRadius: radius.card,
    borderWidth: stroke.thin,
    ...shadow.overlay,
  },
});
