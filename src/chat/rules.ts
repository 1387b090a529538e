// Rules that the app and the server share: limits, and the formats of texts, names and ids.

import { DAY_MS, SECOND_MS } from '@/core/time';

export const CHAT_MAX_PRIVATE = 1000;
export const CHAT_MAX_PUBLIC = 500;
export const MAX_MENTIONS = 10;
/** The most messages that a device keeps of one group. */
export const KEEP_LOCAL = 1000;

export const CHAT_PAGE = 50;
export const SLOW_MODE_MS = 10 * SECOND_MS;

export const HEART = '❤️';
export const REACTIONS = ['👍', HEART, '😂', '😮', '😢', '🙏', '🔥', '👏'] as const;

export const CHAT_IMAGE_MAX_BYTES = 500_000;
export const CHAT_IMAGE_NAME_RE = /^[0-9a-f]{32}\.(?:jpg|png|webp)$/;
export const CHAT_IMAGES_PER_SEND = 10;
export const CHAT_IMAGES_PER_DAY = 20;
export const THUMB_PREFIX = 'data:image/jpeg;base64,';
export const THUMB_WIDTH = 48;
/** A thumbnail's base64 text has to be shorter than this. */
export const THUMB_LIMIT = 3900;

/** Returns when the daily quotas start again: at midnight UTC. */
export const quotaResetAt = (now: number) => (Math.floor(now / DAY_MS) + 1) * DAY_MS;

// Unicode 16's categories Cc and Cf, written out because Hermes may not know them, but without tab, line
// feed, the two joiners and the tag characters.
const INVISIBLE =
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what it looks for
  /[\u0000-\u0008\u000b-\u001f\u007f-\u009f\u00ad\u0600-\u0605\u061c\u06dd\u070f\u0890\u0891\u08e2\u180e\u200b\u200e\u200f\u202a-\u202e\u2060-\u2064\u2066-\u206f\ufeff\ufff9-\ufffb\u{110bd}\u{110cd}\u{13430}-\u{1343f}\u{1bca0}-\u{1bca3}\u{1d173}-\u{1d17a}\u{e0001}]/gu;

/** The form in which a message is stored and sent. The order of the steps matters. */
export const normalizeText = (text: string) =>
  text
    .normalize('NFC')
    .replace(/\r\n?|[\u2028\u2029]/g, '\n')
    .split('\n')
    .map((line) => line.trimEnd())
    .join('\n')
    .replace(INVISIBLE, '')
    .replace(/\t/g, ' ')
    .replace(/\n{3,}/g, '\n\n')
    .trim();

/** Counts code points. */
export const textLength = (text: string) => [...text].length;

const LINK =
  /https?:\/\/|www\.|\b[a-z0-9-]+\.(?:com|net|org|in|io|me|co|gg|ly|xyz|app|link|site|online|info|biz|ru|tk)\b|\b(?:chat|invite|join)\.[a-z0-9-]+\.[a-z]{2,}|\b[a-z0-9-]+\.[a-z]{2,6}\/(?:\+|\w*\d)/i;

/** Short links and invitations on other domains are recognised by a digit or plus sign after the slash. */
export const hasLink = (text: string) => LINK.test(text);

/** One line of at most `max` code points. */
function previewOf(text: string, max = 80): string {
  const line = [...text.replace(/\s+/g, ' ').trim()];
  return line.length > max ? `${line.slice(0, max - 1).join('')}…` : line.join('');
}

export const messagePreview = (text: string, hasImage: boolean, max = 80) =>
  hasImage ? `📷 ${previewOf(text, max)}`.trimEnd() : previewOf(text, max);

export const albumClientId = (albumId: string, index: number) => `al${albumId}-${index}`;

export const albumOf = (clientId: string) => /^al([0-9a-f]{32})-\d{1,2}$/.exec(clientId)?.[1] ?? null;
