/*
 * Tells the user where they stand on the global board in a single card. lookOf turns the standing
 * into an icon, a colour and texts, and MyBoardLine lays these out without knowing which case
 * applies. The cases are tested in order, and the first match wins.
 */
import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { t } from '@/core/i18n';
import { type ThemeColors, useTheme } from '@/core/theme';
import { radius, space } from '@/core/tokens';
import { openFeedbackEmail } from '@/feedback/outreach';
import { GOLD } from '@/groups/medals';
import type { BoardStanding, GlobalPeriod } from '@/groups/records';
import { GLOBAL_TOP } from '@/groups/rules';
import { Card, type GlyphName, Icon, Text, Touchable } from '@/ui';
import { timeOf } from './places';

interface Look {
  icon: GlyphName;
  tint: string;
  title: string;
  /**
   * Shown below the title, whereas value stands at the end of the card. The card leaves out
   * whichever is missing.
   */
  line?: string;
  value?: string;
  offersSupport?: boolean;
}

/**
 * Missing seconds count as 0, so a standing without a time ends up in the "no time" case unless it
 * has a rank or is kept off or held.
 */
function lookOf(
  { rank, keptOff, held, toBoard, seconds = 0 }: BoardStanding,
  period: GlobalPeriod,
  colors: ThemeColors,
): Look {
  const you = timeOf(seconds);
  // A rank goes before the other flags. With rank 12, the card shows the trophy, the rank in the
  // title and the time at the end.
  if (rank) return { icon: 'trophy', tint: GOLD, title: t('social.global.yourRank', { rank }), value: you };
  if (keptOff) {
    return {
      icon: 'shield-alert-outline',
      tint: colors.textSecondary,
      title: t('social.global.keptOffTitle'),
      line: t('social.global.keptOffBody'),
      offersSupport: true,
    };
  }
  if (held) {
    return {
      icon: 'clock-outline',
      tint: colors.warning,
      title: t('social.global.heldTitle'),
      line: t('social.global.heldBody'),
    };
  }
  // Must come before the toBoard cases, whose texts quote the user's time.
  if (seconds === 0) {
    const title = t(period === 'week' ? 'social.global.noTimeWeek' : 'social.global.noTimeMonth');
    return { icon: 'timer-outline', tint: colors.textSecondary, title, line: t('social.global.startToJoin') };
  }
  // "as const" keeps the icon name a literal type. As a plain string it would not fit GlyphName
  // when spread into the results below.
  const flag = { icon: 'flag-outline', tint: colors.accent } as const;
  // Compared with 0 exactly, because a missing toBoard means that the gap is unknown, not that it
  // is closed.
  if (toBoard === 0)
    return { ...flag, title: t('social.global.notOnBoardYet'), line: t('social.global.nextUpdate', { you }) };
  // Zero has been dealt with, so a falsy value here is a missing one, and the line gives just the
  // user's own time. With toBoard at 600, the line also names the gap, 600 seconds formatted by
  // timeOf.
  const line = toBoard
    ? t('social.global.toBoard', { you, gap: timeOf(toBoard), top: GLOBAL_TOP })
    : t('social.global.yourTime', { duration: you });
  return { ...flag, title: t('social.global.notInTop', { top: GLOBAL_TOP }), line };
}

/** Shows the user's rank on the global board, or why there is none. */
export function MyBoardLine({ me, period }: { me: BoardStanding; period: GlobalPeriod }) {
  const { colors } = useTheme();
  const { icon, tint, title, line, value, offersSupport } = lookOf(me, period, colors);
  return (
    <Card style={styles.card}>
      <View style={[styles.circle, { backgroundColor: withAlpha(tint, 0.15) }]}>
        <Icon name={icon} size={22} color={tint} />
      </View>
      <View style={styles.texts}>
        <Text variant="bodyStrong">{title}</Text>
        {line && (
          <Text variant="bodySm" color="textSecondary">
            {line}
          </Text>
        )}
        {offersSupport && (
          <Touchable hitSlop={10} onPress={() => openFeedbackEmail('global_kept_off')} style={styles.action}>
            <Text variant="bodySmStrong" color="accent">
              {t('social.global.contactSupport')}
            </Text>
          </Touchable>
        )}
      </View>
      {value && (
        <Text variant="bodyStrong" style={styles.value}>
          {value}
        </Text>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  circle: {
    width: 40,
    height: 40,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, gap: 2 },
  action: { alignSelf: 'flex-start', marginTop: space.xs },
  value: { fontVariant: ['tabular-nums'] },
});
