import { currentScope } from '@/core/accountScope';
import { type CloudUser, cloud, passRefusal } from '@/core/api';
import { kvStore } from '@/core/kvStore';
import { type AppLanguageSetting, isAppLanguageSetting } from '@/core/languages';
import { firstTry, untilDone } from '@/core/untilDone';

const CHOSEN_AT_KEY = 'app_language_updated_at';
/** The id of the user who chose the language, or empty if nobody was signed in. */
const CHOSEN_BY_KEY = 'app_language_chosen_by';
/** The account's language, until it is stored as the app's. */
export const PENDING_KEY = 'app_language_pending';

export type LanguageDecision =
  { kind: 'none' } | { kind: 'apply' | 'push'; setting: AppLanguageSetting; at: number };

export async function getLocalLanguageAt(): Promise<number | undefined> {
  const at = Number(await kvStore.getItem(CHOSEN_AT_KEY));
  return Number.isFinite(at) && at > 0 ? at : undefined;
}

export const setLocalLanguageAt = (at: number) =>
  kvStore.multiSet([
    [CHOSEN_AT_KEY, String(at)],
    [CHOSEN_BY_KEY, currentScope()?.userId ?? ''],
  ]);

/**
 * Whether another user of this device chose its language. That choice doesn't count for this account, nor for
 * its other devices.
 */
export async function isOthersChoice(): Promise<boolean> {
  const chooser = await kvStore.getItem(CHOSEN_BY_KEY);
  return Boolean(chooser) && chooser !== currentScope()?.userId;
}

/**
 * Sends the chosen language to the account. Never rejects: a failed request is repeated until there is a
 * newer choice, or the user signs out.
 */
export async function pushLanguage(language: AppLanguageSetting, languageUpdatedAt: number): Promise<void> {
  const scope = currentScope();
  const isLast = () => Number(kvStore.getItemSync(CHOSEN_AT_KEY)) === languageUpdatedAt;
  async function push(): Promise<void> {
    const { user } = await cloud.patchMe({ language, languageUpdatedAt });
    // Stores the time that the server noted. If this device's clock is ahead, its own time would overrule all
    // later choices until that time has come.
    if (isLast() && user.language === language && user.languageUpdatedAt)
      await setLocalLanguageAt(user.languageUpdatedAt);
  }
  await firstTry(
    'sending the chosen language',
    () => push().catch(passRefusal),
    () => scope?.isOpen() === true && isLast(),
  );
}

let latestChoice = 0;

/** Call this after each choice of a language on this device, signed in or not. */
export async function noteLocalLanguageChange(
  setting: AppLanguageSetting,
  isSignedIn: boolean,
): Promise<void> {
  const last = Number(kvStore.getItemSync(CHOSEN_AT_KEY)) || 0;
  const at = Math.max(Date.now(), last + 1);
  latestChoice = at;
  // The first attempt is synchronous, because after a change of direction the app is already restarting.
  void untilDone(
    'noting the chosen language',
    async () => {
      kvStore.setItemSync(CHOSEN_AT_KEY, String(at));
      kvStore.setItemSync(CHOSEN_BY_KEY, currentScope()?.userId ?? '');
      kvStore.setItemSync(PENDING_KEY, '');
    },
    () => latestChoice === at,
  );
  if (isSignedIn) await pushLanguage(setting, at);
}

/** The latest choice wins. Settings are compared as stored: "system" differs from the language behind it. */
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
