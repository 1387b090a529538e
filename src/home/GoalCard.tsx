/*
 * Turns the store's goal hours, rest-day flag and studied total into one of three looks: a rest
 * day, a goal that is met, or one still open. The look decides the title, the progress text, the
 * border colour and which of two bars is drawn. The whole card is a single touch target that
 * reports to onPress.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { goalFraction, isRestDayToday, todaysGoalHours } from '@/timer/selectors';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { FitText, Icon, Text, Touchable } from '@/ui';
import { formatDurationShort } from '@/utils/format';
import { useHomeMetrics } from './useHomeMetrics';

/**
 * Replaces the usual colour of the border, the title and the bar together once the goal is met.
 */
const GOLD = '#EAB308';
const REST_SEGMENTS = 24;

/** Shows the progress of today's goal. Hidden during a run, so it doesn't include the running time. */
export function GoalCard({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { cardPad, cardRadius, cardGap, cardMarginBottom } = useHomeMetrics();
  const hours = useStudyTimer(todaysGoalHours);
  const isRest = useStudyTimer(isRestDayToday);
  // The text and the fraction below both go by this total, so they can't disagree.
  const studied = useStudyTimer((state) => state.todayTotal);
  const fraction = useStudyTimer((state) => goalFraction(state, state.todayTotal));
  // A rest day is excluded whatever its fraction, so it never turns gold.
  const isMet = fraction >= 1 && !isRest;
  // A rest day with nothing studied leaves the text out, while a study day shows it even at zero.
  // The accessibility hint gets the text either way.
  const hasProgress = !isRest || studied > 0;
  const duration = formatDurationShort(studied);
  const progress = isRest
    ? t('home.goal.logged', { duration })
    : t('home.goal.progress', { duration, hours });
  return (
    <Touchable
      dim={0.85}
      aria-label={t('home.menu.setDailyGoal')}
      accessibilityHint={progress}
      haptic="selection"
      onPress={onPress}
      style={{
        padding: cardPad,
        gap: cardGap,
        marginBottom: cardMarginBottom,
        borderRadius: cardRadius,
        borderWidth: stroke.thin,
        borderColor: isMet ? GOLD : colors.accentBorder,
        backgroundColor: colors.card,
      }}
    >
      <View style={styles.line}>
        <FitText
          variant="sectionLabel"
          color={isMet ? GOLD : 'textSecondary'}
          numberOfLines={2}
          minScale={0.8}
          style={styles.title}
        >
          {t(isRest ? 'home.goal.restDayTitle' : isMet ? 'home.goal.completedTitle' : 'home.goal.title')}
        </FitText>
        {hasProgress && (
          <Text variant="metaStrong" numberOfLines={1}>
            {progress}
          </Text>
        )}
        <Icon name="pencil-outline" size={13} color="textSecondary" />
      </View>
      {isRest ? <RestBar /> : <GoalBar fraction={fraction} color={isMet ? GOLD : colors.accent} />}
    </Touchable>
  );
}

/**
 * The fill is a share of the track's width, and the track clips it to its round ends. A fraction
 * of 0.456 draws 45.6% and prints 46. The fraction isn't limited here, so its range is up to the
 * caller.
 */
function GoalBar({ fraction, color }: { fraction: number; color: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { barHeight: height } = useHomeMetrics();
  return (
    <View style={[styles.line, styles.barLine]}>
      <View style={[styles.bar, { height, backgroundColor: colors.border }]}>
        <View style={[styles.bar, { height, width: `${fraction * 100}%`, backgroundColor: color }]} />
      </View>
      <View style={styles.percent}>
        <Text variant="metaStrong" color={color}>
          {t('home.goal.percent', { percent: Math.round(fraction * 100) })}
        </Text>
      </View>
    </View>
  );
}

/**
 * The segments have the colour of an empty track and carry no text, so the row is made one
 * accessible image with its own label.
 */
function RestBar() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { barHeight: height } = useHomeMetrics();
  return (
    <View accessible role="img" aria-label={t('home.goal.restDayA11y')} style={[styles.rest, styles.barLine]}>
      {Array.from({ length: REST_SEGMENTS }, (_, index) => (
        <View key={index} style={[styles.bar, { height, backgroundColor: colors.border }]} />
      ))}
    </View>
  );
}

/**
 * `bar` serves the track, the fill and the rest segments: its flex gives the track the room beside
 * the percentage and divides the rest row evenly. `barLine` gives both kinds of bar the same
 * minimum height. `percent` has a minimum width, so the track keeps its length while the digits
 * change.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flex: 1 },
  barLine: { minHeight: 18 },
  bar: { flex: 1, borderRadius: radius.pill, overflow: 'hidden' },
  percent: { minWidth: 42, alignItems: 'flex-end' },
  rest: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
