/*
 * Draws a static card that looks like a system notification: a header with logo, app name and
 * time, then title, body and optional actions. All wording except the app name comes from the
 * caller, and nothing in it responds to a press.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/core/theme';
import { radius, shadow, space, stroke } from '@/core/tokens';
import { AppLogo, Text } from '@/ui';

interface MockNotificationProps {
  accent: string;
  /**
   * Shown as it is, so the caller must format and translate it.
   */
  when: string;
  title: string;
  body: string;
  /**
   * Longer text is cut off after this many lines.
   */
  bodyLines?: number;
  /**
   * The labels serve as keys and must differ. Leave the prop out for no actions, as an empty array
   * still draws the dividing line.
   */
  actions?: readonly string[];
}

/** A picture of a notification. */
export function MockNotification({
  accent,
  when,
  title,
  body,
  bodyLines = 1,
  actions,
}: MockNotificationProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.card, shadow.overlay, { backgroundColor: colors.card }]}>
      <View style={styles.header}>
        <View style={[styles.badge, { backgroundColor: accent }]}>
          <AppLogo size={10} color="onAccent" />
        </View>
        <Text variant="micro" color="textSecondary" numberOfLines={1} style={styles.app}>
          Marlevo
        </Text>
        <Text variant="meta" color="textTertiary">
          {when}
        </Text>
      </View>
      <Text variant="bodySmStrong" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text variant="bodySm" color="textSecondary" numberOfLines={bodyLines} style={styles.body}>
        {body}
      </Text>
      {actions && (
        <View style={[styles.actions, { borderColor: colors.divider }]}>
          {actions.map((action) => (
            <Text key={action} variant="buttonSm" color={accent} numberOfLines={1}>
              {action}
            </Text>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The app name takes the free width of the header, which pushes the time to the far end.
 */
const styles = StyleSheet.create({
  card: { padding: space.md, borderRadius: radius.card },
  header: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  badge: { width: 16, height: 16, borderRadius: radius.chip, alignItems: 'center', justifyContent: 'center' },
  app: { flex: 1 },
  title: { marginTop: space.xs },
  body: { marginTop: 2 },
  actions: {
    flexDirection: 'row',
    gap: space.lg,
    marginTop: space.sm,
    paddingTop: space.sm,
    borderTopWidth: stroke.thin,
  },
});
