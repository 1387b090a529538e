import { CloudError } from '@/core/api';
import { type PlainTextKey, t } from '@/core/i18n';
import { numberOf } from '@/core/numbers';
import { DAY_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { dayKeyFor } from '@/utils/dayKeys';
import { MAX_SESSION_SECONDS } from '@/utils/rows';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import { type IncomingSettings, readBackupSettings } from './backupSettings';
import { type BackupSession, type DeletedSession, type DeletedSubject, isDayKey } from './records';

export const BACKUP_FORMAT = 'marlevo-backup';
export const CURRENT_SCHEMA_VERSION = 1;

/** Later instants are rejected, because day keys have only four digits for the year. */
const LAST_INSTANT = Date.UTC(9999, 0);
/** A longer duration in a file counts as 0, because a merge creates a row for each day of a run. */
const LONGEST_RUN_SECONDS = 31 * MAX_SESSION_SECONDS;

/** How often each device has written the drive's copy, by device id. */
export type Writers = Readonly<Record<string, number>>;

export interface BackupData {
  sessions: BackupSession[];
  settings: IncomingSettings;
  deletedSessions: DeletedSession[];
  deletedSubjects: DeletedSubject[];
}

/** A backup: the content of an exported file, and of the copy on the drive. */
export interface BackupEnvelope {
  format: typeof BACKUP_FORMAT;
  schemaVersion: number;
  appVersion: string;
  /** ISO 8601 in UTC. */
  exportedAt: string;
  deviceId: string;
  /** In the drive's copy, the time up to which a reset erased everything in it, or 0. */
  erased_at: number;
  /** In the drive's copy, how often each device had written it, as far as its last writer knew. */
  writers: Writers;
  data: BackupData;
}

const ERROR_TEXTS = {
  InvalidFormat: 'settings.backup.errInvalidFormat',
  TooNew: 'settings.backup.errTooNew',
  Corrupt: 'settings.backup.errCorrupt',
} as const satisfies Record<string, PlainTextKey>;

class BackupError extends Error {
  override readonly name = 'BackupError';

  constructor(
    readonly code: keyof typeof ERROR_TEXTS,
    message: string,
  ) {
    super(message);
  }
}

/** Thrown when a file is valid, but the device couldn't store its data. */
export class RefusedBackup extends Error {
  constructor(
    error: unknown,
    readonly reason: PlainTextKey,
  ) {
    super(String(error));
  }
}

export function getBackupErrorMessage(error: unknown): string {
  if (error instanceof RefusedBackup) return t(error.reason);
  // The file is valid, but the server's copy couldn't be replaced.
  if (error instanceof CloudError) return t('settings.account.deleteFailedMessage');
  return t(error instanceof BackupError ? ERROR_TEXTS[error.code] : 'settings.backup.errGeneric');
}

type Given = Readonly<Record<string, unknown>>;

const isObject = (value: unknown): value is Given => typeof value === 'object' && value !== null;
const entriesOf = (list: unknown): Given[] => (Array.isArray(list) ? list.filter(isObject) : []);
const textOr = <Other>(value: unknown, other: Other) => (typeof value === 'string' ? value : other);

/** Returns an instant or a duration as a whole number above 0, or null for anything else. */
function amount(value: unknown, most = LAST_INSTANT): number | null {
  const whole = Math.round(numberOf(value));
  return whole > 0 && whole <= most ? whole : null;
}

/** Like `amount`, but also accepts 0, the stamp of something that was never changed. */
const stamp = (value: unknown) => amount(value) ?? (numberOf(value) === 0 ? 0 : null);

function utcOffset(value: unknown): number | null {
  const minutes = Math.round(numberOf(value));
  return Math.abs(minutes) <= DAY_MS / MINUTE_MS ? minutes : null;
}

function readSessions(list: unknown): BackupSession[] {
  const alike = new Map<string, number>();
  function timesOf({ date, start_time, end_time, moved_to }: Given, duration: number) {
    if ((start_time === null || start_time === 0) && typeof date === 'string' && isDayKey(date)) {
      // The time of day isn't known, so this makes up a start, by the same rule as `schema.ts`.
      const before = alike.get(`${date} ${duration}`) ?? 0;
      alike.set(`${date} ${duration}`, before + 1);
      const name = Date.parse(`${date}T12:00Z`) + duration * 100 + before;
      return { start_time: name, end_time: name, moved_to: 0 };
    }
    const start = amount(start_time);
    if (start === null) return undefined;
    const end = amount(end_time) ?? start + duration * SECOND_MS;
    return { start_time: start, end_time: end, moved_to: moved_to === 0 ? 0 : amount(moved_to) };
  }
  const knownDays = new Set<string>();
  function dayOf(date: unknown, start: number): string {
    if (typeof date !== 'string') return dayKeyFor(start);
    if (!knownDays.has(date) && isDayKey(date)) knownDays.add(date);
    return knownDays.has(date) ? date : dayKeyFor(start);
  }
  return entriesOf(list).flatMap((given): BackupSession | [] => {
    const duration = amount(given.duration, LONGEST_RUN_SECONDS) ?? 0;
    const times = timesOf(given, duration);
    if (!times) return [];
    const notes = textOr(given.notes, '');
    return {
      ...times,
      date: dayOf(given.date, times.start_time),
      subject: textOr(given.subject, DEFAULT_SUBJECT),
      duration,
      source: given.source === 'manual' ? 'manual' : 'timer',
      notes: notes.trim() ? notes : null,
      edited_at: amount(given.edited_at),
      pomodoro: numberOf(given.pomodoro) === 1 ? 1 : null,
      utc_offset: utcOffset(given.utc_offset),
      entered_at: amount(given.entered_at),
      timed_at: stamp(given.timed_at),
      noted_at: stamp(given.noted_at),
      story: amount(given.story),
    };
  });
}

/**
 * Makes all members well-formed, so that a merge never meets a mistyped value. Only settings may be missing.
 */
export function readBackupData(
  data: {
    readonly [Member in keyof BackupData]?: unknown;
  },
): BackupData {
  return {
    sessions: readSessions(data.sessions),
    settings: readBackupSettings(isObject(data.settings) ? data.settings : {}),
    deletedSessions: entriesOf(data.deletedSessions)
      .map((given) => ({
        start_time: amount(given.start_time) ?? 0,
        deleted_at: amount(given.deleted_at) ?? 0,
        by_server: numberOf(given.by_server) === 1 ? 1 : 0,
      }))
      .filter(({ start_time }) => start_time > 0),
    deletedSubjects: entriesOf(data.deletedSubjects)
      .map((given) => ({
        name: textOr(given.name, ''),
        deleted_at: amount(given.deleted_at) ?? 0,
        renamed_to: textOr(given.renamed_to, '') || null,
      }))
      .filter(({ name }) => name),
  };
}

export const readWriters = (given: unknown): Writers =>
  Object.fromEntries(
    Object.entries(isObject(given) ? given : {}).map(([id, times]) => [id, amount(times) ?? 0]),
  );

/** Parses the text of a backup, or throws a `BackupError`. */
export function validate(text: string): BackupEnvelope {
  let given: unknown;
  try {
    given = JSON.parse(text);
  } catch {
    throw new BackupError('Corrupt', 'Backup is not valid JSON.');
  }
  if (!isObject(given) || given.format !== BACKUP_FORMAT) {
    throw new BackupError('InvalidFormat', 'Missing or wrong backup format marker.');
  }
  const version = numberOf(given.schemaVersion);
  if (!Number.isFinite(version) || version < 1) throw new BackupError('Corrupt', 'Missing schema version.');
  if (version > CURRENT_SCHEMA_VERSION) {
    throw new BackupError('TooNew', `Backup schema v${version} is newer than supported.`);
  }
  const { data } = given;
  if (!isObject(data) || !Array.isArray(data.sessions) || typeof data.settings !== 'object') {
    throw new BackupError('Corrupt', 'Backup is missing sessions or settings.');
  }
  return {
    format: BACKUP_FORMAT,
    schemaVersion: CURRENT_SCHEMA_VERSION,
    appVersion: textOr(given.appVersion, 'unknown'),
    exportedAt: textOr(given.exportedAt, new Date(0).toISOString()),
    deviceId: textOr(given.deviceId, 'unknown'),
    erased_at: amount(given.erased_at) ?? 0,
    writers: readWriters(given.writers),
    data: readBackupData(data),
  };
}
