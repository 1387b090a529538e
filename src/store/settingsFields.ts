import { type AppLanguageSetting, isAppLanguageSetting } from '@/core/languages';
import type { WeekStartSetting } from '@/core/locale';
import type { ThemeName } from '@/core/theme';
import type { SqlValue } from '@/platform/databaseFile';
import { DAY_START_DEFAULT, hhmmFromMinutes, minutesFromHHMM } from '@/utils/dayKeys';
import { GOAL_BY_DAY_NONE, parseGoalByDay, STUDY_DAYS_DEFAULT, serializeGoalByDay } from '@/utils/goal';
import type { Births } from '@/utils/renames';
import type { DayKey } from '@/utils/rows';
import { parseRepairs } from '@/utils/streak';
import {
  AUTO_STOP_DEFAULT_HOURS,
  autoStopHours,
  DEFAULT_CLOCK_STYLE,
  DEFAULT_RING_STYLE,
} from '@/utils/timerDefaults';

/** One setting and its column, which has the setting's name and, as its default, the initial value. */
interface Field<Value> {
  readonly type: 'TEXT' | 'INTEGER' | 'REAL';
  readonly initial: Value;
  read(stored: SqlValue): Value;
  /** Backups and the server hand in anything, null too. */
  write(value: Value): SqlValue;
}

const text = (initial: string): Field<string> => ({
  type: 'TEXT',
  initial,
  read: (stored) => String(stored || initial),
  write: (value) => String(value || initial),
});

/** A value that the same rule mends on the way in and on the way out. */
const ruled = <Value extends string | number>(
  type: Field<Value>['type'],
  initial: Value,
  rule: (value: SqlValue) => Value,
): Field<Value> => ({ type, initial, read: rule, write: rule });

const oneOf = <Value extends string>(initial: Value, ...others: Value[]) =>
  ruled<Value>('TEXT', initial, (given) => others.find((value) => value === given) ?? initial);

const flag = (initial: boolean, { missing = false } = {}): Field<boolean> => ({
  type: 'INTEGER',
  initial,
  // Whatever is neither 0 nor 1 reads as the initial value.
  read: (stored) => (initial ? stored !== 0 : stored === 1),
  write: (value) => ((value ?? missing) ? 1 : 0),
});

const number = (
  type: Field<number>['type'],
  initial: number,
  write: (value: number) => number | null,
): Field<number> => ({ type, initial, read: (stored) => Number(stored ?? initial), write });

const count = (initial: number) => number('INTEGER', initial, (value) => Math.round(value) || initial);

const json = <Value>(
  initial: Value,
  read: (stored: string) => Value,
  plain: (value: Value) => unknown = (value) => value,
): Field<Value> => ({
  type: 'TEXT',
  initial,
  read: (stored) => read(String(stored ?? '')),
  write: (value) => JSON.stringify(plain(value ?? initial)),
});

const namesIn = (list: unknown): readonly string[] =>
  Array.isArray(list) ? list.filter((name) => typeof name === 'string') : ['All'];

/** From a map, or from the plain object that JSON makes of one. */
const entriesOf =
  <Value>(type: string) =>
  (given: unknown): [string, Value][] => {
    if (typeof given !== 'object' || given === null) return [];
    const entries: [string, Value][] = given instanceof Map ? [...given] : Object.entries(given);
    return entries.filter(([, value]) => typeof value === type);
  };
const colorsIn = entriesOf<string>('string');
export const birthsIn = entriesOf<number>('number');

