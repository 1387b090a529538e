/** Every answer of the server's API bears it. What stands between, such as a login page, has answers of its own. */
export const SERVER_MARK = 'X-Marlevo';

/** The code for a device whose account was deleted: it is refused for good, and has to sign in anew. */
export const ACCOUNT_DELETED = 'account_deleted';

/** Names a request that must be done only once, however often it is sent. */
export const REQUEST_ID = 'X-Request-Id';
