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
  last = { ...press, ended: performance.now() };
  return true;
}

const ENTER = {};

/** To be called when Enter submits a field: pressed once more, it would press what has the focus by then. */
export function fieldSubmitted(): void {
  const now = performance.now();
  last = { control: ENTER, purpose: ENTER, began: now, shownAt: now, ended: now };
}

/** For one control: carries out no press while the last one is under way. */
export function onePressAtATime() {
  let isUnderWay = false;
  return (press: () => unknown): void => {
    if (isUnderWay) return;
    const work = press();
    if (!(work instanceof Promise)) return;
    isUnderWay = true;
    void work.finally(() => {
      isUnderWay = false;
    });
  };
}
