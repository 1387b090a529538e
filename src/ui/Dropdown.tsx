/*
 * Shows the label of the chosen option on a trigger. A press measures where the trigger stands in
 * the window and passes the result to `onOpen`; no menu is drawn here.
 */
import { useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import type { DropdownAnchor, DropdownOption } from './DropdownMenu';
import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface DropdownProps<Value> {
  value: Value;
  options: readonly DropdownOption<Value>[];
  /** Told where the trigger stands; the screen keeps that and draws a `DropdownMenu` with it. */
  onOpen: (anchor: DropdownAnchor) => void;
  accessibilityLabel: string;
}

export function Dropdown<Value>({ value, options, onOpen, accessibilityLabel }: DropdownProps<Value>) {
  // Measured at each press instead of once on layout, because scrolling moves the trigger in the
  // window without laying it out again.
  const trigger = useRef<View>(null);
  // A value that matches no option gives an empty label, and the trigger then shows just its
  // arrow.
  const label = options.find((option) => option.value === value)?.label ?? '';
  return (
    <Touchable
      ref={trigger}
      onPress={() =>
        trigger.current?.measureInWindow((x, y, width, height) => onOpen({ x, y, width, height }))
      }
      hitSlop={HIT_SLOP}
      aria-label={`${accessibilityLabel}, ${label}`}
      style={styles.trigger}
    >
      <Text variant="buttonSm" color="primary" numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      <Icon name="chevron-down" size={18} color="primary" />
    </Touchable>
  );
}

const HIT_SLOP = { top: 12, bottom: 12, left: 12, right: 8 };

const styles = StyleSheet.create({
  trigger: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  label: { flexShrink: 1 },
});
