import { createWorkSignal } from '@/core/signal';
import { isWithin, SECOND_MS } from '@/core/time';
import type { GroupChatState, GroupRole, GroupSummary } from '@/groups/records';
import type { ServerContext } from '../context';
import { Refusal } from '../http';
import { reviewOf } from '../leaderboard/fairPlay';
import { readUser } from '../me/accounts';
import { readSharing } from '../me/sharing';
import { newSecret } from '../secrets';
import type { Study } from '../study/routes';
import {
  findMembership,
  type Group,
  insertGroup,
  isFull,
  type Membership,
  membershipsOf,
  membersOf,
  requireMember,
} from './store';

/** How many private groups an account can be in, and how many public ones. */
const MAX_GROUPS = 10;
const LIST_MS = 20 * SECOND_MS;

/** Returns a member's state in a group's chat, or undefined if the group has none. */
export type ChatSource = (groupId: string, accountId: string) => GroupChatState | undefined;

/** Manages who is in which group, with all ways to join and leave. */
export function createGroups({ db, now, accountDeleting, leftovers }: ServerContext, study: Study) {
  const groupErasures: ((groupId: string) => Iterable<void>)[] = [];
  const memberJoined = createWorkSignal<Membership>();
  const memberLeft = createWorkSignal<{ groupId: string; accountId: string }>();
  const changed = createWorkSignal<string>();
  const studying = new Map<string, { ids: string[]; at: number }>();
  let chatOf: ChatSource = () => undefined;

  function admit(accountId: string, { isPublic, role }: { isPublic: boolean; role: GroupRole }): void {
    if (!readSharing(db, accountId).consented) throw new Refusal(403, 'consent_required');
    if (!readUser(db, accountId).username) throw new Refusal(403, 'username_required');
    if (isPublic && reviewOf(db, accountId)?.state === 'banned') throw new Refusal(403, 'forbidden');
    const alike = membershipsOf(db, accountId).filter(({ group }) => group.isPublic === isPublic);
    if (alike.length < MAX_GROUPS) return;
    if (isPublic) throw new Refusal(409, 'public_limit');
    const ownsAll = role === 'owner' && alike.every((other) => other.role === 'owner');
    throw new Refusal(409, ownsAll ? 'group_limit' : 'membership_limit');
  }

  function addMember(groupId: string, accountId: string, role: GroupRole): Membership {
    db.run('INSERT INTO group_members VALUES (NULL, ?, ?, ?, ?)', groupId, accountId, role, now());
    return requireMember(db, groupId, accountId);
  }

  function setRole(groupId: string, accountId: string, role: GroupRole): void {
    db.run(
      'UPDATE group_members SET role = ? WHERE group_id = ? AND account_id = ?',
      role,
      groupId,
      accountId,
    );
  }

  /** Removes all members, and makes the invite link invalid. The group's data is erased afterwards. */
  function end(groupId: string): void {
    db.run('DELETE FROM group_members WHERE group_id = ?', groupId);
    db.run('UPDATE groups SET invite_code = ? WHERE id = ?', newSecret(), groupId);
    leftovers.erase();
  }

  leftovers.kinds.push(function* () {
    const ended = db.all<{ id: string }>(
      'SELECT id FROM groups WHERE NOT is_public AND id NOT IN (SELECT group_id FROM group_members)',
    );
    for (const { id } of ended) {
      for (const erase of groupErasures) yield* erase(id);
      db.run('DELETE FROM groups WHERE id = ?', id);
    }
  });

  /** Removes a member. An owner's group passes to the next in line, and ends with its last member. */
  function removeMember(groupId: string, memberId: string): void {
    const { group, accountId, role } = requireMember(db, groupId, memberId);
    db.transaction(() => {
      db.run('DELETE FROM group_members WHERE group_id = ? AND account_id = ?', group.id, accountId);
      if (role !== 'owner') return;
      const [heir] = membersOf(db, group.id);
      if (heir) setRole(group.id, heir.profileId, 'owner');
      else end(group.id);
    });
    memberLeft.emit({ groupId: group.id, accountId });
    if (role === 'owner') changed.emit(group.id);
  }

  accountDeleting.subscribe((accountId) => {
    for (const { group } of membershipsOf(db, accountId)) removeMember(group.id, accountId);
  });

  /** Returns the members whose timers are running or paused, if they share that. */
  function liveMembers(groupId: string) {
    const members = membersOf(db, groupId);
    const live = new Set(study.liveAmong(members.map(({ profileId }) => profileId)));
    return members.flatMap(({ role: _, ...person }) => {
      const presence = live.has(person.profileId) && study.sharedPresence(person.profileId);
      return presence ? [{ ...person, ...presence }] : [];
    });
  }

  const findStudying = (groupId: string) =>
    liveMembers(groupId)
      .filter(({ status }) => status === 'studying')
      .map(({ profileId }) => profileId);

  /**
   * Returns the members who are studying. For a public group, the list may be `LIST_MS` old, but members who
   * left or stopped sharing since are missing at once.
   */
  function studyingIn({ id, isPublic }: Pick<Group, 'id' | 'isPublic'>, isFresh = false): string[] {
    if (!isPublic) return findStudying(id);
    const known = studying.get(id);
    const isKnown = known && !isFresh && isWithin(LIST_MS, known.at, now());
    const list = isKnown ? known : { ids: findStudying(id), at: now() };
    studying.set(id, list);
    return db
      .all<{ id: string }>(
        `SELECT value AS id FROM json_each(?) JOIN group_members ON group_id = ? AND group_members.account_id = value
          JOIN sharing ON sharing.account_id = value WHERE share_live`,
        ...[JSON.stringify(list.ids), id],
      )
      .map((one) => one.id);
  }

  return {
    /** Emitted inside the transaction in which a member joins. */
    memberJoined,
    /** Emitted for any reason: the member left or was removed, or the group or the account was deleted. */
    memberLeft,
    /** Emits a group when its name, a member's role or a reviewed message has changed. */
    changed,
    liveMembers,
    studyingIn,
    removeMember,
    /** Each function erases data of which an ended group may have a lot, and yields between its steps. */
    erasures: groupErasures,

    setRole(groupId: string, accountId: string, role: GroupRole): void {
      setRole(groupId, accountId, role);
      changed.emit(groupId);
    },

    setChatSource(source: ChatSource): void {
      chatOf = source;
    },

    summary: ({ group, role }: Membership, accountId: string): GroupSummary => ({
      ...group,
      role,
      studyingNow: studyingIn(group).length,
      chat: chatOf(group.id, accountId),
    }),

    create(accountId: string, details: Pick<Group, 'name' | 'emoji'>): Membership {
      admit(accountId, { isPublic: false, role: 'owner' });
      return db.transaction(() =>
        addMember(insertGroup(db, { ...details, description: null, isPublic: false }), accountId, 'owner'),
      );
    },

    /** Joining again changes nothing, because the app repeats the request if the response got lost. */
    join(group: Group, accountId: string): Membership {
      const known = findMembership(db, group.id, accountId);
      if (known) return known;
      admit(accountId, { isPublic: group.isPublic, role: 'member' });
      if (isFull(group)) throw new Refusal(409, 'group_full');
      return db.transaction(() => {
        const member = addMember(group.id, accountId, 'member');
        memberJoined.emit(member);
        return member;
      });
    },

    deleteGroup(groupId: string): void {
      const members = membersOf(db, groupId);
      db.transaction(() => end(groupId));
      for (const { profileId } of members) memberLeft.emit({ groupId, accountId: profileId });
    },
  };
}

export type Groups = ReturnType<typeof createGroups>;
