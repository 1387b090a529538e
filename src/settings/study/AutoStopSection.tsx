/*
 * Shows the `timer_auto_stop_hours` setting in a row and changes it through a dialog of fixed
 * choices. The row and the dialog use the same value and the same label function, so a choice
 * reads alike in both places. Only the dialog's visibility is kept here; the value itself belongs
 * to the edited setting.
 */
import { useState } from 'react';
import { useTranslation } from '@/core/i18n';
import { useEditedSetting } from '@/timer/saving';
import { AppPickerDialog, ListRow, SettingsSection } from '@/ui';
import { AUTO_STOP_CHOICES } from '@/utils/timerDefaults';
import { PickerRow, RowsHint } from '../page/rows';

export function AutoStopSection() {
  const { t } = useTranslation();
  const [current, setCurrent] = useEditedSetting('timer_auto_stop_hours');
  const [picking, setPicking] = useState(false);
  const title = t('settings.study.autoStop');
  // Zero means that the timer is never stopped automatically, so it gets its own text instead of a
  // number of hours.
  const label = (hours: number) =>
    hours === 0 ? t('settings.study.autoStopNever') : t('settings.study.autoStopHours', { hours });

  return (
    <SettingsSection title={t('settings.study.autoStopSection')} variant="rows">
      <PickerRow title={title} value={label(current)} onPress={() => setPicking(true)} />
      <RowsHint>{t('settings.study.autoStopHint')}</RowsHint>
      <AppPickerDialog visible={picking} title={title} onClose={() => setPicking(false)}>
        {AUTO_STOP_CHOICES.map((hours, index) => (
          <ListRow
            key={hours}
            title={label(hours)}
            selected={hours === current}
            trailing={hours === current ? undefined : null}
            divider={index < AUTO_STOP_CHOICES.length - 1}
            dividerInset="full"
            onPress={() => {
              // The dialog closes at once rather than after the save, whose promise is
              // deliberately not awaited.
              setPicking(false);
              void setCurrent(hours);
            }}
          />
        ))}
      </AppPickerDialog>
    </SettingsSection>
  );
}
