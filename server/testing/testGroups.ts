import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/time';
import type { GroupSummary, SharingChoices } from '@/groups/records';
import { ymd } from '@/utils/dayKeys';
import type { TestServer, TestUser } from './testServer';

export const SHARE_ALL = { shareTimes: true, shareSubjects: true, shareLive: true, showOnGlobal: true };

/** Signs in a student who may join groups: `name@example.org`, with that username, and agreed to sharing. */
export async function student(server: TestServer, name: string, choices: Partial<SharingChoices> = {}) {
  const user = await server.signIn(`${name}@example.org`);
  await user.send('PATCH', '/api/me', { username: name });
  await user.send('PUT', '/api/me/sharing', { ...SHARE_ALL, ...choices });
  return user;
}

export const join = (user: TestUser, { inviteCode }: Pick<GroupSummary, 'inviteCode'>) =>
  user.send('POST', `/api/invites/${inviteCode}/join`, {});

export async function groupOf(owner: TestUser, ...members: TestUser[]): Promise<GroupSummary> {
  const { group } = await owner.send<{ group: GroupSummary }>('POST', '/api/groups', {
    name: 'Study Squad',
    emoji: '🚀',
  });
  for (const member of members) await join(member, group);
  return group;
}

/** Lets these members join the first public group, and returns it. */
export async function publicGroupOf(first: TestUser, ...others: TestUser[]): Promise<GroupSummary> {
  const { groups } = await first.request<{ groups: GroupSummary[] }>('/api/groups/discover');
  for (const member of [first, ...others]) await join(member, groups[0]!);
  return groups[0]!;
}

export const startTimer = (user: TestUser, at: number, subject = 'Maths') =>
  commandTimer(user, { type: 'start', subject, targetMs: null, at });

export const commandTimer = (user: TestUser, cmd: object) =>
  user.send('POST', '/api/timer/command', { baseVersion: 0, cmd });

interface Studied {
  hours: number;
  daysAgo?: number;
  source?: 'timer' | 'manual';
  subject?: string;
}

/** Syncs sessions that ended just now, or `daysAgo`. */
export function syncStudy(user: TestUser, now: number, ...sessions: Studied[]) {
  return user.push({
    sessions: sessions.map(({ hours, daysAgo = 0, source = 'timer', subject = 'Maths' }, index) => {
      const end = now - daysAgo * DAY_MS - index * MINUTE_MS;
      const duration = Math.round(hours * 3600);
      const times = {
        start_time: Math.round(end - hours * HOUR_MS),
        end_time: end,
        date: ymd(new Date(end)),
      };
      return { ...times, duration, source, subject, notes: 'a private note', edited_at: null };
    }),
  });
}
