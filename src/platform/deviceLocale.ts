import { getCalendars, getLocales } from 'expo-localization';

/** The device's own settings. Any of them but `tags` may be missing. */
export interface DeviceLocale {
  /** Language tags, the preferred one first. */
  readonly tags: readonly string[];
  readonly language?: string;
  /** Two capital letters, or three digits as in "es-419". */
  readonly region?: string;
  /** 1 = Sunday to 7 = Saturday. */
  readonly firstWeekday?: number;
  readonly uses24h?: boolean;
  readonly timeZone?: string;
}

let scriptZone: string | undefined;

/**
 * React Native doesn't tell Hermes about a new time zone, and Hermes caches the offsets of the last 32 time
 * spans that it was asked for. Asking for 64 others, up to the present, replaces them.
 */
function moveScriptTo(timeZone: string | undefined): void {
  if (timeZone === scriptZone) return;
  scriptZone = timeZone;
  for (let part = 1; part <= 64; part++) new Date((Date.now() / 64) * part).getTimezoneOffset();
}

/** Reads the device's settings. From then on, the script's dates are in the returned time zone, too. */
export function deviceLocale(): DeviceLocale {
  const locales = getLocales();
  const [calendar] = getCalendars();
  moveScriptTo(calendar?.timeZone ?? undefined);
  return {
    tags: locales.map((locale) => locale.languageTag),
    language: locales[0]?.languageCode || undefined,
    region: locales[0]?.regionCode || undefined,
    firstWeekday: calendar?.firstWeekday ?? undefined,
    uses24h: calendar?.uses24hourClock ?? undefined,
    timeZone: calendar?.timeZone ?? undefined,
  };
}
