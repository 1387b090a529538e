import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { LTR } from '@/core/direction';
import { layout } from '../shapes/layout';
import { groupsOf, numberOf, pairsOf } from './clock';

// Cells are keyed by their place and given plain values, so a tick redraws only those whose digit has changed.

interface GroupRowProps {
  groups: readonly string[];
  colon: ReactNode;
  gap?: number;
  group: (digits: string) => ReactNode;
}

/** Groups with colons between them, from left to right even in a right-to-left layout. */
export const GroupRow = ({ groups, colon, gap, group }: GroupRowProps) => (
  <View style={[LTR, layout.row, { gap }]}>
    {groups.map((digits, place) => (
      <Fragment key={place}>
        {place > 0 && colon}
        {group(digits)}
      </Fragment>
    ))}
  </View>
);

interface CellsProps {
  digits: number[];
  gap: number;
  cell: (digit: number) => ReactNode;
}

const Cells = ({ digits, gap, cell }: CellsProps) => (
  <View style={[layout.row, { gap }]}>
    {digits.map((digit, place) => (
      <Fragment key={place}>{cell(digit)}</Fragment>
    ))}
  </View>
);

interface CellRowProps {
  time?: string;
  gap: number;
  /** The gap between the cells of a group. By default the same as `gap`. */
  cellGap?: number;
  cell: (digit: number) => ReactNode;
}

/** A cell for each digit, with colons between the groups. The hours are left out while they are zero. */
export const DigitRow = ({ time, colon, gap, cellGap = gap, cell }: CellRowProps & { colon: ReactNode }) => (
  <GroupRow
    groups={groupsOf(time)}
    colon={colon}
    gap={gap}
    group={(digits) => <Cells digits={[...digits].map(numberOf)} gap={cellGap} cell={cell} />}
  />
);

/** A cell for each digit, in pairs and without colons; always with the hours. */
export const PairRow = ({ time, gap, cellGap = gap, cell }: CellRowProps) => (
  <View style={[LTR, layout.row, { gap }]}>
    {pairsOf(time).map((digits, place) => (
      <Cells key={place} digits={digits} gap={cellGap} cell={cell} />
    ))}
  </View>
);
