/*
 * Renders the lines of a group's activity feed: a header for each day, and the sessions below it.
 * Each session is a separate line with its own part of the card's outline, so a list can render
 * the lines one by one. The first and last flags must match the session's position within its day,
 * or the outline breaks.
 */
import { StyleSheet, View } from 'react-native';
import { isolated, useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { SECOND_MS } from '@/core/time';
import { radius, space, stroke } from '@/core/tokens';
import { Avatar } from '@/groups/Avatar';
import { personName } from '@/groups/people';
import type { GroupFeedItem } from '@/groups/records';
import { ListRow, SectionHeader, useTimeFormat } from '@/ui';
import { formatDayLabel } from '@/utils/format';
import type { DayKey } from '@/utils/rows';
import { timeOf } from '../leaderboard/places';

const AVATAR = 32;

/**
 * Only the later days get space above them, to part them from the card before.
 */
export const DayHeader = ({ day, first }: { day: DayKey; first: boolean }) => (
  <View style={!first && styles.laterDay}>
    <SectionHeader title={formatDayLabel(day)} />
  </View>
);

/** One session. The sessions of a day together look like one card. */
export function FeedLine({ item, first, last }: { item: GroupFeedItem; first: boolean; last: boolean }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { formatTime } = useTimeFormat();
  const { endTime, duration, subject, source } = item;
  const name = personName(item);
  // Stays empty if the end time is missing, and the subtitle then leaves it out. Example: a
  // session begins 0.2 s after midnight and lasts 599.5 s, so its duration is 600. Going back 599
  // s from its end gives 00:00:00.7, but 600 s would give 23:59:59.7.
  const range =
    endTime &&
    t('time.timeRange', {
      // Minus one second, because durations are rounded up to whole seconds. Without it, a session that began
      // at midnight could seem to begin at 23:59.
      start: formatTime(endTime - (duration - 1) * SECOND_MS),
      end: formatTime(endTime),
    });
  // The sides have borders on each line, the top only on the first and the bottom only on the
  // last. A day's sole session gets both, and so a complete card.
  return (
    <View
      style={[
        styles.segment,
        first && styles.first,
        last && styles.last,
        { backgroundColor: colors.card, borderColor: colors.border },
      ]}
    >
      <ListRow
        title={name}
        titleLines={1}
        subtitle={[range, subject && isolated(subject), source === 'manual' && t('social.group.logged')]
          .filter(Boolean)
          .join(' · ')}
        leading={<Avatar name={name} url={item.avatarUrl} emoji={item.avatarEmoji} size={AVATAR} />}
        value={timeOf(duration)}
        divider={!last}
        dividerInset={AVATAR}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  laterDay: { marginTop: space.lg },
  segment: { borderStartWidth: stroke.thin, borderEndWidth: stroke.thin, overflow: 'hidden' },
  first: { borderTopWidth: stroke.thin, borderTopLeftRadius: radius.card, borderTopRightRadius: radius.card },
  last: {
    borderBottomWidth: stroke.thin,
    borderBottomLeftRadius: radius.card,
    borderBottomRightRadius: radius.card,
  },
});
