/*
 * Answers requests about groups and their members, after creating the tables and the `Groups`
 * object that the invite and board routes share. A route that changes a group reads any body
 * first, then looks up the caller's membership, demands the right and writes. Where rights are
 * demanded, a stranger gets 404 and a member without the right 403. Where a change would make its
 * own checks fail, as a deletion does, both run in the same `once` callback.
 */
import * as v from 'valibot';
import { HOUR_MS } from '@/core/time';
import type { GroupDetail, GroupSummary } from '@/groups/records';
import {
  canManage,
  canRemove,
  canSetRole,
  GROUP_NAME_MAX_LENGTH,
  REPORT_NOTE_MAX_LENGTH,
  REPORT_REASONS,
} from '@/groups/rules';
import { trimName } from '@/utils/names';
import type { ServerContext } from '../context';
import { checked, emoji, line, Refusal, readBody, text } from '../http';
import { inPublic } from '../me/accounts';
import { rateLimit } from '../rateLimit';
import type { Study } from '../study/routes';
import { boardRoutes } from './boards';
import { isFriendly } from './friendly';
import { createGroups, type Groups } from './groups';
import { inviteRoutes } from './invites';
import {
  createGroupTables,
  findMembership,
  groupByCode,
  membershipsOf,
  membersOf,
  newInviteCode,
  publicGroups,
  requireMember,
} from './store';

const REPORTS_AN_HOUR = 10;

/**
 * `line` trims before the last check runs, and `checked` returns the trimmed name, which is what
 * the routes store.
 */
const Name = v.pipe(
  line(GROUP_NAME_MAX_LENGTH),
  v.check((name) => trimName(name) !== '' && isFriendly(name)),
);

/**
 * The name is any string here, because the routes check it against `Name` later, with the code
 * `name_invalid` instead of `invalid_request`. A missing emoji becomes null, so a PATCH without
 * one clears the stored emoji.
 */
const Details = v.object({ name: v.string(), emoji: v.nullish(emoji, null) });

const Report = v.object({
  reason: v.optional(v.picklist(REPORT_REASONS), 'other'),
  note: v.optional(text(0, REPORT_NOTE_MAX_LENGTH)),
});

function demand(isAllowed: boolean): void {
  if (!isAllowed) throw new Refusal(403, 'forbidden');
}

