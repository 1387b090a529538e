/*
 * Draws the large button that starts and stops the timer, and picks its caption from the timer's
 * state. StartButton chooses the press action from `isRunning` alone, while Caption reads the same
 * store itself and maps running, waiting and idle states to an entry of FACES. A press calls the
 * store, and the changed state then comes back through the selectors, so no copy of it is kept
 * here. The only local state is whether the last stop reported an unsaved session, which opens
 * TooShortDialog.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { contrastOn } from '@/core/color';
import { type Translate, useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import { ls, radius, shadow, space, stroke } from '@/core/tokens';
import { useRunColors } from '@/subjects/useRunColors';
import { waitingCycle } from '@/timer/selectors';
import { type StudyTimerState, useStudyTimer } from '@/timer/useStudyTimer';
import {
  AppDialog,
  FadeInView,
  FitText,
  type GlyphName,
  Icon,
  impactAsync,
  notificationAsync,
  Touchable,
  vibrate,
} from '@/ui';
import { blockNumber } from '@/utils/pomodoro';
import { useHomeMetrics } from '../useHomeMetrics';

const BUZZ_MS = 40;
/**
 * The run colour can change while the button is mounted; this blends the old background into the
 * new one over half a second.
 */
const CROSSFADE = { transitionProperty: 'backgroundColor', transitionDuration: 500 } as const;

/** Starts a run in the chosen mode, or the cycle's next focus block, and stops a running one. */
export function StartButton() {
  const { ctaHeight } = useHomeMetrics();
  // One colour feeds the background, the shadow and, through `contrastOn`, the caption, so the
  // text keeps its contrast whichever colour is current.
  const fill = useRunColors().run;
  const isRunning = useStudyTimer((state) => state.isRunning);
  const startTimer = useStudyTimer((state) => state.startTimer);
  const stopTimer = useStudyTimer((state) => state.stopTimer);
  const [wasTooShort, setWasTooShort] = useState(false);

  // The same call serves every caption but the stop one: whether it begins a first run, skips a
  // break or starts the next focus block is left to `startTimer`. The feedback comes first, so it
  // doesn't wait for the timer.
  const start = () => {
    impactAsync('heavy');
    vibrate(BUZZ_MS);
    logger.debug('Timer started');
    void startTimer();
  };
  const stop = async () => {
    notificationAsync('success');
    vibrate(BUZZ_MS);
    logger.debug('Timer stopped');
    const result = await stopTimer();
    // Only a result with `saved` false opens the dialog. If `stopTimer` gives no result, nothing
    // is shown.
    if (result && !result.saved) setWasTooShort(true);
  };

  // The scale is a shared value, so the spring to 0.92 and back to 1 runs without rendering the
  // component again.
  const scale = useSharedValue(1);
  const press = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    <Animated.View
      style={[
        styles.button,
        CROSSFADE,
        shadow.accent(fill),
        { height: ctaHeight, backgroundColor: fill },
        press,
      ]}
    >
      <Touchable
        dim={1}
        purpose={isRunning ? 'stop' : 'start'}
        onPress={isRunning ? stop : start}
        onPressIn={() => scale.set(withSpring(0.92))}
        onPressOut={() => scale.set(withSpring(1))}
        style={styles.surface}
      >
        <Caption color={contrastOn(fill)} />
      </Touchable>
      <TooShortDialog visible={wasTooShort} onClose={() => setWasTooShort(false)} />
    </Animated.View>
  );
}

/**
 * What the button shows in one state. `text` is a function, so the translation is looked up at
 * render time, in the language then in use; `block` matters only to a face that names a block
 * number.
 */
interface Face {
  readonly icon: GlyphName;
  readonly text: (t: Translate, block: number) => string;
}

/**
 * Both breaks share this one object. Caption compares by identity with it to decide on a second
 * line, so a copy for either break would lose the wrapping.
 */
const SKIP: Face = { icon: 'skip-next', text: (t) => t('home.pomodoro.skip') };
const FACES = {
  idle: { icon: 'play', text: (t) => t('home.cta.start') },
  running: { icon: 'stop', text: (t) => t('home.cta.stop') },
  short: SKIP,
  long: SKIP,
  ready: { icon: 'play', text: (t, n) => t('home.pomodoro.startFocus', { n }) },
} satisfies Record<string, Face>;

/**
 * A running timer always gives 'running', even within a cycle. Otherwise the waiting cycle's phase
 * decides: 'short', 'long' and 'ready' have their own faces, while 'focus' or no waiting cycle
 * falls back to 'idle'. The return type makes a phase without an entry in FACES a type error.
 */
const currentFace = (state: StudyTimerState): keyof typeof FACES => {
  const phase = state.isRunning ? 'running' : waitingCycle(state)?.phase;
  return phase && phase !== 'focus' ? phase : 'idle';
};

/**
 * `key` also serves as the React key of FadeInView, so a new face mounts a new view and fades in
 * again, while a change of colour or size alone doesn't.
 */
function Caption({ color }: { color: string }) {
  const { t } = useTranslation();
  const { ctaTextSize: fontSize } = useHomeMetrics();
  const key = useStudyTimer(currentFace);
  // 0 stands for "no cycle". Only the 'ready' face puts the number into its text.
  const block = useStudyTimer(({ pomo }) => (pomo ? blockNumber(pomo) : 0));
  const face: Face = FACES[key];
  // A break has two more buttons, which leave less space for this one, so its text may need a second line.
  const wraps = face === SKIP;
  return (
    <FadeInView key={key} duration={400} style={styles.caption}>
      <Icon name={face.icon} color={color} />
      <FitText
        variant="button"
        numberOfLines={wraps ? 2 : 1}
        color={color}
        minScale={0.6}
        style={[
          styles.text,
          { fontSize, lineHeight: Math.round(fontSize * 1.25), letterSpacing: wraps ? 0 : ls(1.5) },
        ]}
      >
        {face.text(t, block)}
      </FitText>
    </FadeInView>
  );
}

/**
 * Both the button and a request to close, such as the system's back action, lead to `onClose`, so
 * the parent's flag is reset either way.
 */
function TooShortDialog({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <AppDialog
      visible={visible}
      glyph={<Icon name="clock-alert-outline" size={34} color="warning" />}
      iconColor="warning"
      title={t('home.shortSession.title')}
      message={t('home.shortSession.body')}
      buttons={[{ label: t('home.shortSession.gotIt'), onPress: onClose }]}
      onRequestClose={onClose}
    />
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, borderRadius: radius.pill },
  surface: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.md,
    borderRadius: radius.pill,
    // Shows the button's edge where the system replaces all colours, as in a high-contrast mode.
    borderWidth: stroke.thin,
    borderColor: 'transparent',
  },
  caption: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: space.sm },
  text: { flexShrink: 1, textAlign: 'center' },
});
