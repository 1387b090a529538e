/**
 * Vietnamese wording for two short general-purpose labels, kept apart from the text of any one
 * screen.
 */
export const common = {
  done: 'Xong',
  system: 'Hệ thống',
} as const;
