/**
 * Korean labels for the five tabs, keyed by tab name.
 */
export const tabs = {
  home: '홈',
  stats: '통계',
  friends: '친구',
  achievements: '업적',
  settings: '설정',
} as const;
