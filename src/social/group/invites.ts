/*
 * Passes on a group's invite, either as a shared message with a link or as a bare code on the
 * clipboard.
 */
import { t } from '@/core/i18n';
import { shareMessage } from '@/feedback/outreach';
import { inviteLink } from '@/groups/groupApi';
import type { GroupSummary } from '@/groups/records';
import { copyText } from '@/platform/clipboard';
import { screenReader } from '@/platform/screenReader';

export const shareInvite = ({ name, isPublic, inviteCode }: GroupSummary) =>
  shareMessage(
    t(isPublic ? 'social.publicGroups.shareMessage' : 'social.group.shareMessage', {
      name,
      link: inviteLink(inviteCode),
    }),
  );

/** Resolves to whether the code is on the clipboard. */
export async function copyCode(code: string): Promise<boolean> {
  const isCopied = await copyText(code);
  // Announced only after the copy has succeeded. On failure, the caller gets false and has to tell
  // the user.
  if (isCopied) screenReader.announce(t('social.group.codeCopied'));
  return isCopied;
}
