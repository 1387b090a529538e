/**
 * Czech labels shared across the app, held as a constant whose `as const` keeps each value as a
 * readonly literal type at compile time without freezing the object at runtime.
 */
export const common = {
  done: 'Hotovo',
  system: 'Podle systému',
} as const;
