import { requireOptionalNativeModule } from 'expo';
import type { WidgetModule } from './types';

export const nativeModule = requireOptionalNativeModule<WidgetModule>('MarlevoWidget') ?? undefined;
