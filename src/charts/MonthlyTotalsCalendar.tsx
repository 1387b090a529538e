import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { clamp, sum } from '@/core/numbers';
import { useTheme } from '@/core/theme';
import { font, radius, stroke, typeface } from '@/core/tokens';
import { FitText, Icon, Text } from '@/ui';
import { formatDurationShort } from '@/utils/format';
import { IntensityLegend } from './kit/axes';
import { peakIndex } from './kit/geometry';
import { inkOn, intensityFill, intensityLevel } from './kit/intensity';
import { hoursToMs, narrowDuration } from './kit/labels';
import { isStudied, type MonthCalendarProps, MonthGrid } from './kit/MonthGrid';

/** A month calendar that shows how long was studied on each day. */
export function MonthlyTotalsCalendar(calendar: MonthCalendarProps) {
  const { t } = useTranslation();
  const hours = calendar.data.map(({ totalHours }) => totalHours);
  const best = peakIndex(hours);
  const total = sum(hours);
  return (
    <MonthGrid
      {...calendar}
      renderDay={({ date, totalHours }, index, side) => (
        <DayTile
          day={index + 1}
          side={side}
          hours={totalHours}
          level={isStudied(totalHours) ? intensityLevel(totalHours, hours[best] ?? 0) : 0}
          isBest={index === best}
          isSelected={date === calendar.selectedDate}
        />
      )}
      caption={(month) =>
        isStudied(total)
          ? t('stats.charts.monthTotal', { month, duration: formatDurationShort(hoursToMs(total)) })
          : month
      }
      legend={
        <IntensityLegend
          from={t('stats.charts.less')}
          to={t('stats.charts.more')}
          levels={[1, 2, 3, 4]}
          swatch={styles.swatch}
        />
      }
    />
  );
}

interface DayTileProps {
  day: number;
  side: number;
  hours: number;
  level: number;
  isBest: boolean;
  isSelected: boolean;
}

function DayTile({ day, side, hours, level, isBest, isSelected }: DayTileProps) {
  const { colors } = useTheme();
  const fill = level > 0 ? intensityFill(level, colors) : undefined;
  const ink = fill ? inkOn(fill, colors) : colors.textTertiary;
  const isWide = side > 40;
  return (
    <View
      style={[
        styles.tile,
        { width: side, height: clamp(side, 38, 64), backgroundColor: fill },
        isSelected && { borderWidth: stroke.thin, borderColor: colors.primary },
      ]}
    >
      {fill && isBest && <Icon name="star" size={7} color="warning" style={styles.star} />}
      <Text variant="buttonSm" color={ink} style={{ fontSize: isWide ? 13 : 11, lineHeight: 16 }}>
        {day}
      </Text>
      {fill && (
        <FitText
          variant="tab"
          color={ink}
          minScale={0.8}
          style={[styles.time, { fontSize: isWide ? 10 : 9 }]}
        >
          {narrowDuration(hoursToMs(hours))}
        </FitText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  swatch: { borderRadius: 2 },
  tile: {
    borderRadius: radius.sm,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    gap: 1,
  },
  star: { position: 'absolute', top: 2, right: 2 },
  time: { ...typeface(font.semibold), letterSpacing: 0, opacity: 0.9 },
});
