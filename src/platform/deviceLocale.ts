import { getCalendars, getLocales } from 'expo-localization';

/** What the device's own settings say; a value may be missing. */
export interface DeviceLocale {
  /** Language tags, the preferred one first. */
  readonly tags: readonly string[];
  readonly language?: string;
  /** Two capital letters. */
  readonly region?: string;
  /** 1 = Sunday to 7 = Saturday. */
  readonly firstWeekday?: number;
  readonly uses24h?: boolean;
  readonly timeZone?: string;
}

export function deviceLocale(): DeviceLocale {
  const locales = getLocales();
  const [calendar] = getCalendars();
  return {
    tags: locales.map((locale) => locale.languageTag),
    language: locales[0]?.languageCode || undefined,
    region: locales[0]?.regionCode || undefined,
    firstWeekday: calendar?.firstWeekday ?? undefined,
    uses24h: calendar?.uses24hourClock ?? undefined,
    timeZone: calendar?.timeZone ?? undefined,
  };
}
