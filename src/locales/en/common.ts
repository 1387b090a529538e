/**
 * Holds two short English labels, and `as const` keeps their exact literal types and makes them
 * read-only to the type checker.
 */
export const common = {
  done: 'Done',
  system: 'System',
} as const;
