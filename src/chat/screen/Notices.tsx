import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { Button, goBack, Icon, Text, useShownText } from '@/ui';

export function Loading() {
  const { colors } = useTheme();
  return <ActivityIndicator color={colors.accent} style={styles.block} />;
}

export function LoadFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  // Gets the same text as the one displayed below, so the two have to be changed together.
  useShownText(t('chat.loadFailed'));
  return (
    <View role="alert" style={styles.block}>
      <Text color="textSecondary" style={styles.text}>
        {t('chat.loadFailed')}
      </Text>
      <Button variant="secondary" label={t('chat.tryAgain')} onPress={onRetry} />
    </View>
  );
}

/**
 * The reason is part of the translation key, 'gone' becoming `chat.gone`, so a new reason also
 * needs a text under its name. There is no retry here, only a way back.
 */
export function Unavailable({ reason }: { reason: 'gone' | 'disabled' }) {
  const { t } = useTranslation();
  useShownText(t(`chat.${reason}`));
  return (
    <View role="alert" style={styles.block}>
      <Icon name="chat-remove-outline" size={48} color="textTertiary" />
      <Text color="textSecondary" style={styles.text}>
        {t(`chat.${reason}`)}
      </Text>
      <Button variant="secondary" label={t('chat.back')} onPress={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.lg, padding: space.xxxl },
  text: { textAlign: 'center', maxWidth: 360 },
});
