import { normalizeHex } from '@/core/color';
import { type AppLanguageSetting, isAppLanguageSetting } from '@/core/languages';
import type { WeekStartSetting } from '@/core/locale';
import { clamp, numberOf } from '@/core/numbers';
import type { ThemeName } from '@/core/theme';
import type { SqlValue } from '@/platform/databaseFile';
import { DAY_START_DEFAULT, hhmmFromMinutes, minutesFromHHMM } from '@/utils/dayKeys';
import { GOAL_BY_DAY_NONE, parseGoalByDay, STUDY_DAYS_DEFAULT, serializeGoalByDay } from '@/utils/goal';
import type { DayKey } from '@/utils/rows';
import { parseRepairs } from '@/utils/streak';
import {
  AUTO_STOP_DEFAULT_HOURS,
  autoStopHours,
  DEFAULT_CLOCK_STYLE,
  DEFAULT_RING_STYLE,
} from '@/utils/timerDefaults';

/** A setting and its column. The column has the setting's name, and `initial` as its default. */
interface Field<Value> {
  readonly type: 'TEXT' | 'INTEGER' | 'REAL';
  readonly initial: Value;
  read(stored: SqlValue): Value;
  write(value: Value): SqlValue;
  /**
   * Reads a value from a file or another device, which may be anything but null or undefined. Returns
   * undefined if it isn't a valid value, and the setting then stays as it is.
   */
  take(given: unknown): Value | undefined;
}

const text = (initial: string): Field<string> => ({
  type: 'TEXT',
  initial,
  read: (stored) => String(stored || initial),
  write: (value) => String(value || initial),
  take: (given) => (typeof given === 'string' ? given || initial : undefined),
});

/** A setting whose values are corrected by the same rule when they are read and when they are written. */
const ruled = <Value extends string | number>(
  type: Field<Value>['type'],
  initial: Value,
  rule: (value: SqlValue) => Value,
): Field<Value> => ({
  type,
  initial,
  read: rule,
  write: rule,
  take: (given) => (typeof given === typeof initial ? rule(given as Value) : undefined),
});

const oneOf = <Value extends string>(...values: [initial: Value, ...others: Value[]]): Field<Value> => {
  const known = (given: unknown) => values.find((value) => value === given);
  return { ...ruled<Value>('TEXT', values[0], (given) => known(given) ?? values[0]), take: known };
};

const flag = (initial: boolean, { missing = false } = {}): Field<boolean> => ({
  type: 'INTEGER',
  initial,
  // Anything but 0 and 1 is read as the initial value.
  read: (stored) => (initial ? stored !== 0 : stored === 1),
  write: (value) => ((value ?? missing) ? 1 : 0),
  take: (given) => (initial ? given !== false : Boolean(given)),
});

const count = (initial: number, min: number, max: number): Field<number> => ({
  type: 'INTEGER',
  initial,
  read: (stored) => Number(stored ?? initial),
  write: (value) => Math.round(value) || initial,
  take: (given) => (Number.isFinite(given) ? clamp(Math.round(given as number), min, max) : undefined),
});

const json = <Value>(
  initial: Value,
  read: (stored: string) => Value,
  plain: (value: Value) => unknown = (value) => value,
): Field<Value> => ({
  type: 'TEXT',
  initial,
  read: (stored) => read(String(stored ?? '')),
  write: (value) => JSON.stringify(plain(value ?? initial)),
  take: (given) => (typeof given === 'object' ? read(JSON.stringify(given)) : undefined),
});

const namesIn = (list: unknown): readonly string[] =>
  Array.isArray(list) ? list.filter((name) => name && typeof name === 'string') : ['All'];

/**
 * Returns the entries whose values have this type, from a map or from the plain object that JSON makes of
 * one.
 */
const entriesOf =
  <Value>(type: string) =>
  (given: unknown): [string, Value][] => {
    if (typeof given !== 'object' || given === null || Array.isArray(given)) return [];
    const entries: [string, Value][] = given instanceof Map ? [...given] : Object.entries(given);
    return entries.filter(([, value]) => typeof value === type);
  };
const colorsIn = entriesOf<string>('string');
const stampsIn = entriesOf<number>('number');

const stamps = () =>
  json<ReadonlyMap<string, number>>(
    new Map(),
    (stored) => new Map(stampsIn(JSON.parse(stored || 'null'))),
    (byName) => Object.fromEntries(stampsIn(byName)),
  );

