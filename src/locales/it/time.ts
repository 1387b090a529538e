/**
 * Defines Italian patterns for durations, days and ranges. Slots are inserted as given, so h 1 and
 * m 5 yield "1 h 5 min" without zero padding.
 */
export const time = {
  hm: '{{h}} h {{m}} min',
  minutesShort: '{{m}} min',
  today: 'Oggi',
  yesterday: 'Ieri',
  dayLabel: '{{weekday}} {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'min',
  hourSuffix: 'h',
  minutesCompact: '{{value}} min',
  hoursCompact: '{{value}} h',
  timeRange: '{{start}} - {{end}}',
} as const;
