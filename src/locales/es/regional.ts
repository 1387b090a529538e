/**
 * Spanish texts for the clock format, the first weekday and the hour at which a study day begins.
 * With a day start of 4:00, dayBefore tells the user that a session at 2:00 on Tuesday counts for
 * Monday.
 */
export const regional = {
  timeFormat: 'Formato de hora',
  hour12: '12 horas',
  hour24: '24 horas',
  timeSample: 'Las horas de las sesiones se muestran como {{time}}.',
  weekStartsOn: 'La semana empieza el',
  sunday: 'Domingo',
  monday: 'Lunes',
  saturday: 'Sábado',
  weekSample: 'Tu semana se ve así: {{days}}.',
  newDayStartsAtSection: 'El nuevo día empieza a las',
  newDayStartsAt: 'El nuevo día empieza a las',
  newDayStartsAtSubtitle: 'Cuándo termina un día de estudio y empieza el siguiente',
  dayMidnight: 'Tu día va de medianoche a medianoche.',
  dayBefore: 'Las sesiones antes de las {{time}} cuentan para el día anterior.',
  dayStartRefile:
    'Las sesiones pasadas se reasignan al día que ahora les corresponde, para que tu racha y tus totales sigan siendo coherentes.',
} as const;
