import { CloudError, cloudRequest, isRefusal, openRequest } from '@/core/api';
import { API_BASE_URL } from '@/core/config';
import type {
  BoardPeriod,
  GlobalBoardPage,
  GlobalPeriod,
  GroupDetail,
  GroupFeedPage,
  GroupSummary,
  InvitePreview,
  LeaderboardPage,
  LiveGroup,
  PresenceSnapshot,
  ProfileChange,
  ReportReason,
  SharingChoices,
  SharingSettings,
} from './records';
import { GLOBAL_PAGE } from './rules';

let writtenAt = 0;

/** When a change of a group, of sharing or of the profile last began or ended. Older data is stale. */
export const lastSocialWriteAt = () => writtenAt;

/** Marks all data loaded so far on groups and profiles as stale. Also called after changes by others. */
export function markSocialStale(): void {
  writtenAt = Date.now();
}

const send = <Answer = void>(method: string, path: string, body?: object) =>
  cloudRequest<Answer>(path, { method, body: body && JSON.stringify(body), once: true });

async function write<Answer = void>(method: string, path: string, body?: object): Promise<Answer> {
  markSocialStale();
  try {
    return await send<Answer>(method, path, body);
  } finally {
    markSocialStale();
  }
}

/** Encodes an id for a path. It may come from a link, and `..` would lead to another path even if encoded. */
const segment = (id: string) => encodeURIComponent(id.replace(/^\.{0,2}$/, '-'));

export const groupPath = (id: string) => `/api/groups/${segment(id)}`;

const memberPath = (id: string, profileId: string) => `${groupPath(id)}/members/${segment(profileId)}`;
const freshQuery = (fresh: boolean) => (fresh ? '?fresh=1' : '');

type Groups = { groups: GroupSummary[] };
type Group = { group: GroupSummary };

/** A call that fails rejects with a `CloudError`, for which `socialErrorText` has a text. */
export const groupApi = {
  list: () => cloudRequest<Groups>('/api/groups'),
  discover: () => cloudRequest<Groups>('/api/groups/discover'),
  live: (fresh = false) => cloudRequest<{ groups: LiveGroup[] }>(`/api/groups/live${freshQuery(fresh)}`),
  create: (name: string, emoji: string) => write<Group>('POST', '/api/groups', { name, emoji }),
  join: (code: string) => write<Group>('POST', `/api/invites/${segment(code)}/join`, {}),

  get: (id: string, { members = true } = {}) =>
    cloudRequest<GroupDetail>(groupPath(id) + (members ? '' : '?members=0')),
  rename: (id: string, name: string, emoji: string) => write('PATCH', groupPath(id), { name, emoji }),
  leave: (id: string) => write('POST', `${groupPath(id)}/leave`, {}),
  deleteGroup: (id: string) => write('DELETE', groupPath(id)),
  resetInvite: (id: string) => write<{ inviteCode: string }>('POST', `${groupPath(id)}/invite/reset`, {}),
  remove: (id: string, profileId: string) => write('DELETE', memberPath(id, profileId)),
  setRole: (id: string, profileId: string, role: 'admin' | 'member') =>
    write('POST', `${memberPath(id, profileId)}/role`, { role }),
  report: (id: string, profileId: string, reason?: ReportReason, note?: string) =>
    send(
      'POST',
      `${groupPath(id)}/report/${segment(profileId)}`,
      reason ? { reason, note: note || undefined } : {},
    ),

  leaderboard: (id: string, period: BoardPeriod, offset = 0) =>
    cloudRequest<LeaderboardPage>(
      `${groupPath(id)}/leaderboard?period=${period}${offset > 0 ? `&offset=${offset}` : ''}`,
    ),
  activity: (id: string, before?: string) =>
    cloudRequest<GroupFeedPage>(
      `${groupPath(id)}/activity?limit=50${before ? `&before=${encodeURIComponent(before)}` : ''}`,
    ),
  presence: (id: string, fresh = false) =>
    cloudRequest<PresenceSnapshot>(`${groupPath(id)}/presence${freshQuery(fresh)}`),

  sharing: () => cloudRequest<SharingSettings>('/api/me/sharing'),
  saveSharing: (choices: SharingChoices) => write<SharingSettings>('PUT', '/api/me/sharing', choices),
  setProfile: (change: ProfileChange) => write('PATCH', '/api/me', change),
  checkUsername: (name: string) =>
    cloudRequest<{ available: boolean; reason?: string }>(
      `/api/me/username?name=${encodeURIComponent(name)}`,
    ),

  setGlobal: (on: boolean) => write('PUT', '/api/me/sharing/global', { on }),
  global: (period: GlobalPeriod, offset = 0, limit = GLOBAL_PAGE) =>
    cloudRequest<GlobalBoardPage>(`/api/leaderboard?period=${period}&offset=${offset}&limit=${limit}`),
};

export const isNotFound = (error: unknown) => isRefusal(error) && error.status === 404;
export const isForbidden = (error: unknown) => error instanceof CloudError && error.code === 'forbidden';

export const inviteLink = (code: string) => `${API_BASE_URL}/join/${code}`;

/**
 * Returns the group to which an invite leads. Needs no account. Null if the server doesn't know the code;
 * rejects if the server can't be reached or has an error.
 */
export async function previewInvite(code: string): Promise<InvitePreview | null> {
  try {
    return await openRequest<InvitePreview>(`/api/invites/${segment(code)}`);
  } catch (error) {
    if (isNotFound(error)) return null;
    throw error;
  }
}
