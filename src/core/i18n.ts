import * as cardinals from 'make-plural/cardinals';
import { useSyncExternalStore } from 'react';
import { catalogueOf, loadCatalogue, type TextTree } from '@/locales';
import type { TextKey, TextValue, TextValues } from '@/locales/types';
import { type AppLanguage, DEFAULT_LANGUAGE, isRtlLanguage, RTL_LETTER } from './languages';
import { appLanguage } from './locale';
import { createSignal } from './signal';

export type { PlainTextKey } from '@/locales/types';

type Values = { readonly [name: string]: TextValue | undefined };

// Called with a key whose text has no placeholder, no values are needed.
type Args<Key> = [Key] extends [TextKey]
  ? [keyof TextValues<Key>] extends [never]
    ? []
    : [values: TextValues<Key>]
  : unknown[];

// A wrong key is told as such, not as missing values.
export type Translate = <const Key extends string>(
  key: Key extends TextKey ? Key : TextKey,
  ...args: Args<Key>
) => string;

/** A text cut at its tags: plain pieces and tagged ones, in order. */
export interface TextPiece {
  readonly tag?: string;
  readonly text: string;
}

export const languageChanged = createSignal<AppLanguage>();
let chosen: AppLanguage | undefined;

/** Its first call also sends for the texts, which then come while the database opens. */
export function i18nLanguage(): AppLanguage {
  if (!chosen) {
    chosen = appLanguage();
    void loadCatalogue(chosen);
  }
  return chosen;
}

// Hermes has no plural rules of its own.
const PLURAL_RULES: Readonly<Record<string, (count: number) => string>> = cardinals;

const pluralForm = (language: AppLanguage, count: number) => PLURAL_RULES[language.split('-')[0]!]!(count);

function findText(language: AppLanguage, key: string): string | undefined {
  let node: string | TextTree | undefined = catalogueOf(language);
  for (const name of key.split('.')) {
    if (typeof node !== 'object' || !Object.hasOwn(node, name)) return undefined;
    node = node[name];
  }
  return typeof node === 'string' ? node : undefined;
}

function lookUp(key: string, count: TextValue | undefined, wanted = i18nLanguage()): string | undefined {
  for (const language of [wanted, DEFAULT_LANGUAGE]) {
    const endings = typeof count === 'number' ? [`_${pluralForm(language, count)}`, '_other', ''] : [''];
    for (const ending of endings) {
      const text = findText(language, key + ending);
      if (text !== undefined) return text;
    }
  }
  return undefined;
}

/** The placeholders that take what somebody typed. */
const NAMES = new Set(['name', 'subject', 'subjects', 'label', 'query']);
const DIRECTION_CONTROLS = /[\u202a-\u202e\u2066-\u2069]/g;

/** Keeps a name that runs against the sentence's direction, or tries to set one, from turning what is around it. */
export function isolated(typed: string): string {
  const name = typed.replace(DIRECTION_CONTROLS, '');
  return isRtlLanguage(i18nLanguage()) || RTL_LETTER.test(name) ? `\u2068${name}\u2069` : name;
}

/** These leave the app in messages, where an invisible mark would become part of the address. */
const ADDRESSES = new Set(['link', 'url']);

/** "9:00 AM" or "#1E90FF" would come apart in a right-to-left sentence. */
const isLatinAmongRtl = (value: string) =>
  isRtlLanguage(i18nLanguage()) && /[a-z#]/i.test(value) && !RTL_LETTER.test(value);

const fill = (text: string, values: Values) =>
  text
    .replace(/(@?){{(\w+)}}(\.(?!\.))?/g, (placeholder, at: string, name: string, fullStop = '') => {
      if (!Object.hasOwn(values, name)) return placeholder;
      const given = at + String(values[name]);
      const standsApart = NAMES.has(name) || (isLatinAmongRtl(given) && !ADDRESSES.has(name));
      const value = standsApart ? isolated(given) : given;
      // The dot of an abbreviation ("5 окт.", "a. m.") also ends the sentence.
      return value.endsWith('.') ? value : value + fullStop;
    })
    // No line begins with the sign.
    .replace(/(\d) %/g, '$1\u00a0%');

/** Looks up a key that is only known at run time; a missing text gives the default, else the key. */
export const translate = (key: string, values: Values = {}, defaultValue = key): string =>
  fill(lookUp(key, values.count) ?? defaultValue, values);

/** The text of a key in the current language. Screens take theirs from `useTranslation`. */
export const t = ((key: string, values?: Values) => translate(key, values)) as Translate;

/** The texts of another language than the current one; English until its catalogue is loaded. */
export const translationIn = (language: AppLanguage) =>
  ((key: string, values: Values = {}) =>
    fill(lookUp(key, values.count, language) ?? key, values)) as Translate;

/** A text with its tagged parts apart. Only tags of the catalogue count, never those of a value. */
export function richText(key: string, values: Values = {}): TextPiece[] {
  const pieces: TextPiece[] = [];
  const text = lookUp(key, values.count) ?? key;
  let end = 0;
  for (const match of text.matchAll(/<([a-z]+)>(.*?)<\/\1>/gs)) {
    if (match.index > end) pieces.push({ text: fill(text.slice(end, match.index), values) });
    pieces.push({ tag: match[1], text: fill(match[2] ?? '', values) });
    end = match.index + match[0].length;
  }
  if (end < text.length) pieces.push({ text: fill(text.slice(end), values) });
  return pieces;
}

export function setI18nLanguage(language: AppLanguage): void {
  if (language === i18nLanguage()) return;
  chosen = language;
  languageChanged.emit(language);
}

// New functions for each language, so that whatever was made with the old ones is made again.
const accessors = new Map<AppLanguage, Translation>();

interface Translation {
  t: Translate;
  richText: typeof richText;
  language: AppLanguage;
}

function accessor(): Translation {
  const language = i18nLanguage();
  let found = accessors.get(language);
  if (!found) {
    found = {
      t: ((key: string, values?: Values) => translate(key, values)) as Translate,
      richText: (key, values) => richText(key, values),
      language,
    };
    accessors.set(language, found);
  }
  return found;
}

/** The translate functions for components, which re-render when the language changes. */
export const useTranslation = () => useSyncExternalStore(languageChanged.subscribe, accessor, accessor);
