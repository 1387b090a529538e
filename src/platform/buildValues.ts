import Constants from 'expo-constants';

/** The values that the build embeds in the app. All but the application id may be missing. */
export interface BuildValues {
  readonly version?: string;
  readonly applicationId: string;
  readonly apiBaseUrl?: string;
  readonly clerkPublishableKey?: string;
  readonly googleWebClientId?: string;
  readonly hasPushService?: boolean;
  readonly appVariant?: string;
  readonly analyticsKey?: string;
  readonly analyticsHost?: string;
  readonly crashDsn?: string;
  readonly updateManifestUrl?: string;
  readonly focusSoundsUrl?: string;
  readonly storeUrl?: string;
  readonly websiteUrl?: string;
  readonly supportEmail?: string;
}

const { version, extra } = Constants.expoConfig ?? {};

export const buildValues = { ...extra, version } as BuildValues;
