import { useSyncExternalStore } from 'react';
import { localeTag } from '@/core/locale';
import { createSignal } from '@/core/signal';
import { deviceLocale } from '@/platform/deviceLocale';
import { formatHour, formatTime } from '@/utils/format';

export type TimeFormatSetting = 'system' | '12h' | '24h';

export interface TimeFormat {
  readonly use24h: boolean;
  /** The clock time of an instant in epoch milliseconds. */
  formatTime(ms: number): string;
  /** The label of a full hour of the day. */
  formatHour(hour: number): string;
}

const changed = createSignal();
let use24h: boolean | undefined;

const resolve = (setting: TimeFormatSetting) =>
  setting === 'system' ? (deviceLocale().uses24h ?? false) : setting === '24h';

/** To be called with the user's setting whenever the settings were loaded, after the locale is set. */
export function setTimeFormat(setting: TimeFormatSetting): void {
  use24h = resolve(setting);
  changed.emit();
}

// A new record for each locale, so that whatever was formatted with the old one is made again.
const records = new Map<string, TimeFormat>();

export function getTimeFormat(): TimeFormat {
  use24h ??= resolve('system');
  const is24Hour = use24h;
  const key = `${localeTag()} ${is24Hour}`;
  let record = records.get(key);
  if (!record) {
    record = {
      use24h: is24Hour,
      formatTime: (ms) => formatTime(ms, is24Hour),
      formatHour: (hour) => formatHour(hour, is24Hour),
    };
    records.set(key, record);
  }
  return record;
}

/** How the user reads clock times. */
export const useTimeFormat = () => useSyncExternalStore(changed.subscribe, getTimeFormat, getTimeFormat);
