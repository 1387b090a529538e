import type { Socket } from '@/core/liveLine';
import type { WidgetBridge } from '@/modules/marlevo-widget';
import type { SyncValues } from './storedValue';

/** All that the link needs from outside, besides the signed-in user's scope. */
export interface LinkServices {
  now(): number;
  steady(): number;
  values: SyncValues;
  native: WidgetBridge;
  baseUrl: string;
  deviceId: string;
  openSocket(url: string): Socket;
}
