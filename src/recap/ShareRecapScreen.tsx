import { useLocalSearchParams } from 'expo-router';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents, track } from '@/core/analytics';
import { useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import { useTheme } from '@/core/theme';
import { layout, space, stroke } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { shareFile } from '@/platform/shareFile';
import { Button, ReadFailedNotice, Skeleton, showAlert, Text } from '@/ui';
import { firstSessionDate } from './recaps';
import { firstParam, selectionFrom } from './selection';
import { cardFigures } from './share/cardFigures';
import { PeriodChooser } from './share/PeriodChooser';
import { SHARE_CARD_HEIGHT, SHARE_CARD_WIDTH, ShareCard } from './share/ShareCard';
import { captureShareCard, ShareCardExport } from './share/ShareCardExport';
import { ThemeSwatches } from './share/ThemeSwatches';
import { useShareTheme } from './share/useShareTheme';
import { useStudyRecord } from './useStudyRecord';

const UNREAD = { sessions: [], level: null, goal: 0 };

/**
 * Turns a week, month or year into a picture, and shares it with another app. If the screen is opened again
 * with other parameters, it changes to their period.
 */
export function ShareRecapScreen() {
  const params = useLocalSearchParams();
  return <ShareRecap key={JSON.stringify(params)} params={params} />;
}

function ShareRecap({ params }: { params: ReturnType<typeof useLocalSearchParams> }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { paddingHorizontal } = useContentPadding();
  const [selection, setSelection] = useState(() => selectionFrom(params));
  const { themes, theme, pickTheme } = useShareTheme();
  const record = useStudyRecord();
  const [isBusy, setBusy] = useState(false);
  const copy = useRef<View>(null);

  const { sessions, level, goal } = record.data ?? UNREAD;
  const firstDay = firstSessionDate(sessions);
  const figures = cardFigures(sessions, selection, goal);
  const card = { ...figures, theme, level: level ?? 1 };

  async function sharePicture(view: View) {
    const uri = await captureShareCard(view);
    const { period, week } = selection;
    track(AnalyticsEvents.shareTapped, {
      source: firstParam(params.source) ?? 'stats_recap',
      period,
      ...(period === 'week' && { week_offset: week }),
      theme: theme.id,
    });
    const file = { uri, name: `marlevo-${period}.png`, mimeType: 'image/png' };
    if (await shareFile(file, t('wrapped.share.recapDialogTitle'))) return;
    showAlert({ title: t('wrapped.share.unavailableTitle'), message: t('wrapped.share.unavailableBody') });
  }

  async function handleShare() {
    if (!copy.current) return;
    setBusy(true);
    await sharePicture(copy.current).catch((error) => {
      logger.error('[share] failed to share the recap:', error);
      showAlert({ title: t('wrapped.share.failedTitle'), message: t('wrapped.share.recapFailedBody') });
    });
    setBusy(false);
  }

  if (!record.data && record.status === 'failed') return <ReadFailedNotice onRetry={record.retry} />;
  return (
    <View style={styles.screen}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <PeriodChooser
          selection={selection}
          label={figures.periodLabel}
          firstDay={firstDay}
          onChange={setSelection}
        />
        {record.data ? (
          <ShareCard data={card} />
        ) : (
          <Skeleton width={SHARE_CARD_WIDTH} height={SHARE_CARD_HEIGHT} />
        )}
        <Text variant="caption" color="textSecondary" style={styles.caption}>
          {t('wrapped.share.cardColor')}
        </Text>
        <ThemeSwatches themes={themes} shown={theme} onPick={pickTheme} />
      </ScrollView>
      <View
        style={[
          styles.bar,
          { paddingHorizontal, paddingBottom: space.md + bottom, borderColor: colors.divider },
        ]}
      >
        <Button
          full
          icon="share-variant"
          label={t('wrapped.share.share')}
          accessibilityLabel={isBusy ? t('wrapped.share.preparing') : undefined}
          disabled={!record.data}
          loading={isBusy}
          onPress={handleShare}
        />
      </View>
      {record.data && <ShareCardExport ref={copy} data={card} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  content: { alignItems: 'center', paddingTop: layout.headerGap, paddingBottom: space.xxl },
  caption: { marginTop: space.xl, marginBottom: space.sm },
  bar: { paddingTop: space.md, borderTopWidth: stroke.hairline },
});
