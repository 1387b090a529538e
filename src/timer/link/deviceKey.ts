import type { AccountScope } from '@/core/accountScope';
import { logger } from '@/core/logger';
import type { LinkServices } from './services';
import { storedValue } from './storedValue';

const PATH = '/api/timer/device-key';
const GIVEN_TO_KEY = 'timer_cloud_key_device_v1';

/** Manages the key with which widgets send commands by themselves. Only the native module stores it. */
export function createDeviceKey({ native, baseUrl, values }: LinkServices, onHandedOver: () => void) {
  /** The name of the device that the key was issued for. A device that loses its name needs a new key. */
  const givenTo = storedValue<string>(values, GIVEN_TO_KEY);

  return {
    async ensureDeviceKey(scope: AccountScope, device: string): Promise<void> {
      if (!native.cloudTimerAvailable) return;
      try {
        const key =
          (givenTo.get() === device && native.cloudTimerKey()) ||
          (await scope.request<{ key: string }>(PATH, { method: 'POST', body: JSON.stringify({ device }) }))
            .key;
        native.setCloudTimerAuth(baseUrl, key);
        givenTo.set(device);
        onHandedOver();
      } catch (error) {
        logger.debug('[TimerLink] device key failed:', error);
      }
    },

    /** Call this before the sign-out, while the server still accepts the user's requests. */
    async forgetDeviceKey(scope: AccountScope): Promise<void> {
      const key = native.cloudTimerKey();
      native.clearCloudTimerAuth();
      if (!key) return;
      await scope
        .request(PATH, { method: 'DELETE', body: JSON.stringify({ key }) })
        .catch((error) => logger.debug('[TimerLink] device key delete failed:', error));
    },
  };
}
