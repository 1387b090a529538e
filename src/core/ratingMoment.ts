import { createSignal } from './signal';

/** Emitted at a good moment to ask for a rating, with what led to it. */
export const ratingMoment = createSignal<'session_complete' | 'streak_milestone' | 'level_up'>();
