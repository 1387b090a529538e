import { useState } from 'react';
import { socialErrorText } from '@/account/socialErrors';
import { forgetChat } from '@/chat/entry';
import { t } from '@/core/i18n';
import { refreshGroupFeedState } from '@/groups/GroupFeedBridge';
import { groupApi, isForbidden, isNotFound } from '@/groups/groupApi';
import type { GroupRole, GroupSummary, Person, ReportReason } from '@/groups/records';
import { showAlert, useGoOn } from '@/ui';
import { useBusy } from '../common/useBusy';
import type { GroupPage } from './groupPage';

/** The member whom an action is about. A row of the leaderboard has no role, so it only offers to report. */
export type Target = Person & { role?: GroupRole };

export type Confirmation = { kind: 'reset' | 'leave' | 'delete' } | { kind: 'remove'; member: Target };

export type GroupDialog =
  Confirmation | { kind: 'choices'; member: Target } | { kind: 'report'; member: Target };

/** The actions that a group's page offers, and the one dialog that is open for them. */
export function useGroupActions(group: GroupSummary, page: GroupPage) {
  const [dialog, setDialog] = useState<GroupDialog>();
  const [isBusy, run] = useBusy();
  const goOn = useGoOn();
  const { id } = group;

  /** Runs an action, then closes the dialog. If the action failed, a dialog with a typed text stays open. */
  const perform = (work: () => Promise<unknown>, holdsText = false) =>
    run(async () => {
      try {
        await work();
      } catch (error) {
        // The member has left, or the user now has another role or none. Reload the page to show that.
        if (isNotFound(error) || isForbidden(error)) await page.refresh(true);
        const { isGone } = page.state.getState();
        if (!isGone) showAlert({ title: socialErrorText(error) });
        if (holdsText && !isGone) return;
      }
      setDialog(undefined);
    });

  async function carryOut(confirmation: Confirmation): Promise<void> {
    if (confirmation.kind === 'remove') {
      await groupApi.remove(id, confirmation.member.profileId);
      await page.reloadMembers();
    } else if (confirmation.kind === 'reset') {
      page.changeDetail({ group: { ...group, ...(await groupApi.resetInvite(id)) } });
    } else {
      await (confirmation.kind === 'leave' ? groupApi.leave(id) : groupApi.deleteGroup(id));
      void forgetChat(id);
      refreshGroupFeedState(true);
      goOn();
    }
  }

  return {
    dialog,
    isBusy,
    ask: (next: GroupDialog) => setDialog(next),
    choose: (member: Target) => setDialog({ kind: 'choices', member }),
    close: () => !isBusy && setDialog(undefined),
    confirm: (confirmation: Confirmation) => perform(() => carryOut(confirmation)),

    toggleAdmin: ({ profileId, role }: Target) =>
      perform(() =>
        groupApi.setRole(id, profileId, role === 'admin' ? 'member' : 'admin').then(page.reloadMembers),
      ),

    report: ({ profileId }: Target, reason: ReportReason, text?: string) =>
      perform(
        () =>
          groupApi
            .report(id, profileId, reason, text)
            .then(() => showAlert({ title: t('social.group.reported') })),
        text !== undefined,
      ),
  };
}

export type GroupActions = ReturnType<typeof useGroupActions>;
