import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { goalReachedContent, previewReminderContent } from '@/timer/notifications/reminders';
import { useTimeFormat } from '@/ui';
import { formatTime, hhmmToEpoch } from '@/utils/format';
import { StepShell } from '../StepShell';
import { MockNotification } from '../scenes/MockNotification';

interface StepNotificationsProps {
  accent: string;
  /** HH:MM */
  reminderTime: string;
  goalHours: number;
  subject: string;
  examplesHeight: number;
  gap: number;
}

export function StepNotifications(props: StepNotificationsProps) {
  const { accent, reminderTime, goalHours, subject, examplesHeight, gap } = props;
  const { t } = useTranslation();
  // The last example goes where all of them would push the question out of view.
  const [isCrowded, setCrowded] = useState(false);
  const time = useTimeFormat().formatTime(hhmmToEpoch(reminderTime));
  return (
    <StepShell
      title="onboarding.notifications.title"
      subtitle={t('onboarding.notifications.subtitle', { time })}
      titlePlacement="bottom"
      topGap={gap}
    >
      <View
        onLayout={({ nativeEvent }) => nativeEvent.layout.height > examplesHeight && setCrowded(true)}
        style={{ gap: space.md }}
      >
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
        {!isCrowded && (
          <MockNotification
            accent={accent}
            when={formatTime(hhmmToEpoch('21:41'), false)}
            {...goalReachedContent(goalHours)}
          />
        )}
      </View>
    </StepShell>
  );
}
