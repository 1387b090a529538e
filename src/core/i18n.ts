import * as cardinals from 'make-plural/cardinals';
import { useSyncExternalStore } from 'react';
import { catalogueOf, loadCatalogue, type TextTree } from '@/locales';
import type { TextKey, TextValue, TextValues } from '@/locales/types';
import { type AppLanguage, DEFAULT_LANGUAGE, isRtlLanguage, RTL_LETTER } from './languages';
import { appLanguage } from './locale';
import { createSignal } from './signal';

export type { PlainTextKey } from '@/locales/types';

type Values = { readonly [name: string]: TextValue | undefined };

// A key whose text has no placeholders takes no values.
type Args<Key> = [Key] extends [TextKey]
  ? [keyof TextValues<Key>] extends [never]
    ? []
    : [values: TextValues<Key>]
  : unknown[];

// For a wrong key, the type error names the key and not missing values.
export type Translate = <const Key extends string>(
  key: Key extends TextKey ? Key : TextKey,
  ...args: Args<Key>
) => string;

/** A piece of a text that was split at its tags. Plain text has no `tag`. */
export interface TextPiece {
  readonly tag?: string;
  readonly text: string;
}

export const languageChanged = createSignal<AppLanguage>();
let chosen: AppLanguage | undefined;

/** Returns the current language. The first call also starts to load its texts, while the database opens. */
export function i18nLanguage(): AppLanguage {
  if (!chosen) {
    chosen = appLanguage();
    void loadCatalogue(chosen);
  }
  return chosen;
}

// Hermes has no `Intl.PluralRules`.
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

/** Placeholders for text that somebody typed. */
const NAMES = new Set(['name', 'subject', 'subjects', 'label', 'query']);
const DIRECTION_CONTROLS = /[\u202a-\u202e\u2066-\u2069]/g;

/** Keeps a typed name's letters and control characters from changing the direction of its sentence. */
export function isolated(typed: string): string {
  const name = typed.replace(DIRECTION_CONTROLS, '');
  return isRtlLanguage(i18nLanguage()) || RTL_LETTER.test(name) ? `\u2068${name}\u2069` : name;
}

/** Placeholders for links. In a shared message, an invisible mark would become part of the address. */
const ADDRESSES = new Set(['link', 'url']);

/** The parts of "9:00 AM" or "#1E90FF" would change places in a right-to-left sentence. */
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
    // Keeps a percent sign on the same line as its number.
    .replace(/(\d) %/g, '$1\u00a0%');

/** Translates a key that is only known at run time. A missing text gives the default, or else the key. */
export const translate = (key: string, values: Values = {}, defaultValue = key): string =>
  fill(lookUp(key, values.count) ?? defaultValue, values);

/** Returns a key's text in the current language. Components take `t` from `useTranslation` instead. */
export const t = ((key: string, values?: Values) => translate(key, values)) as Translate;

/** Returns `t` for another language. Its texts are English until `loadCatalogue` has loaded that language. */
export const translationIn = (language: AppLanguage) =>
  ((key: string, values: Values = {}) =>
    fill(lookUp(key, values.count, language) ?? key, values)) as Translate;

/** Splits a text at its tags. Only tags of the catalogue count, not those in a value. */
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

// Each language has its own functions, so that React renders again whatever was made with the old ones.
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
