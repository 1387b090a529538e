import { i18nLanguage, type Translate, translationIn } from '@/core/i18n';
import { type AppLanguage, isRtlLanguage } from '@/core/languages';

/** Keeps a text in its own language's direction, beside one that runs the other way. */
const paragraph = (text: string, language: AppLanguage) =>
  isRtlLanguage(language) ? `\u200F\u2067${text}\u2069` : `\u200E\u2066${text}\u2069`;

/** A message in the language to come, and below it in the one that is shown. */
export const inBothLanguages = (target: AppLanguage, message: (t: Translate) => string) =>
  [...new Set([target, i18nLanguage()])]
    .map((language) => paragraph(message(translationIn(language)), language))
    .join('\n\n');
