import type { PlainTextKey } from '@/core/i18n';
import {
  APP_LANGUAGES,
  type AppLanguage,
  type AppLanguageSetting,
  LANGUAGE_REGIONS,
  resolveAppLanguage,
} from '@/core/languages';
import { deviceLocale } from '@/platform/deviceLocale';

const idsOf = (region: string) =>
  APP_LANGUAGES.filter((entry) => entry.region === region).map(({ id }) => id);

export const LANGUAGE_GROUPS: readonly { titleKey: PlainTextKey; ids: readonly AppLanguageSetting[] }[] = [
  { titleKey: 'settings.language.title', ids: ['system', ...idsOf('global')] },
  ...LANGUAGE_REGIONS.map((region) => ({
    titleKey: `settings.language.regions.${region}` as const,
    ids: idsOf(region),
  })),
];

/** The language that a setting stands for on this device. */
export const languageOf = (setting: AppLanguageSetting) => resolveAppLanguage(setting, deviceLocale().tags);

/** What a language calls itself. */
export const languageName = (language: AppLanguage) =>
  APP_LANGUAGES.find(({ id }) => id === language)?.name ?? '';
