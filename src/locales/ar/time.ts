/**
 * Sets how times, days and ranges read in Arabic, leaving the numbers and dates to be formatted
 * before they are inserted. Nothing is padded or rounded here: h of 1 and m of 5 give "1 س 5 د".
 * The time range opens with the invisible right-to-left mark U+200F, since digits alone set no
 * strong direction and start and end could otherwise be shown in the wrong order; keep it when
 * editing. The bare suffixes carry no space, unlike the compact templates, which include one.
 */
export const time = {
  hm: '{{h}} س {{m}} د',
  minutesShort: '{{m}} د',
  today: 'اليوم',
  yesterday: 'أمس',
  dayLabel: '{{weekday}}، {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'د',
  hourSuffix: 'س',
  minutesCompact: '{{value}} د',
  hoursCompact: '{{value}} س',
  timeRange: '\u200f{{start}} - {{end}}',
} as const;
