/*
 * Shows one day's sessions, study time and subjects in a dialog. It has no state of its own: the
 * parent mounts it while a day is marked and takes it away in `onClose`, which is why `visible` is
 * constantly on.
 */
import { StyleSheet, View } from 'react-native';
import { secondsLabel } from '@/charts/kit/labels';
import { SubjectBreakdown } from '@/charts/SubjectBreakdown';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { AppPickerDialog, Divider, Text } from '@/ui';
import type { ActivityDay } from '@/utils/activity';
import { formatDayLabel } from '@/utils/format';
import { useSubjectLook } from '../useSubjectLook';

/**
 * A day without subjects gets no heading for them, as it would stand above an empty list. The
 * breakdown is called with a limit of 8.
 */
export function DayDialog({ day, onClose }: { day: ActivityDay; onClose: () => void }) {
  const { t } = useTranslation();
  const lookOf = useSubjectLook();
  return (
    <AppPickerDialog visible onClose={onClose} title={formatDayLabel(day.key)}>
      <DayStat label={t('sessions.calendar.daySessions')} value={String(day.sessions)} />
      <Divider inset="full" />
      <DayStat label={t('sessions.calendar.dayTime')} value={secondsLabel(day.seconds)} />
      {day.subjects > 0 && (
        <Text variant="micro" color="textSecondary" style={styles.subjects}>
          {t('sessions.calendar.daySubjects')}
        </Text>
      )}
      <SubjectBreakdown day={day} lookOf={lookOf} limit={8} />
    </AppPickerDialog>
  );
}

/**
 * `accessible` joins the label and its value into one element, so a screen reader reads them
 * together.
 */
const DayStat = ({ label, value }: { label: string; value: string }) => (
  <View accessible style={styles.stat}>
    <Text variant="bodySm" color="textSecondary">
      {label}
    </Text>
    <Text variant="bodyStrong">{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  stat: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: space.md,
  },
  subjects: { marginTop: space.md },
});
