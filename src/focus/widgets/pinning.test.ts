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
  const launcher: Partial<WidgetModule> = {
    getWidgetCount: (id) => Number(placed.has(id)),
    requestPinWidget: () => accepts,
    addListener: () => ({ remove() {} }),
  };
  const bridge = createWidgetBridge(launcher as WidgetModule);
  const pinning = createPinning(bridge, { current: () => 'active', subscribe: visibility.subscribe });
  pinning.start();
  pinning.add('TimerWidgetProvider');
  function after(ms: number) {
    vi.advanceTimersByTime(ms);
    return pinning.view.getState();
  }
  return { placed, after, comeBack: () => visibility.emit('active') };
}

test('a widget that is placed late gets its check mark for two seconds', () => {
  const { placed, after } = askForTimer();
  after(2500);
  placed.add('TimerWidgetProvider');
  expect(after(500).justPinned).toBe('TimerWidgetProvider');
  expect(after(2000)).toEqual({ placed: ['TimerWidgetProvider'], explaining: false });
  expect(vi.getTimerCount()).toBe(0);
});

test('a refusal, a return without the widget and ten seconds in vain each lead to the explanation', () => {
  expect(askForTimer(false).after(0).explaining).toBe(true);

  const cancelled = askForTimer();
  cancelled.after(4000);
  cancelled.comeBack();
  expect(cancelled.after(0).explaining).toBe(true);

  const ignored = askForTimer();
  ignored.after(1000);
  ignored.comeBack();
  expect([ignored.after(9000).explaining, ignored.after(1000).explaining]).toEqual([false, true]);
});
