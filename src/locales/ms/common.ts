/**
 * Holds two Malay words, for "done" and "system", as read-only literals so the compiler knows the
 * exact keys and values.
 */
export const common = {
  done: 'Selesai',
  system: 'Sistem',
} as const;
