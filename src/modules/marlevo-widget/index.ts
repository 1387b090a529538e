import { createWidgetBridge } from './bridge';
import { nativeModule } from './nativeModule';

export { createWidgetBridge, type WidgetBridge } from './bridge';
export { ALARM_IDS, alarmUri, DEFAULT_ALARM, rawResource } from './resources';
export type * from './types';

/**
 * The way to the native module `MarlevoWidget`: home-screen widgets, alarms, and the pomodoro engine that runs while
 * the app sleeps. The module is not part of this repository. Where it is missing, `standIn/` does its work: it hands
 * every end that lies ahead to the system, and settles what happened when the app is back. Widgets, app blocker and
 * ringtone picker need the module itself, so ask `homeWidgetsAvailable` and its kin before leading to them.
 */
export const widgetBridge = createWidgetBridge(nativeModule);
