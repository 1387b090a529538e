/*
 * Sets up the chat's routes for reading, syncing, sending, reacting, deleting and reporting, and
 * ties the chat to changes and erasures of accounts and groups. A handler that takes a body waits
 * for it first, then finds the caller's membership, changes the stored messages and tells open
 * devices. Changes are numbered by `rev`, so a device that has missed some can ask for those after
 * the last number it knows. Hiding and deleting both go through `withdraw`, which also takes care
 * of replies that quote the message.
 */
import * as v from 'valibot';
import { mentionedUsernames } from '@/chat/mentions';
import { type ChatMessage, MessageState, reactionOf, withReaction } from '@/chat/records';
import {
  albumOf,
  CHAT_MAX_PRIVATE,
  CHAT_PAGE,
  MAX_MENTIONS,
  normalizeText,
  REACTIONS,
  THUMB_LIMIT,
  THUMB_PREFIX,
  THUMB_WIDTH,
} from '@/chat/rules';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import type { ServerContext } from '../context';
import type { Groups } from '../groups/groups';
import { type Group, groupById, membersOf } from '../groups/store';
import { checked, digits, Refusal, readBody, text, whole } from '../http';
import { rateLimit } from '../rateLimit';
import { admit } from './admission';
import { eraseChat, eraseFromChats } from './erasure';
import { isJpegWithin } from './jpeg';
import { liveRoutes } from './live';
import { CHAT, callerOf, memberRoutes, profilesIn, selfOf } from './members';
import { MESSAGES_SCHEMA, messagesOf, NO_CONTENT } from './messages';
import { erasePhoto, photoRoutes } from './photos';

const MAX_PAGE = 100;
/** A device that has missed more changes starts again from the newest page. */
const MAX_CHANGES = 500;
/**
 * Compared with the number of open reports, which is also the number of people behind them: the
 * primary key allows one row per reporter and message.
 */
const REPORTS_TO_HIDE = 3;

/** A report keeps the message's text, because the sender may delete it. */
const REPORTS_SCHEMA = `
  CREATE TABLE chat_reports (
    group_id TEXT NOT NULL REFERENCES groups ON DELETE CASCADE,
    seq INTEGER NOT NULL,
    reporter_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    reason TEXT,
    text TEXT NOT NULL,
    -- A person has found nothing wrong: those who reported the message before can't hide it again.
    settled INTEGER NOT NULL DEFAULT 0,
    PRIMARY KEY (group_id, seq, reporter_id)
  )`;

const Side = whole(1, 20_000);
const Thumb = v.pipe(
  text(1, THUMB_PREFIX.length + THUMB_LIMIT),
  v.startsWith(THUMB_PREFIX),
  v.check((uri) => {
    const text = uri.slice(THUMB_PREFIX.length);
    // Node skips letters that aren't Base64 and ignores spare bits at the end. "QR==" gives the
    // same byte as "QQ==", for example, but is encoded again as "QQ==", so the comparison below
    // refuses it.
    const bytes = Buffer.from(text, 'base64');
    // A real picture's text has more letters than the picture has rows, so `THUMB_LIMIT` also limits the
    // height. Unusual forms of Base64 are refused, because browsers may decode them to other bytes.
    return isJpegWithin(bytes, THUMB_WIDTH, THUMB_LIMIT) && bytes.toString('base64') === text;
  }),
);
/**
 * Valibot leaves out keys that aren't listed here, so spreading the draft into `messages.add`
 * can't bring in other fields, such as a state.
 */
const Draft = v.object({
  clientId: text(1, 64),
  text: v.pipe(
    v.string(),
    // Long rows of combining marks are slow to normalize, so a text that is far too long stays as it is. It
    // is refused later.
    v.transform((given) => (given.length > 4 * CHAT_MAX_PRIVATE ? given : normalizeText(given))),
  ),
  replyTo: v.nullish(whole(1), null),
  image: v.optional(v.object({ name: text(1, 64), w: Side, h: Side, thumb: v.optional(Thumb) })),
});
const Paging = v.object({ before: v.optional(digits), limit: v.optional(digits, String(CHAT_PAGE)) });

