import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type AnimatedRef,
  measure,
  type SharedValue,
  scrollTo,
  useAnimatedReaction,
  useAnimatedStyle,
  useFrameCallback,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { useTheme } from '@/core/theme';
import { radius, row, space, stroke } from '@/core/tokens';
import { actionProps } from '@/platform/control';
import { useScrollLock } from '@/platform/scrolling';
import { Icon, impactAsync, selectionAsync, Text } from '@/ui';
import { edgePull, moved } from './reorder';

/** From the top of one row to the top of the next. */
export const ROW_PITCH = row.minHeight + space.sm;
const SPRING = { damping: 22, stiffness: 260, mass: 0.6 };
const HOLD_MS = 250;
const HELD_SCALE = 1.03;
/** Layout units per ms. */
const SCROLL_SPEED = 0.6;

/** What the rows of a list share while they change places. */
interface Reordering {
  readonly page: AnimatedRef<Animated.ScrollView>;
  readonly scrolled: SharedValue<number>;
  /** The subjects from top to bottom as the rows lie now. */
  readonly order: SharedValue<readonly string[]>;
}

/** Where a row was when a finger took it. */
interface Grip {
  readonly top: number;
  readonly finger: number;
  readonly scrolled: number;
}

interface DraggableSubjectRowProps extends Reordering {
  subject: string;
  label: string;
  color: string;
  /** The row's place in the stored list. */
  index: number;
  onDrop: (order: readonly string[]) => void;
  /** The row shall go one up or down. */
  onStep: (by: 1 | -1) => void;
}

/** A subject that can be dragged to another place. */
export function DraggableSubjectRow(props: DraggableSubjectRowProps) {
  const { subject, label, color, index, onDrop, onStep, page, scrolled, order } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const top = useSharedValue(index * ROW_PITCH);
  const grip = useSharedValue<Grip | undefined>(undefined);
  const finger = useSharedValue(0);
  const scale = useSharedValue(1);
  const lockScrolling = useScrollLock();

  useAnimatedReaction(
    () => order.get().indexOf(subject),
    (slot) => {
      if (slot >= 0 && !grip.get()) top.set(withSpring(slot * ROW_PITCH, SPRING));
    },
  );

  function follow() {
    'worklet';
    const held = grip.get();
    if (!held) return;
    const names = order.get();
    const travel = finger.get() - held.finger + scrolled.get() - held.scrolled;
    const y = clamp(held.top + travel, 0, (names.length - 1) * ROW_PITCH);
    top.set(y);
    const slot = Math.round(y / ROW_PITCH);
    if (slot === names.indexOf(subject)) return;
    order.set(moved(names, subject, slot));
    scheduleOnRN(selectionAsync);
  }

  // While a finger rests at the edge of the page no touch event comes, yet the page scrolls on.
  const { setActive: setScrolling } = useFrameCallback(({ timeSincePreviousFrame }) => {
    const held = grip.get();
    const frame = held && measure(page);
    if (!frame) return;
    const pull = edgePull(finger.get() - frame.pageY, frame.height, ROW_PITCH);
    // A row taken at the edge waits there until it is dragged further out.
    if (pull * (finger.get() - held.finger) <= 0) return;
    scrollTo(page, 0, scrolled.get() + pull * SCROLL_SPEED * (timeSincePreviousFrame ?? 0), false);
    follow();
  }, false);

  const drag = () =>
    Gesture.Pan()
      .onStart(({ absoluteY }) => {
        finger.set(absoluteY);
        grip.set({ top: top.get(), finger: absoluteY, scrolled: scrolled.get() });
        scale.set(withSpring(HELD_SCALE, SPRING));
        scheduleOnRN(lockScrolling, true);
        scheduleOnRN(setScrolling, true);
        scheduleOnRN(impactAsync, 'medium');
      })
      .onUpdate(({ absoluteY }) => {
        finger.set(absoluteY);
        follow();
      })
      .onEnd(() => {
        grip.set(undefined);
        top.set(withSpring(order.get().indexOf(subject) * ROW_PITCH, SPRING));
        scale.set(withSpring(1, SPRING));
        scheduleOnRN(lockScrolling, false);
        scheduleOnRN(setScrolling, false);
        scheduleOnRN(onDrop, order.get());
      });

  const place = useAnimatedStyle(() => {
    const held = grip.get() !== undefined;
    return {
      zIndex: held ? 10 : 0,
      backgroundColor: held ? colors.surfaceAlt : colors.surface,
      borderColor: held ? color : colors.border,
      transform: [{ translateY: top.get() }, { scale: scale.get() }],
    };
  });

  return (
    <GestureDetector gesture={drag().activateAfterLongPress(HOLD_MS)} touchAction="pan-y">
      <Animated.View
        {...actionProps([
          { name: 'moveUp', label: t('subjects.rearrange.moveUp'), key: 'ArrowUp', run: () => onStep(-1) },
          {
            name: 'moveDown',
            label: t('subjects.rearrange.moveDown'),
            key: 'ArrowDown',
            run: () => onStep(1),
          },
        ])}
        role="listitem"
        aria-label={label}
        accessibilityHint={t('subjects.rearrange.hint')}
        style={[styles.row, { outlineColor: colors.accent }, place]}
      >
        <View style={[styles.dot, { backgroundColor: color }]} />
        <Text variant="bodyStrong" numberOfLines={1} style={styles.label}>
          {label}
        </Text>
        <GestureDetector gesture={drag().minDistance(0).hitSlop(space.sm)}>
          <View style={styles.handle}>
            <Icon name="drag-horizontal-variant" size={24} color="textSecondary" />
          </View>
        </GestureDetector>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    height: row.minHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: row.gap,
    paddingStart: row.paddingHorizontal,
    borderRadius: radius.md,
    borderWidth: stroke.thin,
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
  label: { flex: 1 },
  handle: { height: '100%', justifyContent: 'center', paddingHorizontal: space.lg },
});
