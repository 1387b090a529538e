/*
 * Draws one row of a list that is reordered by dragging, by arrow keys or by accessibility
 * actions. Each row is placed absolutely and takes its height on the page from its slot in the
 * shared `order`, so rows move without a React render. A dragged row follows the finger and
 * rewrites `order` whenever it crosses into another slot, to which the other rows react by
 * springing to their new places. On release, it settles in its slot and passes the order to
 * `onDrop`.
 */
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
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
import { moved } from './reorder';

/** The distance from the top of one row to the top of the next. */
export const ROW_PITCH = row.minHeight + space.sm;
const SPRING = { damping: 22, stiffness: 260, mass: 0.6 };
/**
 * Dragging by the row itself starts only after this hold, so that a quick swipe can still scroll
 * the page. The handle doesn't wait.
 */
const HOLD_MS = 250;
const HELD_SCALE = 1.03;

interface DraggableSubjectRowProps {
  subject: string;
  label: string;
  color: string;
  /** The row's position in the stored list. */
  index: number;
  /** The subjects from top to bottom, as the rows are shown now. */
  order: SharedValue<readonly string[]>;
  /**
   * Called after each drag, even if the row ends where it began.
   */
  onDrop: (order: readonly string[]) => void;
  /** Called to move the row up or down by one. */
  onStep: (by: 1 | -1) => void;
}

/** A row with a subject, which can be dragged to another position. */
export function DraggableSubjectRow(props: DraggableSubjectRowProps) {
  const { subject, label, color, index, order, onDrop, onStep } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  // `index` counts only for the first render. After that, the row's place comes from `order`.
  const top = useSharedValue(index * ROW_PITCH);
  /** The row's top minus the position of the finger that drags it. Undefined while the row isn't dragged. */
  const grip = useSharedValue<number | undefined>(undefined);
  const scale = useSharedValue(1);
  const lockScrolling = useScrollLock();

  useAnimatedReaction(
    () => order.get().indexOf(subject),
    (slot) => {
      // A held row is left out, since the spring would pull it away from the finger when its own
      // drag changes the order. A subject that isn't in `order` has slot -1 and stays where it is.
      if (slot >= 0 && grip.get() === undefined) top.set(withSpring(slot * ROW_PITCH, SPRING));
    },
  );

  // A function, because the row and its handle each need a gesture of their own: the methods that
  // set how it starts change the object they are called on.
  const drag = () =>
    Gesture.Pan()
      .onStart(({ absoluteY }) => {
        // Uses the position on the screen, because the row moves under the finger. With the top at
        // 120 and the finger at 500, the grip is -380, so a finger at 530 puts the top at 150.
        grip.set(top.get() - absoluteY);
        scale.set(withSpring(HELD_SCALE, SPRING));
        scheduleOnRN(lockScrolling, true);
        scheduleOnRN(impactAsync, 'medium');
      })
      .onUpdate(({ absoluteY }) => {
        const names = order.get();
        // Keeps the row between the first and the last slot, however far the finger goes.
        const y = clamp((grip.get() ?? 0) + absoluteY, 0, (names.length - 1) * ROW_PITCH);
        top.set(y);
        // The row changes slots once it is halfway to the next: with a pitch of 60, a top of 95 is
        // 1.58 pitches and gives slot 2.
        const slot = Math.round(y / ROW_PITCH);
        if (slot === names.indexOf(subject)) return;
        order.set(moved(names, subject, slot));
        scheduleOnRN(selectionAsync);
      })
      .onEnd(() => {
        // The reaction above watches only `order`, which doesn't change on release, so the row has
        // to be sent to its slot here.
        grip.set(undefined);
        top.set(withSpring(order.get().indexOf(subject) * ROW_PITCH, SPRING));
        scale.set(withSpring(1, SPRING));
        scheduleOnRN(lockScrolling, false);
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
