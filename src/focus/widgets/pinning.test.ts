/*
 * Tests how a request to pin a widget ends: with a check mark or with the explanation. Every
 * launcher here has already been asked for the timer widget when the test takes over, and the test
 * then decides when the widget appears, when the event comes and when the app returns. The clock
 * is fake, so polls and deadlines move only as far as `after` advances it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createSignal } from '@/core/signal';
import { createWidgetBridge, type WidgetModule } from '@/modules/marlevo-widget';
import type { AppVisibility } from '@/platform/appState';
import { createPinning } from './pinning';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function askForTimer(accepts = true) {
  const placed = new Set<string>();
  const visibility = createSignal<AppVisibility>();
  // biome-ignore lint/suspicious/noExplicitAny: any event of the module's
  const actions = createSignal<any>();
  const launcher: Partial<WidgetModule> = {
    getWidgetCount: (id) => Number(placed.has(id)),
    requestPinWidget: () => accepts,
    addListener: (_name, listener) => ({ remove: actions.subscribe(listener) }),
  };
  const bridge = createWidgetBridge(launcher as WidgetModule);
  const pinning = createPinning(bridge, { current: () => 'active', subscribe: visibility.subscribe });
  pinning.start();
  pinning.add('TimerWidgetProvider');
  function after(ms: number) {
    vi.advanceTimersByTime(ms);
    return pinning.view.getState();
  }
  const tell = () => actions.emit({ action: 'pinned', subject: 'TimerWidgetProvider' });
  return { placed, after, tell, comeBack: () => visibility.emit('active') };
}

test('a widget that is placed late gets its check mark for two seconds', () => {
  const { placed, after, tell } = askForTimer();
  // The polls at 1000 and 2000 ms find nothing, and the event at 2500 starts the check mark. The
  // poll at 3000 reports the same widget again, which must not prolong the mark: it is still there
  // at 4400 and gone at 4500. That poll also ends the polling, so no timer is left.
  after(2500);
  placed.add('TimerWidgetProvider');
  tell();
  expect(after(1900).justPinned).toBe('TimerWidgetProvider');
  expect(after(100)).toEqual({ placed: ['TimerWidgetProvider'], explaining: false });
  expect(vi.getTimerCount()).toBe(0);
});

test('a refusal, a return without the widget, and ten seconds without it each open the explanation', () => {
  expect(askForTimer(false).after(0).explaining).toBe(true);

  const cancelled = askForTimer();
  // 4000 ms is past the 1500 that a return must take to count as an answer, so the explanation
  // opens at once.
  cancelled.after(4000);
  cancelled.comeBack();
  expect(cancelled.after(0).explaining).toBe(true);

  const ignored = askForTimer();
  // A return after 1000 ms is too early to count. The poll at 10,000 ms isn't yet past the
  // deadline, so the one at 11,000 gives up.
  ignored.after(1000);
  ignored.comeBack();
  expect([ignored.after(9000).explaining, ignored.after(1000).explaining]).toEqual([false, true]);
});
