export const GAP = 8;
const MIN_CELL = 48;
const MAX_TILE = 56;
const MIN_COLUMNS = 5;
const ROWS_AT_FIRST = 2;
const LEADING_CELLS = 2;
const UNMEASURED = { tile: 44, count: 10, countWithLeading: 12 };

/**
 * Returns the measures of an emoji grid, and the `count` of emoji that it shows at first. `width` is 0 until
 * it is measured.
 */
export function gridLayout(width: number, hasLeading: boolean) {
  const columns = Math.max(MIN_COLUMNS, Math.floor((width + GAP) / (MIN_CELL + GAP)));
  if (width === 0) {
    const { tile, count, countWithLeading } = UNMEASURED;
    return { columns, tile, count: hasLeading ? countWithLeading : count };
  }
  // Rounded down, or the last cell of a row may wrap.
  const cell = Math.floor((10 * (width - GAP * (columns - 1))) / columns) / 10;
  return {
    columns,
    cell,
    tile: Math.min(cell, MAX_TILE),
    leadingWidth: LEADING_CELLS * (cell + GAP) - GAP,
    count: ROWS_AT_FIRST * columns - (hasLeading ? LEADING_CELLS : 0),
  };
}

/**
 * Splits the choices into the first rows and the rest. While the rest is folded, the first rows always have
 * the chosen emoji.
 */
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
