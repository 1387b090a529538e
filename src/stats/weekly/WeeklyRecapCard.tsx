/*
 * Builds a short text about one week from translated sentences, each cut into pieces so that
 * single words can be coloured. The sentences on the best day, the streak and the rank are added
 * only when there is something to say. The button passes the week's offset on to the share screen.
 */
import { router } from 'expo-router';
import { StyleSheet } from 'react-native';
import { type TextPiece, useTranslation } from '@/core/i18n';
import { font, space, typeface } from '@/core/tokens';
import { Button, Text } from '@/ui';
import { formatFixed, formatMultiplier, getWeekdayNames } from '@/utils/format';
import { StatsCard } from '../frame/StatsCard';
import type { StatsOverview } from '../overview/overview';
import { type WeeklyFigures, weekRank } from './weeklyFigures';

interface WeeklyRecapCardProps {
  figures: WeeklyFigures;
  overview: StatsOverview;
  weekOffset: number;
}

/** A few sentences about a week with study, and a button that opens the week's share card. */
export function WeeklyRecapCard({ figures, overview, weekOffset }: WeeklyRecapCardProps) {
  const { t, richText } = useTranslation();
  const { prevWeekMult } = figures;
  const hours = formatFixed(figures.hours, 1);
  // An index without a weekday name gives undefined, and the sentence on the best day is then left
  // out.
  const day = getWeekdayNames('long')[figures.bestDayIdx];
  const count = overview.currentStreak;
  const percent = weekRank(figures.totalSeconds, overview.weekTotalsSeconds);
  // A multiplier of exactly 1 counts as success, so 1.0 and 1.2 get that colour and 0.8 gets
  // danger. Null becomes 0 here, but the comparison with last week isn't shown in that case.
  const trend = (prevWeekMult ?? 0) >= 1 ? 'success' : 'danger';

  // Pieces without a tag keep the look of the surrounding text. The tag `trend` takes the trend
  // colour, and other tags take `bold`. The index can serve as key because the pieces hold no
  // state.
  const sentence = (pieces: TextPiece[], bold = 'text') =>
    pieces.map(({ tag, text }, index) => (
      <Text
        key={index}
        color={tag && (tag === 'trend' ? trend : bold)}
        style={tag !== undefined && styles.marked}
      >
        {text}
      </Text>
    ));

  // The space at the start of each optional fragment separates it from the sentence before, so a
  // sentence left out leaves no double gap.
  return (
    <StatsCard title={t('stats.recap.title')}>
      <Text variant="bodySm">
        {sentence(
          prevWeekMult !== null && figures.hours > 0
            ? richText('stats.recap.studiedVsLast', { hours, mult: formatMultiplier(prevWeekMult) })
            : richText('stats.recap.studied', { hours }),
        )}
        {day && <> {sentence(richText('stats.recap.bestDay', { day }))}</>}
        {count > 0 && <> {sentence(richText('stats.recap.streak', { count }))}</>}
        {percent !== null && <> {sentence(richText('stats.recap.topPercent', { percent }), 'primary')}</>}
      </Text>
      <Button
        full
        icon="share-variant"
        label={t('stats.recap.share')}
        onPress={() => router.navigate(`/share?period=week&week=${weekOffset}&source=stats_recap`)}
        style={styles.share}
      />
    </StatsCard>
  );
}

const styles = StyleSheet.create({
  marked: typeface(font.semibold),
  share: { marginTop: space.lg },
});
