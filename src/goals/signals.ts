import { createSignal } from '@/core/signal';
import type { GoalSchedule } from '@/utils/goal';

/** The goals of the weekdays were saved. */
export const goalScheduleSaved = createSignal<GoalSchedule>();
