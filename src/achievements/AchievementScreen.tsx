/*
 * Shows the student's level, medals, totals and collections, all computed from one set of
 * statistics. AchievementScreen reads these with the goal settings, and shows a skeleton or a
 * failure notice until they exist. Achievements then scores them together with the current streak,
 * and derives the cards and sheets from that one result. A single sheet state decides what is open
 * on top; cards set it, and close clears it.
 */
import { useIsFocused } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { useTranslation } from '@/core/i18n';
import { weekStartsOn } from '@/core/locale';
import { layout, radius, space } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { useSessionQuery } from '@/timer/useSessionQuery';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { ConfettiBurst, Disclosure, FadeInView, ReadFailedNotice, SectionHeader, Skeleton, Text } from '@/ui';
import { goalLookup } from '@/utils/goal';
import { CollectionCard } from './cards/CollectionCard';
import { LevelCard } from './cards/LevelCard';
import { NextUpCard } from './cards/NextUpCard';
import { TotalsGrid } from './cards/TotalsGrid';
import { readAchievementStats } from './readStats';
import { type Medal, medalGroup, summariseCollections } from './rules/collections';
import type { CollectionId } from './rules/ladder';
import { computeLevel } from './rules/levels';
import { nextUp, scoreAchievements } from './rules/scoring';
import type { AchievementStats } from './rules/stats';
import { CollectionSheet } from './sheets/CollectionSheet';
import { HistorySheet } from './sheets/HistorySheet';
import { LevelsSheet } from './sheets/LevelsSheet';
import { useLevelUps } from './useLevelUps';

/** What the open sheet shows. */
type Sheet = 'levels' | 'history' | CollectionId | Medal;

/** The rows of the collections, two in each. */
const ROWS = [0, 1, 2];

export function AchievementScreen() {
  const goalHours = useSetting('goal_hours');
  const goalByDay = useSetting('goal_by_day');
  // The text names what the result depends on besides the sessions. When the daily goal goes from
  // 2 to 3 hours, the text differs, so statistics for the old goal aren't taken for the new one.
  // The week's first day belongs in it too, although it isn't passed to the reader.
  const { data, status, retry } = useSessionQuery(
    `the achievements at ${goalHours} ${goalByDay} ${weekStartsOn()}`,
    () => readAchievementStats(goalLookup(goalHours, goalByDay)),
  );
  // Checked before the status, so statistics that are already there stay on screen even if the
  // status is failed.
  if (data) return <Achievements stats={data} />;
  return status === 'failed' ? <ReadFailedNotice onRetry={retry} /> : <AchievementSkeleton />;
}

/**
 * A component of its own, so that its hooks run only with loaded statistics. Level-ups are thus
 * never measured against a level from missing data.
 */
function Achievements({ stats }: { stats: AchievementStats }) {
  const { t } = useTranslation();
  const padding = useContentPadding();
  // One value for all sheets, so two can't be open at once. Undefined means none, a medal is an
  // object, and the other choices are strings.
  const [sheet, setSheet] = useState<Sheet>();
  const standing = computeLevel(stats);
  // Comes from the timer's store and not from the statistics, so a change of streak scores the
  // achievements again without another read.
  const streak = useStudyTimer((state) => state.streak);
  const scored = scoreAchievements(stats, streak);
  const collections = summariseCollections(scored);
  const next = nextUp(scored);
  // The tab stays mounted behind the others, so its confetti waits until the student opens it.
  const levelUps = useLevelUps(useIsFocused() ? standing.level : undefined, sheet !== undefined);
  // Looks the list up on each render, so an open sheet follows new scores. For levels, history or
  // no sheet, no collection is expected to match, and the collection sheet stays closed.
  const list =
    typeof sheet === 'object' ? medalGroup(scored, sheet) : collections.find(({ id }) => id === sheet);
  const close = () => setSheet(undefined);

  // Row 1 takes the collections at positions 2 and 3 and enters 80 ms after row 0. Three rows have
  // room for six collections, so a seventh would need another entry in ROWS. The number of
  // level-ups is the key of the confetti, so that a further one mounts a new burst.
  return (
    <View style={styles.fill}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[padding, styles.column]}>
        <LevelCard
          standing={standing}
          scored={scored}
          onShowLevels={() => setSheet('levels')}
          onSelectMedal={setSheet}
          onShowHistory={() => setSheet('history')}
        />
        <View>
          <Disclosure label={t('achievements.screen.totalsAndNextUp')} icon="chart-box-outline">
            <View style={styles.folded}>
              <TotalsGrid stats={stats} />
              {next && (
                <View style={styles.section}>
                  <SectionHeader title={t('achievements.screen.nextUp')} />
                  <NextUpCard item={next} />
                </View>
              )}
            </View>
          </Disclosure>
          <SectionHeader title={t('achievements.screen.collections')} />
          <View style={[styles.column, styles.collections]}>
            {ROWS.map((row) => (
              <Animated.View key={row} entering={FadeInDown.duration(320).delay(row * 80)} style={styles.row}>
                {collections.slice(2 * row, 2 * row + 2).map((collection) => (
                  <CollectionCard
                    key={collection.id}
                    collection={collection}
                    onPress={() => setSheet(collection.id)}
                  />
                ))}
              </Animated.View>
            ))}
          </View>
        </View>
        <Text variant="caption" color="textTertiary" style={styles.footnote}>
          {t('achievements.screen.levelCostFootnote')}
        </Text>
      </ScrollView>
      {list && <CollectionSheet collection={list} onClose={close} />}
      {sheet === 'levels' && <LevelsSheet standing={standing} onClose={close} />}
      {sheet === 'history' && <HistorySheet scored={scored} totalXp={standing.totalXp} onClose={close} />}
      {levelUps > 0 && <ConfettiBurst key={levelUps} accent="accent" />}
    </View>
  );
}

/**
 * Uses the same padding, gaps and ROWS as the loaded screen, so that the content moves little when
 * it replaces the placeholders. Keep the two in step when the layout changes.
 */
function AchievementSkeleton() {
  const padding = useContentPadding();
  return (
    <FadeInView duration={200} style={[padding, styles.column]}>
      <Skeleton height={232} radius={radius.card} />
      <Skeleton height={44} />
      <Skeleton width="35%" />
      {ROWS.map((row) => (
        <View key={row} style={styles.row}>
          <Skeleton width="auto" height={128} radius={radius.card} style={styles.fill} />
          <Skeleton width="auto" height={128} radius={radius.card} style={styles.fill} />
        </View>
      ))}
    </FadeInView>
  );
}

/**
 * fill serves two purposes: it stretches the screen's root, and it makes the two placeholders in a
 * skeleton row share the width equally.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { gap: space.md },
  row: { flexDirection: 'row', gap: space.md },
  folded: { gap: layout.groupGap, paddingBottom: layout.groupGap },
  section: { gap: layout.headerGap },
  collections: { marginTop: layout.headerGap },
  footnote: { marginTop: space.xs, textAlign: 'center' },
});
