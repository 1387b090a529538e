import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Line } from 'react-native-svg';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { FitText, Text } from '@/ui';
import { roundTo } from '@/utils/format';
import { formatGoal } from '@/utils/goal';
import { figureProps } from './kit/axes';
import { shareOf } from './kit/geometry';
import { hoursLabel } from './kit/labels';

interface MonthlyGoalGaugeProps {
  /** In hours, like `goal` and `expected`. */
  value: number;
  goal: number;
  /** The part of the goal that is due by today. */
  expected?: number;
}

const WIDTH = 214;
const HEIGHT = 186;
const CENTRE = WIDTH / 2;
const RADIUS = 98;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
const ARC = 0.75 * CIRCUMFERENCE;
const ON_PACE_HOURS = 0.25;

/** Returns the rotation to a share of the arc, which runs clockwise from the lower left over the top. */
const turnedTo = (share: number) => `rotate(${135 + 270 * share} ${CENTRE} ${CENTRE})`;

const RING = {
  cx: CENTRE,
  cy: CENTRE,
  r: RADIUS,
  fill: 'none',
  strokeWidth: 14,
  strokeLinecap: 'round',
  transform: turnedTo(0),
} as const;

/** Shows the month's hours as a part of its goal, with a mark for the hours that are due by today. */
export function MonthlyGoalGauge({ value, goal, expected = goal }: MonthlyGoalGaugeProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const share = shareOf(value, goal);
  const hasPace = goal > 0 && expected < goal;
  const percent = `${roundTo(share * 100)}%`;
  const ofGoal = t('stats.charts.ofGoal', { actual: hoursLabel(value), goal: formatGoal(goal) });

  return (
    <View style={styles.gauge}>
      <View {...figureProps(percent, ofGoal)}>
        <Svg aria-hidden width={WIDTH} height={HEIGHT}>
          <Circle {...RING} stroke={colors.border} opacity={0.5} strokeDasharray={[ARC, CIRCUMFERENCE]} />
          {share > 0 && (
            <Circle {...RING} stroke={colors.primary} strokeDasharray={[ARC * share, CIRCUMFERENCE]} />
          )}
          {hasPace && (
            <Line
              x1={CENTRE + RADIUS - 8}
              x2={CENTRE + RADIUS + 8}
              y1={CENTRE}
              y2={CENTRE}
              stroke={colors.text}
              strokeWidth={2}
              strokeLinecap="round"
              transform={turnedTo(expected / goal)}
            />
          )}
        </Svg>
        <View style={styles.centre}>
          <Text variant="statLg">{percent}</Text>
          <FitText variant="metaStrong" color="textSecondary" minScale={0.7}>
            {ofGoal}
          </FitText>
        </View>
      </View>
      {hasPace && <Pace lead={roundTo(value - expected, 6)} />}
    </View>
  );
}

function Pace({ lead }: { lead: number }) {
  const { t } = useTranslation();
  const duration = formatGoal(Math.abs(lead));
  const [text, color] =
    Math.abs(lead) < ON_PACE_HOURS
      ? [t('stats.charts.onPace'), 'textSecondary']
      : lead > 0
        ? [t('stats.charts.ahead', { duration }), 'success']
        : [t('stats.charts.behind', { duration }), 'warning'];
  return (
    <Text variant="metaStrong" color={color}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  gauge: { alignItems: 'center', gap: space.md },
  centre: {
    position: 'absolute',
    width: WIDTH,
    height: WIDTH,
    paddingHorizontal: space.xxl,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
  },
});
