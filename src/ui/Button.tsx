/*
 * Turns a variant, or a custom fill, into one set of colours and draws icon, label and spinner
 * from it inside a Touchable. The colours are worked out anew on each render, so they follow the
 * theme. Loading and disabled both block presses and fade the button; loading also swaps the
 * content for a spinner.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { contrastOn, darken } from '@/core/color';
import { type ThemeColors, useTheme } from '@/core/theme';
import { button, space, stroke } from '@/core/tokens';
import { FitText } from './FitText';
import type { PressHaptic } from './haptics';
import { type GlyphName, Icon } from './Icon';
import { Touchable, type TouchableProps } from './Touchable';
import { type Color, useColor } from './useColor';

type ButtonVariant = 'primary' | 'secondary' | 'outline' | 'ghost' | 'destructive';

interface ButtonProps extends Pick<TouchableProps, 'purpose'> {
  label: string;
  /**
   * Called without arguments; the press event isn't passed on.
   */
  onPress: () => void;
  variant?: ButtonVariant;
  size?: 'md' | 'sm';
  icon?: GlyphName;
  /** Replaces `icon`. */
  iconNode?: ReactNode;
  iconRight?: GlyphName;
  /**
   * Blocks presses too, so the work can't be started again from here while it runs.
   */
  loading?: boolean;
  disabled?: boolean;
  /** Stretches across the container. */
  full?: boolean;
  /** Takes an equal part of its row. The padding is smaller, and the label may have two lines. */
  share?: boolean;
  /** Another background colour, for the variant `primary` only. */
  fill?: Color;
  /**
   * `false` gets through to Touchable, because the default `light` replaces only undefined.
   */
  haptic?: PressHaptic | false;
  /**
   * Wins over the default, which is 2 with `share` and 1 otherwise.
   */
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/**
 * The colours of one button; `content` is used for label, icons and spinner alike.
 */
interface Look {
  background: string;
  pressed: string;
  content: string;
  /**
   * Without it no border is drawn, and `share` then keeps its full padding.
   */
  border?: string;
}

/**
 * Functions rather than fixed colours, since the palette is known only during render. The Record
 * type makes a new variant fail to compile until it has a look here.
 */
const LOOKS: Record<ButtonVariant, (colors: ThemeColors) => Look> = {
  primary: (c) => ({ background: c.accent, pressed: c.accentPressed, content: c.onAccent }),
  secondary: (c) => ({
    background: 'transparent',
    pressed: c.surfaceAlt,
    content: c.text,
    border: c.border,
  }),
  outline: (c) => ({
    background: 'transparent',
    pressed: c.accentWash,
    content: c.accent,
    border: c.accent,
  }),
  ghost: (c) => ({ background: 'transparent', pressed: c.accentWash, content: c.accent }),
  destructive: (c) => ({ background: c.dangerTint, pressed: c.dangerTint, content: c.danger }),
};

/**
 * A fill can be any colour, so the pressed shade and the content colour are derived from it
 * instead of taken from the theme.
 */
const filled = (fill: string): Look => ({
  background: fill,
  pressed: darken(fill, 0.12),
  content: contrastOn(fill),
});

export function Button(props: ButtonProps) {
  const { label, onPress, variant = 'primary', size, icon, iconNode, iconRight, loading = false } = props;
  const { haptic = 'light', accessibilityLabel = label } = props;
  const { colors } = useTheme();
  // Called even without a `fill`, as hooks must run in the same order on every render.
  const fill = useColor(props.fill);
  // With any variant but `primary`, a given `fill` has no effect.
  const look = fill && variant === 'primary' ? filled(fill) : LOOKS[variant](colors);
  // An omitted size counts as `md`. A small button is at least 36 high, and its hit slop of 4 on
  // each side makes that 36 + 2 × 4 = 44 to the touch.
  const small = size === 'sm';
  const glyph = { size: small ? 16 : 18, color: look.content };
  const off = props.disabled || loading;
  return (
    <Touchable
      dim={1}
      disabled={off}
      aria-busy={loading}
      aria-label={accessibilityLabel}
      hitSlop={small ? 4 : undefined}
      haptic={haptic}
      purpose={props.purpose}
      onPress={() => onPress()}
      pressedStyle={{ backgroundColor: look.pressed }}
      style={[
        styles.button,
        small && styles.small,
        { backgroundColor: look.background },
        look.border !== undefined && { borderWidth: stroke.thin, borderColor: look.border },
        props.full && styles.full,
        // The border's width is taken off the padding, or the button would be wider than its part.
        props.share && { flex: 1, paddingHorizontal: space.sm - (look.border ? stroke.thin : 0) },
        off && styles.off,
        props.style,
      ]}
    >
      {/* Hidden but not removed while loading, so that the button keeps its size. */}
      <View style={[styles.content, loading && styles.hidden]}>
        {iconNode ?? (icon && <Icon name={icon} {...glyph} />)}
        <FitText
          minScale={0.75}
          variant={small ? 'buttonSm' : 'button'}
          color={look.content}
          numberOfLines={props.numberOfLines ?? (props.share ? 2 : 1)}
          style={styles.label}
        >
          {label}
        </FitText>
        {iconRight && <Icon name={iconRight} {...glyph} />}
      </View>
      {loading && (
        <ActivityIndicator aria-hidden size="small" color={look.content} style={StyleSheet.absoluteFill} />
      )}
    </Touchable>
  );
}

/**
 * Later entries in the style array win: `small` overrides the base's padding, `share` overrides
 * the horizontal padding of both, and the caller's `style` comes last and can override everything,
 * even the faded opacity.
 */
const styles = StyleSheet.create({
  button: { ...button, alignItems: 'center', justifyContent: 'center' },
  content: { flexDirection: 'row', alignItems: 'center', gap: space.sm, maxWidth: '100%' },
  hidden: { opacity: 0 },
  small: { minHeight: 36, paddingVertical: space.sm, paddingHorizontal: space.lg },
  full: { alignSelf: 'stretch' },
  off: { opacity: 0.4 },
  label: { flexShrink: 1, textAlign: 'center' },
});
