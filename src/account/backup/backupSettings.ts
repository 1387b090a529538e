import { clamp } from '@/core/numbers';
import { DEFAULT_SETTINGS } from '@/store/settings';
import { type AppSettings, birthsIn, SETTING_NAMES } from '@/store/settingsFields';
import { hhmmFromMinutes, minutesFromHHMM } from '@/utils/dayKeys';
import { parseGoalByDay, serializeGoalByDay } from '@/utils/goal';
import { autoStopHours } from '@/utils/timerDefaults';
import { DAY_KEY_RE } from './records';

const DEVICE_BOUND = [
  'has_rated',
  'onboarding_complete',
  'focus_alarm_enabled',
  'focus_alarm_uri',
  'focus_alarm_name',
  'locale_override',
  'app_language',
] as const satisfies (keyof AppSettings)[];

type Name = Exclude<keyof AppSettings, (typeof DEVICE_BOUND)[number]>;

/** The settings that follow the user to other devices. */
export type BackupSettings = Omit<Pick<AppSettings, Name>, 'subject_colors' | 'subject_births'> & {
  subject_colors: Readonly<Record<string, string>>;
  /** Left out while every subject was always there. */
  subject_births?: Readonly<Record<string, number>>;
};

const NAMES = SETTING_NAMES.filter((name): name is Name => !(DEVICE_BOUND as string[]).includes(name));

const membersOf = (value: (name: Name) => unknown) =>
  Object.fromEntries(NAMES.map((name) => [name, value(name)])) as BackupSettings;

export const toBackupSettings = (settings: AppSettings): BackupSettings =>
  membersOf((name) => {
    if (name === 'subject_births')
      return settings[name].size > 0 ? Object.fromEntries(settings[name]) : undefined;
    return name === 'subject_colors' ? Object.fromEntries(settings[name]) : settings[name];
  });

/** Settings are compared as this text: the members that this version knows, in their fixed order. */
export const settingsText = (settings: object) =>
  JSON.stringify(membersOf((name) => (settings as BackupSettings)[name]));

/** The names of the settings that were changed here since both sides agreed on those of this text. */
export function changedSince(agreed: string | null, local: BackupSettings): readonly string[] {
  const before = JSON.parse(agreed ?? '{}');
  return NAMES.filter(
    (name) => name in before && JSON.stringify(local[name]) !== JSON.stringify(before[name]),
  );
}

const isText = (value: unknown) => typeof value === 'string';

/** Makes a member of whatever a document holds. Undefined is no opinion: the local value stays. */
type Reader<Value> = (value: unknown, initial: Value) => Value | undefined;

const text: Reader<string> = (value, initial) => (isText(value) ? value : initial);
const unlessFalse: Reader<boolean> = (value) => value !== false;

const oneOf =
  <Value extends string>(...values: Value[]): Reader<Value> =>
  (value, initial) =>
    values.find((known) => known === value) ?? initial;

const clamped =
  (min: number, max: number): Reader<number> =>
  (value) =>
    Number.isFinite(value) ? clamp(Math.round(value as number), min, max) : undefined;

/** What isn't a number, a numeric text or a boolean reads as NaN, without being asked for its value. */
export const numberOf = (value: unknown) => (typeof value === 'object' ? Number.NaN : Number(value));

const READERS: { [Member in Name]: Reader<BackupSettings[Member]> } = {
  name: text,
  goal_hours: (value, initial) =>
    numberOf(value) > 0 && Number.isFinite(numberOf(value)) ? numberOf(value) : initial,
  theme: oneOf('dark', 'light', 'oled'),
  subjects: (value, initial) => (Array.isArray(value) ? value.filter(isText).filter(Boolean) : initial),
  keep_screen_awake: Boolean,
  primary_color: text,
  subject_colors: (value) =>
    typeof value === 'object' && value && !Array.isArray(value)
      ? Object.fromEntries(Object.entries(value).filter(([, color]) => isText(color)))
      : {},
  subject_births: (value) => Object.fromEntries(birthsIn(value)),
  reminders_enabled: unlessFalse,
  reminder_time: text,
  reminder_days: text,
  time_format: oneOf('system', '12h', '24h'),
  week_start: oneOf('system', 'sunday', 'monday', 'saturday'),
  streak_repairs: (value) =>
    Array.isArray(value) ? value.filter((day) => isText(day) && DAY_KEY_RE.test(day)) : [],
  streak_protection_enabled: unlessFalse,
  comeback_nudges_enabled: unlessFalse,
  haptics_enabled: unlessFalse,
  study_days: text,
  goal_by_day: (value) => (isText(value) ? serializeGoalByDay(parseGoalByDay(value)) : undefined),
  clock_style: text,
  focus_quotes_enabled: unlessFalse,
  ring_style: text,
  day_start_time: (value, initial) => hhmmFromMinutes(minutesFromHHMM(text(value, initial))),
  focus_sound_id: text,
  default_subject_label: text,
  pomodoro_focus_min: clamped(5, 90),
  pomodoro_short_min: clamped(1, 30),
  pomodoro_long_min: clamped(5, 60),
  pomodoro_every: clamped(2, 8),
  pomodoro_auto_start: (value) => (typeof value === 'boolean' ? value : undefined),
  timer_mode: (value) => (value === 'timer' || value === 'pomodoro' ? value : undefined),
  timer_auto_stop_hours: (value) => (typeof value === 'number' ? autoStopHours(value) : undefined),
};

type Always = 'subjects' | 'subject_colors' | 'streak_repairs' | 'primary_color' | 'day_start_time';

/** A document's settings, which may leave members out. */
export type IncomingSettings = Partial<BackupSettings> & Pick<BackupSettings, Always>;

export function readBackupSettings(given: Readonly<Record<string, unknown>>): IncomingSettings {
  const initial = toBackupSettings(DEFAULT_SETTINGS);
  const read = <Member extends Name>(name: Member) => READERS[name](given[name], initial[name]);
  return membersOf(read);
}
