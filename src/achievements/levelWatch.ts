import { readCelebratedLevel, writeCelebratedLevel } from './levelBaseline';

/**
 * Returns a function that detects when the level has risen. It reads the stored level once, and from then on
 * compares each level with that of the call before.
 */
export function createLevelWatch() {
  let stored: Promise<number | null> | undefined;
  let remembered: number | undefined;

  /**
   * Stores the level, and resolves to whether to celebrate it: never for a call that a later one has replaced
   * (`isCurrent`).
   */
  return async function hasRisen(level: number, isCurrent: () => boolean): Promise<boolean> {
    stored ??= readCelebratedLevel();
    const first = await stored;
    if (!isCurrent()) return false;
    const previous = remembered ?? first;
    remembered = level;
    await writeCelebratedLevel(level);
    return isCurrent() && previous !== null && level > previous;
  };
}
