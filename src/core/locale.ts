import { kvStore } from './kvStore';
import { type AppLanguage, DEFAULT_LANGUAGE, isAppLanguage } from './languages';

export type WeekStartSetting = 'system' | 'sunday' | 'monday' | 'saturday';

export interface LocalePrefs {
  language?: AppLanguage;
  /** The locale tag the user chose for dates and numbers, '' for none. */
  localeOverride: string;
  deviceRegion?: string | null;
  weekStart: WeekStartSetting;
  /** 1 = Sunday to 7 = Saturday, as devices count. */
  deviceFirstWeekday?: number | null;
}

const LANGUAGE_KEY = 'ui_language';
const LATIN_DIGITS = '-u-nu-latn';
const LATIN_DIGIT_LANGUAGES = ['bn', 'mr', 'ar', 'ur'];

const SUNDAY_REGIONS = new Set(
  `AG AS BD BR BS BT BU BW BZ CA CO DM DO ET GT GU HK HN ID IL IN IS JM JP JT KE KH KR LA MH MI MM MO MT MX MZ
   NI NP NT PA PE PH PK PR PT PU PY PZ RH SA SG SV TH TT TW UM US VE VI WK WS YD YE ZA ZW`.split(/\s+/),
);
const SATURDAY_REGIONS = new Set('AF BH DJ DZ EG IQ IR JO KW LY OM QA SD SY'.split(' '));

let language: AppLanguage | undefined;
let tag: string | undefined;
let region: string | undefined;
let firstWeekday = 1;

function storedLanguage(): AppLanguage {
  try {
    const stored = kvStore.getItemSync(LANGUAGE_KEY);
    return isAppLanguage(stored) ? stored : DEFAULT_LANGUAGE;
  } catch {
    return DEFAULT_LANGUAGE;
  }
}

export function appLanguage(): AppLanguage {
  language ??= storedLanguage();
  return language;
}
/** The tag for every date and number formatter; undefined until the settings are loaded. */
export const localeTag = () => tag;
export const regionCode = () => region;
/** 0 = Sunday to 6 = Saturday. */
export const weekStartsOn = () => firstWeekday;
/** 0 on the week's first day to 6 on its last. */
export const weekdayIndex = (date: Date) => (date.getDay() - firstWeekday + 7) % 7;

export function formattingTag(languageId: string, deviceRegion?: string | null): string {
  const base =
    deviceRegion && !languageId.includes('-') ? `${languageId}-${deviceRegion.toUpperCase()}` : languageId;
  return LATIN_DIGIT_LANGUAGES.includes(languageId) ? base + LATIN_DIGITS : base;
}

export function regionFromLocaleTag(localeTag: string | null | undefined): string | undefined {
  const parts = (localeTag ?? '').split('-').slice(1);
  return parts.find((part) => /^[a-z]{2}$/i.test(part))?.toUpperCase();
}

const fromDeviceFirstWeekday = (day: number | null | undefined) =>
  day && day >= 1 && day <= 7 ? day - 1 : 1;

export function resolveWeekStart(
  setting: string | undefined,
  deviceFirstWeekday?: number | null,
  localeOverride?: string | null,
): number {
  if (setting === 'sunday') return 0;
  if (setting === 'monday') return 1;
  if (setting === 'saturday') return 6;
  const overrideRegion = localeOverride?.split('-')[1]?.toUpperCase();
  if (!overrideRegion) return fromDeviceFirstWeekday(deviceFirstWeekday);
  if (SUNDAY_REGIONS.has(overrideRegion)) return 0;
  if (SATURDAY_REGIONS.has(overrideRegion)) return 6;
  return overrideRegion === 'MV' ? 5 : 1;
}

export function applyLocalePrefs(prefs: LocalePrefs): void {
  language = prefs.language ?? DEFAULT_LANGUAGE;
  try {
    if (kvStore.getItemSync(LANGUAGE_KEY) !== language) kvStore.setItemSync(LANGUAGE_KEY, language);
  } catch {
    // The next launch then starts in the language stored before.
  }
  tag = prefs.localeOverride || formattingTag(language, prefs.deviceRegion);
  region = regionFromLocaleTag(prefs.localeOverride) ?? (prefs.deviceRegion?.toUpperCase() || undefined);
  firstWeekday = resolveWeekStart(prefs.weekStart, prefs.deviceFirstWeekday, prefs.localeOverride);
}
