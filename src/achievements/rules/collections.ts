/*
 * Sorts scored achievements in two independent ways: by `tier` into collections and by difficulty
 * into medals. Both go through `counted`, so their totals are formed alike. The texts are
 * translated during the call, so results computed before a change of language keep the old
 * wording.
 */
import { t } from '@/core/i18n';
import type { GlyphName } from '@/ui';
import type { CollectionId } from './ladder';
import type { ScoredAchievement } from './scoring';

type Scored = readonly ScoredAchievement[];

/**
 * Must stay in rising order of `fromLevel`, because `medalFor` takes the last entry that the level
 * reaches: 3 gives silver, 5 gold and 6 legendary. A level below 1 falls back to bronze.
 */
export const MEDAL_ORDER = [
  { id: 'bronze', color: '#CD7F32', fromLevel: 1 },
  { id: 'silver', color: '#C0C0C0', fromLevel: 2 },
  { id: 'gold', color: '#F5C518', fromLevel: 4 },
  { id: 'legendary', color: '#8B5CF6', fromLevel: 6 },
] as const;

export type Medal = (typeof MEDAL_ORDER)[number];

/**
 * The order here is the order of the summaries.
 */
const COLLECTIONS: readonly { id: CollectionId; icon: GlyphName }[] = [
  { id: 'sessions', icon: 'target' },
  { id: 'duration', icon: 'clock-outline' },
  { id: 'streak', icon: 'fire' },
  { id: 'goal_met', icon: 'check-circle-outline' },
  { id: 'subjects', icon: 'bookshelf' },
  { id: 'special', icon: 'star-four-points' },
];

/** The achievements of one collection or one medal. */
export interface AchievementList {
  label: string;
  blurb: string;
  items: Scored;
  earnedCount: number;
  total: number;
  /** Whether all items have the same medal. */
  uniformMedal?: boolean;
}

export interface CollectionSummary extends AchievementList {
  id: CollectionId;
  icon: GlyphName;
  /** From 0 to 1. */
  progress: number;
}

const counted = (items: Scored) => ({
  items,
  earnedCount: items.filter(({ earned }) => earned).length,
  total: items.length,
});

/** The medal of an achievement's difficulty. */
export const medalFor = (level: number): Medal =>
  MEDAL_ORDER.findLast(({ fromLevel }) => level >= fromLevel) ?? MEDAL_ORDER[0];

export const medalName = ({ id }: Medal) => t(`achievements.medals.${id}`);

/**
 * Compares by identity, which works because `medalFor` returns the elements of `MEDAL_ORDER`
 * themselves. A copy of a medal would match nothing.
 */
const withMedal = (scored: Scored, medal: Medal) => scored.filter(({ level }) => medalFor(level) === medal);

export const medalTally = (scored: Scored) =>
  MEDAL_ORDER.map((medal) => ({ medal, count: counted(withMedal(scored, medal)).earnedCount }));

const collectionLabel = (id: CollectionId) => t(`achievements.collections.${id}.label`);

export const summariseCollections = (scored: Scored) =>
  COLLECTIONS.map(({ id, icon }): CollectionSummary => {
    // Counted before the division below, which needs its check for an empty collection: 0 / 0
    // would be NaN, not a progress from 0 to 1.
    const list = counted(scored.filter(({ tier }) => tier === id));
    return {
      id,
      icon,
      label: collectionLabel(id),
      blurb: t(`achievements.collections.${id}.blurb`),
      ...list,
      progress: list.total > 0 ? list.earnedCount / list.total : 0,
    };
  });

/** All achievements of a medal, grouped by their collections. */
export const medalGroup = (scored: Scored, medal: Medal): AchievementList => ({
  label: medalName(medal),
  blurb: t(`achievements.medalBlurbs.${medal.id}`),
  ...counted(withMedal(scored, medal).map((item) => ({ ...item, group: collectionLabel(item.tier) }))),
  uniformMedal: true,
});

/** Splits a list wherever the group changes. Items without a group get the name ''. */
export function groupOf(items: Scored) {
  // Only neighbours are joined, so groups in the order A, A, B, A give three runs, the last again
  // named A. A caller that wants one run per group must pass the items already grouped. The input
  // list isn't changed, and an empty one gives no runs.
  const runs: { name: string; items: ScoredAchievement[] }[] = [];
  for (const item of items) {
    const name = item.group ?? '';
    const run = runs.at(-1);
    if (run?.name === name) run.items.push(item);
    else runs.push({ name, items: [item] });
  }
  return runs;
}
