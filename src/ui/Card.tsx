import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/core/theme';
import { card } from '@/core/tokens';
import { Touchable } from './Touchable';

interface CardProps {
  children?: ReactNode;
  /** `content` adds a padding. `rows` adds none, because rows have their own, and reach the card's edges. */
  padding?: 'content' | 'rows' | 'none';
  tone?: 'danger' | 'warning' | 'success' | 'info';
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /** The texts of the card that are missing in its label. */
  accessibilityHint?: string;
}

/** A framed card on a page. With `onPress`, the whole card is a button. */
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
  // A row's background reaches the card's edges, so it has to be clipped to the round corners.
  rows: { overflow: 'hidden' },
});
