import { getInstallReferrerAsync } from 'expo-application';

/** Returns the referrer text in the store link through which the app was installed. */
export const installReferrer = (): Promise<string> => getInstallReferrerAsync();
