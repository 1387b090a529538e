import { useEffect, useEffectEvent, useState } from 'react';
import { logger } from '@/core/logger';
import { ratingMoment } from '@/core/ratingMoment';
import { useSetting } from '@/timer/useSetting';
import { markRatingPromptShown, shouldShowRatingPrompt } from './ratingRule';

/** Loads the rating sheet if it is time to ask. A sheet that can't be loaded doesn't count as shown. */
async function showingIfDue(hasRated: boolean, source: string) {
  if (!(await shouldShowRatingPrompt(hasRated))) return undefined;
  const { RatingPromptSheet } = await import('./RatingPromptSheet');
  await markRatingPromptShown();
  return { Sheet: RatingPromptSheet, source };
}

/** Asks for a rating at a `ratingMoment`, if `shouldShowRatingPrompt` allows it. Mounted once for the app. */
export function RatingPrompt() {
  const hasRated = useSetting('has_rated');
  const [showing, setShowing] = useState<Awaited<ReturnType<typeof showingIfDue>>>();
  const consider = useEffectEvent((source: string) => {
    showingIfDue(hasRated, source).then(
      (due) => due && setShowing(due),
      (error) => logger.warn('[rating] failed to load the sheet:', error),
    );
  });
  useEffect(() => ratingMoment.subscribe((source) => consider(source)), []);
  return showing ? <showing.Sheet source={showing.source} onClose={() => setShowing(undefined)} /> : null;
}
