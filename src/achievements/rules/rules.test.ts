/*
 * Tests the rules as one chain: sessions become stats, stats become scored achievements and XP,
 * and these become levels, medals and labels. Many expectations rest on the real catalogue and the
 * English texts, so a change to either shows up here. Time zone and week start are global
 * settings, which the tests set before they compute anything.
 */
import { afterEach, expect, test } from 'vitest';
import { applyLocalePrefs } from '@/core/locale';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import { goalLookup } from '@/utils/goal';
import { inZone, sessionOn } from '@/utils/testing/fixtures';
import { ACHIEVEMENTS } from './catalogue';
import { groupOf, MEDAL_ORDER, medalGroup, medalTally, summariseCollections } from './collections';
import { progressLabel, remainingLabel } from './labels';
import { computeLevel, levelForXp, levelTitle, nextLevel } from './levels';
import { nextUp, scoreAchievements, xpHistory } from './scoring';
import { computeAchievementStats } from './stats';

/**
 * In seconds, as `sessionOn` takes durations, while the stats are in milliseconds. Its third
 * argument is the start in minutes after midnight.
 */
const HOUR = 3600;
const NOTHING = computeAchievementStats([], 0, 2);

// The zone outlasts a test, so without this the later ones would run in Kolkata or Berlin.
afterEach(() => inZone('UTC'));

test('all figures follow from the sessions, and unusable ones only count as sessions', () => {
  // The last two sessions, of 0 and 25 hours, are the unusable ones: they raise `totalSessions` to
  // 6 but add no time, day, month or early start. Subjects differ by case, and an empty one isn't
  // counted. "constructor" is also a property that plain objects inherit, which would upset a
  // tally that looked names up in one.
  const sessions = [
    sessionOn('2026-02-28', 2 * HOUR, 7 * 60, { subject: 'constructor' }),
    sessionOn('2026-03-01', HOUR, 21 * 60, { subject: 'constructor' }),
    sessionOn('2026-03-01', HOUR / 2, 22 * 60, { subject: 'Constructor' }),
    sessionOn('2026-03-03', 2.5 * HOUR, 15 * 60, { subject: '' }),
    sessionOn('2026-04-01', 0, 12 * 60),
    sessionOn('2026-04-02', 25 * HOUR, 5 * 60),
  ];
  expect(computeAchievementStats(sessions, 9, 2)).toEqual({
    totalSessions: 6,
    totalDurationMs: 6 * HOUR_MS,
    streak: 9,
    uniqueSubjects: 2,
    middayFocus: false,
    maxSessionMs: 2.5 * HOUR_MS,
    goalMetCount: 2,
    maxDayMs: 2.5 * HOUR_MS,
    weekendTotalMs: 3.5 * HOUR_MS,
    maxSubjectMs: 3 * HOUR_MS,
    weekendStudy: true,
    distinctDays: 3,
    maxSessionsInDay: 2,
    earlyBirdCount: 1,
    nightOwlCount: 2,
    perfectWeeks: 1,
    monthsActive: 2,
  });
});

// The limits are exact: 7:59 is early and 8:00 is not. A session from 11:00 must run past 12:00 to
// count for midday, so 60 minutes fail and 61 pass. The last case reaches noon only on the
// following day, which doesn't count.
test.each([
  [7 * 60 + 59, 1, { earlyBirdCount: 1 }],
  [8 * 60, 1, { earlyBirdCount: 0 }],
  [20 * 60 + 59, 1, { nightOwlCount: 0 }],
  [11 * 60, 60, { middayFocus: false }],
  [11 * 60, 61, { middayFocus: true }],
  [14 * 60, 60, { middayFocus: false }],
  [23 * 60 + 30, 14 * 60, { middayFocus: false }],
])('a session from minute %i for %i minutes gives %o', (start, minutes, figures) => {
  // This zone is five and a half hours ahead of UTC, so 11:00 there is 5:30 in UTC and a mix-up of
  // the two would show.
  inZone('Asia/Kolkata');
  const session = sessionOn('2026-03-03', minutes * 60, start);
  expect(computeAchievementStats([session], 0, 2)).toMatchObject(figures);
});

test('weeks follow the week start and weekends the calendar, over a clock change too', () => {
  inZone('Europe/Berlin');
  // A Saturday and the Sunday after it, on which Berlin's clocks go forward. With weeks from
  // Sunday the two days fall into different weeks, and with weeks from Monday into the same one.
  const sessions = [sessionOn('2026-03-28', HOUR), sessionOn('2026-03-29', HOUR)];
  const from = (weekStart: 'monday' | 'sunday') => {
    applyLocalePrefs({ localeOverride: '', weekStart });
    return computeAchievementStats(sessions, 0, 1);
  };
  expect(from('sunday')).toMatchObject({ perfectWeeks: 2, weekendStudy: true });
  expect(from('monday')).toMatchObject({ perfectWeeks: 1, weekendStudy: true });
  // A Saturday and the Sunday of the following weekend, so no single weekend has both days. With a
  // goal of 0, no day counts as met.
  const apart = [sessionOn('2026-03-21', HOUR), sessionOn('2026-03-29', HOUR)];
  expect(computeAchievementStats(apart, 0, 0)).toMatchObject({ weekendStudy: false, goalMetCount: 0 });
  // Both days have one hour, and only the first entry asks for two. A count of 1 shows that this
  // entry applies to one of them, so the list doesn't begin with Monday.
  expect(computeAchievementStats(apart, 0, goalLookup(1, '[2,1,1,1,1,1,1]')).goalMetCount).toBe(1);
});

