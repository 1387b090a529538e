import type { AccountScope } from '@/core/accountScope';
import { i18nLanguage, languageChanged } from '@/core/i18n';
import { kvStore } from '@/core/kvStore';
import { logger } from '@/core/logger';
import { appState } from '@/platform/appState';
import { pushToken } from '@/platform/pushToken';

const SENT_KEY = 'push_token_sent_v1';
const PATH = '/api/me/push-token';

async function registerPushToken(scope: AccountScope, given?: string): Promise<void> {
  try {
    const token = given ?? (await pushToken.current());
    if (!token) return;
    const locale = i18nLanguage();
    const record = JSON.stringify({ token, locale, userId: scope.userId });
    if ((await kvStore.getItem(SENT_KEY)) === record) return;
    await scope.request(PATH, {
      method: 'PUT',
      body: JSON.stringify({ token, locale, platform: 'android' }),
    });
    await kvStore.setItem(SENT_KEY, record);
  } catch (error) {
    logger.debug('[push] register skipped:', error);
  }
}

const giveUp = (error: unknown) => logger.debug('[push] unregister failed:', error);

/** Makes the next sign-in register again. Never rejects. */
export const forgetPushRegistration = () => kvStore.removeItem(SENT_KEY).catch(giveUp);

/** Never rejects, for nothing here may stop a sign-out. */
export async function unregisterPushToken(scope: AccountScope): Promise<void> {
  try {
    const record = await kvStore.getItem(SENT_KEY);
    if (!record) return;
    await scope.request(PATH, {
      method: 'DELETE',
      body: JSON.stringify({ token: JSON.parse(record).token }),
    });
  } catch (error) {
    giveUp(error);
  }
  await forgetPushRegistration();
}

/** Keeps the server told of this device's token and language while the scope is open. */
export function watchPushToken(scope: AccountScope): void {
  const register = (token?: string) => void registerPushToken(scope, token);
  register();
  scope.onClose(pushToken.subscribe(register));
  scope.onClose(languageChanged.subscribe(() => register()));
  scope.onClose(appState.subscribe((state) => state === 'active' && register()));
}
