import { CloudError, type CloudRequestInit, cloudRequest } from './api';
import { createSignal } from './signal';

export type CloudRequest = <Answer = unknown>(path: string, init?: CloudRequestInit) => Promise<Answer>;

/**
 * The time from a user's sign-in to their sign-out. Work keeps the scope in which it started, so that nothing
 * late is written or sent as the next user.
 */
export interface AccountScope {
  /** The user's id at the identity service. */
  readonly userId: string;
  /** Check this after every `await`, before writing anything. */
  isOpen(): boolean;
  /** Like `cloudRequest`, but fails with "signed_out" once the scope is closed, even after a response. */
  readonly request: CloudRequest;
  onClose(listener: () => void): () => void;
}

export function createScope(userId: string, send: CloudRequest = cloudRequest) {
  const closed = createSignal();
  let isOpen = true;
  function demandOpen(): void {
    if (!isOpen) throw new CloudError(401, 'signed_out');
  }
  const scope: AccountScope = {
    userId,
    isOpen: () => isOpen,
    async request<Answer>(path: string, init?: CloudRequestInit) {
      demandOpen();
      const answer = await send<Answer>(path, init);
      demandOpen();
      return answer;
    },
    onClose: closed.subscribe,
  };
  return {
    scope,
    close(): void {
      if (!isOpen) return;
      isOpen = false;
      closed.emit();
    },
  };
}

let current: ReturnType<typeof createScope> | undefined;
const opened = createSignal<AccountScope>();

/** Undefined while signed out, and after a launch until the stored sign-in is read. */
export const currentScope = (): AccountScope | undefined => current?.scope;

/** Calls the listener with the scope that is open now, and with each later one. */
export function forEachScope(listener: (scope: AccountScope) => void): () => void {
  if (current) listener(current.scope);
  return opened.subscribe(listener);
}

/** Closes the open scope, and opens one for this user. Only `account/account.ts` may call this. */
export function switchScope(userId: string | undefined): void {
  const old = current;
  current = undefined;
  old?.close();
  if (userId === undefined) return;
  current = createScope(userId);
  opened.emit(current.scope);
}
