/*
 * Creates the page object for one group and shows what its store holds: the list once there is a
 * detail, otherwise a spinner or a notice. The object takes its cached content on mount, refreshes
 * whenever the screen gains focus, and follows live changes through `useLiveRefresh`.
 */
import { Stack, useIsFocused, useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { useAccount } from '@/account/useAccount';
import { useTranslation } from '@/core/i18n';
import { AccountGate } from '../common/AccountGate';
import { Centred, GoneCard, LoadFailed, Spinner } from '../common/notices';
import { useLiveRefresh } from '../common/useLiveRefresh';
import { GroupList } from './GroupList';
import { createGroupPage } from './groupPage';

/**
 * The key starts a new `Group` for another id, since the page object is created once and keeps the
 * id it was given.
 */
export function GroupScreen() {
  const id = String(useLocalSearchParams().id);
  const { user } = useAccount();
  return (
    <>
      {!user && <PlainHeader />}
      <AccountGate>{(userId) => <Group key={id} id={id} userId={userId} />}</AccountGate>
    </>
  );
}

/** Resets the header, which may still have the group's title and buttons. */
function PlainHeader() {
  const { t } = useTranslation();
  return <Stack.Screen options={{ title: t('social.screens.group'), headerRight: undefined }} />;
}

function Group({ id, userId }: { id: string; userId: string }) {
  const [page] = useState(() => createGroupPage(id, userId));
  const { detail, isGone, failed } = useStore(page.state);
  const isFocused = useIsFocused();

  // Asked for before the refresh below, so that older content can fill the wait.
  useEffect(() => void page.showCached(), [page]);
  // Runs again on each return to this screen, so a name changed on the edit page is fetched anew.
  useEffect(() => {
    if (isFocused) void page.refresh();
  }, [page, isFocused]);
  useLiveRefresh(page.follow);

  // `isGone` wins over a detail that is still held. A failed load counts only without a detail, as
  // `GroupList` reports failures itself.
  if (detail && !isGone) return <GroupList page={page} detail={detail} />;
  return (
    <>
      <PlainHeader />
      <Centred>
        {isGone ? (
          <GoneCard of="group" />
        ) : failed.group ? (
          <LoadFailed onRetry={page.refresh} />
        ) : (
          <Spinner />
        )}
      </Centred>
    </>
  );
}
