/**
 * Vietnamese text for achievements, XP and levels: interface phrases first, then lookup tables
 * keyed by collection, group, medal, level and achievement id. Those keys are identifiers and stay
 * untranslated. Thresholds are written into the descriptions, so streak_30 says 30 days and a
 * changed rule needs its text changed too; 1.000 means one thousand, as Vietnamese groups digits
 * with a dot. Counted phrases carry only an _other form because Vietnamese has a single plural
 * category: count 3 gives "Còn 3 phiên". The leading spaces in xpSuffix and daySuffix_other
 * separate the unit from the number before it. The 104 entries in items match the total quoted in
 * the onboarding sample.
 */
export const achievements = {
  screen: {
    totalsAndNextUp: 'Tổng kết & mục tiêu tiếp theo',
    nextUp: 'Tiếp theo',
    collections: 'Bộ sưu tập',
    levelCostFootnote: 'Mỗi cấp cần nhiều XP hơn cấp trước.',
    xpHistory: 'Lịch sử XP',
    historySubtitle_other: '{{xp}} XP từ {{count}} thành tích',
  },
  levelCard: {
    aboutLevels: 'Về cấp độ',
    level: 'Cấp',
    xpSuffix: ' XP',
    topLevel: 'Đã đạt cấp cao nhất.',
    xpToLevel: 'Còn {{xp}} XP để lên cấp {{level}}',
    medalA11y: '{{count}} {{medal}}, xem tất cả',
    earnedOfTotal: 'Đã đạt {{earned}}/{{total}}',
    xpHistory: 'Lịch sử XP',
  },
  levelsSheet: {
    title: 'Cấp độ',
    subtitle_other: '{{count}} cấp · mỗi cấp cần nhiều XP hơn cấp trước',
    intro:
      'Mỗi thành tích bạn đạt được đều cộng thêm XP, và XP quyết định cấp của bạn. Cấp độ đến từ những gì bạn hoàn thành, không phải từ thời gian mở ứng dụng.',
    start: 'Bắt đầu',
    xpAmount: '{{xp}} XP',
    you: 'Bạn',
    xpRemaining: '+{{xp}}',
  },
  row: {
    earned: 'Đã đạt · +{{xp}} XP',
    notYet: 'Chưa đạt · +{{xp}} XP',
    xpGain: '+{{xp}} XP',
  },
  progress: {
    of: '{{done}}/{{goal}}',
    sessions_other: '{{done}}/{{goal}} phiên',
    days_other: '{{done}}/{{goal}} ngày',
    subjects_other: '{{done}}/{{goal}} môn',
    weeks_other: '{{done}}/{{goal}} tuần',
    months_other: '{{done}}/{{goal}} tháng',
  },
  nextUp: {
    sessionsToGo_other: 'Còn {{count}} phiên',
    daysToGo_other: 'Còn {{count}} ngày',
    subjectsToGo_other: 'Còn {{count}} môn',
    minutesToGo_other: 'Còn {{count}} phút',
    hoursToGo_other: 'Còn {{count}} giờ',
  },
  collectionCard: {
    a11y: '{{label}}, đã đạt {{earned}}/{{total}}',
    allEarned_other: 'Đã đạt cả {{count}}',
    earnedOf: '{{earned}}/{{total}}',
  },
  collectionSheet: {
    subtitle: 'Đã đạt {{earned}}/{{total}} · {{blurb}}',
  },
  totals: {
    sessions: 'Phiên',
    hours_other: 'Giờ',
    minutes_other: 'Phút',
    currentStreak: 'Chuỗi hiện tại',
    daySuffix_other: ' ngày',
    activeDays: 'Ngày hoạt động',
  },
  collections: {
    sessions: {
      label: 'Phiên học',
      blurb: 'Số phiên đã hoàn thành',
    },
    duration: {
      label: 'Số giờ',
      blurb: 'Thời gian tập trung',
    },
    streak: {
      label: 'Chuỗi ngày',
      blurb: 'Số ngày liên tiếp',
    },
    goal_met: {
      label: 'Mục tiêu',
      blurb: 'Số lần đạt mục tiêu ngày',
    },
    subjects: {
      label: 'Môn học',
      blurb: 'Số môn đã học',
    },
    special: {
      label: 'Đặc biệt',
      blurb: 'Thành tích độc nhất',
    },
  },
  groups: {
    gettingStarted: 'Khởi đầu',
    deepFocus: 'Tập trung sâu',
    bigDays: 'Ngày bùng nổ',
    daysStudied: 'Số ngày học',
    weekends: 'Cuối tuần',
    subjectDepth: 'Chuyên sâu môn học',
    earlyBird: 'Chim sớm',
    nightOwl: 'Cú đêm',
    busyDays: 'Ngày bận rộn',
    perfectWeeks: 'Tuần hoàn hảo',
    longevity: 'Bền bỉ',
    oneOffs: 'Độc nhất',
  },
  medals: {
    bronze: 'Đồng',
    silver: 'Bạc',
    gold: 'Vàng',
    legendary: 'Huyền thoại',
  },
  medalBlurbs: {
    bronze: 'các bậc đồng',
    silver: 'các bậc bạc',
    gold: 'các bậc vàng',
    legendary: 'các bậc khó nhất',
  },
  levels: {
    novice: {
      title: 'Tân binh',
      meaning: 'Vừa mới bắt đầu',
    },
    apprentice: {
      title: 'Học việc',
      meaning: 'Đang học cách học',
    },
    student: {
      title: 'Học trò',
      meaning: 'Có mặt đều, bút gọt sẵn',
    },
    scholar: {
      title: 'Học giả',
      meaning: 'Đọc cả phần chú thích',
    },
    adept: {
      title: 'Thành thạo',
      meaning: 'Biết rõ thời gian đi đâu',
    },
    specialist: {
      title: 'Chuyên viên',
      meaning: 'Đào sâu và bám trụ',
    },
    expert: {
      title: 'Chuyên gia',
      meaning: 'Chương khó cũng hóa dễ',
    },
    veteran: {
      title: 'Lão luyện',
      meaning: 'Vững vàng giữa mùa thi',
    },
    master: {
      title: 'Bậc thầy',
      meaning: 'Học chẳng cần ai nhắc',
    },
    grandmaster: {
      title: 'Đại kiện tướng',
      meaning: 'Tính trước ba chương',
    },
    champion: {
      title: 'Nhà vô địch',
      meaning: 'Thắng từ trước giờ thi',
    },
    luminary: {
      title: 'Ngôi sao sáng',
      meaning: 'Thắp sáng cả thư viện',
    },
    virtuoso: {
      title: 'Kỳ tài',
      meaning: 'Môn nào cũng thuộc nằm lòng',
    },
    sage: {
      title: 'Hiền triết',
      meaning: 'Đáp bằng một câu hỏi hay hơn',
    },
    paragon: {
      title: 'Hình mẫu',
      meaning: 'Ai cũng muốn mượn vở',
    },
    titan: {
      title: 'Người khổng lồ',
      meaning: 'Cử tạ bằng sách trước bữa sáng',
    },
    legend: {
      title: 'Huyền thoại',
      meaning: 'Được truyền tai khắp phòng học',
    },
    myth: {
      title: 'Thần thoại',
      meaning: 'Nghe đồn còn thích cả tuần thi',
    },
    immortal: {
      title: 'Bất tử',
      meaning: 'Sống lâu hơn mọi giáo trình',
    },
    transcendent: {
      title: 'Siêu việt',
      meaning: 'Chẳng cần chứng tỏ, chỉ ham học',
    },
  },
  items: {
    sessions_1: {
      title: 'Bước đầu tiên',
      description: 'Hoàn thành phiên học đầu tiên',
    },
    sessions_3: {
      title: 'Cú ăn ba',
      description: 'Hoàn thành 3 phiên học',
    },
    sessions_5: {
      title: 'Đập tay nào',
      description: 'Hoàn thành 5 phiên học',
    },
    sessions_10: {
      title: 'Hai chữ số',
      description: 'Hoàn thành 10 phiên học',
    },
    sessions_15: {
      title: 'Dần vào guồng',
      description: 'Hoàn thành 15 phiên học',
    },
    sessions_25: {
      title: 'Thành nếp quen',
      description: 'Hoàn thành 25 phiên học',
    },
    sessions_50: {
      title: 'Năm mươi lần khởi đầu',
      description: 'Hoàn thành 50 phiên học',
    },
    sessions_100: {
      title: 'Bách chiến',
      description: 'Hoàn thành 100 phiên học',
    },
    sessions_250: {
      title: 'Mọc rễ bên bàn',
      description: 'Hoàn thành 250 phiên học',
    },
    sessions_500: {
      title: 'Lại học nữa rồi',
      description: 'Hoàn thành 500 phiên học',
    },
    sessions_750: {
      title: 'Bàn học nhớ bạn',
      description: 'Hoàn thành 750 phiên học',
    },
    sessions_1000: {
      title: 'Câu lạc bộ nghìn phiên',
      description: 'Hoàn thành 1.000 phiên học',
    },
    duration_1: {
      title: 'Câu lạc bộ 1 giờ',
      description: 'Học tổng cộng 1 giờ',
    },
    duration_2: {
      title: 'Suất chiếu đôi',
      description: 'Học tổng cộng 2 giờ',
    },
    duration_5: {
      title: 'Ngồi ấm chỗ',
      description: 'Học tổng cộng 5 giờ',
    },
    duration_10: {
      title: 'Mười giờ bỏ ống',
      description: 'Học tổng cộng 10 giờ',
    },
    duration_15: {
      title: 'Yên vị rồi',
      description: 'Học tổng cộng 15 giờ',
    },
    duration_25: {
      title: 'Lão luyện 25 giờ',
      description: 'Học tổng cộng 25 giờ',
    },
    duration_50: {
      title: 'Học giả 50 giờ',
      description: 'Học tổng cộng 50 giờ',
    },
    duration_75: {
      title: 'Kiên định 75 giờ',
      description: 'Học tổng cộng 75 giờ',
    },
    duration_100: {
      title: 'Huyền thoại 100 giờ',
      description: 'Học tổng cộng 100 giờ',
    },
    duration_150: {
      title: 'Thành thạo 150 giờ',
      description: 'Học tổng cộng 150 giờ',
    },
    duration_250: {
      title: 'Bậc thầy 250 giờ',
      description: 'Học tổng cộng 250 giờ',
    },
    duration_350: {
      title: 'Kỳ tài 350 giờ',
      description: 'Học tổng cộng 350 giờ',
    },
    duration_500: {
      title: 'Hiền triết 500 giờ',
      description: 'Học tổng cộng 500 giờ',
    },
    duration_750: {
      title: 'Khổng lồ 750 giờ',
      description: 'Học tổng cộng 750 giờ',
    },
    duration_1000: {
      title: 'Bất tử 1.000 giờ',
      description: 'Học tổng cộng 1.000 giờ',
    },
    duration_1500: {
      title: 'Thần thoại 1.500 giờ',
      description: 'Học tổng cộng 1.500 giờ',
    },
    streak_2: {
      title: 'Trở lại rồi',
      description: 'Học 2 ngày liên tiếp',
    },
    streak_3: {
      title: 'Chuỗi 3 ngày',
      description: 'Học 3 ngày liên tiếp',
    },
    streak_5: {
      title: 'Một tuần đến lớp',
      description: 'Học 5 ngày liên tiếp',
    },
    streak_7: {
      title: 'Bảy trên bảy',
      description: 'Học 7 ngày liên tiếp',
    },
    streak_10: {
      title: 'Đang trên đà',
      description: 'Học 10 ngày liên tiếp',
    },
    streak_14: {
      title: 'Cày hai tuần',
      description: 'Học 14 ngày liên tiếp',
    },
    streak_21: {
      title: 'Không bỏ buổi nào',
      description: 'Học 21 ngày liên tiếp',
    },
    streak_30: {
      title: 'Kín một tờ lịch',
      description: 'Học 30 ngày liên tiếp',
    },
    streak_40: {
      title: 'Bốn mươi ngày vững lái',
      description: 'Học 40 ngày liên tiếp',
    },
    streak_60: {
      title: 'Khổng lồ hai tháng',
      description: 'Học 60 ngày liên tiếp',
    },
    streak_75: {
      title: 'Ba phần tư chặng đường',
      description: 'Học 75 ngày liên tiếp',
    },
    streak_90: {
      title: 'Bậc thầy một quý',
      description: 'Học 90 ngày liên tiếp',
    },
    streak_100: {
      title: 'Trăm ngày rực lửa',
      description: 'Học 100 ngày liên tiếp',
    },
    streak_150: {
      title: 'Khó ai cản nổi',
      description: 'Học 150 ngày liên tiếp',
    },
    streak_200: {
      title: 'Hai trăm hoàng hôn',
      description: 'Học 200 ngày liên tiếp',
    },
    streak_300: {
      title: 'Chặng nước rút',
      description: 'Học 300 ngày liên tiếp',
    },
    streak_365: {
      title: 'Trọn một năm',
      description: 'Học 365 ngày liên tiếp',
    },
    goal_1: {
      title: 'Trúng hồng tâm',
      description: 'Đạt mục tiêu ngày của bạn',
    },
    goal_3: {
      title: 'Ba lần đạt mục tiêu',
      description: 'Đạt mục tiêu ngày 3 lần',
    },
    goal_5: {
      title: 'Năm bàn thắng',
      description: 'Đạt mục tiêu ngày 5 lần',
    },
    goal_10: {
      title: 'Mười trên mười',
      description: 'Đạt mục tiêu ngày 10 lần',
    },
    goal_15: {
      title: 'Thợ săn mục tiêu',
      description: 'Đạt mục tiêu ngày 15 lần',
    },
    goal_20: {
      title: 'Nói là làm',
      description: 'Đạt mục tiêu ngày 20 lần',
    },
    goal_30: {
      title: 'Đều như vắt chanh',
      description: 'Đạt mục tiêu ngày 30 lần',
    },
    goal_50: {
      title: 'Tay ngắm vững vàng',
      description: 'Đạt mục tiêu ngày 50 lần',
    },
    goal_75: {
      title: 'Chuẩn như đồng hồ',
      description: 'Đạt mục tiêu ngày 75 lần',
    },
    goal_100: {
      title: 'Trăm mục tiêu',
      description: 'Đạt mục tiêu ngày 100 lần',
    },
    goal_150: {
      title: 'Bách phát bách trúng',
      description: 'Đạt mục tiêu ngày 150 lần',
    },
    goal_200: {
      title: 'Mục tiêu phải dè chừng',
      description: 'Đạt mục tiêu ngày 200 lần',
    },
    subjects_2: {
      title: 'Song kiếm hợp bích',
      description: 'Học 2 môn khác nhau',
    },
    subjects_3: {
      title: 'Kiềng ba chân',
      description: 'Học 3 môn khác nhau',
    },
    subjects_4: {
      title: 'Bốn phương',
      description: 'Học 4 môn khác nhau',
    },
    subjects_5: {
      title: 'Mâm ngũ quả',
      description: 'Học 5 môn khác nhau',
    },
    subjects_6: {
      title: 'Cặp sách trĩu vai',
      description: 'Học 6 môn khác nhau',
    },
    subjects_8: {
      title: 'Đa tài',
      description: 'Học 8 môn khác nhau',
    },
    subjects_10: {
      title: 'Học giả Phục Hưng',
      description: 'Học 10 môn khác nhau',
    },
    subjects_12: {
      title: 'Gì cũng muốn biết',
      description: 'Học 12 môn khác nhau',
    },
    power_hour: {
      title: 'Giờ bùng nổ',
      description: 'Hoàn thành một phiên học dài 1 giờ',
    },
    deep_work: {
      title: 'Làm việc sâu',
      description: 'Hoàn thành một phiên học dài 2 giờ',
    },
    marathoner: {
      title: 'Vận động viên marathon',
      description: 'Hoàn thành một phiên học dài 3 giờ',
    },
    ultra_focus: {
      title: 'Quên cả thông báo',
      description: 'Hoàn thành một phiên học dài 4 giờ',
    },
    iron_focus: {
      title: 'Tập trung thép',
      description: 'Hoàn thành một phiên học dài 5 giờ',
    },
    hyper_focus: {
      title: 'Nửa ca làm',
      description: 'Học 4 giờ trong một ngày',
    },
    big_day_6: {
      title: 'Ngày đèn sách',
      description: 'Học 6 giờ trong một ngày',
    },
    big_day_8: {
      title: 'Trọn một ca',
      description: 'Học 8 giờ trong một ngày',
    },
    big_day_10: {
      title: 'Ngày lịch sử',
      description: 'Học 10 giờ trong một ngày',
    },
    days_10: {
      title: 'Mười ngày học',
      description: 'Học vào 10 ngày khác nhau',
    },
    days_25: {
      title: 'Khách quen',
      description: 'Học vào 25 ngày khác nhau',
    },
    days_50: {
      title: 'Năm mươi ngày đẹp',
      description: 'Học vào 50 ngày khác nhau',
    },
    days_100: {
      title: 'Ghi tên bảng vàng',
      description: 'Học vào 100 ngày khác nhau',
    },
    days_200: {
      title: 'Học nhiều hơn nghỉ',
      description: 'Học vào 200 ngày khác nhau',
    },
    days_365: {
      title: 'Góp ngày thành năm',
      description: 'Học vào 365 ngày khác nhau',
    },
    weekend_conqueror: {
      title: 'Cuối tuần đáng giá',
      description: 'Học 3 giờ trong một dịp cuối tuần',
    },
    weekend_10: {
      title: 'Thứ Hai đến sớm',
      description: 'Học 10 giờ trong một dịp cuối tuần',
    },
    weekend_25: {
      title: 'Hai ngày một bàn học',
      description: 'Học 25 giờ trong một dịp cuối tuần',
    },
    subject_specialist: {
      title: 'Qua lớp vỡ lòng',
      description: 'Dành 10 giờ cho một môn',
    },
    subject_expert: {
      title: 'Chuyên gia môn học',
      description: 'Dành 25 giờ cho một môn',
    },
    subject_authority: {
      title: 'Đủ sức viết sách',
      description: 'Dành 50 giờ cho một môn',
    },
    early_bird: {
      title: 'Chim sớm',
      description: 'Bắt đầu một phiên học trước 8:00 sáng',
    },
    early_bird_10: {
      title: 'Dậy trước báo thức',
      description: 'Bắt đầu 10 phiên học trước 8:00 sáng',
    },
    early_bird_50: {
      title: 'Gọi mặt trời dậy',
      description: 'Bắt đầu 50 phiên học trước 8:00 sáng',
    },
    night_owl: {
      title: 'Cú đêm',
      description: 'Bắt đầu một phiên học sau 21:00',
    },
    night_owl_10: {
      title: 'Học dưới ánh trăng',
      description: 'Bắt đầu 10 phiên học sau 21:00',
    },
    night_owl_50: {
      title: 'Trăng đã quen mặt',
      description: 'Bắt đầu 50 phiên học sau 21:00',
    },
    busy_3: {
      title: 'Ngày đủ ba bữa',
      description: 'Hoàn thành 3 phiên học trong một ngày',
    },
    busy_5: {
      title: 'Năm phiên một ngày',
      description: 'Hoàn thành 5 phiên học trong một ngày',
    },
    busy_8: {
      title: 'Thêm một lần nữa',
      description: 'Hoàn thành 8 phiên học trong một ngày',
    },
    perfect_1: {
      title: 'Toàn thắng',
      description: 'Đạt mục tiêu ở mọi ngày có học trong một tuần',
    },
    perfect_4: {
      title: 'Tháng vẹn toàn',
      description: 'Có 4 tuần hoàn hảo',
    },
    perfect_12: {
      title: 'Quý không tì vết',
      description: 'Có 12 tuần hoàn hảo',
    },
    months_3: {
      title: 'Gắn bó dài lâu',
      description: 'Học trong 3 tháng khác nhau',
    },
    months_6: {
      title: 'Nửa năm đồng hành',
      description: 'Học trong 6 tháng khác nhau',
    },
    months_12: {
      title: 'Đủ mười hai tờ lịch',
      description: 'Học trong 12 tháng khác nhau',
    },
    welcome: {
      title: 'Chào mừng lên tàu',
      description: 'Mở Marlevo lần đầu tiên',
    },
    midday_focus: {
      title: 'Bữa trưa cho trí óc',
      description: 'Học vào bất kỳ lúc nào từ 12:00 đến 14:00',
    },
    weekend_warrior: {
      title: 'Chiến binh cuối tuần',
      description: 'Học cả hai ngày của cùng một dịp cuối tuần',
    },
  },
} as const;
