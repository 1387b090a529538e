/**
 * Supplies Malayalam time and date wording. Placeholder names must survive edits: h=1 and m=5 turn
 * hm into "1മ 5മി".
 */
export const time = {
  hm: '{{h}}മ {{m}}മി',
  minutesShort: '{{m}}മി',
  today: 'ഇന്ന്',
  yesterday: 'ഇന്നലെ',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'മി',
  hourSuffix: 'മ',
  minutesCompact: '{{value}}മി',
  hoursCompact: '{{value}}മ',
  timeRange: '{{start}} - {{end}}',
} as const;
