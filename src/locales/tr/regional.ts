/**
 * Provides the Turkish texts for choosing the clock format, the first day of the week and the hour
 * a study day begins. Samples put their value after a colon, so no Turkish suffix has to agree
 * with it: 04:00 gives "sayılır: 04:00."
 */
export const regional = {
  timeFormat: 'Saat Biçimi',
  hour12: '12 saat',
  hour24: '24 saat',
  timeSample: 'Oturum saatleri şöyle görünür: {{time}}.',
  weekStartsOn: 'Hafta Başlangıcı',
  sunday: 'Pazar',
  monday: 'Pazartesi',
  saturday: 'Cumartesi',
  weekSample: 'Haftan şöyle görünür: {{days}}.',
  newDayStartsAtSection: 'Yeni Gün Başlangıcı',
  newDayStartsAt: 'Yeni gün başlangıcı',
  newDayStartsAtSubtitle: 'Bir çalışma gününün bitip yenisinin başladığı saat',
  dayMidnight: 'Çalışma günün gece yarısı başlar, ertesi gece yarısı biter.',
  dayBefore: 'Şu saatten önceki oturumlar bir önceki güne sayılır: {{time}}.',
  dayStartRefile:
    'Geçmiş oturumlar artık denk geldikleri güne taşınır; böylece serin ve toplamların tutarlı kalır.',
} as const;
