/** The signed-in user, as the identity service knows them. */
export interface IdentitySession {
  readonly userId: string;
  readonly name: string | null;
  readonly email: string | null;
  readonly imageUrl: string | null;
  /** Throws if the network fails. Resolves to null if the user is signed out. */
  getToken(): Promise<string | null>;
  signOut(): Promise<void>;
  /** Left out by a service that stores no names and pictures of its own. */
  rename?(firstName: string, lastName: string): Promise<unknown>;
  /** Left out by a service whose users are deleted with our server's accounts. */
  deleteUser?(): Promise<unknown>;
}

/**
 * Called with the signed-in user, or null. The first call comes once the identity service has read its stored
 * session.
 */
export type ReportSession = (session: IdentitySession | null) => void;

/**
 * Called when the identity service fails to load, with a function that tries again, and with undefined once
 * it is loaded. Until then, nobody knows who is signed in.
 */
export type ReportTrouble = (retry: (() => Promise<unknown>) | undefined) => void;

interface Answer {
  readonly error?: unknown;
}

/** The identity service, as the sign-in screen uses it. A call that fails returns an error or throws one. */
export interface SignInClient {
  create(email: string): Promise<Answer>;
  sendCode(): Promise<Answer>;
  verifyCode(code: string): Promise<Answer>;
  /** "complete" once the attempt has created a session. */
  status(): string | null;
  /** Whether the address has no account yet, so that the attempt has to continue as a sign-up. */
  isTransferable(): boolean;
  /** Makes the attempt's session the active one. */
  finalize(): Promise<Answer>;
  signUp: {
    transfer(): Promise<Answer & { status: string | null; missingFields: readonly string[] }>;
    finalize(): Promise<Answer>;
  };
  /** Resolves to false if the user cancelled. */
  continueWithGoogle?(): Promise<boolean>;
  /** Prepares the browser for `continueWithGoogle`, until the returned function is called. */
  warmUp?(): () => void;
}
