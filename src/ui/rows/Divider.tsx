import { View } from 'react-native';
import { useTheme } from '@/core/theme';
import { layout, row, stroke } from '@/core/tokens';

export type DividerInset = 'row' | 'text' | 'full';

interface DividerProps {
  /** Where the line starts: with a row's content, with its text beside an icon, or at the edge. */
  inset?: DividerInset;
  /** A margin above and below. */
  spacing?: number;
  onElevated?: boolean;
  thickness?: number;
}

const INSETS: Record<DividerInset, number> = { row: layout.gutter, text: row.textInset, full: 0 };

/** The thin line between rows. */
export function Divider({ inset = 'row', spacing, onElevated, thickness }: DividerProps) {
  const { colors } = useTheme();
  return (
    <View
      style={{
        height: thickness ?? stroke.hairline,
        marginStart: INSETS[inset],
        marginVertical: spacing,
        backgroundColor: onElevated ? colors.dividerElevated : colors.divider,
      }}
    />
  );
}
