import type { AccountScope } from '@/core/accountScope';
import { logger } from '@/core/logger';
import type { LinkServices } from './services';

const PATH = '/api/timer/device-key';

/** The key with which widgets send commands by themselves. Only the native module keeps it. */
export function createDeviceKey({ native, baseUrl }: LinkServices, onHandedOver: () => void) {
  let isAsking = false;

  return {
    async ensureDeviceKey(scope: AccountScope, device: string): Promise<void> {
      if (!native.cloudTimerAvailable || isAsking) return;
      isAsking = true;
      try {
        const key =
          native.cloudTimerKey() ||
          (await scope.request<{ key: string }>(PATH, { method: 'POST', body: JSON.stringify({ device }) }))
            .key;
        native.setCloudTimerAuth(baseUrl, key);
        onHandedOver();
      } catch (error) {
        logger.debug('[TimerLink] device key failed:', error);
      } finally {
        isAsking = false;
      }
    },

    /** To be called before the sign-out, while the server still accepts the user's requests. */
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
