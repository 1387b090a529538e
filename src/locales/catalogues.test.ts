/*
 * Checks the translated catalogues against the English one, and then checks the checker itself.
 * The first two tests load the real catalogue of each language by its id and expect an empty list
 * of faults, so a failure prints the faulty texts. The later tests feed small made-up catalogues
 * to `catalogueFaults` and expect exact messages in exact order. Those samples share one base that
 * is correct, and each case breaks it in one place, so a wrong message points to one rule.
 */
import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { APP_LANGUAGES, isRtlLanguage } from '@/core/languages';
import { catalogue as en } from './en';
import { catalogueFaults, type Differences } from './faults';
import type { TextTree } from './index';

/**
 * The ids serve both as folder names and as the language given to `catalogueFaults`, so an id
 * added to APP_LANGUAGES fails here until its folder has an index.ts that exports `catalogue`.
 */
const languages = APP_LANGUAGES.map(({ id }) => id);

// Where a language needs it, `differences.ts` in its folder tells which texts may differ and in what.
test.each(languages)('the catalogue of %s', async (language) => {
  // The import is relative to this module and happens inside the test, so a catalogue that cannot
  // be loaded fails only the test of its own language.
  const { catalogue } = await import(`./${language}/index.ts`);
  // `existsSync` would resolve a relative path from the working directory, hence the absolute path
  // built from this module's folder. Without the file, `differences` is undefined and the language
  // is allowed no exceptions.
  const { differences } = existsSync(`${import.meta.dirname}/${language}/differences.ts`)
    ? await import(`./${language}/differences.ts`)
    : {};
  // Comparing with an empty array rather than testing a length makes the failure output list every
  // fault at once.
  expect(catalogueFaults(language, catalogue, en, differences)).toEqual([]);
});

// Digits, colons and dashes have no strong direction of their own, so in a right-to-left language
// a time range could be laid out in the wrong order depending on the text around it.
test.each(languages.filter(isRtlLanguage))(
  'times have no letter that tells them the way of %s',
  async (language) => {
    // This is the same module the first test loads, so the import returns the cached instance if
    // that test has already run.
    const { catalogue } = await import(`./${language}/index.ts`);
    // These two texts are picked by hand, so another text that shows a time range has to be added
    // here to be checked.
    const ranges = [catalogue.time.timeRange, catalogue.sessions.detail.timeRange];
    // U+200F is the invisible right-to-left mark. It must be the very first character, as the
    // first strong character sets the direction of the text. The filter keeps the ranges without
    // it, so the failure shows which ones they are.
    expect(ranges.filter((range) => !range.startsWith('\u200f'))).toEqual([]);
  },
);

/**
 * The sample needs one text for each rule tested below: a plural pair, a suffix with a leading
 * blank, a placeholder, an emoji with variation selector U+FE0F, and a tag. Removing one of these
 * features would leave a case below with nothing to break.
 */
const english = {
  goal: {
    days_one: '{{count}} day 🔥',
    days_other: '{{count}} days 🔥',
    suffix: ' XP',
    left: '{{time}} left',
  },
  alert: '⚠️ Hi <b>{{name}}</b>',
};
/**
 * A faultless translation with the four Czech plural categories where English has two. `days_one`
 * may drop {{count}}, because in Czech that category covers the number 1 alone. The keys keep the
 * English order, which is itself one of the rules.
 */
const czech = {
  goal: {
    days_one: 'jeden den 🔥',
    days_few: '{{count}} dny 🔥',
    days_many: '{{count}} dne 🔥',
    days_other: '{{count}} dní 🔥',
    suffix: ' XP',
    left: 'zbývá {{time}}',
  },
  alert: '⚠️ Ahoj <b>{{name}}</b>',
};
/**
 * The rest pattern copies all other keys in their order, so the copy differs from the valid goal
 * only by the absent plural form and `czech` stays unchanged.
 */
const { days_few, ...withoutFew } = czech.goal;
/**
 * Here a plain key goes missing instead of a plural form, since the checker has to find both.
 */
const { left, ...withoutLeft } = czech.goal;

/**
 * Builds a valid Czech catalogue with some goal texts replaced. The later spread wins, and a
 * replaced key keeps its old position, so goal({ left: '' }) breaks `left` without also breaking
 * the key order. An unknown key such as `extra` is added at the end.
 */
