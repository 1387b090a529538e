import { buildValues } from '@/platform/buildValues';
import { ownOrigin } from '@/platform/ownOrigin';

/** Empty in a phone build that names no server. */
export const API_BASE_URL = buildValues.apiBaseUrl ?? ownOrigin ?? '';
export const CLERK_PUBLISHABLE_KEY = buildValues.clerkPublishableKey;

/** Where students open Marlevo on a laptop: empty in the browser, which has it open, and without a server. */
export const WEB_APP_URL = ownOrigin ? '' : API_BASE_URL;

/** Holds the version folders of the focus sounds; the app's own server has them. */
export const FOCUS_SOUNDS_BASE_URL = `${buildValues.focusSoundsUrl ?? `${API_BASE_URL}/focus-sounds`}/`;

/** Both are empty in a build that names none: nothing may lead there then. */
export const WEBSITE_URL = buildValues.websiteUrl ?? '';
export const SUPPORT_EMAIL = buildValues.supportEmail ?? '';
/** The app's page in the store, as a web address that ends in a query. In a browser it is empty unless named. */
export const STORE_URL =
  buildValues.storeUrl ??
  (ownOrigin ? '' : `https://play.google.com/store/apps/details?id=${buildValues.applicationId}`);
