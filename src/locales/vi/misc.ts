/**
 * Vietnamese text shared by screens and dialogs: titles, the second-tab notice, error recovery,
 * update prompts and the rating request. Each update message has a twin ending in Version; use the
 * twin only when a version is known, because its parentheses surround the slot and would look
 * broken around nothing. The required pair says the user must update to continue, whereas the
 * available pair merely announces a release. In errorBoundary, full blames lack of storage and
 * damaged a corrupt data file, with retrying suggested before a reset. resetMessage promises that
 * the damaged file is set aside and only synced or backed-up data returns, so it must follow the
 * actual reset behaviour.
 */
export const misc = {
  close: 'Đóng',
  closeMenu: 'Đóng menu',
  goBack: 'Quay lại',
  otherTab: {
    title: 'Marlevo đang mở ở một tab khác',
    advice: 'Hãy đóng tab đó để tiếp tục ở đây.',
  },
  segments: {
    daily: 'Ngày',
    weekly: 'Tuần',
    monthly: 'Tháng',
    advanced: 'Nâng cao',
  },
  screens: {
    logSession: 'Ghi phiên học',
    feedback: 'Gửi góp ý',
    sessionDetail: 'Chi tiết phiên học',
    widgets: 'Tiện ích',
    focusAlarm: 'Báo thức tập trung',
    appBlocker: 'Chặn ứng dụng',
    allSessions: 'Tất cả phiên học',
    shareRecap: 'Chia sẻ tiến độ của bạn',
    dailyGoals: 'Mục tiêu từng ngày',
    rearrangeSubjects: 'Sắp xếp môn học',
  },
  errorBoundary: {
    title: 'Đã xảy ra lỗi',
    message:
      'Các phiên học bạn đã lưu vẫn an toàn. Hãy thử lại, và khởi động lại ứng dụng nếu lỗi vẫn tiếp diễn.',
    tryAgain: 'Thử lại',
    full: 'Thiết bị này không còn chỗ trống. Hãy giải phóng bớt dung lượng rồi thử lại.',
    damaged:
      'Tệp chứa dữ liệu học tập của bạn bị hỏng. Nếu thử lại không được, hãy đặt lại dữ liệu ứng dụng.',
    resetMessage:
      'Tệp hỏng được cất riêng và một tệp mới bắt đầu. Những gì đã đồng bộ hoặc sao lưu trực tuyến sẽ trở lại.',
  },
  update: {
    requiredTitle: 'Cần cập nhật',
    requiredMessage:
      'Bạn cần phiên bản mới của Marlevo để tiếp tục. Bản cập nhật này có xuất/nhập dữ liệu, tự động đồng bộ nhiều thiết bị và các cải tiến quan trọng.',
    requiredMessageVersion:
      'Bạn cần phiên bản mới ({{version}}) của Marlevo để tiếp tục. Bản cập nhật này có xuất/nhập dữ liệu, tự động đồng bộ nhiều thiết bị và các cải tiến quan trọng.',
    availableTitle: 'Có bản cập nhật',
    availableMessage:
      'Đã có phiên bản mới của Marlevo. Bản này có xuất/nhập dữ liệu, tự động đồng bộ nhiều thiết bị và nhiều cải tiến khác.',
    availableMessageVersion:
      'Đã có phiên bản mới ({{version}}) của Marlevo. Bản này có xuất/nhập dữ liệu, tự động đồng bộ nhiều thiết bị và nhiều cải tiến khác.',
    updateNow: 'Cập nhật ngay',
    later: 'Để sau',
  },
  rating: {
    idleBody:
      'Chúng mình đang nỗ lực mang đến trải nghiệm tốt hơn.\nRất mong bạn dành chút thời gian đánh giá.',
    lowTitle: 'Ôi, không!',
    lowBody: 'Hãy góp ý cho chúng mình nhé.',
    highTitle: 'Chúng mình cũng quý bạn!',
    highBody: 'Cảm ơn bạn đã góp ý.',
    starA11y_other: '{{count}} sao',
    bestHint: 'Tuyệt nhất rồi :)',
    rateOnPlay: 'Đánh giá trên Google Play',
    rate: 'Đánh giá',
  },
} as const;
