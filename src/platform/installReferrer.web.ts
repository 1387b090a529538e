import type * as Android from './installReferrer';

/** Always empty: a web app isn't installed, and a link opens its page directly. */
export const installReferrer: typeof Android.installReferrer = async () => '';
