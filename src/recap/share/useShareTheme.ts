import { useState } from 'react';
import { kvStore } from '@/core/kvStore';
import { useTheme } from '@/core/theme';
import { shareThemes } from './themes';

const THEME_KEY = 'share_card_theme';

function storedChoice(): string | null {
  try {
    return kvStore.getItemSync(THEME_KEY);
  } catch {
    return null;
  }
}

/** The card's themes, and the one that the user chose last. */
export function useShareTheme() {
  const themes = shareThemes(useTheme().colors.primary);
  const [chosen, setChosen] = useState(storedChoice);
  function pickTheme(id: string) {
    setChosen(id);
    // If it can't be stored, the choice still applies until the screen is closed.
    kvStore.setItem(THEME_KEY, id).catch(() => {});
  }
  return { themes, theme: themes.find(({ id }) => id === chosen) ?? themes[0]!, pickTheme };
}
