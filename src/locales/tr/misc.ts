/**
 * Holds the Turkish wording for shared controls, screen titles, the error screen, the update
 * prompt and the rating prompt. Each update message comes in two forms, one plain and one with
 * {{version}}, so a version of 2.0 reads "yeni sürümü (2.0)" and a caller without a number has no
 * empty brackets to show; reword both together. The two starA11y forms are the same on purpose,
 * because a Turkish noun stays singular after a number: 1 yıldız, 5 yıldız. Texts with a suffix
 * apostrophe, such as Play'de, sit in double quotes to avoid escaping. The \n in idleBody is a
 * real line break.
 */
export const misc = {
  close: 'Kapat',
  closeMenu: 'Menüyü kapat',
  goBack: 'Geri dön',
  otherTab: {
    title: 'Marlevo başka bir sekmede açık',
    advice: 'Orada kapat, burada devam etsin.',
  },
  segments: {
    daily: 'Günlük',
    weekly: 'Haftalık',
    monthly: 'Aylık',
    advanced: 'Gelişmiş',
  },
  screens: {
    logSession: 'Oturum Ekle',
    feedback: 'Geri Bildirim Gönder',
    sessionDetail: 'Oturum Ayrıntıları',
    widgets: "Widget'lar",
    focusAlarm: 'Odak Alarmı',
    appBlocker: 'Uygulama Engelleyici',
    allSessions: 'Tüm Oturumlar',
    shareRecap: 'İlerlemeni paylaş',
    dailyGoals: 'Her Gün İçin Hedef',
    rearrangeSubjects: 'Dersleri sırala',
  },
  errorBoundary: {
    title: 'Bir şeyler ters gitti',
    message: 'Kaydettiğin oturumlar güvende. Tekrar dene; sorun sürerse uygulamayı yeniden başlat.',
    tryAgain: 'Tekrar Dene',
    full: 'Bu cihazda yer kalmadı. Biraz yer aç, sonra tekrar dene.',
    damaged: 'Çalışma verilerinin dosyası hasarlı. Tekrar denemek işe yaramazsa uygulama verilerini sıfırla.',
    resetMessage:
      'Hasarlı dosya bir kenara konur ve yenisi başlar. Çevrimiçi senkronize edilen veya yedeklenen her şey geri gelir.',
  },
  update: {
    requiredTitle: 'Güncelleme Gerekli',
    requiredMessage:
      "Devam etmek için Marlevo'nun yeni sürümü gerekiyor. Bu güncelleme dışa/içe aktarma, birden fazla cihaza otomatik senkronizasyon ve önemli iyileştirmeler içeriyor.",
    requiredMessageVersion:
      "Devam etmek için Marlevo'nun yeni sürümü ({{version}}) gerekiyor. Bu güncelleme dışa/içe aktarma, birden fazla cihaza otomatik senkronizasyon ve önemli iyileştirmeler içeriyor.",
    availableTitle: 'Güncelleme Mevcut',
    availableMessage:
      "Marlevo'nun yeni sürümü çıktı: dışa/içe aktarma, birden fazla cihaza otomatik senkronizasyon ve başka iyileştirmeler seni bekliyor.",
    availableMessageVersion:
      "Marlevo'nun yeni sürümü ({{version}}) çıktı: dışa/içe aktarma, birden fazla cihaza otomatik senkronizasyon ve başka iyileştirmeler seni bekliyor.",
    updateNow: 'Şimdi güncelle',
    later: 'Sonra',
  },
  rating: {
    idleBody: 'Daha iyi bir deneyim için çok çalışıyoruz.\nBizi değerlendirirsen çok seviniriz.',
    lowTitle: 'Ah, olamaz!',
    lowBody: 'Lütfen bize geri bildirim gönder.',
    highTitle: 'Biz de seni seviyoruz!',
    highBody: 'Geri bildirimin için teşekkürler.',
    starA11y_one: '{{count}} yıldız',
    starA11y_other: '{{count}} yıldız',
    bestHint: 'Alabileceğimiz en iyi puan :)',
    rateOnPlay: "Google Play'de değerlendir",
    rate: 'Değerlendir',
  },
} as const;
