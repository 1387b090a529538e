import { peakIndex } from '@/charts/kit/geometry';
import { TIME_OF_DAY_BANDS } from '@/charts/kit/timeOfDay';
import { t } from '@/core/i18n';
import { sum } from '@/core/numbers';
import { dayKeysBetween, daysBetween, parseYmd, shiftDay, ymd } from '@/utils/dayKeys';
import { getWeekdayNames, roundTo, startOfWeekFor } from '@/utils/format';
import { monthDayLabel, secondsBy, sumSeconds } from '@/utils/periods';
import type { DayKey } from '@/utils/rows';
import { type Rows, rowsBetween, secondsByBand, secondsBySlot, subjectSlices } from '../sums';

const WEEKS = 5;
/** A smaller change doesn't count as a trend. */
const TREND_SECONDS = 15 * 60;
const HEAVY_SHARE_PCT = 60;

interface SubjectWeeks {
  name: string;
  /** The seconds of each week, oldest first. */
  weeks: number[];
}

export type EvolutionTip =
  { kind: 'Cooling' | 'Heavy' | 'Rising'; name: string } | { kind: 'OneSubject' | 'Balanced' };

export interface Evolution {
  dominant: { name: string; hours: number; sharePct: number };
  rising?: { name: string; deltaHours: number };
  cooling?: { name: string; deltaHours: number };
  tip: EvolutionTip;
}

/** Returns the time of the two newest weeks minus that of the two oldest. */
const changeOf = (weeks: readonly number[]) => sum(weeks.slice(-2)) - sum(weeks.slice(0, 2));

/**
 * Returns the studied subjects, most time first. Equal ones are in the order of the subject list, then of the
 * rows.
 */
function subjectWeeks(rows: Rows, firstDay: DayKey, subjects: readonly string[]): SubjectWeeks[] {
  return [...new Set([...subjects, ...rows.map(({ subject }) => subject)])]
    .map((name) => ({
      name,
      weeks: secondsBySlot(rows, WEEKS, ({ subject, date }) =>
        subject === name ? Math.floor(daysBetween(firstDay, date) / 7) : null,
      ),
    }))
    .filter(({ weeks }) => sum(weeks) > 0)
    .sort((a, b) => sum(b.weeks) - sum(a.weeks));
}

/** Returns the subject that gained the most time (`direction` 1) or lost the most (-1), if it is a trend. */
function mover(subjects: readonly SubjectWeeks[], direction: 1 | -1) {
  const moves = subjects.map(({ weeks }) => direction * changeOf(weeks));
  const index = peakIndex(moves.map((move) => (move >= TREND_SECONDS ? move : 0)));
  const subject = subjects[index];
  return subject && { name: subject.name, deltaHours: changeOf(subject.weeks) / 3600 };
}

function tipOf({ dominant, rising, cooling }: Omit<Evolution, 'tip'>, subjects: number): EvolutionTip {
  if (cooling) return { kind: 'Cooling', name: cooling.name };
  if (dominant.sharePct >= HEAVY_SHARE_PCT && subjects > 1) return { kind: 'Heavy', name: dominant.name };
  if (rising) return { kind: 'Rising', name: rising.name };
  return { kind: subjects === 1 ? 'OneSubject' : 'Balanced' };
}

function evolutionOf(rows: Rows, subjects: readonly SubjectWeeks[]): Evolution | null {
  const total = sumSeconds(rows);
  const [top] = subjectSlices(rows);
  if (!top || total <= 0) return null;
  const moves = {
    dominant: { name: top.name, hours: top.duration / 3600, sharePct: roundTo((top.duration * 100) / total) },
    rising: mover(subjects, 1),
    cooling: mover(subjects, -1),
  };
  return { ...moves, tip: tipOf(moves, subjects.length) };
}

/**
 * Describes a month in which something was studied, so there is a best weekday. There is no best time of day
 * if no session has a start.
 */
function coachLine(rows: Rows, weeks: readonly number[], count: number, active: number): string {
  const band = TIME_OF_DAY_BANDS[peakIndex(secondsByBand(rows))];
  const bestDay = peakIndex(secondsBySlot(rows, 7, ({ date }) => parseYmd(date).getDay()));
  const change = changeOf(weeks);
  const trend = change >= TREND_SECONDS ? 'Up' : change <= -TREND_SECONDS ? 'Down' : '';
  const values = { count, active, weekday: getWeekdayNames('long', 0)[bestDay] ?? '' };
  return band
    ? t(`stats.coach.peakWeekday${trend}`, { ...values, peak: t(`stats.coach.tod.${band.id}`) })
    : t(`stats.coach.weekday${trend}`, values);
}

/**
 * Computes the figures of the month that is `offset` months back from today's. The rows must come latest
 * first. Unlike for a day or a week, `getAdjustedSession` isn't applied to them.
 */
export function computeMonthlyFigures(
  all: Rows,
  today: DayKey,
  offset: number,
  subjectList: readonly string[],
) {
  const now = parseYmd(today);
  const start = new Date(now.getFullYear(), now.getMonth() - offset, 1);
  const end = new Date(start.getFullYear(), start.getMonth() + 1, 0);
  const reference = offset === 0 ? now : end;
  const firstWeek = shiftDay(ymd(startOfWeekFor(reference)), -7 * (WEEKS - 1));

  const rows = rowsBetween(all, ymd(start), ymd(end));
  const days = secondsBy(rows, 'date');
  const totalSeconds = sumSeconds(rows);
  const subjects = subjectWeeks(
    rowsBetween(all, firstWeek, shiftDay(firstWeek, 7 * WEEKS - 1)),
    firstWeek,
    subjectList,
  );
  const weeks = Array.from({ length: WEEKS }, (_, week) =>
    sum(subjects.map((subject) => subject.weeks[week] ?? 0)),
  );

  return {
    start,
    /** How many days of the month have begun. */
    daysCounted: reference.getDate(),
    rows,
    totalSeconds,
    activeDays: days.size,
    dayTotals: dayKeysBetween(ymd(start), ymd(end)).map((date) => ({
      date,
      totalHours: (days.get(date) ?? 0) / 3600,
    })),
    weekHours: weeks.map((seconds) => seconds / 3600),
    bySubject: {
      labels: weeks.map((_, week) => monthDayLabel(shiftDay(firstWeek, 7 * week + 6))),
      datasets: subjects.map(({ name, weeks }) => ({ name, data: weeks.map((seconds) => seconds / 3600) })),
    },
    evolution: evolutionOf(rows, subjects),
    coach: totalSeconds > 0 ? coachLine(rows, weeks, reference.getDate(), days.size) : null,
  };
}

export type MonthlyFigures = ReturnType<typeof computeMonthlyFigures>;
