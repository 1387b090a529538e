import { makeMutable } from 'react-native-reanimated';

/** Android's limit for a double tap, from the end of the first tap to the beginning of the second. */
const DOUBLE_TAP_MS = 300;
/** How far apart the two taps of a double tap may be. The centres of two controls are further apart. */
const REACH = 24;

export interface Press {
  control: object;
  /** Two controls with the same purpose count as one. By default, each control has a purpose of its own. */
  purpose: unknown;
  /** The position of the finger or pointer. Missing when a key or a screen reader presses. */
  x?: number;
  y?: number;
  /** When the press began, by the clock of `performance.now`. */
  began: number;
  /** Since when the control has been on the screen with this purpose, by the same clock. */
  shownAt: number;
  /** Whether the browser says that this is not the second click of a double click. */
  isFirst?: boolean;
}

let last: (Press & { ended: number }) | undefined;
/** The position and end time of the last press, for gestures, which run on another thread. */
const spot = makeMutable({ x: Number.NaN, y: Number.NaN, ended: 0 });

const isOnSpot = (press: Press, first: Press) =>
  press.control === first.control ||
  (first.control === ENTER && press.x === undefined) ||
  (!press.isFirst && Math.hypot(press.x! - first.x!, press.y! - first.y!) < REACH);

/**
 * Returns whether the student meant a press that just ended, and if so, remembers it as the last press. A
 * press isn't meant if it has another purpose than the last one, and either is the second tap of a double tap
 * or began before the control was shown, as can happen on a slow device.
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

/** Like `isMeant`, for a touch that begins a gesture, which never has the purpose of the last press. */
export function isMeantTouch(x: number, y: number, began: number, shownAt: number): boolean {
  'worklet';
  const first = spot.get();
  const isSecond = began - first.ended < DOUBLE_TAP_MS && Math.hypot(x - first.x, y - first.y) < REACH;
  return !isSecond && began >= shownAt;
}

const ENTER = {};

/** Call this when Enter submits a field, so that a second Enter doesn't press what has the focus by then. */
export function fieldSubmitted(): void {
  const now = performance.now();
  last = { control: ENTER, purpose: ENTER, began: now, shownAt: now, ended: now };
}
