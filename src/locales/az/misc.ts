/**
 * Holds Azerbaijani text for navigation labels, screen titles, the error screen, update prompts
 * and the rating dialog. Update messages come in pairs: the Version variant needs a version value,
 * while the plain one reads correctly without it, so wording changes belong in both. The two
 * starA11y forms follow the i18next plural suffixes and are identical because an Azerbaijani noun
 * stays singular after a number; a count of 1 or 4 gives "1 ulduz" or "4 ulduz". The error texts
 * separate a full device, where freeing space helps, from a damaged data file, where a reset is
 * offered if retrying fails. The \n in idleBody is a deliberate line break inside the string.
 */
export const misc = {
  close: 'Bağla',
  closeMenu: 'Menyunu bağla',
  goBack: 'Geri qayıt',
  otherTab: {
    title: 'Marlevo başqa tabda açıqdır',
    advice: 'Orada bağla, burada davam etsin.',
  },
  segments: {
    daily: 'Gündəlik',
    weekly: 'Həftəlik',
    monthly: 'Aylıq',
    advanced: 'Ətraflı',
  },
  screens: {
    logSession: 'Sessiya əlavə et',
    feedback: 'Rəy göndər',
    sessionDetail: 'Sessiya təfərrüatları',
    widgets: 'Vidjetlər',
    focusAlarm: 'Fokus zəngi',
    appBlocker: 'Tətbiq bloklayıcısı',
    allSessions: 'Bütün sessiyalar',
    shareRecap: 'İrəliləyişini paylaş',
    dailyGoals: 'Hər gün üçün hədəf',
    rearrangeSubjects: 'Fənləri sırala',
  },
  errorBoundary: {
    title: 'Nəsə səhv getdi',
    message: 'Yadda saxladığın sessiyalar yerindədir. Yenidən cəhd et, təkrarlansa, tətbiqi yenidən başlat.',
    tryAgain: 'Yenidən cəhd et',
    full: 'Bu cihazda yer qalmayıb. Bir az yer boşalt və yenidən cəhd et.',
    damaged: 'Dərs məlumatlarının faylı zədələnib. Yenidən cəhd kömək etməsə, tətbiq məlumatlarını sıfırla.',
    resetMessage:
      'Zədələnmiş fayl kənara qoyulur və yenisi başlayır. Onlayn sinxronlaşdırılan və ya ehtiyat nüsxəsi olan məlumatlar qayıdır.',
  },
  update: {
    requiredTitle: 'Yeniləmə tələb olunur',
    requiredMessage:
      'Davam etmək üçün Marlevo-nun yeni versiyası lazımdır. Bu yeniləmədə ixrac/idxal, bir neçə cihazla avtomatik sinxronizasiya və vacib təkmilləşdirmələr var.',
    requiredMessageVersion:
      'Davam etmək üçün Marlevo-nun yeni versiyası ({{version}}) lazımdır. Bu yeniləmədə ixrac/idxal, bir neçə cihazla avtomatik sinxronizasiya və vacib təkmilləşdirmələr var.',
    availableTitle: 'Yeniləmə var',
    availableMessage:
      'Marlevo-nun yeni versiyası çıxıb: ixrac/idxal, bir neçə cihazla avtomatik sinxronizasiya və başqa təkmilləşdirmələr.',
    availableMessageVersion:
      'Marlevo-nun yeni versiyası ({{version}}) çıxıb: ixrac/idxal, bir neçə cihazla avtomatik sinxronizasiya və başqa təkmilləşdirmələr.',
    updateNow: 'İndi yenilə',
    later: 'Sonra',
  },
  rating: {
    idleBody: 'Tətbiqi daha rahat etmək üçün çox çalışırıq.\nBizi qiymətləndirsən, çox şad olarıq.',
    lowTitle: 'Heyif!',
    lowBody: 'Rəyini bizimlə bölüş.',
    highTitle: 'Biz də səni sevirik!',
    highBody: 'Rəyin üçün sağ ol.',
    starA11y_one: '{{count}} ulduz',
    starA11y_other: '{{count}} ulduz',
    bestHint: 'Ala biləcəyimiz ən yaxşısı :)',
    rateOnPlay: 'Google Play-də qiymətləndir',
    rate: 'Qiymətləndir',
  },
} as const;
