import type { onBackPress as OnBackPress } from './back';

const handlers: (() => boolean)[] = [];
const press = () => handlers.findLast((handler) => handler()) !== undefined;

/**
 * Says where a history step leads, and whether the user made it. Without this API, only Escape counts as the
 * back button.
 */
const navigation = globalThis.navigation as Navigation | undefined;

/** The step back in progress. `from` and `id` are the key and the router's id of the entry that it leaves. */
let step: { from: string; id: unknown; byUser: boolean } | undefined;
let isReturning = false;

navigation?.addEventListener('navigate', ({ navigationType, destination, userInitiated }) => {
  const from = navigation.currentEntry;
  const isBack = from && navigationType === 'traverse' && destination.index < from.index;
  step = isBack ? { from: from.key, id: history.state?.id, byUser: userInitiated } : undefined;
});

// The browser's Back can't be cancelled, so this undoes it, and hides both steps from the router.
function onPopState(event: PopStateEvent): void {
  if (isReturning) {
    event.stopImmediatePropagation();
    isReturning = false;
    if (!press()) history.back();
  } else if (step?.byUser && handlers.length > 0) {
    event.stopImmediatePropagation();
    isReturning = true;
    navigation?.traverseTo(step.from);
  } else if (step && step.id === (history.state?.id ?? step.id)) {
    // This step led from the spare entry to its original, which shows the same page, so go back once more.
    history.back();
  }
}
if (navigation) window.addEventListener('popstate', onPopState, true);

/** Adds a second history entry for the same page if the app has only one, or Back would leave the app. */
function addSpareEntry(): void {
  const index = navigation?.currentEntry?.index;
  if (index === undefined || navigation?.entries()[index - 1]?.sameDocument) return;
  history.pushState(history.state, '');
}

function onKeyDown(event: KeyboardEvent): void {
  if (event.key === 'Escape' && !event.isComposing && press()) event.preventDefault();
}
// In the capture phase, because text fields stop key events from bubbling.
globalThis.document?.addEventListener('keydown', onKeyDown, true);

/** In a browser, Back and the Escape key count as the back button as long as there is a handler. */
export const onBackPress: typeof OnBackPress = (handler) => {
  addSpareEntry();
  handlers.push(handler);
  return () => void handlers.splice(handlers.indexOf(handler), 1);
};
