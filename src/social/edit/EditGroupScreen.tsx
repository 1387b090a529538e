/*
 * Loads one group by the id in the route and hands it to the shared form, whose save renames the
 * group and then moves on. Until the load succeeds, the page shows a spinner, a notice with a
 * retry or a card for a missing group.
 */
import { useLocalSearchParams } from 'expo-router';
import { groupApi, isNotFound } from '@/groups/groupApi';
import { useGoOn } from '@/ui';
import { AccountGate } from '../common/AccountGate';
import { Centred, GoneCard, LoadFailed, Spinner } from '../common/notices';
import { useLoad } from '../common/useLoad';
import { GroupForm } from './GroupForm';

export function EditGroupScreen() {
  const id = String(useLocalSearchParams().id ?? '');
  // The key remounts `EditGroup` for another id, because `useLoad` loads only on mount.
  return <AccountGate>{() => <EditGroup key={id} id={id} />}</AccountGate>;
}

function EditGroup({ id }: { id: string }) {
  const { loaded, error, retry } = useLoad(() => groupApi.get(id, { members: false }));
  const goOn = useGoOn();

  async function save(name: string, icon: string) {
    try {
      await groupApi.rename(id, name, icon);
      goOn();
    } catch (failure) {
      // Other errors go back to the form, which shows them and keeps what was typed.
      if (!isNotFound(failure)) throw failure;
      // The user is no longer in the group. Loading it again fails, too, and then `GoneCard` shows.
      await retry();
    }
  }

  // A failed `retry` replaces the whole outcome, so `loaded` becomes undefined and the form gives
  // way to a notice.
  if (loaded) return <GroupForm saved={loaded.group} onSubmit={save} />;
  return (
    <Centred>
      {isNotFound(error) ? <GoneCard of="group" /> : error ? <LoadFailed onRetry={retry} /> : <Spinner />}
    </Centred>
  );
}
