import type { User } from '@react-native-google-signin/google-signin';
import { buildValues } from './buildValues';

export interface DriveAccount {
  readonly email: string;
  readonly name: string | null;
  readonly photo: string | null;
}

/** The device's Google account, with access to the app's own folder of its drive and nothing else. */
export interface GoogleAccountService {
  readonly isConfigured: boolean;
  /**
   * Whether to show the backup's switch: always on phones, and in browsers only if the build has no client
   * id, to say that the backup isn't available.
   */
  readonly isOffered: boolean;
  /** Null when the user cancels. */
  signIn(): Promise<DriveAccount | null>;
  signInSilently(): Promise<DriveAccount | null>;
  signOut(): Promise<void>;
  accessToken(): Promise<string | undefined>;
  /** Removes a refused token from the device's cache, or Google would return it again. */
  forgetToken(token: string): Promise<unknown>;
}

// Imported late, because the library throws while it loads if its native part is missing.
async function configure() {
  const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
  GoogleSignin.configure({
    webClientId: buildValues.googleWebClientId,
    scopes: ['https://www.googleapis.com/auth/drive.appdata'],
    offlineAccess: false,
  });
  return GoogleSignin;
}

let configured: ReturnType<typeof configure> | undefined;

function google() {
  configured ??= configure();
  return configured;
}

const accountOf = ({ data }: { data: User | null }): DriveAccount | null =>
  data && { email: data.user.email, name: data.user.name ?? null, photo: data.user.photo ?? null };

export const googleAccount: GoogleAccountService = {
  isConfigured: Boolean(buildValues.googleWebClientId),
  isOffered: true,
  async signIn() {
    const service = await google();
    await service.hasPlayServices({ showPlayServicesUpdateDialog: true });
    return accountOf(await service.signIn());
  },
  signInSilently: async () => accountOf(await (await google()).signInSilently()),
  signOut: async () => void (await (await google()).signOut()),
  accessToken: async () => (await (await google()).getTokens()).accessToken,
  forgetToken: async (token) => (await google()).clearCachedAccessToken(token),
};
