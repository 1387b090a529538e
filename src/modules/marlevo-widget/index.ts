import { createWidgetBridge } from './bridge';
import { nativeModule } from './nativeModule';

export { createWidgetBridge, type WidgetBridge } from './bridge';
export type * from './types';

export const widgetBridge = createWidgetBridge(nativeModule);
