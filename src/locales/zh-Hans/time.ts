/**
 * Simplified Chinese patterns for durations, days and ranges; h=1 and m=40 give "1小时40分", and
 * `dayLabel` puts the date before the weekday, the reverse of the Vietnamese order.
 */
export const time = {
  hm: '{{h}}小时{{m}}分',
  minutesShort: '{{m}}分钟',
  today: '今天',
  yesterday: '昨天',
  dayLabel: '{{date}} {{weekday}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: '分钟',
  hourSuffix: '小时',
  minutesCompact: '{{value}}分钟',
  hoursCompact: '{{value}}小时',
  timeRange: '{{start}} - {{end}}',
} as const;
