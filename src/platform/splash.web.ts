import type { Splash } from './splash';
import { storage } from './storage.web';

const FADE_MS = 200;
const COLORS_KEY = 'page_colors';

// The page's HTML contains the splash screen, which is visible from the first paint on.
export const splash: Splash = {
  hold() {},
  hide() {
    const element = document.getElementById('splash');
    element?.classList.add('gone');
    setTimeout(() => element?.remove(), FADE_MS);
  },
  wear({ background, surfaceAlt, text, textSecondary, primary }) {
    const colors = Object.entries({ background, surfaceAlt, text, textSecondary, primary });
    const style = colors.map(([name, color]) => `--${name}: ${color}`).join('; ');
    document.documentElement.style.cssText = style;
    try {
      if (storage.getSync(COLORS_KEY) !== style) storage.setSync(COLORS_KEY, style);
    } catch {
      // The next launch begins in older colours, or in the default dark ones.
    }
  },
};
