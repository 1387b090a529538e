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
 * Keeps a clock, a row of digits or a chart left to right in every layout. Inside it, styles say left and
 * right, because in browsers start and end follow the layout. Not for `StyleSheet.create`, which rejects it
 * in the browser during development.
 */
export const LTR = { direction: 'ltr' } as const;

/** Mirrors an arrow or chevron in a right-to-left layout. */
export const dirIcon = <Glyph extends string>(name: Glyph): Glyph =>
  direction.isRtl() ? ((MIRRORED.get(name) as Glyph | undefined) ?? name) : name;

/** The factor for horizontal offsets and swipes. */
export const rtlSign = () => (direction.isRtl() ? -1 : 1);

const FIRST_LETTER = /[\p{L}\u2068]/u;

/**
 * Returns the invisible mark that makes a text of two scripts run in the layout's direction, or ''. Without
 * the mark, the text follows its first letter, which may belong to a name, or to a Latin word in a
 * right-to-left sentence.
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
    // The guard only prevents repeated restarts, so go on without it.
  }
  direction.force(rtl);
  reload();
}
