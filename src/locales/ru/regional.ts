/**
 * Gives the Russian text for time format, first day of the week and the hour at which a new study
 * day begins. Two sentences explain the day boundary: `dayMidnight` fits a boundary at midnight,
 * and `dayBefore` fits a later one. With `time` set to 4:00, a session at 2:30 on Tuesday counts
 * towards Monday. `dayStartRefile` tells the user that past sessions move to their new day as
 * well, so this wording has to stay in step with how sessions are regrouped.
 */
export const regional = {
  timeFormat: 'Формат времени',
  hour12: '12-часовой',
  hour24: '24-часовой',
  timeSample: 'Время сессий: {{time}}.',
  weekStartsOn: 'Начало недели',
  sunday: 'Воскресенье',
  monday: 'Понедельник',
  saturday: 'Суббота',
  weekSample: 'Твоя неделя: {{days}}.',
  newDayStartsAtSection: 'Начало нового дня',
  newDayStartsAt: 'Новый день начинается в',
  newDayStartsAtSubtitle: 'Когда заканчивается один учебный день и начинается следующий',
  dayMidnight: 'Твой день длится от полуночи до полуночи.',
  dayBefore: 'Сессии до {{time}} засчитываются в предыдущий день.',
  dayStartRefile:
    'Прошлые сессии переносятся на тот день, в который они теперь попадают, так что серия и итоги остаются верными.',
} as const;
