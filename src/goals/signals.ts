import { createSignal } from '@/core/signal';
import type { GoalSchedule } from '@/utils/goal';

/**
 * Emitted when the goals of the weekdays were saved. Their page stays open until the promises that listeners
 * add to `work` have resolved.
 */
export const goalScheduleSaved = createSignal<GoalSchedule & { work: Promise<void>[] }>();
