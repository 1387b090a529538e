/*
 * Shows where the user stands: the level in a ring, the total XP, the XP still missing, and how
 * many achievements are earned for each medal. The level figures come from `standing` and the
 * medal counts from `scored`, so both props must be computed from the same stats to agree. The
 * card keeps no state: presses go to the parent through callbacks, and a medal's callback passes
 * the medal itself.
 */
import { StyleSheet, View } from 'react-native';
import { ensureContrast, withAlpha } from '@/core/color';
import { dirIcon } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke, useText } from '@/core/tokens';
import { Button, Card, CountUp, Divider, FitText, Icon, Text, Touchable } from '@/ui';
import { groupDigits } from '@/utils/format';
import { type Medal, medalName, medalTally } from '../rules/collections';
import { type LevelProgress, levelTitle, nextLevel } from '../rules/levels';
import type { ScoredAchievement } from '../rules/scoring';
import { LevelRing } from './LevelRing';

interface LevelCardProps {
  standing: LevelProgress;
  scored: readonly ScoredAchievement[];
  onShowLevels: () => void;
  /**
   * Receives an element of `MEDAL_ORDER` itself. Pass it on uncopied, because the medal filters
   * compare by identity.
   */
  onSelectMedal: (medal: Medal) => void;
  onShowHistory: () => void;
}

export function LevelCard({ standing, scored, onShowLevels, onSelectMedal, onShowHistory }: LevelCardProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const text = useText();
  const { level, totalXp } = standing;
  // Undefined at the top level. The ring is then drawn full, and the text says that the top is
  // reached instead of naming a next level.
  const next = nextLevel(standing);
  // Has one entry per medal, even for a count of 0, in the order of `MEDAL_ORDER`. The card cuts
  // it after the second entry, so the four medals fill two rows of two; a fifth would make the
  // second row longer.
  const tally = medalTally(scored);
  // Adding up the medals counts no achievement twice, because `medalFor` gives each exactly one
  // medal. Counts of 2, 0, 0 and 0 among 104 achievements read as 2 of 104.
  const earned = tally.reduce((sum, { count }) => sum + count, 0);
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <LevelRing level={level} progress={next?.progress ?? 1} />
        <View style={styles.texts}>
          <FitText variant="sectionTitle" minScale={0.6} style={styles.title}>
            {levelTitle(level)}
          </FitText>
          <CountUp
            value={totalXp}
            suffix={t('achievements.levelCard.xpSuffix')}
            style={[text.statSm, { color: colors.accent }]}
          />
          <Text variant="meta" color={next ? 'textSecondary' : 'accent'}>
            {next
              ? t('achievements.levelCard.xpToLevel', { xp: groupDigits(next.xpToGo), level: level + 1 })
              : t('achievements.levelCard.topLevel')}
          </Text>
        </View>
      </View>
      <Touchable
        aria-label={t('achievements.levelCard.aboutLevels')}
        hitSlop={12}
        onPress={onShowLevels}
        style={styles.info}
      >
        <Icon name="information-outline" size={20} color="textSecondary" />
      </Touchable>
      <Divider inset="full" spacing={space.sm} />
      {[tally.slice(0, 2), tally.slice(2)].map((pair, row) => (
        <View key={row} style={styles.row}>
          {pair.map(({ medal, count }) => (
            <MedalButton key={medal.id} medal={medal} count={count} onPress={() => onSelectMedal(medal)} />
          ))}
        </View>
      ))}
      <View style={styles.row}>
        <Text variant="meta" color="textSecondary" numberOfLines={1} style={styles.fill}>
          {t('achievements.levelCard.earnedOfTotal', { earned, total: scored.length })}
        </Text>
        <Button
          variant="ghost"
          size="sm"
          label={t('achievements.levelCard.xpHistory')}
          iconRight={dirIcon('chevron-right')}
          onPress={onShowHistory}
          style={styles.history}
        />
      </View>
    </Card>
  );
}

function MedalButton({ medal, count, onPress }: { medal: Medal; count: number; onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Asks for a contrast of 3 against the button's own background, so a pale medal such as silver
  // can still have a visible edge on a light theme.
  const edge = ensureContrast(medal.color, colors.surfaceAlt, 3);
  const isHeld = count > 0;
  // A medal without achievements keeps its hue but is faded, to 0.25 for the fill and 0.3 for the
  // edge. Its button still works, so the user can open the list and see what there is to earn.
  const dot = isHeld
    ? { backgroundColor: medal.color, borderColor: edge }
    : { backgroundColor: withAlpha(medal.color, 0.25), borderColor: withAlpha(edge, 0.3) };
  return (
    <Touchable
      aria-label={t('achievements.levelCard.medalA11y', { count, medal: medalName(medal) })}
      onPress={onPress}
      style={[styles.row, styles.medal, { backgroundColor: colors.surfaceAlt }]}
    >
      <View style={[styles.dot, dot]} />
      <FitText
        variant="metaStrong"
        color={isHeld ? 'textSecondary' : 'textTertiary'}
        minScale={0.8}
        style={styles.fill}
      >
        {medalName(medal)}
      </FitText>
      <Text variant="bodyStrong" color={isHeld ? 'text' : 'textTertiary'}>
        {count}
      </Text>
    </Touchable>
  );
}

/**
 * `info` is positioned absolutely and takes no space in the layout, so `title` needs its end
 * margin to keep a long level name from running under it. The negative margin of `history` cancels
 * the button's padding, which brings its content flush with the card's edge.
 */
const styles = StyleSheet.create({
  card: { gap: space.sm, paddingBottom: space.sm },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.lg },
  texts: { flex: 1, gap: space.xs },
  title: { marginEnd: space.xxl },
  info: { position: 'absolute', top: space.md, end: space.md, borderRadius: radius.pill },
  medal: { flex: 1, minHeight: 44, paddingHorizontal: space.md, borderRadius: radius.md },
  dot: { width: 12, height: 12, borderRadius: radius.pill, borderWidth: stroke.thin },
  history: { paddingHorizontal: space.sm, marginEnd: -space.sm },
});
