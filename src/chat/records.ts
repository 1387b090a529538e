// The records that travel between the app and the server. Instants are epoch milliseconds.

import type { GroupRole, GroupSummary, Person } from '@/groups/records';

export type ChatProfile = Person;
export type ChatProfileMap = Record<string, ChatProfile>;

/** Maps each emoji to the profile ids of those who reacted with it. */
export type ChatReactions = Record<string, string[]>;

export const MessageState = { normal: 0, deleted: 1, hidden: 2, removed: 3 } as const;
export type MessageState = (typeof MessageState)[keyof typeof MessageState];

export interface ChatImage {
  /** Empty until the photo is uploaded. */
  name: string;
  w: number;
  h: number;
  /** A tiny JPEG as a data URI. */
  thumb?: string;
  /** In bytes. */
  size?: number;
}

export interface ChatMessage {
  /** The message's position in the group's chat. */
  seq: number;
  /** The number of the message's last change. All changes in the chat are numbered in one sequence. */
  rev: number;
  clientId: string;
  sender: string;
  text: string;
  replyTo: number | null;
  reply: Pick<ChatMessage, 'seq' | 'sender' | 'text' | 'state'> | null;
  image: ChatImage | null;
  mentions: string[];
  reactions: ChatReactions;
  createdAt: number;
  state: MessageState;
}

/** The fields with a message's content. */
export type ChatContent = Omit<
  ChatMessage,
  'seq' | 'rev' | 'clientId' | 'sender' | 'replyTo' | 'reply' | 'createdAt' | 'state'
>;

export interface ChatSelf {
  profileId: string;
  role: GroupRole;
  isPublic: boolean;
  group?: Pick<GroupSummary, 'name' | 'emoji'>;
  maxLength: number;
  imagesAllowed: boolean;
  imagesLeft?: number;
  imagesResetAt?: number;
  rulesAccepted: boolean;
  mutedUntil: number | null;
  blocked: string[];
  readSeq: number;
}

export interface ChatOlderPage {
  /** Newest first. */
  messages: ChatMessage[];
  profiles: ChatProfileMap;
  more: boolean;
}

export interface ChatFirstPage extends ChatOlderPage {
  me: ChatSelf;
  rev: number;
}

export type ChatSyncPage =
  { reset: true } | { reset?: false; messages: ChatMessage[]; profiles: ChatProfileMap; rev: number };

export interface ChatDraft extends Pick<ChatMessage, 'clientId' | 'text' | 'replyTo'> {
  image?: Omit<ChatImage, 'size'>;
}

export interface ChatSendResult {
  message: ChatMessage;
  profiles: ChatProfileMap;
}

export interface ChatUploadResult {
  name: string;
  left?: number;
  resetAt?: number;
}

export type ChatSocketEvent =
  | { type: 'hello' | 'sync'; rev: number; me?: ChatSelf }
  | { type: 'msg' | 'upd'; m: ChatMessage; rev: number; p?: ChatProfile };

export const CLOSE_FOR_GOOD = 4000;
export const CLOSE_NOT_A_MEMBER = 4003;

/** Returns the ids of everyone who wrote, is quoted, is mentioned or reacted, once each. */
export const profileIdsOf = (messages: readonly ChatMessage[]) => [
  ...new Set(
    messages.flatMap(({ sender, reply, mentions, reactions }) => [
      sender,
      ...(reply ? [reply.sender] : []),
      ...mentions,
      ...Object.values(reactions).flat(),
    ]),
  ),
];

export const reactionOf = (reactions: ChatReactions, profileId: string) =>
  Object.keys(reactions).find((emoji) => reactions[emoji]?.includes(profileId)) ?? null;

/** A member has at most one reaction to a message: `emoji` replaces it, null removes it. */
export function withReaction(reactions: ChatReactions, profileId: string, emoji: string | null) {
  const next: ChatReactions = {};
  for (const [given, ids] of Object.entries(reactions)) {
    const others = ids.filter((id) => id !== profileId);
    if (others.length > 0) next[given] = others;
  }
  if (emoji) next[emoji] = [...(next[emoji] ?? []), profileId];
  return next;
}
