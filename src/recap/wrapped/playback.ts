import { clamp } from '@/core/numbers';

export const STORY_PAGE_MS = 5800;
/** After a longer press, the page doesn't turn. */
const TAP_MAX_MS = 250;

/** The animated progress of the page, from 0 to 1. */
export interface PageProgress {
  get(): number;
  /** Stops the animation at this value. */
  set(value: number): void;
  /** Animates to 1 within `ms`. `onEnd` may still be called after the animation was stopped. */
  run(ms: number, onEnd: () => void): void;
}

/** Turns the pages of a story, by time and by taps. The last page stays until a tap goes back. */
export function createPlayback(pageCount: number, progress: PageProgress, onPage: (page: number) => void) {
  const lastPage = pageCount - 1;
  let page = 0;
  /** Raised whenever the running timer becomes outdated, so that its end is ignored. */
  let token = 0;
  let isHeld = false;
  let pressedAt: number | undefined;

  function stopAt(value: number) {
    token++;
    progress.set(value);
  }

  function runTimer(from: number) {
    isHeld = false;
    if (page === lastPage) return;
    const mine = ++token;
    progress.run((1 - from) * STORY_PAGE_MS, () => {
      if (mine === token) goTo(page + 1);
    });
  }

  function goTo(next: number) {
    page = clamp(next, 0, lastPage);
    stopAt(page === lastPage ? 1 : 0);
    onPage(page);
    runTimer(0);
  }

  return {
    start: () => goTo(0),
    stop: () => stopAt(0),
    press() {
      pressedAt = Date.now();
      isHeld = true;
      stopAt(progress.get());
    },
    /** Called before or after `tap`, or without it when the finger slides off. */
    release() {
      if (isHeld) runTimer(progress.get());
    },
    /** A screen reader taps without calling `press` first, so a tap without a press turns the page too. */
    tap(step: 1 | -1) {
      const wasHold = pressedAt !== undefined && Date.now() - pressedAt > TAP_MAX_MS;
      pressedAt = undefined;
      if (!wasHold) goTo(page + step);
    },
  };
}
