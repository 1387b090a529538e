import { use } from 'react';
import { View } from 'react-native';
import { useTheme } from '@/core/theme';
import { layout, row, stroke } from '@/core/tokens';
import { OverlayContext } from '../overlays/overlays';

export type DividerInset = 'row' | 'text' | 'full' | number;

interface DividerProps {
  /**
   * Where the line starts: at a row's content, at its text after an icon, at its text after a picture of the
   * given width, or at the edge.
   */
  inset?: DividerInset;
  /** A margin above and below. */
  spacing?: number;
  /** Set this on a raised card. Dialogs and sheets count as raised by themselves. */
  onElevated?: boolean;
  thickness?: number;
}

const INSETS = { row: layout.gutter, text: row.textInset, full: 0 };

/** The thin line between rows. */
export function Divider({ inset = 'row', spacing, onElevated, thickness }: DividerProps) {
  const { colors } = useTheme();
  const isOverPage = use(OverlayContext).level !== 'page';
  return (
    <View
      style={{
        height: thickness ?? stroke.hairline,
        marginStart: typeof inset === 'number' ? row.paddingHorizontal + inset + row.gap : INSETS[inset],
        marginVertical: spacing,
        backgroundColor: onElevated || isOverPage ? colors.dividerElevated : colors.divider,
      }}
    />
  );
}
