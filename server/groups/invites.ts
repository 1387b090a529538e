/*
 * Turns an invite code into a preview of its group or into a membership. The preview uses no
 * account id and is limited by network address; joining is limited by account. Both look the code
 * up in the same way, so an unknown one gives the same 404.
 */
import { MINUTE_MS } from '@/core/time';
import type { InvitePreview } from '@/groups/records';
import type { ServerContext } from '../context';
import { Refusal } from '../http';
import { rateLimit } from '../rateLimit';
import type { Groups } from './groups';
import { groupByCode, isFull } from './store';

// Too few to guess a code. More previews are allowed, because a class may share one network address.
const PREVIEWS_A_MINUTE = 240;
const JOINS_A_MINUTE = 30;

export function inviteRoutes({ db, api, openApi, now, addressOf }: ServerContext, groups: Groups): void {
  const countPreview = rateLimit(now, PREVIEWS_A_MINUTE, MINUTE_MS);
  const countJoin = rateLimit(now, JOINS_A_MINUTE, MINUTE_MS);

  function invitedTo(code: string) {
    const group = groupByCode(db, code);
    if (!group) throw new Refusal(404, 'not_found');
    return group;
  }

  openApi.get('/invites/:code', (c) => {
    // Counted before the lookup, so that unknown codes use up the limit too.
    countPreview(addressOf(c));
    const group = invitedTo(c.req.param('code'));
    // The group's id and `maxMembers` stay out of the preview; `full` tells just whether there is
    // room.
    const { name, emoji, description, isPublic, memberCount } = group;
    return c.json({
      name,
      emoji,
      description,
      isPublic,
      memberCount,
      full: isFull(group),
    } satisfies InvitePreview);
  });

  api.post('/invites/:code/join', (c) => {
    const { accountId } = c.var;
    countJoin(accountId);
    return c.json({
      group: groups.summary(groups.join(invitedTo(c.req.param('code')), accountId), accountId),
    });
  });
}
