/*
 * Asks for a time of day and hands it back as HH:MM. The form converts the given time to minutes
 * and then to the stepper's clock value, and edits only that copy. Closing without the button
 * drops the copy, because the form is unmounted while the dialog is not visible.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import {
  AppPickerDialog,
  Button,
  type ClockTime,
  clockFromMinutes,
  clockTo24h,
  Text,
  TimeStepper,
} from '@/ui';
import { hhmmFromMinutes, minutesFromHHMM } from '@/utils/dayKeys';

interface TimeFormProps {
  title: string;
  /** As HH:MM, like the time that `onDone` gets. */
  time: string;
  stepper?: { presets: readonly ClockTime[]; minMinutes: number; maxMinutes: number };
  note?: string;
  onDone: (time: string) => void;
  onClose: () => void;
}

/** A dialog to pick a time of day. It starts from `time` whenever it opens. */
export const TimeDialog = ({ visible, ...form }: TimeFormProps & { visible: boolean }) =>
  visible && <TimeForm {...form} />;

function TimeForm({ title, time, stepper, note, onDone, onClose }: TimeFormProps) {
  const { t } = useTranslation();
  // The initializer runs only on mount, so a change of `time` while the dialog is open does not
  // overwrite what was picked.
  const [clock, setClock] = useState(() => clockFromMinutes(minutesFromHHMM(time)));

  // Goes the way back through minutes: 19 hours and 30 minutes become 19 * 60 + 30 = 1170, which
  // is then written as HH:MM. The close request comes first, so it does not wait for what `onDone`
  // does.
  function finish() {
    const { hours, minutes } = clockTo24h(clock);
    onClose();
    onDone(hhmmFromMinutes(hours * 60 + minutes));
  }

  return (
    <AppPickerDialog
      visible
      title={title}
      onClose={onClose}
      footer={<Button full label={t('common.done')} onPress={finish} style={styles.done} />}
    >
      <TimeStepper value={clock} onChange={setClock} {...stepper} />
      {note ? (
        <Text variant="meta" color="textSecondary" style={styles.note}>
          {note}
        </Text>
      ) : null}
    </AppPickerDialog>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: space.lg, textAlign: 'center' },
  done: { marginTop: space.lg },
});
