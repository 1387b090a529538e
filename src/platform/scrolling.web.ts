import { useEffect, useEffectEvent, useRef } from 'react';
import type * as Android from './scrolling';

/** In pixels. A smaller movement is just an unsteady click. */
const DRAG_FROM = 6;
const REST_AFTER_MS = 150;

export const reveal: typeof Android.reveal = (scroller, view, { horizontal, margin, animated }) => {
  const node: HTMLElement = scroller.getScrollableNode();
  const frame = node.getBoundingClientRect();
  const box = (view as unknown as HTMLElement).getBoundingClientRect();
  const [shown, size, room] = horizontal
    ? [box.x - frame.x, box.width, frame.width]
    : [box.y - frame.y, box.height, frame.height];
  const wanted = Math.max(margin, Math.min(shown, room - size - margin));
  node.scrollBy({ [horizontal ? 'left' : 'top']: shown - wanted, behavior: animated ? 'smooth' : 'auto' });
};

function followWheel(node: HTMLElement, event: WheelEvent): void {
  if (event.ctrlKey || Math.abs(event.deltaX) >= Math.abs(event.deltaY)) return;
  const before = node.scrollLeft;
  node.scrollLeft += getComputedStyle(node).direction === 'rtl' ? -event.deltaY : event.deltaY;
  // At the scroller's end, the wheel scrolls the page again.
  if (node.scrollLeft !== before) event.preventDefault();
}

export const dropClick: typeof Android.dropClick = () => {
  const drag = new AbortController();
  const { signal } = drag;
  window.addEventListener('click', (click) => click.stopPropagation(), { signal, capture: true });
  // A finger's drag ends without `pointerup` if the browser takes it for a scroll.
  for (const end of ['pointerup', 'pointercancel'])
    window.addEventListener(end, () => setTimeout(() => drag.abort()), { signal });
};

function followDrag(node: HTMLElement, down: PointerEvent): void {
  if (down.pointerType !== 'mouse' || down.button !== 0) return;
  const from = node.scrollLeft;
  const drag = new AbortController();
  const { signal } = drag;
  let hasMoved = false;
  const move = ({ clientX }: PointerEvent) => {
    const way = clientX - down.clientX;
    if (!hasMoved && Math.abs(way) >= DRAG_FROM) {
      hasMoved = true;
      dropClick();
    }
    if (hasMoved) node.scrollLeft = from - way;
  };
  window.addEventListener('pointermove', move, { signal });
  window.addEventListener('pointerup', () => drag.abort(), { signal });
}

export const useMouseScrolling: typeof Android.useMouseScrolling = (scroller) => {
  useEffect(() => {
    const node: HTMLElement | undefined = scroller.current?.getScrollableNode();
    const listening = new AbortController();
    const { signal } = listening;
    node?.addEventListener('wheel', (event) => followWheel(node, event), { signal, passive: false });
    node?.addEventListener('pointerdown', (event) => followDrag(node, event), { signal });
    return () => listening.abort();
  }, [scroller]);
};

export const useScrollLock: typeof Android.useScrollLock = () => {
  const isLocked = useRef(false);
  // The listener must be there before the finger comes down, or the browser scrolls without asking it.
  useEffect(() => {
    const hold = (event: TouchEvent) => isLocked.current && event.cancelable && event.preventDefault();
    document.addEventListener('touchmove', hold, { passive: false });
    return () => document.removeEventListener('touchmove', hold);
  }, []);
  return (locked) => {
    isLocked.current = locked;
  };
};

/**
 * React Native Web reports no end of a scroll. In browsers without the event `scrollend`, a scroll has ended
 * when no `scroll` events follow.
 */
export const useScrollRest: typeof Android.useScrollRest = (scroller, onRest) => {
  const rest = useEffectEvent(onRest);
  useEffect(() => {
    const node: HTMLElement | undefined = scroller.current?.getScrollableNode();
    let timer: ReturnType<typeof setTimeout>;
    // The offset means nothing while the scroller is hidden, or has become wider and its pages haven't yet.
    const report = () => node && node.scrollWidth > 1.9 * node.clientWidth && rest(node.scrollLeft);
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(report, REST_AFTER_MS);
    };
    const [event, listener] = 'onscrollend' in document ? ['scrollend', report] : ['scroll', wait];
    node?.addEventListener(event, listener, { passive: true });
    return () => {
      clearTimeout(timer);
      node?.removeEventListener(event, listener);
    };
  }, [scroller]);
  return {};
};
