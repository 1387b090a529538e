/*
 * Shows the social pages without an account, as a student with groups, and as a newly signed-in
 * student. The ids and invite codes of the groups exist only once `populate` has run, while the
 * list of views is built when the module loads. So `prepare` stores the groups for its app, and
 * `at` looks them up when its view is shown.
 */
import { MINUTE_MS } from '@/core/time';
import {
  commandTimer,
  groupOf,
  publicGroupOf,
  startTimer,
  student,
  syncStudy,
} from '../../../server/testing/testGroups';
import type { TestServer } from '../../../server/testing/testServer';
import type { App } from '../../support/browser';
import type { Sheet } from '../sheet';

/**
 * The order counts: a friend's index decides their hours and whether their timer runs. One has a
 * long name and no emoji.
 */
const FRIENDS = { mira: '🦉', jonas_k: '🎧', aiko: '🧑\u200d💻', a_rather_long_name_1: null, tariq: '🚀' };

async function populate(server: TestServer) {
  const me = await student(server, 'sam');
  const now = Date.now();
  const friends = await Promise.all(
    Object.entries(FRIENDS).map(async ([name, avatarEmoji], index) => {
      const friend = await student(server, name);
      await friend.send('PATCH', '/api/me', { avatarEmoji, displayName: name.toUpperCase() });
      // The first friend gets six days of 4.3 hours, today included, and each next one a day and
      // 0.7 hours less. The fifth has two days of 1.5 hours.
      const days = Array.from({ length: 6 - index }, (_, daysAgo) => ({ daysAgo, hours: 4.3 - 0.7 * index }));
      await syncStudy(friend, now - (90 + 7 * index) * MINUTE_MS, ...days, {
        hours: 0.5,
        daysAgo: 1,
        source: 'manual',
      });
      // The first three friends have timers that began 75, 45 and 15 minutes ago. The third one's
      // is then paused, so the boards get both states.
      if (index < 3) await startTimer(friend, now - (75 - 30 * index) * MINUTE_MS, 'Chemistry');
      if (index === 2) await commandTimer(friend, { type: 'pause', at: now });
      return friend;
    }),
  );
  const own = await groupOf(me, ...friends);
  // The last group is made by the first friend without this student, who can therefore be shown
  // its invitation.
  return { own, open: await publicGroupOf(me, ...friends), other: await groupOf(friends[0]!) };
}

type Groups = Awaited<ReturnType<typeof populate>>;

/**
 * Keyed by app, so that sheets with different apps don't mix up their groups. An entry doesn't
 * keep its app in memory.
 */
const groupsOf = new WeakMap<App, Groups>();

const at = (pathOf: (groups: Groups) => string) => ({
  path: '',
  // Needs `prepare` to have stored the groups of the same app before, since the `!` checks nothing
  // at run time.
  act: (app: App) => app.open(pathOf(groupsOf.get(app)!)),
});

async function prepare(app: App) {
  groupsOf.set(app, await populate(app.server));
  // The boards have the student's own hours only after the first sync.
  await app.open('/settings/account');
  await app.sees(app.texts.settings.backup.syncedJustNow);
}

export const sheets: Sheet[] = [
  { views: [{ path: '/friends' }] },
  {
    device: { account: 'sam@example.org' },
    prepare,
    views: [
      { path: '/friends' },
      { path: '/leaderboard' },
      at(({ own }) => `/groups/${own.id}`),
      { path: '', press: ['social.group.tabActivity'] },
      { path: '', press: ['social.group.tabMembers'] },
      { path: '', press: ['@mira'] },
      at(({ own }) => `/groups/edit?id=${own.id}`),
      at(({ open }) => `/groups/${open.id}`),
      { path: '', press: ['social.group.more'] },
      at(({ other }) => `/join/${other.inviteCode}`),
      { path: '/groups/new' },
      { path: '/groups/privacy' },
      { path: '/leaderboard-info' },
    ],
  },
  {
    // A random address can't meet an account from an earlier run. `void` drops the result of the
    // sign-in.
    prepare: async (app) => void (await app.signIn(`${crypto.randomUUID()}@example.org`)),
    views: [
      { path: '/friends?open=join' },
      { path: '/groups/privacy?then=create' },
      { path: '', press: ['social.privacy.readToEnd'] },
      { path: '/leaderboard', press: ['social.privacy.showOnGlobal'] },
    ],
  },
];