test('the catalogue has the expected numbers of achievements and XP', () => {
  const scored = scoreAchievements(NOTHING);
  // The set drops repeated ids. The totals below also add up to 104, by collection as well as by
  // medal, so no id occurs twice.
  expect(new Set(ACHIEVEMENTS.map(({ id }) => id)).size).toBe(104);
  expect(ACHIEVEMENTS.reduce((sum, { xp }) => sum + xp, 0)).toBe(179_280);
  expect(summariseCollections(scored).map(({ total }) => total)).toEqual([12, 16, 17, 12, 8, 39]);
  expect(MEDAL_ORDER.map((medal) => medalGroup(scored, medal).total)).toEqual([13, 33, 36, 22]);
  // Six names without a repeat show that the silver achievements of each collection stand together
  // in the catalogue, as `groupOf` needs.
  const runs = groupOf(medalGroup(scored, MEDAL_ORDER[1]).items);
  expect(runs.map(({ name }) => name).join()).toBe('Sessions,Hours,Streaks,Goals,Subjects,Special');
});

test('a new student has the welcome achievement, and the first session leads to level 2', () => {
  expect(computeLevel(NOTHING)).toEqual({ totalXp: 50, level: 1 });
  expect(nextUp(scoreAchievements(NOTHING))?.id).toBe('sessions_1');

  // Half an hour earns the first session's 50 XP on top of the welcome's 50. That makes 100, past
  // the 68 at which level 2 begins and short of the 340 for level 3.
  const stats = computeAchievementStats([sessionOn('2026-03-03', HOUR / 2)], 1, 2);
  const scored = scoreAchievements(stats);
  expect(computeLevel(stats)).toEqual({ totalXp: 100, level: 2 });
  expect(nextUp(scored)).toMatchObject({ id: 'duration_1', progress: 0.5 });
  expect(xpHistory(scored).map(({ id }) => id)).toEqual(['sessions_1', 'welcome']);
  expect(medalTally(scored).map(({ count }) => count)).toEqual([2, 0, 0, 0]);
});

test('a broken streak keeps its achievements, and the way to the next one counts the current streak', () => {
  // The longest streak is 39 and the current one 1. The longest has earned the goal of 30, but the
  // way to 40 is counted from 1, which leaves 39 days. Counted from the longest, it would be 1
  // day.
  const scored = scoreAchievements({ ...NOTHING, totalSessions: 30, streak: 39 }, 1);
  const rungs = scored.filter(({ type }) => type === 'streak');
  expect(rungs.findLast(({ earned }) => earned)?.goal).toBe(30);
  expect(remainingLabel(rungs.find(({ earned }) => !earned)!)).toBe('39 days to go');
  expect(nextUp(scored)?.type).toBe('sessions');
});

test('levels begin at their thresholds and end at the top', () => {
  // `levelForXp` has no upper limit of its own. It stops at 20 here because a level 21 would begin
  // at 195,160 XP, more than the 179,280 of the whole catalogue.
  expect([67, 68, 167_959, 167_960, 179_280].map(levelForXp)).toEqual([1, 2, 19, 20, 20]);
  // Level 3 begins at 340 XP and level 4 at 952, hence 612 to go.
  expect(nextLevel({ level: 3, totalXp: 340 })).toEqual({ progress: 0, xpToGo: 612 });
  expect(nextLevel({ level: 20, totalXp: 170_000 })).toBeUndefined();
  expect(levelTitle(1)).toBe('Novice');
});

// The time cases sit where rounding matters. With 20 seconds missing the text still says 1 minute,
// not 0. 59.4 minutes stay minutes, but 59.7 become 1 hour. Below ten hours one decimal is kept,
// so 9.96 reads as 10, while 12.6 is rounded to 13. A figure beyond its goal is capped, so 9 of 7
// days reads "7 of 7".
test.each([
  ['sessions', 0, 1, '0 of 1 session', '1 session to go'],
  ['sessions', 250, 1000, '250 of 1,000 sessions', '750 sessions to go'],
  ['streak', 9, 7, '7 of 7 days', '0 days to go'],
  ['perfect_weeks', 3, 4, '3 of 4 weeks', '3 of 4 weeks'],
  ['duration', 5 * HOUR_MS - 20_000, 5 * HOUR_MS, '5h of 5h', '1 min to go'],
  ['duration', 0.6 * MINUTE_MS, HOUR_MS, '1m of 1h', '59 min to go'],
  ['duration', 0.3 * MINUTE_MS, HOUR_MS, '1m of 1h', '1 hour to go'],
  ['duration', 0.04 * HOUR_MS, 10 * HOUR_MS, '2m of 10h', '10 hours to go'],
  ['max_day', 0.96 * HOUR_MS, 3 * HOUR_MS, '58m of 3h', '2 hours to go'],
  ['max_day', 1.5 * HOUR_MS, 4 * HOUR_MS, '1.5h of 4h', '2.5 hours to go'],
  ['duration', 12.4 * HOUR_MS, 25 * HOUR_MS, '12h of 25h', '13 hours to go'],
] as const)('%s at %d of %d reads "%s" and "%s"', (type, current, goal, done, left) => {
  const rung = { type, current, goal };
  expect([progressLabel(rung), remainingLabel(rung)]).toEqual([done, left]);
});
