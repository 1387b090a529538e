/*
 * Switches between two ways to set one duration: preset chips above a card with the current value,
 * or the dial with a button below it. The parent owns `minutes`, and both ways report a change at
 * once through the same `onChange`, so the button only closes the dial and has nothing to confirm.
 * `exact` holds which of the two is shown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { dirIcon } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { font, radius, size, space, typeface } from '@/core/tokens';
import { formatMinutes } from '@/utils/format';
import { Button } from '../Button';
import { Card } from '../Card';
import { selectionAsync } from '../haptics';
import { Icon } from '../Icon';
import { Revealed } from '../PageScroller';
import { Text } from '../Text';
import { ClockDialPicker } from './ClockDialPicker';
import { DurationPresetChips } from './DurationPresetChips';

interface DurationPickerProps {
  minutes: number;
  onChange: (minutes: number) => void;
  presets: readonly number[];
  minMinutes: number;
  maxMinutes: number;
}

/** Offers common durations, and a card that opens the dial for an exact one. */
export function DurationPicker({ presets, ...value }: DurationPickerProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Local, so the picker starts with the presets whenever it is mounted.
  const [exact, setExact] = useState(false);

  // Plays the haptic for both directions, which is why the button that closes the dial has its own
  // switched off.
  function show(dial: boolean) {
    selectionAsync();
    setExact(dial);
  }

  // The dial is unmounted when it closes, so it opens with the hour hand again the next time.
  if (exact)
    return (
      <Revealed style={styles.dial}>
        <ClockDialPicker {...value} />
        <Button full haptic={false} label={t('common.done')} onPress={() => show(false)} />
      </Revealed>
    );
  // The card shows `minutes` even when it matches none of the presets, as after setting 37 on the
  // dial.
  return (
    <View>
      <DurationPresetChips {...value} presets={presets} />
      <Card
        onPress={() => show(true)}
        accessibilityLabel={t('timer.setExactDuration')}
        accessibilityHint={formatMinutes(value.minutes)}
        style={styles.card}
      >
        <View style={[styles.tile, { backgroundColor: withAlpha(colors.accent, 0.08) }]}>
          <Icon name="clock-outline" size={22} color="accent" />
        </View>
        <View style={styles.texts}>
          <Text variant="statMd" style={styles.value}>
            {formatMinutes(value.minutes)}
          </Text>
          <Text variant="caption" color="textSecondary" style={styles.hint}>
            {t('timer.tapToSetExactly')}
          </Text>
        </View>
        <Icon name={dirIcon('chevron-right')} size={22} color="textSecondary" />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  dial: { gap: space.sm },
  card: { flexDirection: 'row', alignItems: 'center', gap: space.md, borderRadius: 18 },
  tile: {
    width: 48,
    height: 48,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1 },
  value: typeface(font.extrabold),
  hint: { ...typeface(font.semibold), fontSize: size.xs },
});
