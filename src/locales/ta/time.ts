/**
 * Builds Tamil time text from caller-supplied parts; h=1 and m=40 turn hm into "1ம 40நி", so the
 * numbers must arrive without units.
 */
export const time = {
  hm: '{{h}}ம {{m}}நி',
  minutesShort: '{{m}}நி',
  today: 'இன்று',
  yesterday: 'நேற்று',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'நி',
  hourSuffix: 'ம',
  minutesCompact: '{{value}}நி',
  hoursCompact: '{{value}}ம',
  timeRange: '{{start}} - {{end}}',
} as const;
