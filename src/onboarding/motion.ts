import { riseIn } from '@/ui';

const RISE = 8;
export const DURATION = 220;
/** A step enters in two tiers, after so many ms. */
export const TIER_HEADING = 0;
export const TIER_CONTENT = 60;

export const enter = (delay: number) => riseIn(RISE, DURATION, delay);
