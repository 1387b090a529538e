import { direction } from '@/platform/direction';
import { kvStore } from './kvStore';
import { RTL_LETTER } from './languages';
import { logger } from './logger';

const ATTEMPT_KEY = 'rtl_reload_attempt';
const RELOAD_GUARD_MS = 15_000;

const MIRRORED: ReadonlyMap<string, string> = new Map([
  ['chevron-left', 'chevron-right'],
  ['chevron-right', 'chevron-left'],
  ['arrow-left', 'arrow-right'],
  ['arrow-right', 'arrow-left'],
]);

/**
 * Keeps a clock, a digit string or a chart left to right in any layout. Inside it, styles say left and right:
 * the browser takes start and end from the page. Not for `StyleSheet.create`, which refuses it in the browser
 * during development.
 */
export const LTR = { direction: 'ltr' } as const;

/** A direction glyph as the layout needs it. */
export const dirIcon = <Glyph extends string>(name: Glyph): Glyph =>
  direction.isRtl() ? ((MIRRORED.get(name) as Glyph | undefined) ?? name) : name;

/** What horizontal offsets and swipes are multiplied by. */
export const rtlSign = () => (direction.isRtl() ? -1 : 1);

const FIRST_LETTER = /[\p{L}\u2068]/u;

/**
 * A text runs the way of its first letter. Where that belongs to a name, or to a Latin word in a right-to-left
 * sentence, this is the invisible mark to put before the text, so that it runs the way of the layout.
 */
export function directionMark(text: string): string {
  const first = RTL_LETTER.test(text) && FIRST_LETTER.exec(text)?.[0];
  if (!first) return '';
  if (direction.isRtl()) return RTL_LETTER.test(first) ? '' : '\u200f';
  return first === '\u2068' ? '\u200e' : '';
}

function triedMomentsAgo(wanted: string): boolean {
  const [tried, at] = (kvStore.getItemSync(ATTEMPT_KEY) ?? '').split('@');
  return tried === wanted && Date.now() - Number(at) < RELOAD_GUARD_MS;
}

/** Brings the layout direction in line with the language, restarting the app when it must change. */
export function syncLayoutDirection(rtl: boolean, reload: () => void): void {
  if (direction.isRtl() === rtl) return;
  const wanted = rtl ? 'rtl' : 'ltr';
  try {
    if (triedMomentsAgo(wanted)) {
      logger.warn('[rtl] reload did not change the layout direction; leaving it for next launch');
      return;
    }
    kvStore.setItemSync(ATTEMPT_KEY, `${wanted}@${Date.now()}`);
  } catch {
    // Without the guard the worst is one reload more.
  }
  direction.force(rtl);
  reload();
}
