import { createWidgetBridge } from './bridge';
import { nativeModule } from './nativeModule';

export { createWidgetBridge, type WidgetBridge } from './bridge';
export { ALARM_IDS, alarmUri, DEFAULT_ALARM, rawResource } from './resources';
export type * from './types';

export const widgetBridge = createWidgetBridge(nativeModule);
