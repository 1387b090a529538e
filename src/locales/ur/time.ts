/**
 * Urdu patterns for durations, dates and ranges, filled with values the caller has already
 * formatted; h = 1 and m = 40 turn hm into "1 گھنٹے 40 منٹ". timeRange opens with the invisible
 * right-to-left mark U+200F, because a range made of digits has no strong right-to-left character
 * of its own and could otherwise be laid out left to right with its ends swapped. Keep the escape
 * visible when editing, since the raw character is easily lost. The word for yesterday can also
 * mean tomorrow in Urdu, so it relies on being shown for past days.
 */
export const time = {
  hm: '{{h}} گھنٹے {{m}} منٹ',
  minutesShort: '{{m}} منٹ',
  today: 'آج',
  yesterday: 'کل',
  dayLabel: '{{weekday}}، {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'منٹ',
  hourSuffix: 'گھنٹے',
  minutesCompact: '{{value}} منٹ',
  hoursCompact: '{{value}} گھنٹے',
  timeRange: '\u200f{{start}} - {{end}}',
} as const;
