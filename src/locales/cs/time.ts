/**
 * Czech patterns for durations, dates and ranges, into which callers insert parts that are already
 * split and formatted: h 1 and m 5 give "1 h 5 min", with no zero padding or carrying of 60
 * minutes into an hour done here. The compact forms drop the space and shorten the unit, so 45
 * becomes "45m", and the bare suffixes repeat those units for numbers rendered separately; keep
 * the two in step.
 */
export const time = {
  hm: '{{h}} h {{m}} min',
  minutesShort: '{{m}} min',
  today: 'Dnes',
  yesterday: 'Včera',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} – {{end}}',
  minuteSuffix: 'm',
  hourSuffix: 'h',
  minutesCompact: '{{value}}m',
  hoursCompact: '{{value}}h',
  timeRange: '{{start}} – {{end}}',
} as const;
