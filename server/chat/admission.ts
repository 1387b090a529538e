/*
 * Decides whether a chat message may be sent now: `admit` returns nothing if so, and otherwise
 * throws a `Refusal` with a status and a code. The first failed check determines the code that the
 * sender gets. The limits are counted from the stored messages, so there is no separate counter to
 * keep in step.
 */
import { hasLink, quotaResetAt, SLOW_MODE_MS, textLength } from '@/chat/rules';
import { DAY_MS, isWithin, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { ServerContext } from '../context';
import { isFriendly } from '../groups/friendly';
import type { Membership } from '../groups/store';
import { Refusal } from '../http';
import { hasAcceptedRules, maxLengthIn } from './members';

const NEW_MEMBER_MS = 10 * MINUTE_MS;
const MESSAGES_PER_DAY = 1000;
const MAX_REPEATS = 3;
const REPEATS_WITHIN_MS = 10 * MINUTE_MS;
/**
 * How much too early a message may arrive: the app counts slow mode from the press of the button, the server
 * from the arrival of the previous message.
 */
const SLOW_MODE_GRACE_MS = SECOND_MS;

/** Refuses a message that the member may not send now. */
export function admit({ db, now }: ServerContext, member: Membership, text: string, hasImage: boolean): void {
  const { group, accountId, joinedAt } = member;
  if (!hasAcceptedRules(db, accountId)) throw new Refusal(403, 'rules_required');
  if (!text && !hasImage) throw new Refusal(400, 'empty_message');
  if (textLength(text) > maxLengthIn(group)) throw new Refusal(400, 'too_long');
  if (!isFriendly(text)) throw new Refusal(403, 'message_blocked');

  // Serves both slow mode and the repeat check, so slow mode can't reach back further than
  // `REPEATS_WITHIN_MS`.
  const latest = db.all<{ text: string; at: number }>(
    `SELECT text, created_at AS at FROM chat_messages INDEXED BY chat_messages_by_sender
      WHERE sender = ? AND created_at BETWEEN ? AND ? AND group_id = ? ORDER BY seq DESC LIMIT ?`,
    ...[accountId, now() - REPEATS_WITHIN_MS, now(), group.id, MAX_REPEATS],
  );
  if (group.isPublic) {
    if (hasImage) throw new Refusal(403, 'images_not_allowed');
    if (hasLink(text)) throw new Refusal(403, 'link_not_allowed');
    if (isWithin(NEW_MEMBER_MS, joinedAt, now())) throw new Refusal(403, 'new_member_cooldown');
    if (latest.some(({ at }) => now() - at < SLOW_MODE_MS - SLOW_MODE_GRACE_MS)) {
      throw new Refusal(429, 'slow_mode');
    }
  }
  // Refuses the fourth equal text in a row within ten minutes. One different message among the
  // last three lets it through, and so does an image.
  if (!hasImage && latest.filter((earlier) => earlier.text === text).length === MAX_REPEATS) {
    throw new Refusal(429, 'duplicate_spam');
  }

  // Counts the sender's messages in all groups since the last reset, which is a day before the
  // next one.
  const { today } = db.first<{ today: number }>(
    'SELECT count(*) AS today FROM chat_messages WHERE sender = ? AND created_at >= ?',
    ...[accountId, quotaResetAt(now()) - DAY_MS],
  )!;
  if (today >= MESSAGES_PER_DAY) throw new Refusal(429, 'chat_quota');
}
