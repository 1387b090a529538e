/**
 * Azerbaijani patterns for durations, dates and ranges, where h 1 and m 5 give "1 st 5 dəq"
 * through hm, while the compact forms drop the space, so 5 becomes "5dəq".
 */
export const time = {
  hm: '{{h}} st {{m}} dəq',
  minutesShort: '{{m}} dəq',
  today: 'Bu gün',
  yesterday: 'Dünən',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'dəq',
  hourSuffix: 'st',
  minutesCompact: '{{value}}dəq',
  hoursCompact: '{{value}}st',
  timeRange: '{{start}} - {{end}}',
} as const;
