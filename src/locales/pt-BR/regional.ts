/**
 * Explains the clock format, week start and day start settings in Brazilian Portuguese. Midnight
 * has its own sentence without a slot; for another start, such as 4:00, dayBefore says that a 3:30
 * session counts for the previous day.
 */
export const regional = {
  timeFormat: 'Formato de hora',
  hour12: '12 horas',
  hour24: '24 horas',
  timeSample: 'Os horários das sessões aparecem como {{time}}.',
  weekStartsOn: 'A semana começa no',
  sunday: 'Domingo',
  monday: 'Segunda',
  saturday: 'Sábado',
  weekSample: 'Sua semana fica assim: {{days}}.',
  newDayStartsAtSection: 'O novo dia começa às',
  newDayStartsAt: 'O novo dia começa às',
  newDayStartsAtSubtitle: 'Quando um dia de estudo termina e o próximo começa',
  dayMidnight: 'Seu dia vai da meia-noite à meia-noite.',
  dayBefore: 'Sessões antes das {{time}} contam para o dia anterior.',
  dayStartRefile:
    'Sessões antigas são movidas para o dia em que agora caem, para que sua sequência e seus totais continuem consistentes.',
} as const;
