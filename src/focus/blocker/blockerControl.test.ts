import { expect, test } from 'vitest';
import { createWidgetBridge, type WidgetModule } from '@/modules/marlevo-widget';
import { createBlockerControl } from './blockerControl';

test.each([
  [false, ['app_blocker_service_enabled', 'app_blocker_enabled']],
  [true, ['app_blocker_service_enabled']],
])('a permission takes effect at the first return after its grant (on before: %s)', (enabled, expected) => {
  const phone = { enabled, serviceEnabled: false };
  const native: Partial<WidgetModule> = {
    getAppBlockerState: () => phone,
    setAppBlocker: (on) => void Object.assign(phone, { enabled: on }),
  };
  const events: string[] = [];
  const control = createBlockerControl(
    createWidgetBridge(native as WidgetModule),
    (name) => void events.push(name),
  );
  control.setEnabled(true);
  control.continueToSettings();
  control.returned();
  expect([phone.enabled, events.splice(0)]).toEqual([enabled, ['app_blocker_disclosure']]);
  phone.serviceEnabled = true;
  control.returned();
  control.returned();
  expect([phone.enabled, events]).toEqual([true, expected]);
});
