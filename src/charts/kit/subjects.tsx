import { StyleSheet, View } from 'react-native';
import { space } from '@/core/tokens';
import { Text } from '@/ui';

export interface SubjectLook {
  label: string;
  color: string;
}

/**
 * Returns the label and colour of a stored subject. Computed figures contain only its name, so they stay
 * valid when the label or colour changes.
 */
export type SubjectLookup = (name: string) => SubjectLook;

export const Dot = ({ color, size = 8 }: { color: string; size?: number }) => (
  <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }} />
);

/** A line in a small list, with a subject and its time. */
export const SubjectLine = ({ label, color, time }: SubjectLook & { time: string }) => (
  <View accessible style={styles.line}>
    <Dot color={color} />
    <Text variant="caption" numberOfLines={1} style={styles.label}>
      {label}
    </Text>
    <Text variant="metaStrong" color="textSecondary">
      {time}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  label: { flex: 1 },
});
