import type { AccountScope } from '@/core/accountScope';
import { passRefusal } from '@/core/api';
import { i18nLanguage, languageChanged } from '@/core/i18n';
import { kvStore } from '@/core/kvStore';
import { lastingValue } from '@/core/lastingValue';
import { logger } from '@/core/logger';
import { untilDone } from '@/core/untilDone';
import { appState } from '@/platform/appState';
import { pushToken } from '@/platform/pushToken';

const SENT_KEY = 'push_token_sent_v1';
const PATH = '/api/me/push-token';

/** The registration that the server received last. */
const sent = lastingValue(
  'the registration for notifications',
  () => kvStore.getItem(SENT_KEY),
  (record: string | null) =>
    record === null ? kvStore.removeItem(SENT_KEY) : kvStore.setItem(SENT_KEY, record),
);

let latest = 0;

async function registerPushToken(scope: AccountScope, given?: string): Promise<void> {
  const own = ++latest;
  const token = given ?? (await pushToken.current());
  if (!token) return;
  const register = async () => {
    const locale = i18nLanguage();
    const record = JSON.stringify({ token, locale, userId: scope.userId });
    if ((await sent.get()) === record) return;
    const body = JSON.stringify({ token, locale, platform: 'android' });
    await scope.request(PATH, { method: 'PUT', body });
    void sent.set(record);
  };
  await untilDone(
    'registering for notifications',
    () => register().catch(passRefusal),
    () => scope.isOpen() && own === latest,
  );
}

/** Makes the next sign-in register this device again. */
export const forgetPushRegistration = () => void sent.set(null);

/** Tells the server to send no more notifications to this device. Rejects if the server can't be reached. */
export async function unregisterPushToken({ request }: Pick<AccountScope, 'request'>): Promise<void> {
  const record = await sent.get();
  if (!record) return;
  const { token } = JSON.parse(record);
  // Removes the user from the record, so that the next sign-in registers again even if the request fails.
  void sent.set(JSON.stringify({ token }));
  await request(PATH, { method: 'DELETE', body: JSON.stringify({ token }) }).catch(passRefusal);
  forgetPushRegistration();
}

/** Sends the server this device's push token and language, and each change, until the scope closes. */
export function watchPushToken(scope: AccountScope): void {
  const register = (token?: string) =>
    void registerPushToken(scope, token).catch((error) => logger.debug('[push] register skipped:', error));
  register();
  scope.onClose(pushToken.subscribe(register));
  scope.onClose(languageChanged.subscribe(() => register()));
  scope.onClose(appState.subscribe((state) => state === 'active' && register()));
}
