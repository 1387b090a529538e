/**
 * Hebrew patterns for durations, days and ranges, filled with values the caller has already
 * formatted; h 1 and m 5 give one hour five minutes with no zero padding. The invisible
 * right-to-left mark opening timeRange gives a range made only of digits a right-to-left
 * direction, so the start time is read first; keep it when editing.
 */
export const time = {
  hm: '{{h}} ש׳ {{m}} ד׳',
  minutesShort: '{{m}} ד׳',
  today: 'היום',
  yesterday: 'אתמול',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'ד׳',
  hourSuffix: 'ש׳',
  minutesCompact: '{{value}} ד׳',
  hoursCompact: '{{value}} ש׳',
  timeRange: '\u200f{{start}} - {{end}}',
} as const;
