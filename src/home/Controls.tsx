/*
 * Draws the row of timer buttons and chooses from the timer's state what stands beside the start
 * button: the buttons of a run, the choice of mode, or those of a waiting pomodoro cycle. The
 * parts read the shared timer store through selectors and call its actions, so they pass no timer
 * state to each other. The mark on the mode button and the hint below the row depend on the same
 * piece of news.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEvents, track } from '@/core/analytics';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { BobbingCurvedArrow, CURVED_ARROW_TIP_INSET } from '@/ui/CurvedArrow';
import { selectionAsync } from '@/ui/haptics';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { isBreak, isBreakPaused } from '@/utils/pomodoro';
import { ModeButton } from './ModeButton';
import { RoundButton } from './RoundButton';
import { StartButton } from './StartButton';
import { canChooseMode, isPomodoroArmed, waitingCycle } from './timerFacts';
import { useHomeMetrics } from './useHomeMetrics';
import { usePomodoroTip } from './usePomodoroTip';
import { useRunColors } from './useRunColors';

/** The start button with what belongs beside it, and below it the hint at the pomodoro timer. */
export function Controls() {
  const isRunning = useStudyTimer((state) => state.isRunning);
  const choosesMode = useStudyTimer(canChooseMode);
  const hasPomodoro = useStudyTimer((state) => state.pomodoroAvailable);
  // The selector returns a boolean, so the ticking of the timer alone doesn't draw the row again.
  // The hint is left out during a run, with a pomodoro cycle present, or with one armed.
  const showsTip = useStudyTimer((state) => !state.isRunning && !state.pomo && !isPomodoroArmed(state));
  const tip = usePomodoroTip();
  const hasNews = hasPomodoro && tip.isNews;
  // Handed to both the mode button and the hint, so using either one dismisses the news. Without
  // news it does nothing.
  const dismiss = () => hasNews && tip.dismiss();
  return (
    <View>
      <View style={styles.row}>
        <StartButton />
        {isRunning && <RunButtons />}
        {choosesMode && <ModeButton hasNews={hasNews} onPick={dismiss} />}
        {!isRunning && !choosesMode && <BreakButtons />}
      </View>
      {hasNews && showsTip && <PomodoroTip onPress={dismiss} />}
    </View>
  );
}

/**
 * Returns a fragment, so that both buttons are direct children of the row and get its gap.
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
        onPress={() => {
          selectionAsync();
          track(AnalyticsEvents.fullScreenTimerTapped, { entry: 'cta' });
          router.push('/timer-focus');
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
 * Shown when the timer neither runs nor lets the user choose a mode. A cycle that waits outside a
 * break gets only the button that ends it, because there is no break to pause.
 */
function BreakButtons() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const cycle = useStudyTimer(waitingCycle);
  const pauseBreak = useStudyTimer((state) => state.pauseBreak);
  const resumeBreak = useStudyTimer((state) => state.resumeBreak);
  const endPomodoro = useStudyTimer((state) => state.endPomodoro);
  // Has to stay below the hooks, which React needs in the same order on each render.
  if (!cycle) return null;
  const isPaused = isBreakPaused(cycle);
  return (
    <>
      {isBreak(cycle) && (
        <RoundButton
          icon={isPaused ? 'play' : 'pause'}
          aria-label={t(isPaused ? 'home.pomodoro.resumeBreak' : 'home.pomodoro.pauseBreak')}
          borderColor={colors.accent}
          onPress={() => {
            selectionAsync();
            // The same button serves both directions: a paused break is resumed, a running one is
            // paused.
            (isPaused ? resumeBreak : pauseBreak)();
          }}
        />
      )}
      <RoundButton
        icon="close"
        iconColor={colors.textSecondary}
        aria-label={t('home.pomodoro.end')}
        borderColor={colors.border}
        onPress={() => {
          selectionAsync();
          endPomodoro();
        }}
      />
    </>
  );
}

/**
 * A press dismisses the news first and then opens the timer's settings at the pomodoro tab, so the
 * hint isn't waiting when the user comes back.
 */
function PomodoroTip({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Half of this height less the arrow's inset is the padding at the end: a height of 64 and an
  // inset of 12 would give 20. The arrow meets its mark only while the mode button is as wide as
  // this height and ends the row.
  const { ctaHeight } = useHomeMetrics();
  return (
    <Touchable
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={() => {
        selectionAsync();
        onPress();
        router.push('/set-timer?tab=pomodoro');
      }}
      // The arrow's tip stands under the middle of the mode button.
      style={[styles.tip, { paddingEnd: ctaHeight / 2 - CURVED_ARROW_TIP_INSET }]}
    >
      <Text aria-hidden style={styles.tomato}>
        🍅
      </Text>
      <Text numberOfLines={1} style={styles.shrink}>
        {t('home.pomodoro.tipTitle')}
      </Text>
      <BobbingCurvedArrow color={colors.accent} />
    </Touchable>
  );
}

/**
 * `shrink` lets a long translation of the title be cut off within its one line, instead of pushing
 * the arrow away from the mode button.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  tip: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: space.sm },
  tomato: { fontSize: 22, lineHeight: 28 },
  shrink: { flexShrink: 1 },
});
