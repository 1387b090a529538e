import { router } from 'expo-router';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { layout, radius, space } from '@/core/tokens';
import { serverReached } from '@/core/untilDone';
import { CentredText, NoticeCard } from '@/groups/NoticeCard';
import { Button, Card, Icon, Text, Touchable, useShownText } from '@/ui';
import { useBusy } from './useBusy';
import { useLiveRefresh } from './useLiveRefresh';

type Retry = { onRetry: () => Promise<unknown> };

/** Fills a page that has only one thing to show. */
export const Centred = ({ children }: { children: ReactNode }) => <View style={styles.page}>{children}</View>;

export function Spinner({ padded = true }) {
  const { colors } = useTheme();
  return <ActivityIndicator color={colors.accent} style={padded && styles.spinner} />;
}

/** A green dot, which means that someone is studying. */
export function LiveDot() {
  const { colors } = useTheme();
  return <View style={[styles.dot, { backgroundColor: colors.success }]} />;
}

/**
 * Retries a failed load not only on a press, but also with each live refresh, and when the server can be
 * reached again.
 */
function useRetry({ onRetry }: Retry) {
  const [isBusy, run] = useBusy();
  const retry = () => run(onRetry);
  useLiveRefresh(retry);
  const comeBack = useEffectEvent(retry);
  useEffect(() => serverReached.subscribe(() => comeBack()), []);
  return { isBusy, retry };
}

/** Shown in place of content that couldn't be loaded. */
export function LoadFailed({ message, ...rest }: Retry & { message?: string }) {
  const { t } = useTranslation();
  const { isBusy, retry } = useRetry(rest);
  const text = message ?? t('social.errors.generic');
  useShownText(text);
  return (
    <View role="alert" style={styles.failed}>
      <CentredText>{text}</CentredText>
      <Button
        variant="secondary"
        size="sm"
        label={t('social.errors.retry')}
        loading={isBusy}
        onPress={retry}
      />
    </View>
  );
}

/** Shown in place of a list that is still loading, or couldn't be loaded. */
export const PendingCard = ({ failed, onRetry }: Retry & { failed: boolean }) => (
  <Card padding="none">{failed ? <LoadFailed onRetry={onRetry} /> : <Spinner />}</Card>
);

/** Shown above older content that couldn't be refreshed. */
export function RefreshFailed(props: Retry) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isBusy, retry } = useRetry(props);
  const text = t('social.errors.generic');
  useShownText(text);
  return (
    <View role="alert">
      <Touchable
        dim={0.6}
        disabled={isBusy}
        aria-busy={isBusy}
        onPress={retry}
        style={[styles.strip, { backgroundColor: colors.surfaceAlt }]}
      >
        <Icon name="cloud-off-outline" size={18} color="textSecondary" />
        <Text variant="meta" color="textSecondary" style={styles.fill}>
          {text}
        </Text>
        {/* Hidden but not removed while busy, or screen readers would repeat the alert after each retry. */}
        <Text variant="metaStrong" color="accent" style={isBusy && styles.covered}>
          {t('social.errors.retry')}
        </Text>
        {isBusy && (
          <View aria-hidden style={styles.busy}>
            <Spinner padded={false} />
          </View>
        )}
      </Touchable>
    </View>
  );
}

const GONE = {
  invite: { emoji: '🔗', message: 'social.join.notFound' },
  group: { emoji: '👋', message: 'social.group.gone' },
} as const;

/** For an invite that no longer works, or a group that the user isn't in. */
export function GoneCard({ of }: { of: keyof typeof GONE }) {
  const { t } = useTranslation();
  const { emoji, message } = GONE[of];
  useShownText(t(message));
  return (
    <View role="alert">
      <NoticeCard emoji={emoji} message={t(message)}>
        <Button
          variant="secondary"
          label={t('social.screens.groups')}
          onPress={() => router.dismissTo('/friends')}
        />
      </NoticeCard>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: {
    flex: 1,
    justifyContent: 'center',
    padding: layout.gutter,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
  },
  spinner: { margin: space.xl },
  dot: { width: 8, height: 8, borderRadius: radius.pill },
  failed: { alignItems: 'center', gap: space.md, padding: space.xl },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    padding: space.md,
    borderRadius: radius.md,
  },
  covered: { opacity: 0 },
  busy: { position: 'absolute', end: space.md },
});
