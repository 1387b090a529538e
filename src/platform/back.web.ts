import type { onBackPress as OnBackPress } from './back';

const handlers: (() => boolean)[] = [];
const press = () => handlers.findLast((handler) => handler()) !== undefined;

/** Tells where a step through the history leads and who took it. Where it is missing, only Escape goes back. */
const navigation = globalThis.navigation as Navigation | undefined;

/** The step back that is under way: from which entry, and under which id the router knows that. */
let step: { from: string; id: unknown; byUser: boolean } | undefined;
let isReturning = false;

navigation?.addEventListener('navigate', ({ navigationType, destination, userInitiated }) => {
  const from = navigation.currentEntry;
  const isBack = from && navigationType === 'traverse' && destination.index < from.index;
  step = isBack ? { from: from.key, id: history.state?.id, byUser: userInitiated } : undefined;
});

// The browser's Back can't be refused, so it is taken back, and the router hears of neither step.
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
    // From the spare entry to its original, which is no step to the user.
    history.back();
  }
}
if (navigation) window.addEventListener('popstate', onPopState, true);

/** On the app's first entry Back would leave the app: a second entry of the same page gives it room. */
function addSpareEntry(): void {
  const index = navigation?.currentEntry?.index;
  if (index === undefined || navigation?.entries()[index - 1]?.sameDocument) return;
  history.pushState(history.state, '');
}

function onKeyDown(event: KeyboardEvent): void {
  if (event.key === 'Escape' && !event.isComposing && press()) event.preventDefault();
}
// On the way down, since a text field keeps its keys to itself.
globalThis.document?.addEventListener('keydown', onKeyDown, true);

/** The browser's Back and Escape are the back button for whatever lies over the page. */
export const onBackPress: typeof OnBackPress = (handler) => {
  addSpareEntry();
  handlers.push(handler);
  return () => void handlers.splice(handlers.indexOf(handler), 1);
};
