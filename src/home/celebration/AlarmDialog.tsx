/*
 * Mirrors isAlarmRinging from the timer store: the dialog is visible while it is true, and both
 * the button and onClose answer with stopAlarmRing. It keeps no state of its own, so what silences
 * the alarm elsewhere in the store also hides it.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { modal } from '@/core/tokens';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { AppDialogHeader, AppModal, Button, notificationAsync, Text } from '@/ui';

/** Shown over any page for as long as the alarm rings. */
export function AlarmDialog() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const label = useSubjectLabel();
  const isRinging = useStudyTimer((state) => state.isAlarmRinging);
  // A tap on the backdrop doesn't lead here, because dismissOnBackdrop is off; a stray touch can't
  // silence the alarm.
  const stopAlarmRing = useStudyTimer((state) => state.stopAlarmRing);
  const subject = useStudyTimer((state) => label(state.currentSubject));
  return (
    <AppModal level="alarm" visible={isRinging} onClose={stopAlarmRing} dismissOnBackdrop={false} springs>
      <Text aria-hidden allowFontScaling={false} style={styles.clock}>
        ⏰
      </Text>
      <AppDialogHeader title={t('home.alarm.title')} message={t('home.alarm.body', { subject })} />
      <Button
        full
        label={t('home.alarm.stop')}
        fill={colors.danger}
        haptic={false}
        onPress={() => {
          // The button's own haptic is off, because this success feedback takes its place and the
          // two would be felt together.
          notificationAsync('success');
          stopAlarmRing();
        }}
        style={styles.button}
      />
    </AppModal>
  );
}

const styles = StyleSheet.create({
  clock: { fontSize: 56, lineHeight: 72, textAlign: 'center' },
  button: { marginTop: modal.bodyGap },
});
