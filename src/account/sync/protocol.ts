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

export const PUSH_LIMITS = { sessions: 500, deletedSessions: 2000, deletedSubjects: 200 } as const;
/** After this time, a device has given up a push without a response, including the wait for its token. */
export const PUSH_WAIT_MS = 25 * SECOND_MS;
const MAX_NOTE_LENGTH = 500;
const FUTURE_TOLERANCE_MS = MINUTE_MS;

/** The settings that the server reads. It stores all others as they are sent. */
export type SyncedSettings = Pick<BackupSettings, 'subjects' | 'subject_births'> &
  Partial<Pick<BackupSettings, 'day_start_time' | 'changed_at'>>;

/** The server's error code for a push from a device that hasn't applied the last reset yet. */
export const ERASED = 'data_erased';

/**
 * The sender's settings that are needed to read its sessions: they tell under which day start these were
 * filed, and which subjects their names mean.
 */
export type ReadBy = Partial<Pick<BackupSettings, 'day_start_time' | 'subject_births'>>;

export interface SyncPullPage {
  /** A new value means that the server lost the account's copy, or went back to an older one. */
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

/** A session as it is sent. Columns that only some sessions have are left out where they are null. */
export type PushedSession = Partial<BackupSession> & Pick<BackupSession, Exclude<AlwaysThere, 'pomodoro'>>;

export interface SyncPushRequest {
  sessions: PushedSession[];
  deletedSessions: DeletedSession[];
  deletedSubjects: DeletedSubject[];
  settings?: { data: SyncedSettings; updatedAt: number };
  readBy: ReadBy;
  /** By the sender's clock, like the times of its sessions. */
  sentAt: number;
  /** The time of the last reset that the sender has applied. */
  erased_at: number;
}

export interface SyncPushAnswer {
  /** The server's versions of sent sessions, where they differ. */
  kept?: PushedSession[];
  /** Sent sessions that are deleted on the server, or that its timer took back. */
  deletedSessions?: DeletedSession[];
  readBy?: ReadBy;
  /** The server's time. It ignored sent sessions that begin later (see `latestStart`). */
  now?: number;
}

type Limited = Pick<BackupSession, 'date' | 'subject' | 'duration' | 'end_time' | 'notes'> & {
  start_time: number | null;
};

/** Returns the latest start that the server accepts at this time. Clocks may differ a little. */
export const latestStart = (now: number) => now + FUTURE_TOLERANCE_MS;

/** Whether a session is within the server's limits, apart from `latestStart`. */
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
