/*
 * Draws one person's line on a leaderboard: place, avatar, name, streak and study time. The texts
 * come from the helpers in places, and the same content goes into either a button or a plain
 * group, depending on whether the row can be selected. The user's own row is never a button and is
 * marked by a rail and a tinted background. StreakLine is exported because the podium shows
 * streaks in the same way.
 */
import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { MAX_FONT_SCALE, radius, space, stroke, UNCAPPED } from '@/core/tokens';
import { AvatarWithDot } from '@/groups/Avatar';
import { MEDAL_COLORS, STREAK_COLOR } from '@/groups/medals';
import { personName } from '@/groups/people';
import type { BoardRow } from '@/groups/records';
import { FitText, Icon, Text, Touchable } from '@/ui';
import { spokenPlace, streakOf, timeOf } from './places';

/**
 * Used for the rank column and for the start of the divider. The divider begins at the row's start
 * padding plus this width plus one gap, which is where the avatar begins, so a change to the row's
 * padding or gap must be made there too.
 */
const PLACE_WIDTH = 24;

interface LeaderRowProps {
  row: BoardRow;
  /**
   * Given by the caller and not read from the row. Null shows a dash and leaves the rank out of
   * the spoken label.
   */
  rank: number | null;
  isMe: boolean;
  studying?: boolean;
  /** Whether there is a line above the row. */
  divider: boolean;
  /** Makes the row a button, unless it is the user's own. */
  onSelect?: (row: BoardRow) => void;
}

export function LeaderRow({ row, rank, isMe, studying = false, divider, onSelect }: LeaderRowProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const name = personName(row);
  // Rank 2 reads MEDAL_COLORS[1], and a rank past the end of the array gives undefined, so the
  // number stays plain. Someone with no study time gets no medal, even at rank 1.
  const medal = rank && row.seconds > 0 ? MEDAL_COLORS[rank - 1] : undefined;
  // A missing streak gives an empty string and another person's row gives false. Both are filtered
  // out, so no stray separator appears, and the line is left out when nothing remains.
  const note = [streakOf(row), isMe && t('social.group.you')].filter(Boolean).join(' · ');
  // Both wrappers carry this one label, so a screen reader gets the place, name, time and streak
  // as one phrase and not as separate texts.
  const label = spokenPlace(row, rank, studying);

  const content = (
    <>
      {divider && <View style={[styles.divider, { backgroundColor: colors.divider }]} />}
      {isMe && <View style={[styles.rail, { backgroundColor: colors.accent }]} />}
      <View style={styles.place}>
        <View style={medal && [styles.medal, { backgroundColor: withAlpha(medal, 0.18) }]}>
          <Text
            variant="metaStrong"
            color={medal ?? 'textTertiary'}
            maxFontSizeMultiplier={medal ? UNCAPPED : MAX_FONT_SCALE}
            style={medal && styles.number}
          >
            {rank ?? '–'}
          </Text>
        </View>
      </View>
      <AvatarWithDot
        name={name}
        url={row.avatarUrl}
        emoji={row.avatarEmoji}
        size={32}
        dot={studying ? 'studying' : null}
      />
      <View style={styles.texts}>
        <Text variant="bodyStrong" numberOfLines={1}>
          {name}
        </Text>
        {note !== '' && <StreakLine row={row} text={note} />}
      </View>
      <View style={styles.timeColumn}>
        <Text variant="bodyStrong" style={styles.time}>
          {timeOf(row.seconds)}
        </Text>
      </View>
    </>
  );

  // The user's own row stays a plain group even when onSelect is given.
  return onSelect && !isMe ? (
    <Touchable
      dim={1}
      aria-label={label}
      onPress={() => onSelect(row)}
      pressedStyle={{ backgroundColor: colors.surfaceAlt }}
      style={styles.row}
    >
      {content}
    </Touchable>
  ) : (
    <View
      accessible
      role="group"
      aria-label={label}
      style={[styles.row, isMe && { backgroundColor: colors.accentWash }]}
    >
      {content}
    </View>
  );
}

/**
 * The flame depends on the row's streak and not on the text, because the text may hold nothing but
 * the "you" note.
 */
export const StreakLine = ({ row, text }: { row: BoardRow; text: string }) => (
  <View style={styles.streak}>
    {Boolean(row.streak) && <Icon name="fire" size={14} color={STREAK_COLOR} />}
    <FitText variant="meta" color="textSecondary" minScale={0.7} style={styles.shrink}>
      {text}
    </FitText>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 56,
    paddingVertical: space.sm,
    paddingStart: space.xs,
    paddingEnd: space.sm,
    outlineOffset: -3,
  },
  divider: {
    position: 'absolute',
    top: 0,
    start: space.xs + PLACE_WIDTH + space.sm,
    end: 0,
    height: stroke.hairline,
  },
  rail: { position: 'absolute', top: 0, bottom: 0, start: 0, width: stroke.rail },
  place: { minWidth: PLACE_WIDTH, alignItems: 'center' },
  medal: { width: 22, height: 22, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
  // Positioned absolutely, because a phone would otherwise make the text no taller than the disc, and cut off
  // large fonts.
  number: { position: 'absolute' },
  texts: { flex: 1, gap: 2, marginStart: space.xs },
  timeColumn: { minWidth: 56, alignItems: 'flex-end' },
  time: { fontVariant: ['tabular-nums'] },
  streak: { flexDirection: 'row', alignItems: 'center', gap: 2, maxWidth: '100%' },
  shrink: { flexShrink: 1 },
});
