/*
 * Lists the clock styles in a dropdown, with a small preview tile in front of each label. The
 * component keeps no choice of its own: `choose` saves the id, and the chosen clock comes in
 * through `look`. The room below the anchor sets the menu's height, which in turn decides which
 * tiles are drawn at once. The rest follow a frame later, so that they don't hold up the opening.
 */
import { startTransition, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEvents, track } from '@/core/analytics';
import { useTranslation } from '@/core/i18n';
import { isDarkTheme, useTheme } from '@/core/theme';
import { layout, radius, space, stroke } from '@/core/tokens';
import { ClockPreview, useClockEdges } from '@/faces/ClockPreview';
import { CLOCK_STYLES, type ClockStyle, type ClockStyleId, clockCanvas } from '@/faces/clockStyles';
import { useWindowSize } from '@/platform/windowSize';
import { useSave } from '@/timer/saving';
import { type DropdownAnchor, DropdownMenu } from '@/ui';
import type { FocusLook } from './useFocusLook';

const TILE_WIDTH = 76;
/** How much higher a menu row is than its tile. */
const ROW_PADDING = 16;

interface ClockStyleMenuProps {
  look: FocusLook;
  anchor: DropdownAnchor;
  onUse: () => void;
  onClose: () => void;
}

/** A menu of all clocks, with previews. It stays open after a choice, so that the student can try others. */
export function ClockStyleMenu({
  look: { clock: chosen, accent },
  anchor,
  onUse,
  onClose,
}: ClockStyleMenuProps) {
  const { t } = useTranslation();
  const save = useSave();
  const { longEdge, shortEdge } = useClockEdges();
  const spaceBelow = useWindowSize().height - (anchor.y + anchor.height + space.xs) - layout.gutter;
  // Takes the room below the anchor, but at most half the long edge, and at least 160 even where
  // there is less room. With a long edge of 800, 300 below gives 300, and 100 below gives 160.
  const maxHeight = Math.max(160, Math.min(spaceBelow, longEdge / 2));
  // Keeps the proportions of the clock's edges: for 800 by 400, a tile 76 wide is 38 high.
  const tileHeight = Math.round((TILE_WIDTH * shortEdge) / longEdge);
  // Rounds up and adds one to spare. With tiles of 38 a row takes 54, so a menu of 300 draws 6 + 1
  // = 7 tiles at once.
  const tilesInView = Math.ceil(maxHeight / (tileHeight + ROW_PADDING)) + 1;

  function choose(id: ClockStyleId) {
    // A tap on the clock already chosen counts as use too, but it is not tracked as a change.
    onUse();
    if (id !== chosen.id) {
      track(AnalyticsEvents.clockStyleChanged, {
        style: id,
        previous_style: chosen.id,
        source: 'focus_mode',
      });
    }
    void save({ clock_style: id });
  }

  // `still` compares objects, not ids, so `look.clock` must be the very entry of `CLOCK_STYLES`.
  // With a copy, the chosen clock's preview would stand still as well.
  const options = CLOCK_STYLES.map((clock, place) => ({
    value: clock.id,
    label: clock.label,
    leading: (
      <Tile
        clock={clock}
        height={tileHeight}
        accent={accent}
        still={clock !== chosen}
        inView={place < tilesInView}
      />
    ),
  }));
  return (
    <DropdownMenu
      accessibilityLabel={t('focus.clockStyle')}
      anchor={anchor}
      value={chosen.id}
      options={options}
      minWidth={250}
      maxHeight={maxHeight}
      onSelect={choose}
      onClose={onClose}
    />
  );
}

interface TileProps {
  clock: ClockStyle;
  height: number;
  accent: string;
  still: boolean;
  /** Whether the tile is visible when the menu opens. Others are drawn only after the menu's first frame. */
  inView: boolean;
}

function Tile({ clock, height, accent, still, inView }: TileProps) {
  const { theme, colors } = useTheme();
  const [isDrawn, setDrawn] = useState(inView);
  useEffect(() => {
    // The transition lets React interrupt this drawing for more urgent updates. For a tile drawn
    // from the start, setting true again changes nothing. The cleanup cancels the frame if the
    // menu closes before it comes.
    const frame = requestAnimationFrame(() => startTransition(() => setDrawn(true)));
    return () => cancelAnimationFrame(frame);
  }, []);
  const backgroundColor = clockCanvas(clock, colors.background, isDarkTheme(theme));
  return (
    <View style={[styles.tile, { height, backgroundColor, borderColor: colors.border }]}>
      {isDrawn && <ClockPreview clock={clock} width={TILE_WIDTH} accent={accent} still={still} />}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: TILE_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.chip,
    borderWidth: stroke.thin,
  },
});
