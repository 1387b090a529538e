import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space, stroke } from '@/core/tokens';
import { gridProps } from '@/platform/control';
import { FitText, Text, useTimeFormat } from '@/ui';
import { ChartEmpty } from './ChartEmpty';
import { AxisText } from './kit/axes';
import { Callout } from './kit/Callout';
import { Cell } from './kit/Cell';
import { intensityFill, intensityLevel } from './kit/intensity';
import { minutesLabel } from './kit/labels';
import { useChartWidth } from './kit/useChartWidth';

interface PunchCardProps {
  /** A list for each weekday, with the minutes of each clock hour. */
  minutes: readonly (readonly number[])[];
  peak: number;
  rowLabels: readonly string[];
  /** The clock hour of the first column. */
  startHour?: number;
}

const LABEL_WIDTH = 30;
const GAP = 1;

/** A grid of weekdays and hours. A cell's shade shows how much was studied in that hour. */
export function PunchCard({ minutes, peak, rowLabels, startHour = 0 }: PunchCardProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { formatHour } = useTimeFormat();
  const side = Math.max(6, (useChartWidth() - LABEL_WIDTH - 23 * GAP) / 24);
  const [selected, setSelected] = useState<{ row: number; hour: number } | null>(null);
  if (peak <= 0) return <ChartEmpty icon="view-grid-outline" message={t('stats.charts.noPattern')} />;

  const hours = Array.from({ length: 24 }, (_, column) => (startHour + column) % 24);
  const hourNames = Array.from({ length: 24 }, (_, hour) => formatHour(hour));
  const describe = (row: number, hour: number) =>
    t('stats.charts.punchCallout', {
      day: rowLabels[row] ?? '',
      hour: hourNames[hour] ?? '',
      duration: minutesLabel(minutes[row]?.[hour] ?? 0),
    });

  return (
    <View>
      <View {...gridProps({ right: 1, down: 24 })} style={[styles.grid, LTR]}>
        {rowLabels.map((label, row) => (
          <View key={row} style={styles.row}>
            <FitText variant="tab" color="textSecondary" minScale={0.7} style={styles.label}>
              {label}
            </FitText>
            {hours.map((hour) => {
              const isSelected = selected?.row === row && selected.hour === hour;
              const level = intensityLevel(minutes[row]?.[hour] ?? 0, peak);
              return (
                <Cell
                  key={hour}
                  label={describe(row, hour)}
                  selected={isSelected}
                  onPress={() => setSelected(isSelected ? null : { row, hour })}
                  style={[
                    styles.cell,
                    { width: side, height: side, backgroundColor: intensityFill(level, colors) },
                    isSelected
                      ? { borderWidth: stroke.thin, borderColor: colors.text }
                      : { borderColor: colors.border },
                  ]}
                />
              );
            })}
          </View>
        ))}
        <View aria-hidden style={styles.hours}>
          {[0, 6, 12, 18].map((column) => (
            <AxisText key={column} style={[styles.hour, { left: LABEL_WIDTH + column * (side + GAP) }]}>
              {formatHour(startHour + column)}
            </AxisText>
          ))}
        </View>
      </View>
      {selected && (
        <Callout>
          <Text variant="metaStrong" color="primary">
            {describe(selected.row, selected.hour)}
          </Text>
        </Callout>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { alignSelf: 'center', gap: GAP },
  row: { flexDirection: 'row', alignItems: 'center', gap: GAP },
  label: { width: LABEL_WIDTH - GAP, textAlign: 'left' },
  cell: { borderRadius: 2, borderWidth: stroke.hairline },
  hours: { height: 16, marginTop: space.xs },
  hour: { position: 'absolute' },
});
