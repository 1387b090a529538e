/*
 * Asks for an invite code and opens the join page for it. Typed text is cleaned before it is
 * stored, so the checks and the route work on the same code. Whether a group has this code is left
 * to the join page.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { INVITE_ALPHABET, INVITE_LENGTH, INVITE_RE } from '@/groups/rules';
import { AppDialogHeader, AppModal, Button, DialogBody, Input } from '@/ui';

/**
 * Cleans up a typed or pasted code. Truncates it last, or a code with spaces, a hyphen or its whole link
 * would be cut off.
 */
const asCode = (typed: string) =>
  typed
    .replace(/^.*\/join\//is, '')
    .toUpperCase()
    .replace(/[^A-Z0-9]/g, '')
    .slice(0, INVITE_LENGTH);

export function JoinDialog({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  const isValid = INVITE_RE.test(code);
  // Finds characters that survive the cleaning but don't occur in codes. This shows an error at
  // once, while a code that is merely too short only disables the button.
  const isMisread = [...code].some((letter) => !INVITE_ALPHABET.includes(letter));

  function join() {
    // The keyboard's submit key gets here too, and the disabled button doesn't stop that.
    if (!isValid) return;
    onClose();
    // Empties the field for the next time the dialog opens. The navigation below still uses the
    // entered code, because this render's constant doesn't change.
    setCode('');
    router.navigate(`/join/${code}`);
  }

  return (
    <AppModal visible={visible} onClose={onClose} liftForKeyboard>
      <DialogBody>
        <View style={styles.form}>
          <AppDialogHeader icon="ticket-outline" title={t('social.join.title')} />
          <Input
            autoFocus
            autoCapitalize="characters"
            autoCorrect={false}
            label={t('social.join.codeLabel')}
            placeholder={t('social.join.codePlaceholder')}
            value={code}
            error={isMisread ? t('social.join.codeLetters') : undefined}
            onChangeText={(typed) => setCode(asCode(typed))}
            onSubmitEditing={join}
          />
          <Button full label={t('social.join.submit')} disabled={!isValid} onPress={join} />
        </View>
      </DialogBody>
    </AppModal>
  );
}

const styles = StyleSheet.create({ form: { gap: space.lg } });
