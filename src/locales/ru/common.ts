/**
 * Russian wording for labels shared across screens, with `as const` turning each string into a
 * readonly literal type.
 */
export const common = {
  done: 'Готово',
  system: 'Как в системе',
} as const;
