/*
 * Turns the figures of the overview into what the streak card shows: flags, an icon and a message.
 * The flags are worked out first and shared by all results, then the first matching case picks
 * icon and message: repair offer, streak at risk, studied today, no streak.
 */
import { t } from '@/core/i18n';
import type { GlyphName } from '@/ui';
import { parseYmd } from '@/utils/dayKeys';
import { formatDateParts } from '@/utils/format';
import type { StatsOverview } from './overview';

export interface StreakStatus {
  /** Can be true together with `warns`: the student studied today, but missed yesterday. */
  isOnFire: boolean;
  warns: boolean;
  pulses: boolean;
  /**
   * Stays false when yesterday could be repaired but no repairs are left.
   */
  canRepair: boolean;
  icon: GlyphName;
  message: string;
}

/**
 * With repairs left, `count` is the streak a repair would give. Otherwise the message names the
 * day of the next repair, or stays general if that day is null.
 */
function offerMessage({ repairsRemaining, nextRepairAt }: StatsOverview, count: number): string {
  if (repairsRemaining > 0) return t('home.streakHero.offerYesterday', { count });
  if (!nextRepairAt) return t('home.streakHero.spentYesterdaySoon');
  const next = formatDateParts(parseYmd(nextRepairAt), { weekday: 'short', day: 'numeric', month: 'short' });
  return t('home.streakHero.spentYesterday', { next });
}

export function streakStatus(overview: StatsOverview): StreakStatus {
  const { currentStreak, todayLogged, repairedStreak, repairsRemaining } = overview;
  const hasOffer = repairedStreak !== null;
  const isOnFire = currentStreak > 0 && todayLogged;
  // An offer rules this out, so a missed yesterday takes precedence over a today still without
  // study.
  const isAtRisk = currentStreak > 0 && !todayLogged && !hasOffer;
  const state = {
    isOnFire,
    warns: isAtRisk || hasOffer,
    pulses: isOnFire || isAtRisk,
    canRepair: hasOffer && repairsRemaining > 0,
  };
  if (hasOffer) return { ...state, icon: 'heart-broken', message: offerMessage(overview, repairedStreak) };
  if (isAtRisk) {
    return {
      ...state,
      icon: 'alert-circle-outline',
      message: t('home.streakHero.atRisk', { count: currentStreak }),
    };
  }
  if (isOnFire) return { ...state, icon: 'check-circle', message: t('home.streakHero.onFire') };
  return { ...state, icon: 'play-circle-outline', message: t('home.streakHero.start') };
}
