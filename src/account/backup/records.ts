import { parseYmd, ymd } from '@/utils/dayKeys';
import type { SessionRecord, SessionTombstone, SubjectTombstone } from '@/utils/rows';
import { SESSION_FIELDS } from '@/utils/sessionVersions';

// The records that devices exchange through files, the drive and the server.

export type BackupSession = SessionRecord;
export type DeletedSession = Omit<SessionTombstone, 'cloud_dirty'> & {
  /**
   * 1 if the shared timer took back a session that it had filed. The student deleted nothing, and the timer
   * may file it again.
   */
  by_server?: number;
};
export type DeletedSubject = Omit<SubjectTombstone, 'cloud_dirty'>;

/** Since the first version, these members are written even if they are null. */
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

/** Returns the SQL for a JSON object with these columns. */
export const membersOf = (columns: readonly string[]) =>
  `json_object(${columns.map((name) => `'${name}', ${name}`)})`;

/** Returns the SQL for a session in the form in which devices exchange it, with any further columns. */
export const sessionJson = (...more: string[]) =>
  `json_patch(${membersOf([...ALWAYS, ...more])}, ${membersOf(IF_SET)})`;

const DAY_KEY_RE = /^\d{4}-\d{2}-\d{2}$/;

/** Whether the text is a date that exists. */
export const isDayKey = (text: string) => DAY_KEY_RE.test(text) && ymd(parseYmd(text)) === text;
