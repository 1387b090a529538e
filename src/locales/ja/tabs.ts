/**
 * Names the five app tabs in Japanese, as short labels.
 */
export const tabs = {
  home: 'ホーム',
  stats: '統計',
  friends: 'フレンド',
  achievements: '実績',
  settings: '設定',
} as const;
