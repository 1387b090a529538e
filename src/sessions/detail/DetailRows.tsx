import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { radius, row } from '@/core/tokens';
import { textEnd } from '@/platform/textStart';
import { Divider, type GlyphName, Icon, ListRow, Text } from '@/ui';

interface DetailRowProps {
  icon: GlyphName;
  label: string;
  value: string;
  last?: boolean;
}

/** A row that only shows a value. A long value fills the space next to its label. */
export function DetailRow({ icon, label, value, last }: DetailRowProps) {
  return (
    <>
      <View accessible style={styles.row}>
        <Icon name={icon} size={20} color="textSecondary" />
        <Text variant="bodySm" color="textSecondary">
          {label}
        </Text>
        <Text variant="bodySmStrong" style={[styles.value, textEnd]}>
          {value}
        </Text>
      </View>
      {!last && <Divider />}
    </>
  );
}

interface ActionRowProps {
  icon: GlyphName;
  label: string;
  hint: string;
  color: string;
  onPress: () => void;
  disabled: boolean;
  last?: boolean;
}

/** A row that does something when it is pressed. */
export const ActionRow = ({ icon, label, hint, color, onPress, disabled, last }: ActionRowProps) => (
  <ListRow
    leading={
      <View style={[styles.badge, { backgroundColor: withAlpha(color, 0.082) }]}>
        <Icon name={icon} size={20} color={color} />
      </View>
    }
    title={label}
    titleColor={color}
    subtitle={hint}
    accessibilityLabel={label}
    // Not `disabled`, which would take away the keyboard's focus: presses are ignored only for a moment.
    onPress={() => disabled || onPress()}
    style={disabled && styles.disabled}
    divider={!last}
  />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: row.gap,
    minHeight: row.minHeight,
    paddingVertical: row.paddingVertical,
    paddingHorizontal: row.paddingHorizontal,
  },
  value: { flex: 1 },
  badge: {
    width: 40,
    height: 40,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.5 },
});
