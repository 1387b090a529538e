/**
 * Supplies the Turkish texts for the first-run steps, from the welcome through groups, metrics,
 * app blocking, subjects and goal to notifications. The <accent> pair marks the words to stand
 * out, so both tags must survive an edit; in the welcome title the suffix 'ya stays outside them.
 * The values under metrics are fixed samples without placeholders, so their units and decimal
 * comma are written by hand, as in "1,4x" and "1 sa 40 dk". Number suffixes follow pronunciation:
 * "104'te 34" means 34 out of 104, and another total may need a different ending. With step 2 and
 * total 6, stepOf reads "Adım 2 / 6".
 */
export const onboarding = {
  goBack: 'Geri dön',
  stepOf: 'Adım {{step}} / {{total}}',
  fallbackSubject: 'Çalışma',
  getStarted: 'Başlayalım',
  allowNotifications: 'Bildirimlere izin ver',
  continue: 'Devam',
  notNow: 'Şimdi değil',
  notNowA11y: 'Şimdi değil, bildirimleri açma',
  welcome: {
    title: "<accent>Marlevo</accent>'ya hoş geldin",
    subtitle: 'Gerçekten keyif alacağın,\nodaklı bir çalışma alışkanlığı edin.',
  },
  groups: {
    title: 'Birlikte <accent>çalış.</accent>',
    subtitle: 'Gruplara katıl, haftalık sıralamada yüksel.',
    sampleGroup: 'Çalışma Ekibi',
    sceneA11y: 'Bir çalışma grubunun haftalık liderlik tablosu ve şu an çalışan arkadaşlar',
  },
  metricsStep: {
    title: '<accent>Her şeyi</accent> takip et.',
    subtitle: 'Seriler, saatler, dersler — hepsi otomatik.',
  },
  metrics: {
    currentStreak: {
      label: 'Mevcut Seri',
      value: '12 gün',
    },
    timeFocused: {
      label: 'Odak Süresi',
      value: '1 sa 40 dk',
    },
    bestDay: {
      label: 'En İyi Gün',
      value: '3 sa 20 dk',
    },
    momentum: {
      label: 'Tempo',
      value: '1,4x',
    },
    longestSession: {
      label: 'En Uzun Oturum',
      value: '2 sa 15 dk',
    },
    goldenHours: {
      label: 'Altın Saatler',
      value: 'Çar 09:00',
    },
    topSubject: {
      label: 'En Çok Çalışılan Ders',
      value: 'Matematik',
    },
    focusPunchCard: {
      label: 'Odak Kartı',
      value: 'Zirve 09:00',
    },
    activeDays: {
      label: 'Aktif Günler',
      value: '30 günde 21',
    },
    sessionDepth: {
      label: 'Oturum Derinliği',
      value: 'medyan 45 dk',
    },
    personalRecords: {
      label: 'Kişisel Rekorlar',
      value: 'Tüm zamanlar',
    },
    subjectDeepDive: {
      label: 'Ders Analizi',
      value: '6 ders',
    },
    peakHour: {
      label: 'Zirve Saat',
      value: '14:00',
    },
    activityCalendar: {
      label: 'Etkinlik Takvimi',
      value: '128 oturum',
    },
    weeklyProgress: {
      label: 'Haftalık İlerleme',
      value: '12 sa 30 dk',
    },
    subjectEvolution: {
      label: 'Ders Gelişimi',
      value: '+2,4 sa',
    },
    goalsHit: {
      label: 'Ulaşılan Hedefler',
      value: '18 kez',
    },
    dailyAverage: {
      label: 'Günlük Ortalama',
      value: '2 sa 16 dk',
    },
    averageSession: {
      label: 'Ortalama Oturum',
      value: '38 dk',
    },
    achievementsEarned: {
      label: 'Kazanılan Başarımlar',
      value: "104'te 34",
    },
  },
  appBlocker: {
    title: '<accent>Uygulamaları</accent> engelle.',
    subtitle: 'Süre dolana kadar kilitli kalırlar.',
    sceneA11y: 'Odak zamanlayıcın çalışırken dikkat dağıtan uygulamalar kilitlenir',
    focusMode: 'Odak modu',
  },
  subjects: {
    title: '<accent>Her şeyi</accent> çalış.',
    subtitle: 'Şimdi birkaçını seç, gerisini istediğin zaman ekle.',
    addPlaceholder: 'Kendi dersini ekle',
    addA11y: 'Ders ekle',
  },
  goal: {
    title: '<accent>Küçük</accent> başla.',
    subtitle: 'Küçük günler birikir, büyük aylara dönüşür.',
    weekly: 'Haftada yaklaşık {{hours}} sa',
    presetEasy: 'Kolay başlangıç',
    presetSteady: 'İstikrarlı',
    presetFocused: 'Odaklı',
    presetA11y: '{{label}}, günde {{goal}}',
  },
  notifications: {
    title: '<accent>Her gün</accent> gel.',
    subtitle: 'Günde bir kez, saat {{time}} olunca. Hepsi bu.',
    timerTitle: '⚡ Çalışılıyor: {{subject}}',
    timerBody: '⏱️ Çalışma oturumu sürüyor',
    pause: 'Duraklat',
    stop: 'Durdur',
  },
} as const;
