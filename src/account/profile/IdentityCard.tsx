/*
 * Shows who is signed in, as a card in one of three forms. The account hook supplies the state: if
 * the identity can't be loaded, the card offers another try, without a user it offers to sign in,
 * and otherwise it shows the picture, name and email address. A retry that fails is ignored here,
 * and the card stays as long as the hook reports the same state.
 */
import { router } from 'expo-router';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { Button, Card, Icon, Text } from '@/ui';
import { type AccountState, useAccount } from '../useAccount';

/**
 * Sizes both the picture and the icon that replaces it, so the texts start at the same place. Half
 * of it, 24, is the radius that makes the picture round.
 */
const PICTURE = 48;

/** Shown while the identity service can't be loaded and it isn't known who is signed in. */
function UnknownIdentity({ retry }: Required<Pick<AccountState, 'retry'>>) {
  const { t } = useTranslation();
  return (
    <Card style={styles.unknown}>
      <Text variant="bodySm" color="textSecondary">
        {t('settings.account.errorGeneric')}
      </Text>
      <Button
        full
        variant="secondary"
        label={t('social.errors.retry')}
        onPress={() => retry().catch(() => {})}
      />
    </Card>
  );
}

export function IdentityCard() {
  const { t } = useTranslation();
  const { isLoaded, retry, user } = useAccount();
  // This has to come before the check for a user: otherwise somebody whose identity merely failed
  // to load would be told that they are signed out. While loading without a retry function, a
  // missing user does lead to the sign-in card.
  if (!isLoaded && retry) return <UnknownIdentity retry={retry} />;
  if (!user) {
    return (
      <Card>
        <Text variant="cardTitle">{t('settings.account.signedOutTitle')}</Text>
        <Text variant="bodySm" color="textSecondary" style={styles.body}>
          {t('settings.account.signedOutBody')}
        </Text>
        <Button
          full
          icon="login"
          label={t('settings.account.signIn')}
          onPress={() => router.navigate('/sign-in')}
        />
      </Card>
    );
  }
  // The email address takes the first line if there is no name. The second line appears only if
  // both exist, so the address isn't shown twice.
  return (
    <Card style={styles.row}>
      {user.imageUrl ? (
        <Image source={{ uri: user.imageUrl }} accessible={false} style={styles.picture} />
      ) : (
        <Icon name="account-circle" size={PICTURE} color="textTertiary" />
      )}
      <View style={styles.texts}>
        <Text variant="caption" color="textSecondary">
          {t('settings.account.signedInAs')}
        </Text>
        <Text variant="bodyStrong" numberOfLines={1}>
          {user.name ?? user.email}
        </Text>
        {user.name && user.email ? (
          <Text variant="meta" color="textSecondary" numberOfLines={1}>
            {user.email}
          </Text>
        ) : null}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  unknown: { gap: space.lg },
  body: { marginTop: space.xs, marginBottom: space.lg },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  texts: { flex: 1, gap: 2 },
});
