/*
 * Renders the second step of sign-in: entering the code, asking for another one, or going back to
 * the address. The code, errors and running operation come from the flow's store, and each press
 * goes to an action of the flow, whose state change renders this step again. `CodeBoxes` starts
 * the check itself once the last digit is in, so the button mainly serves to repeat a check whose
 * code is still in the boxes. The countdown turns the store's `resendAt` into seconds and blocks
 * the resend link until they reach zero.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useStore } from 'zustand';
import { useTranslation } from '@/core/i18n';
import { SECOND_MS } from '@/core/time';
import { space } from '@/core/tokens';
import { Button, Text, Touchable } from '@/ui';
import { pad } from '@/utils/dayKeys';
import { CODE_LENGTH } from '../profileRules';
import { CodeBoxes } from './CodeBoxes';
import { RESEND_WAIT_MS, type SignInFlow } from './signInFlow';

/**
 * Renders the caller again about every second and gives the whole seconds left, rounded up: 29,400
 * ms left gives 30, and the result is 0 only once `resendAt` has come.
 */
function useSecondsUntil(resendAt: number): number {
  const [now, setNow] = useState(Date.now);
  // A new `resendAt` runs this effect again, which replaces the old ticker with a new one.
  useEffect(() => {
    const ticker = setInterval(() => {
      setNow(Date.now());
      if (Date.now() >= resendAt) clearInterval(ticker);
    }, SECOND_MS);
    return () => clearInterval(ticker);
  }, [resendAt]);
  // After a resend, `now` is out of date until the first tick, and would make the wait too long.
  return Math.max(0, Math.ceil(Math.min(resendAt - now, RESEND_WAIT_MS) / SECOND_MS));
}

interface LinkProps {
  label: string;
  onPress: () => void;
  disabled: boolean;
  isWaiting?: boolean;
}

const Link = ({ label, onPress, disabled, isWaiting }: LinkProps) => (
  <Touchable dim={0.6} hitSlop={8} disabled={disabled || isWaiting} onPress={onPress} style={styles.link}>
    <Text
      variant="metaStrong"
      color={isWaiting ? 'textTertiary' : 'accent'}
      style={isWaiting && styles.ticking}
    >
      {label}
    </Text>
  </Touchable>
);

export function CodeStep({ flow }: { flow: SignInFlow }) {
  const { t } = useTranslation();
  const { sentTo = '', code, busy, error, resendAt, focusRequests } = useStore(flow.state);
  const seconds = useSecondsUntil(resendAt);
  const time = `${Math.floor(seconds / 60)}:${pad(seconds % 60)}`;
  const isBusy = busy !== undefined;
  const field = useRef<TextInput>(null);
  // Runs on mount and after each increase of the counter. A flag that stays true wouldn't do: two
  // wrong codes in a row each raise the counter, and so each bring the focus back.
  useEffect(() => field.current?.focus(), [focusRequests]);
  return (
    <>
      <View style={styles.heading}>
        <Text variant="label">{t('settings.account.codeLabel')}</Text>
        <Text variant="meta" color="textSecondary">
          {t('settings.account.codeSentTo', { email: sentTo })}
        </Text>
      </View>
      <CodeBoxes
        ref={field}
        value={code}
        onChange={flow.setCode}
        onComplete={flow.verifyCode}
        error={error !== undefined}
        accessibilityLabel={t('settings.account.codeLabel')}
      />
      <Button
        full
        label={t('settings.account.verify')}
        loading={busy === 'code'}
        disabled={isBusy || code.length < CODE_LENGTH}
        onPress={() => flow.verifyCode(code)}
      />
      <View style={styles.links}>
        <Link
          label={seconds > 0 ? t('settings.account.resendIn', { time }) : t('settings.account.resendCode')}
          isWaiting={seconds > 0}
          disabled={isBusy}
          onPress={flow.resendCode}
        />
        <Link label={t('settings.account.changeEmail')} disabled={isBusy} onPress={flow.changeEmail} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  heading: { gap: space.xs },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: space.lg,
    marginVertical: -space.sm,
  },
  link: { minHeight: 44, justifyContent: 'center' },
  // Only for the countdown: tabular figures would turn "E-Mail" into "E - Mail".
  ticking: { fontVariant: ['tabular-nums'] },
});
