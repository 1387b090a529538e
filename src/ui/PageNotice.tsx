import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { damage } from '@/core/damage';
import { useTranslation } from '@/core/i18n';
import { layout, space } from '@/core/tokens';
import { isDeviceFull } from '@/platform/room';
import { Button } from './Button';
import { type GlyphName, Icon } from './Icon';
import { Text } from './Text';
import type { Color } from './useColor';
import { useShownText } from './useShownText';

interface PageNoticeProps {
  icon: GlyphName;
  iconColor?: Color;
  title: string;
  message: string;
  /** The button's label. */
  action: string;
  /** Called by the button, which shows a spinner until the returned promise resolves. */
  onAction: () => unknown;
  /** More buttons, below the first one. */
  children?: ReactNode;
}

/** Replaces a page's content when there is nothing to show, and says why. */
export function PageNotice({ icon, iconColor = 'textTertiary', title, message, ...props }: PageNoticeProps) {
  const [isBusy, setBusy] = useState(false);
  useShownText(`${title}. ${message}`);
  const act = async () => {
    setBusy(true);
    await props.onAction();
    setBusy(false);
  };
  return (
    <View role="alert" style={styles.page}>
      <Icon name={icon} size={56} color={iconColor} />
      <Text variant="modalTitle" style={styles.centred}>
        {title}
      </Text>
      <Text variant="bodySm" color="textSecondary" style={styles.centred}>
        {message}
      </Text>
      <Button label={props.action} loading={isBusy} onPress={act} style={styles.button} />
      {props.children}
    </View>
  );
}

/**
 * Shown when the database couldn't be read. Nothing is lost, and a retry may help, unless the file is
 * damaged: then a second button offers to reset it.
 */
export function ReadFailedNotice({ onRetry }: { onRetry: () => unknown }) {
  const { t } = useTranslation();
  const { isFound: isDamaged } = useStore(damage);
  const [isFull, setFull] = useState(false);
  useEffect(() => void isDeviceFull().then(setFull, () => {}), []);
  const cause = isFull ? 'full' : isDamaged ? 'damaged' : 'message';
  return (
    <PageNotice
      icon="alert-circle-outline"
      iconColor="danger"
      title={t('misc.errorBoundary.title')}
      message={t(`misc.errorBoundary.${cause}`)}
      action={t('misc.errorBoundary.tryAgain')}
      onAction={onRetry}
    >
      {isDamaged && (
        <Button
          variant="secondary"
          label={t('settings.about.resetRow')}
          onPress={() => damage.setState({ isResetAsked: true })}
        />
      )}
    </PageNotice>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.md,
    padding: layout.gutter * 2,
  },
  centred: { textAlign: 'center', maxWidth: 360 },
  button: { marginTop: space.sm },
});
