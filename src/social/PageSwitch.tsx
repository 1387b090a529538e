/*
 * Draws the two tabs above the pager, with a pill behind the current one. A press only reports the
 * page through `onPick`; the pill doesn't move until the pager scrolls and changes `progress`.
 * Pill and label colours are animated styles that read this shared value, so they follow a finger
 * without a render per frame. What screen readers are told comes from `selected` instead, which
 * changes later in a swipe.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { MAX_FONT_SCALE, radius, space, useText } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { Touchable } from '@/ui';
import { type FriendsPage, PAGES } from './pages';

/**
 * Needs an entry for each page in `PAGES`, because the tabs look their text up by page.
 */
const LABELS = { groups: 'social.friends.groups', leaderboard: 'social.group.tabLeaderboard' } as const;

interface PageSwitchProps {
  selected: FriendsPage;
  /**
   * The pager's scroll position, which the pill and the labels follow: 0 on the left page, 1 on the right
   * one.
   */
  progress: SharedValue<number>;
  /**
   * Also called for the page that is already selected.
   */
  onPick: (page: FriendsPage) => void;
}

export function PageSwitch({ selected, progress, onPick }: PageSwitchProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { paddingHorizontal } = useContentPadding();
  // Half the row's width, which is the distance between the tabs. It is 0 until the row is laid
  // out, which keeps the pill at the left edge. The division by 2 and the pill's width of 50% both
  // rely on there being two pages.
  const [segment, setSegment] = useState(0);
  // In a row 300 wide a segment is 150, so halfway through a swipe, at 0.5, the pill has moved by
  // 75. The offset is positive to the right, hence the row is kept left-to-right in all languages.
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: progress.get() * segment }] }));
  return (
    <View style={[styles.track, { marginHorizontal: paddingHorizontal, backgroundColor: colors.surfaceAlt }]}>
      <View
        role="tablist"
        style={[styles.row, LTR]}
        onLayout={({ nativeEvent }) => setSegment(nativeEvent.layout.width / 2)}
      >
        <Animated.View style={[styles.pill, { backgroundColor: colors.accent }, slide]} />
        {PAGES.map((page, index) => (
          <Touchable
            key={page}
            role="tab"
            aria-selected={page === selected}
            haptic="selection"
            onPress={() => onPick(page)}
            style={styles.segment}
          >
            <Label text={t(LABELS[page])} index={index} progress={progress} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * The colour depends on how far the pill is from this label: 0 is fully covered, 1 is a whole tab
 * away. At a `progress` of 0.25 the left label has a distance of 0.25 and the right one 0.75, so
 * the two fade in opposite directions.
 */
function Label({ text, index, progress }: { text: string; index: number; progress: SharedValue<number> }) {
  const { colors } = useTheme();
  const { label } = useText();
  const { onAccent, textSecondary } = colors;
  const fade = useAnimatedStyle(() => ({
    color: interpolateColor(Math.abs(progress.get() - index), [0, 1], [onAccent, textSecondary]),
  }));
  return (
    <Animated.Text numberOfLines={1} maxFontSizeMultiplier={MAX_FONT_SCALE} style={[label, fade]}>
      {text}
    </Animated.Text>
  );
}

const styles = StyleSheet.create({
  track: { marginTop: space.md, marginBottom: space.xs, padding: space.xs, borderRadius: radius.lg },
  row: { flexDirection: 'row' },
  pill: { position: 'absolute', top: 0, bottom: 0, width: '50%', borderRadius: radius.md },
  segment: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 38,
    paddingHorizontal: space.sm,
    borderRadius: radius.md,
  },
});
