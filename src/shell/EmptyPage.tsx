import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { Button, goBack, Text } from '@/ui';

/** A page that has its place in the app but no content yet. */
export function EmptyPage() {
  const { t } = useTranslation();
  return (
    <View style={styles.page}>
      <Text variant="bodySm" color="textSecondary">
        {t('settings.backup.notAvailableTitle')}
      </Text>
      <Button variant="secondary" label={t('misc.goBack')} onPress={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.lg },
});
