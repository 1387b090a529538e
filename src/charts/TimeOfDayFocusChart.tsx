import { StyleSheet, View } from 'react-native';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { sum } from '@/core/numbers';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { FitText, Icon, useTimeFormat } from '@/ui';
import { ChartEmpty } from './ChartEmpty';
import { AxisText } from './kit/axes';
import { Bar } from './kit/Bar';
import { hoursLabel } from './kit/labels';
import { TIME_OF_DAY_BANDS } from './kit/timeOfDay';

/** How the time divides over the day: the hours of each of `TIME_OF_DAY_BANDS`. */
export function TimeOfDayFocusChart({ data }: { data: readonly number[] }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { formatHour } = useTimeFormat();
  const total = sum(data);
  if (total === 0)
    return <ChartEmpty icon="clock-time-four-outline" message={t('stats.charts.noPeakTime')} />;

  return (
    <View style={[styles.chart, LTR]}>
      {TIME_OF_DAY_BANDS.map(({ id, from, to, icon }, index) => (
        <View key={id} accessible style={styles.row}>
          <View style={styles.band}>
            <View style={styles.name}>
              <Icon name={icon} size={16} color="primary" />
              <FitText variant="buttonSm" minScale={0.7} style={styles.label}>
                {t(`stats.timeOfDay.${id}`)}
              </FitText>
            </View>
            <AxisText>{t('time.timeRange', { start: formatHour(from), end: formatHour(to) })}</AxisText>
          </View>
          <Bar
            share={(data[index] ?? 0) / total}
            height={10}
            fill={{ backgroundColor: colors.primary }}
            delay={index * 100}
            duration={800}
          />
          <FitText variant="buttonSm" minScale={0.7} style={styles.value}>
            {hoursLabel(data[index] ?? 0)}
          </FitText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { gap: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  band: { width: 120, gap: 2 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flexShrink: 1 },
  value: { width: 45, textAlign: 'right' },
});
