/**
 * Holds the Azerbaijani text for achievements, levels, medals and progress. Each _one and _other
 * pair repeats the same words because the noun stays singular after a number, yet both keys serve
 * plural lookup. Word order differs by template: done 3 and goal 10 give "3 / 10" in the plain
 * form but "10 sessiyadan 3" for sessions, so slots are matched by name, not position. The XP and
 * day suffixes begin with a space that separates them from the number. Item descriptions spell out
 * their thresholds, as 25 in sessions_25, so changing an award rule means editing its text too.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'Cəmlərin və növbəti hədəf',
    nextUp: 'Növbəti',
    collections: 'Kolleksiyalar',
    levelCostFootnote: 'Hər səviyyə əvvəlkindən çox XP tələb edir.',
    xpHistory: 'XP tarixçəsi',
    historySubtitle_one: '{{count}} nailiyyətdən {{xp}} XP',
    historySubtitle_other: '{{count}} nailiyyətdən {{xp}} XP',
  },
  levelCard: {
    aboutLevels: 'Səviyyələr haqqında',
    level: 'Səviyyə',
    xpSuffix: ' XP',
    topLevel: 'Ən yüksək səviyyəyə çatdın.',
    xpToLevel: 'Səviyyə {{level}} üçün {{xp}} XP qalıb',
    medalA11y: '{{count}} {{medal}}, hamısına bax',
    earnedOfTotal: '{{total}} nailiyyətdən {{earned}} qazanılıb',
    xpHistory: 'XP tarixçəsi',
  },
  levelsSheet: {
    title: 'Səviyyələr',
    subtitle_one: '{{count}} səviyyə · hər biri əvvəlkindən çox XP tələb edir',
    subtitle_other: '{{count}} səviyyə · hər biri əvvəlkindən çox XP tələb edir',
    intro:
      'Qazandığın hər nailiyyət XP gətirir, səviyyəni isə XP-n müəyyən edir. Səviyyə tətbiqdə keçirdiyin vaxtla yox, tamamladıqlarınla artır.',
    start: 'Başlanğıc',
    xpAmount: '{{xp}} XP',
    you: 'Sən',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'Qazanılıb · +{{xp}} XP',
    notYet: 'Hələ yox · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} / {{goal}}',
    sessions_one: '{{goal}} sessiyadan {{done}}',
    sessions_other: '{{goal}} sessiyadan {{done}}',
    days_one: '{{goal}} gündən {{done}}',
    days_other: '{{goal}} gündən {{done}}',
    subjects_one: '{{goal}} fəndən {{done}}',
    subjects_other: '{{goal}} fəndən {{done}}',
    weeks_one: '{{goal}} həftədən {{done}}',
    weeks_other: '{{goal}} həftədən {{done}}',
    months_one: '{{goal}} aydan {{done}}',
    months_other: '{{goal}} aydan {{done}}',
  },
  nextUp: {
    sessionsToGo_one: '{{count}} sessiya qalıb',
    sessionsToGo_other: '{{count}} sessiya qalıb',
    daysToGo_one: '{{count}} gün qalıb',
    daysToGo_other: '{{count}} gün qalıb',
    subjectsToGo_one: '{{count}} fənn qalıb',
    subjectsToGo_other: '{{count}} fənn qalıb',
    minutesToGo_one: '{{count}} dəq qalıb',
    minutesToGo_other: '{{count}} dəq qalıb',
    hoursToGo_one: '{{count}} saat qalıb',
    hoursToGo_other: '{{count}} saat qalıb',
  },
  collectionCard: {
    a11y: '{{label}}, {{total}} nailiyyətdən {{earned}} qazanılıb',
    allEarned_one: 'Hamısı qazanılıb ({{count}})',
    allEarned_other: 'Hamısı qazanılıb ({{count}})',
    earnedOf: '{{earned}} / {{total}}',
  },
  collectionSheet: {
    subtitle: '{{total}} nailiyyətdən {{earned}} qazanılıb · {{blurb}}',
  },
  totals: {
    sessions: 'Sessiya',
    hours_one: 'Saat',
    hours_other: 'Saat',
    minutes_one: 'Dəqiqə',
    minutes_other: 'Dəqiqə',
    currentStreak: 'Cari seriya',
    daySuffix_one: ' gün',
    daySuffix_other: ' gün',
    activeDays: 'Aktiv günlər',
  },
  collections: {
    sessions: {
      label: 'Sessiyalar',
      blurb: 'Tamamlanan sessiyalar',
    },
    duration: {
      label: 'Saatlar',
      blurb: 'Fokus vaxtı',
    },
    streak: {
      label: 'Seriyalar',
      blurb: 'Ardıcıl günlər',
    },
    goal_met: {
      label: 'Hədəflər',
      blurb: 'Çatılan gündəlik hədəflər',
    },
    subjects: {
      label: 'Fənlər',
      blurb: 'Oxunan fənlər',
    },
    special: {
      label: 'Xüsusi',
      blurb: 'Birdəfəlik uğurlar',
    },
  },
  groups: {
    gettingStarted: 'Başlanğıc',
    deepFocus: 'Dərin fokus',
    bigDays: 'Böyük günlər',
    daysStudied: 'Oxunan günlər',
    weekends: 'Həftə sonları',
    subjectDepth: 'Fənn dərinliyi',
    earlyBird: 'Erkən quş',
    nightOwl: 'Gecə bayquşu',
    busyDays: 'Məşğul günlər',
    perfectWeeks: 'Mükəmməl həftələr',
    longevity: 'Uzunmüddətlilik',
    oneOffs: 'Birdəfəlik',
  },
  medals: {
    bronze: 'Bürünc',
    silver: 'Gümüş',
    gold: 'Qızıl',
    legendary: 'Əfsanəvi',
  },
  medalBlurbs: {
    bronze: 'bürünc pillələr',
    silver: 'gümüş pillələr',
    gold: 'qızıl pillələr',
    legendary: 'ən çətin pillələr',
  },
  levels: {
    novice: {
      title: 'Yeni başlayan',
      meaning: 'Yola təzəcə çıxırsan',
    },
    apprentice: {
      title: 'Şagird',
      meaning: 'Öyrənməyi öyrənirsən',
    },
    student: {
      title: 'Tələbə',
      meaning: 'Karandaşın yonulub, dərsə hazırsan',
    },
    scholar: {
      title: 'Alim',
      meaning: 'Haşiyələri də oxuyursan',
    },
    adept: {
      title: 'Bacarıqlı',
      meaning: 'Saatların hara getdiyini bilirsən',
    },
    specialist: {
      title: 'Mütəxəssis',
      meaning: 'Dərinə gedib orada qalırsan',
    },
    expert: {
      title: 'Ekspert',
      meaning: 'Çətin fəsilləri asan göstərirsən',
    },
    veteran: {
      title: 'Veteran',
      meaning: 'İmtahan mövsümündə də sarsılmırsan',
    },
    master: {
      title: 'Usta',
      meaning: 'Deyilmədən oturub oxuyursan',
    },
    grandmaster: {
      title: 'Qrossmeyster',
      meaning: 'Üç fəsil irəlini düşünürsən',
    },
    champion: {
      title: 'Çempion',
      meaning: 'İmtahan başlamamış qalib gəlirsən',
    },
    luminary: {
      title: 'Nur saçan',
      meaning: 'Bütün kitabxananı işıqlandırırsan',
    },
    virtuoso: {
      title: 'Virtuoz',
      meaning: 'Hər fənni notsuz ifa edirsən',
    },
    sage: {
      title: 'Müdrik',
      meaning: 'Suala daha yaxşı sualla cavab verirsən',
    },
    paragon: {
      title: 'Nümunə',
      meaning: 'Konspektin əldən-ələ gəzir',
    },
    titan: {
      title: 'Titan',
      meaning: 'Səhər yeməyinədək bir dərslik bitirirsən',
    },
    legend: {
      title: 'Əfsanə',
      meaning: 'Oxu zallarında adın dillərdədir',
    },
    myth: {
      title: 'Mif',
      meaning: 'Deyilənə görə, imtahan həftəsini sevirsən',
    },
    immortal: {
      title: 'Ölümsüz',
      meaning: 'Bütün tədris proqramlarını yola salmısan',
    },
    transcendent: {
      title: 'Hüdudsuz',
      meaning: 'Sübut ediləsi heç nə, öyrəniləsi hər şey',
    },
  },
  items: {
    sessions_1: {
      title: 'İlk səhifə',
      description: 'İlk oxu sessiyanı tamamla',
    },
    sessions_3: {
      title: 'Het-trik',
      description: '3 oxu sessiyası tamamla',
    },
    sessions_5: {
      title: 'Vur beşi',
      description: '5 oxu sessiyası tamamla',
    },
    sessions_10: {
      title: 'İkirəqəmli',
      description: '10 oxu sessiyası tamamla',
    },
    sessions_15: {
      title: 'Ritmi tutdun',
      description: '15 oxu sessiyası tamamla',
    },
    sessions_25: {
      title: 'Vərdiş adamı',
      description: '25 oxu sessiyası tamamla',
    },
    sessions_50: {
      title: 'Əlli təzə başlanğıc',
      description: '50 oxu sessiyası tamamla',
    },
    sessions_100: {
      title: 'Yüzbaşı',
      description: '100 oxu sessiyası tamamla',
    },
    sessions_250: {
      title: 'Masanın sakini',
      description: '250 oxu sessiyası tamamla',
    },
    sessions_500: {
      title: 'Başlamaqdan doymayan',
      description: '500 oxu sessiyası tamamla',
    },
    sessions_750: {
      title: 'Masa sənsiz darıxır',
      description: '750 oxu sessiyası tamamla',
    },
    sessions_1000: {
      title: 'Minlər klubu',
      description: '1000 oxu sessiyası tamamla',
    },
    duration_1: {
      title: 'İlk saat',
      description: 'Cəmi 1 saat oxu',
    },
    duration_2: {
      title: 'Qoşa seans',
      description: 'Cəmi 2 saat oxu',
    },
    duration_5: {
      title: 'Yerini isitdin',
      description: 'Cəmi 5 saat oxu',
    },
    duration_10: {
      title: 'Ehtiyatda on saat',
      description: 'Cəmi 10 saat oxu',
    },
    duration_15: {
      title: 'Yavaş-yavaş alışırsan',
      description: 'Cəmi 15 saat oxu',
    },
    duration_25: {
      title: '25 saatlıq veteran',
      description: 'Cəmi 25 saat oxu',
    },
    duration_50: {
      title: 'İki sutka dərində',
      description: 'Cəmi 50 saat oxu',
    },
    duration_75: {
      title: 'Üç sutkanın cövhəri',
      description: 'Cəmi 75 saat oxu',
    },
    duration_100: {
      title: 'Üçrəqəmli',
      description: 'Cəmi 100 saat oxu',
    },
    duration_150: {
      title: 'Altıgünlük həftə',
      description: 'Cəmi 150 saat oxu',
    },
    duration_250: {
      title: 'On günlük müdriklik',
      description: 'Cəmi 250 saat oxu',
    },
    duration_350: {
      title: 'İki həftəlik fokus',
      description: 'Cəmi 350 saat oxu',
    },
    duration_500: {
      title: 'Minin yarısı',
      description: 'Cəmi 500 saat oxu',
    },
    duration_750: {
      title: 'Saatlardan bir ay',
      description: 'Cəmi 750 saat oxu',
    },
    duration_1000: {
      title: 'Dördrəqəmli zəka',
      description: 'Cəmi 1000 saat oxu',
    },
    duration_1500: {
      title: 'Saatların keşikçisi',
      description: 'Cəmi 1500 saat oxu',
    },
    streak_2: {
      title: 'Yenə buradasan',
      description: 'Ardıcıl 2 gün oxu',
    },
    streak_3: {
      title: 'Dalbadal üç',
      description: 'Ardıcıl 3 gün oxu',
    },
    streak_5: {
      title: 'Məktəb həftəsi',
      description: 'Ardıcıl 5 gün oxu',
    },
    streak_7: {
      title: 'Yeddidən yeddi',
      description: 'Ardıcıl 7 gün oxu',
    },
    streak_10: {
      title: 'Sürət yığdın',
      description: 'Ardıcıl 10 gün oxu',
    },
    streak_14: {
      title: 'İki həftə dalbadal',
      description: 'Ardıcıl 14 gün oxu',
    },
    streak_21: {
      title: 'Qayıbsız',
      description: 'Ardıcıl 21 gün oxu',
    },
    streak_30: {
      title: 'Dolu təqvim vərəqi',
      description: 'Ardıcıl 30 gün oxu',
    },
    streak_40: {
      title: 'Çillə çıxdı',
      description: 'Ardıcıl 40 gün oxu',
    },
    streak_60: {
      title: 'Altmış gün, eyni addım',
      description: 'Ardıcıl 60 gün oxu',
    },
    streak_75: {
      title: 'Yolun dörddə üçü',
      description: 'Ardıcıl 75 gün oxu',
    },
    streak_90: {
      title: 'Mövsümlük bilet',
      description: 'Ardıcıl 90 gün oxu',
    },
    streak_100: {
      title: 'Yüz günlük seriya',
      description: 'Ardıcıl 100 gün oxu',
    },
    streak_150: {
      title: 'Qarşısıalınmaz',
      description: 'Ardıcıl 150 gün oxu',
    },
    streak_200: {
      title: 'İki yüz qürub',
      description: 'Ardıcıl 200 gün oxu',
    },
    streak_300: {
      title: 'Finiş düzü',
      description: 'Ardıcıl 300 gün oxu',
    },
    streak_365: {
      title: 'Günəş ətrafında bir dövr',
      description: 'Ardıcıl 365 gün oxu',
    },
    goal_1: {
      title: 'Düz hədəfə',
      description: 'Gündəlik dərs hədəfinə çat',
    },
    goal_3: {
      title: 'Təsadüf deyil',
      description: 'Gündəlik hədəfinə 3 dəfə çat',
    },
    goal_5: {
      title: 'Bir ovuc qələbə',
      description: 'Gündəlik hədəfinə 5 dəfə çat',
    },
    goal_10: {
      title: 'On üzərindən on',
      description: 'Gündəlik hədəfinə 10 dəfə çat',
    },
    goal_15: {
      title: 'Hədəf ovçusu',
      description: 'Gündəlik hədəfinə 15 dəfə çat',
    },
    goal_20: {
      title: 'Sözünün sahibi',
      description: 'Gündəlik hədəfinə 20 dəfə çat',
    },
    goal_30: {
      title: 'Qaya kimi etibarlı',
      description: 'Gündəlik hədəfinə 30 dəfə çat',
    },
    goal_50: {
      title: 'Sərrast nişançı',
      description: 'Gündəlik hədəfinə 50 dəfə çat',
    },
    goal_75: {
      title: 'Saat kimi',
      description: 'Gündəlik hədəfinə 75 dəfə çat',
    },
    goal_100: {
      title: 'Yüz sərrast atəş',
      description: 'Gündəlik hədəfinə 100 dəfə çat',
    },
    goal_150: {
      title: 'Oxu daşa dəyməyən',
      description: 'Gündəlik hədəfinə 150 dəfə çat',
    },
    goal_200: {
      title: 'Hədəflər səndən qorxur',
      description: 'Gündəlik hədəfinə 200 dəfə çat',
    },
    subjects_2: {
      title: 'Bir əldə iki qarpız',
      description: '2 fərqli fənn oxu',
    },
    subjects_3: {
      title: 'Üçlü hücum',
      description: '3 fərqli fənn oxu',
    },
    subjects_4: {
      title: 'Dörd bir yan',
      description: '4 fərqli fənn oxu',
    },
    subjects_5: {
      title: 'Hərəsindən bir az',
      description: '5 fərqli fənn oxu',
    },
    subjects_6: {
      title: 'Ağır çanta',
      description: '6 fərqli fənn oxu',
    },
    subjects_8: {
      title: 'Səkkizayaq rejimi',
      description: '8 fərqli fənn oxu',
    },
    subjects_10: {
      title: 'Canlı kitabxana',
      description: '10 fərqli fənn oxu',
    },
    subjects_12: {
      title: 'Hər şeylə maraqlanan',
      description: '12 fərqli fənn oxu',
    },
    power_hour: {
      title: 'Güc saatı',
      description: '1 saatlıq bir sessiya tamamla',
    },
    deep_work: {
      title: 'Dərin iş',
      description: '2 saatlıq bir sessiya tamamla',
    },
    marathoner: {
      title: 'Marafonçu',
      description: '3 saatlıq bir sessiya tamamla',
    },
    ultra_focus: {
      title: 'Nə bildiriş?',
      description: '4 saatlıq bir sessiya tamamla',
    },
    iron_focus: {
      title: 'Dəmir fokus',
      description: '5 saatlıq bir sessiya tamamla',
    },
    hyper_focus: {
      title: 'Yarım növbə',
      description: 'Bir gündə 4 saat oxu',
    },
    big_day_6: {
      title: 'Kitab başında bir gün',
      description: 'Bir gündə 6 saat oxu',
    },
    big_day_8: {
      title: 'Tam növbə',
      description: 'Bir gündə 8 saat oxu',
    },
    big_day_10: {
      title: 'Əlavə iş saatı',
      description: 'Bir gündə 10 saat oxu',
    },
    days_10: {
      title: 'Tanış sima',
      description: '10 fərqli gündə oxu',
    },
    days_25: {
      title: 'Daimi qonaq',
      description: '25 fərqli gündə oxu',
    },
    days_50: {
      title: 'Əlli xoş gün',
      description: '50 fərqli gündə oxu',
    },
    days_100: {
      title: 'Şərəf lövhəsi',
      description: '100 fərqli gündə oxu',
    },
    days_200: {
      title: 'İlin yarıdan çoxu',
      description: '200 fərqli gündə oxu',
    },
    days_365: {
      title: 'Günlərdən bir il',
      description: '365 fərqli gündə oxu',
    },
    weekend_conqueror: {
      title: 'Səmərəli həftə sonu',
      description: 'Bir həftə sonunda 3 saat oxu',
    },
    weekend_10: {
      title: 'Bazar ertəsi tez gəldi',
      description: 'Bir həftə sonunda 10 saat oxu',
    },
    weekend_25: {
      title: 'İki gün, bir masa',
      description: 'Bir həftə sonunda 25 saat oxu',
    },
    subject_specialist: {
      title: 'Əlifba arxada qaldı',
      description: 'Bir fənnə 10 saat ayır',
    },
    subject_expert: {
      title: 'Nə istəyirsən, soruş',
      description: 'Bir fənnə 25 saat ayır',
    },
    subject_authority: {
      title: 'Dərslik yaza bilərsən',
      description: 'Bir fənnə 50 saat ayır',
    },
    early_bird: {
      title: 'Erkən quş',
      description: 'Saat 08:00-dan əvvəl sessiyaya başla',
    },
    early_bird_10: {
      title: 'Zəngli saatı qabaqlayan',
      description: 'Saat 08:00-dan əvvəl 10 sessiyaya başla',
    },
    early_bird_50: {
      title: 'Günəşi oyadan',
      description: 'Saat 08:00-dan əvvəl 50 sessiyaya başla',
    },
    night_owl: {
      title: 'Gecə bayquşu',
      description: 'Saat 21:00-dan sonra sessiyaya başla',
    },
    night_owl_10: {
      title: 'Ay işığında',
      description: 'Saat 21:00-dan sonra 10 sessiyaya başla',
    },
    night_owl_50: {
      title: 'Ay səni tanıyır',
      description: 'Saat 21:00-dan sonra 50 sessiyaya başla',
    },
    busy_3: {
      title: 'Üç yeməkli süfrə',
      description: 'Bir gündə 3 sessiya tamamla',
    },
    busy_5: {
      title: 'Beşpərdəli tamaşa',
      description: 'Bir gündə 5 sessiya tamamla',
    },
    busy_8: {
      title: 'Bir də! Bir də!',
      description: 'Bir gündə 8 sessiya tamamla',
    },
    perfect_1: {
      title: 'Tam qələbə',
      description: 'Bir həftə ərzində oxuduğun hər gün hədəfinə çat',
    },
    perfect_4: {
      title: 'Ləkəsiz ay',
      description: '4 mükəmməl həftə keçir',
    },
    perfect_12: {
      title: 'Qüsursuz mövsüm',
      description: '12 mükəmməl həftə keçir',
    },
    months_3: {
      title: 'Kök saldın',
      description: '3 fərqli ayda oxu',
    },
    months_6: {
      title: 'Yarım il arxada',
      description: '6 fərqli ayda oxu',
    },
    months_12: {
      title: 'On iki vərəqin hamısı',
      description: '12 fərqli ayda oxu',
    },
    welcome: {
      title: 'Aramıza xoş gəldin',
      description: 'Marlevo-nu ilk dəfə aç',
    },
    midday_focus: {
      title: 'Beyin üçün nahar',
      description: 'Saat 12:00 ilə 14:00 arasında istənilən vaxt oxu',
    },
    weekend_warrior: {
      title: 'Həftə sonu cəngavəri',
      description: 'Eyni həftə sonunun hər iki günündə oxu',
    },
  },
} as const;
