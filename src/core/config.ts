import { buildValues } from '@/platform/buildValues';
import { ownOrigin } from '@/platform/ownOrigin';

/** Empty in a phone build that names no server. */
export const API_BASE_URL = buildValues.apiBaseUrl ?? ownOrigin ?? '';
export const CLERK_PUBLISHABLE_KEY = buildValues.clerkPublishableKey;

/** Where students open Marlevo on a laptop: empty in the browser, which has it open, and without a server. */
export const WEB_APP_URL = ownOrigin ? '' : API_BASE_URL;

/** Holds the version folders of the focus sounds; the app's own server has them. */
export const FOCUS_SOUNDS_BASE_URL = `${buildValues.focusSoundsUrl ?? `${API_BASE_URL}/focus-sounds`}/`;

export const WEBSITE_URL = buildValues.websiteUrl ?? 'https://marlevo.example';
export const PRIVACY_POLICY_URL = `${WEBSITE_URL}/privacy`;
export const TERMS_URL = `${WEBSITE_URL}/terms`;
export const SUPPORT_EMAIL = buildValues.supportEmail ?? 'support@marlevo.example';
/** The app's page in the store, as a web address. */
export const STORE_URL =
  buildValues.storeUrl ?? `https://play.google.com/store/apps/details?id=${buildValues.applicationId}`;
