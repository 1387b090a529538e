/** The date of a study day, YYYY-MM-DD. */
export type DayKey = string;

/** The longest duration of one session. */
export const MAX_SESSION_SECONDS = 86_400;

/** A stored session, as screens read it. */
export interface SessionRow {
  id: number;
  date: DayKey;
  subject: string;
  /** Whole seconds studied, without pauses. */
  duration: number;
  /**
   * The start to show, in epoch milliseconds: `moved_to` or else `start_time`. Null if the time of day is
   * unknown.
   */
  shown_start: number | null;
  end_time: number | null;
  source: 'timer' | 'manual';
  notes: string | null;
  edited_at: number | null;
  /** Counts the changes that the server doesn't have yet. Null if it has this version. */
  cloud_dirty: number | null;
  /**
   * 1 for a whole pomodoro focus block. If a new day began during the block, only its first session has it.
   */
  pomodoro: number | null;
  /** Minutes east of UTC where and when it was studied. Null if unknown. */
  utc_offset: number | null;
}

/** A session as it is stored, and as devices exchange it. */
export interface SessionRecord extends Omit<SessionRow, 'id' | 'shown_start' | 'cloud_dirty'> {
  /** Epoch milliseconds. This identifies the session on all devices, so it never changes. */
  start_time: number;
  /**
   * The start to show instead of `start_time`, such as one that the student corrected. 0 if the time of day
   * is unknown.
   */
  moved_to: number | null;
  /** When it was entered by hand. An earlier deletion with the same start was of another session. */
  entered_at: number | null;
  /** When the student last corrected its times. If this is missing, `edited_at` counts for them too. */
  timed_at: number | null;
  /** When the student last changed its note. If this is missing, `edited_at` counts here too. */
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

/** Whether a session's time counts. Empty sessions don't count, nor those of more than a day. */
export const isUsableSession = ({ duration }: SessionRow) => duration > 0 && duration <= MAX_SESSION_SECONDS;
