/*
 * Offers the app's accent colours as bubbles, plus a row for a custom colour mixed in a sheet. The
 * stored colour decides what is marked: a match in `APP_COLORS` marks that bubble, and no match
 * marks the custom row. Bubbles and sheet both save through `choose`, and the marks then follow
 * from the stored setting.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEvents, track } from '@/core/analytics';
import { contrastOn } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { APP_COLORS, accentFor, isDarkTheme, useTheme } from '@/core/theme';
import { radius, space } from '@/core/tokens';
import { ColorPickerSheet } from '@/subjects/ColorPickerSheet';
import { RAINBOW } from '@/subjects/SubjectColorPicker';
import { useSave } from '@/timer/saving';
import { useSetting } from '@/timer/useSetting';
import { Icon, Text, Touchable } from '@/ui';
import { settingsStyles } from '../page/settingsStyles';

/**
 * Fifteen colours in three rows of five: the second row takes positions 5 to 9. The slices keep
 * the same objects, so an entry can be compared with `chosen` by identity. A sixteenth colour
 * would need another row here.
 */
const ROWS = [0, 5, 10].map((first) => APP_COLORS.slice(first, first + 5));

export function AccentPicker() {
  const { t } = useTranslation();
  const { theme, colors } = useTheme();
  const save = useSave();
  // In capitals, like the other side of the comparison below, so that '#ff8800' and '#FF8800'
  // count as the same colour. Where this text is shown, a left-to-right mark before it keeps the
  // '#' in front in right-to-left languages.
  const stored = useSetting('primary_color').toUpperCase();
  const [mixing, setMixing] = useState(false);

  // Undefined for a custom colour. The custom row then shows the accent itself with a check mark
  // in place of the rainbow.
  const chosen = APP_COLORS.find(({ primary }) => primary.toUpperCase() === stored);
  const ring = { borderColor: isDarkTheme(theme) ? '#FFFFFF' : '#000000' };

  // Receives the plain `primary` of a bubble, not the shade that `accentFor` draws for the current
  // theme. That way the stored colour can be found in the list again under another theme.
  async function choose(color: string, custom?: { is_custom: true }) {
    // `custom` is undefined for a bubble, and spreading undefined adds nothing to the event.
    if (await save({ primary_color: color })) track(AnalyticsEvents.accentColorChanged, { color, ...custom });
  }

  return (
    <View style={styles.grid}>
      {ROWS.map((entries, index) => (
        <View key={index} style={styles.row}>
          {entries.map((entry) => (
            <Touchable
              key={entry.name}
              aria-label={t(`settings.appearance.accents.${entry.name}`)}
              aria-selected={entry === chosen}
              onPress={() => choose(entry.primary)}
              style={[
                settingsStyles.accentBubble,
                { backgroundColor: accentFor(entry.primary, theme) },
                entry === chosen && ring,
              ]}
            >
              {entry === chosen && <Icon name="check" size={18} color="#FFFFFF" />}
            </Touchable>
          ))}
        </View>
      ))}
      <Touchable
        aria-label={t('settings.appearance.customAccentA11y')}
        accessibilityHint={chosen ? undefined : stored}
        aria-selected={!chosen}
        onPress={() => setMixing(true)}
        style={styles.custom}
      >
        {chosen ? (
          <LinearGradient colors={RAINBOW} start={[0, 0]} end={[1, 0]} style={styles.swatch}>
            <Icon name="eyedropper-variant" size={16} color="#FFFFFF" />
          </LinearGradient>
        ) : (
          <View style={[styles.swatch, ring, { borderWidth: 3, backgroundColor: colors.accent }]}>
            <Icon name="check" size={18} color={contrastOn(colors.accent)} />
          </View>
        )}
        <View style={styles.texts}>
          <Text variant="bodySmStrong">{t('settings.appearance.customColor')}</Text>
          <Text variant="meta" color="textSecondary">
            {chosen ? t('settings.appearance.pickAny') : `\u200E${stored}`}
          </Text>
        </View>
      </Touchable>
      <ColorPickerSheet
        visible={mixing}
        initial={stored}
        title={t('settings.appearance.customAccentTitle')}
        onClose={() => setMixing(false)}
        onPick={(color) => {
          // The sheet closes at once and doesn't wait for the save.
          setMixing(false);
          void choose(color, { is_custom: true });
        }}
      />
    </View>
  );
}

/**
 * The gap between rows equals the gap within a row, so the bubbles form an even grid.
 */
const styles = StyleSheet.create({
  grid: { gap: 10 },
  row: { flexDirection: 'row', gap: 10 },
  custom: { flexDirection: 'row', alignItems: 'center', gap: space.md, marginTop: space.xs },
  swatch: { width: 68, height: 36, borderRadius: radius.md, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
});
