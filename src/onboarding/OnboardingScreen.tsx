import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { richText, useTranslation } from '@/core/i18n';
import { layout, space } from '@/core/tokens';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { Button, Text } from '@/ui';

/** The first launch: a welcome, and off to the home tab. */
export default function OnboardingScreen({ onComplete }: { onComplete: () => void }) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const saveSettings = useStudyTimer((state) => state.saveSettings);
  const [leaving, setLeaving] = useState(false);

  const start = async () => {
    setLeaving(true);
    if (await saveSettings({ onboarding_complete: true })) onComplete();
    else setLeaving(false);
  };

  return (
    <View style={[styles.page, { paddingTop: top + space.xxxl, paddingBottom: bottom + space.xxl }]}>
      <View style={styles.welcome}>
        <Text variant="screenTitle" role="heading" style={styles.centred}>
          {richText('onboarding.welcome.title').map((piece) => (
            <Text key={piece.text} variant="screenTitle" color={piece.tag ? 'accent' : 'text'}>
              {piece.text}
            </Text>
          ))}
        </Text>
        <Text color="textSecondary" style={styles.centred}>
          {t('onboarding.welcome.subtitle')}
        </Text>
      </View>
      <Button label={t('onboarding.getStarted')} disabled={leaving} onPress={start} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: layout.gutter },
  welcome: { flex: 1, justifyContent: 'center', gap: space.md },
  centred: { textAlign: 'center' },
});
