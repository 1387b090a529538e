import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { controlProps } from '@/platform/control';
import { Pressable } from '@/ui';

interface CellProps {
  label: string;
  selected: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const PRESSED = { opacity: 0.7 };

/** A button in a grid. Grids mount hundreds at once, so it has none of the transitions of `Touchable`. */
export const Cell = ({ label, selected, onPress, style, children }: CellProps) => (
  <Pressable
    {...controlProps({ role: 'button', 'aria-label': label, 'aria-selected': selected, onPress })}
    style={({ pressed }) => [style, pressed && PRESSED]}
  >
    {children}
  </Pressable>
);
