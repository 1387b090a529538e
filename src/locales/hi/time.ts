/**
 * Supplies Hindi patterns for durations, day labels and ranges, where the names in double braces
 * are slots to be filled: h = 1 and m = 30 turn `hm` into "1घं 30मि". The slot names differ
 * between similar entries (`minutesShort` takes `m`, `minutesCompact` takes `value`), so they
 * cannot be swapped without changing what is passed in.
 */
export const time = {
  hm: '{{h}}घं {{m}}मि',
  minutesShort: '{{m}}मि',
  today: 'आज',
  yesterday: 'कल',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'मि',
  hourSuffix: 'घं',
  minutesCompact: '{{value}}मि',
  hoursCompact: '{{value}}घं',
  timeRange: '{{start}} - {{end}}',
} as const;
