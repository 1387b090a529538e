/*
 * Applies the layout direction that `force` stored during an earlier run to the whole page.
 */
import type { LayoutDirection } from './direction';
import { storage } from './storage';

const KEY = 'forced_layout_direction';

/**
 * Read once, so `force` doesn't change `isRtl` until the next load.
 */
const startedRtl = storage.getSync(KEY) === 'rtl';
if (typeof document !== 'undefined') document.documentElement.dir = startedRtl ? 'rtl' : 'ltr';

export const direction: LayoutDirection = {
  isRtl: () => startedRtl,
  force: (rtl) => storage.setSync(KEY, rtl ? 'rtl' : 'ltr'),
};
