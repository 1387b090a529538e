import { needsConsent } from '@/account/socialErrors';
import { refreshGroupFeedState } from '@/groups/GroupFeedBridge';
import { groupApi } from '@/groups/groupApi';
import { useGoOn } from '@/ui';
import { AccountGate } from '../common/AccountGate';
import { GroupForm } from './GroupForm';

/** The next page replaces this one, so that going back doesn't lead to the form. */
export function CreateGroupScreen() {
  const goOn = useGoOn();
  async function create(name: string, icon: string): Promise<void> {
    try {
      const { group } = await groupApi.create(name, icon);
      refreshGroupFeedState(true);
      goOn({ pathname: '/groups/[id]', params: { id: group.id } });
    } catch (error) {
      if (!needsConsent(error)) throw error;
      // biome-ignore lint/suspicious/noThenProperty: a parameter of that page
      goOn({ pathname: '/groups/privacy', params: { then: 'create' } });
    }
  }
  return <AccountGate>{() => <GroupForm onSubmit={create} />}</AccountGate>;
}
