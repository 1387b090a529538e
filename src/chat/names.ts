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

/** A member's colour, the same on every device. */
export const nameColor = (profileId: string) => NAME_COLORS[hashOf(profileId) % NAME_COLORS.length]!;

/** The people in a chat, and which of them is the viewer. */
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

/**
 * Replacements for messages without text, by kind of content: `shown` on the screen, `said` by screen
 * readers.
 */
const WORDLESS = {
  image: { shown: () => messagePreview('', true), said: () => t('chat.photo') },
} satisfies Record<Exclude<keyof ChatContent, 'text' | 'mentions' | 'reactions'>, unknown>;
const KINDS = Object.keys(WORDLESS) as (keyof typeof WORDLESS)[];

type Told = Pick<ChatMessage, 'text'> & Partial<ChatMessage>;

/**
 * Returns a message's text or, if it has none, a replacement. A quote doesn't say what its message had
 * besides text, but so far that can only be a photo.
 */
export function lineOf(message: Told, form: 'shown' | 'said'): string {
  const kind = KINDS.find((name) => message[name]) ?? 'image';
  return markMentions(message.text) || WORDLESS[kind][form]();
}
