/**
 * Holds the two Telugu labels for finishing and for the system choice.
 */
export const common = {
  done: 'పూర్తి',
  system: 'సిస్టమ్',
} as const;
