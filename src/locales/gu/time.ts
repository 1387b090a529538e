/**
 * Supplies Gujarati date and duration patterns; `h` 1 and `m` 40 fill `hm`, units included.
 */
export const time = {
  hm: '{{h}}ક {{m}}મિ',
  minutesShort: '{{m}}મિ',
  today: 'આજે',
  yesterday: 'ગઈકાલે',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'મિ',
  hourSuffix: 'ક',
  minutesCompact: '{{value}}મિ',
  hoursCompact: '{{value}}ક',
  timeRange: '{{start}} - {{end}}',
} as const;
