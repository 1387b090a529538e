/**
 * Defines the Russian patterns for durations, day labels and ranges; callers do the arithmetic and
 * pass finished parts, so 65 minutes becomes `h` 1 and `m` 5 and reads "1 ч 5 мин". The compact
 * forms join number and unit without a space, unlike `hm` and `minutesShort`.
 */
export const time = {
  hm: '{{h}} ч {{m}} мин',
  minutesShort: '{{m}} мин',
  today: 'Сегодня',
  yesterday: 'Вчера',
  dayLabel: '{{weekday}}, {{date}}',
  weekRange: '{{start}} – {{end}}',
  minuteSuffix: 'м',
  hourSuffix: 'ч',
  minutesCompact: '{{value}}м',
  hoursCompact: '{{value}}ч',
  timeRange: '{{start}} – {{end}}',
} as const;
