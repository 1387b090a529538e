const PER_MOOD = 20;

const keysFrom = (first: number, count: number): string[] =>
  Array.from({ length: count }, (_, index) => `home.quotes.q${first + index}`);

/** The keys of all quotes. */
export const QUOTE_KEYS: readonly string[] = keysFrom(1, 200);

// The catalogue holds each mood's quotes in two runs, a hundred apart.
const mood = (index: number): readonly string[] => [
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
