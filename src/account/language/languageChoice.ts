import { i18nLanguage, type Translate, translationIn } from '@/core/i18n';
import {
  APP_LANGUAGES,
  type AppLanguage,
  type AppLanguageSetting,
  isRtlLanguage,
  resolveAppLanguage,
} from '@/core/languages';
import { deviceLocale } from '@/platform/deviceLocale';
import { direction } from '@/platform/direction';

/** The language that a setting stands for on this device. */
export const languageOf = (setting: AppLanguageSetting) => resolveAppLanguage(setting, deviceLocale().tags);

/** Returns the name of a setting's language, in that language. */
export function languageName(setting: AppLanguageSetting): string {
  const language = languageOf(setting);
  return APP_LANGUAGES.find(({ id }) => id === language)?.name ?? '';
}

/** Whether the setting changes the layout direction, which takes a restart. */
export const needsRestart = (setting: AppLanguageSetting) =>
  isRtlLanguage(languageOf(setting)) !== direction.isRtl();

/** Keeps a text in its own language's direction, next to a text in the other direction. */
const paragraph = (text: string, language: AppLanguage) =>
  isRtlLanguage(language) ? `\u200F\u2067${text}\u2069` : `\u200E\u2066${text}\u2069`;

/** Returns a message in the new language and, below it, in the present one. */
export const inBothLanguages = (target: AppLanguage, message: (t: Translate) => string) =>
  [...new Set([target, i18nLanguage()])]
    .map((language) => paragraph(message(translationIn(language)), language))
    .join('\n\n');