// Routes read the body before they check any rights: there must be no `await` between a check and its change.
export function groupRoutes(context: ServerContext, study: Study): Groups {
  const { db, api, now, once } = context;
  createGroupTables(db);
  const groups = createGroups(context, study);
  const countReport = rateLimit(now, REPORTS_AN_HOUR, HOUR_MS);

  function roleOfOther(groupId: string, accountId: string) {
    const other = findMembership(db, groupId, accountId);
    if (!other) throw new Refusal(404, 'not_a_member');
    return other.role;
  }

  api.get('/groups', (c) => {
    const { accountId } = c.var;
    return c.json({ groups: membershipsOf(db, accountId).map((own) => groups.summary(own, accountId)) });
  });

  // Must stay above `/groups/:id`, as must `/groups/discover`: Hono tries handlers in the order of
  // registration, so `live` would otherwise be taken for a group's id and answered with 404.
  api.get('/groups/live', (c) =>
    c.json({
      groups: membershipsOf(db, c.var.accountId).map(({ group }) => ({
        id: group.id,
        name: group.name,
        emoji: group.emoji,
        memberCount: group.memberCount,
        studyingNow: groups.studyingIn(group, c.req.query('fresh') === '1').length,
      })),
    }),
  );

  // Leaves out the caller's own groups, so there is no real role to read and `member` is filled
  // in. The sort is stable: groups with 12, 40 and 12 members come as 40, 12, 12, the older of the
  // two equals first.
  api.get('/groups/discover', (c) =>
    c.json({
      groups: publicGroups(db)
        .filter(({ id }) => !findMembership(db, id, c.var.accountId))
        .sort((a, b) => b.memberCount - a.memberCount)
        .map(
          (group): GroupSummary => ({
            ...group,
            role: 'member',
            studyingNow: groups.studyingIn(group).length,
          }),
        ),
    }),
  );

  api.post('/groups', async (c) => {
    const { name, emoji } = await readBody(c, Details);
    const { accountId } = c.var;
    const details = { name: checked(Name, name, 'name_invalid'), emoji };
    const id = once(c, () => groups.create(accountId, details).group.id, {
      holds: (created) => findMembership(db, created, accountId) !== undefined,
    });
    // `once` passes on just the id, so the membership is read afresh for the answer.
    return c.json({ group: groups.summary(requireMember(db, id, accountId), accountId) });
  });

  api.get('/groups/:id', (c) => {
    const { accountId } = c.var;
    const group = groups.summary(requireMember(db, c.req.param('id'), accountId), accountId);
    // With `members=0` the value is undefined, and JSON leaves the key out. `isMe` compares the id
    // of the original `member`, so it doesn't depend on what `inPublic` keeps.
    const members =
      c.req.query('members') === '0'
        ? undefined
        : membersOf(db, group.id).map((member) => ({
            ...(group.isPublic ? inPublic(member) : member),
            isMe: member.profileId === accountId,
          }));
    const chatEnabled = group.chat !== undefined;
    return c.json({ group, members, chatEnabled, chatUnread: group.chat?.unread } satisfies GroupDetail);
  });

  api.patch('/groups/:id', async (c) => {
    const { name, emoji } = await readBody(c, Details);
    const { group, role } = requireMember(db, c.req.param('id'), c.var.accountId);
    demand(canManage(role));
    // The name is checked while the arguments are built, so a bad one throws before anything is
    // written. As this comes after `demand`, a member without the right gets 403 even for a bad
    // name.
    db.run(
      'UPDATE groups SET name = ?, emoji = ? WHERE id = ?',
      checked(Name, name, 'name_invalid'),
      emoji,
      group.id,
    );
    groups.changed.emit(group.id);
    return c.body(null, 204);
  });

  api.delete('/groups/:id', (c) => {
    // After the deletion `requireMember` would answer 404, so the checks belong inside the
    // callback and not before it.
    once(c, () => {
      const { group, role } = requireMember(db, c.req.param('id'), c.var.accountId);
      demand(role === 'owner');
      groups.deleteGroup(group.id);
    });
    return c.body(null, 204);
  });

  api.post('/groups/:id/leave', (c) => {
    const id = c.req.param('id');
    const { accountId } = c.var;
    once(c, () => groups.removeMember(id, accountId), { holds: () => !findMembership(db, id, accountId) });
    return c.body(null, 204);
  });

  api.post('/groups/:id/invite/reset', (c) => {
    function reset(): string {
      const { group, role } = requireMember(db, c.req.param('id'), c.var.accountId);
      demand(role === 'owner');
      const code = newInviteCode(db);
      db.run('UPDATE groups SET invite_code = ? WHERE id = ?', code, group.id);
      return code;
    }
    // A code stops holding when a later reset has replaced it, because no group is found by it any
    // more.
    const inviteCode = once(c, reset, { holds: (code) => groupByCode(db, code) !== undefined });
    return c.json({ inviteCode });
  });

  api.post('/groups/:id/members/:other/role', async (c) => {
    const { role } = await readBody(c, v.object({ role: v.picklist(['admin', 'member']) }));
    const { id, other } = c.req.param();
    // The caller's membership is looked up first, so a stranger gets `not_found` and doesn't learn
    // whether the other account is a member.
    demand(canSetRole(requireMember(db, id, c.var.accountId).role, roleOfOther(id, other)));
    groups.setRole(id, other, role);
    return c.body(null, 204);
  });

  api.delete('/groups/:id/members/:other', (c) => {
    const { id, other } = c.req.param();
    function remove(): void {
      // Once the member is gone, `roleOfOther` would throw `not_a_member`, so this check stays in
      // the callback with the removal.
      demand(canRemove(requireMember(db, id, c.var.accountId).role, roleOfOther(id, other)));
      groups.removeMember(id, other);
    }
    once(c, remove, { holds: () => !findMembership(db, id, other) });
    return c.body(null, 204);
  });

  api.post('/groups/:id/report/:other', async (c) => {
    const { reason, note } = await readBody(c, Report);
    const { accountId } = c.var;
    const { id, other } = c.req.param();
    once(c, () => {
      requireMember(db, id, accountId);
      roleOfOther(id, other);
      demand(other !== accountId);
      // Counted last, so that reports refused by the checks above don't use up the hourly limit.
      countReport(accountId);
      // The key is the reported account, the reporter and the reason. A second report with the
      // same reason therefore replaces the note and the time, while another reason adds a row.
      db.run(
        'REPLACE INTO member_reports VALUES (?, ?, ?, ?, ?)',
        accountId,
        other,
        reason,
        note ?? null,
        now(),
      );
    });
    return c.body(null, 204);
  });

  inviteRoutes(context, groups);
  boardRoutes(context, groups, study);
  return groups;
}
