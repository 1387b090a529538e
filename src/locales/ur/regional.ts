/**
 * Urdu text for choosing the clock format, the first day of the week and the hour at which a study
 * day begins. Two sentences describe the day boundary: dayMidnight has no slot and fits only a
 * midnight start, while dayBefore needs a time. With {{time}} filled as 4 AM, it says a 2 AM
 * session counts towards the previous day. dayStartRefile tells the user that older sessions move
 * as well, so it must stay true to what changing the setting does.
 */
export const regional = {
  timeFormat: 'وقت کا فارمیٹ',
  hour12: '12 گھنٹے',
  hour24: '24 گھنٹے',
  timeSample: 'سیشن کے اوقات {{time}} کی طرح دکھائی دیں گے۔',
  weekStartsOn: 'ہفتے کا پہلا دن',
  sunday: 'اتوار',
  monday: 'پیر',
  saturday: 'ہفتہ',
  weekSample: 'آپ کے ہفتے کی ترتیب: {{days}}۔',
  newDayStartsAtSection: 'نئے دن کا آغاز',
  newDayStartsAt: 'نیا دن شروع ہونے کا وقت',
  newDayStartsAtSubtitle: 'جب پڑھائی کا ایک دن ختم اور اگلا شروع ہوتا ہے',
  dayMidnight: 'آپ کا دن آدھی رات سے اگلی آدھی رات تک چلتا ہے۔',
  dayBefore: '{{time}} سے پہلے کے سیشن پچھلے دن میں شمار ہوتے ہیں۔',
  dayStartRefile:
    'پرانے سیشن اب جس دن میں آتے ہیں اسی میں منتقل ہو جائیں گے، تاکہ آپ کی اسٹریک اور مجموعی اعداد درست رہیں۔',
} as const;
