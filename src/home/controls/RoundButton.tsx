/*
 * Sizes a Touchable to the start button's height in both directions, rounds it, and springs it in
 * on mount. An icon, children or both can fill it, and the remaining props go through to the
 * Touchable.
 */
import type { Ref } from 'react';
import { StyleSheet, type View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { useTheme } from '@/core/theme';
import { radius, stroke } from '@/core/tokens';
import { type GlyphName, Icon, Touchable, type TouchableProps } from '@/ui';
import { useHomeMetrics } from '../useHomeMetrics';

/**
 * `style` is left out, so callers can't change the shape. The label is required, because a button
 * with just an icon or an emoji has no text to be announced by; it also serves as the purpose.
 */
interface RoundButtonProps extends Omit<TouchableProps, 'style'> {
  'aria-label': string;
  onPress: () => void;
  icon?: GlyphName;
  /**
   * Falls back to the border's colour.
   */
  iconColor?: string;
  borderColor: string;
  ref?: Ref<View>;
}

/** A round button next to the start button, and as high as that. */
export function RoundButton({ icon, iconColor, borderColor, children, ...rest }: RoundButtonProps) {
  const { colors } = useTheme();
  const { ctaHeight: side } = useHomeMetrics();
  return (
    <Animated.View entering={ZoomIn.springify().damping(15).stiffness(170).mass(0.8)}>
      <Touchable
        {...rest}
        purpose={rest['aria-label']}
        style={[styles.button, { width: side, height: side, borderColor, backgroundColor: colors.card }]}
      >
        {icon && <Icon name={icon} size={26} color={iconColor ?? borderColor} />}
        {children}
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    borderWidth: stroke.thick,
  },
});
