// The records that travel between the app and the server. Instants are epoch milliseconds, amounts are seconds.

import type { DayKey } from '@/utils/rows';

export type GroupRole = 'owner' | 'admin' | 'member';
export type GlobalPeriod = 'week' | 'month';
export type BoardPeriod = 'today' | GlobalPeriod;
export type ReportReason = 'fake_time' | 'name_photo' | 'other';
export type ChatNotify = 'all' | 'mentions' | 'off';

export interface Person {
  profileId: string;
  displayName: string | null;
  username: string | null;
  avatarUrl: string | null;
  avatarEmoji: string | null;
}

export interface GroupChatState {
  unread: number;
  mutedUntil?: number | null;
}

export interface GroupSummary {
  id: string;
  name: string;
  emoji: string | null;
  description: string | null;
  isPublic: boolean;
  role: GroupRole;
  memberCount: number;
  maxMembers: number;
  studyingNow: number;
  inviteCode: string;
  chat?: GroupChatState;
}

/** The fields of a group that are updated while the list of groups is open. */
export type LiveGroup = Pick<GroupSummary, 'id' | 'name' | 'emoji' | 'memberCount' | 'studyingNow'>;

export interface GroupMember extends Person {
  role: GroupRole;
  isMe: boolean;
}

export interface GroupDetail {
  group: GroupSummary;
  members?: GroupMember[];
  chatEnabled: boolean;
  chatUnread?: number;
}

export interface InvitePreview
  extends Pick<GroupSummary, 'name' | 'emoji' | 'description' | 'isPublic' | 'memberCount'> {
  full: boolean;
}

export interface BoardRow extends Person {
  seconds: number;
  /** On the global board only. */
  rank?: number;
  /** On a group's board only. */
  streak?: number;
}

export interface LeaderboardPage {
  rows: BoardRow[];
  /** The viewer's row, when it isn't among `rows`. */
  meRow: BoardRow | null;
  me: string;
  myRank?: number | null;
  total?: number;
  together?: number;
  nextOffset: number | null;
  today: DayKey;
}

export interface BoardStanding extends Pick<Person, 'profileId' | 'username' | 'avatarEmoji'> {
  optedIn: boolean;
  seconds?: number;
  rank: number | null;
  keptOff: boolean;
  /** Whether the user is off the list until a person has checked their study time. */
  held: boolean;
  /** The seconds that are missing to enter the list. 0 if the user enters it at its next update. */
  toBoard?: number;
}

export interface GlobalBoardPage {
  rows: BoardRow[];
  me?: BoardStanding;
  nextOffset: number | null;
}

export interface PresenceReport {
  status: 'idle' | 'paused' | 'studying';
  /** The instant from which time is added to `elapsedBefore`. Null unless the person is studying. */
  startedAt: number | null;
  elapsedBefore: number;
  subject: string | null;
}

export interface LiveMember extends Person, PresenceReport {
  status: 'paused' | 'studying';
}

/** A private group shows its members' timers, a public one only who is studying. */
export interface PresenceSnapshot {
  members?: LiveMember[];
  studying?: string[];
  serverNow: number;
}

export interface ActivityItem {
  /** Identifies the item. */
  endTime: number;
  duration: number;
  date: DayKey;
  source: 'timer' | 'manual';
  subject: string | null;
}

export interface GroupFeedItem extends Person, Omit<ActivityItem, 'endTime'> {
  /** Left out for a member who doesn't share session times. */
  endTime?: number;
}

export interface GroupFeedPage {
  items: GroupFeedItem[];
  nextCursor: string | null;
}

export interface DailyTotalsReport {
  tz?: string;
  days: { date: DayKey; timerSeconds: number; totalSeconds: number }[];
}

export interface SharingChoices {
  shareTimes: boolean;
  shareSubjects: boolean;
  shareLive: boolean;
  showOnGlobal: boolean;
  notifyJoins?: boolean;
}

export interface SharingSettings extends SharingChoices {
  consented: boolean;
  notifyChat?: ChatNotify;
}

export interface ProfileChange {
  username?: string;
  /** Null chooses the account's photo. */
  avatarEmoji?: string | null;
}
