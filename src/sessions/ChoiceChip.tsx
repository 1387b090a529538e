import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTheme } from '@/core/theme';
import { chip, space } from '@/core/tokens';
import { Text, Touchable } from '@/ui';

interface ChoiceChipProps {
  label: string;
  isOn: boolean;
  /** The colours of the chip and of its label while it is on. */
  fill: string;
  ink: string;
  onPress: () => void;
  accessibilityHint?: string;
  /** An icon before the label. */
  children?: ReactNode;
}

/** A chip for one of several subjects to choose from. */
export function ChoiceChip({
  label,
  isOn,
  fill,
  ink,
  onPress,
  accessibilityHint,
  children,
}: ChoiceChipProps) {
  const { colors } = useTheme();
  return (
    <Touchable
      aria-selected={isOn}
      accessibilityHint={accessibilityHint}
      hitSlop={5}
      haptic="selection"
      onPress={onPress}
      style={[
        styles.chip,
        isOn
          ? { backgroundColor: fill, borderColor: fill }
          : { backgroundColor: colors.surface, borderColor: colors.border },
      ]}
    >
      {children}
      <Text variant="buttonSm" color={isOn ? ink : 'textSecondary'} numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: { ...chip.action, maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: space.xs + 2 },
  label: { flexShrink: 1 },
});
