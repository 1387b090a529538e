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
/** How long a push can wait without progress before the device gives up, including the wait for its token. */
export const PUSH_WAIT_MS = 25 * SECOND_MS;
const MAX_NOTE_LENGTH = 500;
const FUTURE_TOLERANCE_MS = MINUTE_MS;

/** The settings that the server understands. It only stores and merges the others. */
export type SyncedSettings = Pick<BackupSettings, 'subjects' | 'subject_births'> &
  Partial<Pick<BackupSettings, 'day_start_time' | 'changed_at'>>;

/** The server's error code for a push from a device that hasn't applied the last reset yet. */
export const ERASED = 'data_erased';

/**
 * The sender's settings on which its sessions depend: the day start under which they were filed, and the
 * births that tell which subjects their names mean.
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
  /** Sent sessions that the student has deleted, or that the server's timer has removed from their run. */
  deletedSessions?: DeletedSession[];
  readBy?: ReadBy;
  /** The server's time. Sent sessions that begin after its `latestStart` were ignored. */
  now?: number;
}

type Limited = Pick<BackupSession, 'date' | 'subject' | 'duration' | 'end_time' | 'notes'> & {
  start_time: number | null;
};

/** Returns the latest start that the server accepts at `now`: a little later, because clocks may differ. */
export const latestStart = (now: number) => now + FUTURE_TOLERANCE_MS;

/** Whether a session is within the server's limits. Also check its start with `latestStart`. */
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
