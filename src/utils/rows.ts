/** The date of a study day, YYYY-MM-DD. */
export type DayKey = string;

/** The most seconds that one session holds. */
export const MAX_SESSION_SECONDS = 86_400;

/** One stored study session. */
export interface SessionRow {
  id: number;
  date: DayKey;
  subject: string;
  /** Whole seconds studied, pauses left out. */
  duration: number;
  /** Epoch milliseconds: the start that the student gave it, or else the one that it was stored with. */
  shown_start: number | null;
  end_time: number | null;
  source: 'timer' | 'manual';
  notes: string | null;
  edited_at: number | null;
  /** Counts changes; null once the server holds this version. */
  cloud_dirty: number | null;
  /** 1 on the first row of a whole pomodoro focus block. */
  pomodoro: number | null;
  /** Minutes east of UTC where and when it was studied; null where nobody noted them. */
  utc_offset: number | null;
}

/** A session as it is stored, and as it travels between devices. */
export interface SessionRecord extends Omit<SessionRow, 'id' | 'shown_start' | 'cloud_dirty'> {
  /** Epoch milliseconds: what tells the session from all others, everywhere. It never changes. */
  start_time: number;
  /** The start that the student gave it by hand, or 0 when nobody noted the time of day. */
  moved_to: number | null;
  /** When it was entered by hand: an earlier deletion on another device doesn't mean this session. */
  entered_at: number | null;
  /** When the student last corrected its times. Where it is missing, `edited_at` counts for them too. */
  timed_at: number | null;
  /** And its note, likewise. */
  noted_at: number | null;
  /** The server's id of the shared run or pomodoro cycle in which it was timed. */
  story: number | null;
}

/** Keeps a deleted session from coming back, unless it was entered again since. */
export interface SessionTombstone {
  start_time: number;
  deleted_at: number;
  cloud_dirty: number | null;
}

export interface SubjectTombstone {
  name: string;
  deleted_at: number;
  /** The new name of a renamed subject; null when it was deleted. */
  renamed_to: string | null;
  cloud_dirty: number | null;
}

/** Whether a session's time counts: an empty one doesn't, nor one of more than a day. */
export const isUsableSession = ({ duration }: SessionRow) => duration > 0 && duration <= MAX_SESSION_SECONDS;
