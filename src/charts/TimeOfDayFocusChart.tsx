import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { clamp, sum } from '@/core/numbers';
import { useTheme } from '@/core/theme';
import { space, useText } from '@/core/tokens';
import { FitText, Icon, Ruler, Text, useTimeFormat } from '@/ui';
import { ChartEmpty } from './ChartEmpty';
import { AxisText } from './kit/axes';
import { Bar } from './kit/Bar';
import { hoursLabel } from './kit/labels';
import { TIME_OF_DAY_BANDS } from './kit/timeOfDay';

const BAND_WIDTH = 120;
const ICON_SIZE = 16;
const ICON_GAP = 6;
const LABEL_WIDTH = BAND_WIDTH - ICON_SIZE - ICON_GAP;

/** Shows how the time is divided over the day. `data` has the hours of each of `TIME_OF_DAY_BANDS`. */
export function TimeOfDayFocusChart({ data }: { data: readonly number[] }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { formatHour } = useTimeFormat();
  const { buttonSm } = useText();
  const [widest, setWidest] = useState(0);
  // All labels get the size at which the widest one fits.
  const fontSize = buttonSm.fontSize * clamp(LABEL_WIDTH / widest, 0.7, 1);
  const total = sum(data);
  if (total === 0)
    return <ChartEmpty icon="clock-time-four-outline" message={t('stats.charts.noPeakTime')} />;

  return (
    <View style={[styles.chart, LTR]}>
      <Ruler onMeasure={setWidest}>
        {TIME_OF_DAY_BANDS.map(({ id }) => (
          <Text key={id} variant="buttonSm">
            {t(`stats.timeOfDay.${id}`)}
          </Text>
        ))}
      </Ruler>
      {TIME_OF_DAY_BANDS.map(({ id, from, to, icon }, index) => (
        <View key={id} accessible style={styles.row}>
          <View style={styles.band}>
            <View style={styles.name}>
              <Icon name={icon} size={ICON_SIZE} color="primary" />
              <Text variant="buttonSm" numberOfLines={1} style={[styles.label, { fontSize }]}>
                {t(`stats.timeOfDay.${id}`)}
              </Text>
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
  band: { width: BAND_WIDTH, gap: 2 },
  name: { flexDirection: 'row', alignItems: 'center', gap: ICON_GAP },
  label: { flexShrink: 1 },
  value: { width: 45, textAlign: 'right' },
});
