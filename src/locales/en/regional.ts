/**
 * Provides the English text for clock format, week start and day start settings. The sample
 * sentences take text that is already formatted: time '4:00 AM' gives 'Sessions before 4:00 AM
 * count toward the previous day.', while a midnight start has its own sentence without a slot.
 */
export const regional = {
  timeFormat: 'Time Format',
  hour12: '12-hour',
  hour24: '24-hour',
  timeSample: 'Session times show as {{time}}.',
  weekStartsOn: 'Week Starts On',
  sunday: 'Sunday',
  monday: 'Monday',
  saturday: 'Saturday',
  weekSample: 'Your week reads {{days}}.',
  newDayStartsAtSection: 'New Day Starts At',
  newDayStartsAt: 'New day starts at',
  newDayStartsAtSubtitle: 'When one study day ends and the next begins',
  dayMidnight: 'Your day runs from midnight to midnight.',
  dayBefore: 'Sessions before {{time}} count toward the previous day.',
  dayStartRefile:
    'Past sessions are re-filed onto the day they now fall in, so your streak and totals stay consistent.',
} as const;
