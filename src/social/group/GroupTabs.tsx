/*
 * Draws the strip of tabs for a private group and reports taps through `onSelect`. It keeps no
 * selection of its own, so the highlight moves only when the caller passes a new `selected`.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space } from '@/core/tokens';
import { FitText, Touchable } from '@/ui';
import type { GroupTab } from './groupPage';

/**
 * Listed in the order shown. `as const` keeps the ids and the translation keys as literal types,
 * so the compiler can check them against `GroupTab` and `t`.
 */
const TABS = [
  ['leaderboard', 'social.group.tabLeaderboard'],
  ['activity', 'social.group.tabActivity'],
  ['members', 'social.group.tabMembers'],
] as const;

/**
 * A tap on the selected tab is reported, too. Labels may shrink to 75% of their size, since each
 * has just a third of the width.
 */
export function GroupTabs({ selected, onSelect }: { selected: GroupTab; onSelect: (tab: GroupTab) => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <View role="tablist" style={[styles.strip, { backgroundColor: colors.surfaceAlt }]}>
      {TABS.map(([tab, label]) => (
        <Touchable
          key={tab}
          role="tab"
          aria-selected={tab === selected}
          haptic="selection"
          onPress={() => onSelect(tab)}
          style={[styles.tab, tab === selected && { backgroundColor: colors.accent }]}
        >
          <FitText variant="label" minScale={0.75} color={tab === selected ? 'onAccent' : 'textSecondary'}>
            {t(label)}
          </FitText>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * `flex: 1` gives the tabs equal widths whatever their labels, and `minHeight` lets them grow with
 * larger text.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', padding: space.xs, borderRadius: radius.lg },
  tab: {
    flex: 1,
    minHeight: 38,
    paddingHorizontal: space.xs,
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
