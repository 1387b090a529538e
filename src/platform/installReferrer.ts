import { getInstallReferrerAsync } from 'expo-application';

/** What the link to the store said, through which the app was installed. */
export const installReferrer = (): Promise<string> => getInstallReferrerAsync();
