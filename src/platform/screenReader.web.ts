import type { ScreenReader } from './screenReader';

const ANNOUNCED_MS = 3000;

export const screenReader: ScreenReader = {
  saysChanges: false,
  // Browsers' screen readers can't be detected. `ConsentPage` needn't know of them, because they scroll the
  // page to its end as they read.
  isOn: async () => false,
  announce(text) {
    const line = Object.assign(document.createElement('div'), { role: 'alert', textContent: text });
    line.style.cssText = 'position: fixed; clip-path: inset(50%)';
    document.body.append(line);
    setTimeout(() => line.remove(), ANNOUNCED_MS);
  },
  announceShown() {},
};
