/**
 * Formats French durations, day labels and ranges; `hm` turns 1 and 5 into "1 h 5 min", inserting
 * values unpadded.
 */
export const time = {
  hm: '{{h}}\u00a0h {{m}}\u00a0min',
  minutesShort: '{{m}}\u00a0min',
  today: "Aujourd'hui",
  yesterday: 'Hier',
  dayLabel: '{{weekday}} {{date}}',
  weekRange: '{{start}} - {{end}}',
  minuteSuffix: 'min',
  hourSuffix: 'h',
  minutesCompact: '{{value}}\u00a0min',
  hoursCompact: '{{value}}\u00a0h',
  timeRange: '{{start}} - {{end}}',
} as const;
