/*
 * Draws already scored achievements as a list of rows with dividers, ready to be placed inside a
 * sheet. A row takes its colours from the medal of the item's level and from whether the item is
 * earned, and ends in a status line with three forms: earned, not yet, or a progress bar. Nothing
 * here keeps state, filters or sorts, so the order of the rows is the order of the array that the
 * caller passes.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { ensureContrast, withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { Divider, Icon, Text } from '@/ui';
import { groupDigits } from '@/utils/format';
import { ProgressBar } from '../ProgressBar';
import { medalFor, medalName } from '../rules/collections';
import { progressLabel } from '../rules/labels';
import type { ScoredAchievement } from '../rules/scoring';

/**
 * Returns an array of keyed fragments without a wrapper, so the rows become direct children of
 * whatever holds them. The divider goes before each row but the first: three items get two
 * dividers, and an empty list renders nothing.
 */
export const AchievementRows = ({
  items,
  hideMedal,
}: {
  items: readonly ScoredAchievement[];
  hideMedal?: boolean;
}) =>
  items.map((item, index) => (
    <Fragment key={item.id}>
      {index > 0 && <Divider inset="full" />}
      <AchievementRow item={item} hideMedal={hideMedal} />
    </Fragment>
  ));

function AchievementRow({ item, hideMedal }: { item: ScoredAchievement; hideMedal?: boolean }) {
  const { colors } = useTheme();
  const medal = medalFor(item.level);
  // The icon and the outlines use this adjusted colour, because they must stand out from the card.
  // The fills keep the medal's own colour.
  const ink = ensureContrast(medal.color, colors.card, 3);
  const well = item.earned
    ? {
        backgroundColor: withAlpha(medal.color, 0.18),
        borderWidth: stroke.thin,
        borderColor: withAlpha(ink, 0.45),
      }
    : { backgroundColor: colors.surfaceAlt };
  return (
    <View accessible style={styles.row}>
      <View style={[styles.well, well]}>
        <Icon name={item.icon} size={22} color={item.earned ? ink : 'textTertiary'} />
      </View>
      <View style={[styles.texts, item.binary && !item.earned && styles.waiting]}>
        <View style={styles.heading}>
          <Text variant="bodySmStrong" style={styles.shrink}>
            {item.title}
          </Text>
          {!hideMedal && (
            <View style={styles.tag}>
              <View style={[styles.dot, { backgroundColor: medal.color, borderColor: ink }]} />
              <Text variant="micro" color="textSecondary">
                {medalName(medal)}
              </Text>
            </View>
          )}
        </View>
        <Text variant="meta" color="textSecondary" style={styles.description}>
          {item.description}
        </Text>
        <Status item={item} />
      </View>
    </View>
  );
}

/**
 * The order of the checks matters. An earned `binary` item must read as earned, so `earned` comes
 * first, and only an unearned item that has steps gets as far as the bar.
 */
function Status({ item }: { item: ScoredAchievement }) {
  const { t } = useTranslation();
  const xp = groupDigits(item.xp);
  if (item.earned) return <Text variant="metaStrong">{t('achievements.row.earned', { xp })}</Text>;
  if (item.binary) {
    return (
      <Text variant="meta" color="textTertiary">
        {t('achievements.row.notYet', { xp })}
      </Text>
    );
  }
  // `scoreAchievements` has already limited `progress` to 0 to 1, so it goes to the bar as it is:
  // 3 of 12 fills a quarter.
  return (
    <View style={styles.progress}>
      <ProgressBar progress={item.progress} height={6} duration={520} onElevated />
      <View style={styles.line}>
        <Text variant="meta" color="textSecondary" style={styles.texts}>
          {progressLabel(item)}
        </Text>
        <Text variant="metaStrong" color="accent">
          {t('achievements.row.xpGain', { xp })}
        </Text>
      </View>
    </View>
  );
}

/**
 * `texts` serves both the column beside the icon and the progress label, so a change to it affects
 * both.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.md, paddingVertical: space.md },
  well: { width: 44, height: 44, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  waiting: { opacity: 0.85 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  // The medal goes below a long title.
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.sm },
  shrink: { flexShrink: 1 },
  tag: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  dot: { width: 8, height: 8, borderRadius: radius.pill, borderWidth: stroke.thin },
  description: { marginTop: 2, marginBottom: space.sm },
  progress: { gap: space.xs },
});
