/**
 * Gathers Japanese text for several small areas: closing and going back, screen titles, the error
 * screen, app updates and the rating prompt. The update messages come in pairs, one plain and one
 * with {{version}} in full-width brackets, so a wording change belongs in both. The star label has
 * just an _other form because Japanese has a single plural category; a count of 1 uses it too and
 * reads "星1つ". The \n in the rating text is a deliberate line break, so keep it when rewording.
 */
export const misc = {
  close: '閉じる',
  closeMenu: 'メニューを閉じる',
  goBack: '戻る',
  otherTab: {
    title: 'Marlevoは別のタブで開いています',
    advice: 'そのタブを閉じると、ここで続けられます。',
  },
  segments: {
    daily: '日',
    weekly: '週',
    monthly: '月',
    advanced: '詳細',
  },
  screens: {
    logSession: 'セッションを記録',
    feedback: 'フィードバックを送る',
    sessionDetail: 'セッションの詳細',
    widgets: 'ウィジェット',
    focusAlarm: '集中アラーム',
    appBlocker: 'アプリブロッカー',
    allSessions: 'すべてのセッション',
    shareRecap: '進捗をシェア',
    dailyGoals: '曜日ごとの目標',
    rearrangeSubjects: '科目を並べ替え',
  },
  errorBoundary: {
    title: '問題が発生しました',
    message:
      '保存したセッションは無事です。もう一度お試しいただき、問題が続く場合はアプリを再起動してください。',
    tryAgain: '再試行',
    full: 'この端末には空き容量がありません。容量を空けてから、もう一度お試しください。',
    damaged:
      '勉強のデータのファイルが破損しています。再試行しても直らない場合は、アプリのデータをリセットしてください。',
    resetMessage:
      '破損したファイルは別に保管し、新しいファイルで始めます。オンラインに同期またはバックアップしたデータは元に戻ります。',
  },
  update: {
    requiredTitle: 'アップデートが必要です',
    requiredMessage:
      '続けるにはMarlevoの新しいバージョンが必要です。このアップデートには、エクスポート／インポート、複数端末での自動同期、重要な改善が含まれます。',
    requiredMessageVersion:
      '続けるにはMarlevoの新しいバージョン（{{version}}）が必要です。このアップデートには、エクスポート／インポート、複数端末での自動同期、重要な改善が含まれます。',
    availableTitle: 'アップデートがあります',
    availableMessage:
      'Marlevoの新しいバージョンが利用できます。エクスポート／インポート、複数端末での自動同期などの改善が含まれます。',
    availableMessageVersion:
      'Marlevoの新しいバージョン（{{version}}）が利用できます。エクスポート／インポート、複数端末での自動同期などの改善が含まれます。',
    updateNow: '今すぐ更新',
    later: 'あとで',
  },
  rating: {
    idleBody:
      'もっと使いやすいアプリを目指して改善を続けています。\n評価していただけると、とても励みになります。',
    lowTitle: 'ごめんなさい！',
    lowBody: 'ぜひご意見をお聞かせください。',
    highTitle: 'ありがとうございます！',
    highBody: 'フィードバックに感謝します。',
    starA11y_other: '星{{count}}つ',
    bestHint: '最高の評価です :)',
    rateOnPlay: 'Google Playで評価',
    rate: '評価する',
  },
} as const;
