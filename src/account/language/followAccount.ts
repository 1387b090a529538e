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
 * Takes on the account's language, if one is waiting. It waits on until the stored setting holds it; false says that it
 * couldn't be stored.
 */
export async function applyPendingLanguage(save: Save): Promise<boolean> {
  const pending = await kvStore.getItem(PENDING_KEY);
  if (!pending) return true;
  if (isAppLanguageSetting(pending) && !(await save({ app_language: pending }))) return false;
  await kvStore.removeItem(PENDING_KEY);
  return true;
}

/** Compares both sides, and sends this device's choice or returns the account's, which is pending from then on. */
export async function syncLanguage(record: CloudUser, isCancelled: () => boolean) {
  const { app_language } = await getSettings();
  const isOthers = await isOthersChoice();
  const decision = decideLanguage(app_language, isOthers ? undefined : await getLocalLanguageAt(), record);
  if (isCancelled()) return undefined;
  // The account has gone back to it from a choice that may still be waiting here.
  if (record.language === app_language) await kvStore.removeItem(PENDING_KEY);
  if (decision.kind === 'none' || (isOthers && decision.kind === 'push')) return undefined;
  // Before the time: with that stored, no later run would apply it.
  if (decision.kind === 'apply') await kvStore.setItem(PENDING_KEY, decision.setting);
  await setLocalLanguageAt(decision.at);
  if (decision.kind === 'apply') return decision.setting;
  await pushLanguage(decision.setting, decision.at);
  return undefined;
}
