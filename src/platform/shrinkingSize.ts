/**
 * Returns the font size that React Native's search on Android ends with if the whole text fits. The search
 * rounds down at each step, so the result may be smaller than `size`.
 */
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
 * Returns the nearest font size at which Android doesn't shrink a text that fits. At some sizes, a text that
 * may shrink would come out up to 14 % smaller. `density` is the number of pixels per unit.
 */
export function shrinkingSize(size: number, density: number): number {
  const pixels = Math.ceil(size * density);
  const isKept = (other: number) => foundSize(other, Math.trunc(4 * density)) === other;
  let change = 0;
  while (!isKept(pixels + change)) change = change < 0 ? -change : -change - 1;
  return change === 0 ? size : (pixels + change - 0.5) / density;
}
