/**
 * Names the five main tabs in Malay, with short words that suit a narrow tab bar.
 */
export const tabs = {
  home: 'Utama',
  stats: 'Statistik',
  friends: 'Rakan',
  achievements: 'Pencapaian',
  settings: 'Tetapan',
} as const;
