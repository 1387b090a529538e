/*
 * Shows a full-page alert with an icon, two texts and a single button, which calls `retryLoad` of
 * the study timer. The page keeps no state and doesn't navigate, so what follows a retry is up to
 * the component that renders it.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { layout, space } from '@/core/tokens';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { Button } from '@/ui/Button';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';

/** The record could not be read. Nothing is lost, and nothing may be written over it. */
export function LoadFailedPage() {
  const { t } = useTranslation();
  const retryLoad = useStudyTimer((state) => state.retryLoad);
  return (
    <View role="alert" style={styles.page}>
      <Icon name="alert-circle-outline" size={56} color="danger" />
      <Text variant="modalTitle" style={styles.centred}>
        {t('misc.errorBoundary.title')}
      </Text>
      <Text variant="bodySm" color="textSecondary" style={styles.centred}>
        {t('misc.errorBoundary.message')}
      </Text>
      <Button label={t('misc.errorBoundary.tryAgain')} onPress={() => retryLoad()} />
    </View>
  );
}

/**
 * The texts need their own `textAlign`: `alignItems` centres their boxes, but not the lines of a
 * text that wraps.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.lg,
    padding: layout.gutter * 2,
  },
  centred: { textAlign: 'center' },
});
