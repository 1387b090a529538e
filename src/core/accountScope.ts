import { CloudError, type CloudRequestInit, cloudRequest } from './api';
import { createSignal } from './signal';

export type CloudRequest = <Answer = unknown>(path: string, init?: CloudRequestInit) => Promise<Answer>;

/**
 * One user's time signed in. Work takes the scope when it begins and holds on to it, so that nothing late is
 * written or sent under the next user's name.
 */
export interface AccountScope {
  /** The identity service's id of the user. */
  readonly userId: string;
  /** To be asked after every wait, before anything is written. */
  isOpen(): boolean;
  /** `cloudRequest`, but once the scope is closed it sends nothing and drops what answers: "signed_out". */
  readonly request: CloudRequest;
  /** Calls the listener when the scope closes. */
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

/** None while signed out, and at start until the stored sign-in is read. */
export const currentScope = (): AccountScope | undefined => current?.scope;

/** Calls the listener with the scope that is open now, and with each later one. */
export function forEachScope(listener: (scope: AccountScope) => void): () => void {
  if (current) listener(current.scope);
  return opened.subscribe(listener);
}

/** For the account state alone: closes the open scope, and opens one for this user. */
export function switchScope(userId: string | undefined): void {
  const old = current;
  current = undefined;
  old?.close();
  if (userId === undefined) return;
  current = createScope(userId);
  opened.emit(current.scope);
}
