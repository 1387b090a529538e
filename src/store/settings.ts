import type { Database } from './database';
import { type AppSettings, SETTINGS_FIELDS } from './settingsFields';

export type { AppSettings } from './settingsFields';

export const DEFAULT_SETTINGS = Object.fromEntries(
  Object.entries(SETTINGS_FIELDS).map(([name, field]) => [name, field.initial]),
) as AppSettings;

// Every store operation takes the handle of an open transaction last; without one it waits its turn.

export async function getSettings(_db?: Database): Promise<AppSettings> {
  throw new Error('not built yet');
}

/** Changes the given fields and leaves the others. */
export async function updateSettings(_patch: Partial<AppSettings>, _db?: Database): Promise<void> {
  throw new Error('not built yet');
}

/** Deletes every session and deletion record and resets the settings that describe the user. */
export async function resetAllData(_db?: Database): Promise<void> {
  throw new Error('not built yet');
}
