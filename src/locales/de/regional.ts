/**
 * Gives the German wording for time format, week start and the hour at which a study day rolls
 * over. The sample sentences take time and days as finished text, so the caller formats them
 * first: time "04:00" gives "Sessions vor 04:00 zählen zum Vortag."
 */
export const regional = {
  timeFormat: 'Zeitformat',
  hour12: '12 Stunden',
  hour24: '24 Stunden',
  timeSample: 'Sessionzeiten erscheinen als {{time}}.',
  weekStartsOn: 'Wochenbeginn',
  sunday: 'Sonntag',
  monday: 'Montag',
  saturday: 'Samstag',
  weekSample: 'Deine Woche: {{days}}.',
  newDayStartsAtSection: 'Tageswechsel',
  newDayStartsAt: 'Neuer Tag beginnt um',
  newDayStartsAtSubtitle: 'Wann ein Lerntag endet und der nächste beginnt',
  dayMidnight: 'Dein Tag geht von Mitternacht bis Mitternacht.',
  dayBefore: 'Sessions vor {{time}} zählen zum Vortag.',
  dayStartRefile:
    'Frühere Sessions werden dem Tag zugeordnet, auf den sie jetzt fallen – so stimmen dein Streak und deine Summen weiterhin.',
} as const;
