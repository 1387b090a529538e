import { parseYmd, ymd } from '@/utils/dayKeys';
import type { SessionRecord, SessionTombstone, SubjectTombstone } from '@/utils/rows';
import { SESSION_FIELDS } from '@/utils/sessionVersions';

// What travels between devices, in files, on the drive and through the server.

export type BackupSession = SessionRecord;
export type DeletedSession = Omit<SessionTombstone, 'cloud_dirty'> & {
  /** 1 when the shared timer took back what it had filed. It may file that again, and the student deleted nothing. */
  by_server?: number;
};
export type DeletedSubject = Omit<SubjectTombstone, 'cloud_dirty'>;

/** Since the first version these are there also when they are empty. */
const ALWAYS = [
  'date',
  'subject',
  'duration',
  'start_time',
  'end_time',
  'source',
  'notes',
  'edited_at',
  'pomodoro',
] as const satisfies (keyof BackupSession)[];
export type AlwaysThere = (typeof ALWAYS)[number];

const IF_SET = SESSION_FIELDS.filter((name) => !(ALWAYS as readonly string[]).includes(name));

/** The SQL of a JSON object with these columns. */
export const membersOf = (columns: readonly string[]) =>
  `json_object(${columns.map((name) => `'${name}', ${name}`)})`;

/** The SQL of a session as it travels, with any further columns. */
export const sessionJson = (...more: string[]) =>
  `json_patch(${membersOf([...ALWAYS, ...more])}, ${membersOf(IF_SET)})`;

const DAY_KEY_RE = /^\d{4}-\d{2}-\d{2}$/;

/** Whether the calendar has this day. */
export const isDayKey = (text: string) => DAY_KEY_RE.test(text) && ymd(parseYmd(text)) === text;
