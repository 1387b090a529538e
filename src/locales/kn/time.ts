/**
 * Formats Kannada durations, day labels and ranges from values supplied at lookup: hm with h 1 and
 * m 40 gives "1ಗಂ 40ನಿ". minutesShort and minutesCompact produce the same text but expect m and
 * value respectively, so swapping the keys also means renaming the argument.
 */
export const time = {
  hm: '{{h}}ಗಂ {{m}}ನಿ',
  minutesShort: '{{m}}ನಿ',
  today: 'ಇಂದು',
  yesterday: 'ನಿನ್ನೆ',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'ನಿ',
  hourSuffix: 'ಗಂ',
  minutesCompact: '{{value}}ನಿ',
  hoursCompact: '{{value}}ಗಂ',
  timeRange: '{{start}} - {{end}}',
} as const;
