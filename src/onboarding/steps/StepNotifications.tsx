/*
 * Previews three notifications with the user's own choices filled in: a reminder, a running timer
 * and a reached goal. The reminder and goal texts come from the same module as other timer
 * notification content, while the timer's texts are translations used for this step. Nothing is
 * scheduled here; the step only draws the samples.
 */
import { View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { goalReachedContent, previewReminderContent } from '@/timer/notifications/reminders';
import { useTimeFormat } from '@/ui';
import { hhmmToEpoch } from '@/utils/format';
import { StepShell } from '../StepShell';
import { MockNotification } from '../scenes/MockNotification';

interface StepNotificationsProps {
  accent: string;
  /** HH:MM */
  reminderTime: string;
  goalHours: number;
  /**
   * Appears only in the title of the timer sample.
   */
  subject: string;
  gap: number;
}

export function StepNotifications(props: StepNotificationsProps) {
  const { accent, reminderTime, goalHours, subject, gap } = props;
  const { t } = useTranslation();
  // The formatter takes a point in time, so the HH:MM text is first converted to one. The result
  // appears in both the subtitle and the first sample, which keeps the two alike.
  const time = useTimeFormat().formatTime(hhmmToEpoch(reminderTime));
  return (
    <StepShell
      title="onboarding.notifications.title"
      subtitle={t('onboarding.notifications.subtitle', { time })}
      titlePlacement="bottom"
      topGap={gap}
    >
      <View style={{ gap: space.md }}>
        <MockNotification
          accent={accent}
          when={time}
          {...previewReminderContent(reminderTime)}
          bodyLines={2}
          actions={[t('notifications.actions.startSession')]}
        />
        <MockNotification
          accent={accent}
          when="24:31"
          title={t('onboarding.notifications.timerTitle', { subject })}
          body={t('onboarding.notifications.timerBody')}
          actions={[t('onboarding.notifications.pause'), t('onboarding.notifications.stop')]}
        />
        <MockNotification accent={accent} when="9:41 PM" {...goalReachedContent(goalHours)} />
      </View>
    </StepShell>
  );
}
