import type { achievements } from '@/locales/en/achievements';
import type { GlyphName } from '@/ui';
import type { AchievementStats } from './stats';

type AchievementId = keyof typeof achievements.items;
type GroupId = keyof typeof achievements.groups;
export type CollectionId = keyof typeof achievements.collections;

/** For each type of ladder, the figure that it measures and the unit. Time is in milliseconds. */
const STAT_READERS = {
  sessions: ['totalSessions', 'sessions'],
  duration: ['totalDurationMs', 'time'],
  streak: ['streak', 'days'],
  goal_met: ['goalMetCount', 'days'],
  subjects: ['uniqueSubjects', 'subjects'],
  max_session: ['maxSessionMs', 'time'],
  max_day: ['maxDayMs', 'time'],
  max_weekend: ['weekendTotalMs', 'time'],
  max_subject: ['maxSubjectMs', 'time'],
  distinct_days: ['distinctDays', 'days'],
  max_sessions_day: ['maxSessionsInDay', 'sessions'],
  early_birds: ['earlyBirdCount', 'sessions'],
  night_owls: ['nightOwlCount', 'sessions'],
  perfect_weeks: ['perfectWeeks', 'weeks'],
  months_active: ['monthsActive', 'months'],
} as const satisfies Record<
  string,
  readonly [keyof AchievementStats, 'time' | 'sessions' | 'days' | 'subjects' | 'weeks' | 'months']
>;

type LadderType = keyof typeof STAT_READERS;
type OneOffType = 'welcome' | 'midday' | 'weekend_both';
export type AchievementType = LadderType | OneOffType;

type LadderRung = readonly [goal: number, level: number, xp: number, id: AchievementId, icon: GlyphName];

export interface AchievementDef {
  id: AchievementId;
  /** The collection that holds the achievement. */
  tier: CollectionId;
  groupKey?: `achievements.groups.${GroupId}`;
  /** The difficulty from 1 to 6, which decides the medal. */
  level: number;
  titleKey: `achievements.items.${AchievementId}.title`;
  descriptionKey: `achievements.items.${AchievementId}.description`;
  icon: GlyphName;
  xp: number;
  goal: number;
  type: AchievementType;
  /** Whether the achievement is just earned or not, with no progress in between. */
  binary: boolean;
  condition: (stats: AchievementStats) => boolean;
}

const described = (tier: CollectionId, [goal, level, xp, id, icon]: LadderRung, group?: GroupId) =>
  ({
    id,
    tier,
    groupKey: group && (`achievements.groups.${group}` as const),
    level,
    titleKey: `achievements.items.${id}.title`,
    descriptionKey: `achievements.items.${id}.description`,
    icon,
    xp,
    goal,
  }) as const;

/** Returns the achievements for one figure with rising goals. */
export const ladder = (tier: CollectionId, type: LadderType, rungs: readonly LadderRung[], group?: GroupId) =>
  [...rungs]
    .sort(([a], [b]) => a - b)
    .map(
      (rung): AchievementDef => ({
        ...described(tier, rung, group),
        type,
        binary: false,
        condition: (stats) => stats[STAT_READERS[type][0]] >= rung[0],
      }),
    );

export const oneOff = (
  type: OneOffType,
  rung: LadderRung,
  group: GroupId,
  condition: AchievementDef['condition'],
): AchievementDef => ({ ...described('special', rung, group), type, binary: true, condition });

const isLadderType = (type: AchievementType): type is LadderType => type in STAT_READERS;

/** How far the user has come, in the unit of the goal. */
export const currentValueFor = ({ type }: AchievementDef, stats: AchievementStats): number =>
  isLadderType(type) ? stats[STAT_READERS[type][0]] : 0;

/** Returns the unit that a ladder counts. Undefined for achievements without a ladder. */
export const unitOf = (type: AchievementType) => (isLadderType(type) ? STAT_READERS[type][1] : undefined);
