import { type CloudUser, cloud } from '@/core/api';
import { kvStore } from '@/core/kvStore';
import { type AppLanguageSetting, isAppLanguageSetting } from '@/core/languages';
import { logger } from '@/core/logger';
import { untilDone } from '@/core/untilDone';

const CHOSEN_AT_KEY = 'app_language_updated_at';
/** The account's language, until the stored setting holds it. */
export const PENDING_KEY = 'app_language_pending';

export type LanguageDecision =
  { kind: 'none' } | { kind: 'apply' | 'push'; setting: AppLanguageSetting; at: number };

export async function getLocalLanguageAt(): Promise<number | undefined> {
  const at = Number(await kvStore.getItem(CHOSEN_AT_KEY));
  return Number.isFinite(at) && at > 0 ? at : undefined;
}

export const setLocalLanguageAt = (at: number) => kvStore.setItem(CHOSEN_AT_KEY, String(at));

/** Never rejects: the local choice stays the newer one, and goes with the next record that arrives. */
export async function pushLanguage(language: AppLanguageSetting, languageUpdatedAt: number): Promise<void> {
  try {
    const { user } = await cloud.patchMe({ language, languageUpdatedAt });
    // By a clock that is ahead, this choice would overrule each later one until that time has come.
    const isLast = (await getLocalLanguageAt()) === languageUpdatedAt;
    if (isLast && user.language === language && user.languageUpdatedAt)
      await setLocalLanguageAt(user.languageUpdatedAt);
  } catch (error) {
    logger.info('[language] not sent to the account yet', error);
  }
}

let latestChoice = 0;

/** To be called after each choice of a language on this device, signed in or not. */
export async function noteLocalLanguageChange(
  setting: AppLanguageSetting,
  isSignedIn: boolean,
): Promise<void> {
  const last = Number(kvStore.getItemSync(CHOSEN_AT_KEY)) || 0;
  const at = Math.max(Date.now(), last + 1);
  latestChoice = at;
  // The first try comes at once: after a change of direction the app is already restarting.
  void untilDone(
    'noting the chosen language',
    async () => {
      kvStore.setItemSync(CHOSEN_AT_KEY, String(at));
      kvStore.setItemSync(PENDING_KEY, '');
    },
    () => latestChoice === at,
  );
  if (isSignedIn) await pushLanguage(setting, at);
}

/** The newest choice wins. Settings are compared as stored: "system" is not the language that it stands for. */
export function decideLanguage(
  setting: AppLanguageSetting,
  localAt: number | undefined,
  { language, languageUpdatedAt: at }: Pick<CloudUser, 'language' | 'languageUpdatedAt'>,
  now = Date.now(),
): LanguageDecision {
  if (!isAppLanguageSetting(language) || !at) {
    if (localAt === undefined && setting === 'system') return { kind: 'none' };
    return { kind: 'push', setting, at: localAt ?? now };
  }
  if (localAt !== undefined && at < localAt) return { kind: 'push', setting, at: localAt };
  return at === localAt || language === setting ? { kind: 'none' } : { kind: 'apply', setting: language, at };
}
