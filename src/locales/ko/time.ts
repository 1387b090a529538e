/**
 * Korean patterns for durations, day labels and ranges; hm with h 1 and m 5 gives 1시간 5분.
 */
export const time = {
  hm: '{{h}}시간 {{m}}분',
  minutesShort: '{{m}}분',
  today: '오늘',
  yesterday: '어제',
  dayLabel: '{{date}} ({{weekday}})',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: '분',
  hourSuffix: '시간',
  minutesCompact: '{{value}}분',
  hoursCompact: '{{value}}시간',
  timeRange: '{{start}} - {{end}}',
} as const;
