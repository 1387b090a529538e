/**
 * Gives the Italian wording for clock format, first weekday and the hour at which a study day
 * begins. Sample sentences take ready-formatted values: time "04:00" makes dayBefore say that
 * sessions before 04:00 count for the previous day, while dayMidnight needs no slot.
 */
export const regional = {
  timeFormat: 'Formato orario',
  hour12: '12 ore',
  hour24: '24 ore',
  timeSample: 'Gli orari delle sessioni appaiono come {{time}}.',
  weekStartsOn: 'La settimana inizia di',
  sunday: 'Domenica',
  monday: 'Lunedì',
  saturday: 'Sabato',
  weekSample: 'La tua settimana va così: {{days}}.',
  newDayStartsAtSection: 'Il nuovo giorno inizia alle',
  newDayStartsAt: 'Il nuovo giorno inizia alle',
  newDayStartsAtSubtitle: 'Quando finisce un giorno di studio e inizia il successivo',
  dayMidnight: 'La tua giornata va da mezzanotte a mezzanotte.',
  dayBefore: 'Le sessioni prima delle {{time}} contano per il giorno precedente.',
  dayStartRefile:
    'Le sessioni passate vengono riassegnate al giorno in cui ora ricadono, così serie e totali restano coerenti.',
} as const;
