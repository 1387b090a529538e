import { useContext, useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/back';
import { compareLevels, OverlayContext, type OverlayLevel } from './overlays';

interface BackHandler {
  readonly level: OverlayLevel;
  onBack(): unknown;
}

/** The last handler is called first. */
let handlers: BackHandler[] = [];
let stopListening: (() => void) | undefined;

const pressBack = () => handlers.findLast((handler) => handler.onBack() !== false) !== undefined;

// Subscribes again at each change, so that these handlers are called before the navigator's.
function setHandlers(next: BackHandler[]) {
  handlers = next;
  stopListening?.();
  stopListening = next.length > 0 ? onBackPress(pressBack) : undefined;
}

function addBackHandler(handler: BackHandler): () => void {
  setHandlers([...handlers, handler].sort((a, b) => compareLevels(a.level, b.level)));
  return () => setHandlers(handlers.filter((other) => other !== handler));
}

/**
 * Handles the back button, and in a browser also Escape, while `enabled` and in front. Handlers of the
 * topmost layer are called first, and within a layer the one that was mounted last. If `onBack` returns
 * false, the next handler gets the press.
 */
export function useBack(onBack: () => unknown, enabled = true): void {
  const { level, leaving, hidden } = useContext(OverlayContext);
  const onPress = useEffectEvent(onBack);
  const active = enabled && !leaving && !hidden;
  useEffect(() => (active ? addBackHandler({ level, onBack: () => onPress() }) : undefined), [level, active]);
}
