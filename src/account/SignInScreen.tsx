/*
 * Signs the student in by email in two steps on one card: enter the address, then the code. The
 * state of both steps lives in a flow object created here, and `sentTo` in it decides which step
 * is shown. The identity client arrives separately through a store and may still be missing when
 * the screen opens. Leaving the screen depends on `isSignedIn` alone, not on a step reporting
 * success.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useStore } from 'zustand';
import { useTranslation } from '@/core/i18n';
import { card, font, lh, ls, radius, space, typeface } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { onKeyboardHeight } from '@/platform/keyboard';
import { useKeyboardHeight } from '@/platform/keyboardTracking';
import { Card, Icon, Live, Text, useGoOn } from '@/ui';
import { signInClient } from './services';
import { CodeStep } from './signIn/CodeStep';
import { EmailStep } from './signIn/EmailStep';
import { createSignInFlow, type SignInState } from './signIn/signInFlow';
import { SmoothHeight, StepFade } from './signIn/stepMotion';
import { useAccount } from './useAccount';

/**
 * Reads the store at the moment of the call. The flow gets this function instead of a client, so
 * it can be created before the client exists.
 */
function readyClient() {
  const { client } = signInClient.getState();
  if (!client) throw new Error('The identity service is not ready');
  return client;
}

export function SignInScreen() {
  const { t } = useTranslation();
  const { isSignedIn } = useAccount();
  const client = useStore(signInClient, (state) => state.client);
  // The initializer runs once per mount, so renders and a late client don't reset an address that
  // was already entered.
  const [flow] = useState(() => createSignInFlow(readyClient));
  const { sentTo, resendAt, error, notice } = useStore(flow.state);
  const padding = useContentPadding(space.xxxl);

  // As an effect event, the newest `goOn` is called without being a dependency. The effect below
  // therefore runs on mount and when `isSignedIn` changes, not on every render.
  const goOn = useEffectEvent(useGoOn());
  useEffect(() => {
    if (isSignedIn) goOn();
  }, [isSignedIn]);

  const warmUp = client?.warmUp;
  // Waits for the client, and runs again only if `warmUp` itself changes. Whatever `warmUp`
  // returns becomes the effect's cleanup.
  useEffect(() => warmUp?.(), [warmUp]);

  const keyboard = useKeyboardHeight(true);
  // The shared value is read inside the animated style, so the padding follows the keyboard
  // without rendering the screen again.
  const lift = useAnimatedStyle(() => ({ paddingBottom: keyboard.get() }));
  const scroll = useRef<ScrollView>(null);
  useEffect(() => onKeyboardHeight((height) => height > 0 && scroll.current?.scrollToEnd()), []);

  // This is also the key of `StepFade`, so going from one step to the other mounts a new one. A
  // change of address while `sentTo` stays set does not.
  const direction = sentTo ? 'forward' : 'back';
  return (
    <Animated.View style={[styles.fill, lift]}>
      <ScrollView ref={scroll} contentContainerStyle={padding} keyboardShouldPersistTaps="handled">
        <View style={styles.column}>
          <Image source={require('../../assets/icon.png')} accessible={false} style={styles.icon} />
          <Text role="heading" style={[styles.heading, { lineHeight: lh(32), letterSpacing: ls(-0.5) }]}>
            {t('settings.account.heading')}
          </Text>
          <Card padding="none">
            <SmoothHeight style={styles.card}>
              <StepFade key={direction} direction={direction} animate={resendAt > 0} style={styles.step}>
                {sentTo ? (
                  <CodeStep flow={flow} />
                ) : (
                  <EmailStep flow={flow} offersGoogle={client?.continueWithGoogle !== undefined} />
                )}
              </StepFade>
              <MessageLine error={error} notice={notice} />
            </SmoothHeight>
          </Card>
          <View style={styles.privacy}>
            <Icon name="lock-outline" size={14} color="textTertiary" />
            <Text variant="caption" color="textTertiary" style={styles.privacyText}>
              {t('settings.account.privacyNote')}
            </Text>
          </View>
        </View>
      </ScrollView>
    </Animated.View>
  );
}

/**
 * An error hides a notice if both are set. `Live` stays mounted without a message; only its
 * content comes and goes.
 */
const MessageLine = ({ error, notice }: Pick<SignInState, 'error' | 'notice'>) => (
  <Live>
    {error || notice ? (
      <View style={styles.message}>
        <Icon
          name={error ? 'alert-circle-outline' : 'email-check-outline'}
          size={16}
          color={error ? 'danger' : 'accent'}
        />
        <Text variant="meta" color={error ? 'danger' : 'textSecondary'} style={styles.fill}>
          {error ?? notice}
        </Text>
      </View>
    ) : null}
  </Live>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { width: '100%', maxWidth: 440, alignSelf: 'center', gap: space.lg },
  icon: { width: 56, height: 56, borderRadius: radius.lg, alignSelf: 'center' },
  heading: { ...typeface(font.bold), fontSize: 26, textAlign: 'center', marginBottom: space.sm },
  card: { padding: card.padding },
  step: { gap: space.lg },
  message: { flexDirection: 'row', gap: space.sm, marginTop: space.md },
  privacy: { flexDirection: 'row', justifyContent: 'center', gap: 6, paddingHorizontal: space.lg },
  privacyText: { flexShrink: 1, textAlign: 'center' },
});
