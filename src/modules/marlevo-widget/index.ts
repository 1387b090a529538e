import { createWidgetBridge } from './bridge';
import { nativeModule } from './nativeModule';

export { createWidgetBridge, type WidgetBridge } from './bridge';
export { ALARM_IDS, alarmUri, DEFAULT_ALARM, rawResource } from './resources';
export type * from './types';

/**
 * Gives access to the native module `MarlevoWidget`: home-screen widgets, alarms, and the pomodoro engine
 * that runs while the app sleeps. The module is not part of this repository. Where it is missing, `standIn/`
 * does its work: it schedules a notification for each coming end of a run, block or break, and catches up
 * with what has ended once the app is back. Widgets, app blocker and ringtone picker need the module itself,
 * so check `homeWidgetsAvailable` and the like before showing anything that leads to them.
 */
export const widgetBridge = createWidgetBridge(nativeModule);
