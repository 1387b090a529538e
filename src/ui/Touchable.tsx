import { type ReactNode, type Ref, useState } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';
import { useTheme } from '@/core/theme';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children'> {
  /** The opacity under a finger. */
  dim?: number;
  style?: StyleProp<ViewStyle>;
  /** Laid over `style` while a finger is down, and while a pointer rests on it. */
  pressedStyle?: StyleProp<ViewStyle>;
  hoverStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** The ground of every control that takes presses; a button unless told another role. */
export function Touchable(props: TouchableProps) {
  const { dim = 0.7, style, pressedStyle, hoverStyle, onHoverIn, onHoverOut, ...rest } = props;
  const { colors } = useTheme();
  const [hovered, setHovered] = useState(false);
  return (
    <Pressable
      role="button"
      {...rest}
      onHoverIn={(event) => {
        setHovered(true);
        onHoverIn?.(event);
      }}
      onHoverOut={(event) => {
        setHovered(false);
        onHoverOut?.(event);
      }}
      style={({ pressed }) => [
        { outlineColor: colors.accent },
        style,
        hovered && hoverStyle,
        pressed && [{ opacity: dim }, pressedStyle],
      ]}
    />
  );
}
