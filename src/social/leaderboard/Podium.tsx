/*
 * Draws the first three places of a leaderboard as columns on bars of different heights. Podium
 * puts the rows in their visual order and passes on each one's index, from which Place takes the
 * medal colour, the bar height, the avatar size and the number. The rows must therefore arrive
 * sorted, since a row's own rank field isn't read.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { useTheme } from '@/core/theme';
import { font, radius, space, stroke, typeface, UNCAPPED } from '@/core/tokens';
import { Avatar } from '@/groups/Avatar';
import { MEDAL_COLORS } from '@/groups/medals';
import { personName } from '@/groups/people';
import type { BoardRow } from '@/groups/records';
import { FitText, Text, Touchable } from '@/ui';
import { StreakLine } from './LeaderRow';
import { spokenPlace, streakOf, timeOf } from './places';

/**
 * By index in the rows, not from left to right: the winner's bar is 64 high, the second's 44 and
 * the third's 28.
 */
const BAR_HEIGHTS = [64, 44, 28];
const BAR_RADIUS = 14;

interface PodiumProps {
  /** The first place first. */
  rows: readonly BoardRow[];
  /**
   * The user's profile id. When it is undefined, no row is marked as the user's own.
   */
  me?: string;
  onSelect?: (row: BoardRow) => void;
}

/**
 * The order 1, 0, 2 puts the second place on the left, the winner in the middle and the third
 * place on the right. With fewer than three rows, the missing ones are skipped, and the others
 * share the width.
 */
export const Podium = ({ rows, me, onSelect }: PodiumProps) => (
  <View style={styles.podium}>
    {[1, 0, 2].map((index) => {
      const row = rows[index];
      return (
        row && (
          <Place
            key={row.profileId}
            row={row}
            index={index}
            isMe={row.profileId === me}
            onSelect={onSelect}
          />
        )
      );
    })}
  </View>
);

type PlaceProps = Pick<PodiumProps, 'onSelect'> & { row: BoardRow; index: number; isMe: boolean };

function Place({ row, index, isMe, onSelect }: PlaceProps) {
  const { colors } = useTheme();
  // The assertion relies on the index being 0, 1 or 2 and on a medal colour for each of them.
  const medal = MEDAL_COLORS[index]!;
  const name = personName(row);
  // Indexes start at 0 and places at 1, so index 0 is spoken as first place, as the badge shows
  // it.
  const label = spokenPlace(row, index + 1);
  const content = (
    <>
      <View style={[styles.ring, { borderColor: medal, backgroundColor: colors.card }]}>
        <Avatar name={name} url={row.avatarUrl} emoji={row.avatarEmoji} size={index === 0 ? 64 : 52} />
      </View>
      <View style={[styles.badge, { backgroundColor: medal, borderColor: colors.card }]}>
        <Text variant="caption" color="#fff" style={styles.number}>
          {index + 1}
        </Text>
      </View>
      <Text
        variant="metaStrong"
        numberOfLines={1}
        color={isMe ? 'accent' : 'text'}
        maxFontSizeMultiplier={UNCAPPED}
        style={styles.name}
      >
        {name}
      </Text>
      <FitText variant="bodyStrong" minScale={0.7} maxFontSizeMultiplier={UNCAPPED} style={styles.time}>
        {timeOf(row.seconds)}
      </FitText>
      {Boolean(row.streak) && <StreakLine row={row} text={streakOf(row)} />}
      <LinearGradient
        colors={[withAlpha(medal, 0.25), withAlpha(medal, 0.05)]}
        style={[styles.bar, { height: BAR_HEIGHTS[index] }]}
      />
    </>
  );
  // As in LeaderRow, the user's own place can't be selected. It is told apart by the accent colour
  // of the name.
  return onSelect && !isMe ? (
    <Touchable dim={0.6} aria-label={label} onPress={() => onSelect(row)} style={styles.place}>
      {content}
    </Touchable>
  ) : (
    <View accessible role="group" aria-label={label} style={styles.place}>
      {content}
    </View>
  );
}

/**
 * Aligning the columns at their ends makes the bars stand on one line, so their heights show the
 * order. The badge is 24 high and pulled up by 18, so it overlaps the ring and reaches 6 below it.
 */
const styles = StyleSheet.create({
  podium: { flexDirection: 'row', alignItems: 'flex-end', gap: space.sm },
  place: { flex: 1, alignItems: 'center' },
  ring: { padding: 2, borderWidth: 3, borderRadius: radius.pill },
  badge: {
    width: 24,
    height: 24,
    marginTop: -18,
    borderWidth: stroke.thick,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: typeface(font.bold),
  name: { marginTop: space.xs, maxWidth: '100%' },
  time: { fontVariant: ['tabular-nums'] },
  bar: {
    alignSelf: 'stretch',
    marginTop: space.sm,
    borderTopLeftRadius: BAR_RADIUS,
    borderTopRightRadius: BAR_RADIUS,
  },
});
