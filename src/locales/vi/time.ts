/**
 * Vietnamese patterns for durations, days and ranges, filled in through their `{{...}}` slots:
 * `hm` with h=1 and m=5 gives "1 giờ 5 phút", while `minutesCompact` with 5 gives "5p".
 */
export const time = {
  hm: '{{h}} giờ {{m}} phút',
  minutesShort: '{{m}} phút',
  today: 'Hôm nay',
  yesterday: 'Hôm qua',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'p',
  hourSuffix: 'h',
  minutesCompact: '{{value}}p',
  hoursCompact: '{{value}}h',
  timeRange: '{{start}} - {{end}}',
} as const;
