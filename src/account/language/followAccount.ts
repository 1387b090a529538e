import type { CloudUser } from '@/core/api';
import { kvStore } from '@/core/kvStore';
import { type AppLanguageSetting, isAppLanguageSetting } from '@/core/languages';
import { getSettings } from '@/store/settings';
import {
  decideLanguage,
  getLocalLanguageAt,
  isOthersChoice,
  PENDING_KEY,
  pushLanguage,
  setLocalLanguageAt,
} from './languageSync';

/** Resolves to whether the setting is stored. */
export type Save = (patch: { app_language: AppLanguageSetting }) => Promise<boolean>;

/**
 * Stores the account's language as the app's, if it is pending. Returns false if it couldn't be stored: it
 * then stays pending.
 */
export async function applyPendingLanguage(save: Save): Promise<boolean> {
  const pending = await kvStore.getItem(PENDING_KEY);
  if (!pending) return true;
  if (isAppLanguageSetting(pending) && !(await save({ app_language: pending }))) return false;
  await kvStore.removeItem(PENDING_KEY);
  return true;
}

/**
 * Compares the language of this device with the account's. If one of them has to change, either sends the
 * device's choice, or returns the account's, which is pending from then on.
 */
export async function syncLanguage(record: CloudUser, isCancelled: () => boolean) {
  const { app_language } = await getSettings();
  const isOthers = await isOthersChoice();
  const decision = decideLanguage(app_language, isOthers ? undefined : await getLocalLanguageAt(), record);
  if (isCancelled()) return undefined;
  // If the account has changed back to the app's language, the language that it had in between may still be
  // pending.
  if (record.language === app_language) await kvStore.removeItem(PENDING_KEY);
  if (decision.kind === 'none' || (isOthers && decision.kind === 'push')) return undefined;
  // The language is stored before the time of its choice: if only the time were stored, no later call would
  // apply the language.
  if (decision.kind === 'apply') await kvStore.setItem(PENDING_KEY, decision.setting);
  await setLocalLanguageAt(decision.at);
  if (decision.kind === 'apply') return decision.setting;
  await pushLanguage(decision.setting, decision.at);
  return undefined;
}
