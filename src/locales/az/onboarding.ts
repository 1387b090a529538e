/**
 * Provides the Azerbaijani text for the introductory steps, from the welcome through subjects and
 * a daily goal to notifications. The accent tags mark the part of a title to be styled
 * differently, so both tags must stay balanced and move with the words when a sentence is
 * reordered. Metric values are fixed sample strings rather than slots, which is why units and
 * suffixes are written into them; "104-dən 34" means 34 out of 104, with the total first. Braced
 * names are filled in later: step 2 of total 5 gives "Addım 2 / 5". The notification texts include
 * a reminder line with a time slot and sample timer wording with its pause and stop labels.
 */
export const onboarding = {
  goBack: 'Geri qayıt',
  stepOf: 'Addım {{step}} / {{total}}',
  fallbackSubject: 'Dərs',
  getStarted: 'Başla',
  allowNotifications: 'Bildirişlərə icazə ver',
  continue: 'Davam et',
  notNow: 'İndi yox',
  notNowA11y: 'İndi yox, bildirişləri açma',
  welcome: {
    title: '<accent>Marlevo</accent>-ya xoş gəldin',
    subtitle: 'Elə bir dərs vərdişi qur ki,\nhəm fokuslanasan, həm zövq alasan.',
  },
  groups: {
    title: '<accent>Birlikdə</accent> oxu.',
    subtitle: 'Qruplara qoşul və həftəlik liderlər cədvəlində yüksəl.',
    sampleGroup: 'Dərs dostları',
    sceneA11y: 'Dərs qrupunun həftəlik liderlər cədvəli və indi oxuyan dostlar',
  },
  metricsStep: {
    title: '<accent>Hər şeyi</accent> izlə.',
    subtitle: 'Seriyalar, saatlar, fənlər — hamısı avtomatik.',
  },
  metrics: {
    currentStreak: {
      label: 'Cari seriya',
      value: '12 gün',
    },
    timeFocused: {
      label: 'Fokus vaxtı',
      value: '1 st 40 dəq',
    },
    bestDay: {
      label: 'Ən yaxşı gün',
      value: '3 st 20 dəq',
    },
    momentum: {
      label: 'Temp',
      value: '1.4x',
    },
    longestSession: {
      label: 'Ən uzun sessiya',
      value: '2 st 15 dəq',
    },
    goldenHours: {
      label: 'Qızıl saatlar',
      value: 'Çər 09:00',
    },
    topSubject: {
      label: 'Əsas fənn',
      value: 'Riyaziyyat',
    },
    focusPunchCard: {
      label: 'Fokus cədvəli',
      value: 'Zirvə 09:00',
    },
    activeDays: {
      label: 'Aktiv günlər',
      value: '30-dan 21',
    },
    sessionDepth: {
      label: 'Sessiya dərinliyi',
      value: 'median 45 dəq',
    },
    personalRecords: {
      label: 'Şəxsi rekordlar',
      value: 'Bütün zamanlar',
    },
    subjectDeepDive: {
      label: 'Fənlər üzrə analiz',
      value: '6 fənn',
    },
    peakHour: {
      label: 'Zirvə saatı',
      value: '14:00',
    },
    activityCalendar: {
      label: 'Fəallıq təqvimi',
      value: '128 sessiya',
    },
    weeklyProgress: {
      label: 'Həftəlik irəliləyiş',
      value: '12 st 30 dəq',
    },
    subjectEvolution: {
      label: 'Fənlərin inkişafı',
      value: '+2.4 st',
    },
    goalsHit: {
      label: 'Çatılan hədəflər',
      value: '18 dəfə',
    },
    dailyAverage: {
      label: 'Gündəlik orta',
      value: '2 st 16 dəq',
    },
    averageSession: {
      label: 'Orta sessiya',
      value: '38 dəq',
    },
    achievementsEarned: {
      label: 'Qazanılan nailiyyətlər',
      value: '104-dən 34',
    },
  },
  appBlocker: {
    title: 'Tətbiqləri <accent>blokla.</accent>',
    subtitle: 'Taymerin bitənədək kilidli qalırlar.',
    sceneA11y: 'Fokus taymeri işləyərkən fikir yayındıran tətbiqlər kilidlənir',
    focusMode: 'Fokus rejimi',
  },
  subjects: {
    title: '<accent>İstənilən şeyi</accent> oxu.',
    subtitle: 'İndi bir neçəsini seç, qalanını sonra əlavə edərsən.',
    addPlaceholder: 'Öz fənnini əlavə et',
    addA11y: 'Fənn əlavə et',
  },
  goal: {
    title: '<accent>Kiçikdən</accent> başla.',
    subtitle: 'Kiçik günlərdən böyük aylar yaranır.',
    weekly: 'Həftədə təxminən {{hours}} saat',
    presetEasy: 'Yüngül başlanğıc',
    presetSteady: 'Sabit',
    presetFocused: 'Fokuslu',
    presetA11y: '{{label}}, gündə {{goal}}',
  },
  notifications: {
    title: '<accent>Hər gün</accent> gəl.',
    subtitle: 'Gündə bir dəfə, saat {{time}} olanda. Vəssalam.',
    timerTitle: '⚡ Oxuyursan: {{subject}}',
    timerBody: '⏱️ Dərs sessiyası davam edir',
    pause: 'Fasilə',
    stop: 'Dayandır',
  },
} as const;