export function chatRoutes(context: ServerContext, groups: Groups): void {
  const { db, api, now } = context;
  db.upgrade('chat messages', MESSAGES_SCHEMA);
  db.upgrade('chat reports', REPORTS_SCHEMA);
  const broadcast = liveRoutes(context, groups);
  memberRoutes(context, groups);
  const photos = photoRoutes(context);
  // Sending and reacting count together: 100 messages leave room for 20 reactions in the same
  // minute.
  const limitChanges = rateLimit(now, 120, MINUTE_MS);
  const limitReports = rateLimit(now, 20, HOUR_MS);

  /** Sends a message and the profile of `who` to everyone in the chat. Call this after the commit. */
  function announce(group: Group, type: 'msg' | 'upd', m: ChatMessage, who = m.sender): void {
    broadcast(group.id, { type, m, rev: m.rev, p: profilesIn(db, group, [m])[who] });
  }

  /** After many changes at once, sends devices only the newest change number. They fetch the changes. */
  const announceMany = (groupId: string) =>
    broadcast(groupId, { type: 'sync', rev: messagesOf(db, groupId).rev() });

  // Stores the hidden or deleted version of a message and tells the devices. Hiding keeps the
  // photo's bytes, because `restoreMessage` may show the message again; deletion erases them in
  // the same transaction that empties the message. The replies that quote it come back after the
  // message itself. Without any, one "upd" is enough; with 40, a single "sync" stands for all 41
  // changes.
  function withdraw(group: Group, message: ChatMessage): void {
    const [first, ...replies] = db.transaction(() => {
      if (message.state === MessageState.deleted) erasePhoto(db, group.id, message.seq);
      return messagesOf(db, group.id).updateQuoted(message);
    });
    if (replies.length > 0) announceMany(group.id);
    else announce(group, 'upd', first!);
  }

  // Devices keep a profile as they last received it, and profiles are sent with messages. So one message in
  // which the account appears is sent again.
  context.personChanged.subscribe((accountId) => {
    // The second half adds chats that the account has left but where its messages remain. UNION
    // lists a chat once, even if both halves find it.
    const chats = db.all<{ id: string }>(
      `SELECT group_id AS id FROM group_members WHERE account_id = ?1
        UNION SELECT group_id FROM chat_messages WHERE sender = ?1`,
      accountId,
    );
    for (const { id } of chats) {
      const message = messagesOf(db, id).renew(accountId);
      if (message) announce(groupById(db, id), 'upd', message, accountId);
    }
  });

  context.erasures.push(function* (accountId) {
    // `yield*` passes on the pauses between the steps of the erasure, and at its end gives the ids
    // of the chats to tell.
    for (const groupId of yield* eraseFromChats(db, accountId)) announceMany(groupId);
  });

  groups.erasures.push((groupId) => eraseChat(db, groupId));

  // Turns the names in a text into profile ids. A name that no member has is dropped before the
  // cut to `MAX_MENTIONS`, so it takes no place from a real one. The members are read only if the
  // text names somebody.
  function mentionsIn(group: Group, written: string): string[] {
    const names = mentionedUsernames(written);
    const members = names.length > 0 ? membersOf(db, group.id) : [];
    return names
      .flatMap((name) => members.find(({ username }) => username === name)?.profileId ?? [])
      .slice(0, MAX_MENTIONS);
  }

  api.get(`${CHAT}/messages`, (c) => {
    const member = callerOf(db, c);
    const { before, limit: asked } = checked(Paging, c.req.query());
    const limit = Math.min(asked, MAX_PAGE);
    const all = messagesOf(db, member.group.id);
    // Asks for one message more than the page holds, to learn whether older ones exist. With a
    // limit of 100, a 101st message sets `more` and is cut off.
    const found = all.before(before ?? Number.MAX_SAFE_INTEGER, limit + 1);
    const messages = found.slice(0, limit);
    const page = { messages, profiles: profilesIn(db, member.group, messages), more: found.length > limit };
    // A device that scrolls back gets no `rev`: the number belongs with the newest page, from
    // which the device goes on syncing.
    if (before !== undefined) return c.json(page);
    const { left: imagesLeft, resetAt: imagesResetAt } = photos.quotaOf(member.accountId);
    return c.json({ ...page, me: { ...selfOf(db, member), imagesLeft, imagesResetAt }, rev: all.rev() });
  });

  api.get(`${CHAT}/sync`, (c) => {
    const { group } = callerOf(db, c);
    const since = checked(digits, c.req.query('since'));
    const all = messagesOf(db, group.id);
    const rev = all.rev();
    // At `rev` 1200, a device that knows 700 gets its changes, while one that knows 699 has missed
    // 501 and starts again. So does a device whose number is higher than the server's, since no
    // list of changes can lead it back.
    if (since > rev || rev - since > MAX_CHANGES) return c.json({ reset: true });
    const messages = all.changedSince(since);
    return c.json({ messages, profiles: profilesIn(db, group, messages), rev });
  });

  api.post(`${CHAT}/messages`, async (c) => {
    const draft = await readBody(c, Draft);
    // From here on the handler doesn't wait for anything, so no other request can add a message
    // between `newestSeq` and `add`.
    const member = callerOf(db, c);
    const { group, accountId: sender } = member;
    const messages = messagesOf(db, group.id);
    // The message is stored already if only the response to an earlier attempt got lost.
    let message = messages.sentAs(sender, draft.clientId);
    // A repeated request skips the limit, the admission and the announcement, and just gets the
    // stored message back. Otherwise a bad connection would use up the sender's limit.
    if (!message) {
      limitChanges(sender);
      const { image } = draft;
      admit(context, member, draft.text, image !== undefined);
      // The photo is claimed for the number that the new message is about to get. Both happen in
      // one transaction, so if the message can't be added, the photo is free for another attempt.
      // A reply to a message that isn't found is stored as one that replies to nothing.
      message = db.transaction(() =>
        messages.add({
          ...draft,
          sender,
          replyTo: draft.replyTo && (messages.find(draft.replyTo)?.seq ?? null),
          image: image
            ? { ...image, size: photos.claim(member, image.name, messages.newestSeq() + 1) }
            : null,
          mentions: mentionsIn(group, draft.text),
          createdAt: now(),
        }),
      );
      announce(group, 'msg', message);
    }
    return c.json({ message, profiles: profilesIn(db, group, [message]) });
  });

  api.put(`${CHAT}/messages/:seq/reaction`, async (c) => {
    const { emoji } = await readBody(c, v.object({ emoji: v.nullable(v.picklist(REACTIONS)) }));
    const { group, accountId } = callerOf(db, c);
    const messages = messagesOf(db, group.id);
    let message = messages.get(checked(digits, c.req.param('seq')));
    // Choosing the same emoji again changes nothing, so it neither counts towards the limit nor
    // gets a new `rev`. Null takes the reaction back. Hidden and deleted messages are returned as
    // they are.
    if (message.state === MessageState.normal && reactionOf(message.reactions, accountId) !== emoji) {
      limitChanges(accountId);
      message = messages.update({ ...message, reactions: withReaction(message.reactions, accountId, emoji) });
      announce(group, 'upd', message);
    }
    return c.json({ message });
  });

  api.delete(`${CHAT}/messages/:seq`, (c) => {
    const { group, accountId, role } = callerOf(db, c);
    const messages = messagesOf(db, group.id);
    const message = messages.get(checked(digits, c.req.param('seq')));
    // In a public group no role may delete what others wrote; there, messages of others disappear
    // through reports.
    const isModerator = !group.isPublic && role !== 'member';
    if (message.sender !== accountId && !isModerator) throw new Refusal(403, 'forbidden');
    // Deleting twice is no error: the second request changes nothing and gets the same answer.
    if (message.state !== MessageState.deleted) {
      withdraw(group, { ...message, ...NO_CONTENT, state: MessageState.deleted });
    }
    // Read again, because `message` still has the content from before the deletion.
    return c.json({ message: messages.get(message.seq) });
  });

  api.post(`${CHAT}/messages/:seq/report`, async (c) => {
    const { reason = null } = await readBody(c, v.object({ reason: v.optional(text(1, 200)) }));
    const { group, accountId } = callerOf(db, c);
    const message = messagesOf(db, group.id).get(checked(digits, c.req.param('seq')));
    if (message.sender === accountId) throw new Refusal(403, 'forbidden');
    // No report is stored for a message that is already out of sight. The answer still tells
    // whether it was hidden.
    if (message.state !== MessageState.normal)
      return c.json({ hidden: message.state === MessageState.hidden });
    const where = [group.id, message.seq];
    const album = albumOf(message.clientId);
    // Finds what the caller has already reported of this sender in this group. When someone
    // reports an album of ten photos one by one, the first counts towards the limit and the other
    // nine find its album here.
    const reported = db.all<{ clientId: string }>(
      `SELECT client_id AS clientId FROM chat_reports JOIN chat_messages USING (group_id, seq)
        WHERE group_id = ? AND reporter_id = ? AND sender = ?`,
      ...[group.id, accountId, message.sender],
    );
    // All photos of an album count as one report.
    if (!album || !reported.some(({ clientId }) => albumOf(clientId) === album)) limitReports(accountId);
    // A second report by the same person is ignored, so the first reason and text stay, and a
    // settled report stays settled.
    db.run(
      'INSERT OR IGNORE INTO chat_reports VALUES (?, ?, ?, ?, ?, 0)',
      ...where,
      accountId,
      reason,
      message.text,
    );
    const open = 'SELECT 1 FROM chat_reports WHERE group_id = ? AND seq = ? AND NOT settled';
    // With two open reports, the third hides the message. Once those are settled they no longer
    // count, and it takes three other people to hide it again.
    const hidden = db.all(open, ...where).length >= REPORTS_TO_HIDE;
    if (hidden) withdraw(group, { ...message, state: MessageState.hidden });
    return c.json({ hidden });
  });
}
