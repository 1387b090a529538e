/*
 * Lets the user switch the end-of-session alarm on or off and choose its sound. One alarm choice
 * is created by the screen and handed down to the sound list, so the switch and the rows act on
 * the same preview. The list is mounted while the alarm is enabled. The permission card depends on
 * whether a notification has to play the sound, and the same condition adds a limit to the row for
 * the user's own file.
 */
import { ScrollView, StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useTranslation } from '@/core/i18n';
import { row, space } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { DEFAULT_ALARM, widgetBridge } from '@/modules/marlevo-widget';
import { reachesClosedApp } from '@/platform/wakeUps';
import { PermissionCard } from '@/timer/notifications/PermissionCard';
import { usePermission } from '@/timer/notifications/usePermission';
import { useEditedSetting } from '@/timer/saving';
import { AppSwitch, Divider, ListRow, SettingsSection, Text, TipCard } from '@/ui';
import { askForAlarm, ringsByNotification } from './alarmPermission';
import { BUNDLED_ALARMS } from './alarmSounds';
import { SoundRow } from './SoundRow';
import { useAlarmChoice } from './useAlarmChoice';

/**
 * Derived from the hook, so the prop of the sound list follows whatever the hook returns.
 */
type Choice = ReturnType<typeof useAlarmChoice>;

export function FocusAlarmScreen() {
  const { t } = useTranslation();
  const padding = useContentPadding();
  const choice = useAlarmChoice();
  const [enabled, setEnabled] = useEditedSetting('focus_alarm_enabled');
  const permission = usePermission();

  // Switching off stops the preview first, since the rows with the stop button are about to
  // disappear. Permission is requested after the setting has been saved, and not when that save
  // yields a falsy result. The answer goes to the permission state that the card above the switch
  // reads.
  async function toggle(on: boolean) {
    if (!on) choice.stopPreview();
    if ((await setEnabled(on)) && on) permission.setPermission(await askForAlarm());
  }

  const title = t('settings.focusAlarm.ringWhenEnds');
  return (
    <ScrollView contentContainerStyle={padding} showsVerticalScrollIndicator={false}>
      <PermissionCard
        permission={permission}
        isNeeded={ringsByNotification && enabled}
        consequence={t('settings.focusAlarm.needsNotifications')}
      />
      <SettingsSection first title={t('settings.focusAlarm.section')} variant="rows">
        <ListRow
          title={title}
          subtitle={t(reachesClosedApp ? 'settings.focusAlarm.ringWhenEndsSubtitle' : 'timer.alarmDesc')}
          minHeight={64}
          trailing={<AppSwitch value={enabled} onValueChange={toggle} accessibilityLabel={title} />}
        />
      </SettingsSection>
      {enabled && (
        <Animated.View entering={FadeIn.duration(200)} exiting={FadeOut.duration(150)}>
          <Sounds choice={choice} />
        </Animated.View>
      )}
      {reachesClosedApp && <TipCard icon="alarm-check">{t('settings.focusAlarm.tip')}</TipCard>}
    </ScrollView>
  );
}

/**
 * Builds the rows from two helpers: one for sounds with a known URI, and one for sounds that come
 * from a picker. Both return props to spread into a row, and the rows add their icon, label and
 * any override after the spread.
 */
function Sounds({ choice }: { choice: Choice }) {
  const { t } = useTranslation();
  const { uri, name, playing, stopPreview: onStop } = choice;

  // Pressing the row and pressing play do the same thing, because choosing a sound also previews
  // it. Playing an unselected sound therefore selects it, which keeps the one playing flag true to
  // the selected row.
  function fixed(sound: string, title: string) {
    const choose = () => choice.choose(sound, title);
    return { selected: uri === sound, playing, onStop, onPress: choose, onPlay: choose };
  }

  function picked(scheme: string, unnamed: string, invitation: string) {
    const selected = uri.startsWith(scheme);
    const onPlay = selected ? () => choice.preview(uri) : undefined;
    return { selected, playing, onStop, onPlay, sublabel: selected ? name || unnamed : invitation };
  }

  // A notification can play only the app's own sounds.
  const limit = ringsByNotification && t('settings.focusAlarm.fromFileLimit');
  // The limit takes the place of the invitation while no file is selected. Once one is, the row
  // below shows the file's name with the limit on a second line.
  const file = picked(
    'file://',
    t('settings.focusAlarm.customSound'),
    limit || t('settings.focusAlarm.fromFileSubtitle'),
  );

  return (
    <SettingsSection title={t('settings.focusAlarm.alarmSound')} variant="rows">
      <SoundRow
        {...fixed('', '')}
        icon="bell-outline"
        label={t('settings.focusAlarm.defaultAlarm')}
        sublabel={t(
          widgetBridge.ringtonePickerAvailable
            ? 'settings.focusAlarm.defaultAlarmSubtitle'
            : `timer.alarmSounds.${DEFAULT_ALARM}`,
        )}
      />
      <Divider inset="full" />
      <Text variant="caption" color="textSecondary" style={styles.caption}>
        {t('settings.focusAlarm.builtIn')}
      </Text>
      {BUNDLED_ALARMS.map((alarm) => (
        <SoundRow key={alarm.uri} {...fixed(alarm.uri, alarm.name)} icon="music-note" label={alarm.name} />
      ))}
      <Divider inset="full" />
      {widgetBridge.ringtonePickerAvailable && (
        <SoundRow
          {...picked(
            'content://',
            t('settings.focusAlarm.selectedSound'),
            t('settings.focusAlarm.deviceRingtonesSubtitle'),
          )}
          icon="music-note-outline"
          label={t('settings.focusAlarm.deviceRingtones')}
          onPress={choice.chooseRingtone}
        />
      )}
      <SoundRow
        {...file}
        sublabel={file.selected && limit ? `${file.sublabel}\n${limit}` : file.sublabel}
        icon="folder-music-outline"
        label={t('settings.focusAlarm.fromFile')}
        onPress={choice.chooseFile}
      />
    </SettingsSection>
  );
}

const styles = StyleSheet.create({
  caption: { paddingHorizontal: row.paddingHorizontal, paddingTop: space.md, paddingBottom: space.xs },
});
