/*
 * Draws a ring with one arc for each slice and writes the total time in the middle. The chart
 * turns durations into a start angle and a length along the ring, and each segment then animates
 * its own arc. An arc is really a full circle with a dash pattern, shifted so that only the wanted
 * length shows.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedProps } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { useTranslation } from '@/core/i18n';
import { sum } from '@/core/numbers';
import { SECOND_MS } from '@/core/time';
import { ls, space } from '@/core/tokens';
import { FitText } from '@/ui';
import { ChartEmpty } from './ChartEmpty';
import { figureProps } from './kit/axes';
import { hoursAndMinutes } from './kit/labels';
import { useGlide } from './kit/motion';
import type { SubjectLookup } from './kit/subjects';

export interface DonutSlice {
  /**
   * The React key and the key for the colour, so it must be unique within the data.
   */
  name: string;
  /** In seconds. */
  duration: number;
}

interface DonutChartProps {
  data: readonly DonutSlice[];
  lookOf: SubjectLookup;
  /** The text under the total. */
  label?: string;
}

const SIZE = 180;
const CENTRE = SIZE / 2;
const STROKE = 18;
/**
 * A stroke is centred on its path. A radius of 81 plus half the stroke, 9, just reaches the edge
 * at 90.
 */
const RADIUS = (SIZE - STROKE) / 2;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
/** The distance between two arcs. Their round ends cover 18 of it. */
const GAP = 22;
const EASING = Easing.bezier(0.4, 0, 0.2, 1);

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** Shows how the time of a day or week is divided between the subjects. */
export function DonutChart({ data, lookOf, label }: DonutChartProps) {
  const { t } = useTranslation();
  const durations = data.map(({ duration }) => duration);
  const total = sum(durations);
  // Also protects the divisions by the total below.
  if (total <= 0) return <ChartEmpty icon="chart-donut" message={t('stats.charts.noSubjectData')} />;

  // A single slice closes the ring. Otherwise each arc gives up one gap and starts half a gap
  // late, which centres it in its part. For 3600 and 1200 seconds on a circumference of about 509,
  // the lengths are about 360 and 105, and the rotations about 7.8 and 277.8 degrees. A slice
  // shorter than the gap keeps a length of 0.01 and shows as a dot.
  const gap = data.length > 1 ? GAP : 0;
  const time = hoursAndMinutes(total * SECOND_MS);
  const caption = label ?? t('stats.charts.total');
  return (
    <View {...figureProps(caption, time)} style={styles.chart}>
      <Svg aria-hidden width={SIZE} height={SIZE}>
        {data.map(({ name, duration }, index) => (
          <DonutSegment
            key={name}
            index={index}
            color={lookOf(name).color}
            rotation={360 * (sum(durations.slice(0, index)) / total + gap / 2 / CIRCUMFERENCE)}
            length={Math.max((duration / total) * CIRCUMFERENCE - gap, 0.01)}
          />
        ))}
      </Svg>
      <View style={styles.centre}>
        <FitText variant="sectionTitle" minScale={0.7}>
          {time}
        </FitText>
        <FitText
          variant="metaStrong"
          color="textSecondary"
          minScale={0.7}
          style={[styles.caption, { letterSpacing: ls(0.5) }]}
        >
          {caption}
        </FitText>
      </View>
    </View>
  );
}

interface DonutSegmentProps {
  index: number;
  color: string;
  /** In degrees from twelve o'clock. */
  rotation: number;
  length: number;
}

/**
 * Dash and space are both as long as the circumference. An offset of the full circumference hides
 * the dash, and reducing it by the length uncovers that much of the arc. A circle's path starts at
 * three o'clock, so 90 degrees are taken off to start at twelve.
 */
function DonutSegment({ index, color, rotation, length }: DonutSegmentProps) {
  const progress = useGlide(1, { delay: 300 + 100 * index, duration: 800, easing: EASING });
  // Invisible at first, because even a dash of length 0 shows its round ends.
  const dash = useAnimatedProps(() => ({
    strokeDashoffset: CIRCUMFERENCE - length * progress.get(),
    opacity: progress.get() > 0 ? 1 : 0,
  }));
  return (
    <AnimatedCircle
      cx={CENTRE}
      cy={CENTRE}
      r={RADIUS}
      fill="none"
      stroke={color}
      strokeWidth={STROKE}
      strokeLinecap="round"
      strokeDasharray={[CIRCUMFERENCE, CIRCUMFERENCE]}
      transform={`rotate(${rotation - 90} ${CENTRE} ${CENTRE})`}
      animatedProps={dash}
    />
  );
}

/**
 * The inset keeps the text clear of the stroke on all sides.
 */
const styles = StyleSheet.create({
  chart: { alignSelf: 'center', marginVertical: space.xl },
  centre: { position: 'absolute', inset: STROKE + space.sm, alignItems: 'center', justifyContent: 'center' },
  caption: { textTransform: 'uppercase', marginTop: -2 },
});
