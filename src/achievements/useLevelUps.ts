import { useEffect, useEffectEvent, useState } from 'react';
import { t } from '@/core/i18n';
import { ratingMoment } from '@/core/ratingMoment';
import { screenReader } from '@/platform/screenReader';
import { createLevelWatch } from './levelWatch';
import { levelTitle } from './rules/levels';

/** How long the confetti is seen before the question for a rating. */
const RATING_DELAY_MS = 1200;

/**
 * Returns how many level-ups there were to celebrate. Each emits `ratingMoment` a little later, unless a
 * sheet is open. While `level` is undefined, nothing happens.
 */
export function useLevelUps(level: number | undefined, isSheetOpen: boolean): number {
  const [hasRisen] = useState(createLevelWatch);
  const [count, setCount] = useState(0);
  const celebrate = useEffectEvent((reached: number) => {
    setCount(count + 1);
    screenReader.announce(`${t('achievements.levelCard.level')} ${reached}, ${levelTitle(reached)}`);
    if (!isSheetOpen) setTimeout(() => ratingMoment.emit('level_up'), RATING_DELAY_MS);
  });
  useEffect(() => {
    if (level === undefined) return;
    let isCurrent = true;
    void hasRisen(level, () => isCurrent).then((isUp) => isUp && celebrate(level));
    return () => {
      isCurrent = false;
    };
  }, [hasRisen, level]);
  return count;
}
