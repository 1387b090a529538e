import { useEffect, useEffectEvent, useState } from 'react';
import { logger } from '@/core/logger';
import { ratingMoment } from '@/core/ratingMoment';
import { useSetting } from '@/timer/useSetting';
import { markRatingPromptShown, shouldShowRatingPrompt } from './ratingRule';

/** The sheet's code is fetched only when it is due, and a sheet that can't be fetched counts as no showing. */
async function showingIfDue(hasRated: boolean, source: string) {
  if (!(await shouldShowRatingPrompt(hasRated))) return undefined;
  const { RatingPromptSheet } = await import('./RatingPromptSheet');
  await markRatingPromptShown();
  return { Sheet: RatingPromptSheet, source };
}

/** Mounted once for the whole app: asks for a rating at a good moment, if the rule allows it. */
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
