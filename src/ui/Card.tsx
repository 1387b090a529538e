import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/core/theme';
import { card } from '@/core/tokens';
import { Touchable } from './Touchable';

interface CardProps {
  children?: ReactNode;
  /** `content` pads it; a card of rows leaves the inset to them. */
  padding?: 'content' | 'rows' | 'none';
  tone?: 'danger' | 'warning' | 'success' | 'info';
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /** What the label leaves out of the card. */
  accessibilityHint?: string;
}

/** A framed surface on the page, which can be pressed as a whole. */
export function Card({ padding = 'content', tone, onPress, ...props }: CardProps) {
  const { colors } = useTheme();
  const style = [
    styles.card,
    {
      backgroundColor: tone ? colors[`${tone}Tint`] : colors.card,
      borderColor: colors[tone ?? 'border'],
    },
    padding === 'content' && styles.content,
    padding === 'rows' && styles.rows,
    props.style,
  ];
  if (!onPress) return <View style={style}>{props.children}</View>;
  return (
    <Touchable
      onPress={onPress}
      aria-label={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      style={style}
    >
      {props.children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: card.borderRadius, borderWidth: card.borderWidth },
  content: { padding: card.padding },
  // A row's wash reaches the edges and must keep within the corners.
  rows: { overflow: 'hidden' },
});
