/*
 * Offers the given colours as round swatches, followed by one for a custom colour. It keeps no
 * state: the choice comes in as `selected`, and a tap only calls back. The last swatch never
 * reports a colour itself but calls `onCustomPress`, even when a custom colour is already chosen.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { contrastOn } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { APP_COLORS } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { Icon, Text, Touchable } from '@/ui';
import { isCustomColor } from '@/utils/subjectColors';

/**
 * Half of this is also the extra touch area around each swatch, so neighbouring areas meet without
 * overlapping: 5 and 5 fill the gap of 10.
 */
const GAP = 10;
/**
 * Fills the custom swatch as long as no custom colour is chosen. Unlike a full hue scale, it
 * doesn't return to red at the end.
 */
export const RAINBOW = ['#FF0000', '#FFFF00', '#00FF00', '#00FFFF', '#0000FF', '#FF00FF'] as const;

interface SubjectColorPickerProps {
  /**
   * Each colour is used as a key, so none may occur twice.
   */
  options: readonly string[];
  /** '' for none. */
  selected: string;
  onSelect: (color: string) => void;
  /** Called when the user wants to mix a colour. */
  onCustomPress: () => void;
}

/** A row of colours from which the user chooses one for a subject. */
export function SubjectColorPicker({ options, selected, onSelect, onCustomPress }: SubjectColorPickerProps) {
  const { t } = useTranslation();
  const custom = isCustomColor(selected);
  // Gives the swatch its spoken label: the translated name if the colour is the `primary` of an
  // app colour, otherwise the colour's own text.
  const nameOf = (color: string) => {
    const known = APP_COLORS.find(({ primary }) => primary === color);
    return known ? t(`settings.appearance.accents.${known.name}`) : color;
  };
  return (
    <View style={styles.block}>
      <Text variant="label" color="textSecondary">
        {t('settings.shared.chooseSubjectColor')}
      </Text>
      <View style={styles.row}>
        {options.map((color) => (
          <Swatch
            key={color}
            label={nameOf(color)}
            color={color}
            selected={color.toLowerCase() === selected.toLowerCase()}
            onPress={() => onSelect(color)}
          />
        ))}
        <Swatch
          label={t('settings.shared.customColor')}
          color={custom ? selected : undefined}
          selected={custom}
          onPress={onCustomPress}
        >
          <LinearGradient colors={RAINBOW} start={[0, 0]} end={[1, 0]} style={[styles.fill, styles.centred]}>
            <Icon name="eyedropper-variant" size={12} color="#FFFFFF" />
          </LinearGradient>
        </Swatch>
      </View>
    </View>
  );
}

interface SwatchProps {
  label: string;
  color?: string;
  selected: boolean;
  onPress: () => void;
  /** Shown if there is no colour. */
  children?: ReactNode;
}

/**
 * With a colour, `children` is ignored and a check mark shows only when selected. The `selected`
 * style has to come last in the list, because it replaces the border that `swatch` sets.
 */
const Swatch = ({ label, color, selected, onPress, children }: SwatchProps) => (
  <Touchable
    aria-label={label}
    aria-selected={selected}
    hitSlop={GAP / 2}
    onPress={onPress}
    style={[styles.swatch, styles.centred, { backgroundColor: color }, selected && styles.selected]}
  >
    {color ? selected && <Icon name="check" size={14} color={contrastOn(color)} /> : children}
  </Touchable>
);

const styles = StyleSheet.create({
  block: { gap: space.sm, marginBottom: space.lg },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  fill: { alignSelf: 'stretch', flex: 1, borderRadius: radius.pill },
  centred: { alignItems: 'center', justifyContent: 'center' },
  swatch: {
    width: 28,
    height: 28,
    borderRadius: 14,
    borderWidth: stroke.thin,
    borderColor: 'rgba(0,0,0,0.1)',
  },
  selected: {
    borderWidth: stroke.thick,
    borderColor: '#FFFFFF',
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.3,
    shadowRadius: 2,
    elevation: 3,
  },
});
