import { useEffect, useEffectEvent, useState } from 'react';
import { t } from '@/core/i18n';
import { ratingMoment } from '@/core/ratingMoment';
import { screenReader } from '@/platform/screenReader';
import { createLevelWatch } from './levelWatch';
import { levelTitle } from './rules/levels';

/** The confetti has its moment first. */
const RATING_DELAY_MS = 1200;

/** Counts the level-ups to celebrate, and follows each with a moment to ask for a rating. No level, no step. */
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
