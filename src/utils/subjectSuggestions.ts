/*
 * Picks eight school subjects for a region code and turns them into texts in the user's language.
 * The lists hold English names, which serve as keys into the translation table and are never shown
 * directly. A region is looked up among the lists of its own first, then among the generic
 * regions, and otherwise gets the US list. The order within a list matters, because the first two
 * names also fill the placeholder.
 */
import type { Translate } from '@/core/i18n';

/** The key of each suggested name's translation, below `subjects.names`. */
const NAME_KEYS = {
  Math: 'math',
  Maths: 'maths',
  English: 'english',
  Biology: 'biology',
  Chemistry: 'chemistry',
  Psychology: 'psychology',
  Physics: 'physics',
  'Computer Science': 'computerScience',
  French: 'french',
  History: 'history',
  Science: 'science',
  Geography: 'geography',
  Irish: 'irish',
  Business: 'business',
  'Business Studies': 'businessStudies',
  Economics: 'economics',
  German: 'german',
  'Physics-Chemistry': 'physicsChemistry',
  Philosophy: 'philosophy',
  Italian: 'italian',
  Latin: 'latin',
  Spanish: 'spanish',
  Accountancy: 'accountancy',
  Dutch: 'dutch',
  Polish: 'polish',
  Portuguese: 'portuguese',
  Swedish: 'swedish',
  Norwegian: 'norwegian',
  Danish: 'danish',
  Finnish: 'finnish',
  Czech: 'czech',
  Greek: 'greek',
  Romanian: 'romanian',
  Hungarian: 'hungarian',
  Bulgarian: 'bulgarian',
  Croatian: 'croatian',
  Slovak: 'slovak',
  Ukrainian: 'ukrainian',
  Turkish: 'turkish',
} as const;

/**
 * A name in a list below has to be a key of the table, so a misspelt or untranslated subject
 * doesn't compile.
 */
type SuggestedName = keyof typeof NAME_KEYS;
type Names = readonly SuggestedName[];

/**
 * `withLanguage` takes entries from this list by position, so reordering it changes the lists of
 * many regions.
 */
const GENERIC: Names = [
  'Maths',
  'English',
  'Science',
  'Biology',
  'Chemistry',
  'Physics',
  'History',
  'Geography',
];
const US: Names = [
  'Math',
  'English',
  'History',
  'Biology',
  'Chemistry',
  'Psychology',
  'Physics',
  'Computer Science',
];
const DE: Names = ['Maths', 'German', 'English', 'Biology', 'Geography', 'Chemistry', 'History', 'Physics'];

/**
 * Keeps the list at eight: Maths, the language, and entries 1 to 6 of the generic list. That skips
 * its Maths, which is already there, and drops Geography. Poland gets Maths, Polish, English,
 * Science, Biology, Chemistry, Physics, History.
 */
const withLanguage = (language: SuggestedName): Names => ['Maths', language, ...GENERIC.slice(1, 7)];

/**
 * The keys are upper case, as the lookup expects. `withLanguage` runs while this map is built, so
 * the generic list has to be defined above.
 */
const BY_REGION = new Map<string, Names>([
  ['CA', ['Math', 'English', 'French', 'Biology', 'Chemistry', 'Physics', 'History', 'Computer Science']],
  ['GB', ['Maths', 'English', 'Science', 'Biology', 'Chemistry', 'History', 'Geography', 'Psychology']],
  ['IE', ['Maths', 'English', 'Irish', 'Biology', 'Geography', 'History', 'Business', 'Chemistry']],
  ['AU', ['English', 'Maths', 'Biology', 'Chemistry', 'Business Studies', 'History', 'Geography', 'Physics']],
  ['NZ', ['English', 'Maths', 'Biology', 'Chemistry', 'History', 'Geography', 'Physics', 'Economics']],
  ['DE', DE],
  ['AT', DE],
  [
    'FR',
    ['Maths', 'French', 'Physics-Chemistry', 'Biology', 'Economics', 'History', 'Philosophy', 'English'],
  ],
  ['IT', ['Maths', 'Italian', 'English', 'Latin', 'Physics', 'Philosophy', 'History', 'Science']],
  ['ES', ['Maths', 'Spanish', 'English', 'Biology', 'Physics', 'Chemistry', 'History', 'Philosophy']],
  [
    'IN',
    ['Maths', 'Physics', 'Chemistry', 'Computer Science', 'Biology', 'English', 'Accountancy', 'Economics'],
  ],
  ['NL', withLanguage('Dutch')],
  ['PL', withLanguage('Polish')],
  ['PT', withLanguage('Portuguese')],
  ['SE', withLanguage('Swedish')],
  ['NO', withLanguage('Norwegian')],
  ['DK', withLanguage('Danish')],
  ['FI', withLanguage('Finnish')],
  ['CZ', withLanguage('Czech')],
  ['GR', withLanguage('Greek')],
  ['RO', withLanguage('Romanian')],
  ['HU', withLanguage('Hungarian')],
  ['BG', withLanguage('Bulgarian')],
  ['HR', withLanguage('Croatian')],
  ['SK', withLanguage('Slovak')],
  ['UA', withLanguage('Ukrainian')],
  ['TR', withLanguage('Turkish')],
]);

// Regions where school is taught in English, and European ones without a list of their own.
const GENERIC_REGIONS = 'ZA SG MY HK NG PK BD LK NP KE GH ZW CH BE LU IS EE LV LT SI RS CY MT'.split(' ');

/** Eight subjects that students of a region commonly take. */
export function subjectSuggestions(region: string | null | undefined): Names {
  // " de " becomes "DE". A missing region becomes an empty code, which matches no list and so ends
  // at the US one.
  const code = (region ?? '').trim().toUpperCase();
  return BY_REGION.get(code) ?? (GENERIC_REGIONS.includes(code) ? GENERIC : US);
}

/** The suggestions and the name field's placeholder in the language of `t`. */
export function suggestionTexts(region: string | null | undefined, t: Translate) {
  // The translations keep the order of the list.
  const suggestions = subjectSuggestions(region).map((name) => t(`subjects.names.${NAME_KEYS[name]}`));
  // No list is empty, so the defaults are never used. For AU, the placeholder names English before
  // Maths, as its list does.
  const [first = '', second = ''] = suggestions;
  return { suggestions, placeholder: t('subjects.placeholder', { first, second }) };
}
