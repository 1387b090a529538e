import { useIsFocused, useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { AccountGate } from '../common/AccountGate';
import { Centred, GoneCard, LoadFailed, Spinner } from '../common/notices';
import { useLiveRefresh } from '../common/useLiveRefresh';
import { GroupList } from './GroupList';
import { createGroupPage } from './groupPage';

export function GroupScreen() {
  const id = String(useLocalSearchParams().id);
  return <AccountGate>{() => <Group key={id} id={id} />}</AccountGate>;
}

function Group({ id }: { id: string }) {
  const [page] = useState(() => createGroupPage(id));
  const { detail, isGone, failed } = useStore(page.state);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isFocused) void page.refresh();
  }, [page, isFocused]);
  useLiveRefresh(page.loadPresence, !isGone);

  if (detail && !isGone) return <GroupList page={page} detail={detail} />;
  return (
    <Centred>
      {isGone ? <GoneCard /> : failed.group ? <LoadFailed onRetry={page.refresh} /> : <Spinner />}
    </Centred>
  );
}
