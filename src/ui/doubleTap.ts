/** The longest time from the first tap's end to the second's. */
export const DOUBLE_TAP_MS = 500;

let changedAt = Number.NEGATIVE_INFINITY;

/** To be called when another page or layer has come on top. */
export function viewChanged(): void {
  changedAt = performance.now();
}

let submittedAt = Number.NEGATIVE_INFINITY;

/** To be called when Enter submits a field: pressed once more, it would press what has the focus by then. */
export function fieldSubmitted(): void {
  submittedAt = performance.now();
}

/** For one control: carries out no press while the last one is under way, nor again once that has led elsewhere. */
export function onePressAtATime() {
  let isUnderWay = false;
  let last = Number.NEGATIVE_INFINITY;
  return (press: () => unknown): void => {
    const now = performance.now();
    const first = Math.max(last, submittedAt);
    if (isUnderWay || (first <= changedAt && now - first < DOUBLE_TAP_MS)) return;
    last = now;
    const work = press();
    if (!(work instanceof Promise)) return;
    isUnderWay = true;
    void work.finally(() => {
      isUnderWay = false;
    });
  };
}
