/**
 * Gives Turkish patterns for durations, days and ranges: h 1 and m 40 give "1 sa 40 dk", while the
 * compact forms drop the space, as in "40dk".
 */
export const time = {
  hm: '{{h}} sa {{m}} dk',
  minutesShort: '{{m}} dk',
  today: 'Bugün',
  yesterday: 'Dün',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'dk',
  hourSuffix: 'sa',
  minutesCompact: '{{value}}dk',
  hoursCompact: '{{value}}sa',
  timeRange: '{{start}} - {{end}}',
} as const;
