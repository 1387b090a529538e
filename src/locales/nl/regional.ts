/**
 * Dutch texts for choosing the clock format, the first day of the week and the hour a study day
 * begins. With a start of 04:00, dayBefore explains that sessions before 04:00 count towards the
 * previous day.
 */
export const regional = {
  timeFormat: 'Tijdnotatie',
  hour12: '12-uurs',
  hour24: '24-uurs',
  timeSample: 'Sessietijden worden getoond als {{time}}.',
  weekStartsOn: 'Week begint op',
  sunday: 'Zondag',
  monday: 'Maandag',
  saturday: 'Zaterdag',
  weekSample: 'Je week loopt zo: {{days}}.',
  newDayStartsAtSection: 'Nieuwe dag begint om',
  newDayStartsAt: 'Nieuwe dag begint om',
  newDayStartsAtSubtitle: 'Wanneer de ene studiedag eindigt en de volgende begint',
  dayMidnight: 'Je dag loopt van middernacht tot middernacht.',
  dayBefore: 'Sessies vóór {{time}} tellen mee voor de vorige dag.',
  dayStartRefile:
    'Eerdere sessies worden verplaatst naar de dag waarin ze nu vallen, zodat je reeks en totalen blijven kloppen.',
} as const;
