import { useState } from 'react';
import { computeActivityCalendar, resolveCalendarRange } from '@/utils/activity';
import { type DayKey, isUsableSession } from '@/utils/rows';
import type { Rows } from '../sums';

function computeActivity(rows: Rows, today: DayKey, maxMonths?: number) {
  const valid = rows.filter(isUsableSession);
  const { startKey, endKey, label } = resolveCalendarRange(valid.at(-1)?.date, today, maxMonths);
  return { calendar: computeActivityCalendar(valid, startKey, endKey), range: label };
}

/**
 * Returns the calendar of the last months, at most `maxMonths`, and its marked day. The rows must come latest
 * first. New rows remove the mark.
 */
export function useActivity(rows: Rows, today: DayKey, maxMonths?: number) {
  const { calendar, range } = computeActivity(rows, today, maxMonths);
  const [mark, setMark] = useState<{ rows?: Rows; key: DayKey | null }>({ key: null });
  const onMark = (key: DayKey | null) => setMark({ rows, key });
  return { calendar, range, marked: mark.rows === rows ? mark.key : null, onMark };
}
