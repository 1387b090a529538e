import { router } from 'expo-router';
import { needsConsent } from '@/account/socialErrors';
import { refreshGroupFeedState } from '@/groups/GroupFeedBridge';
import { groupApi } from '@/groups/groupApi';
import { AccountGate } from '../common/AccountGate';
import { consentHref, groupHref } from '../common/links';
import { GroupForm } from './GroupForm';

/** What follows takes the form's place, so that the way back doesn't lead to it. */
async function create(name: string, icon: string): Promise<void> {
  try {
    const { group } = await groupApi.create(name, icon);
    refreshGroupFeedState(true);
    router.replace(groupHref(group.id));
  } catch (error) {
    if (!needsConsent(error)) throw error;
    router.replace(consentHref('create'));
  }
}

export const CreateGroupScreen = () => <AccountGate>{() => <GroupForm onSubmit={create} />}</AccountGate>;
