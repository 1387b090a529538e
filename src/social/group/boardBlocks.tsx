/*
 * Draws the blocks that go with a group's leaderboard: two cards with figures, and the podium of a
 * public group. The figures come from the loaded board by way of the helpers in entries, and
 * nothing is fetched or stored here. Until there is a board, the cards keep their place and show a
 * dash.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import type { LeaderboardPage } from '@/groups/records';
import { Card, FitText, type GlyphName, Icon, Text } from '@/ui';
import { LiveDot } from '../common/notices';
import { Podium } from '../leaderboard/Podium';
import { timeOf } from '../leaderboard/places';
import { ownPlace, togetherOn } from './entries';

export function GroupStats({ board }: { board?: LeaderboardPage }) {
  const { t } = useTranslation();
  // Undefined while the board is missing, and also when the viewer has no study time or no known
  // rank. Both cases end as the dash in Stat. Otherwise, the object itself fills the translation,
  // for instance with rank 3 and count 12.
  const place = board && ownPlace(board);
  return (
    <View style={styles.stats}>
      <Stat
        icon="account-group-outline"
        label={t('social.group.statTogether')}
        value={board && timeOf(togetherOn(board))}
      />
      <Stat
        icon="trophy-outline"
        label={t('social.group.statYourRank')}
        value={place && t('social.group.rankOf', place)}
      />
    </View>
  );
}

/**
 * The default replaces undefined only. It is set in the parameters so that the spoken label, which
 * joins both texts into one element, contains the dash too.
 */
const Stat = ({ icon, label, value = '–' }: { icon: GlyphName; label: string; value?: string }) => (
  <View accessible role="group" aria-label={`${label}, ${value}`} style={styles.fill}>
    <Card style={styles.stat}>
      <View style={styles.line}>
        <Icon name={icon} size={16} color="accent" />
        <FitText variant="meta" color="textSecondary" minScale={0.75} numberOfLines={2} style={styles.fill}>
          {label}
        </FitText>
      </View>
      <FitText variant="statSm" minScale={0.6} style={styles.value}>
        {value}
      </FitText>
    </Card>
  </View>
);

/** A public group's podium, with the number of members who are studying. */
export function GroupPodium({ studying, ...podium }: ComponentProps<typeof Podium> & { studying: number }) {
  // The badge is positioned absolutely within the top padding, so the podium doesn't move when the
  // number of studying members changes to or from 0.
  const { t } = useTranslation();
  return (
    <View style={styles.podium}>
      {studying > 0 && (
        <View style={[styles.line, styles.badge]}>
          <LiveDot />
          <Text variant="metaStrong" color="success">
            {t('social.groups.studyingNow', { count: studying })}
          </Text>
        </View>
      )}
      <Podium {...podium} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  stats: { flexDirection: 'row', gap: space.md },
  stat: { flexGrow: 1, gap: space.sm },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs + 2 },
  value: { fontVariant: ['tabular-nums'] },
  podium: { paddingTop: space.xxxl, paddingHorizontal: space.xs },
  badge: { position: 'absolute', top: space.sm, end: space.sm },
});
