import type { WidgetModule } from './types';

export const nativeModule: WidgetModule | undefined = undefined;
