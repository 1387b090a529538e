/*
 * Keeps the stored baseline for level celebrations in step with the goal settings, through one
 * effect for loaded or changed settings and one for a goal save.
 */
import { useEffect } from 'react';
import { firstFrame } from '@/core/firstFrame';
import { goalScheduleSaved } from '@/goals/signals';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { rebaselineCelebratedLevel, syncWeekAnchorBaseline } from './levelBaseline';

/** Prevents the celebration of a level that was reached only by changing a goal or the start of the week. */
export function useLevelBaseline(): void {
  const loaded = useStudyTimer((state) => state.settingsLoaded);
  const weekStart = useSetting('week_start');
  const locale = useSetting('locale_override');
  const goalHours = useSetting('goal_hours');
  const goalByDay = useSetting('goal_by_day');

  // `weekStart` and `locale` are not passed on, but a change to either must run the sync again.
  useEffect(() => {
    if (loaded) void firstFrame.then(() => syncWeekAnchorBaseline({ goalHours, goalByDay }));
  }, [loaded, weekStart, locale, goalHours, goalByDay]);

  // Takes the goal from the signal, since an effect without dependencies would keep the values of
  // the first render.
  useEffect(
    () =>
      goalScheduleSaved.subscribe(({ goal_hours, goal_by_day, work }) => {
        work.push(rebaselineCelebratedLevel({ goalHours: goal_hours, goalByDay: goal_by_day }));
      }),
    [],
  );
}
