/**
 * Malayalam words shared across screens: a confirmation label and the system option.
 */
export const common = {
  done: 'ശരി',
  system: 'സിസ്റ്റം',
} as const;
