/*
 * Draws a menu card over the screen while `visible` is true. The portal hands the card to the
 * overlay host, which renders it inside that overlay's own context, and the back handler and the
 * fade read their state there. When `visible` turns false the portal unmounts, but the host keeps
 * the card for the fade time so that it can disappear smoothly. Pressing an item closes the menu
 * first and runs the item's action later.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, shadow, space, stroke } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { NAV_HEADER_HEIGHT } from '../AppHeader';
import type { GlyphName } from '../Icon';
import { Divider } from '../rows/Divider';
import { ListRow } from '../rows/ListRow';
import { Backdrop } from './Backdrop';
import { DialogFrame } from './DialogFrame';
import { OverlayPortal } from './OverlayPortal';
import { useBack } from './useBack';
import { useOverlayFade } from './useOverlayFade';

/**
 * Used for the portal's removal delay as well as the fade itself. If the delay were shorter, the
 * card would vanish before it had faded out.
 */
const FADE_MS = 150;
/** An item's action waits this long, until the menu has disappeared. */
const ACT_AFTER_MS = 220;

export interface HeaderMenuItem {
  icon: GlyphName;
  /**
   * Also serves as the React key, so two items of one menu must not share a label.
   */
  label: string;
  subtitle?: string;
  destructive?: boolean;
  /** Draws a line above the item. */
  startsGroup?: boolean;
  onPress: () => void;
}

interface HeaderMenuProps {
  visible: boolean;
  /**
   * False entries are dropped before rendering, so a caller can write `condition && item` in the
   * list.
   */
  items: readonly (HeaderMenuItem | false)[];
  onClose: () => void;
  /** The distance from the header's lower edge to the menu. */
  gap?: number;
  /** Shown above the items. */
  children?: ReactNode;
}

/** A menu that opens below the end of the app header. */
export const HeaderMenu = ({ visible, ...rest }: HeaderMenuProps) =>
  visible && (
    <OverlayPortal level="dialog" fadeMs={FADE_MS}>
      <Menu {...rest} />
    </OverlayPortal>
  );

/**
 * Separate from `HeaderMenu` because its hooks need the overlay's context. Called outside the
 * portal, they would read the page's context and never see `leaving`.
 */
function Menu({ items, onClose, gap = -space.xs, children }: Omit<HeaderMenuProps, 'visible'>) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // A negative gap, such as the default, moves the card up over the header's lower edge.
  const top = useSafeAreaInsets().top + NAV_HEADER_HEIGHT + gap;
  const end = useContentPadding().paddingHorizontal;
  const fade = useOverlayFade(FADE_MS);
  useBack(onClose);
  const look = { top, end, backgroundColor: colors.elevated, borderColor: colors.border };
  return (
    <Animated.View style={[StyleSheet.absoluteFill, fade]}>
      <Backdrop onPress={onClose} label={t('misc.closeMenu')} />
      <DialogFrame label={t('home.moreOptions')} style={[styles.card, shadow.overlay, look]}>
        {children}
        {items
          .filter((item) => item !== false)
          .map(({ label, startsGroup, onPress, ...row }) => (
            <Fragment key={label}>
              {startsGroup && <Divider inset="full" spacing={space.xs} thickness={stroke.thin} />}
              <ListRow
                {...row}
                dense
                iconBare
                iconColor="primary"
                title={label}
                titleLines={2}
                trailing={null}
                haptic="selection"
                onPress={() => {
                  onClose();
                  // Counted from the press, this fires 220 - 150 = 70 ms after the fade's nominal
                  // end. The timer isn't cancelled when the menu unmounts, so the action still
                  // runs.
                  setTimeout(onPress, ACT_AFTER_MS);
                }}
              />
            </Fragment>
          ))}
      </DialogFrame>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    minWidth: 232,
    maxWidth: 300,
    paddingVertical: space.xs,
    borderRadius: radius.card,
    borderWidth: stroke.thin,
    overflow: 'hidden',
  },
});
