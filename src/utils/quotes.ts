import type { PlainTextKey } from '@/core/i18n';

type QuoteKey = Extract<PlainTextKey, `home.quotes.${string}`>;

const PER_MOOD = 20;

const keysFrom = (first: number, count: number): QuoteKey[] =>
  Array.from({ length: count }, (_, index) => `home.quotes.q${first + index}` as QuoteKey);

const QUOTE_KEYS: readonly QuoteKey[] = keysFrom(1, 200);

// The texts of each mood are in two groups of 20, whose numbers are a hundred apart.
const mood = (index: number): readonly QuoteKey[] => [
  ...keysFrom(index * PER_MOOD + 1, PER_MOOD),
  ...keysFrom(100 + index * PER_MOOD + 1, PER_MOOD),
];

export const QUOTE_MOODS = {
  start: mood(0),
  push: mood(1),
  focus: mood(2),
  reassure: mood(3),
  growth: mood(4),
};

const REMEMBERED = 60;

/** Returns a function that draws random quotes. Each can come again only after 60 others. */
export function quoteDrawer(): () => QuoteKey {
  let drawn: readonly QuoteKey[] = [];
  return () => {
    const fresh = QUOTE_KEYS.filter((key) => !drawn.includes(key));
    const key = fresh[Math.floor(Math.random() * fresh.length)]!;
    drawn = [key, ...drawn].slice(0, REMEMBERED);
    return key;
  };
}
