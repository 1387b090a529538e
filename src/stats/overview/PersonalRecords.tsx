/*
 * Lays out four record tiles in two rows: best day and best week, then longest and average
 * session. Three of the records arrive ready-made, as a time with a caption or as null, while the
 * average is first brought into that same shape. So one tile component can draw all four and
 * handles the empty case in a single place. The second row has a delay of 60 on its entrance, so
 * it follows the first.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { NONE, secondsLabel } from '@/charts/kit/labels';
import { entrance } from '@/charts/kit/motion';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { FitText } from '@/ui';
import { StatsCard } from '../frame/StatsCard';
import type { StatsRecords, TimedRecord } from './overview';

export function PersonalRecords({ records }: { records: StatsRecords }) {
  const { t } = useTranslation();
  const { seconds, count } = records.avgSession;
  // A count of 0 becomes null, so the tile shows its empty text and not an average of 0 seconds.
  // Sessions of 600, 1200 and 1800 seconds give 1200 seconds and a caption for 3 sessions.
  const average = count > 0 ? { seconds, when: t('stats.records.sessions', { count }) } : null;
  return (
    <StatsCard title={t('stats.records.title')}>
      <View style={styles.rows}>
        <Animated.View style={[styles.row, entrance(320, { from: 16 })]}>
          <Tile label={t('stats.records.bestDay')} record={records.bestDay} />
          <Tile label={t('stats.records.bestWeek')} record={records.bestWeek} />
        </Animated.View>
        <Animated.View style={[styles.row, entrance(320, { from: 16, delay: 60 })]}>
          <Tile label={t('stats.records.longestSession')} record={records.longestSession} />
          <Tile label={t('stats.records.avgSession')} record={average} />
        </Animated.View>
      </View>
    </StatsCard>
  );
}

/**
 * `accessible` makes a screen reader treat the three texts as one element. A null record gives
 * `NONE` in the muted colour and the no-sessions caption.
 */
function Tile({ label, record }: { label: string; record: TimedRecord | null }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <View
      accessible
      style={[styles.tile, { backgroundColor: colors.surfaceAlt, borderColor: colors.border }]}
    >
      <FitText variant="statSm" color={record ? 'text' : 'textSecondary'} minScale={0.75}>
        {record ? secondsLabel(record.seconds) : NONE}
      </FitText>
      <FitText variant="micro" color="textSecondary" minScale={0.75}>
        {label}
      </FitText>
      <FitText variant="caption" color="textSecondary" numberOfLines={3} minScale={0.75} style={styles.when}>
        {record?.when ?? t('stats.records.noSessions')}
      </FitText>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: space.md },
  row: { flexDirection: 'row', gap: space.md },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: space.xs,
    paddingVertical: space.lg,
    paddingHorizontal: space.sm,
    borderRadius: radius.md,
    borderWidth: stroke.thin,
  },
  when: { opacity: 0.85, textAlign: 'center' },
});
