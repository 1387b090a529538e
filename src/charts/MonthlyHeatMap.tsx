import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { font, space, typeface } from '@/core/tokens';
import { Icon, Text } from '@/ui';
import { parseYmd } from '@/utils/dayKeys';
import { goalLookup, isRestDay } from '@/utils/goal';
import { AxisText, IntensityLegend } from './kit/axes';
import { peakIndex } from './kit/geometry';
import { goalLevel, inkOn, intensityFill, restFill } from './kit/intensity';
import { type MonthCalendarProps, MonthGrid } from './kit/MonthGrid';

interface MonthlyHeatMapProps extends MonthCalendarProps {
  /** The daily goal in hours, and the settings that vary it by weekday. */
  goal: number;
  goalByDay?: string | null;
  studyDays?: string | null;
}

/** A month calendar in which each day has a ring that fills towards its goal. */
export function MonthlyHeatMap({ goal, goalByDay, studyDays, ...calendar }: MonthlyHeatMapProps) {
  const { t } = useTranslation();
  const goalOf = goalLookup(goal, goalByDay);
  const best = peakIndex(calendar.data.map(({ totalHours }) => totalHours));
  return (
    <MonthGrid
      {...calendar}
      renderDay={({ date, totalHours }, index, side) => (
        <DayRing
          day={index + 1}
          side={side}
          share={totalHours / (goalOf(date) || 1)}
          isRest={isRestDay(studyDays, parseYmd(date))}
          isBest={index === best}
          isSelected={date === calendar.selectedDate}
        />
      )}
      legend={
        <View aria-hidden style={styles.legend}>
          <AxisText>{t('stats.charts.goalReached')}</AxisText>
          <IntensityLegend from="0%" to="100%" swatch={styles.swatch} />
        </View>
      }
    />
  );
}

interface DayRingProps {
  day: number;
  side: number;
  /** The part of the day's goal that was studied. May be more than 1. */
  share: number;
  isRest: boolean;
  isBest: boolean;
  isSelected: boolean;
}

function DayRing({ day, side, share, isRest, isBest, isSelected }: DayRingProps) {
  const { colors } = useTheme();
  const fill = share === 0 && isRest ? restFill(colors) : intensityFill(goalLevel(share), colors);
  const centre = side / 2;
  const circle = { cx: centre, cy: centre, fill: 'none' } as const;
  const ring = { ...circle, r: (side - 6) / 2, strokeWidth: 2 };
  const length = 2 * Math.PI * ring.r;
  const disc = side - 11;
  return (
    <View>
      <Svg aria-hidden width={side} height={side}>
        {isSelected && <Circle {...circle} r={(side - 1.5) / 2} stroke={colors.primary} strokeWidth={1.5} />}
        <Circle {...ring} stroke={colors.divider} />
        {share > 0 && (
          <Circle
            {...ring}
            stroke={colors.primary}
            strokeLinecap="round"
            strokeDasharray={[length, length]}
            strokeDashoffset={length * (1 - Math.min(1, share))}
            transform={`rotate(-90 ${centre} ${centre})`}
          />
        )}
        <Circle {...circle} r={disc / 2} fill={fill} />
      </Svg>
      <View style={styles.disc}>
        {isBest && <Icon name="star" size={6} color="warning" style={styles.star} />}
        <Text
          variant="tab"
          color={inkOn(fill, colors)}
          style={[styles.number, { fontSize: disc > 28 ? 10 : 9 }, isBest && styles.underStar]}
        >
          {day}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  swatch: { width: 12, height: 12, borderRadius: 6 },
  disc: { position: 'absolute', inset: 5.5, alignItems: 'center', justifyContent: 'center' },
  star: { position: 'absolute', top: 2 },
  number: typeface(font.semibold),
  underStar: { top: 5 },
});
