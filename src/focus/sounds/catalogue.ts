import { t } from '@/core/i18n';
import { rawResource } from '@/modules/marlevo-widget';
import type { GlyphName } from '@/ui';
// Written by `npm run sounds`.
import downloads from './downloads.json';

export const FOCUS_SOUND_GROUPS = [
  'Rain & water',
  'Forest',
  'Indoors',
  'Meditative',
  'Noise & frequencies',
] as const;

type FocusSoundGroup = (typeof FOCUS_SOUND_GROUPS)[number];
type FocusSoundId = 'rain' | keyof typeof downloads;

/** A sound that is either built into the app (`bundledUri`) or has to be downloaded (`download`). */
export interface FocusSound {
  readonly id: FocusSoundId;
  readonly icon: GlyphName;
  readonly group: FocusSoundGroup;
  readonly bundledUri?: string;
  readonly download?: { readonly md5: string; readonly bytes: number };
  readonly name: string;
  readonly description: string;
}

const GROUP_TEXTS = {
  'Rain & water': 'rainWater',
  Forest: 'forest',
  Indoors: 'indoors',
  Meditative: 'meditative',
  'Noise & frequencies': 'noise',
} as const;

const ICONS: Record<FocusSoundGroup, [FocusSoundId, GlyphName][]> = {
  'Rain & water': [
    ['rain', 'weather-pouring'],
    ['stream', 'water'],
    ['ocean', 'waves'],
    ['rain_window', 'window-closed-variant'],
    ['thunderstorm', 'weather-lightning-rainy'],
  ],
  Forest: [
    ['forest', 'bird'],
    ['forest_rain', 'weather-rainy'],
    ['forest_creek', 'pine-tree'],
    ['rainforest', 'palm-tree'],
    ['night_forest', 'weather-night'],
    ['wind', 'weather-windy'],
  ],
  Indoors: [
    ['library', 'bookshelf'],
    ['fireplace', 'fireplace'],
    ['cafe', 'coffee-outline'],
    ['train', 'train'],
  ],
  Meditative: [['singing_bowl', 'meditation']],
  'Noise & frequencies': [
    ['brown_noise', 'waveform'],
    ['pink_noise', 'equalizer'],
    ['white_noise', 'blur'],
    ['gamma_40hz', 'headphones'],
    ['beta_14hz', 'lightning-bolt-outline'],
    ['alpha_10hz', 'sine-wave'],
    ['isochronic_40hz', 'pulse'],
  ],
};

const soundOf = (group: FocusSoundGroup, id: FocusSoundId, icon: GlyphName): FocusSound => ({
  id,
  icon,
  group,
  bundledUri: id === 'rain' ? rawResource('focus_rain') : undefined,
  download: id === 'rain' ? undefined : downloads[id],
  get name() {
    return t(`focus.sounds.${id}.name`);
  },
  get description() {
    return t(`focus.sounds.${id}.description`);
  },
});

export const FOCUS_SOUNDS = FOCUS_SOUND_GROUPS.flatMap((group) =>
  ICONS[group].map(([id, icon]) => soundOf(group, id, icon)),
);

/** Returns undefined for an unknown id, which another version of the app may have stored. */
export const focusSoundById = (id: string | undefined) => FOCUS_SOUNDS.find((sound) => sound.id === id);

export const focusSoundGroupLabel = (group: FocusSoundGroup) => t(`focus.soundGroups.${GROUP_TEXTS[group]}`);
