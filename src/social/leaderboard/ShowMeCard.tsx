/*
 * Lets the user join the global board with one tap on a settings-like row. The request runs
 * through useBusy, which disables the row meanwhile; success goes to the caller and failure
 * appears as text below the row.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { socialErrorText } from '@/account/socialErrors';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { groupApi } from '@/groups/groupApi';
import { Card, ListRow, Live, Text } from '@/ui';
import { useBusy } from '../common/useBusy';

/** Offers a place on the global board to a user who hasn't joined it. */
export function ShowMeCard({ onJoined }: { onJoined: () => void }) {
  const { t } = useTranslation();
  const [error, setError] = useState<string>();
  const [isBusy, run] = useBusy();

  function join() {
    // Removes the message of an earlier try, so that it doesn't stand there during the new
    // request.
    setError(undefined);
    run(() => groupApi.setGlobal(true).then(onJoined, (failure) => setError(socialErrorText(failure))));
  }

  // The row stays unchecked even after success. The screen takes the whole card away once the
  // standing says that the user has joined.
  return (
    <Card padding="rows">
      <ListRow
        titleStrong
        title={t('social.privacy.showOnGlobal')}
        subtitle={t('social.privacy.showOnGlobalSub')}
        onPress={join}
        checked={false}
        disabled={isBusy}
      />
      <Live style={styles.error}>
        {error && (
          <Text variant="meta" color="danger">
            {error}
          </Text>
        )}
      </Live>
    </Card>
  );
}

const styles = StyleSheet.create({ error: { marginHorizontal: space.lg, marginBottom: space.md } });
