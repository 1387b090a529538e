/**
 * Holds Telugu patterns for durations, days and ranges; h = 1 and m = 40 in hm gives '1గం 40ని',
 * with units attached directly to the numbers.
 */
export const time = {
  hm: '{{h}}గం {{m}}ని',
  minutesShort: '{{m}}ని',
  today: 'ఈరోజు',
  yesterday: 'నిన్న',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'ని',
  hourSuffix: 'గం',
  minutesCompact: '{{value}}ని',
  hoursCompact: '{{value}}గం',
  timeRange: '{{start}} - {{end}}',
} as const;
