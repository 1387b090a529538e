/*
 * Edits the reminder settings, with a hook per setting that supplies its value and its saving
 * function. Switching the daily reminders on also asks for permission to notify, once the switch
 * is saved. The permission state is shared: the card at the top draws it, `switchReminders`
 * updates it, and the tip at the bottom is left out while reminders are on but permission is
 * missing. The time and the weekdays sit in a fold that opens with the main switch.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { row, space } from '@/core/tokens';
import { askToNotify } from '@/timer/notifications/askToNotify';
import { PermissionCard } from '@/timer/notifications/PermissionCard';
import { usePermission } from '@/timer/notifications/usePermission';
import { useEditedSetting } from '@/timer/saving';
import { Divider, Fold, ListRow, SettingsSection, TipCard, useTimeFormat, WeekdayPills } from '@/ui';
import { hhmmToEpoch } from '@/utils/format';
import { PickerRow, SwitchRow } from './page/rows';
import { SettingsPage } from './page/SettingsPage';
import { TimeDialog } from './page/TimeDialog';

/**
 * Opening takes slightly longer than closing. The result is spread into `Fold` as its props.
 */
const fold = (open: boolean) => ({ open, duration: open ? 180 : 150 });

/** Unlike study days, reminders may be off on all seven days. */
const toggleDay = (mask: string, weekday: number) =>
  Array.from({ length: 7 }, (_, day) => ((mask[day] === '1') !== (day === weekday) ? '1' : '0')).join('');

/** This screen only changes the settings. The timer schedules the reminders. */
export function NotificationsScreen() {
  const { t } = useTranslation();
  const { formatTime } = useTimeFormat();
  const permission = usePermission();
  const [reminds, setReminds] = useEditedSetting('reminders_enabled');
  const [time, setTime] = useEditedSetting('reminder_time', { held: true });
  // A string of seven characters, '1' for a day that is on, indexed by weekday from 0. `toggleDay`
  // flips one position and copies the rest: weekday 2 of '1111111' gives '1101111', and the same
  // tap again restores it. A position missing from a shorter string counts as off.
  const [days, setDays] = useEditedSetting('reminder_days', { held: true });
  const [protects, setProtects] = useEditedSetting('streak_protection_enabled');
  const [nudges, setNudges] = useEditedSetting('comeback_nudges_enabled');
  // Opens the time dialog. The dialog hands its result to `setTime`, so closing it without a
  // result leaves the stored time alone.
  const [picking, setPicking] = useState(false);
  // The stored 'HH:MM' text becomes a moment first, because `formatTime` writes moments in the
  // user's clock format. The picker row and the tip share the result, so they can't disagree.
  const shownTime = formatTime(hhmmToEpoch(time));

  async function switchReminders(on: boolean) {
    // Goes on only after a successful save that switched reminders on. A failed save or a switch
    // to off never brings up the permission question.
    if (!(await setReminds(on)) || !on) return;
    const consequence = t('settings.notifications.blockedMessage');
    // Stores the answer in the shared state, so the card and the tip follow without another check.
    permission.setPermission(await askToNotify('settings_reminders', consequence));
  }

  return (
    <SettingsPage>
      <PermissionCard permission={permission} />

      <SettingsSection first title={t('settings.notifications.dailyReminder')} variant="rows">
        <SwitchRow
          title={t('settings.notifications.studyReminders')}
          subtitle={t('settings.notifications.studyRemindersSubtitle')}
          value={reminds}
          onChange={switchReminders}
        />
        <Fold {...fold(reminds)}>
          <Divider />
          <PickerRow
            title={t('settings.notifications.reminderTime')}
            subtitle={t('settings.notifications.reminderTimeSubtitle')}
            value={shownTime}
            onPress={() => setPicking(true)}
          />
          <ListRow
            title={t('settings.notifications.repeat')}
            subtitle={t('settings.notifications.repeatSubtitle')}
          />
          <View style={styles.days}>
            <WeekdayPills
              mask={days}
              startsOn={0}
              onToggle={(weekday) => setDays(toggleDay(days, weekday))}
              accessibilityFor={(day, on) => t(`settings.notifications.${on ? 'dayOn' : 'dayOff'}`, { day })}
            />
          </View>
        </Fold>
      </SettingsSection>

      <SettingsSection title={t('settings.notifications.stayingOnTrack')} variant="rows">
        <SwitchRow
          title={t('settings.notifications.streakProtection')}
          subtitle={t('settings.notifications.streakProtectionSubtitle')}
          value={protects}
          onChange={setProtects}
        />
        <SwitchRow
          title={t('settings.notifications.comeback')}
          subtitle={t('settings.notifications.comebackSubtitle')}
          value={nudges}
          onChange={setNudges}
        />
      </SettingsSection>

      {!(reminds && permission.isMissing) && (
        <TipCard icon={reminds ? 'bell-check-outline' : 'bell-ring-outline'}>
          {reminds
            ? t('settings.notifications.tipOn', { time: shownTime })
            : t('settings.notifications.tipOff')}
        </TipCard>
      )}

      <TimeDialog
        visible={picking}
        title={t('settings.notifications.reminderTime')}
        time={time}
        onDone={setTime}
        onClose={() => setPicking(false)}
      />
    </SettingsPage>
  );
}

/**
 * The weekday pills aren't inside a list row, so they take over the row's side padding to line up
 * with the rows above.
 */
const styles = StyleSheet.create({
  days: { paddingHorizontal: row.paddingHorizontal, paddingBottom: space.lg },
});
