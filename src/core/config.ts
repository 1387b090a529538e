import { buildValues } from '@/platform/buildValues';

const DEFAULT_ORIGIN = 'https://marlevo.app';

export const API_BASE_URL = buildValues.apiBaseUrl ?? DEFAULT_ORIGIN;
export const CLERK_PUBLISHABLE_KEY = buildValues.clerkPublishableKey;
