import {
  type CSSProperties,
  type KeyboardEvent,
  type RefObject,
  useEffect,
  useLayoutEffect,
  useRef,
} from 'react';
import type { LayerProps } from './Layer';

const FOCUSABLE = 'button, a[href], input, select, textarea, [tabindex]';

export const isScroller = (element: HTMLElement) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);

function isTabStop(element: HTMLElement): boolean {
  if (element.matches(FOCUSABLE)) return element.tabIndex >= 0 && !element.matches(':disabled');
  // The Tab key also stops at a scrollable element without controls, so that the arrow keys can scroll it.
  return isScroller(element) && !element.querySelector(FOCUSABLE);
}

const tabStopsIn = (area: Element) =>
  [...area.querySelectorAll<HTMLElement>('*')].filter((control) => {
    // Controls in an `inert` layer still count: the layer is inert only until the dialog above it closes.
    const hidden = control.closest('[inert]');
    return isTabStop(control) && control.checkVisibility() && (!hidden || hidden.matches('[data-layer]'));
  });

const follows = (node: Node, other: Node) =>
  (other.compareDocumentPosition(node) & Node.DOCUMENT_POSITION_FOLLOWING) !== 0;

/** Keeps the focus within a layer: after the last control, the Tab key leads to the first again. */
function keepFocus(event: KeyboardEvent<HTMLElement>) {
  if (event.key !== 'Tab') return;
  const controls = tabStopsIn(event.currentTarget);
  const focused = document.activeElement!;
  const staysWithin = (control: Node) =>
    event.shiftKey ? follows(focused, control) : follows(control, focused);
  if (controls.some(staysWithin)) return;
  event.preventDefault();
  controls.at(event.shiftKey ? -1 : 0)?.focus();
}

/** Catches Tab in text fields early, because they stop key events from bubbling. */
function keepFocusFromField(event: KeyboardEvent<HTMLElement>) {
  if ((event.target as HTMLElement).matches('input:not([type="checkbox"]), textarea')) keepFocus(event);
}

/** Returns the control nearest to a removed element, or else the page or dialog that the element was in. */
function successorOf({ target, previousSibling }: MutationRecord): HTMLElement | null {
  const scope = (target as Element).closest<HTMLElement>('main, [role="dialog"]');
  if (!scope?.isConnected) return null;
  const before = previousSibling?.isConnected ? previousSibling : null;
  for (let area = target as Element; scope.contains(area); area = area.parentElement!) {
    const controls = tabStopsIn(area);
    const next = controls.find((control) => follows(control, before ?? target) && !before?.contains(control));
    const nearest = next ?? controls.at(-1);
    // Skips switches, because pressing the same key once more would change a setting.
    if (nearest && nearest.role !== 'switch') return nearest;
  }
  return scope;
}

/**
 * Returns a ref to the layer's last focused control. Also restores the keyboard focus, which browsers drop
 * when the focused control is disabled or removed.
 */
function usePlace(element: RefObject<HTMLElement | null>): RefObject<HTMLElement | null> {
  const place = useRef<HTMLElement>(null);
  useEffect(() => {
    const layer = element.current;
    if (!layer) return;
    const changes = new MutationObserver((records) => {
      const held = place.current;
      if (held && !held.isConnected) {
        const removal = records.findLast(({ removedNodes }) =>
          [...removedNodes].some((node) => node.contains(held)),
        );
        const successor = removal && successorOf(removal);
        place.current = successor ?? layer.querySelector<HTMLElement>('main:not([inert])');
      } else if (held instanceof HTMLButtonElement && held.disabled) {
        // Lets the button keep the focus. It stays `aria-disabled`, and takes no press.
        held.disabled = false;
      } else return;
      if (document.activeElement === document.body) place.current?.focus({ preventScroll: true });
    });
    const mounted = new AbortController();
    const options = { capture: true, signal: mounted.signal };
    const watch = () =>
      changes.observe(layer, { subtree: true, childList: true, attributeFilter: ['disabled'] });
    const remember = () => {
      const focused = document.activeElement as HTMLElement;
      if (focused !== layer && layer.contains(focused)) place.current = focused;
    };
    remember();
    layer.addEventListener('focusin', remember, options);
    document.addEventListener('keydown', watch, options);
    document.addEventListener('pointerdown', () => changes.disconnect(), options);
    return () => {
      mounted.abort();
      changes.disconnect();
    };
  }, [element]);
  return place;
}

/** Browsers scroll to a focused control only if it is completely off-screen. */
function showFocused({ key, target }: KeyboardEvent<HTMLElement>) {
  if (key === 'Tab') (target as Element).scrollIntoView({ block: 'nearest', inline: 'nearest' });
}

export function Layer({ covered, floating, hidden, children }: LayerProps) {
  const element = useRef<HTMLDivElement>(null);
  const place = usePlace(element);

  // Moves the focus into a new dialog, sheet or menu. Once the layers above this one are gone, moves it back
  // to where it was.
  useLayoutEffect(() => {
    const layer = element.current;
    if (!layer) return;
    const focused = document.activeElement;
    const holdsFocus = layer !== focused && layer.contains(focused);
    layer.inert = covered;
    if (covered || holdsFocus) return;
    const target = place.current?.isConnected
      ? place.current
      : floating && (layer.querySelector<HTMLElement>('[role="dialog"]') ?? layer);
    if (target) target.focus({ preventScroll: true });
  }, [covered, floating, place]);

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only leads the focus
    <div
      ref={element}
      data-layer
      data-floating={floating}
      tabIndex={floating ? -1 : undefined}
      onKeyDown={floating ? keepFocus : undefined}
      onKeyDownCapture={floating ? keepFocusFromField : undefined}
      onKeyUpCapture={showFocused}
      style={{ ...(floating ? styles.floating : styles.page), ...(hidden && { display: 'none' }) }}
    >
      {children}
    </div>
  );
}

const column: CSSProperties = { display: 'flex', flexDirection: 'column', zIndex: 0, outline: 'none' };

const styles = {
  page: { ...column, position: 'relative', flex: 1, minHeight: 0 },
  floating: { ...column, position: 'absolute', inset: 0 },
} satisfies Record<string, CSSProperties>;
