/**
 * Names the five main tabs in Turkish, in short labels.
 */
export const tabs = {
  home: 'Ana Sayfa',
  stats: 'İstatistik',
  friends: 'Arkadaşlar',
  achievements: 'Başarımlar',
  settings: 'Ayarlar',
} as const;
