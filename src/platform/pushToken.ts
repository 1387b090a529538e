import { addPushTokenListener, getDevicePushTokenAsync } from 'expo-notifications';
import { buildValues } from './buildValues';

/** The token with which the messaging service reaches this device. */
export interface PushTokenService {
  /** Resolves to an empty text if the device has no token. */
  current(): Promise<string>;
  /** Calls the listener with each new token until the returned function is called. */
  subscribe(listener: (token: string) => void): () => void;
}

export const pushToken: PushTokenService = {
  current: async () => (buildValues.hasPushService ? String((await getDevicePushTokenAsync()).data) : ''),
  subscribe(listener) {
    if (!buildValues.hasPushService) return () => {};
    const subscription = addPushTokenListener(({ data }) => listener(String(data)));
    return () => subscription.remove();
  },
};
