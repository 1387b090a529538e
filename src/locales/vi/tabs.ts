/**
 * Vietnamese labels for the tabs, frozen to literal types by `as const`.
 */
export const tabs = {
  home: 'Trang chủ',
  stats: 'Thống kê',
  friends: 'Bạn bè',
  achievements: 'Thành tích',
  settings: 'Cài đặt',
} as const;