const goal = (texts: TextTree): TextTree => ({ ...czech, goal: { ...czech.goal, ...texts } });

// Each row gives a catalogue, the expected faults without their language prefix, and optionally
// the allowed differences. The first row proves the base is valid, so the faults in later rows
// come from the change alone. One mistake can yield two faults: {{čas}} is a malformed placeholder
// and also leaves {{time}} lacking. Plural forms count as one entry in the order check, hence
// goal.days. The last two rows show that an allowance silences a fault, but becomes a fault once
// the text no longer differs, so stale exceptions cannot linger.
test.each<[TextTree, string[], Differences?]>([
  [czech, []],
  [{ ...czech, goal: withoutLeft }, ['goal.left: is missing']],
  [{ ...czech, goal: withoutFew }, ['goal.days_few: is missing']],
  [goal({ days_two: '{{count}} dny 🔥' }), ['goal.days_two: is no plural form that this language has here']],
  [goal({ extra: 'x' }), ['goal.extra: is no key of the English catalogue']],
  [{ alert: czech.alert, goal: czech.goal }, ['alert: stands where English has goal.days']],
  [
    goal({ left: 'zbývá {{čas}}' }),
    ['goal.left: a placeholder is not written {{name}}', 'goal.left: lacks {{time}}'],
  ],
  [goal({ left: '{{time}} {{count}}' }), ['goal.left: has {{count}}, English has not']],
  [goal({ days_few: 'pár dní 🔥' }), ['goal.days_few: lacks {{count}}']],
  [goal({ left: '' }), ['goal.left: is empty']],
  [goal({ left: 'zby\u0301va\u0301 {{time}}' }), ['goal.left: is not in Unicode form NFC']],
  [goal({ suffix: 'XP' }), ['goal.suffix: has other outer blanks or line breaks than English " XP"']],
  [
    goal({ left: 'zbývá\n{{time}}' }),
    ['goal.left: has other outer blanks or line breaks than English "{{time}} left"'],
  ],
  [{ ...czech, alert: '⚠ Ahoj <b>{{name}}</b>' }, ['alert: has the emoji U+26A0, English U+26A0 U+FE0F']],
  [
    { ...czech, alert: '⚠️ Ahoj <b>{{name}}<b>' },
    ['alert: a tag is not closed', 'alert: has the tags "b b", English "b"'],
  ],
  [{ ...czech, alert: '⚠️ Ahoj {{name}}' }, ['alert: has the tags "", English "b"']],
  [goal({ suffix: 'XP' }), [], { 'goal.suffix': ['blanks'] }],
  [czech, ['goal.suffix: may differ in its blanks, but does not'], { 'goal.suffix': ['blanks'] }],
])('faults of a catalogue %#', (catalogue, faults, differences) => {
  // The language decides which plural forms are expected, so 'cs' must match the Czech samples.
  // The order of the faults counts too, because `toEqual` compares arrays position by position.
  expect(catalogueFaults('cs', catalogue, english, differences)).toEqual(
    faults.map((fault) => `cs: ${fault}`),
  );
});

// The Russian category one covers 1, 21, 31 and so on, unlike the Czech one. A form with a fixed
// word for one would therefore show "one day" for 21 days.
test('a form that also serves 21 keeps its number, and no text loses the name of the app', () => {
  // The English singular has no {{count}} either, so the fault expected for the Russian `days_one`
  // must come from the plural rules of Russian and not from a comparison with this text.
  const model = { days_one: 'a day with Marlevo', days_other: '{{count}} days with Marlevo' };
  // Two forms are wrong on purpose: `days_one` spells the number out, and `days_many` says "with
  // us" in place of the app's name. The other two are correct and must yield nothing.
  const russian = {
    days_one: 'один день с Marlevo',
    days_few: '{{count}} дня с Marlevo',
    days_many: '{{count}} дней с нами',
    days_other: '{{count}} дня с Marlevo',
  };
  // Faults follow the order of the keys, and the name is checked in each plural form by itself, so
  // its presence in the other three does not excuse `days_many`.
  expect(catalogueFaults('ru', russian, model)).toEqual([
    'ru: days_one: lacks {{count}}',
    'ru: days_many: lacks the name Marlevo',
  ]);
});
