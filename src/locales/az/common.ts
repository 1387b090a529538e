/**
 * Azerbaijani wording for two short shared labels, one for a finished action and one for the
 * system option.
 */
export const common = {
  done: 'Hazır',
  system: 'Sistem',
} as const;
