import { makeMutable } from 'react-native-reanimated';

/** Android's own limit, from the end of the first tap to the beginning of the second. */
const DOUBLE_TAP_MS = 300;
/** How far from the first tap the second one may land: less than from one control's middle to the next one's. */
const REACH = 24;

export interface Press {
  control: object;
  /** What it is pressed for. Two controls with the same purpose are one to the student. */
  purpose: unknown;
  /** Where the finger or the pointer was. Keys and screen readers press without. */
  x?: number;
  y?: number;
  /** By the clock of `performance.now`. */
  began: number;
  /** Since when the control has stood there for this purpose, by the same clock. */
  shownAt: number;
  /** Known to be no second click, wherever it meets. */
  isFirst?: boolean;
}

let last: (Press & { ended: number }) | undefined;
/** Where that was and when it ended, for the thread that follows gestures. */
const spot = makeMutable({ x: Number.NaN, y: Number.NaN, ended: 0 });

const isOnSpot = (press: Press, first: Press) =>
  press.control === first.control ||
  (first.control === ENTER && press.x === undefined) ||
  (!press.isFirst && Math.hypot(press.x! - first.x!, press.y! - first.y!) < REACH);

/**
 * Whether a press that just ended is meant. The second tap of a double tap isn't once it meets something else, nor is
 * one that a slow device hands to what wasn't there yet when the finger went down.
 */
export function isMeant(press: Press): boolean {
  const isSecond = last && press.began - last.ended < DOUBLE_TAP_MS && isOnSpot(press, last);
  const isEarly = press.began < press.shownAt;
  if ((isSecond || isEarly) && press.purpose !== last?.purpose) return false;
  const ended = performance.now();
  last = { ...press, ended };
  const { x = Number.NaN, y = Number.NaN } = press;
  spot.set({ x, y, ended });
  return true;
}

/** The same for a touch that a gesture follows. What it meets is never what was pressed. */
export function isMeantTouch(x: number, y: number, began: number, shownAt: number): boolean {
  'worklet';
  const first = spot.get();
  const isSecond = began - first.ended < DOUBLE_TAP_MS && Math.hypot(x - first.x, y - first.y) < REACH;
  return !isSecond && began >= shownAt;
}

const ENTER = {};

/** To be called when Enter submits a field: pressed once more, it would press what has the focus by then. */
export function fieldSubmitted(): void {
  const now = performance.now();
  last = { control: ENTER, purpose: ENTER, began: now, shownAt: now, ended: now };
}
