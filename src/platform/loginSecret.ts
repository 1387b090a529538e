import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** Where the secret lies that keeps this device signed in to our server. */
export interface LoginSecretStore {
  /** The server puts it into a cookie that no script can read or remove. */
  readonly inCookie: boolean;
  read(): Promise<string | null>;
  keep(secret: string): Promise<void>;
  forget(): Promise<void>;
}

const KEY = 'login_secret';

// One that can't be read counts as none: the server then asks for a new sign-in.
const read = () => getItemAsync(KEY).catch(() => null);

export const loginSecret: LoginSecretStore = {
  inCookie: false,
  read,
  keep: (secret) => setItemAsync(KEY, secret),
  forget: () =>
    deleteItemAsync(KEY).catch(async (error) => {
      if ((await read()) !== null) throw error;
    }),
};
