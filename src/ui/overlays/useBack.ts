import { useContext, useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/back';
import { compareLevels, OverlayContext, type OverlayLevel } from './overlays';

interface BackHandler {
  readonly level: OverlayLevel;
  onBack(): unknown;
}

/** The first to be asked stands last. */
let handlers: BackHandler[] = [];
let stopListening: (() => void) | undefined;

const pressBack = () => handlers.findLast((handler) => handler.onBack() !== false) !== undefined;

// Subscribing again at each change keeps these handlers ahead of the navigator's.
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
 * Takes the presses of the back button, in the browser Escape too, while `enabled` and in front: the topmost layer
 * first, in it the last to be mounted. `onBack` returns false to pass a press on.
 */
export function useBack(onBack: () => unknown, enabled = true): void {
  const { level, leaving, hidden } = useContext(OverlayContext);
  const onPress = useEffectEvent(onBack);
  const active = enabled && !leaving && !hidden;
  useEffect(() => (active ? addBackHandler({ level, onBack: () => onPress() }) : undefined), [level, active]);
}
