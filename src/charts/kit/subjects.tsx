import { StyleSheet, View } from 'react-native';
import { space } from '@/core/tokens';
import { Text } from '@/ui';

export interface SubjectLook {
  label: string;
  color: string;
}

/** How a stored subject is shown. Figures hold only the name, so a new colour or label needs no new figures. */
export type SubjectLookup = (name: string) => SubjectLook;

export const Dot = ({ color, size = 8 }: { color: string; size?: number }) => (
  <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }} />
);

/** A subject with its time, in a small list. */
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
