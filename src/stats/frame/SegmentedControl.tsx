/*
 * Draws the row of tabs that switches between the statistics pages. The component holds no
 * selection of its own: a press reports the tab, and the highlight moves once the parent passes it
 * back as `activeTab`. One list of names supplies the type, the order, the text keys and the
 * highlight's position.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { useColumnWidth } from '@/charts/kit/useChartWidth';
import { rtlSign } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { layout, radius, space } from '@/core/tokens';
import { FitText, Touchable } from '@/ui';

/**
 * The order is the order on screen. Each name also needs a text under `misc.segments`.
 */
export const STATS_TABS = ['daily', 'weekly', 'monthly', 'advanced'] as const;
export type StatsTab = (typeof STATS_TABS)[number];

interface SegmentedControlProps {
  activeTab: StatsTab;
  onTabChange: (tab: StatsTab) => void;
}

const SLIDE = { duration: 180, easing: Easing.out(Easing.cubic) };

/** The four tabs, with a highlight that slides to the active one. */
export function SegmentedControl({ activeTab, onTabChange }: SegmentedControlProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const width = useColumnWidth();
  // The highlight is placed inside the padding, so the padding on both sides is taken off before
  // the width is shared out.
  const segment = (width - 2 * space.xs) / STATS_TABS.length;
  // Animates the tab's index and not the offset, so that a new width moves the highlight at once.
  const index = STATS_TABS.indexOf(activeTab) * rtlSign();
  // For 'monthly' this moves towards 2, and the highlight ends two segments from the start.
  // `translateX` is not mirrored in right-to-left layouts, unlike `start`, hence the sign in the
  // index.
  const place = useDerivedValue(() => withTiming(index, SLIDE));
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: place.get() * segment }] }));
  return (
    <View role="tablist" style={[styles.control, { width, backgroundColor: colors.surfaceAlt }]}>
      <Animated.View style={[styles.indicator, { width: segment, backgroundColor: colors.accent }, slide]} />
      {STATS_TABS.map((tab) => (
        <Touchable
          key={tab}
          role="tab"
          aria-selected={tab === activeTab}
          hitSlop={HIT_SLOP}
          onPress={() => onTabChange(tab)}
          style={styles.tab}
        >
          <FitText
            variant="buttonSm"
            color={tab === activeTab ? 'onAccent' : 'textSecondary'}
            minScale={0.75}
          >
            {t(`misc.segments.${tab}`)}
          </FitText>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Adds 8 to a tab's minimum height of 36, so at least 44 can be touched. There is no slop at the
 * sides, where the neighbouring tabs are.
 */
const HIT_SLOP = { top: 4, bottom: 4 };

const styles = StyleSheet.create({
  control: {
    flexDirection: 'row',
    alignSelf: 'center',
    marginTop: layout.headerGap,
    padding: space.xs,
    borderRadius: radius.lg,
  },
  indicator: {
    position: 'absolute',
    top: space.xs,
    bottom: space.xs,
    start: space.xs,
    borderRadius: radius.md,
  },
  tab: {
    flex: 1,
    minHeight: 36,
    paddingVertical: space.sm,
    paddingHorizontal: 2,
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
