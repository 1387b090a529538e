import type { FocusHour } from '@/charts/DailyFocusGrid';
import type { SubjectCompareRow } from '@/charts/DailySubjectCompareChart';
import { peakIndex } from '@/charts/kit/geometry';
import { sum } from '@/core/numbers';
import { DAY_MS, HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { clockIn, dayNumber, dayStartMinutes, shiftDay } from '@/utils/dayKeys';
import { roundTo } from '@/utils/format';
import { getAdjustedSession, ratioDelta, secondsBy, sumSeconds } from '@/utils/periods';
import type { DayKey } from '@/utils/rows';
import { countPomodoros, type Rows, secondsBySlot, startHourOf, subjectSlices } from '../sums';

/** Splits sessions at full hours. An hour's total is the sum of its subjects' times, so they agree. */
function focusHours(rows: Rows, day: DayKey): FocusHour[] {
  const hours = Array.from({ length: 24 }, () => new Map<string, number>());
  const dayStart = dayNumber(day) * DAY_MS + dayStartMinutes() * MINUTE_MS;
  for (const session of rows) {
    const { shown_start, duration, subject } = session;
    if (!shown_start) continue;
    const end = shown_start + duration * SECOND_MS;
    for (let from = shown_start; from < end; ) {
      const clock = clockIn(session, from);
      const to = Math.min(end, from - (clock.getTime() % HOUR_MS) + HOUR_MS);
      const subjects = hours[clock.getUTCHours()]!;
      if (clock.getTime() >= dayStart && clock.getTime() < dayStart + DAY_MS)
        subjects.set(subject, (subjects.get(subject) ?? 0) + to - from);
      from = to;
    }
  }
  return hours.map((subjects) => ({
    minutes: sum([...subjects.values()]) / MINUTE_MS,
    bySubject: [...subjects]
      .map(([name, ms]) => ({ name, minutes: roundTo(ms / MINUTE_MS, 1) }))
      .sort((a, b) => b.minutes - a.minutes),
  }));
}

function compareRows(rows: Rows, rowsBefore: Rows): SubjectCompareRow[] {
  const now = secondsBy(rows, 'subject');
  const before = secondsBy(rowsBefore, 'subject');
  return [...new Set([...now.keys(), ...before.keys()])]
    .map((name) => ({
      name,
      todayHours: (now.get(name) ?? 0) / 3600,
      yesterdayHours: (before.get(name) ?? 0) / 3600,
    }))
    .sort((a, b) => b.todayHours - a.todayHours || b.yesterdayHours - a.yesterdayHours);
}

/** Computes the figures of one study day from all rows, which must come latest first. */
export function computeDailyFigures(all: Rows, day: DayKey) {
  const on = (key: DayKey) => all.filter(({ date }) => date === key).map(getAdjustedSession);
  const rows = on(day);
  const rowsBefore = on(shiftDay(day, -1));
  const totalSeconds = sumSeconds(rows);
  const slices = subjectSlices(rows);
  const peakHour = peakIndex(secondsBySlot(rows, 24, startHourOf));
  return {
    totalSeconds,
    sessionCount: rows.length,
    longestSeconds: Math.max(0, ...rows.map(({ duration }) => duration)),
    pomodoros: countPomodoros(rows),
    /** Null when the day before has no time. */
    yesterdayMult: ratioDelta(totalSeconds, sumSeconds(rowsBefore)),
    /**
     * The clock hour with the most time in sessions that began in it. The grid's star marks the hour in which
     * the most minutes were studied, which may be another one.
     */
    peakHour: peakHour < 0 ? null : peakHour,
    topSubject: slices[0]?.name ?? null,
    slices,
    hours: focusHours(rows, day),
    comparison: compareRows(rows, rowsBefore),
  };
}

export type DailyFigures = ReturnType<typeof computeDailyFigures>;
