import { computeLevel } from '@/achievements/rules/levels';
import { computeAchievementStats } from '@/achievements/rules/stats';
import { getAllSessions, getLongestStreak } from '@/store/queries';
import { useSessionQuery } from '@/timer/useSessionQuery';
import { useSetting } from '@/timer/useSetting';
import { type Goal, goalLookup } from '@/utils/goal';

async function readStudyRecord(goal: Goal) {
  const sessions = await getAllSessions();
  // A recap also works without the level.
  const level = await getLongestStreak()
    .then((streak) => computeLevel(computeAchievementStats(sessions, streak, goal)).level)
    .catch(() => null);
  return { sessions, level, goal };
}

/** Reads what recaps are made of: all sessions, the level and the daily goal. */
export function useStudyRecord() {
  const goalHours = useSetting('goal_hours');
  const goalByDay = useSetting('goal_by_day');
  return useSessionQuery(`the study record at ${goalHours} ${goalByDay}`, () =>
    readStudyRecord(goalLookup(goalHours, goalByDay)),
  );
}
