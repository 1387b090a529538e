import { type GlyphName, Icon, Touchable } from '@/ui';

interface PeriodPickerButtonProps {
  icon: GlyphName;
  onPress: () => void;
  accessibilityLabel: string;
}

/** The button next to a period's title, which opens its picker. */
export const PeriodPickerButton = ({ icon, onPress, accessibilityLabel }: PeriodPickerButtonProps) => (
  <Touchable onPress={onPress} hitSlop={12} aria-label={accessibilityLabel}>
    <Icon name={icon} size={22} color="primary" />
  </Touchable>
);
