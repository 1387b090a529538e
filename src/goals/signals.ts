import { createSignal } from '@/core/signal';
import type { GoalSchedule } from '@/utils/goal';

/** The goals of the weekdays were saved. Their page stays until the work that listeners add is done. */
export const goalScheduleSaved = createSignal<GoalSchedule & { work: Promise<void>[] }>();
