/**
 * Words the Malay settings for clock format, first day of the week and the hour at which a study
 * day begins. The sample sentences take an already formatted time or day list, so the chosen
 * setting shows in the slot and not in the sentence. dayMidnight fits a day that starts at
 * midnight, while dayBefore fits a later start: with 04:00 in its slot, it says sessions before
 * 04:00 count for the previous day. dayStartRefile warns that past sessions are regrouped when
 * that hour changes, which can move them between days and so affects streaks and totals.
 */
export const regional = {
  timeFormat: 'Format Masa',
  hour12: '12 jam',
  hour24: '24 jam',
  timeSample: 'Masa sesi dipaparkan sebagai {{time}}.',
  weekStartsOn: 'Minggu Bermula Pada',
  sunday: 'Ahad',
  monday: 'Isnin',
  saturday: 'Sabtu',
  weekSample: 'Susunan minggu anda ialah {{days}}.',
  newDayStartsAtSection: 'Hari Baharu Bermula Pada',
  newDayStartsAt: 'Hari baharu bermula pada',
  newDayStartsAtSubtitle: 'Waktu satu hari belajar tamat dan hari berikutnya bermula',
  dayMidnight: 'Hari anda dikira dari tengah malam hingga tengah malam.',
  dayBefore: 'Sesi sebelum {{time}} dikira untuk hari sebelumnya.',
  dayStartRefile:
    'Sesi lalu akan disusun semula mengikut harinya yang baharu, supaya streak dan jumlah anda kekal tepat.',
} as const;
