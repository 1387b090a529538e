/** Every response of our API has this header. Without it, something like a network's login page responded. */
export const SERVER_MARK = 'X-Marlevo';

/** The error code for a device whose account was deleted. No retry will help: it has to sign in again. */
export const ACCOUNT_DELETED = 'account_deleted';

/** A header with the id of a request that must be done only once, however often it is sent. */
export const REQUEST_ID = 'X-Request-Id';
