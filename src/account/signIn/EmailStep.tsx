/*
 * Takes an e-mail address and asks the flow to send a code there, or starts Google sign-in if the
 * parent offers it. The typed address lives in the flow's store, so it is still there when the
 * user comes back from the code step. The keyboard's send key goes past the button and its
 * `disabled` state; the flow itself then turns away an invalid address or a second operation.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space, stroke } from '@/core/tokens';
import { Button, Input, Text } from '@/ui';
import { GoogleLogo } from './GoogleLogo';
import type { SignInFlow } from './signInFlow';

export function EmailStep({ flow, offersGoogle }: { flow: SignInFlow; offersGoogle: boolean }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // `busy` names the running operation: only the button that started it shows as loading, while
  // any operation disables both buttons.
  const { email, busy, resendAt } = useStore(flow.state);
  const line = <View style={[styles.line, { backgroundColor: colors.border }]} />;
  return (
    <>
      {offersGoogle && (
        <>
          <Button
            full
            variant="secondary"
            iconNode={<GoogleLogo />}
            label={t('settings.account.google')}
            loading={busy === 'google'}
            disabled={busy !== undefined}
            onPress={flow.continueWithGoogle}
          />
          <View style={styles.divider}>
            {line}
            <Text variant="meta" color="textTertiary">
              {t('settings.account.or')}
            </Text>
            {line}
          </View>
        </>
      )}
      <Input
        // Focused after a return from the code step, whose focused control is gone.
        autoFocus={resendAt > 0}
        value={email}
        onChangeText={flow.setEmail}
        onSubmitEditing={flow.sendCode}
        label={t('settings.account.emailLabel')}
        placeholder={t('settings.account.emailPlaceholder')}
        leadingIcon="email-outline"
        inputMode="email"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        returnKeyType="send"
      />
      <Button
        full
        label={t('settings.account.sendCode')}
        loading={busy === 'email'}
        disabled={busy !== undefined || !email.trim()}
        onPress={flow.sendCode}
      />
    </>
  );
}

const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  line: { flex: 1, height: stroke.hairline },
});
