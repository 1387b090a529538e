import type { App } from './browser';

/** What React has drawn again: texts, and the shapes of drawings. */
interface Redraws {
  changed: string[];
  /** Drawn again without a visible change. */
  same: string[];
}

/** The few fields of React's own nodes that are needed here. */
interface Fiber {
  type: unknown;
  child: Fiber | null;
  sibling: Fiber | null;
  /** The node's previous version. Null if the node is new. */
  alternate: Fiber | null;
  memoizedProps: Record<string, unknown>;
  stateNode: Element;
}

/**
 * Records what React draws again, through the hook of its developer tools. Runs in the page, so it can't use
 * anything from outside this function.
 */
function noteRedraws(): void {
  const redraws: Redraws = { changed: [], same: [] };
  /** Returns only what is visible of the properties: new event handlers don't matter. */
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

/** Records what is drawn again, from the next `open` on. */
export const watchRedraws = ({ page }: App) => page.addInitScript(noteRedraws);

/** Returns what was drawn again since the last call. */
export const takeRedraws = ({ page }: App) =>
  page.evaluate(() => ({ changed: redraws.changed.splice(0), same: redraws.same.splice(0) }));
