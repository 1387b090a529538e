import { DAY_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { MAX_SUBJECT_LENGTH } from '@/utils/names';
import { MAX_SESSION_SECONDS } from '@/utils/rows';
import type { BackupSettings } from '../backup/backupSettings';
import {
  type AlwaysThere,
  type BackupSession,
  type DeletedSession,
  type DeletedSubject,
  isDayKey,
} from '../backup/records';

/** The most that one push carries. */
export const PUSH_LIMITS = { sessions: 500, deletedSessions: 2000, deletedSubjects: 200 } as const;
/** By then a device has given up on a push, its token included. */
export const PUSH_WAIT_MS = 25 * SECOND_MS;
const MAX_NOTE_LENGTH = 500;
const FUTURE_TOLERANCE_MS = MINUTE_MS;

/** The server stores settings as they come, and reads only the subjects. */
export type SyncedSettings = Pick<BackupSettings, 'subjects' | 'subject_births'> &
  Partial<Pick<BackupSettings, 'day_start_time' | 'changed_at'>>;

/** The code with which the server refuses a push from before a reset that the device hasn't followed yet. */
export const ERASED = 'data_erased';

/** The settings by which the sender's sessions are to be read: they tell its days and whom its subjects' names mean. */
export type ReadBy = Partial<Pick<BackupSettings, 'day_start_time' | 'subject_births'>>;

export interface SyncPullPage {
  /** A new one means that the server lost the account's copy. */
  epoch?: unknown;
  /** When the student last reset all data. */
  erased_at: number;
  seq: number;
  hasMore: boolean;
  sessions: PushedSession[];
  deletedSessions: DeletedSession[];
  deletedSubjects: DeletedSubject[];
  settings?: { data: SyncedSettings };
  readBy?: ReadBy;
}

/** What only some sessions have is left out of the others. */
export type PushedSession = Partial<BackupSession> & Pick<BackupSession, Exclude<AlwaysThere, 'pomodoro'>>;

export interface SyncPushRequest {
  sessions: PushedSession[];
  deletedSessions: DeletedSession[];
  deletedSubjects: DeletedSubject[];
  settings?: { data: SyncedSettings; updatedAt: number };
  readBy: ReadBy;
  /** By the sender's clock, by which its sessions have their times, too. */
  sentAt: number;
  /** The last reset that the sender has followed. */
  erased_at: number;
}

export interface SyncPushAnswer {
  /** The server's versions of sent sessions that win over what was sent. */
  kept?: PushedSession[];
  /** Those of the sent sessions that are deleted there, or that the shared timer knows not to have been. */
  deletedSessions?: DeletedSession[];
  readBy?: ReadBy;
  /** By the server's clock. Of the sent sessions, the server left out those that begin later. */
  now?: number;
}

type Limited = Pick<BackupSession, 'date' | 'subject' | 'duration' | 'end_time' | 'notes'> & {
  start_time: number | null;
};

/** The latest start of a session that can have been by now. */
export const latestStart = (now: number) => now + FUTURE_TOLERANCE_MS;

/** Whether a session is within the server's other limits. */
export const isUploadable = (row: Limited, now: number) =>
  row.start_time !== null &&
  row.end_time !== null &&
  row.start_time > 0 &&
  row.end_time > 0 &&
  row.end_time <= latestStart(now) + DAY_MS &&
  isDayKey(row.date) &&
  row.subject.length > 0 &&
  row.subject.length <= MAX_SUBJECT_LENGTH &&
  row.duration >= 0 &&
  row.duration <= MAX_SESSION_SECONDS &&
  (row.notes ?? '').length <= MAX_NOTE_LENGTH;
