/*
 * Shows the whole ladder of levels in a bottom sheet, one row for each entry of `LEVELS`. The
 * position in that array gives the level number, so its order defines the ladder. All rows receive
 * the same `standing`, and each one works out from it whether its level is passed, current or
 * still ahead, which decides its colours and the text under its threshold.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { AppBottomSheet, FitText, Icon, Text } from '@/ui';
import { groupDigits } from '@/utils/format';
import { LEVELS, type LevelProgress, levelText, MAX_LEVEL, xpForLevel } from '../rules/levels';

/** Lists all levels with the XP that they need, and marks the user's level. */
export function LevelsSheet({ standing, onClose }: { standing: LevelProgress; onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <AppBottomSheet
      visible
      title={t('achievements.levelsSheet.title')}
      subtitle={t('achievements.levelsSheet.subtitle', { count: MAX_LEVEL })}
      onClose={onClose}
    >
      <Text variant="bodySm" color="textSecondary" style={styles.intro}>
        {t('achievements.levelsSheet.intro')}
      </Text>
      {LEVELS.map((id, index) => (
        <LevelRow key={id} level={index + 1} standing={standing} {...levelText(id)} />
      ))}
    </AppBottomSheet>
  );
}

interface LevelRowProps {
  level: number;
  title: string;
  meaning: string;
  /**
   * The user's place on the ladder, not the row's: `level` is compared with the row's own, and
   * `totalXp` is subtracted from the row's threshold.
   */
  standing: LevelProgress;
}

/**
 * With the user on level 4, rows 1 to 3 show a check, row 4 the marker for the user, and row 5 the
 * XP still to earn. If row 5 needed 500 XP and the user had 420, it would show 80.
 */
function LevelRow({ level, title, meaning, standing }: LevelRowProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const isReached = standing.level >= level;
  // The current level also counts as reached, so the JSX has to test `isCurrent` first. Otherwise
  // the user's own row would show the check.
  const isCurrent = standing.level === level;
  // Level 1 shows a start text in place of this number.
  const threshold = xpForLevel(level);
  const ink = isReached ? 'text' : 'textSecondary';
  return (
    <View
      accessible
      style={[
        styles.row,
        isCurrent && { backgroundColor: colors.accentWash, borderColor: colors.accentBorder },
      ]}
    >
      <View style={[styles.badge, { backgroundColor: isReached ? colors.accentTint : colors.surfaceAlt }]}>
        <Text variant="metaStrong" color={isReached ? 'accent' : 'textTertiary'} allowFontScaling={false}>
          {level}
        </Text>
      </View>
      <View style={styles.texts}>
        <FitText variant="bodySmStrong" color={ink} minScale={0.75}>
          {title}
        </FitText>
        <Text variant="meta" color="textTertiary">
          {meaning}
        </Text>
      </View>
      <View style={styles.cost}>
        <Text variant="metaStrong" color={ink}>
          {level === 1
            ? t('achievements.levelsSheet.start')
            : t('achievements.levelsSheet.xpAmount', { xp: groupDigits(threshold) })}
        </Text>
        {isCurrent ? (
          <Text variant="micro" color="accent">
            {t('achievements.levelsSheet.you')}
          </Text>
        ) : isReached ? (
          <Icon name="check" size={14} color="accent" />
        ) : (
          <Text variant="caption" color="textTertiary">
            {t('achievements.levelsSheet.xpRemaining', { xp: groupDigits(threshold - standing.totalXp) })}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * Every row has a transparent border, so marking the current level changes only colours and does
 * not shift the content by the border's width.
 */
const styles = StyleSheet.create({
  intro: { marginBottom: space.lg },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.sm,
    marginBottom: 2,
    borderRadius: radius.md,
    borderWidth: stroke.thin,
    borderColor: 'transparent',
  },
  badge: { width: 30, height: 30, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 1 },
  cost: { alignItems: 'flex-end', gap: 1 },
});
