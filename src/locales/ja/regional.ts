/**
 * Supplies Japanese settings text for the clock format, first weekday and day boundary. With time
 * "4:00", dayBefore says sessions earlier than 4:00 count towards the previous day.
 */
export const regional = {
  timeFormat: '時刻の表示形式',
  hour12: '12時間表示',
  hour24: '24時間表示',
  timeSample: 'セッションの時刻は{{time}}のように表示されます。',
  weekStartsOn: '週の始まり',
  sunday: '日曜日',
  monday: '月曜日',
  saturday: '土曜日',
  weekSample: '1週間は{{days}}の順になります。',
  newDayStartsAtSection: '1日の始まり',
  newDayStartsAt: '1日の切り替え時刻',
  newDayStartsAtSubtitle: '勉強日が終わり、次の日が始まる時刻',
  dayMidnight: '1日は0時から0時までです。',
  dayBefore: '{{time}}より前のセッションは前日の記録になります。',
  dayStartRefile:
    '過去のセッションも新しい区切りに合わせて振り分け直されるので、連続記録や合計がずれることはありません。',
} as const;
