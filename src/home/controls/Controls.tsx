/*
 * Puts a changing set of round buttons next to the start button, picked by the state of the timer:
 * full screen and pause during a run, the mode button when a mode can be chosen, and the break's
 * buttons when neither holds. The buttons read the timer store themselves and call its actions, so
 * little is passed down. The exception is the tip, which the parent owns: the mode button and the
 * row below share it, and either can dismiss it.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEvents, track } from '@/core/analytics';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { useRunColors } from '@/subjects/useRunColors';
import { canChooseMode, isPomodoroArmed, waitingCycle } from '@/timer/selectors';
import { useStudyTimer } from '@/timer/useStudyTimer';
import {
  BobbingCurvedArrow,
  CURVED_ARROW_H,
  CURVED_ARROW_TIP_INSET,
  FitText,
  Fold,
  Text,
  Touchable,
} from '@/ui';
import { isBreak, isBreakPaused } from '@/utils/pomodoro';
import { useHomeMetrics } from '../useHomeMetrics';
import { ModeButton } from './ModeButton';
import { RoundButton } from './RoundButton';
import { StartButton } from './StartButton';
import type { PomodoroTip } from './usePomodoroTip';

/**
 * The tip's height is taken to be that of its arrow, so text or an emoji taller than the arrow
 * would outgrow it.
 */
export const TIP_HEIGHT = CURVED_ARROW_H;

/** The start button with the other buttons next to it, and the tip about the pomodoro timer below. */
export function Controls({ tip }: { tip: PomodoroTip }) {
  const isRunning = useStudyTimer((state) => state.isRunning);
  const choosesMode = useStudyTimer(canChooseMode);
  return (
    <View>
      <View style={styles.row}>
        <StartButton />
        {isRunning && <RunButtons />}
        {choosesMode && <ModeButton tip={tip} />}
        {!isRunning && !choosesMode && <BreakButtons />}
      </View>
      {tip.isNews && <TipRow onPress={tip.dismiss} />}
    </View>
  );
}

/**
 * Icon, label and action of the second button all follow isPaused, so they have to change
 * together. The button stays mounted meanwhile and its entrance doesn't play again.
 */
function RunButtons() {
  const { t } = useTranslation();
  const color = useRunColors().subject;
  const isPaused = useStudyTimer((state) => state.isPaused);
  const pauseTimer = useStudyTimer((state) => state.pauseTimer);
  const resumeTimer = useStudyTimer((state) => state.resumeTimer);
  return (
    <>
      <RoundButton
        icon="fullscreen"
        aria-label={t('home.a11y.fullScreen')}
        borderColor={color}
        haptic="selection"
        onPress={() => {
          // Tracked before the navigation, with 'cta' as the entry point.
          track(AnalyticsEvents.fullScreenTimerTapped, { entry: 'cta' });
          router.navigate('/timer-focus');
        }}
      />
      <RoundButton
        icon={isPaused ? 'play' : 'pause'}
        aria-label={t(isPaused ? 'home.a11y.resumeSession' : 'home.a11y.pauseSession')}
        borderColor={color}
        onPress={isPaused ? resumeTimer : pauseTimer}
      />
    </>
  );
}

/**
 * Covers a pomodoro cycle that waits between runs. During a break it offers pause or resume, and
 * ending the cycle; if the cycle waits without a break, the end button stands alone.
 */
function BreakButtons() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const cycle = useStudyTimer(waitingCycle);
  const pauseBreak = useStudyTimer((state) => state.pauseBreak);
  const resumeBreak = useStudyTimer((state) => state.resumeBreak);
  const endPomodoro = useStudyTimer((state) => state.endPomodoro);
  // Controls mounts this for any state that is neither a run nor a choice of mode, so there may be
  // no cycle. The check follows the hooks, because they have to run in the same order on every
  // render.
  if (!cycle) return null;
  const isPaused = isBreakPaused(cycle);
  return (
    <>
      {isBreak(cycle) && (
        <RoundButton
          icon={isPaused ? 'play' : 'pause'}
          aria-label={t(isPaused ? 'home.pomodoro.resumeBreak' : 'home.pomodoro.pauseBreak')}
          borderColor={colors.accent}
          haptic="selection"
          onPress={() => (isPaused ? resumeBreak : pauseBreak)()}
        />
      )}
      <RoundButton
        icon="close"
        iconColor={colors.textSecondary}
        aria-label={t('home.pomodoro.end')}
        borderColor={colors.border}
        haptic="selection"
        onPress={endPomodoro}
      />
    </>
  );
}

/** The tip about the pomodoro timer. It is hidden during a run or cycle, and while pomodoro is chosen. */
function TipRow({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The mode button is as wide as it is high, so its middle lies half of ctaHeight from the row's
  // end. The arrow's own inset is taken off that: a height of 64 and an inset of 10 give a padding
  // of 22.
  const { ctaHeight } = useHomeMetrics();
  // Folds the row away instead of unmounting it, so it can unfold again after the run. Once the
  // tip is no longer news, Controls removes the row altogether.
  const shown = useStudyTimer((state) => !state.isRunning && !state.pomo && !isPomodoroArmed(state));
  return (
    <Fold open={shown}>
      <Touchable
        hitSlop={{ top: 8, bottom: 8 }}
        haptic="selection"
        onPress={() => {
          // Following the tip also dismisses it; the screen then opens on the pomodoro tab.
          onPress();
          router.navigate('/set-timer?tab=pomodoro');
        }}
        // Puts the arrow's tip below the middle of the mode button.
        style={[styles.tip, { paddingEnd: ctaHeight / 2 - CURVED_ARROW_TIP_INSET }]}
      >
        <Text aria-hidden style={styles.tomato}>
          🍅
        </Text>
        <FitText minScale={0.7} style={styles.shrink}>
          {t('home.pomodoro.tipTitle')}
        </FitText>
        <BobbingCurvedArrow color={colors.accent} />
      </Touchable>
    </Fold>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  tip: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', maxWidth: '100%', gap: space.sm },
  tomato: { fontSize: 22, lineHeight: 28 },
  shrink: { flexShrink: 1 },
});
