import type { App } from './browser';

/** What was drawn anew: texts, and the shapes of drawings. */
interface Redraws {
  changed: string[];
  /** As it was before: drawn in vain. */
  same: string[];
}

/** The few fields of React's own nodes that matter here. */
interface Fiber {
  type: unknown;
  child: Fiber | null;
  sibling: Fiber | null;
  /** What it was before, unless it is new. */
  alternate: Fiber | null;
  memoizedProps: Record<string, unknown>;
  stateNode: Element;
}

/**
 * Notes what React draws anew, through the hook of its developer tools. It runs in the page, so it may use nothing
 * from outside itself.
 */
function noteRedraws(): void {
  const redraws: Redraws = { changed: [], same: [] };
  /** Only what can be seen of them: handlers may change as they like. */
  const look = (props: Fiber['memoizedProps']) =>
    JSON.stringify(
      Object.entries(props).map(([name, value]) => {
        if (typeof value === 'function') return '';
        return name === 'style' ? value : String(value);
      }),
    );
  function compare(fiber: Fiber, before: Fiber): void {
    const { type, stateNode, memoizedProps } = fiber;
    if (typeof type === 'string' && memoizedProps !== before.memoizedProps && !stateNode.childElementCount) {
      const shown = stateNode.textContent || (stateNode instanceof SVGElement && stateNode.outerHTML);
      const isSame = look(memoizedProps) === look(before.memoizedProps);
      if (shown) redraws[isSame ? 'same' : 'changed'].push(shown);
    }
    if (fiber.child === before.child) return;
    for (let child = fiber.child; child; child = child.sibling) {
      if (child.alternate) compare(child, child.alternate);
    }
  }
  const onCommitFiberRoot = (_id: number, { current }: { current: Fiber }) =>
    current.alternate && compare(current, current.alternate);
  Object.assign(globalThis, {
    redraws,
    __REACT_DEVTOOLS_GLOBAL_HOOK__: { supportsFiber: true, inject: () => 1, onCommitFiberRoot },
  });
}

declare const redraws: Redraws;

/** From the next `open` on. */
export const watchRedraws = ({ page }: App) => page.addInitScript(noteRedraws);

/** All since this was last asked. */
export const takeRedraws = ({ page }: App) =>
  page.evaluate(() => ({ changed: redraws.changed.splice(0), same: redraws.same.splice(0) }));
