/** Where React Native's search for a text's size ends on Android if all of it fits. It rounds down at each step. */
function foundSize(size: number, smallest: number): number {
  let [least, before, found] = [smallest, size, size];
  for (;;) {
    const next = Math.floor((least + size + 1) / 2);
    found = Math.trunc(Math.fround(found * Math.fround(next / before)));
    if (least === size) return found;
    [least, before] = [next, next];
  }
}

/**
 * The size for a text that may shrink: the nearest that Android keeps where there is room, for some would come out up to
 * 14 % smaller. `density` is how many pixels a unit has.
 */
export function shrinkingSize(size: number, density: number): number {
  const pixels = Math.ceil(size * density);
  const isKept = (other: number) => foundSize(other, Math.trunc(4 * density)) === other;
  let change = 0;
  while (!isKept(pixels + change)) change = change < 0 ? -change : -change - 1;
  return change === 0 ? size : (pixels + change - 0.5) / density;
}
