export const GAP = 8;
const MIN_CELL = 48;
const MAX_TILE = 56;
const MIN_COLUMNS = 5;
const ROWS_AT_FIRST = 2;
const UNMEASURED_TILE = 44;

/** The measures of a grid of emoji; its width is 0 until it is known. */
export function gridLayout(width: number) {
  const columns = Math.max(MIN_COLUMNS, Math.floor((width + GAP) / (MIN_CELL + GAP)));
  // Rounded down, or the last cell of a row may wrap.
  const cell = width > 0 ? Math.floor((10 * (width - GAP * (columns - 1))) / columns) / 10 : UNMEASURED_TILE;
  return { cell, tile: Math.min(cell, MAX_TILE), cellsAtFirst: ROWS_AT_FIRST * columns };
}

/** The choices of the first rows, among which the chosen one always is while the others are folded away. */
export function splitChoices(
  all: readonly string[],
  chosen: string | null,
  count: number,
  expanded: boolean,
) {
  const list = chosen && !all.includes(chosen) ? [chosen, ...all] : all;
  const first = list.slice(0, count);
  if (!expanded && chosen && !first.includes(chosen)) first[count - 1] = chosen;
  return { first, rest: list.slice(count) };
}
