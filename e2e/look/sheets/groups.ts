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

const FRIENDS = { mira: '🦉', jonas_k: '🎧', aiko: '🧑\u200d💻', a_rather_long_name_1: null, tariq: '🚀' };

async function populate(server: TestServer) {
  const me = await student(server, 'sam');
  const now = Date.now();
  const friends = await Promise.all(
    Object.entries(FRIENDS).map(async ([name, avatarEmoji], index) => {
      const friend = await student(server, name);
      await friend.send('PATCH', '/api/me', { avatarEmoji, displayName: name.toUpperCase() });
      const days = Array.from({ length: 6 - index }, (_, daysAgo) => ({ daysAgo, hours: 4.3 - 0.7 * index }));
      await syncStudy(friend, now - (90 + 7 * index) * MINUTE_MS, ...days, {
        hours: 0.5,
        daysAgo: 1,
        source: 'manual',
      });
      if (index < 3) await startTimer(friend, now - (75 - 30 * index) * MINUTE_MS, 'Chemistry');
      if (index === 2) await commandTimer(friend, { type: 'pause', at: now });
      return friend;
    }),
  );
  const own = await groupOf(me, ...friends);
  return { own, open: await publicGroupOf(me, ...friends), other: await groupOf(friends[0]!) };
}

// The looks share one server.
let groups: ReturnType<typeof populate> | undefined;
const groupsOf = ({ server }: App) => (groups ??= populate(server));

type Groups = Awaited<ReturnType<typeof populate>>;

const at = (pathOf: (groups: Groups) => string) => ({
  path: '',
  act: async (app: App) => app.open(pathOf(await groupsOf(app))),
});

const prepare = async (app: App) => void (await groupsOf(app));

export const sheets: Sheet[] = [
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
      at(({ open }) => `/groups/${open.id}`),
      { path: '', press: ['social.group.more'] },
      at(({ other }) => `/join/${other.inviteCode}`),
      { path: '/groups/new' },
      { path: '/groups/privacy' },
      { path: '/leaderboard-info' },
    ],
  },
  {
    prepare: async (app) => void (await app.signIn(`${crypto.randomUUID()}@example.org`)),
    views: [
      { path: '/friends?open=join' },
      { path: '/groups/privacy?then=create' },
      { path: '/leaderboard', press: ['social.privacy.showOnGlobal'] },
    ],
  },
];
