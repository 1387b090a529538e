import { readCelebratedLevel, writeCelebratedLevel } from './levelBaseline';

/**
 * Tells a rise in level from all else. It reads the stored level once, and from then on compares with the one it
 * was told last.
 */
export function createLevelWatch() {
  let stored: Promise<number | null> | undefined;
  let remembered: number | undefined;

  /** Notes the level, and says whether it is one to celebrate. A call that is overtaken never says so. */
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
