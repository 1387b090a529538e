/**
 * Vietnamese text for the first-run screens, sample statistics and study timer notification, with
 * the same keys as the Urdu onboarding object so that one lookup path serves both languages.
 * Sample values are localised whole, not just translated: 2 PM in Urdu is 14:00 here, Wednesday
 * becomes T4, and "34 out of 104" becomes 34/104. Slots may be reordered but not renamed; hours =
 * 14 makes goal.weekly read "Khoảng 14 giờ mỗi tuần". presetA11y joins a preset's label to an
 * already formatted daily goal, giving assistive technology one full phrase. Accent tags fall
 * mostly at the end of titles here, following Vietnamese word order.
 */
export const onboarding = {
  goBack: 'Quay lại',
  stepOf: 'Bước {{step}}/{{total}}',
  fallbackSubject: 'Học tập',
  getStarted: 'Bắt đầu',
  allowNotifications: 'Cho phép thông báo',
  continue: 'Tiếp tục',
  notNow: 'Để sau',
  notNowA11y: 'Để sau, không bật thông báo',
  welcome: {
    title: 'Chào mừng đến với <accent>Marlevo</accent>',
    subtitle: 'Xây dựng thói quen tập trung học\nmà bạn thật sự yêu thích.',
  },
  groups: {
    title: 'Học <accent>cùng nhau.</accent>',
    subtitle: 'Tham gia nhóm và leo bảng xếp hạng tuần.',
    sampleGroup: 'Hội học cùng',
    sceneA11y: 'Bảng xếp hạng tuần của một nhóm học, có bạn bè đang học',
  },
  metricsStep: {
    title: 'Theo dõi <accent>mọi thứ.</accent>',
    subtitle: 'Chuỗi ngày, giờ học, môn học — tất cả tự động.',
  },
  metrics: {
    currentStreak: {
      label: 'Chuỗi hiện tại',
      value: '12 ngày',
    },
    timeFocused: {
      label: 'Thời gian tập trung',
      value: '1 giờ 40 phút',
    },
    bestDay: {
      label: 'Ngày tốt nhất',
      value: '3 giờ 20 phút',
    },
    momentum: {
      label: 'Đà học',
      value: '1.4x',
    },
    longestSession: {
      label: 'Phiên dài nhất',
      value: '2 giờ 15 phút',
    },
    goldenHours: {
      label: 'Giờ vàng',
      value: 'T4 9:00',
    },
    topSubject: {
      label: 'Môn hàng đầu',
      value: 'Toán',
    },
    focusPunchCard: {
      label: 'Bản đồ tập trung',
      value: 'Đỉnh 9:00',
    },
    activeDays: {
      label: 'Ngày hoạt động',
      value: '21/30',
    },
    sessionDepth: {
      label: 'Độ sâu phiên học',
      value: 'Trung vị 45 phút',
    },
    personalRecords: {
      label: 'Kỷ lục cá nhân',
      value: 'Mọi thời điểm',
    },
    subjectDeepDive: {
      label: 'Phân tích môn học',
      value: '6 môn',
    },
    peakHour: {
      label: 'Giờ cao điểm',
      value: '14:00',
    },
    activityCalendar: {
      label: 'Lịch hoạt động',
      value: '128 phiên',
    },
    weeklyProgress: {
      label: 'Tiến độ tuần',
      value: '12 giờ 30 phút',
    },
    subjectEvolution: {
      label: 'Diễn biến môn học',
      value: '+2.4h',
    },
    goalsHit: {
      label: 'Số lần đạt mục tiêu',
      value: '18 lần',
    },
    dailyAverage: {
      label: 'Trung bình ngày',
      value: '2 giờ 16 phút',
    },
    averageSession: {
      label: 'Phiên trung bình',
      value: '38 phút',
    },
    achievementsEarned: {
      label: 'Thành tích đạt được',
      value: '34/104',
    },
  },
  appBlocker: {
    title: 'Chặn các <accent>ứng dụng.</accent>',
    subtitle: 'Chúng sẽ bị khóa cho đến khi hết giờ.',
    sceneA11y: 'Các ứng dụng gây xao nhãng bị khóa khi hẹn giờ tập trung đang chạy',
    focusMode: 'Chế độ tập trung',
  },
  subjects: {
    title: 'Học <accent>mọi thứ.</accent>',
    subtitle: 'Chọn vài môn trước, thêm sau lúc nào cũng được.',
    addPlaceholder: 'Thêm môn của bạn',
    addA11y: 'Thêm môn học',
  },
  goal: {
    title: 'Bắt đầu <accent>từ việc nhỏ.</accent>',
    subtitle: 'Mỗi ngày một chút, cả tháng thành nhiều.',
    weekly: 'Khoảng {{hours}} giờ mỗi tuần',
    presetEasy: 'Khởi động nhẹ',
    presetSteady: 'Đều đặn',
    presetFocused: 'Tập trung',
    presetA11y: '{{label}}, {{goal}} mỗi ngày',
  },
  notifications: {
    title: 'Học <accent>mỗi ngày.</accent>',
    subtitle: 'Mỗi ngày một lần lúc {{time}}. Không gì khác.',
    timerTitle: '⚡ Đang học: {{subject}}',
    timerBody: '⏱️ Phiên học đang diễn ra',
    pause: 'Tạm dừng',
    stop: 'Dừng',
  },
} as const;
