/*
 * Draws a centred placeholder: an icon in a round badge, a title, a subtitle and, if the caller
 * passes one, a button. It keeps no state of its own; the caller chooses the words and what a
 * press does.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/core/theme';
import { layout, modal, radius, space } from '@/core/tokens';
import { Button, type GlyphName, Icon, Text, useShownText } from '@/ui';

interface EmptyStateProps {
  icon: GlyphName;
  title: string;
  subtitle: string;
  /**
   * Both fields are spread straight into the `Button`, so a field added here also becomes one of
   * its props. Without an action, no button is drawn.
   */
  action?: { label: string; onPress: () => void };
}

/** Shown in a list that has no items. */
export function EmptyState({ icon, title, subtitle, action }: EmptyStateProps) {
  const { colors } = useTheme();
  useShownText(title);
  return (
    <View role="alert" style={styles.column}>
      <View style={[styles.badge, { backgroundColor: colors.accentWash }]}>
        <Icon name={icon} size={modal.iconGlyph} color="primary" />
      </View>
      <Text variant="cardTitle" style={styles.centred}>
        {title}
      </Text>
      <Text variant="bodySm" color="textSecondary" style={styles.centred}>
        {subtitle}
      </Text>
      {action && <Button {...action} variant="outline" size="sm" style={styles.action} />}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: space.sm, padding: layout.gutter * 2 },
  badge: {
    width: modal.iconSize,
    height: modal.iconSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    marginBottom: space.sm,
  },
  centred: { textAlign: 'center', maxWidth: 320 },
  action: { marginTop: space.sm, borderRadius: radius.pill },
});
