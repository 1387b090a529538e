import { buildValues } from '@/platform/buildValues';
import { ownOrigin } from '@/platform/ownOrigin';

/** Empty in a phone build without a configured server. */
export const API_BASE_URL = buildValues.apiBaseUrl ?? ownOrigin ?? '';
export const CLERK_PUBLISHABLE_KEY = buildValues.clerkPublishableKey;

/** The web app's address, for students with a laptop. Empty in the web app itself, and without a server. */
export const WEB_APP_URL = ownOrigin ? '' : API_BASE_URL;

/** Has a folder for each version of the focus sounds; by default on the app's own server. */
export const FOCUS_SOUNDS_BASE_URL = `${buildValues.focusSoundsUrl ?? `${API_BASE_URL}/focus-sounds`}/`;

export const WEBSITE_URL = buildValues.websiteUrl ?? 'https://marlevo.example';
export const PRIVACY_POLICY_URL = `${WEBSITE_URL}/privacy`;
export const TERMS_URL = `${WEBSITE_URL}/terms`;
export const SUPPORT_EMAIL = buildValues.supportEmail ?? 'support@marlevo.example';
export const STORE_URL =
  buildValues.storeUrl ?? `https://play.google.com/store/apps/details?id=${buildValues.applicationId}`;
