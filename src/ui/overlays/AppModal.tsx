import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { modal, radius, shadow, space, stroke } from '@/core/tokens';
import { useWindowSize } from '@/platform/windowSize';
import { type GlyphName, Icon } from '../Icon';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { type Color, useColor } from '../useColor';
import { Backdrop } from './Backdrop';
import { DialogBody } from './DialogBody';
import { DialogFrame, DialogTitle } from './DialogFrame';
import { OverlayPortal } from './OverlayPortal';
import { useBack } from './useBack';
import { useKeyboardLift } from './useKeyboardLift';
import { useOverlayFade } from './useOverlayFade';

/** How long a screen waits after closing a dialog or sheet before it shows something new. */
export const MODAL_DISMISS_MS = 350;
const FADE_MS = 150;
const SPRING = { damping: 15, stiffness: 160, mass: 0.9 };

export interface AppModalProps {
  visible: boolean;
  /** An alarm is shown over all other dialogs, even those that open later. */
  level?: 'dialog' | 'alarm';
  /** Shows the dialog over every page, not only over the one where it opened. */
  everywhere?: boolean;
  /** Called when the backdrop or back button is pressed. The parent decides whether to close the dialog. */
  onClose: () => void;
  dismissOnBackdrop?: boolean;
  cardStyle?: StyleProp<ViewStyle>;
  liftForKeyboard?: boolean;
  /** Makes the card spring up, for good news. */
  springs?: boolean;
  /** Drawn in front of the card, over the whole window. */
  over?: ReactNode;
  children: ReactNode;
}

/** The frame of every dialog: a card in the middle of the dimmed window. */
export function AppModal(props: AppModalProps) {
  const { visible, level = 'dialog', everywhere, liftForKeyboard = false, ...rest } = props;
  const lift = useKeyboardLift(liftForKeyboard);
  return (
    visible && (
      <OverlayPortal level={level} fadeMs={FADE_MS} everywhere={everywhere}>
        <Dialog lift={lift} {...rest} />
      </OverlayPortal>
    )
  );
}

interface DialogProps extends Omit<AppModalProps, 'visible' | 'level' | 'everywhere' | 'liftForKeyboard'> {
  lift: SharedValue<number>;
}

function Dialog(props: DialogProps) {
  const { onClose, dismissOnBackdrop = true, cardStyle, lift, springs = false, over, children } = props;
  const { colors } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const fade = useOverlayFade(FADE_MS);
  // Returns undefined, so that the press is used up even if the dialog refuses to close.
  useBack(() => void onClose());

  const scale = useSharedValue(springs ? 0 : 1);
  useEffect(() => scale.set(withSpring(1, SPRING)), [scale]);
  const { height } = useWindowSize();
  const margin = Math.max(top, bottom) + space.lg;
  const raise = useAnimatedStyle(() => ({
    maxHeight: height - 2 * (margin + lift.get()),
    transform: [{ translateY: -lift.get() }, { scale: scale.get() }],
  }));

  return (
    <Animated.View style={[styles.window, { paddingVertical: margin }, fade]}>
      <Backdrop onPress={dismissOnBackdrop ? onClose : undefined} />
      <Animated.View pointerEvents="box-none" style={[styles.holder, raise]}>
        <DialogFrame
          style={[
            styles.card,
            shadow.overlay,
            { backgroundColor: colors.elevated, borderColor: colors.border },
            cardStyle,
          ]}
        >
          {children}
        </DialogFrame>
      </Animated.View>
      {over}
    </Animated.View>
  );
}

export interface AppDialogHeaderProps {
  icon?: GlyphName;
  /** Replaces the icon. */
  glyph?: ReactNode;
  tint?: Color;
  title: string;
  message?: string;
}

/** A dialog's heading: an icon in a tinted circle, the title and a message, all centred. */
export function AppDialogHeader({ icon, glyph, title, message, ...props }: AppDialogHeaderProps) {
  const { colors } = useTheme();
  const tint = useColor(props.tint);
  return (
    <View>
      {(icon || glyph) && (
        <View
          style={[styles.iconCircle, { backgroundColor: tint ? withAlpha(tint, 0.12) : colors.accentWash }]}
        >
          {glyph ?? (icon && <Icon name={icon} size={modal.iconGlyph} color={tint ?? 'accent'} />)}
        </View>
      )}
      <DialogTitle style={styles.centred}>{title}</DialogTitle>
      {message ? (
        <Text variant="bodySm" color="textSecondary" style={[styles.centred, styles.message]}>
          {message}
        </Text>
      ) : null}
    </View>
  );
}

interface AppPickerDialogProps extends Omit<AppModalProps, 'dismissOnBackdrop'> {
  title: string;
  /** Stays visible below the part that scrolls. */
  footer?: ReactNode;
}

/** A dialog for pickers and short forms, with a title row and a close button. */
export function AppPickerDialog({ title, children, footer, onClose, ...rest }: AppPickerDialogProps) {
  const { t } = useTranslation();
  return (
    <AppModal onClose={onClose} {...rest}>
      <View style={styles.titleRow}>
        <DialogTitle style={styles.shrink}>{title}</DialogTitle>
        <Touchable onPress={onClose} hitSlop={11} aria-label={t('misc.close')} style={styles.close}>
          <Icon name="close" size={22} color="textSecondary" />
        </Touchable>
      </View>
      <DialogBody>{children}</DialogBody>
      {footer}
    </AppModal>
  );
}

const styles = StyleSheet.create({
  window: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: modal.backdropPadding,
  },
  holder: { width: '100%', maxWidth: modal.maxWidth },
  card: {
    flexShrink: 1,
    borderRadius: modal.borderRadius,
    padding: modal.padding,
    borderWidth: stroke.thin,
  },
  iconCircle: {
    width: modal.iconSize,
    height: modal.iconSize,
    borderRadius: radius.pill,
    marginBottom: modal.titleGap,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  centred: { textAlign: 'center' },
  message: { marginTop: modal.titleGap },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.md,
    marginBottom: modal.titleGap,
  },
  shrink: { flexShrink: 1 },
  close: { borderRadius: radius.pill },
});
