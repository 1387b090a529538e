import { randomUUID } from 'node:crypto';
import { createChatApi } from '@/chat/chatApi';
import type { ChatDraft } from '@/chat/records';
import { messagesOf } from '../chat/messages';
import type { TestServer, TestUser } from './testServer';

/** Returns the smallest file that the server accepts as a photo: little more than a header with its sides. */
export function jpegOf(width: number, height: number): ArrayBuffer {
  const bytes = Buffer.from('ffd8ffe00004abcdffc0000b080000000001', 'hex');
  bytes.writeUInt16BE(height, 13);
  bytes.writeUInt16BE(width, 15);
  return new Uint8Array(bytes).buffer;
}

export const JPEG = jpegOf(4, 3);

/** Lets a member accept the rules, and adds functions for the chat's requests. */
export async function chatter(user: TestUser, groupId: string) {
  const api = createChatApi(user.request);
  await api.acceptRules();
  async function say(text: string, more: Partial<ChatDraft> = {}) {
    return (await api.send(groupId, { clientId: randomUUID(), text, replyTo: null, ...more })).message;
  }
  return { ...user, api, say };
}

/** Adds "Message 1" and so on to a chat directly, without its limits and without telling its sockets. */
export function fillChat({ context }: TestServer, groupId: string, senders: TestUser[], count: number): void {
  const messages = messagesOf(context.db, groupId);
  context.db.transaction(() => {
    for (let index = 0; index < count; index++) {
      messages.add({
        clientId: randomUUID(),
        sender: senders[index % senders.length]!.profileId,
        text: `Message ${messages.newestSeq() + 1}`,
        replyTo: null,
        image: null,
        mentions: [],
        // Two days ago, so that they use up nobody's quota.
        createdAt: context.now() - 2 * 86_400_000,
      });
    }
  });
}
