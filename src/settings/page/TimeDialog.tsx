import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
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
  /** HH:MM, as is what `onDone` gets. */
  time: string;
  stepper?: { presets: readonly ClockTime[]; minMinutes: number; maxMinutes: number };
  note?: string;
  onDone: (time: string) => void;
}

/** Picks a time of day, starting from the given one at each opening. */
export const TimeDialog = (
  props: TimeFormProps & { visible: boolean; title: string; onClose: () => void },
) => {
  const { visible, title, onClose, onDone, ...form } = props;
  return (
    <AppPickerDialog visible={visible} title={title} onClose={onClose}>
      <TimeForm
        {...form}
        onDone={(time) => {
          onClose();
          onDone(time);
        }}
      />
    </AppPickerDialog>
  );
};

function TimeForm({ time, stepper, note, onDone }: TimeFormProps) {
  const { t } = useTranslation();
  const [clock, setClock] = useState(() => clockFromMinutes(minutesFromHHMM(time)));
  const { hours, minutes } = clockTo24h(clock);
  return (
    <View style={styles.form}>
      <TimeStepper value={clock} onChange={setClock} {...stepper} />
      {note ? (
        <Text variant="meta" color="textSecondary" style={styles.note}>
          {note}
        </Text>
      ) : null}
      <Button full label={t('common.done')} onPress={() => onDone(hhmmFromMinutes(hours * 60 + minutes))} />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: space.lg }, note: { textAlign: 'center' } });
