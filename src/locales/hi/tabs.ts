/**
 * Holds the Hindi labels for five tabs as plain text without placeholders; `as const` keeps every
 * label a read-only literal type.
 */
export const tabs = {
  home: 'होम',
  stats: 'आंकड़े',
  friends: 'दोस्त',
  achievements: 'उपलब्धियाँ',
  settings: 'सेटिंग्स',
} as const;
