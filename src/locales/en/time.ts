/**
 * Defines English patterns for durations, day labels and ranges. Values go in as given, without
 * zero padding: h 1 and m 5 give '1h 5m'. Slot names differ between look-alikes, since
 * `minutesShort` takes m but `minutesCompact` takes value.
 */
export const time = {
  hm: '{{h}}h {{m}}m',
  minutesShort: '{{m}}m',
  today: 'Today',
  yesterday: 'Yesterday',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'm',
  hourSuffix: 'h',
  minutesCompact: '{{value}}m',
  hoursCompact: '{{value}}h',
  timeRange: '{{start}} - {{end}}',
} as const;
