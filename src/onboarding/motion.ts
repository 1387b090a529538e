import { riseIn } from '@/ui';

const RISE = 8;
export const DURATION = 220;
/** The two parts of a step enter one after the other, with these delays in ms. */
export const TIER_HEADING = 0;
export const TIER_CONTENT = 60;

export const enter = (delay: number) => riseIn(RISE, DURATION, delay);
