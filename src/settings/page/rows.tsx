/*
 * Supplies the pieces of a settings card: a row with a switch, a row that leads to a picker, and a
 * hint. Both rows hand their texts on to the list row and add only what stands at its end. None of
 * them keeps state, so a switch or a shown choice changes only with the value passed in.
 */
import { StyleSheet, View } from 'react-native';
import { dirIcon } from '@/core/direction';
import { row, space } from '@/core/tokens';
import { AppSwitch, Icon, ListRow, Text } from '@/ui';

interface RowProps {
  title: string;
  subtitle?: string;
  divider?: boolean;
}

/**
 * The title also names the switch for screen readers, as the switch has no text of its own.
 */
export const SwitchRow = ({
  value,
  onChange,
  ...texts
}: RowProps & { value: boolean; onChange: (on: boolean) => void }) => (
  <ListRow
    {...texts}
    dividerInset="row"
    trailing={<AppSwitch value={value} onValueChange={onChange} accessibilityLabel={texts.title} />}
  />
);

/** Shows the present choice and opens its picker. */
export const PickerRow = ({ value, ...rest }: RowProps & { value: string; onPress: () => void }) => (
  <ListRow
    {...rest}
    dividerInset="row"
    trailing={
      <View style={styles.choice}>
        <Text variant="bodyStrong" color="accent" style={styles.value}>
          {value}
        </Text>
        <Icon name={dirIcon('chevron-right')} size={22} color="textTertiary" />
      </View>
    }
  />
);

/** A line of explanation at the foot of a card of rows. */
export const RowsHint = ({ children }: { children: string }) => (
  <Text variant="meta" color="textSecondary" style={styles.hint}>
    {children}
  </Text>
);

/**
 * The choice takes at most 55% of the width and its text may shrink within that, which leaves room
 * for the title and the chevron beside a long value.
 */
const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', gap: space.xs, maxWidth: '55%' },
  value: { flexShrink: 1 },
  hint: { paddingHorizontal: row.paddingHorizontal, paddingBottom: space.md },
});
