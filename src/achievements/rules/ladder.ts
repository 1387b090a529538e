import type { achievements } from '@/locales/en/achievements';
import type { GlyphName } from '@/ui';
import type { AchievementStats } from './stats';

type AchievementId = keyof typeof achievements.items;
type GroupId = keyof typeof achievements.groups;
export type CollectionId = keyof typeof achievements.collections;

/** The figure that each type of ladder measures. */
const STAT_READERS = {
  sessions: 'totalSessions',
  duration: 'totalDurationMs',
  streak: 'streak',
  goal_met: 'goalMetCount',
  subjects: 'uniqueSubjects',
  max_session: 'maxSessionMs',
  max_day: 'maxDayMs',
  max_weekend: 'weekendTotalMs',
  max_subject: 'maxSubjectMs',
  distinct_days: 'distinctDays',
  max_sessions_day: 'maxSessionsInDay',
  early_birds: 'earlyBirdCount',
  night_owls: 'nightOwlCount',
  perfect_weeks: 'perfectWeeks',
  months_active: 'monthsActive',
} as const satisfies Record<string, keyof AchievementStats>;

type LadderType = keyof typeof STAT_READERS;
type OneOffType = 'welcome' | 'midday' | 'weekend_both';
export type AchievementType = LadderType | OneOffType;

/** The types that are measured in milliseconds. */
export const DURATION_TYPES: ReadonlySet<AchievementType> = new Set([
  'duration',
  'max_session',
  'max_day',
  'max_weekend',
  'max_subject',
] as const);

/** What the other types count. */
export const COUNT_NOUNS: Readonly<
  Partial<Record<AchievementType, 'sessions' | 'days' | 'subjects' | 'weeks' | 'months'>>
> = {
  sessions: 'sessions',
  streak: 'days',
  goal_met: 'days',
  subjects: 'subjects',
  distinct_days: 'days',
  max_sessions_day: 'sessions',
  early_birds: 'sessions',
  night_owls: 'sessions',
  perfect_weeks: 'weeks',
  months_active: 'months',
};

type LadderRung = readonly [goal: number, level: number, xp: number, id: AchievementId, icon: GlyphName];

export interface AchievementDef {
  id: AchievementId;
  /** The collection that holds it. */
  tier: CollectionId;
  groupKey?: `achievements.groups.${GroupId}`;
  /** Its difficulty from 1 to 6, which picks the medal. */
  level: number;
  titleKey: `achievements.items.${AchievementId}.title`;
  descriptionKey: `achievements.items.${AchievementId}.description`;
  icon: GlyphName;
  xp: number;
  goal: number;
  type: AchievementType;
  /** Earned or not, with no progress in between. */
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

/** One measure with rising goals. */
export const ladder = (tier: CollectionId, type: LadderType, rungs: readonly LadderRung[], group?: GroupId) =>
  [...rungs]
    .sort(([a], [b]) => a - b)
    .map(
      (rung): AchievementDef => ({
        ...described(tier, rung, group),
        type,
        binary: false,
        condition: (stats) => stats[STAT_READERS[type]] >= rung[0],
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
  isLadderType(type) ? stats[STAT_READERS[type]] : 0;
