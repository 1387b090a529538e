/**
 * Gives Brazilian Portuguese patterns for durations, days and ranges; h 1 and m 5 give "1h 5min",
 * without zero padding.
 */
export const time = {
  hm: '{{h}}h {{m}}min',
  minutesShort: '{{m}}min',
  today: 'Hoje',
  yesterday: 'Ontem',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'min',
  hourSuffix: 'h',
  minutesCompact: '{{value}}min',
  hoursCompact: '{{value}}h',
  timeRange: '{{start}} - {{end}}',
} as const;
