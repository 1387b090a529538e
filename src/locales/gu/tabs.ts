/**
 * Supplies the Gujarati names of the five main tabs.
 */
export const tabs = {
  home: 'હોમ',
  stats: 'આંકડા',
  friends: 'મિત્રો',
  achievements: 'સિદ્ધિઓ',
  settings: 'સેટિંગ્સ',
} as const;
