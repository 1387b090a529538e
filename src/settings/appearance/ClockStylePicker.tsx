/*
 * Shows clock styles as two columns of live previews and saves the tapped one. Folded, the grid
 * holds a few styles, always with the current one among them; the button below switches to the
 * full list and back. The picker works out the tile width itself, and each tile passes it on to
 * its preview.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ensureContrast } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { isDarkTheme, useTheme } from '@/core/theme';
import { card, radius, space, stroke } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { ClockPreview } from '@/faces/ClockPreview';
import { CLOCK_STYLES, type ClockStyle, clockCanvas, clockStyleFor } from '@/faces/clockStyles';
import { useWindowSize } from '@/platform/windowSize';
import { useSave } from '@/timer/saving';
import { useSetting } from '@/timer/useSetting';
import { Icon, Text, Touchable } from '@/ui';

/**
 * An even number, so that the folded grid fills its two columns.
 */
const FEW = 4;

/** Returns the first few styles. If the current one isn't among them, it replaces the last. */
function fewStyles(current: ClockStyle) {
  const first = CLOCK_STYLES.slice(0, FEW);
  // If the sixth style is current, the result is styles 1, 2, 3 and 6. The length stays the same,
  // so the folded grid keeps its height.
  return first.includes(current) ? first : [...first.slice(0, -1), current];
}

export function ClockStylePicker() {
  const { t } = useTranslation();
  const save = useSave();
  // An entry of `CLOCK_STYLES` is expected here, since `fewStyles` and the selection mark compare
  // by identity.
  const current = clockStyleFor(useSetting('clock_style'));
  const [expanded, setExpanded] = useState(false);
  // The window's width without the padding of the page and of the surrounding card, on both sides.
  const inner = useWindowSize().width - 2 * (useContentPadding().paddingHorizontal + card.padding);
  // Two tiles and one gap share the row. The card's two borders also take space, one border's
  // width from each tile. With 326 inside, a gap of 12 and a border of 1, a tile gets 157 - 1 =
  // 156. Rounding down matters: tiles even slightly too wide would wrap into one column.
  const width = Math.floor((inner - space.md) / 2) - card.borderWidth;
  const all = { count: CLOCK_STYLES.length };
  return (
    <>
      <View style={styles.grid}>
        {(expanded ? CLOCK_STYLES : fewStyles(current)).map((clock) => (
          <ClockTile
            key={clock.id}
            clock={clock}
            width={width}
            selected={clock === current}
            onPress={() => save({ clock_style: clock.id })}
          />
        ))}
      </View>
      <Touchable
        aria-expanded={expanded}
        aria-label={
          expanded ? t('settings.appearance.showFewerA11y') : t('settings.appearance.viewAllA11y', all)
        }
        hitSlop={space.sm}
        onPress={() => setExpanded(!expanded)}
        style={styles.more}
      >
        <Text variant="buttonSm" color="accent">
          {expanded ? t('settings.appearance.showLess') : t('settings.appearance.viewAll', all)}
        </Text>
        <Icon name={expanded ? 'chevron-up' : 'chevron-down'} size={18} color="accent" />
      </Touchable>
    </>
  );
}

/**
 * `width` sizes both the tile and the clock face in it.
 */
interface ClockTileProps {
  clock: ClockStyle;
  width: number;
  selected: boolean;
  onPress: () => void;
}

/**
 * Only the selected tile's preview moves; the others are held still.
 */
function ClockTile({ clock, width, selected, onPress }: ClockTileProps) {
  const { t } = useTranslation();
  const { theme, colors } = useTheme();
  // The tile's background depends on the clock style and can differ from the app's own. The
  // label's colour is therefore adjusted against this canvas, to a contrast of at least 3, and not
  // against the theme's background.
  const canvas = clockCanvas(clock, colors.background, isDarkTheme(theme));
  // Drawn by an overlay that ignores touches, so presses still reach the tile beneath.
  const frame = selected
    ? { borderWidth: stroke.thick, borderColor: colors.accent }
    : { borderWidth: stroke.thin, borderColor: colors.border };
  return (
    <Touchable
      aria-label={t('settings.appearance.clockA11y', { name: clock.label })}
      aria-selected={selected}
      onPress={onPress}
      style={[styles.tile, { width, backgroundColor: canvas }]}
    >
      <ClockPreview clock={clock} width={width} accent={colors.accent} still={!selected} />
      <Text
        variant="buttonSm"
        color={ensureContrast(selected ? colors.accent : colors.textSecondary, canvas, 3)}
        numberOfLines={1}
        style={styles.label}
      >
        {clock.label}
      </Text>
      {/* The border lies over the clock face, so that a thicker one moves nothing. */}
      <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.tile, frame]} />
    </Touchable>
  );
}

/**
 * `tile` is used twice: on the tile, where it clips the clock face to the rounded corners, and on
 * the overlay, whose border must follow the same curve.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: space.md },
  tile: { borderRadius: radius.md, overflow: 'hidden' },
  label: { padding: space.sm, textAlign: 'center' },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    marginTop: space.md,
    paddingVertical: space.xs,
  },
});
