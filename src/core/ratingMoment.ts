import { createSignal } from './signal';

/** A good moment to ask how the user likes the app, and what led to it. */
export const ratingMoment = createSignal<'session_complete' | 'streak_milestone' | 'level_up'>();
