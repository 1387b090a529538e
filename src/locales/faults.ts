import * as cardinals from 'make-plural/cardinals';
import * as pluralCategories from 'make-plural/pluralCategories';
import type { TextTree } from './index';

/** What a text has in common with its English one. */
type Trait = 'placeholders' | 'tags' | 'emoji' | 'blanks' | 'name';

/** The traits in which a language's texts may differ from English, by key (a plural key without its ending). */
export type Differences = { readonly [key: string]: readonly Trait[] };

type Forms = Map<string, string>;

const PLURAL_FORMS = new Map<string, readonly string[]>(
  Object.entries(pluralCategories).map(([language, { cardinal }]) => [language, cardinal]),
);
// Its words are the same for any number, though newer rules tell 0 and 1 apart.
PLURAL_FORMS.set('vi', ['other']);
const PLURAL_RULES: Readonly<Record<string, (count: number) => string>> = cardinals;
const PRODUCT_NAME = 'Marlevo';
const PLURAL_ENDING = /_(zero|one|two|few|many|other)$/;
const EMOJI = /\p{Extended_Pictographic}(?:\p{Extended_Pictographic}|\p{Emoji_Modifier}|\u200D|\uFE0F)*/gu;

/** The texts by the key that screens ask for: a plural key has one for each form, any other has the form ''. */
function readTree(tree: TextTree, path = '', texts = new Map<string, Forms>()): Map<string, Forms> {
  for (const [name, value] of Object.entries(tree)) {
    if (typeof value === 'object') {
      readTree(value, `${path}${name}.`, texts);
      continue;
    }
    const key = path + name.replace(PLURAL_ENDING, '');
    const forms = texts.get(key) ?? new Map<string, string>();
    texts.set(key, forms.set(PLURAL_ENDING.exec(name)?.[1] ?? '', value));
  }
  return texts;
}

const all = (pattern: RegExp, text: string) => Array.from(text.matchAll(pattern), (match) => match[1] ?? '');
const names = (text: string) => new Set(all(/{{(\w+)}}/g, text));
const tags = (text: string) =>
  all(/<([a-z]+)>/g, text)
    .sort()
    .join(' ');
const emoji = (text: string) => (text.match(EMOJI) ?? []).join(' ');
// Words with single blanks between them count as one, so the blanks around them and the line breaks are left.
const blanks = (text: string) => text.replace(/\S+(?:[^\S\n]\S+)*/g, 'x');
const codes = (text: string) =>
  Array.from(text.replaceAll(' ', ''), (sign) => `U+${sign.codePointAt(0)?.toString(16).toUpperCase()}`).join(
    ' ',
  ) || 'none';

/** What no language may do. */
function ownFaults(text: string): string[] {
  const faults: string[] = [];
  if (/[{}]/.test(text.replace(/{{\w+}}/g, ''))) faults.push('a placeholder is not written {{name}}');
  if (/<\/?[a-z]+>/.test(text.replace(/<([a-z]+)>[^<]*<\/\1>/g, ''))) faults.push('a tag is not closed');
  if (text !== text.normalize('NFC')) faults.push('is not in Unicode form NFC');
  return faults;
}

/** The plural forms that serve one whole number alone, and so may say it in words. */
function singleNumberForms(language: string): string[] {
  const forms = Array.from({ length: 200 }, (_, count) => PLURAL_RULES[language]?.(count) ?? 'other');
  return forms.filter((form) => forms.indexOf(form) === forms.lastIndexOf(form));
}

/** How a text departs from the English one of its key. */
function traitFaults(text: string, english: Forms, maySpellCount: boolean): [Trait, string][] {
  const model = english.get('other') ?? english.get('') ?? '';
  const faults: [Trait, string][] = [];
  const wanted = names([...english.values()].join());
  const given = names(text);
  for (const name of wanted)
    if (!given.has(name) && !(name === 'count' && maySpellCount))
      faults.push(['placeholders', `lacks {{${name}}}`]);
  for (const name of given)
    if (!wanted.has(name)) faults.push(['placeholders', `has {{${name}}}, English has not`]);
  if (tags(text) !== tags(model))
    faults.push(['tags', `has the tags "${tags(text)}", English "${tags(model)}"`]);
  if (emoji(text) !== emoji(model))
    faults.push(['emoji', `has the emoji ${codes(emoji(text))}, English ${codes(emoji(model))}`]);
  if (model.includes(PRODUCT_NAME) && !text.includes(PRODUCT_NAME))
    faults.push(['name', `lacks the name ${PRODUCT_NAME}`]);
  if (blanks(text) !== blanks(model))
    faults.push(['blanks', `has other outer blanks or line breaks than English ${JSON.stringify(model)}`]);
  return faults;
}

/** Everything in which a language's catalogue is not what the app relies on, one line each. */
export function catalogueFaults(
  language: string,
  catalogue: TextTree,
  english: TextTree,
  differences: Differences = {},
): string[] {
  const texts = readTree(catalogue);
  const models = readTree(english);
  const faults: string[] = [];
  const report = (key: string, fault: string) => faults.push(`${language}: ${key}: ${fault}`);

  const baseLanguage = language.split('-')[0] ?? '';
  const pluralForms = PLURAL_FORMS.get(baseLanguage) ?? [];
  const singleForms = singleNumberForms(baseLanguage);
  for (const [key, model] of models) {
    const forms = texts.get(key) ?? new Map<string, string>();
    const wanted = model.has('other') ? pluralForms : [''];
    const leaf = (form: string) => (form ? `${key}_${form}` : key);
    for (const form of wanted) if (!forms.has(form)) report(leaf(form), 'is missing');
    const differing = new Set<Trait>();
    for (const [form, text] of forms) {
      if (!wanted.includes(form)) report(leaf(form), 'is no plural form that this language has here');
      if (!text) {
        if (model.get('') !== '') report(leaf(form), 'is empty');
        continue;
      }
      for (const fault of ownFaults(text)) report(leaf(form), fault);
      for (const [trait, fault] of traitFaults(text, model, singleForms.includes(form))) {
        differing.add(trait);
        if (!differences[key]?.includes(trait)) report(leaf(form), fault);
      }
    }
    for (const trait of differences[key] ?? [])
      if (!differing.has(trait)) report(key, `may differ in its ${trait}, but does not`);
  }
  for (const key of texts.keys()) if (!models.has(key)) report(key, 'is no key of the English catalogue');
  for (const key of Object.keys(differences)) if (!models.has(key)) report(key, 'may differ, but is no key');

  const order = [...texts.keys()].filter((key) => models.has(key));
  const wantedOrder = [...models.keys()].filter((key) => texts.has(key));
  const astray = order.findIndex((key, at) => key !== wantedOrder[at]);
  if (astray >= 0) report(order[astray] ?? '', `stands where English has ${wantedOrder[astray]}`);
  return faults;
}
