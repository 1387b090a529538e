/**
 * Vietnamese text for the clock format, week start and study-day boundary settings.
 * newDayStartsAtSection and newDayStartsAt read the same here but differ in Urdu, so both keys
 * must stay. timeSample and dayBefore take a time already formatted for display: with 4:00,
 * dayBefore says that sessions before 4:00 count towards the day before. weekSample expects the
 * day names as one joined string, since its single slot is followed directly by the full stop.
 */
export const regional = {
  timeFormat: 'Định dạng giờ',
  hour12: '12 giờ',
  hour24: '24 giờ',
  timeSample: 'Giờ phiên học hiển thị dạng {{time}}.',
  weekStartsOn: 'Tuần bắt đầu vào',
  sunday: 'Chủ nhật',
  monday: 'Thứ Hai',
  saturday: 'Thứ Bảy',
  weekSample: 'Tuần của bạn: {{days}}.',
  newDayStartsAtSection: 'Ngày mới bắt đầu lúc',
  newDayStartsAt: 'Ngày mới bắt đầu lúc',
  newDayStartsAtSubtitle: 'Thời điểm một ngày học kết thúc và ngày mới bắt đầu',
  dayMidnight: 'Ngày của bạn tính từ nửa đêm đến nửa đêm.',
  dayBefore: 'Các phiên trước {{time}} được tính vào ngày hôm trước.',
  dayStartRefile:
    'Các phiên cũ được xếp lại vào đúng ngày mới của chúng, để chuỗi ngày và tổng thời gian luôn khớp.',
} as const;