const ACCENT = '#5a80f5';

const TABLE = {
  name: text(''),
  /**
   * The daily goal in hours, and the fallback where `goal_by_day` is ''. An old database whose goal or accent
   * (`primary_color`) differs from the initial value counts as set up already.
   */
  goal_hours: {
    type: 'REAL',
    initial: 2,
    read: (stored) => Number(stored ?? 2),
    write: (hours) => (Number.isFinite(Number(hours)) ? hours : null),
    take: (given) => (numberOf(given) > 0 && numberOf(given) < Infinity ? numberOf(given) : undefined),
  } satisfies Field<number>,
  theme: oneOf<ThemeName>('dark', 'light', 'oled'),
  /**
   * In display order. "All" is the built-in subject. If the stored text isn't JSON, reading fails on purpose:
   * a default would be saved over it with the next change. Opening the database repairs such settings
   * (`REBUILT`).
   */
  subjects: json(['All'], (stored) => namesIn(JSON.parse(stored || 'null')), namesIn),
  keep_screen_awake: flag(false),
  primary_color: {
    ...text(ACCENT),
    take: (given) => (typeof given === 'string' && normalizeHex(given) ? given : ACCENT),
  } satisfies Field<string>,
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
  pomodoro_focus_min: count(25, 5, 90),
  pomodoro_short_min: count(5, 1, 30),
  pomodoro_long_min: count(15, 5, 60),
  /** Focus blocks before a long break. */
  pomodoro_every: count(4, 2, 8),
  pomodoro_auto_start: flag(true, { missing: true }),
  timer_mode: oneOf('timer', 'pomodoro'),
  /** Whole hours after which a stopwatch stops by itself; 0 for never, which means after `MAX_RUN_MS`. */
  timer_auto_stop_hours: ruled('INTEGER', AUTO_STOP_DEFAULT_HOURS, autoStopHours),
  /**
   * When each subject was added (see `Births`). This tells it apart from an earlier subject of the same name.
   */
  subject_births: stamps(),
  /** When the student last changed each of `SHARED_SETTINGS`. */
  changed_at: stamps(),
};

export type AppSettings = { [Name in keyof typeof TABLE]: (typeof TABLE)[Name]['initial'] };

type SettingName = keyof AppSettings;

const FIELDS: { readonly [Name in SettingName]: Field<AppSettings[Name]> } = TABLE;

export const SETTING_NAMES = Object.keys(FIELDS) as readonly SettingName[];

const DEVICE_BOUND = [
  'has_rated',
  'onboarding_complete',
  'focus_alarm_enabled',
  'focus_alarm_uri',
  'focus_alarm_name',
  'locale_override',
  'app_language',
] as const satisfies SettingName[];

export type SharedSetting = Exclude<SettingName, (typeof DEVICE_BOUND)[number]>;

/** The names of the settings that follow the user to other devices. */
export const SHARED_SETTINGS = SETTING_NAMES.filter(
  (name): name is SharedSetting => !(DEVICE_BOUND as readonly string[]).includes(name),
);

const settingsOf = (value: (name: SettingName) => unknown) =>
  Object.fromEntries(SETTING_NAMES.map((name) => [name, value(name)])) as AppSettings;

export const DEFAULT_SETTINGS = settingsOf((name) => FIELDS[name].initial);

export const readSettings = (row: Readonly<Record<string, SqlValue>>) =>
  settingsOf((name) => FIELDS[name].read(row[name] ?? null));

export const storedSetting = <Name extends SettingName>(name: Name, settings: AppSettings): SqlValue =>
  FIELDS[name].write(settings[name]);

/** Reads a setting from a file or another device. Returns undefined if it is missing or invalid there. */
export const givenSetting = <Name extends SettingName>(name: Name, given: unknown) =>
  given === undefined || given === null ? undefined : FIELDS[name].take(given);

/** The column definition of each setting. */
export const SETTINGS_COLUMNS = Object.fromEntries(
  SETTING_NAMES.map((name) => {
    const initial = storedSetting(name, DEFAULT_SETTINGS);
    return [name, `${FIELDS[name].type} DEFAULT ${typeof initial === 'string' ? `'${initial}'` : initial}`];
  }),
) as Readonly<Record<SettingName, string>>;
