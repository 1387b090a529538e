/*
 * Renders a fixed set of sample rows as a leaderboard card with a group header. Nothing is sorted
 * or ranked here: the place and the medal come from a row's position, so the sample data must
 * already run from the longest time to the shortest. The number of people studying is counted from
 * the same rows, so the header agrees with the dots on the avatars. Sizes of tiles, avatars and
 * emojis follow from the row height.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { SECOND_MS } from '@/core/time';
import { radius, space, stroke } from '@/core/tokens';
import { square } from '@/faces/shapes/layout';
import { MEDAL_COLORS, STREAK_COLOR } from '@/groups/medals';
import { Icon, Text, useLoop, useReduceMotion } from '@/ui';
import { formatDurationShort } from '@/utils/format';

/** The row without a handle is the user's. */
const SAMPLE_BOARD = [
  { handle: '@kasp', avatar: '🦊', seconds: 88_200, streak: 12, studying: true },
  { handle: '@ozra', avatar: '🐼', seconds: 76_200, streak: 8, studying: false },
  { handle: undefined, avatar: '🦉', seconds: 67_500, streak: 5, studying: true },
  { handle: '@dravi', avatar: '🐯', seconds: 55_200, streak: 3, studying: true },
];

/**
 * Alternating the direction makes the dot fade back the way it came, so a full breath takes 3200
 * ms. Without it the opacity would jump from 0.45 to 1 at each repeat.
 */
const BREATH = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.45 } },
  animationDuration: 1600,
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

/** A group's weekly leaderboard, as a picture. */
export function SampleBoard({ accent, rowHeight }: { accent: string; rowHeight: number }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // A row height of 60 gives an avatar of 38 with a dot of 12. The dot never gets smaller than 10,
  // so it stays visible in low rows.
  const avatarSize = Math.round(0.64 * rowHeight);
  // The card is one image with one label for screen readers, which therefore don't step through
  // the invented names and times.
  return (
    <View
      accessible
      role="img"
      aria-label={t('onboarding.groups.sceneA11y')}
      style={[styles.card, { backgroundColor: colors.card, borderColor: colors.border }]}
    >
      <View style={styles.header}>
        <View style={[styles.tile, square(rowHeight), { backgroundColor: colors.accentWash }]}>
          <Emoji size={0.5 * rowHeight} emoji="📚" />
        </View>
        <View style={styles.titles}>
          <View style={styles.shrink}>
            <Text variant="bodyStrong" numberOfLines={1}>
              {t('onboarding.groups.sampleGroup')}
            </Text>
            <View style={styles.presence}>
              <Dot style={square(8)} />
              <Text variant="meta" color="success" style={styles.shrink}>
                {t('social.groups.studyingNow', { count: SAMPLE_BOARD.filter((row) => row.studying).length })}
              </Text>
            </View>
          </View>
          <View style={[styles.period, { backgroundColor: colors.surfaceAlt }]}>
            <Text variant="metaStrong" color="textSecondary" numberOfLines={1}>
              {t('social.group.week')}
            </Text>
          </View>
        </View>
      </View>
      <View style={[styles.divider, { backgroundColor: colors.border }]} />
      <View style={styles.rows}>
        {SAMPLE_BOARD.map(({ handle, avatar, seconds, streak, studying }, index) => {
          // Undefined for a row beyond the end of the medal list. Such a row gets no tinted
          // circle, and its number falls back to the tertiary text colour.
          const medal = MEDAL_COLORS[index];
          // A missing handle selects the tinted background, the bold name and the translated word
          // for the user. Before a real handle goes a left-to-right mark, because the @ has no
          // direction of its own and could move to the other end of the name in right-to-left
          // text. The avatar is the key, so it must be unique among the rows.
          return (
            <View
              key={avatar}
              style={[
                styles.row,
                { height: rowHeight },
                !handle && { backgroundColor: withAlpha(accent, 0.12) },
              ]}
            >
              <View
                style={[styles.round, styles.place, medal && { backgroundColor: withAlpha(medal, 0.18) }]}
              >
                <Text variant="metaStrong" color={medal ?? 'textTertiary'} allowFontScaling={false}>
                  {index + 1}
                </Text>
              </View>
              <View style={[styles.round, square(avatarSize), { backgroundColor: colors.surfaceAlt }]}>
                <Emoji size={0.55 * avatarSize} emoji={avatar} />
                {studying && (
                  <Dot style={[styles.corner, square(Math.max(10, Math.round(0.32 * avatarSize)))]} />
                )}
              </View>
              <Text variant={handle ? 'body' : 'bodyStrong'} numberOfLines={1} style={styles.name}>
                {handle ? `\u200E${handle}` : t('social.group.you')}
              </Text>
              <View style={styles.streak}>
                <Icon name="fire" size={14} color={STREAK_COLOR} />
                <Text variant="meta" color="textSecondary">
                  {streak}
                </Text>
              </View>
              <View style={styles.time}>
                <Text variant="bodyStrong" style={styles.digits}>
                  {formatDurationShort(seconds * SECOND_MS)}
                </Text>
              </View>
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The line is 1.3 times as high as the font size, since emojis can be clipped in a tight line. A
 * size of 30 gives a line of 39.
 */
const Emoji = ({ size, emoji }: { size: number; emoji: string }) => (
  <Text allowFontScaling={false} style={{ fontSize: Math.round(size), lineHeight: Math.round(1.3 * size) }}>
    {emoji}
  </Text>
);

/** Marks students who are studying now. */
function Dot({ style }: { style: StyleProp<ViewStyle> }) {
  const { colors } = useTheme();
  // With reduced motion the dot stays fully opaque, so it still marks who is studying.
  const reduceMotion = useReduceMotion();
  // The border has the colour of the card, so the dot stands out from the avatar it overlaps.
  const look = { backgroundColor: colors.success, borderColor: colors.card };
  // Only the keyframes depend on the setting. The loop hook runs on each render, as React needs
  // the same hooks in the same order.
  return <Animated.View style={[styles.dot, look, style, useLoop(), !reduceMotion && BREATH]} />;
}

/**
 * The name takes the free width of a row, while the time has a minimum width, aligns to the end
 * and uses digits of equal width. This keeps the right-hand columns lined up from row to row. The
 * corner uses end instead of right, so the dot changes sides in right-to-left layouts.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 380,
    alignSelf: 'center',
    paddingVertical: space.md,
    borderRadius: radius.card,
    borderWidth: stroke.thin,
  },
  // If the name is long, the period wraps to the next line.
  titles: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.xs,
  },
  shrink: { flexShrink: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: space.md, paddingHorizontal: space.lg },
  tile: { borderRadius: radius.md, alignItems: 'center', justifyContent: 'center' },
  name: { flex: 1 },
  presence: { flexDirection: 'row', alignItems: 'center', gap: space.xs, marginTop: 2 },
  period: { paddingHorizontal: space.sm, paddingVertical: space.xs, borderRadius: radius.chip },
  divider: { height: stroke.thin, marginVertical: space.md, marginHorizontal: space.lg },
  rows: { gap: 2, paddingHorizontal: space.sm },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    paddingHorizontal: space.sm,
    borderRadius: radius.md,
  },
  round: { borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
  place: { ...square(22), marginHorizontal: 1 },
  dot: { borderRadius: radius.pill, borderWidth: stroke.thick },
  corner: { position: 'absolute', end: -2, bottom: -2 },
  streak: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  time: { minWidth: 64, alignItems: 'flex-end' },
  digits: { fontVariant: ['tabular-nums'] },
});
