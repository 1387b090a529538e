/*
 * Lists the period's subjects with their time, share and trend, and adds a notice about neglected
 * ones. `computeSubjectDeepDive` produces both lists from the rows of the two periods, the last
 * study dates and the subjects in the settings. `useSubjectLook` then gives each name the label
 * and colour to show. The two lists are independent, so the notice can appear below the text for
 * an empty period.
 */
import { StyleSheet, View } from 'react-native';
import { secondsLabel } from '@/charts/kit/labels';
import { Dot, type SubjectLook } from '@/charts/kit/subjects';
import { withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { useSetting } from '@/timer/useSetting';
import { Icon, Text } from '@/ui';
import {
  computeSubjectDeepDive,
  lastStudiedBySubject,
  NEGLECT_DAYS,
  type SubjectDeepDive,
  type SubjectDeepDiveRow,
} from '@/utils/activity';
import { roundTo } from '@/utils/format';
import { isUsableSession } from '@/utils/rows';
import { Caption, StatsCard } from '../frame/StatsCard';
import type { Rows } from '../sums';
import { useSubjectLook } from '../useSubjectLook';
import { type Comparison, changePct, trendOfChange } from './comparison';
import { TrendIcon } from './DeltaChip';

/** Shows the period's time by subject, and which subjects haven't been studied for a while. */
export function SubjectsCard({ comparison, all }: { comparison: Comparison; all: Rows }) {
  const { t } = useTranslation();
  const lookOf = useSubjectLook();
  const subjects = useSetting('subjects');
  // This uses the whole history, not just the period's rows. Otherwise a subject last studied
  // before the period would have no date from which to count the days.
  const lastStudied = lastStudiedBySubject(all.filter(isUsableSession));
  const { rows, neglected } = computeSubjectDeepDive(
    comparison.rows,
    comparison.previousRows,
    lastStudied,
    subjects,
  );
  return (
    <StatsCard title={t('stats.advanced.subjectsTitle')} hint={t('stats.advanced.subjectsHint')}>
      <View style={styles.list}>
        {rows.length === 0 && (
          <Text variant="meta" color="textSecondary" style={styles.empty}>
            {t('stats.advanced.subjectsEmpty')}
          </Text>
        )}
        {rows.map((row) => (
          <SubjectBlock key={row.name} {...row} {...lookOf(row.name)} />
        ))}
        {neglected.length > 0 && <GoingStale neglected={neglected} />}
      </View>
    </StatsCard>
  );
}

/**
 * Draws one subject: its name and time, a bar for its share and a caption. The row's figures and
 * the look arrive as one set of props, with the look spread last, so its fields win if a name
 * occurs in both.
 */
function SubjectBlock(props: SubjectDeepDiveRow & SubjectLook) {
  const { label, color, seconds, prevSeconds, sharePct, sessionCount, avgSeconds } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Null means that no change can be given, and the trend icon is then left out. The caption and
  // bar don't depend on it.
  const change = changePct(seconds, prevSeconds);
  return (
    <View accessible style={styles.block}>
      <View style={styles.line}>
        <Dot color={color} size={10} />
        <Text variant="bodySmStrong" numberOfLines={1} style={styles.name}>
          {label}
        </Text>
        <Text variant="buttonSm">{secondsLabel(seconds)}</Text>
        {change !== null && <TrendIcon trend={trendOfChange(change)} />}
      </View>
      <View style={[styles.bar, { backgroundColor: colors.surfaceAlt }]}>
        <View style={[styles.bar, { width: `${Math.max(2, sharePct)}%`, backgroundColor: color }]} />
      </View>
      <Caption>
        {t('stats.advanced.subjectRow', {
          count: sessionCount,
          pct: roundTo(sharePct),
          avg: secondsLabel(avgSeconds),
        })}
      </Caption>
    </View>
  );
}

/**
 * Names at most the first three subjects in the order given, so with five neglected ones the last
 * two aren't mentioned. The list is joined into one string because the translated sentence takes
 * it as a single value.
 */
function GoingStale({ neglected }: Pick<SubjectDeepDive, 'neglected'>) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const lookOf = useSubjectLook();
  const subjects = neglected
    .slice(0, 3)
    .map(({ name, days }) => t('stats.advanced.staleSubject', { name: lookOf(name).label, days }))
    .join(' · ');
  // Built during render because the colours come from the current theme, unlike the fixed styles
  // below.
  const look = { backgroundColor: colors.warningTint, borderColor: withAlpha(colors.warning, 0.35) };
  return (
    <View accessible style={[styles.notice, look]}>
      <View style={styles.line}>
        <Icon name="clock-alert-outline" size={16} color="warning" />
        <Text variant="buttonSm">{t('stats.advanced.staleTitle')}</Text>
      </View>
      <Caption>{t('stats.advanced.staleBody', { subjects, days: NEGLECT_DAYS })}</Caption>
    </View>
  );
}

/**
 * `bar` styles both the track and the fill inside it, so their height and rounding match. The
 * fill's width is at least 2%, which keeps a share of 0.4% visible.
 */
const styles = StyleSheet.create({
  list: { gap: space.lg },
  empty: { paddingVertical: space.lg, textAlign: 'center' },
  block: { gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  name: { flex: 1 },
  bar: { height: 6, borderRadius: 3 },
  notice: { gap: space.xs, padding: space.md, borderRadius: radius.md, borderWidth: stroke.thin },
});
