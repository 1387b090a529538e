import { t } from '@/core/i18n';
import { formatMultiplier, roundTo } from '@/utils/format';
import {
  type Period,
  type PeriodChoices,
  type PeriodKind,
  pctDelta,
  prepareSessions,
  previousPeriod,
  resolvePeriod,
  sessionsIn,
} from '@/utils/periods';
import type { Rows } from '../sums';

/** A period and the equally long one just before it, each with the sessions that count. */
export interface Comparison {
  period: Period;
  rows: Rows;
  previous: Period;
  previousRows: Rows;
}

export function comparePeriods(all: Rows, kind: PeriodKind, choices: PeriodChoices): Comparison {
  const period = resolvePeriod(kind, choices);
  const previous = previousPeriod(period);
  const within = (span: Period) => prepareSessions(sessionsIn(all, span));
  return { period, rows: within(period), previous, previousRows: within(previous) };
}

export type Trend = 'up' | 'down' | 'flat';

/** Returns the change in whole per cent, or null if `previous` is 0. */
export function changePct(current: number, previous: number): number | null {
  const change = pctDelta(current, previous);
  return change === null ? null : roundTo(change);
}

export const trendOfChange = (pct: number): Trend => (pct === 0 ? 'flat' : pct > 0 ? 'up' : 'down');

/** Returns 'flat' for any ratio that is shown as "1x". */
export const trendOfRatio = (ratio: number): Trend =>
  formatMultiplier(ratio) === '1x' ? 'flat' : ratio > 1 ? 'up' : 'down';

/** Returns the text under a key figure: its change since the previous period. */
export function deltaSub(current: number, previous: number): string | undefined {
  const pct = changePct(current, previous);
  if (pct === null) return undefined;
  return pct === 0 ? t('stats.advanced.deltaSame') : `${pct > 0 ? '+' : '−'}${Math.abs(pct)}%`;
}
