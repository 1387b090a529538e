/*
 * Ties a trigger to a menu through `useAnchor`: a press on the trigger calls `open`, and while
 * `anchor` is set, the menu is mounted with it. The choice itself belongs to the parent, which
 * gets it through `onSelect` and passes it back as `value`.
 */
import { StyleSheet } from 'react-native';
import { radius } from '@/core/tokens';
import { Icon } from '../Icon';
import { DropdownMenu, type DropdownMenuProps } from '../overlays/DropdownMenu';
import { useAnchor } from '../overlays/useAnchor';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

/** Shows the current choice. A press opens a menu with all choices below it. */
export function Dropdown<Value>({ onSelect, ...menu }: Omit<DropdownMenuProps<Value>, 'anchor' | 'onClose'>) {
  const { trigger, anchor, open, close } = useAnchor();
  // A value without an option gives an empty label, so that only the chevron shows.
  const label = menu.options.find((option) => option.value === menu.value)?.label ?? '';
  return (
    <>
      <Touchable
        ref={trigger}
        onPress={open}
        hitSlop={HIT_SLOP}
        aria-label={`${menu.accessibilityLabel}, ${label}`}
        aria-expanded={anchor !== undefined}
        style={styles.trigger}
      >
        <Text variant="buttonSm" color="primary" numberOfLines={1} style={styles.label}>
          {label}
        </Text>
        <Icon name="chevron-down" size={18} color="primary" />
      </Touchable>
      {anchor && (
        <DropdownMenu
          {...menu}
          anchor={anchor}
          onClose={close}
          onSelect={(value) => {
            onSelect(value);
            close();
          }}
        />
      )}
    </>
  );
}

/**
 * Read when the component renders, by which time the module has run, so it may stand below its
 * use.
 */
const HIT_SLOP = { top: 12, bottom: 12, left: 12, right: 8 };

const styles = StyleSheet.create({
  trigger: { flexDirection: 'row', alignItems: 'center', gap: 2, borderRadius: radius.chip },
  label: { flexShrink: 1 },
});
