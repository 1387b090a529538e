import { t } from '@/core/i18n';
import type { GroupSummary } from '@/groups/records';
import type { ChatProfileMap } from './records';

const NAME_COLORS = [
  ...['#E5484D', '#D6409F', '#8E4EC6', '#3E63DD', '#0090FF'],
  ...['#12A594', '#30A46C', '#F76B15', '#A18072', '#E54666'],
];

/** Someone's own colour, the same on every device. */
export function nameColor(profileId: string): string {
  let hash = 0;
  for (let at = 0; at < profileId.length; at++) hash = (hash * 31 + profileId.charCodeAt(at)) | 0;
  return NAME_COLORS[Math.abs(hash) % NAME_COLORS.length]!;
}

/** Who is in a chat, as its viewer sees them. */
export interface People {
  profiles: ChatProfileMap;
  meId: string | undefined;
}

export function senderName({ profiles, meId }: People, profileId: string): string {
  if (profileId === meId) return t('chat.you');
  const profile = profiles[profileId];
  if (!profile) return t('chat.deletedAccount');
  return profile.username || profile.displayName?.trim() || t('social.group.someone');
}

export const chatTitle = ({ emoji, name }: Pick<GroupSummary, 'emoji' | 'name'>) =>
  `${emoji ?? ''} ${name}`.trim();
