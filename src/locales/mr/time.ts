/**
 * Supplies Marathi time and date wording. The hour and minute units recur in several entries, so
 * change them together: hm gives "2ता 5मि".
 */
export const time = {
  hm: '{{h}}ता {{m}}मि',
  minutesShort: '{{m}}मि',
  today: 'आज',
  yesterday: 'काल',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'मि',
  hourSuffix: 'ता',
  minutesCompact: '{{value}}मि',
  hoursCompact: '{{value}}ता',
  timeRange: '{{start}} - {{end}}',
} as const;
