/**
 * Supplies the Turkish achievement text: XP and level cards, progress lines, collections, medals,
 * level titles and individual awards. Paired _one and _other keys hold identical text because a
 * Turkish noun stays singular after a number, yet both are kept for plural lookup. The leading
 * space in ' XP' and ' gün' separates the suffix from the number it follows. Award thresholds are
 * written into the descriptions, so sessions_25 says 25 outright and a changed threshold needs new
 * text; thousands use a dot, as in '1.000'. perfect_1 spells out what a perfect week is, and
 * perfect_4 and perfect_12 rely on that meaning.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'Toplamların ve sıradakiler',
    nextUp: 'Sıradaki',
    collections: 'Koleksiyonlar',
    levelCostFootnote: 'Her seviye bir öncekinden daha fazla XP ister.',
    xpHistory: 'XP geçmişi',
    historySubtitle_one: '{{count}} başarımdan {{xp}} XP',
    historySubtitle_other: '{{count}} başarımdan {{xp}} XP',
  },
  levelCard: {
    aboutLevels: 'Seviyeler hakkında',
    level: 'Seviye',
    xpSuffix: ' XP',
    topLevel: 'En üst seviyeye ulaştın.',
    xpToLevel: '{{level}}. seviyeye {{xp}} XP kaldı',
    medalA11y: '{{count}} {{medal}}, tümünü gör',
    earnedOfTotal: '{{total}} içinden {{earned}} kazanıldı',
    xpHistory: 'XP geçmişi',
  },
  levelsSheet: {
    title: 'Seviyeler',
    subtitle_one: '{{count}} seviye · her biri öncekinden daha fazla XP ister',
    subtitle_other: '{{count}} seviye · her biri öncekinden daha fazla XP ister',
    intro:
      "Kazandığın her başarım XP getirir, seviyeni de XP'n belirler. Seviyeler uygulamada geçirdiğin süreyle değil, tamamladıklarınla yükselir.",
    start: 'Başlangıç',
    xpAmount: '{{xp}} XP',
    you: 'Sen',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'Kazanıldı · +{{xp}} XP',
    notYet: 'Henüz değil · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}} / {{goal}}',
    sessions_one: '{{done}} / {{goal}} oturum',
    sessions_other: '{{done}} / {{goal}} oturum',
    days_one: '{{done}} / {{goal}} gün',
    days_other: '{{done}} / {{goal}} gün',
    subjects_one: '{{done}} / {{goal}} ders',
    subjects_other: '{{done}} / {{goal}} ders',
    weeks_one: '{{done}} / {{goal}} hafta',
    weeks_other: '{{done}} / {{goal}} hafta',
    months_one: '{{done}} / {{goal}} ay',
    months_other: '{{done}} / {{goal}} ay',
  },
  nextUp: {
    sessionsToGo_one: '{{count}} oturum kaldı',
    sessionsToGo_other: '{{count}} oturum kaldı',
    daysToGo_one: '{{count}} gün kaldı',
    daysToGo_other: '{{count}} gün kaldı',
    subjectsToGo_one: '{{count}} ders kaldı',
    subjectsToGo_other: '{{count}} ders kaldı',
    minutesToGo_one: '{{count}} dk kaldı',
    minutesToGo_other: '{{count}} dk kaldı',
    hoursToGo_one: '{{count}} saat kaldı',
    hoursToGo_other: '{{count}} saat kaldı',
  },
  collectionCard: {
    a11y: '{{label}}, {{total}} içinden {{earned}} kazanıldı',
    allEarned_one: '{{count}} başarımın tümü kazanıldı',
    allEarned_other: '{{count}} başarımın tümü kazanıldı',
    earnedOf: '{{earned}} / {{total}}',
  },
  collectionSheet: {
    subtitle: '{{total}} içinden {{earned}} kazanıldı · {{blurb}}',
  },
  totals: {
    sessions: 'Oturum',
    hours_one: 'Saat',
    hours_other: 'Saat',
    minutes_one: 'Dakika',
    minutes_other: 'Dakika',
    currentStreak: 'Mevcut seri',
    daySuffix_one: ' gün',
    daySuffix_other: ' gün',
    activeDays: 'Aktif gün',
  },
  collections: {
    sessions: {
      label: 'Oturumlar',
      blurb: 'Tamamlanan oturumlar',
    },
    duration: {
      label: 'Saatler',
      blurb: 'Odaklanılan süre',
    },
    streak: {
      label: 'Seriler',
      blurb: 'Üst üste çalışılan günler',
    },
    goal_met: {
      label: 'Hedefler',
      blurb: 'Ulaşılan günlük hedefler',
    },
    subjects: {
      label: 'Dersler',
      blurb: 'Çalışılan dersler',
    },
    special: {
      label: 'Özel',
      blurb: 'Tek seferlik başarılar',
    },
  },
  groups: {
    gettingStarted: 'İlk adımlar',
    deepFocus: 'Derin odak',
    bigDays: 'Büyük günler',
    daysStudied: 'Çalışılan günler',
    weekends: 'Hafta sonları',
    subjectDepth: 'Derste derinleşme',
    earlyBird: 'Erkenci kuş',
    nightOwl: 'Gece kuşu',
    busyDays: 'Yoğun günler',
    perfectWeeks: 'Kusursuz haftalar',
    longevity: 'Uzun soluk',
    oneOffs: 'Tek seferlikler',
  },
  medals: {
    bronze: 'Bronz',
    silver: 'Gümüş',
    gold: 'Altın',
    legendary: 'Efsanevi',
  },
  medalBlurbs: {
    bronze: 'bronz basamaklar',
    silver: 'gümüş basamaklar',
    gold: 'altın basamaklar',
    legendary: 'en zor basamaklar',
  },
  levels: {
    novice: {
      title: 'Acemi',
      meaning: 'Yeni başlıyor',
    },
    apprentice: {
      title: 'Çırak',
      meaning: 'Öğrenmeyi öğreniyor',
    },
    student: {
      title: 'Öğrenci',
      meaning: 'Ciddi ciddi çalışıyor',
    },
    scholar: {
      title: 'Bilgin',
      meaning: 'Dipnotları bile okuyor',
    },
    adept: {
      title: 'Usta Çırak',
      meaning: 'Saatlerinin nereye gittiğini biliyor',
    },
    specialist: {
      title: 'Uzman Aday',
      meaning: 'Derine iniyor, orada kalıyor',
    },
    expert: {
      title: 'Uzman',
      meaning: 'Zor konuları kolaymış gibi gösteriyor',
    },
    veteran: {
      title: 'Kıdemli',
      meaning: 'Sınav döneminde kılı kıpırdamıyor',
    },
    master: {
      title: 'Usta',
      meaning: 'Kimse söylemeden dersin başına geçiyor',
    },
    grandmaster: {
      title: 'Büyük Usta',
      meaning: 'Üç ünite sonrasını düşünüyor',
    },
    champion: {
      title: 'Şampiyon',
      meaning: 'Daha sınav başlamadan kazanıyor',
    },
    luminary: {
      title: 'Işık Saçan',
      meaning: 'Bütün kütüphaneyi aydınlatıyor',
    },
    virtuoso: {
      title: 'Virtüöz',
      meaning: 'Her derse avucunun içi gibi hâkim',
    },
    sage: {
      title: 'Bilge',
      meaning: 'Soruya daha iyi bir soruyla cevap veriyor',
    },
    paragon: {
      title: 'Örnek',
      meaning: 'Notları elden ele dolaşıyor',
    },
    titan: {
      title: 'Titan',
      meaning: 'Kahvaltıdan önce koca kitapları deviriyor',
    },
    legend: {
      title: 'Efsane',
      meaning: 'Etüt salonlarında adı fısıldanıyor',
    },
    myth: {
      title: 'Mit',
      meaning: 'Sınav haftasını sevdiği rivayet ediliyor',
    },
    immortal: {
      title: 'Ölümsüz',
      meaning: 'Nice müfredatlar eskitti',
    },
    transcendent: {
      title: 'Aşkın',
      meaning: 'Kanıtlayacak şeyi yok, öğrenecek şeyi çok',
    },
  },
  items: {
    sessions_1: {
      title: 'İlk Sayfa',
      description: 'İlk çalışma oturumunu tamamla',
    },
    sessions_3: {
      title: 'Üçte Üç',
      description: '3 çalışma oturumu tamamla',
    },
    sessions_5: {
      title: 'Çak Bir Beşlik',
      description: '5 çalışma oturumu tamamla',
    },
    sessions_10: {
      title: 'Çift Haneler',
      description: '10 çalışma oturumu tamamla',
    },
    sessions_15: {
      title: 'Ritmini Buldun',
      description: '15 çalışma oturumu tamamla',
    },
    sessions_25: {
      title: 'Alışkanlık Meselesi',
      description: '25 çalışma oturumu tamamla',
    },
    sessions_50: {
      title: 'Elli Taze Başlangıç',
      description: '50 çalışma oturumu tamamla',
    },
    sessions_100: {
      title: 'Seçkin Yüzbaşı',
      description: '100 çalışma oturumu tamamla',
    },
    sessions_250: {
      title: 'Demirbaş',
      description: '250 çalışma oturumu tamamla',
    },
    sessions_500: {
      title: 'Başlamalara Doyamayan',
      description: '500 çalışma oturumu tamamla',
    },
    sessions_750: {
      title: 'Masan Seni Özlüyor',
      description: '750 çalışma oturumu tamamla',
    },
    sessions_1000: {
      title: 'Bin Başlangıç',
      description: '1.000 çalışma oturumu tamamla',
    },
    duration_1: {
      title: '1 Saat Kulübü',
      description: 'Toplam 1 saat çalış',
    },
    duration_2: {
      title: 'Çifte Seans',
      description: 'Toplam 2 saat çalış',
    },
    duration_5: {
      title: '5 Saat Kulübü',
      description: 'Toplam 5 saat çalış',
    },
    duration_10: {
      title: 'On Saat Cepte',
      description: 'Toplam 10 saat çalış',
    },
    duration_15: {
      title: 'Yerine Alıştın',
      description: 'Toplam 15 saat çalış',
    },
    duration_25: {
      title: '25 Saatlik Kıdemli',
      description: 'Toplam 25 saat çalış',
    },
    duration_50: {
      title: '50 Saatlik Bilgin',
      description: 'Toplam 50 saat çalış',
    },
    duration_75: {
      title: '75 Saatlik Uzman',
      description: 'Toplam 75 saat çalış',
    },
    duration_100: {
      title: '100 Saatlik Efsane',
      description: 'Toplam 100 saat çalış',
    },
    duration_150: {
      title: '150 Saatlik Usta Çırak',
      description: 'Toplam 150 saat çalış',
    },
    duration_250: {
      title: '250 Saatlik Usta',
      description: 'Toplam 250 saat çalış',
    },
    duration_350: {
      title: '350 Saatlik Virtüöz',
      description: 'Toplam 350 saat çalış',
    },
    duration_500: {
      title: '500 Saatlik Bilge',
      description: 'Toplam 500 saat çalış',
    },
    duration_750: {
      title: '750 Saatlik Titan',
      description: 'Toplam 750 saat çalış',
    },
    duration_1000: {
      title: '1.000 Saatlik Ölümsüz',
      description: 'Toplam 1.000 saat çalış',
    },
    duration_1500: {
      title: '1.500 Saatlik Mit',
      description: 'Toplam 1.500 saat çalış',
    },
    streak_2: {
      title: 'Yine Buradasın',
      description: 'Üst üste 2 gün çalış',
    },
    streak_3: {
      title: 'Üç Gün Üst Üste',
      description: 'Üst üste 3 gün çalış',
    },
    streak_5: {
      title: 'Okul Haftası',
      description: 'Üst üste 5 gün çalış',
    },
    streak_7: {
      title: 'Yedide Yedi',
      description: 'Üst üste 7 gün çalış',
    },
    streak_10: {
      title: 'Hızını Aldın',
      description: 'Üst üste 10 gün çalış',
    },
    streak_14: {
      title: 'Çifte Hafta',
      description: 'Üst üste 14 gün çalış',
    },
    streak_21: {
      title: 'Fire Vermeden',
      description: 'Üst üste 21 gün çalış',
    },
    streak_30: {
      title: 'Dolu Takvim Yaprağı',
      description: 'Üst üste 30 gün çalış',
    },
    streak_40: {
      title: 'Kırk Gün Kırk Gece',
      description: 'Üst üste 40 gün çalış',
    },
    streak_60: {
      title: 'Altmış Sağlam Adım',
      description: 'Üst üste 60 gün çalış',
    },
    streak_75: {
      title: 'Yolun Dörtte Üçü',
      description: 'Üst üste 75 gün çalış',
    },
    streak_90: {
      title: 'Kombine Bilet',
      description: 'Üst üste 90 gün çalış',
    },
    streak_100: {
      title: 'Yüz Günlük Ateş',
      description: 'Üst üste 100 gün çalış',
    },
    streak_150: {
      title: 'Tutabilene Aşk Olsun',
      description: 'Üst üste 150 gün çalış',
    },
    streak_200: {
      title: 'İki Yüz Gün Batımı',
      description: 'Üst üste 200 gün çalış',
    },
    streak_300: {
      title: 'Son Düzlük',
      description: 'Üst üste 300 gün çalış',
    },
    streak_365: {
      title: "Güneş'in Etrafında Bir Tur",
      description: 'Üst üste 365 gün çalış',
    },
    goal_1: {
      title: 'Tam İsabet',
      description: 'Günlük çalışma hedefine ulaş',
    },
    goal_3: {
      title: 'Tesadüf Değil',
      description: 'Günlük hedefine 3 kez ulaş',
    },
    goal_5: {
      title: 'Bir Avuç Zafer',
      description: 'Günlük hedefine 5 kez ulaş',
    },
    goal_10: {
      title: 'On Üzerinden On',
      description: 'Günlük hedefine 10 kez ulaş',
    },
    goal_15: {
      title: 'Hedef Avcısı',
      description: 'Günlük hedefine 15 kez ulaş',
    },
    goal_20: {
      title: 'Sözünün Eri',
      description: 'Günlük hedefine 20 kez ulaş',
    },
    goal_30: {
      title: 'Şaşmaz Terazi',
      description: 'Günlük hedefine 30 kez ulaş',
    },
    goal_50: {
      title: 'Keskin Nişancı',
      description: 'Günlük hedefine 50 kez ulaş',
    },
    goal_75: {
      title: 'Saat Gibi',
      description: 'Günlük hedefine 75 kez ulaş',
    },
    goal_100: {
      title: 'Yüz Kez On İkiden',
      description: 'Günlük hedefine 100 kez ulaş',
    },
    goal_150: {
      title: 'Iska Nedir Bilmez',
      description: 'Günlük hedefine 150 kez ulaş',
    },
    goal_200: {
      title: 'Hedeflerin Korkulu Rüyası',
      description: 'Günlük hedefine 200 kez ulaş',
    },
    subjects_2: {
      title: 'Bir Koltukta İki Karpuz',
      description: '2 farklı derse çalış',
    },
    subjects_3: {
      title: 'Üç Koldan',
      description: '3 farklı derse çalış',
    },
    subjects_4: {
      title: 'Dört Dörtlük',
      description: '4 farklı derse çalış',
    },
    subjects_5: {
      title: 'Geniş Ufuk',
      description: '5 farklı derse çalış',
    },
    subjects_6: {
      title: 'Ağır Çanta',
      description: '6 farklı derse çalış',
    },
    subjects_8: {
      title: 'Ahtapot Modu',
      description: '8 farklı derse çalış',
    },
    subjects_10: {
      title: 'Ayaklı Kütüphane',
      description: '10 farklı derse çalış',
    },
    subjects_12: {
      title: 'Her Şeyin Kâşifi',
      description: '12 farklı derse çalış',
    },
    power_hour: {
      title: 'Güç Saati',
      description: '1 saatlik tek bir oturum tamamla',
    },
    deep_work: {
      title: 'Derin Çalışma',
      description: '2 saatlik tek bir oturum tamamla',
    },
    marathoner: {
      title: 'Maratoncu',
      description: '3 saatlik tek bir oturum tamamla',
    },
    ultra_focus: {
      title: 'Ultra Odak',
      description: '4 saatlik tek bir oturum tamamla',
    },
    iron_focus: {
      title: 'Demir Odak',
      description: '5 saatlik tek bir oturum tamamla',
    },
    hyper_focus: {
      title: 'Yarım Mesai',
      description: 'Bir günde 4 saat çalış',
    },
    big_day_6: {
      title: 'Evde Kamp',
      description: 'Bir günde 6 saat çalış',
    },
    big_day_8: {
      title: 'Tam Mesai',
      description: 'Bir günde 8 saat çalış',
    },
    big_day_10: {
      title: 'Fazla Mesai',
      description: 'Bir günde 10 saat çalış',
    },
    days_10: {
      title: 'Tanıdık Yüz',
      description: '10 farklı günde çalış',
    },
    days_25: {
      title: 'Müdavim',
      description: '25 farklı günde çalış',
    },
    days_50: {
      title: 'Elli Güzel Gün',
      description: '50 farklı günde çalış',
    },
    days_100: {
      title: 'Onur Listesi',
      description: '100 farklı günde çalış',
    },
    days_200: {
      title: 'Yılın Çoğu',
      description: '200 farklı günde çalış',
    },
    days_365: {
      title: 'Bir Yıl Dolusu Gün',
      description: '365 farklı günde çalış',
    },
    weekend_conqueror: {
      title: 'Dolu Dolu Hafta Sonu',
      description: 'Bir hafta sonunda toplam 3 saat çalış',
    },
    weekend_10: {
      title: 'Pazartesi Erken Geldi',
      description: 'Bir hafta sonunda toplam 10 saat çalış',
    },
    weekend_25: {
      title: 'İki Gün, Tek Masa',
      description: 'Bir hafta sonunda toplam 25 saat çalış',
    },
    subject_specialist: {
      title: 'Temel Tamam',
      description: 'Tek bir derse 10 saat ayır',
    },
    subject_expert: {
      title: 'Ne İstersen Sor',
      description: 'Tek bir derse 25 saat ayır',
    },
    subject_authority: {
      title: 'Kitabını Yazar',
      description: 'Tek bir derse 50 saat ayır',
    },
    early_bird: {
      title: 'Erkenci Kuş',
      description: "Saat 08:00'den önce bir oturum başlat",
    },
    early_bird_10: {
      title: 'Alarmdan Önce Ayakta',
      description: "Saat 08:00'den önce 10 oturum başlat",
    },
    early_bird_50: {
      title: 'Güneşi Uyandıran',
      description: "Saat 08:00'den önce 50 oturum başlat",
    },
    night_owl: {
      title: 'Gece Kuşu',
      description: "Saat 21:00'den sonra bir oturum başlat",
    },
    night_owl_10: {
      title: 'Gece Vardiyası',
      description: "Saat 21:00'den sonra 10 oturum başlat",
    },
    night_owl_50: {
      title: 'Ay Dede Seni Tanıyor',
      description: "Saat 21:00'den sonra 50 oturum başlat",
    },
    busy_3: {
      title: 'Günde Üç Öğün',
      description: 'Bir günde 3 oturum tamamla',
    },
    busy_5: {
      title: 'Beş Perdelik Oyun',
      description: 'Bir günde 5 oturum tamamla',
    },
    busy_8: {
      title: 'Bir Daha! Bir Daha!',
      description: 'Bir günde 8 oturum tamamla',
    },
    perfect_1: {
      title: 'Silip Süpürdün',
      description: 'Bir hafta boyunca çalıştığın her gün hedefine ulaş',
    },
    perfect_4: {
      title: 'Tertemiz Bir Ay',
      description: '4 kusursuz hafta geçir',
    },
    perfect_12: {
      title: 'Kusursuz Mevsim',
      description: '12 kusursuz hafta geçir',
    },
    months_3: {
      title: 'Gelip Geçici Değil',
      description: '3 farklı ayda çalış',
    },
    months_6: {
      title: 'Yarım Yıl Devrildi',
      description: '6 farklı ayda çalış',
    },
    months_12: {
      title: 'On İki Yaprağın Hepsi',
      description: '12 farklı ayda çalış',
    },
    welcome: {
      title: 'Aramıza Hoş Geldin',
      description: "Marlevo'yu ilk kez aç",
    },
    midday_focus: {
      title: 'Zihnin Öğle Yemeği',
      description: '12:00 ile 14:00 arasında herhangi bir anda çalış',
    },
    weekend_warrior: {
      title: 'Hafta Sonu Savaşçısı',
      description: 'Aynı hafta sonunun iki gününde de çalış',
    },
  },
} as const;
