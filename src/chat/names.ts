import { t } from '@/core/i18n';
import { hashOf } from '@/core/numbers';
import type { GroupSummary } from '@/groups/records';
import { markMentions } from './mentions';
import type { ChatContent, ChatMessage, ChatProfileMap } from './records';
import { messagePreview } from './rules';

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

/** What a message can be that has no text, as it is shown in a line and as it is said. */
const WORDLESS = {
  image: { shown: () => messagePreview('', true), said: () => t('chat.photo') },
} satisfies Record<Exclude<keyof ChatContent, 'text' | 'mentions' | 'reactions'>, unknown>;
const KINDS = Object.keys(WORDLESS) as (keyof typeof WORDLESS)[];

type Told = Pick<ChatMessage, 'text'> & Partial<ChatMessage>;

/** A message in one line. What a quote holds besides its text isn't known: so far that can only be a photo. */
export function lineOf(message: Told, form: 'shown' | 'said'): string {
  const kind = KINDS.find((name) => message[name]) ?? 'image';
  return markMentions(message.text) || WORDLESS[kind][form]();
}
