import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTheme } from '@/core/theme';
import { controlProps } from '@/platform/control';
import { Hint } from '@/platform/Hint';
import { HitSlop } from '@/platform/HitSlop';
import { type PressHaptic, pressHaptic } from './haptics';
import { Pressable, type PressableProps } from './Pressable';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children'> {
  /** The opacity under a finger. */
  dim?: number;
  haptic?: PressHaptic | false;
  style?: StyleProp<ViewStyle>;
  /** Laid over `style` while a finger is down, and while a pointer rests on it. */
  pressedStyle?: StyleProp<ViewStyle>;
  hoverStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** The ground of every control that takes presses; a button unless told another role. */
export function Touchable(props: TouchableProps) {
  const {
    dim = 0.7,
    haptic,
    onPress,
    style,
    pressedStyle,
    hoverStyle = HOVER,
    ref,
    children,
    ...rest
  } = props;
  const { colors } = useTheme();
  const [hovered, setHovered] = useState(false);
  const [pressed, setPressed] = useState(false);
  const isChoice = (rest['aria-checked'] ?? rest['aria-selected']) !== undefined;
  const press: PressableProps['onPress'] = (event) => {
    if (haptic) pressHaptic(haptic);
    const work = onPress?.(event);
    // A choice may be changed back before it is stored.
    return isChoice ? undefined : work;
  };
  return (
    <AnimatedPressable
      {...controlProps({ role: 'button', ...rest, onPress: onPress && press })}
      ref={ref}
      onHoverIn={(event) => {
        setHovered(true);
        rest.onHoverIn?.(event);
      }}
      onHoverOut={(event) => {
        setHovered(false);
        rest.onHoverOut?.(event);
      }}
      onPressIn={(event) => {
        setPressed(true);
        rest.onPressIn?.(event);
      }}
      onPressOut={(event) => {
        setPressed(false);
        rest.onPressOut?.(event);
      }}
      style={[
        TRANSITION,
        { outlineColor: colors.accent, transitionDuration: pressed ? 40 : 160 },
        style,
        hovered && !rest.disabled && hoverStyle,
        pressed && [{ opacity: dim }, pressedStyle],
      ]}
    >
      {children}
      <HitSlop slop={rest.hitSlop} />
      <Hint text={rest.accessibilityHint} />
    </AnimatedPressable>
  );
}

const HOVER = { opacity: 0.85 };
const TRANSITION = { transitionProperty: ['opacity', 'backgroundColor'] } as const;
