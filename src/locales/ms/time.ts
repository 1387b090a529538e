/**
 * Defines the Malay patterns for durations, day labels and ranges. The caller splits the duration
 * first: 100 minutes must arrive as h 1 and m 40 to give "1j 40m", because a template does no
 * arithmetic. The suffixes j and m are repeated in the full, compact and standalone forms, so they
 * have to change together. weekRange and timeRange read the same but have separate keys, which
 * lets one change without the other.
 */
export const time = {
  hm: '{{h}}j {{m}}m',
  minutesShort: '{{m}}m',
  today: 'Hari ini',
  yesterday: 'Semalam',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'm',
  hourSuffix: 'j',
  minutesCompact: '{{value}}m',
  hoursCompact: '{{value}}j',
  timeRange: '{{start}} - {{end}}',
} as const;
