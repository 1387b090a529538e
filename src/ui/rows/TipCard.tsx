/*
 * Lays out an icon beside a hint text in a card tinted with the theme's accent colours.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTheme } from '@/core/theme';
import { layout, space } from '@/core/tokens';
import { Card } from '../Card';
import { type GlyphName, Icon } from '../Icon';
import { Text } from '../Text';

interface TipCardProps {
  icon: GlyphName;
  style?: StyleProp<ViewStyle>;
  /**
   * Placed inside a `Text`, so plain strings work without a wrapper of their own.
   */
  children: ReactNode;
}

/** A card with an icon and a small hint. */
export function TipCard({ icon, style, children }: TipCardProps) {
  const { colors } = useTheme();
  // Built at render because the colours depend on the theme. The caller's `style` comes after it
  // and can override both.
  const tint = { backgroundColor: colors.accentWash, borderColor: colors.accentBorder };
  return (
    <Card style={[styles.card, tint, style]}>
      <Icon name={icon} size={22} color="accent" />
      <Text variant="bodySm" style={styles.text}>
        {children}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: space.md, marginTop: layout.groupGap },
  text: { flex: 1 },
});
