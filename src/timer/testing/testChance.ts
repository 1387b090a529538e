/** Random numbers that are the same for the same seed. */
export function createChance(seed: number) {
  let state = seed;

  /** Returns a number from 0 up to, but not including, 1. */
  function random(): number {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  return {
    happens: (probability: number) => random() < probability,
    between: (least: number, most: number) => Math.round(least + random() * (most - least)),

    /** Picks one of the entries, by their weights. */
    pick<Entry extends readonly [weight: number, ...rest: unknown[]]>(entries: readonly Entry[]): Entry {
      const bag = entries.flatMap((entry) => Array<Entry>(entry[0]).fill(entry));
      return bag[Math.floor(random() * bag.length)] as Entry;
    },
  };
}
