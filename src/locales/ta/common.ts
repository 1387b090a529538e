/**
 * Holds the Tamil wording for two general-purpose labels as readonly literals.
 */
export const common = {
  done: 'முடிந்தது',
  system: 'சிஸ்டம்',
} as const;
