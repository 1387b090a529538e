import { clamp } from '@/core/numbers';

export const STORY_PAGE_MS = 5800;
/** A longer press is a hold. */
const TAP_MAX_MS = 250;

/** The animated part of the page's time that has passed, from 0 to 1. */
export interface PageProgress {
  get(): number;
  /** Stops it at a value. */
  set(value: number): void;
  /** Runs on to 1. The word of its end may still arrive after it was stopped. */
  run(ms: number, onEnd: () => void): void;
}

/** The pages of a story, turned by time and by taps. The last one stays. */
export function createPlayback(pageCount: number, progress: PageProgress, onPage: (page: number) => void) {
  const lastPage = pageCount - 1;
  let page = 0;
  /** Raised by whatever outdates a running timer. */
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
    /** Comes before or after the tap, or without one when the finger slides off. */
    release() {
      if (isHeld) runTimer(progress.get());
    },
    /** A screen reader's tap comes without a press. */
    tap(step: 1 | -1) {
      const wasHold = pressedAt !== undefined && Date.now() - pressedAt > TAP_MAX_MS;
      pressedAt = undefined;
      if (!wasHold) goTo(page + step);
    },
  };
}
