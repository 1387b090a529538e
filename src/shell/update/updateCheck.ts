import { STORE_URL } from '@/core/config';
import { kvStore } from '@/core/kvStore';
import { logger } from '@/core/logger';
import { buildValues } from '@/platform/buildValues';
import { comesFromStore, storeUpdate } from '@/platform/storeUpdate';
import { getTodayKey } from '@/utils/dayKeys';
import { CURRENT_VERSION, compareVersions, isMajorBump, isNewer } from '@/utils/version';

const MANIFEST_WAIT_MS = 6000;
const PROMPT_KEY = 'update_prompt_last_shown';

/** What the product's website says about the newest version. */
export interface UpdateManifest {
  readonly latestVersion: string;
  readonly forceUpdate: boolean;
  readonly minSupportedVersion?: string;
  readonly storeUrl: string;
  readonly releaseNotes?: string;
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

function parseManifest(data: unknown): UpdateManifest | undefined {
  const members = (data ?? {}) as { readonly [member: string]: unknown };
  const latestVersion = textOf(members.latestVersion)?.trim();
  if (!latestVersion) return undefined;
  return {
    latestVersion,
    forceUpdate: members.forceUpdate === true,
    minSupportedVersion: textOf(members.minSupportedVersion),
    storeUrl: textOf(members.storeUrl)?.trim() || STORE_URL,
    releaseNotes: textOf(members.releaseNotes),
  };
}

/** Returns undefined if this build has no manifest, or if it couldn't be read. */
export async function fetchManifest(
  url = comesFromStore ? buildValues.updateManifestUrl : undefined,
): Promise<UpdateManifest | undefined> {
  if (!url) return undefined;
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), MANIFEST_WAIT_MS);
  try {
    const response = await fetch(url, { cache: 'no-store', signal: abort.signal });
    if (!response.ok) throw new Error(`status ${response.status}`);
    const manifest = parseManifest(await response.json());
    if (!manifest) throw new Error('no valid latestVersion');
    return manifest;
  } catch (error) {
    logger.warn('[Update] Manifest fetch failed:', error);
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}

/** Returns whether the published version is offered or forced. Undefined if the installed one is as new. */
export function judgeUpdate(
  { latestVersion, forceUpdate, minSupportedVersion }: UpdateManifest,
  current = CURRENT_VERSION,
): 'offered' | 'forced' | undefined {
  if (!isNewer(current, latestVersion)) return undefined;
  const outdated = !!minSupportedVersion && compareVersions(current, minSupportedVersion) < 0;
  return forceUpdate || outdated || isMajorBump(current, latestVersion) ? 'forced' : 'offered';
}

/** Lets the store update the app. Resolves to false if it can't, and the app has to ask the user itself. */
export async function startStoreUpdate(immediate: boolean): Promise<boolean> {
  try {
    return await storeUpdate.start(immediate);
  } catch (error) {
    logger.warn('[Update] Native in-app update failed:', error);
    return false;
  }
}

/** Resolves to true once per study day. Call this only when the start of the day is known. */
export async function claimDailyPrompt(): Promise<boolean> {
  const today = getTodayKey();
  if ((await kvStore.getItem(PROMPT_KEY)) === today) return false;
  await kvStore
    .setItem(PROMPT_KEY, today)
    .catch((error) => logger.warn('[Update] Failed to persist prompt date:', error));
  return true;
}
