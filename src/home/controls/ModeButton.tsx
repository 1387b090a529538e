/*
 * Shows the current mode as an emoji and mounts the menu while an anchor exists. A pick in the
 * menu comes back to `pick`, which treats the modes differently: countdown and pomodoro need
 * further settings and lead to the set-timer screen, while the plain timer is applied right here.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, stroke } from '@/core/tokens';
import { useSave } from '@/timer/saving';
import { isPomodoroArmed, type TimerMode, timerMode } from '@/timer/selectors';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { selectionAsync, Text, useAnchor } from '@/ui';
import { MODE_EMOJIS, ModeMenu } from './ModeMenu';
import { RoundButton } from './RoundButton';
import type { PomodoroTip } from './usePomodoroTip';

/** Shows what the start button will begin, and opens the menu that changes it. */
export function ModeButton({ tip }: { tip: PomodoroTip }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const mode = useStudyTimer(timerMode);
  const isArmed = useStudyTimer(isPomodoroArmed);
  const save = useSave();
  const setTargetMs = useStudyTimer((state) => state.setTargetMs);
  // `anchor` is undefined while the menu is closed, so it serves as the open state, for
  // aria-expanded too, and as the position for the menu.
  const { trigger, anchor, open, close } = useAnchor();

  // Any pick closes the menu and dismisses the tip. Picking the plain timer when it is already the
  // mode does nothing beyond that.
  const pick = (picked: TimerMode) => {
    selectionAsync();
    close();
    tip.dismiss();
    if (picked !== 'timer') {
      // The route names its tabs differently from the modes: 'countdown' opens the tab 'timer',
      // while 'pomodoro' opens the tab of the same name.
      router.navigate(`/set-timer?tab=${picked === 'countdown' ? 'timer' : picked}`);
    } else if (mode !== 'timer') {
      void setTargetMs(0);
      // Leaving an armed pomodoro also takes a change of the saved setting; for a countdown,
      // setting the target to 0 is enough.
      if (isArmed) void save({ timer_mode: 'timer' });
    }
  };

  return (
    <>
      <RoundButton
        ref={trigger}
        aria-label={t('home.a11y.setTimer')}
        accessibilityHint={t(`home.modeMenu.${mode}`)}
        aria-expanded={anchor !== undefined}
        borderColor={colors.accent}
        haptic="selection"
        onPress={open}
      >
        <Text allowFontScaling={false} style={styles.emoji}>
          {MODE_EMOJIS[mode]}
        </Text>
        {tip.isNews && mode === 'timer' && (
          <View style={[styles.dot, { backgroundColor: colors.danger, borderColor: colors.background }]} />
        )}
      </RoundButton>
      {anchor && <ModeMenu anchor={anchor} onPick={pick} onClose={close} />}
    </>
  );
}

const styles = StyleSheet.create({
  emoji: { fontSize: 24, lineHeight: 30 },
  dot: {
    position: 'absolute',
    top: 2,
    end: 2,
    width: 12,
    height: 12,
    borderRadius: radius.pill,
    borderWidth: stroke.thick,
  },
});
