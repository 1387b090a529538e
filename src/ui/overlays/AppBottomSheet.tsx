/*
 * Mounts a sheet in an overlay while `visible` is true, and drops it at once when that turns
 * false. The sheet's vertical place is the sum of two shared values: one brings it in from a
 * window's height below, the other follows the finger and later carries it out. The backdrop, the
 * close button, the back button and a long or fast drag all start the same slide, and `onClose`
 * runs only after that slide has finished. The parent then has to clear `visible`, as the sheet
 * doesn't unmount itself.
 */
import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { useTheme } from '@/core/theme';
import { modal, radius, shadow, space } from '@/core/tokens';
import { useWindowSize } from '@/platform/windowSize';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { Backdrop } from './Backdrop';
import { DialogFrame, DialogTitle } from './DialogFrame';
import { OverlayPortal } from './OverlayPortal';
import { useBack } from './useBack';

/**
 * In layout units. A slow drag has to go beyond this, so one that ends at exactly 100 springs
 * back.
 */
const DISMISS_DISTANCE = 100;
/** In layout units per second. */
const DISMISS_VELOCITY = 800;
/**
 * The distance to slide out while the measured height is still 0, which is the case until the
 * first layout.
 */
const UNMEASURED_HEIGHT = 600;
const SPRING_BACK = { damping: 20, stiffness: 220, mass: 1 };

interface AppBottomSheetProps {
  visible: boolean;
  /** Called once the sheet has slid out. If the parent hides the sheet by itself, it doesn't slide. */
  onClose: () => void;
  /** Without a title, the sheet has no close button either. */
  title?: string;
  subtitle?: string;
  /** The sheet's largest height, as a fraction of the window's. */
  maxHeightRatio?: number;
  children: ReactNode;
}

/** A sheet that slides up from the bottom edge. Dragging it down closes it. */
export const AppBottomSheet = ({ visible, ...rest }: AppBottomSheetProps) =>
  visible && (
    <OverlayPortal level="sheet">
      <Sheet {...rest} />
    </OverlayPortal>
  );

function Sheet(props: Omit<AppBottomSheetProps, 'visible'>) {
  const { onClose, title, subtitle, maxHeightRatio = 0.8, children } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { height: windowHeight } = useWindowSize();

  // The part of the window's height that the sheet still has to rise: in a window 800 high, 0.25
  // puts it 200 below its place.
  const entering = useSharedValue(1);
  // Fades the dimming in. It is separate from `entering` because it takes 200 ms, not 280.
  const shown = useSharedValue(0);
  // How far the sheet is pulled down, in layout units. A drag can't make it negative, but the
  // spring back may overshoot 0 for a moment.
  const pulled = useSharedValue(0);
  const sheetHeight = useSharedValue(0);

  useEffect(() => {
    entering.set(withTiming(0, { duration: 280, easing: Easing.out(Easing.cubic) }));
    shown.set(withTiming(1, { duration: 200, easing: Easing.out(Easing.cubic) }));
  }, [entering, shown]);

  // Has to be a worklet, because the end of a drag calls it on the UI thread, while presses call
  // it from the JavaScript thread.
  function slideOut() {
    'worklet';
    const options = { duration: 180, easing: Easing.in(Easing.cubic) };
    pulled.set(
      withTiming(sheetHeight.get() || UNMEASURED_HEIGHT, options, (finished) => {
        // `finished` is false when something else takes over `pulled`, such as a new drag that
        // catches the sheet or a second press that restarts the slide. So a caught sheet stays
        // open, and a double press doesn't report twice. This callback runs on the UI thread, so
        // `onClose` has to be scheduled on the other one.
        if (finished) scheduleOnRN(onClose);
      }),
    );
  }
  useBack(slideOut);

  const drag = Gesture.Pan()
    .onUpdate(({ translationY }) => pulled.set(Math.max(0, translationY)))
    .onEnd(({ velocityY }) => {
      // Either condition is enough: a flick at 900 closes the sheet after only 30 units, while 60
      // units at a speed of 300 spring back.
      if (pulled.get() > DISMISS_DISTANCE || velocityY > DISMISS_VELOCITY) slideOut();
      else pulled.set(withSpring(0, SPRING_BACK));
    });

  // The dimming fades as the sheet goes down: with a height of 400 and a pull of 100, it is at
  // 0.75 of its full strength. The check for 0 avoids a division by zero before the first layout,
  // and the clamp keeps the opacity at 1 or less when the spring overshoots.
  const dimming = useAnimatedStyle(() => {
    const height = sheetHeight.get();
    return { opacity: shown.get() * (height ? clamp(1 - pulled.get() / height, 0, 1) : 1) };
  });
  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: entering.get() * windowHeight + pulled.get() }],
  }));

  // Only the handle and title area takes the drag, so that vertical drags on the content are left
  // to the `ScrollView`.
  return (
    <View style={styles.window}>
      <Animated.View style={[StyleSheet.absoluteFill, dimming]}>
        <Backdrop onPress={slideOut} />
      </Animated.View>
      <DialogFrame
        onLayout={({ nativeEvent }) => sheetHeight.set(nativeEvent.layout.height)}
        style={[
          styles.sheet,
          shadow.sheet,
          { maxHeight: `${maxHeightRatio * 100}%`, backgroundColor: colors.elevated },
          position,
        ]}
      >
        <GestureDetector gesture={drag}>
          <View style={styles.dragArea}>
            <View style={[styles.handle, { backgroundColor: colors.dividerElevated }]} />
            {title ? (
              <View style={styles.titleRow}>
                <View style={styles.titles}>
                  <DialogTitle>{title}</DialogTitle>
                  {subtitle ? (
                    <Text variant="caption" color="textSecondary" style={styles.subtitle}>
                      {subtitle}
                    </Text>
                  ) : null}
                </View>
                <Touchable
                  onPress={slideOut}
                  hitSlop={6}
                  aria-label={t('misc.close')}
                  style={[styles.close, { backgroundColor: colors.surfaceAlt }]}
                >
                  <Icon name="close" size={18} color="textSecondary" />
                </Touchable>
              </View>
            ) : null}
          </View>
        </GestureDetector>
        <ScrollView
          style={styles.content}
          contentContainerStyle={{ paddingBottom: bottom + space.xl }}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
        >
          {children}
        </ScrollView>
      </DialogFrame>
    </View>
  );
}

/**
 * `content` may shrink but not grow: a short sheet is only as high as its content, and a long one
 * scrolls within the sheet's `maxHeight`.
 */
const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', overflow: 'hidden' },
  sheet: {
    width: '100%',
    maxWidth: 640,
    borderTopStartRadius: radius.sheet,
    borderTopEndRadius: radius.sheet,
    paddingHorizontal: modal.padding,
  },
  dragArea: { paddingTop: space.xl, cursor: 'auto' },
  handle: { width: 40, height: 4, borderRadius: radius.pill, alignSelf: 'center', marginBottom: space.lg },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.md,
    marginBottom: modal.titleGap,
  },
  titles: { flexShrink: 1 },
  subtitle: { marginTop: 2 },
  close: { width: 32, height: 32, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
  content: { flexGrow: 0, flexShrink: 1 },
});
