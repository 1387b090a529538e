/*
 * Edits the next run's set-up in local state and writes nothing until the button is pressed. The
 * route's `tab` picks the countdown or the pomodoro form, and the alarm choice is common to both.
 * Confirming saves the settings first, then updates the timer store, then leaves the screen.
 */
import { Stack, useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { MINUTE_MS } from '@/core/time';
import { layout, space, stroke } from '@/core/tokens';
import { useSave } from '@/timer/saving';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { Button, PageScroller, useGoOn } from '@/ui';
import { formatMinutes } from '@/utils/format';
import { AlarmChoice } from './setup/AlarmChoice';
import { CountdownSetup, MAX_COUNTDOWN_MINUTES } from './setup/CountdownSetup';
import { PomodoroSetup, pomodoroForm } from './setup/PomodoroSetup';

/**
 * Used when the stored target gives no whole minutes, as after a pomodoro was confirmed, which
 * sets the target to 0.
 */
const DEFAULT_COUNTDOWN_MINUTES = 25;

/** Chooses what the home tab's start button runs next: a countdown or a pomodoro cycle. */
export function SetFocusTimerScreen() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { tab } = useLocalSearchParams<{ tab?: string }>();
  const targetMs = useStudyTimer((state) => state.targetMs);
  const settings = useStudyTimer((state) => state.settings);
  const pomodoroAvailable = useStudyTimer((state) => state.pomodoroAvailable);
  const setTargetMs = useStudyTimer((state) => state.setTargetMs);
  const setSessionAlarmEnabled = useStudyTimer((state) => state.setSessionAlarmEnabled);
  const save = useSave();
  const goOn = useGoOn();

  // Needs both conditions. A missing or different `tab` gives the countdown.
  const isPomodoro = pomodoroAvailable && tab === 'pomodoro';
  // Runs once on mount, so later changes in the store don't overwrite the student's choice. A
  // target of 1,500,000 ms gives 25, a longer one is cut to the maximum, and one that rounds to 0
  // falls through `||` to the default.
  const [minutes, setMinutes] = useState(
    () => Math.min(Math.round(targetMs / MINUTE_MS), MAX_COUNTDOWN_MINUTES) || DEFAULT_COUNTDOWN_MINUTES,
  );
  const [cycle, setCycle] = useState(() => pomodoroForm(settings));
  const [alarm, setAlarm] = useState(settings.focus_alarm_enabled);

  async function confirm() {
    // A countdown writes the mode only if it was 'pomodoro'. Otherwise the spread gets `false`,
    // which adds no key, and the stored mode stays.
    const saved = await save({
      focus_alarm_enabled: alarm,
      ...(isPomodoro
        ? { timer_mode: 'pomodoro', ...cycle }
        : settings.timer_mode === 'pomodoro' && { timer_mode: 'timer' }),
    });
    // After a failed save the screen stays open with its input, and the store keeps its old alarm
    // and target.
    if (!saved) return;
    setSessionAlarmEnabled(alarm);
    // A pomodoro takes its lengths from the saved cycle, so the target is cleared. 25 minutes
    // become 1,500,000 ms. Leaving doesn't wait for this call.
    void setTargetMs(isPomodoro ? 0 : minutes * MINUTE_MS);
    goOn();
  }

  return (
    <View style={styles.page}>
      <Stack.Screen options={{ title: t(isPomodoro ? 'timer.headerPomodoro' : 'timer.headerCountdown') }} />
      <PageScroller contentContainerStyle={[styles.content, !isPomodoro && styles.centred]}>
        {isPomodoro ? (
          <PomodoroSetup value={cycle} onChange={setCycle} />
        ) : (
          <CountdownSetup minutes={minutes} onChange={setMinutes} />
        )}
        <AlarmChoice on={alarm} onChange={setAlarm} />
      </PageScroller>
      <View style={[styles.footer, { borderTopColor: colors.divider, paddingBottom: bottom + space.md }]}>
        <Button
          label={
            isPomodoro
              ? t('timer.pomodoro.usePomodoro')
              : t('timer.setTimer', { duration: formatMinutes(minutes) })
          }
          onPress={confirm}
          style={styles.confirm}
        />
      </View>
    </View>
  );
}

/**
 * Full width up to a limit, centred beyond it.
 */
const column = (maxWidth: number) => ({ width: '100%', maxWidth, alignSelf: 'center' }) as const;

/**
 * The form's padding lies inside its 480, while the footer's lies outside the button. The button's
 * limit is therefore two gutters less, which lines up their edges. `content` must grow, or
 * `centred` would have no spare height to work with.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { ...column(480), flexGrow: 1, padding: layout.gutter },
  centred: { justifyContent: 'center' },
  confirm: column(480 - 2 * layout.gutter),
  footer: {
    paddingTop: space.md,
    paddingHorizontal: layout.gutter,
    borderTopWidth: stroke.hairline,
  },
});
