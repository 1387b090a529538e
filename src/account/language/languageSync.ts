import { currentScope } from '@/core/accountScope';
import { type CloudUser, cloud, passRefusal } from '@/core/api';
import { kvStore } from '@/core/kvStore';
import { type AppLanguageSetting, isAppLanguageSetting } from '@/core/languages';
import { firstTry, untilDone } from '@/core/untilDone';

const CHOSEN_AT_KEY = 'app_language_updated_at';
/** Whose choice that was; nobody's while signed out. */
const CHOSEN_BY_KEY = 'app_language_chosen_by';
/** The account's language, until the stored setting holds it. */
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

/** What somebody else chose on a shared device is no choice for this account, and so for its other devices. */
export async function isOthersChoice(): Promise<boolean> {
  const chooser = await kvStore.getItem(CHOSEN_BY_KEY);
  return Boolean(chooser) && chooser !== currentScope()?.userId;
}

/** Never rejects: what doesn't arrive is sent again, until there is a newer choice or another account. */
export async function pushLanguage(language: AppLanguageSetting, languageUpdatedAt: number): Promise<void> {
  const scope = currentScope();
  const isLast = () => Number(kvStore.getItemSync(CHOSEN_AT_KEY)) === languageUpdatedAt;
  async function push(): Promise<void> {
    const { user } = await cloud.patchMe({ language, languageUpdatedAt });
    // By a clock that is ahead, this choice would overrule each later one until that time has come.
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
      kvStore.setItemSync(CHOSEN_BY_KEY, currentScope()?.userId ?? '');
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
