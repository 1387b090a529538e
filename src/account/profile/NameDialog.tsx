/*
 * Edits the user's display name in a dialog. The text is a draft that starts from the present name
 * whenever the dialog opens, and is sent, trimmed, only when it is saved. Success closes the
 * dialog, while a failure keeps it open with the draft and an error text, which the next edit
 * clears.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { modal, space } from '@/core/tokens';
import { AppModal, Button, DialogTitle, Icon, Input } from '@/ui';
import { NAME_MAX_LENGTH } from '../profileRules';
import { socialErrorText } from '../socialErrors';
import { useAccount } from '../useAccount';

/** Changes the name that group members see. */
export function NameDialog({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  const { user, updateName } = useAccount();
  const current = user?.name ?? '';
  const [text, setText] = useState(current);
  const [error, setError] = useState<string>();
  const [saving, setSaving] = useState(false);

  function edit(next: string): void {
    setText(next);
    setError(undefined);
  }

  // While hidden, this is undefined, so opening the dialog always counts as a change, even if the
  // name is still the same. That discards a draft that was cancelled before.
  const shown = visible ? current : undefined;
  const [startedFrom, setStartedFrom] = useState(shown);
  // Setting state during rendering makes React render again at once, before the old draft is seen.
  // `startedFrom` must be updated here, or this would repeat endlessly. A name that changes while
  // the dialog is open also replaces the draft.
  if (shown !== startedFrom) {
    setStartedFrom(shown);
    if (visible) edit(current);
  }

  const canSave = text.trim() !== '' && text.trim() !== current && !saving;
  async function save() {
    // The keyboard's submit key calls this directly, past the disabled button, so the check is
    // needed here too.
    if (!canSave) return;
    setSaving(true);
    setError(undefined);
    // Both outcomes are handled in one `then`, so a rejected update doesn't skip the line that
    // ends the saving state.
    await updateName(text.trim()).then(onClose, (failure) => setError(socialErrorText(failure)));
    setSaving(false);
  }

  return (
    <AppModal visible={visible} onClose={() => !saving && onClose()} liftForKeyboard>
      <View style={styles.title}>
        <Icon name="account-edit-outline" color="accent" />
        <DialogTitle>{t('settings.account.nameTitle')}</DialogTitle>
      </View>
      <Input
        value={text}
        onChangeText={edit}
        onSubmitEditing={save}
        aria-label={t('settings.account.nameTitle')}
        placeholder={t('settings.account.namePlaceholder')}
        helper={t('settings.account.nameHelper')}
        error={error}
        maxLength={NAME_MAX_LENGTH}
        autoFocus
        autoCapitalize="words"
        autoCorrect={false}
        autoComplete="name"
        returnKeyType="done"
      />
      <View style={styles.buttons}>
        <Button
          share
          variant="secondary"
          label={t('settings.account.cancel')}
          disabled={saving}
          onPress={onClose}
        />
        <Button
          share
          label={t('settings.account.nameSave')}
          disabled={!canSave}
          loading={saving}
          onPress={save}
        />
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: space.sm, marginBottom: space.lg },
  buttons: { flexDirection: 'row', gap: modal.actionGap, marginTop: modal.bodyGap },
});
