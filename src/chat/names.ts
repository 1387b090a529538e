import { t } from '@/core/i18n';
import { hashOf } from '@/core/numbers';
import type { GroupSummary } from '@/groups/records';
import type { ChatProfileMap } from './records';

const NAME_COLORS = [
  ...['#E5484D', '#D6409F', '#8E4EC6', '#3E63DD', '#0090FF'],
  ...['#12A594', '#30A46C', '#F76B15', '#A18072', '#E54666'],
];

/** Someone's own colour, the same on every device. */
export const nameColor = (profileId: string) => NAME_COLORS[hashOf(profileId) % NAME_COLORS.length]!;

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
