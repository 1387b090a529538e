import { useSyncExternalStore } from 'react';
import { localeTag } from '@/core/locale';
import { createSignal } from '@/core/signal';
import { deviceLocale } from '@/platform/deviceLocale';
import { formatHour, formatTime } from '@/utils/format';

export type TimeFormatSetting = 'system' | '12h' | '24h';

export interface TimeFormat {
  readonly use24h: boolean;
  /** Formats an instant, in epoch milliseconds, as a clock time. */
  formatTime(ms: number): string;
  /** Formats a full hour of the day. */
  formatHour(hour: number): string;
}

const changed = createSignal();
let use24h: boolean | undefined;

const resolve = (setting: TimeFormatSetting) =>
  setting === 'system' ? (deviceLocale().uses24h ?? false) : setting === '24h';

/** Applies the user's setting. Call this whenever the settings were loaded, after the locale is set. */
export function setTimeFormat(setting: TimeFormatSetting): void {
  use24h = resolve(setting);
  changed.emit();
}

// Each locale has its own record, so that React renders again whatever was formatted for another locale.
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

/** Returns the functions that format clock times in the way that the user chose. */
export const useTimeFormat = () => useSyncExternalStore(changed.subscribe, getTimeFormat, getTimeFormat);
