/*
 * Shows the user's sharing choices as switches, grouped in sections, with a dialog for the chat
 * notifications. The values come from `sharing`, and the one state kept here is whether the dialog
 * is open. A press reports the wanted value through a callback, and a row changes its look once
 * the parent passes new settings.
 */
import { useState } from 'react';
import { useTranslation } from '@/core/i18n';
import type { ChatNotify, SharingChoices, SharingSettings } from '@/groups/records';
import { AppPickerDialog, ListRow, SettingsRow, SettingsSection } from '@/ui';

/**
 * The order here is the order in the dialog. Each value is also the end of a translation key, such
 * as `chat.notify_mentions`.
 */
const CHAT_CHOICES: ChatNotify[] = ['all', 'mentions', 'off'];

interface SharingSectionsProps {
  sharing: SharingSettings;
  /**
   * Gets just the switch that was pressed, such as `{ shareLive: true }`.
   */
  onChange: (change: Partial<SharingChoices>) => void;
  onChatNotify: (choice: ChatNotify) => void;
}

export function SharingSections({ sharing, onChange, onChatNotify }: SharingSectionsProps) {
  const { t } = useTranslation();
  const [isPicking, setPicking] = useState(false);
  const { notifyChat } = sharing;

  // The name is both the key in the settings and part of the translation keys, so a new switch
  // needs a text for `name` and one for `nameSub`.
  function toggle(name: keyof SharingChoices, divider = false) {
    // A value that is not set counts as off, so the first press on it sends true.
    const isOn = sharing[name] === true;
    return (
      <SettingsRow
        icon={isOn ? 'eye-outline' : 'eye-off-outline'}
        label={t(`social.privacy.${name}`)}
        sublabel={t(`social.privacy.${name}Sub`)}
        divider={divider}
        checked={isOn}
        onPress={() => onChange({ [name]: !isOn })}
      />
    );
  }

  // Without a value for `notifyJoins` the whole notification section is left out, the chat row
  // included. The joins row gets a divider only if the chat row follows it.
  return (
    <>
      <SettingsSection first variant="rows" title={t('social.privacy.sectionGroups')}>
        {toggle('shareTimes', true)}
        {toggle('shareSubjects', true)}
        {toggle('shareLive')}
      </SettingsSection>
      {sharing.notifyJoins !== undefined && (
        <SettingsSection first variant="rows" title={t('social.privacy.sectionNotifications')}>
          {toggle('notifyJoins', notifyChat !== undefined)}
          {notifyChat && (
            <SettingsRow
              icon={notifyChat === 'off' ? 'bell-off-outline' : 'chat-outline'}
              label={t('chat.notifyTitle')}
              sublabel={t(`chat.notify_${notifyChat}`)}
              onPress={() => setPicking(true)}
            />
          )}
        </SettingsSection>
      )}
      <SettingsSection first variant="rows" title={t('social.privacy.sectionGlobal')}>
        {toggle('showOnGlobal')}
      </SettingsSection>
      <AppPickerDialog visible={isPicking} title={t('chat.notifyTitle')} onClose={() => setPicking(false)}>
        {CHAT_CHOICES.map((choice) => (
          <ListRow
            key={choice}
            title={t(`chat.notify_${choice}`)}
            selected={choice === notifyChat}
            trailing={choice === notifyChat ? undefined : null}
            onPress={() => {
              // Picking the current choice again also closes the dialog and is reported like any
              // other.
              setPicking(false);
              onChatNotify(choice);
            }}
          />
        ))}
      </AppPickerDialog>
    </>
  );
}
