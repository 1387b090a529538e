/*
 * Lets the user set a countdown's length on a dial or with preset chips, and shows when such a run
 * would end. Both controls get the same `minutes`, `onChange` and BOUNDS, so a choice in one shows
 * in the other and neither can allow a length that the other doesn't.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { MINUTE_MS } from '@/core/time';
import { space } from '@/core/tokens';
import { useWindowSize } from '@/platform/windowSize';
import { ClockDialPicker, DurationPresetChips, Icon, RichText, Text, useTimeFormat } from '@/ui';

/**
 * In minutes; each has to lie within BOUNDS.
 */
const DURATION_PRESETS = [15, 30, 45, 60, 90, 180];
/**
 * Eight hours.
 */
export const MAX_COUNTDOWN_MINUTES = 480;
const BOUNDS = { minMinutes: 1, maxMinutes: MAX_COUNTDOWN_MINUTES };
/** On a smaller dial, the knob would also cover the numbers next to its own. */
const SMALLEST_DIAL = 190;

interface CountdownSetupProps {
  /**
   * Owned by the parent. The finish time is worked out from it at each render, as now plus the
   * minutes: 90 adds 5,400,000 ms.
   */
  minutes: number;
  onChange: (minutes: number) => void;
}

export function CountdownSetup({ minutes, onChange }: CountdownSetupProps) {
  const { t, richText } = useTranslation();
  const { formatTime } = useTimeFormat();
  // The dial takes 34% of the height, held between SMALLEST_DIAL and 300, but never more than the
  // width less 72. A window of 360 × 800 gives min(288, 272) = 272; a height of 500 gives 170,
  // raised to 190. The width has the last word, so a very narrow window can go below
  // SMALLEST_DIAL.
  const { width, height } = useWindowSize();
  return (
    <>
      <ClockDialPicker
        {...BOUNDS}
        minutes={minutes}
        onChange={onChange}
        size={Math.round(Math.min(width - 72, clamp(height * 0.34, SMALLEST_DIAL, 300)))}
      />
      <View style={styles.finish}>
        <Icon name="clock-outline" size={14} color="textSecondary" />
        <RichText
          variant="meta"
          color="textSecondary"
          pieces={richText('timer.finishesAt', { time: formatTime(Date.now() + minutes * MINUTE_MS) })}
          marked={{ variant: 'metaStrong', color: 'text' }}
        />
      </View>
      <Text variant="sectionLabel" color="textSecondary" style={styles.label}>
        {t('timer.quickPick')}
      </Text>
      <DurationPresetChips {...BOUNDS} minutes={minutes} onChange={onChange} presets={DURATION_PRESETS} />
    </>
  );
}

const styles = StyleSheet.create({
  finish: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: space.xs,
    marginTop: space.sm,
  },
  label: { marginTop: space.lg, marginBottom: space.md },
});
