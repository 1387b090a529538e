/**
 * Words the French settings for clock format, first weekday and the hour a study day begins. With
 * a 04:00 start, `dayBefore` says a 02:00 Tuesday session counts for Monday; a midnight start has
 * its own sentence, since nothing falls before it.
 */
export const regional = {
  timeFormat: "Format de l'heure",
  hour12: '12 heures',
  hour24: '24 heures',
  timeSample: "Les heures des sessions s'affichent ainsi\u00a0: {{time}}.",
  weekStartsOn: 'Début de la semaine',
  sunday: 'Dimanche',
  monday: 'Lundi',
  saturday: 'Samedi',
  weekSample: 'Ta semaine se lit\u00a0: {{days}}.',
  newDayStartsAtSection: "Début d'une nouvelle journée",
  newDayStartsAt: 'La journée commence à',
  newDayStartsAtSubtitle: "Quand une journée d'étude se termine et que la suivante commence",
  dayMidnight: 'Ta journée va de minuit à minuit.',
  dayBefore: 'Les sessions avant {{time}} comptent pour la veille.',
  dayStartRefile:
    'Les sessions passées sont reclassées sur le jour où elles tombent désormais, pour que ta série et tes totaux restent cohérents.',
} as const;
