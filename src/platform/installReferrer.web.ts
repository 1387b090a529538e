import type * as Android from './installReferrer';

/** Nothing is installed here: a link opens its page at once. */
export const installReferrer: typeof Android.installReferrer = async () => '';
