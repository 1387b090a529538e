import { useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { groupApi, isNotFound } from '@/groups/groupApi';
import type { GroupSummary } from '@/groups/records';
import { goBack } from '@/ui';
import { AccountGate } from '../common/AccountGate';
import { Centred, GoneCard, LoadFailed, Spinner } from '../common/notices';
import { GroupForm } from './GroupForm';

export function EditGroupScreen() {
  const id = String(useLocalSearchParams().id ?? '');
  return <AccountGate>{() => <EditGroup key={id} id={id} />}</AccountGate>;
}

function EditGroup({ id }: { id: string }) {
  const [group, setGroup] = useState<GroupSummary | 'gone' | 'failed'>();
  const load = () =>
    groupApi.get(id, { members: false }).then(
      (detail) => setGroup(detail.group),
      (error) => setGroup(isNotFound(error) ? 'gone' : 'failed'),
    );
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);

  if (typeof group === 'object') {
    return (
      <GroupForm saved={group} onSubmit={(name, icon) => groupApi.rename(id, name, icon).then(goBack)} />
    );
  }
  return (
    <Centred>{group === 'gone' ? <GoneCard /> : group ? <LoadFailed onRetry={load} /> : <Spinner />}</Centred>
  );
}
