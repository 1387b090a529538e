import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { type GlyphName, Icon, Text } from '@/ui';
import { entrance } from './motion';

interface CalloutProps {
  /** A panel slides down into its place; a note only fades in. */
  kind?: 'note' | 'panel';
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const ENTRANCES = { note: entrance(150), panel: entrance(250, { from: -10 }) };

/** The tinted box under a chart, with details of the day or hour that was tapped. */
export function Callout({ kind = 'note', style, children }: CalloutProps) {
  const { colors } = useTheme();
  const tint = { backgroundColor: colors.accentWash, borderColor: colors.accentTint };
  return <Animated.View style={[styles.box, tint, ENTRANCES[kind], style]}>{children}</Animated.View>;
}

/** The first line of a panel: its title, and its total in a pill. */
export function CalloutHeader({ icon, title, total }: { icon: GlyphName; title: string; total: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.header}>
      <Icon name={icon} size={15} color="primary" />
      <Text variant="buttonSm" style={styles.title}>
        {title}
      </Text>
      <View style={[styles.pill, { backgroundColor: colors.accentTint }]}>
        <Text variant="metaStrong" color="primary">
          {total}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: space.md, padding: space.md, borderRadius: radius.md, borderWidth: stroke.thin },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1 },
  pill: { paddingHorizontal: space.sm, paddingVertical: 3, borderRadius: radius.pill },
});
