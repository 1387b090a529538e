import { clamp } from '@/core/numbers';

export const ACTIVITY_GAP = 3;
/** The strip of month names with its margin. */
export const ACTIVITY_MONTH_STRIP_H = 20;
export const MIN_ZOOMED_CELL = 8;

/** Weeks are mounted in runs of so many, and a run beyond each edge, so that scrolling seldom re-renders. */
const RUN = 4;

/** The cell size that fills the room, within what can be tapped and still looks like a calendar. */
export const cellSizeFor = (room: number, weeks: number) =>
  clamp((room - ACTIVITY_GAP * (weeks - 1)) / weeks, 14, 20);

/** The cell size at which seven rows fill a height. */
export const cellSizeToFill = (height: number) =>
  Math.max(MIN_ZOOMED_CELL, Math.floor((height - 6 * ACTIVITY_GAP) / 7));

/** The length of so many cells with their gaps. */
export const spanOf = (cells: number, pitch: number) => Math.max(0, cells * pitch - ACTIVITY_GAP);

/** The scroll offset that puts a week at the right edge. */
export const offsetOfWeek = (week: number, pitch: number, room: number) =>
  Math.max(0, (week + 1) * pitch - room);

/** The first week to mount at a scroll offset. */
export const firstMountedWeek = (offset: number, pitch: number) =>
  Math.max(0, (Math.floor(offset / pitch / RUN) - 1) * RUN);

export const mountedWeekCount = (room: number, pitch: number) => Math.ceil(room / pitch) + 3 * RUN;
