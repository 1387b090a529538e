/*
 * Draws the streak card: a flame, the current and the longest streak, a status row, the dots of
 * the week and whatever children the caller passes. `streakStatus` turns the overview into one
 * status object, and both the flame and the status row take their look from it. Pressing the
 * repair button stores the repair, reloads the settings and then announces the change. The card
 * keeps no streak state of its own, so new figures reach it only through the `overview` prop.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { contrastOn, withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { repairStreak } from '@/store/queries';
import { useStudyTimer } from '@/timer/useStudyTimer';
import {
  Card,
  FadeInView,
  FitText,
  Icon,
  Live,
  showSaveFailed,
  Text,
  Touchable,
  useLoop,
  useReduceMotion,
} from '@/ui';
import { Caption, Rule } from '../frame/StatsCard';
import type { StatsOverview } from './overview';
import { type StreakStatus, streakStatus } from './streakStatus';
import { WeekDots } from './WeekDots';

/**
 * Grows the flame from its normal size to 1.1 times that in 950 ms. `alternate` plays every second
 * run backwards, so the scale doesn't jump back at the end of a run. No iteration count is set
 * here, and the default is a single run, so repetition has to come from another style next to this
 * one.
 */
const PULSE = {
  animationName: { to: { transform: [{ scale: 1.1 }] } },
  animationDuration: 950,
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

/** Shows the streak above the day's key figures, with a button if the streak can be repaired. */
export function StreakHero({ overview, children }: { overview: StatsOverview; children: ReactNode }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Worked out once and handed down, so that the border, the flame and the status row can't
  // disagree. `warns` is false when there is nothing to warn about, and React Native ignores a
  // false style.
  const status = streakStatus(overview);
  return (
    <FadeInView duration={300}>
      <Card style={status.warns && { borderColor: colors.warning }}>
        <View style={styles.top}>
          <Flame {...status} />
          <View accessible style={styles.fill}>
            <View style={styles.count}>
              <FitText variant="statHero" minScale={0.6}>
                {String(overview.currentStreak)}
              </FitText>
              <Text variant="label" color="textSecondary" numberOfLines={1} style={styles.unit}>
                {t('home.streakHero.days', { count: overview.currentStreak })}
              </Text>
            </View>
            <FitText variant="micro" color="textSecondary" numberOfLines={2} minScale={0.75}>
              {t('home.streakHero.currentStreak')}
            </FitText>
          </View>
          <View accessible style={[styles.best, { backgroundColor: colors.accentWash }]}>
            <Text variant="statSm" color="primary">
              {overview.longestStreak}
            </Text>
            <View style={styles.bestLabel}>
              <Icon name="trophy" size={10} color="textSecondary" />
              <Text variant="micro" color="textSecondary">
                {t('home.streakHero.best')}
              </Text>
            </View>
          </View>
        </View>
        <StatusRow overview={overview} status={status} />
        <WeekDots dots={overview.weekDots} />
        <Rule />
        {children}
      </Card>
    </FadeInView>
  );
}

/**
 * Takes the whole status by spreading, but uses just three of its flags.
 */
function Flame({ isOnFire, warns, pulses }: StreakStatus) {
  const { colors } = useTheme();
  const isStill = useReduceMotion();
  const warning = (alpha: number) => withAlpha(colors.warning, alpha);
  // `isOnFire` is tested before `warns` because both can be true. A student who studied today but
  // can still repair yesterday gets the accent flame, while the status row and the card's border
  // show the warning colour.
  const look = isOnFire
    ? { edge: colors.accentBorder, from: colors.accentTint, to: colors.accentTint, ink: colors.primary }
    : warns
      ? { edge: warning(0.27), from: warning(0.2), to: warning(0.13), ink: colors.warning }
      : { edge: colors.border, from: colors.surfaceAlt, to: colors.surfaceAlt, ink: colors.textSecondary };
  // `useLoop` is a hook, so it must run on each render and can't move behind the `pulses`
  // condition. With reduced motion the pulse style is left out and the flame stands still.
  return (
    <Animated.View style={[useLoop(), pulses && !isStill && PULSE]}>
      <LinearGradient
        colors={[look.from, look.to]}
        start={[0, 0]}
        end={[1, 1]}
        style={[styles.flame, { borderColor: look.edge }]}
      >
        <Icon name="fire" size={34} color={look.ink} />
      </LinearGradient>
    </Animated.View>
  );
}

/**
 * Gives the press handler for the repair button. Each store value has its own selector, so changes
 * to other fields of the timer store don't cause a render here.
 */
function useRepair() {
  const openDays = useStudyTimer((state) => state.openDays);
  const loadSettings = useStudyTimer((state) => state.loadSettings);
  const notifySessionsChanged = useStudyTimer((state) => state.notifySessionsChanged);
  return async () => {
    try {
      // The order matters: the repair has to be stored before the settings are loaded again, and
      // the others are told last, when both steps are done. `openDays` goes along because the days
      // of a run that is still going also count for the streak.
      await repairStreak(openDays);
      await loadSettings();
      // Tells home, widgets, reminders, sync and backup about the new streak.
      await notifySessionsChanged();
    } catch (error) {
      // A failure in any of the three steps ends up here, and the steps after it don't run.
      // Catching it keeps the promise of the press handler from rejecting with nobody to handle
      // it.
      logger.error('[stats] streak repair failed:', error);
      showSaveFailed();
    }
  };
}

function StatusRow({ overview, status }: { overview: StatsOverview; status: StreakStatus }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const repair = useRepair();
  // `canRepair` holds only if `repairedStreak` isn't null, so the `?? 0` in the button's label
  // just satisfies the type. With an offer but no repairs left, the row still warns, but shows
  // neither the caption nor the button.
  const { warns, isOnFire, canRepair, icon, message } = status;
  const look = warns
    ? { backgroundColor: colors.warningTint, borderColor: withAlpha(colors.warning, 0.16) }
    : { backgroundColor: colors.surfaceAlt, borderColor: colors.border };
  return (
    <View style={[styles.status, look]}>
      <Icon name={icon} size={16} color={warns ? 'warning' : isOnFire ? 'primary' : 'textSecondary'} />
      <Live style={styles.message}>
        <Text variant="metaStrong">{message}</Text>
        {canRepair && (
          <Caption>{t('home.streakHero.fixesLeft', { count: overview.repairsRemaining })}</Caption>
        )}
      </Live>
      {canRepair && (
        <Touchable
          aria-label={t('home.streakHero.fixYesterdayA11y', { count: overview.repairedStreak ?? 0 })}
          dim={0.85}
          hitSlop={8}
          onPress={repair}
          style={[styles.fix, { backgroundColor: colors.warning }]}
        >
          <Text variant="buttonSm" color={contrastOn(colors.warning)}>
            {t('home.streakHero.fixIt')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The flame's radius of 32 is half its side of 64, which makes it a circle; change them together.
 * `fill` takes the free width and so pushes the best streak to the far edge. `count` may wrap, so
 * a long unit can move below the number.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: space.lg },
  fill: { flex: 1 },
  flame: {
    width: 64,
    height: 64,
    borderRadius: 32,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  unit: { flexShrink: 1 },
  best: {
    alignItems: 'center',
    paddingVertical: space.sm,
    paddingHorizontal: space.md,
    borderRadius: radius.lg,
  },
  bestLabel: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    marginVertical: space.lg,
    padding: space.md,
    borderRadius: radius.md,
    borderWidth: stroke.thin,
  },
  message: { flex: 1, gap: 2 },
  fix: { paddingVertical: space.sm, paddingHorizontal: space.md, borderRadius: radius.pill },
});
