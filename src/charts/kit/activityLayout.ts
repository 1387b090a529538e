import { clamp } from '@/core/numbers';

export const ACTIVITY_GAP = 3;
/** The height of the month names above the grid, including their margin. */
export const ACTIVITY_MONTH_STRIP_H = 20;
export const MIN_ZOOMED_CELL = 8;

/** Weeks mount in groups of this size, with a spare one at each edge, so that scrolling seldom re-renders. */
const RUN = 4;

/**
 * Returns the cell size that fills the width, but not so small that cells are hard to tap, nor so large that
 * the grid no longer looks like a calendar.
 */
export const cellSizeFor = (room: number, weeks: number) =>
  clamp((room - ACTIVITY_GAP * (weeks - 1)) / weeks, 14, 20);

/** The cell size at which seven rows fill a height. */
export const cellSizeToFill = (height: number) =>
  Math.max(MIN_ZOOMED_CELL, Math.floor((height - 6 * ACTIVITY_GAP) / 7));

/** Returns the length of a row of cells, including the gaps between them. */
export const spanOf = (cells: number, pitch: number) => Math.max(0, cells * pitch - ACTIVITY_GAP);

/** The scroll offset that puts a week at the right edge. */
export const offsetOfWeek = (week: number, pitch: number, room: number) =>
  Math.max(0, (week + 1) * pitch - room);

/** The first week to mount at a scroll offset. */
export const firstMountedWeek = (offset: number, pitch: number) =>
  Math.max(0, (Math.floor(offset / pitch / RUN) - 1) * RUN);

export const mountedWeekCount = (room: number, pitch: number) => Math.ceil(room / pitch) + 3 * RUN;