const TABLE = {
  name: text(''),
  /**
   * The daily goal in hours, and the fallback where `goal_by_day` is ''. An old file with another goal than
   * this initial one, or another accent than that of `primary_color`, counts as set up already.
   */
  goal_hours: number('REAL', 2, (hours) => (Number.isFinite(Number(hours)) ? hours : null)),
  theme: oneOf<ThemeName>('dark', 'light', 'oled'),
  /**
   * In display order; "All" is the built-in subject. Text that isn't JSON fails the read, here and in the
   * colours: a default in its place would be saved over it. Opening the database mends both.
   */
  subjects: json(['All'], (stored) => namesIn(JSON.parse(stored || 'null')), namesIn),
  keep_screen_awake: flag(false),
  primary_color: text('#5a80f5'),
  has_rated: flag(false),
  /** The chosen colours by subject name: a map, since a subject may be called "constructor". */
  subject_colors: json<ReadonlyMap<string, string>>(
    new Map(),
    (stored) => new Map(colorsIn(JSON.parse(stored || 'null'))),
    (colors) => Object.fromEntries(colorsIn(colors)),
  ),
  onboarding_complete: flag(false),
  reminders_enabled: flag(true),
  /** HH:MM */
  reminder_time: text('20:00'),
  /** Seven characters like `study_days`. */
  reminder_days: text(STUDY_DAYS_DEFAULT),
  focus_alarm_enabled: flag(false),
  focus_alarm_uri: text(''),
  focus_alarm_name: text(''),
  time_format: oneOf('system', '12h', '24h'),
  week_start: oneOf<WeekStartSetting>('system', 'sunday', 'monday', 'saturday'),
  /** The locale tag for dates and numbers; '' follows the language and region. */
  locale_override: text(''),
  streak_repairs: json<readonly DayKey[]>([], parseRepairs),
  streak_protection_enabled: flag(true),
  comeback_nudges_enabled: flag(true),
  haptics_enabled: flag(true),
  /** Seven characters, Sunday first: 1 for a study day, 0 for a rest day. */
  study_days: text(STUDY_DAYS_DEFAULT),
  /** The JSON of seven goals, Sunday first, or ''. */
  goal_by_day: ruled('TEXT', GOAL_BY_DAY_NONE, (goals) =>
    serializeGoalByDay(parseGoalByDay(String(goals ?? ''))),
  ),
  clock_style: text(DEFAULT_CLOCK_STYLE),
  focus_quotes_enabled: flag(true, { missing: true }),
  ring_style: text(DEFAULT_RING_STYLE),
  /** HH:MM */
  day_start_time: ruled('TEXT', DAY_START_DEFAULT, (time) =>
    hhmmFromMinutes(minutesFromHHMM(String(time ?? ''))),
  ),
  /** '' for none. */
  focus_sound_id: text(''),
  /** The user's own name for the subject "All"; '' for the translated one. */
  default_subject_label: text(''),
  app_language: ruled<AppLanguageSetting>('TEXT', 'system', (language) =>
    isAppLanguageSetting(language) ? language : 'system',
  ),
  pomodoro_focus_min: count(25),
  pomodoro_short_min: count(5),
  pomodoro_long_min: count(15),
  /** Focus blocks before a long break. */
  pomodoro_every: count(4),
  pomodoro_auto_start: flag(true, { missing: true }),
  timer_mode: oneOf('timer', 'pomodoro'),
  /** Whole hours after which a stopwatch stops by itself; 0 for never. */
  timer_auto_stop_hours: ruled('INTEGER', AUTO_STOP_DEFAULT_HOURS, autoStopHours),
  /** See `Births`: it tells a subject from an earlier one of its name. */
  subject_births: json<Births>(
    new Map(),
    (stored) => new Map(birthsIn(JSON.parse(stored || 'null'))),
    (births) => Object.fromEntries(birthsIn(births)),
  ),
};

export type AppSettings = { [Name in keyof typeof TABLE]: (typeof TABLE)[Name]['initial'] };

type SettingName = keyof AppSettings;

const FIELDS: { readonly [Name in SettingName]: Field<AppSettings[Name]> } = TABLE;

export const SETTING_NAMES = Object.keys(FIELDS) as readonly SettingName[];

const settingsOf = (value: (name: SettingName) => unknown) =>
  Object.fromEntries(SETTING_NAMES.map((name) => [name, value(name)])) as AppSettings;

export const DEFAULT_SETTINGS = settingsOf((name) => FIELDS[name].initial);

export const readSettings = (row: Readonly<Record<string, SqlValue>>) =>
  settingsOf((name) => FIELDS[name].read(row[name] ?? null));

export const storedSetting = <Name extends SettingName>(name: Name, settings: AppSettings): SqlValue =>
  FIELDS[name].write(settings[name]);

/** The column definition of each setting. */
export const SETTINGS_COLUMNS = Object.fromEntries(
  SETTING_NAMES.map((name) => {
    const initial = storedSetting(name, DEFAULT_SETTINGS);
    return [name, `${FIELDS[name].type} DEFAULT ${typeof initial === 'string' ? `'${initial}'` : initial}`];
  }),
) as Readonly<Record<SettingName, string>>;
