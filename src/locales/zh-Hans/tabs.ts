/**
 * Simplified Chinese labels for the tabs, under the same keys as the Vietnamese ones.
 */
export const tabs = {
  home: '首页',
  stats: '统计',
  friends: '好友',
  achievements: '成就',
  settings: '设置',
} as const;
