/**
 * Dutch time and date patterns using "u" for hours, so h 1 and m 40 give "1u 40m".
 */
export const time = {
  hm: '{{h}}u {{m}}m',
  minutesShort: '{{m}}m',
  today: 'Vandaag',
  yesterday: 'Gisteren',
  dayLabel: '{{weekday}} {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'm',
  hourSuffix: 'u',
  minutesCompact: '{{value}}m',
  hoursCompact: '{{value}}u',
  timeRange: '{{start}} - {{end}}',
} as const;
