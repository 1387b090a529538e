export type LanguageRegion = 'southAsia' | 'southeastAsia' | 'eastAsia' | 'middleEast' | 'europeAmericas';

const TABLE = [
  ['en', 'English', 'global'],
  ['hi', 'हिन्दी', 'southAsia'],
  ['bn', 'বাংলা', 'southAsia'],
  ['ur', 'اردو', 'southAsia'],
  ['mr', 'मराठी', 'southAsia'],
  ['ta', 'தமிழ்', 'southAsia'],
  ['te', 'తెలుగు', 'southAsia'],
  ['gu', 'ગુજરાતી', 'southAsia'],
  ['kn', 'ಕನ್ನಡ', 'southAsia'],
  ['ml', 'മലയാളം', 'southAsia'],
  ['id', 'Bahasa Indonesia', 'southeastAsia'],
  ['ms', 'Bahasa Melayu', 'southeastAsia'],
  ['vi', 'Tiếng Việt', 'southeastAsia'],
  ['zh-Hans', '简体中文', 'eastAsia'],
  ['ja', '日本語', 'eastAsia'],
  ['ko', '한국어', 'eastAsia'],
  ['ar', 'العربية', 'middleEast'],
  ['tr', 'Türkçe', 'middleEast'],
  ['az', 'Azərbaycanca', 'middleEast'],
  ['he', 'עברית', 'middleEast'],
  ['es', 'Español', 'europeAmericas'],
  ['pt-BR', 'Português (Brasil)', 'europeAmericas'],
  ['fr', 'Français', 'europeAmericas'],
  ['de', 'Deutsch', 'europeAmericas'],
  ['ru', 'Русский', 'europeAmericas'],
  ['it', 'Italiano', 'europeAmericas'],
  ['nl', 'Nederlands', 'europeAmericas'],
  ['cs', 'Čeština', 'europeAmericas'],
] as const;

export type AppLanguage = (typeof TABLE)[number][0];
export type AppLanguageSetting = AppLanguage | 'system';

export interface AppLanguageEntry {
  readonly id: AppLanguage;
  /** The language's own name for itself. */
  readonly name: string;
  readonly region: LanguageRegion | 'global';
}

export const APP_LANGUAGES: readonly AppLanguageEntry[] = TABLE.map(([id, name, region]) => ({
  id,
  name,
  region,
}));

export const LANGUAGE_REGIONS: readonly LanguageRegion[] = [
  'southAsia',
  'southeastAsia',
  'eastAsia',
  'middleEast',
  'europeAmericas',
];

export const DEFAULT_LANGUAGE: AppLanguage = 'en';
const RTL_LANGUAGES: readonly string[] = ['ar', 'ur', 'he'];

export const isAppLanguage = (id: unknown): id is AppLanguage =>
  APP_LANGUAGES.some((entry) => entry.id === id);

export const isAppLanguageSetting = (value: unknown): value is AppLanguageSetting =>
  value === 'system' || isAppLanguage(value);

export const isRtlLanguage = (id: string) => RTL_LANGUAGES.includes(id);

/** Returns the app language for a device's locale tag, if there is one. */
export function matchDeviceLanguage(tag: string | null | undefined): AppLanguage | undefined {
  const parts = (tag ?? '').toLowerCase().split(/[-_]/);
  const base = parts[0];
  const has = (...names: string[]) => names.some((name) => parts.includes(name));
  switch (base) {
    case 'pt':
      return 'pt-BR';
    case 'in':
      return 'id';
    case 'iw':
      return 'he';
    case 'az':
      return has('cyrl') ? undefined : 'az';
    case 'zh':
      return has('hant', 'tw', 'hk', 'mo') ? undefined : 'zh-Hans';
    default:
      return isAppLanguage(base) ? base : undefined;
  }
}

export function resolveAppLanguage(
  setting: AppLanguageSetting | '' | undefined,
  deviceTags: readonly string[],
): AppLanguage {
  if (setting && setting !== 'system') return setting;
  for (const tag of deviceTags) {
    const match = matchDeviceLanguage(tag);
    if (match) return match;
  }
  return DEFAULT_LANGUAGE;
}

/** A letter of a script that is written from right to left. */
export const RTL_LETTER = /[\u0590-\u08ff\u200f\ufb1d-\ufdff\ufe70-\ufefc]/;
