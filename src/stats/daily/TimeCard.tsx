/*
 * Shows the chosen day's total as a large figure, with the number of sessions, the longest one and
 * the pomodoros below it. All values come ready from the daily figures, and only their units and
 * wording are settled here. On a day without sessions just the caption and a zero total remain.
 */
import { StyleSheet, View } from 'react-native';
import { secondsLabel } from '@/charts/kit/labels';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { SECOND_MS } from '@/core/time';
import { chip, space } from '@/core/tokens';
import { Card, Icon, Text } from '@/ui';
import { formatDuration } from '@/utils/format';
import type { DailyFigures } from './dailyFigures';

/** The day's total, to the second. */
export function TimeCard({ caption, figures }: { caption: string; figures: DailyFigures }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Both times are in seconds. The total is multiplied by SECOND_MS because formatDuration takes
  // milliseconds, while secondsLabel takes the seconds as they are.
  const { totalSeconds, sessionCount, longestSeconds, pomodoros } = figures;
  return (
    <Card style={styles.card}>
      <Text variant="micro" color="textSecondary">
        {caption}
      </Text>
      <Text variant="statLg" color="primary" style={styles.time}>
        {formatDuration(totalSeconds * SECOND_MS).display}
      </Text>
      {sessionCount > 0 && (
        <View style={[styles.chip, { backgroundColor: colors.surfaceAlt, borderColor: colors.border }]}>
          <Icon name="timer-outline" size={16} color="primary" />
          <Text variant="metaStrong" style={styles.sessions}>
            {t('stats.daily.sessionsLongest', { count: sessionCount, longest: secondsLabel(longestSeconds) })}
          </Text>
        </View>
      )}
      {pomodoros > 0 && (
        <Text variant="metaStrong" color="textSecondary">
          {t('stats.pomodoros', { count: pomodoros })}
        </Text>
      )}
    </Card>
  );
}

/**
 * The chip may be as wide as the card and its text may shrink, so a long translation wraps inside
 * it and does not run over the edge.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: space.md, paddingVertical: space.xl },
  time: { fontVariant: ['tabular-nums'] },
  chip: { ...chip.action, flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  sessions: { flexShrink: 1 },
});
