import { createStore } from 'zustand/vanilla';
import type { WidgetBridge, WidgetProviderId } from '@/modules/marlevo-widget';
import type { AppStateService } from '@/platform/appState';
import { WidgetCatalog } from './widgetCatalog';

const POLL_MS = 1000;
const PATIENCE_MS = 10_000;
const CHECK_MARK_MS = 2000;
/** If the app is back in the foreground sooner than this, the user hasn't answered the launcher yet. */
const ANSWER_MS = 1500;

interface PinningView {
  /** The kinds of widgets of which at least one is on the home screen. */
  readonly placed: readonly WidgetProviderId[];
  readonly justPinned?: string;
  /** Whether the dialog that explains how to add a widget by hand is open. */
  readonly explaining: boolean;
}

/** Asks the launcher to place widgets, and checks if they appear: it may accept a request but place none. */
export function createPinning(bridge: WidgetBridge, appState: AppStateService) {
  const readPlaced = () => WidgetCatalog.map(({ id }) => id).filter((id) => bridge.getWidgetCount(id) > 0);
  const view = createStore<PinningView>(() => ({ placed: readPlaced(), explaining: false }));
  const pending = new Map<WidgetProviderId, { count: number; at: number }>();
  let deadline = 0;
  let poll: ReturnType<typeof setInterval> | undefined;
  let checkMark: ReturnType<typeof setTimeout> | undefined;

  const recount = () => view.setState({ placed: readPlaced() });
  const explain = (explaining: boolean) => view.setState({ explaining });

  function showPinned(id: string): void {
    if (id !== view.getState().justPinned) {
      clearTimeout(checkMark);
      checkMark = setTimeout(() => view.setState({ justPinned: undefined }), CHECK_MARK_MS);
    }
    view.setState({ justPinned: id, placed: readPlaced() });
  }

  function stopPolling(): void {
    clearInterval(poll);
    poll = undefined;
  }

  function giveUpOlderThan(ms: number): void {
    for (const [id, { at }] of pending) {
      if (Date.now() - at < ms) continue;
      pending.delete(id);
      explain(true);
    }
  }

  function check(): void {
    for (const [id, { count }] of pending) {
      if (bridge.getWidgetCount(id) <= count) continue;
      pending.delete(id);
      showPinned(id);
    }
    if (Date.now() > deadline) giveUpOlderThan(0);
    if (pending.size === 0) stopPolling();
  }

  return {
    view,
    recount,
    explain,

    add(id: WidgetProviderId): void {
      pending.set(id, { count: bridge.getWidgetCount(id), at: Date.now() });
      if (bridge.requestPinWidget(id)) {
        deadline = Date.now() + PATIENCE_MS;
        poll ??= setInterval(check, POLL_MS);
      } else {
        pending.delete(id);
        explain(true);
      }
    },

    /** Watches for placed widgets until the returned function is called. */
    start(): () => void {
      const actions = bridge.addWidgetActionListener(({ action, subject }) => {
        if (action === 'pinned' && subject) showPinned(subject);
      });
      const unsubscribe = appState.subscribe((state) => {
        if (state !== 'active') return;
        check();
        recount();
        giveUpOlderThan(ANSWER_MS);
      });
      return () => {
        actions.remove();
        unsubscribe();
        stopPolling();
        clearTimeout(checkMark);
      };
    },
  };
}
