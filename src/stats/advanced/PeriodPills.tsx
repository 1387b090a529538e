/*
 * Draws the row of pills that select the kind of period. The parent owns the selection: a tap only
 * calls `onSelect`, and the colours change when `selected` comes back. The bar has its own
 * background because it sticks to the top of the page while the cards scroll beneath it.
 */
import { StyleSheet, View } from 'react-native';
import { type PlainTextKey, useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { chip, space, stroke } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { ChipScroller, Text, Touchable } from '@/ui';
import type { PeriodKind } from '@/utils/periods';

/**
 * The order here is the order on screen. The position is also what `ChipScroller` gets as `shown`;
 * a kind missing from the list would have no pill and give -1.
 */
const PILLS: readonly [PeriodKind, PlainTextKey][] = [
  ['day', 'stats.advanced.pillDay'],
  ['week', 'stats.advanced.pillWeek'],
  ['month', 'stats.advanced.pillMonth'],
  ['last7', 'stats.advanced.pillLast7'],
  ['last30', 'stats.advanced.pillLast30'],
  ['last90', 'stats.advanced.pillLast90'],
  ['all', 'stats.advanced.pillAll'],
  ['custom', 'stats.advanced.pillCustom'],
];

export function PeriodPills({
  selected,
  onSelect,
}: {
  selected: PeriodKind;
  /**
   * Also called when the selected pill is tapped again, which is how the tab can reopen the picker
   * of that kind.
   */
  onSelect: (kind: PeriodKind) => void;
}) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { paddingHorizontal } = useContentPadding();
  return (
    <View style={[styles.bar, { backgroundColor: colors.background, borderColor: colors.border }]}>
      <ChipScroller shown={PILLS.findIndex(([kind]) => kind === selected)} inset={paddingHorizontal}>
        {PILLS.map(([kind, label]) => (
          <Touchable
            key={kind}
            aria-selected={kind === selected}
            haptic="selection"
            onPress={() => onSelect(kind)}
            style={[
              chip.action,
              kind === selected
                ? { backgroundColor: colors.accent, borderColor: colors.accent }
                : { backgroundColor: colors.card, borderColor: colors.border },
            ]}
          >
            <Text variant="buttonSm" color={kind === selected ? 'onAccent' : 'textSecondary'}>
              {t(label)}
            </Text>
          </Touchable>
        ))}
      </ChipScroller>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingVertical: space.sm, borderBottomWidth: stroke.thin },
});
