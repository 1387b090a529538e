/*
 * Opens a stack of pills above the mode button, over a scrim that closes the menu when pressed.
 * The overlay's `leaving` flag drives the way out: it turns each pill's target round and reverses
 * the order in which they move. The portal's fade time is computed from the same constants as the
 * pills' movement, so that the last one can finish. Picking and closing are left to the caller.
 */
import { use, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { rtlSign } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { font, radius, size, space, stroke, typeface } from '@/core/tokens';
import { useWindowSize } from '@/platform/windowSize';
import { canChooseMode, type TimerMode, timerMode } from '@/timer/selectors';
import { useStudyTimer } from '@/timer/useStudyTimer';
import type { DropdownAnchor } from '@/ui';
import {
  DialogFrame,
  OverlayContext,
  OverlayPortal,
  Pressable,
  Text,
  Touchable,
  useBack,
  useOverlayFade,
} from '@/ui';

/**
 * The order from top to bottom, so the plain timer sits nearest to the button.
 */
const MODES: readonly TimerMode[] = ['countdown', 'pomodoro', 'timer'];
export const MODE_EMOJIS: Record<TimerMode, string> = { countdown: '⏳', pomodoro: '🍅', timer: '⏱️' };

const MOVE_MS = 220;
/**
 * The head start of each pill over the next. With three modes the last one waits 80 ms and ends at
 * 300 ms, which is the fadeMs that ModeMenu passes on; changing the timing here changes both.
 */
const STAGGER_MS = 40;
const RISE = 12;
const GROW_FROM = 0.9;
const GAP = 12;

interface ModeMenuProps {
  /** The position of the mode button, above which the menu opens. */
  anchor: DropdownAnchor;
  onPick: (mode: TimerMode) => void;
  onClose: () => void;
}

/** The menu of the timer's modes, which are stacked above the mode button. */
export const ModeMenu = (props: ModeMenuProps) => (
  <OverlayPortal level="sheet" fadeMs={MOVE_MS + STAGGER_MS * (MODES.length - 1)}>
    <MenuLayer {...props} />
  </OverlayPortal>
);

function MenuLayer({ anchor, onPick, onClose }: ModeMenuProps) {
  const { t } = useTranslation();
  const { width } = useWindowSize();
  const { leaving } = use(OverlayContext);
  const current = useStudyTimer(timerMode);
  const hasPomodoro = useStudyTimer((state) => state.pomodoroAvailable);
  // The choice can end while the menu is open, for instance when a run begins, and the menu then
  // renders nothing.
  const isObsolete = !useStudyTimer(canChooseMode);
  const modes = MODES.filter((mode) => mode !== 'pomodoro' || hasPomodoro);
  // The index of the lowest pill. On opening it moves at once and the top one of three waits 80
  // ms; on leaving the top one goes first and the lowest waits.
  const last = modes.length - 1;
  // The first time is one pill's move, the second that of the whole stack: 300 ms for three modes,
  // 260 ms without pomodoro.
  const dimming = useOverlayFade(MOVE_MS, MOVE_MS + STAGGER_MS * last);
  useBack(onClose);

  if (isObsolete) return null;
  // The distance from the button to the window's end edge, which lines the pills up with it. In a
  // window 400 wide, a button at x = 320 that is 64 wide gives 16. From right to left the end is
  // the left edge, so x itself is the distance. The style below clamps a negative result to 0.
  const beyond = rtlSign() < 0 ? anchor.x : width - anchor.x - anchor.width;
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, styles.scrim, dimming]}>
        <Pressable
          role="button"
          tabIndex={-1}
          aria-label={t('timer.close')}
          onPress={onClose}
          style={styles.fill}
        />
      </Animated.View>
      <DialogFrame
        label={t('home.a11y.setTimer')}
        pointerEvents="box-none"
        style={[styles.pills, { end: Math.max(0, beyond), minHeight: anchor.y - GAP }]}
      >
        {modes.map((mode, place) => (
          <ModePill
            key={mode}
            mode={mode}
            open={!leaving}
            delay={STAGGER_MS * (leaving ? place : last - place)}
            selected={mode === current}
            onPress={() => onPick(mode)}
          />
        ))}
      </DialogFrame>
    </>
  );
}

/**
 * Shared by both directions, so opening and leaving take equally long.
 */
const MOVE = { duration: MOVE_MS, easing: Easing.inOut(Easing.ease) };

interface ModePillProps {
  mode: TimerMode;
  open: boolean;
  /** How long the pill waits before it moves, in ms. */
  delay: number;
  selected: boolean;
  onPress: () => void;
}

function ModePill({ mode, open, delay, selected, onPress }: ModePillProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Starts hidden, so the first run of the effect animates the pill in.
  const shown = useSharedValue(0);

  // On leaving, `open` and `delay` change in the same render, so the effect runs once for both.
  // The timing starts from the current value, so a pill caught halfway turns round without a jump.
  useEffect(() => shown.set(withDelay(delay, withTiming(open ? 1 : 0, MOVE))), [open, delay, shown]);

  // One value drives all three properties: at 0.5 the pill is half opaque, 6 below its place and
  // at 95% of its size.
  const rise = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [
      { translateY: (1 - shown.get()) * RISE },
      { scale: GROW_FROM + (1 - GROW_FROM) * shown.get() },
    ],
  }));
  return (
    <Animated.View style={rise}>
      <Touchable
        aria-selected={selected}
        onPress={onPress}
        style={[
          styles.pill,
          { borderColor: colors.accent, backgroundColor: selected ? colors.accent : colors.background },
        ]}
      >
        {/* The pomodoro's label already contains a tomato. */}
        {mode !== 'pomodoro' && (
          <Text aria-hidden allowFontScaling={false} style={styles.emoji}>
            {MODE_EMOJIS[mode]}
          </Text>
        )}
        <Text variant="label" color={selected ? 'onAccent' : 'accent'} style={styles.label}>
          {t(`home.modeMenu.${mode}`)}
        </Text>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  scrim: { backgroundColor: 'rgba(0,0,0,0.4)' },
  fill: { flex: 1 },
  pills: {
    position: 'absolute',
    top: 0,
    justifyContent: 'flex-end',
    alignItems: 'flex-end',
    gap: GAP,
    // Gives the pills a compositing layer of their own. In the scrim's layer, Chromium would paint the scrim
    // twice around a moving pill.
    backfaceVisibility: 'hidden',
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 56,
    paddingHorizontal: space.xl,
    borderRadius: radius.pill,
    borderWidth: stroke.thick,
  },
  emoji: { fontSize: 22, lineHeight: 28 },
  label: { fontSize: size.xl, lineHeight: 24, ...typeface(font.extrabold) },
});
