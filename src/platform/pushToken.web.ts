/*
 * Reports an empty token and never calls a listener.
 */
import type { PushTokenService } from './pushToken';

export const pushToken: PushTokenService = { current: async () => '', subscribe: () => () => {} };
