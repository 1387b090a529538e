/*
 * Builds the chat's HTTP calls on top of a given request function, so that the same set of calls
 * can run under different account scopes. Group calls share one path prefix, while rules,
 * notification settings and blocks belong to the user and go to `/api/me/chat`. The image and
 * socket addresses are built here as well but not requested.
 */
import type { CloudRequest } from '@/core/accountScope';
import { cloudRequest } from '@/core/api';
import { API_BASE_URL } from '@/core/config';
import { SECOND_MS } from '@/core/time';
import { groupPath } from '@/groups/groupApi';
import type { ChatNotify } from '@/groups/records';
import type {
  ChatDraft,
  ChatFirstPage,
  ChatMessage,
  ChatOlderPage,
  ChatProfile,
  ChatSendResult,
  ChatSyncPage,
  ChatUploadResult,
} from './records';

/**
 * How long an upload may go without progress. A phone reports data as sent once it is buffered. If four
 * photos share a slow connection, it may take a while until the buffer has room for more, and no progress is
 * reported meanwhile.
 */
const UPLOAD_SILENCE_MS = 45 * SECOND_MS;

const base = (groupId: string) => `${groupPath(groupId)}/chat`;
/**
 * Encoding keeps an id with a slash or a question mark within its path segment.
 */
const blockPath = (profileId: string) => `/api/me/chat/blocks/${encodeURIComponent(profileId)}`;

type Changed = { message: ChatMessage };

export function createChatApi(request: CloudRequest) {
  // Sends an optional JSON body. Without one, `body` stays undefined and nothing is serialized.
  // Calls that name no answer type are typed as returning nothing.
  const send = <Answer = void>(method: string, path: string, body?: object) =>
    request<Answer>(path, { method, body: body && JSON.stringify(body) });
  return {
    first: (groupId: string, limit = 50) =>
      request<ChatFirstPage>(`${base(groupId)}/messages?limit=${limit}`),
    older: (groupId: string, before: number, limit = 50) =>
      request<ChatOlderPage>(`${base(groupId)}/messages?before=${before}&limit=${limit}`),
    sync: (groupId: string, since: number) => request<ChatSyncPage>(`${base(groupId)}/sync?since=${since}`),
    send: (groupId: string, draft: ChatDraft) =>
      send<ChatSendResult>('POST', `${base(groupId)}/messages`, draft),
    // An `emoji` of null is kept in the JSON as null, unlike an undefined field, which would be
    // dropped.
    react: (groupId: string, seq: number, emoji: string | null) =>
      send<Changed>('PUT', `${base(groupId)}/messages/${seq}/reaction`, { emoji }),
    remove: (groupId: string, seq: number) => send<Changed>('DELETE', `${base(groupId)}/messages/${seq}`),
    // Without a reason the body is `{}`, because JSON leaves out undefined fields.
    report: (groupId: string, seq: number, reason?: string) =>
      send<{ hidden: boolean }>('POST', `${base(groupId)}/messages/${seq}/report`, { reason }),
    read: (groupId: string, seq: number) => send('PUT', `${base(groupId)}/read`, { seq }),
    mute: (groupId: string, until: number | null) => send('PUT', `${base(groupId)}/mute`, { until }),
    members: (groupId: string, query: string) =>
      request<{ members: ChatProfile[] }>(`${base(groupId)}/members?q=${encodeURIComponent(query)}`),
    // Calls `request` directly, since `send` would turn the bytes into JSON. The silence limit
    // concerns the time without progress and not the whole upload, so a slow photo that keeps
    // moving isn't cut off by it.
    uploadImage: (groupId: string, bytes: ArrayBuffer, once?: string) =>
      request<ChatUploadResult>(`${base(groupId)}/images`, {
        method: 'POST',
        headers: { 'Content-Type': 'image/jpeg' },
        body: bytes,
        silenceMs: UPLOAD_SILENCE_MS,
        once,
      }),
    ticket: (groupId: string) => send<{ ticket: string }>('POST', `${base(groupId)}/ws-ticket`, {}),
    acceptRules: () => send('POST', '/api/me/chat/rules', {}),
    setNotify: (notify: ChatNotify) => send('PUT', '/api/me/chat/notify', { notify }),
    block: (profileId: string) => send('PUT', blockPath(profileId)),
    unblock: (profileId: string) => send('DELETE', blockPath(profileId)),
  };
}

/** For screens outside the chat. A room sends its requests through the scope of its own user. */
export const chatApi = createChatApi(cloudRequest);

/**
 * Gives a full address including the API's base, whereas `chatSocketPath` gives just the path and
 * leaves the host to its caller.
 */
export const chatImageUrl = (groupId: string, name: string) =>
  `${API_BASE_URL}${base(groupId)}/images/${encodeURIComponent(name)}`;

export const chatSocketPath = (groupId: string, ticket: string) =>
  `${base(groupId)}/ws?ticket=${encodeURIComponent(ticket)}`;
