import { createStore } from 'zustand';
import type { WidgetBridge } from '@/modules/marlevo-widget';

const CHART_WIDGETS = [
  'DailySubjectWidgetProvider',
  'WeeklyBarWidgetProvider',
  'MonthlyHeatmapWidgetProvider',
  'MonthlyTotalsWidgetProvider',
] as const;
export type ChartWidget = (typeof CHART_WIDGETS)[number];

const POLL_MS = 1000;
const PIN_WAIT_MS = 20_000;
const CONFIRMATION_MS = 5000;

interface Pins {
  /** The kinds that aren't on the home screen. */
  offered: readonly ChartWidget[];
  /** The kind that was just added, while its confirmation is shown. */
  added: ChartWidget | null;
}

/**
 * Asks the launcher to add chart widgets. The launcher only reports that it took the request, so a higher
 * widget count shows that the widget was added.
 */
export function createWidgetPins(bridge: Pick<WidgetBridge, 'getWidgetCount' | 'requestPinWidget'>) {
  const state = createStore<Pins>(() => ({ offered: [], added: null }));
  const countsBefore = new Map<ChartWidget, number>();
  let deadline = 0;
  let poll: ReturnType<typeof setInterval> | undefined;

  const readCounts = () =>
    state.setState({ offered: CHART_WIDGETS.filter((kind) => bridge.getWidgetCount(kind) === 0) });

  function stop() {
    clearInterval(poll);
    poll = undefined;
    countsBefore.clear();
  }

  function confirm(kind: ChartWidget) {
    countsBefore.delete(kind);
    state.setState({ added: kind });
    setTimeout(() => state.getState().added === kind && state.setState({ added: null }), CONFIRMATION_MS);
  }

  function check() {
    for (const [kind, before] of countsBefore) if (bridge.getWidgetCount(kind) > before) confirm(kind);
    if (countsBefore.size === 0 || Date.now() > deadline) stop();
    readCounts();
  }

  /** Returns false if the launcher can't add widgets. */
  function request(kind: ChartWidget): boolean {
    const before = bridge.getWidgetCount(kind);
    if (!bridge.requestPinWidget(kind)) return false;
    countsBefore.set(kind, before);
    deadline = Date.now() + PIN_WAIT_MS;
    poll ??= setInterval(check, POLL_MS);
    return true;
  }

  return { state, readCounts, request, check, stop };
}
