/*
 * Lets the user pick one emoji from a grid that starts with a few rows and can unfold the rest.
 * The measured width determines the columns and tile sizes, and these determine how many choices
 * go into the first part. The choice itself belongs to the parent, which gets each press through
 * `onChoose` and passes the result back as `chosen`; only the width and the folding are kept here.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { rtlSign } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { Emoji } from '@/groups/Avatar';
import { gridProps } from '@/platform/control';
import { Fold, Icon, Text, Touchable } from '@/ui';
import { GAP, gridLayout, splitChoices } from './emojiLayout';

interface EmojiGridProps {
  label: string;
  /**
   * Must have no duplicates, because each emoji is also its tile's React key.
   */
  choices: readonly string[];
  /**
   * May be an emoji that isn't among the choices. It is then put in front of them.
   */
  chosen: string | null;
  onChoose: (emoji: string) => void;
  /**
   * Makes the tiles round and the emoji slightly smaller, and changes the label of the button that
   * unfolds the list.
   */
  round?: boolean;
  /** Renders an additional choice, which comes first and is two cells wide. */
  leading?: (size: { width?: number; height: number }) => ReactNode;
}

/** Two rows of emoji to choose from. A button below them unfolds the whole list. */
export function EmojiGrid({ label, choices, chosen, onChoose, round = false, leading }: EmojiGridProps) {
  const { t } = useTranslation();
  const [width, setWidth] = useState(0);
  const [expanded, setExpanded] = useState(false);
  // While the width is 0, `cell` and `leadingWidth` are undefined and the tile has a provisional
  // size. A width of 320 gives 5 columns, cells of 57.6, tiles capped at 56, and 10 emoji at
  // first, or 8 beside a leading choice.
  const { columns, cell, tile, leadingWidth, count } = gridLayout(width, leading !== undefined);
  // With a count of 10, a chosen emoji in 15th place takes the 10th slot while folded, and returns
  // to its own place when unfolded. It is in both lists until then, which is fine for the keys as
  // the lists have separate parents.
  const { first, rest } = splitChoices(choices, chosen, count, expanded);

  // The outer view is as wide as the column and centres the tile, which can be narrower because
  // its size is capped.
  const toTile = (emoji: string) => (
    <View key={emoji} style={[styles.cell, { width: cell }]}>
      <Choice
        selected={emoji === chosen}
        onPress={() => onChoose(emoji)}
        style={{ width: tile, height: tile, borderRadius: round ? radius.pill : radius.md }}
      >
        <Emoji emoji={emoji} size={Math.round(tile * (round ? 0.48 : 0.5))} />
      </Choice>
    </View>
  );

  return (
    <View>
      <View
        {...gridProps({ right: rtlSign(), down: columns })}
        role="radiogroup"
        aria-label={label}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <View style={styles.rows}>
          {leading?.({ width: leadingWidth, height: tile })}
          {first.map(toTile)}
        </View>
        <Fold open={expanded} duration={220}>
          <View style={[styles.rows, styles.rest]}>{rest.map(toTile)}</View>
        </Fold>
      </View>
      <Touchable
        aria-expanded={expanded}
        hitSlop={8}
        onPress={() => setExpanded(!expanded)}
        style={styles.toggle}
      >
        <Text variant="buttonSm" color="primary">
          {t(
            expanded
              ? 'settings.appearance.showLess'
              : round
                ? 'social.privacy.pictureViewAll'
                : 'social.create.viewAll',
          )}
        </Text>
        <Icon name={expanded ? 'chevron-up' : 'chevron-down'} size={18} color="primary" />
      </Touchable>
    </View>
  );
}

interface ChoiceProps {
  selected: boolean;
  onPress: () => void;
  style: ViewStyle;
  children: ReactNode;
}

/**
 * One radio button of the group. It is exported so that a choice outside the plain emoji tiles can
 * look and behave the same.
 */
export function Choice({ selected, onPress, style, children }: ChoiceProps) {
  const { colors } = useTheme();
  // The border appears only when selected. It is drawn inside a tile of fixed size, so selecting
  // one doesn't shift its neighbours.
  const look = selected
    ? { backgroundColor: colors.accentWash, borderColor: colors.accent, borderWidth: stroke.thick }
    : { backgroundColor: colors.surfaceAlt };
  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      haptic="selection"
      onPress={onPress}
      style={[styles.choice, look, style]}
    >
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  rest: { paddingTop: GAP },
  cell: { alignItems: 'center' },
  choice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.xs + 2 },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: space.xs,
    marginTop: space.sm,
    paddingVertical: space.xs,
  },
});
