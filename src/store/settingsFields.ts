import type { AppLanguageSetting } from '@/core/languages';
import type { ThemeName } from '@/core/theme';
import type { DayKey } from '@/utils/records';

export type StoredValue = string | number | null;

interface Field<Value> {
  readonly initial: Value;
}

const field = <Value>(initial: Value): Field<Value> => ({ initial });
const choice = <Value extends string>(initial: Value): Field<Value> => ({ initial });

export const SETTINGS_FIELDS = {
  name: field(''),
  /** The daily goal in hours, and the fallback where `goal_by_day` is ''. */
  goal_hours: field(2),
  theme: choice<ThemeName>('dark'),
  /** In display order; "All" is the built-in subject. */
  subjects: field<readonly string[]>(['All']),
  keep_screen_awake: field(false),
  primary_color: field('#5a80f5'),
  has_rated: field(false),
  /** Chosen colours by subject name. A map, since a subject may be called "constructor". */
  subject_colors: field<ReadonlyMap<string, string>>(new Map()),
  onboarding_complete: field(false),
  reminders_enabled: field(true),
  /** HH:MM */
  reminder_time: field('20:00'),
  /** Seven times 0 or 1, Sunday first. */
  reminder_days: field('1111111'),
  focus_alarm_enabled: field(false),
  focus_alarm_uri: field(''),
  focus_alarm_name: field(''),
  time_format: choice<'system' | '12h' | '24h'>('system'),
  week_start: choice<'system' | 'sunday' | 'monday' | 'saturday'>('system'),
  /** The locale tag for dates and numbers; '' follows language and region. */
  locale_override: field(''),
  streak_repairs: field<readonly DayKey[]>([]),
  streak_protection_enabled: field(true),
  comeback_nudges_enabled: field(true),
  haptics_enabled: field(true),
  /** Seven times 0 or 1, Sunday first. */
  study_days: field('1111111'),
  /** A JSON list of seven goals, Sunday first, or ''. */
  goal_by_day: field(''),
  clock_style: field('flip'),
  focus_quotes_enabled: field(true),
  ring_style: field('pulse'),
  /** HH:MM */
  day_start_time: field('00:00'),
  /** '' for none. */
  focus_sound_id: field(''),
  /** The user's name for the subject "All"; '' for the translated one. */
  default_subject_label: field(''),
  app_language: choice<AppLanguageSetting>('system'),
  pomodoro_focus_min: field(25),
  pomodoro_short_min: field(5),
  pomodoro_long_min: field(15),
  /** Focus blocks before a long break. */
  pomodoro_every: field(4),
  pomodoro_auto_start: field(true),
  timer_mode: choice<'timer' | 'pomodoro'>('timer'),
  /** Whole hours after which a stopwatch stops by itself; 0 for never. */
  timer_auto_stop_hours: field(16),
};

export type AppSettings = {
  -readonly [Name in keyof typeof SETTINGS_FIELDS]: (typeof SETTINGS_FIELDS)[Name]['initial'];
};
