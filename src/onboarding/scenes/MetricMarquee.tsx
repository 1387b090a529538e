/*
 * Scrolls a list of example statistics through a card of fixed height. The rows are built once and
 * rendered twice, and the keyframes move both copies by the height of one, so the row height, the
 * number of entries and the distance must agree. Gradients over the first and last row's height
 * let the rows fade in and out at the edges.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { FitText, Icon, Text, useLoop, useReduceMotion } from '@/ui';

/**
 * Each id is part of two translation keys, for the label and the value, and is also the React key.
 * The length of the list sets both distance and duration, so a new entry lengthens the loop but
 * keeps its speed.
 */
const ONBOARDING_METRICS = [
  ['currentStreak', 'fire'],
  ['timeFocused', 'clock-outline'],
  ['bestDay', 'trophy'],
  ['momentum', 'trending-up'],
  ['longestSession', 'timer-outline'],
  ['goldenHours', 'weather-sunny'],
  ['topSubject', 'bookshelf'],
  ['focusPunchCard', 'view-grid-outline'],
  ['activeDays', 'calendar-check'],
  ['sessionDepth', 'chart-bar'],
  ['personalRecords', 'medal'],
  ['subjectDeepDive', 'book-open-variant'],
  ['peakHour', 'star'],
  ['activityCalendar', 'calendar-heart'],
  ['weeklyProgress', 'trophy-outline'],
  ['subjectEvolution', 'auto-fix'],
  ['goalsHit', 'check-decagram'],
  ['dailyAverage', 'chart-line'],
  ['averageSession', 'chart-timeline-variant'],
  ['achievementsEarned', 'star-four-points'],
] as const;

/**
 * The time per row. Twenty rows take 28 seconds, and with rows of 60 they travel 1200.
 */
const ROW_MS = 1400;

/**
 * Moves two copies of the rows up by the height of one copy. At the end, the second copy is where the first
 * one began, so the animation restarts without a jump.
 */
const travel = (rowH: number) =>
  ({
    animationName: {
      from: { transform: [{ translateY: 0 }] },
      to: { transform: [{ translateY: -ONBOARDING_METRICS.length * rowH }] },
    },
    animationDuration: ONBOARDING_METRICS.length * ROW_MS,
    animationTimingFunction: 'linear',
  }) as const;

interface MetricMarqueeProps {
  /**
   * At most the height of one copy, or empty space would show below the second copy near the end
   * of a loop.
   */
  height: number;
  /**
   * Must be the full height of a row. A gap between the rows would make the real copy taller than
   * the distance travelled, and the restart would jump.
   */
  rowH: number;
  inset: number;
  accent: string;
}

/** Sample statistics that move upwards without end. */
export function MetricMarquee({ height, rowH, inset, accent }: MetricMarqueeProps) {
  const { t } = useTranslation();
  const { card, divider } = useTheme().colors;
  // With reduced motion the keyframes are left out and the list rests at its first rows.
  const reduceMotion = useReduceMotion();
  // The card's own colour at zero opacity. Plain transparent is a transparent black, which can
  // turn the middle of a gradient grey.
  const clear = withAlpha(card, 0);
  const tile = Math.round(rowH * 0.62);

  const rows = ONBOARDING_METRICS.map(([id, icon]) => (
    <View key={id} style={[styles.row, { height: rowH }]}>
      <View style={[styles.tile, { width: tile, height: tile, backgroundColor: withAlpha(accent, 0.12) }]}>
        <Icon name={icon} size={Math.round(tile * 0.55)} color={accent} />
      </View>
      <View style={[styles.texts, { borderColor: divider }]}>
        <FitText variant="bodySmStrong" minScale={0.8}>
          {t(`onboarding.metrics.${id}.label`)}
        </FitText>
        <Text color="textSecondary" numberOfLines={1}>
          {t(`onboarding.metrics.${id}.value`)}
        </Text>
      </View>
    </View>
  ));

  // The second copy is hidden from screen readers, which would otherwise read each statistic
  // twice. The gradients come after the list so that they lie above it.
  return (
    <View
      pointerEvents="none"
      style={[styles.card, { height, marginHorizontal: inset, backgroundColor: card }]}
    >
      <Animated.View style={[useLoop(), !reduceMotion && travel(rowH)]}>
        <View>{rows}</View>
        <View aria-hidden>{rows}</View>
      </Animated.View>
      <LinearGradient colors={[card, clear]} style={[styles.fade, { top: 0, height: rowH }]} />
      <LinearGradient colors={[clear, card]} style={[styles.fade, { bottom: 0, height: rowH }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: radius.card, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md, paddingStart: space.lg },
  tile: { borderRadius: radius.md, alignItems: 'center', justifyContent: 'center' },
  texts: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingEnd: space.lg,
    borderBottomWidth: stroke.thin,
  },
  fade: { position: 'absolute', start: 0, end: 0 },
});
