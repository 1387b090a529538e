/*
 * Draws a labelled choice whose look follows from `selected`. It keeps no state, so the parent has
 * to pass the new selection after `onPress`.
 */
import { StyleSheet } from 'react-native';
import { useTheme } from '@/core/theme';
import { chip, space } from '@/core/tokens';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface ChipProps {
  label: string;
  selected?: boolean;
  onPress: () => void;
}

/** One of a few choices that stand side by side. */
export function Chip({ label, selected = false, onPress }: ChipProps) {
  const { colors } = useTheme();
  // `1F` is appended as alpha, 31/255 or about 12 %, so the accent must be a six-digit hex colour.
  return (
    <Touchable
      onPress={onPress}
      aria-selected={selected}
      hitSlop={5}
      style={[
        styles.chip,
        selected
          ? { borderColor: colors.accent, backgroundColor: `${colors.accent}1F` }
          : { borderColor: colors.border, backgroundColor: 'transparent' },
      ]}
    >
      <Text variant="buttonSm" color={selected ? 'accent' : 'text'}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: { ...chip.action, flexDirection: 'row', alignItems: 'center', gap: space.xs + 2 },
});
