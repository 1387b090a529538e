import { shallow } from 'zustand/shallow';
import { MINUTE_MS } from '@/core/time';
import { ymd } from '@/utils/dayKeys';
import type { DayKey } from '@/utils/rows';
import type { ChatOutboxItem, ChatView } from '../engine/types';
import { type ChatMessage, type ChatReactions, MessageState } from '../records';
import { albumOf, CHAT_IMAGE_NAME_RE, THUMB_PREFIX } from '../rules';

const GROUP_BREAK_MS = 5 * MINUTE_MS;

export interface ChatAlbumPiece {
  m: ChatMessage;
  /** Set until the server has the message. */
  pending?: ChatOutboxItem;
}

export interface MessageRow extends ChatAlbumPiece {
  kind: 'msg';
  key: string;
  /**
   * Whether this bubble begins a series. Another sender, a long gap, a new day and the unread divider each
   * begin a new one.
   */
  first: boolean;
  /** The photos of an album, oldest first. The first one is `m`. */
  album?: ChatAlbumPiece[];
}

export type ChatRow =
  MessageRow | { kind: 'unread'; key: string; count: number } | { kind: 'day'; key: string; day: DayKey };

export const dayOf = ({ createdAt }: ChatMessage) => ymd(new Date(createdAt));

export const piecesOf = (row: Pick<MessageRow, 'm' | 'pending' | 'album'>): ChatAlbumPiece[] =>
  row.album ?? [{ m: row.m, pending: row.pending }];

/** Merges the reactions to all pieces. Each person counts once for each emoji. */
export function reactionsOf(pieces: readonly ChatAlbumPiece[]): ChatReactions {
  const merged: ChatReactions = {};
  for (const [emoji, ids] of pieces.flatMap(({ m }) => Object.entries(m.reactions))) {
    merged[emoji] = [...new Set([...(merged[emoji] ?? []), ...ids])];
  }
  return merged;
}

/**
 * Removes a photo with an unsafe name, or an unsafe thumbnail. Both come from other people: the name gets
 * into a URL and a file name, and the thumbnail's address is loaded.
 */
function withSafePhoto(m: ChatMessage): ChatMessage {
  if (!m.image) return m;
  if (!CHAT_IMAGE_NAME_RE.test(m.image.name)) return { ...m, image: null };
  const { thumb, ...image } = m.image;
  return thumb === undefined || thumb.startsWith(THUMB_PREFIX) ? m : { ...m, image };
}

function outboxMessage(item: ChatOutboxItem, sender: string, messages: readonly ChatMessage[]): ChatMessage {
  const { clientId, text, replyTo, image, createdAt } = item;
  return {
    ...{ seq: -1, rev: 0, clientId, sender, text, replyTo, createdAt },
    reply: messages.find(({ seq }) => seq === replyTo) ?? null,
    image: image && { name: image.name ?? '', w: image.w, h: image.h, thumb: image.thumb },
    mentions: [],
    reactions: {},
    state: MessageState.normal,
  };
}

function mergeAlbums(rows: readonly ChatRow[], blocked: readonly string[]): ChatRow[] {
  const isPhoto = ({ state, image, sender }: ChatMessage) =>
    state === MessageState.normal && image !== null && !blocked.includes(sender);
  const merged: ChatRow[] = [];
  for (const row of rows) {
    const last = merged.at(-1);
    if (row.kind === 'msg' && last?.kind === 'msg' && last.m.sender === row.m.sender) {
      const albumId = albumOf(row.m.clientId);
      const isSameAlbum = albumId !== null && albumId === albumOf(last.m.clientId);
      if (isSameAlbum && last.m.image && row.m.state !== MessageState.normal) {
        merged[merged.length - 1] = { ...last, first: row.first };
        continue;
      }
      if (isSameAlbum && isPhoto(row.m) && isPhoto(last.m)) {
        merged[merged.length - 1] = {
          ...row,
          key: `a-${albumId}`,
          album: [...piecesOf(row), ...piecesOf(last)],
        };
        continue;
      }
    }
    merged.push(row);
  }
  return merged;
}

/** Makes keys unique: an album may be split, and a day appear twice if device and server clocks differ. */
function withUniqueKeys(rows: ChatRow[]): ChatRow[] {
  const seen = new Map<string, number>();
  return rows.map((row) => {
    const count = seen.get(row.key) ?? 0;
    seen.set(row.key, count + 1);
    return count === 0 ? row : { ...row, key: `${row.key}-${count}` };
  });
}

/** Whether two rows with the same key look the same. */
export function isSameRow(a: ChatRow, b: ChatRow): boolean {
  if (a.kind !== 'msg' || b.kind !== 'msg') return shallow(a, b);
  const [before, after] = [piecesOf(a), piecesOf(b)];
  const isSamePiece = ({ m }: ChatAlbumPiece, index: number) => m === after[index]?.m;
  return a.first === b.first && before.length === after.length && before.every(isSamePiece);
}

interface RowInputs extends Pick<ChatView, 'messages' | 'pending' | 'more'> {
  meId?: string;
  blocked?: readonly string[];
  /** The read mark when the list opened. */
  readMark?: number;
}

/** Newest first. */
export function buildChatRows(inputs: RowInputs): ChatRow[] {
  const { messages, pending, more, meId = '', blocked = [], readMark = Number.MAX_SAFE_INTEGER } = inputs;
  const entries: ChatAlbumPiece[] = [
    ...pending
      .filter((item) => !messages.some((m) => m.clientId === item.clientId && m.sender === meId))
      .map((item) => ({ m: outboxMessage(item, meId, messages), pending: item }))
      .reverse(),
    ...messages.map((m) => ({ m: withSafePhoto(m) })),
  ];
  const days = entries.map(({ m }) => dayOf(m));
  const unread = messages.filter(({ seq, sender }) => seq > readMark && sender !== meId);

  const rows: ChatRow[] = [];
  entries.forEach(({ m, pending: item }, index) => {
    const older = entries[index + 1]?.m;
    const day = days[index]!;
    const beginsDay = day !== days[index + 1];
    const isUnreadEdge = m.seq === unread.at(-1)?.seq;
    const continuesRun = older?.sender === m.sender && m.createdAt - older.createdAt <= GROUP_BREAK_MS;
    const first = !continuesRun || beginsDay || isUnreadEdge;
    // The key stays the same once the server has the message. Otherwise the row would flicker, and load its
    // photo again.
    rows.push({ kind: 'msg', key: `m-${m.sender}-${m.clientId}`, m, pending: item, first });
    // The divider moves up as older pages load. With a fixed key, a list that holds its position by the
    // divider would jump along with it.
    if (isUnreadEdge) rows.push({ kind: 'unread', key: `unread-${m.seq}`, count: unread.length });
    if (beginsDay && (older || !more)) rows.push({ kind: 'day', key: `d-${day}`, day });
  });
  return withUniqueKeys(mergeAlbums(rows, blocked));
}
