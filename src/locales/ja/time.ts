/**
 * Supplies Japanese templates for durations, dates and ranges. Units follow numbers without
 * spaces: h 1 and m 40 give "1時間40分".
 */
export const time = {
  hm: '{{h}}時間{{m}}分',
  minutesShort: '{{m}}分',
  today: '今日',
  yesterday: '昨日',
  dayLabel: '{{date}}（{{weekday}}）',
  weekRange: '{{start}}〜{{end}}',
  minuteSuffix: '分',
  hourSuffix: '時間',
  minutesCompact: '{{value}}分',
  hoursCompact: '{{value}}時間',
  timeRange: '{{start}}〜{{end}}',
} as const;
