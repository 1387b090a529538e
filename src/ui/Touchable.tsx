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
  /** The opacity while the control is pressed. */
  dim?: number;
  haptic?: PressHaptic | false;
  style?: StyleProp<ViewStyle>;
  /** Added to `style` while the control is pressed, as is `hoverStyle` while the pointer is over it. */
  pressedStyle?: StyleProp<ViewStyle>;
  hoverStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** The basis of most controls that can be pressed. Its role is `button` by default. */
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
    // `Pressable` ignores presses until a returned promise settles. A choice returns none, so that it can be
    // changed back before it is stored.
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
