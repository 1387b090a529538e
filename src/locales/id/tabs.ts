/**
 * Holds the Indonesian labels for the same five tab keys as the Hindi set, so a key renamed in one
 * language has to be renamed in the others.
 */
export const tabs = {
  home: 'Beranda',
  stats: 'Statistik',
  friends: 'Teman',
  achievements: 'Pencapaian',
  settings: 'Setelan',
} as const;
