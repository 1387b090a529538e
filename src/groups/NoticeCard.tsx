/*
 * Builds centred cards for pages that have a message to show in place of content. The sign-in card
 * is one such notice, with a button that opens the sign-in page.
 */
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { Button, Card, Text } from '@/ui';
import type { TextProps } from '@/ui/Text';
import { Emoji } from './Avatar';

/**
 * The props come after the defaults, so a caller can replace variant and colour, as the title
 * below does. A caller's style is added to the centring and doesn't replace it.
 */
export const CentredText = ({ style, ...props }: TextProps) => (
  <Text variant="bodySm" color="textSecondary" {...props} style={[styles.centredText, style]} />
);

interface NoticeCardProps {
  emoji: string;
  emojiSize?: number;
  title?: string;
  message: string;
  /**
   * Placed below the message, usually for a button.
   */
  children?: ReactNode;
}

/**
 * Without a title, the message follows the emoji directly. The card's gap spaces all parts, so
 * children need no margin of their own.
 */
export const NoticeCard = ({ emoji, emojiSize = 40, title, message, children }: NoticeCardProps) => (
  <Card style={styles.notice}>
    <Emoji emoji={emoji} size={emojiSize} />
    {title && (
      <CentredText variant="sectionTitle" color="text">
        {title}
      </CentredText>
    )}
    <CentredText>{message}</CentredText>
    {children}
  </Card>
);

/** Replaces the content of a page that only signed-in users can see. */
export function SignInCard() {
  const { t } = useTranslation();
  return (
    <NoticeCard
      emoji="👋"
      title={t('social.groups.signedOutTitle')}
      message={t('social.groups.signedOutBody')}
    >
      <Button
        full
        icon="login"
        label={t('social.groups.signIn')}
        onPress={() => router.navigate('/sign-in')}
      />
    </NoticeCard>
  );
}

const styles = StyleSheet.create({
  centredText: { textAlign: 'center' },
  notice: { alignItems: 'center', gap: space.md, paddingVertical: space.xxl },
});
