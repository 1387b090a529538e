import { type AppSettings, givenSetting, SHARED_SETTINGS, type SharedSetting } from '@/store/settingsFields';

type Plain<Value> = Value extends ReadonlyMap<string, infer Item> ? Readonly<Record<string, Item>> : Value;

/** The settings that follow the user to other devices. */
export type BackupSettings = {
  [Name in Exclude<SharedSetting, 'subject_births'>]: Plain<AppSettings[Name]>;
} & {
  /** Left out while no subject has a birth. */
  subject_births?: Plain<AppSettings['subject_births']>;
};

/** Settings from a file, the drive or the server. A missing one changes nothing. */
export type IncomingSettings = Partial<BackupSettings>;

const membersOf = (value: (name: SharedSetting) => unknown) =>
  Object.fromEntries(
    SHARED_SETTINGS.map((name) => {
      const given = value(name);
      return [name, given instanceof Map ? Object.fromEntries(given) : given];
    }),
  );

export const toBackupSettings = (settings: AppSettings) =>
  membersOf((name) =>
    name === 'subject_births' && settings[name].size === 0 ? undefined : settings[name],
  ) as BackupSettings;

/** Returns settings as a text for comparisons, with only those that this version knows, in a fixed order. */
export const settingsText = (settings: object) =>
  JSON.stringify(membersOf((name) => (settings as BackupSettings)[name]));

export const readBackupSettings = (given: Readonly<Record<string, unknown>>): IncomingSettings =>
  membersOf((name) => givenSetting(name, given[name]));
