/**
 * Bengali patterns for durations, dates and ranges, where 2 and 5 in `hm` give 2ঘ 5মি; Bengali
 * runs left to right, so `timeRange` needs no leading direction mark.
 */
export const time = {
  hm: '{{h}}ঘ {{m}}মি',
  minutesShort: '{{m}}মি',
  today: 'আজ',
  yesterday: 'গতকাল',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'মি',
  hourSuffix: 'ঘ',
  minutesCompact: '{{value}}মি',
  hoursCompact: '{{value}}ঘ',
  timeRange: '{{start}} - {{end}}',
} as const;
