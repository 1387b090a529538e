/*
 * Lays out the presets as chips and reports the pressed one, limited to the allowed range, through
 * `onChange`. Which chip is filled follows from comparing each preset with the parent's `minutes`;
 * the chips keep no state.
 */
import { StyleSheet, View } from 'react-native';
import { whiteOn } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { useTheme } from '@/core/theme';
import { radius, shadow, space, stroke } from '@/core/tokens';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface DurationPresetChipsProps {
  minutes: number;
  onChange: (minutes: number) => void;
  presets: readonly number[];
  minMinutes: number;
  maxMinutes: number;
}

/** Durations to choose with one tap, three to a row. */
export function DurationPresetChips(props: DurationPresetChipsProps) {
  const { minutes, onChange, presets, minMinutes, maxMinutes } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Without this, the empty row would still take up its bottom margin.
  if (presets.length === 0) return null;
  const selectedStyle = {
    backgroundColor: colors.accent,
    borderColor: colors.accent,
    ...shadow.accent(colors.accent),
    shadowOffset: { width: 0, height: 3 },
    shadowRadius: 6,
    elevation: 4,
  };
  return (
    <View style={styles.chips}>
      {presets.map((preset) => {
        // Needs an exact match: with a maximum of 90, pressing 120 reports 90, which doesn't
        // select the 120 chip.
        const selected = preset === minutes;
        // The preset is the key, so `presets` must not repeat a value. From 60 up, the label is in
        // hours, and 90 gives 1.5.
        return (
          <Touchable
            key={preset}
            aria-selected={selected}
            haptic="selection"
            onPress={() => onChange(clamp(preset, minMinutes, maxMinutes))}
            style={[
              styles.chip,
              selected ? selectedStyle : { backgroundColor: colors.surface, borderColor: colors.border },
            ]}
          >
            <Text variant="buttonSm" color={selected ? whiteOn(colors.accent) : 'textSecondary'}>
              {preset < 60 ? t('timer.duration.m', { m: preset }) : t('timer.duration.h', { h: preset / 60 })}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Three chips take 94.5 % of a row and leave 5.5 % for the two gaps between them, so a fourth
 * wraps.
 */
const styles = StyleSheet.create({
  chips: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: space.sm,
    marginBottom: 18,
  },
  chip: {
    width: '31.5%',
    alignItems: 'center',
    paddingVertical: 11,
    borderRadius: radius.pill,
    borderWidth: stroke.thin,
  },
});
