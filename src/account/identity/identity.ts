/** The signed-in user, as the identity service knows them. */
export interface IdentitySession {
  readonly userId: string;
  readonly name: string | null;
  readonly email: string | null;
  readonly imageUrl: string | null;
  /** Throws when the network fails; no token means signed out. */
  getToken(): Promise<string | null>;
  signOut(): Promise<void>;
  /** Only a service that keeps a name and a picture of its own has this. */
  rename?(firstName: string, lastName: string): Promise<unknown>;
  /** Only a service whose users outlive our server's accounts has this. */
  deleteUser?(): Promise<unknown>;
}

/** How an identity service says who is signed in, first when it has read its stored session. */
export type ReportSession = (session: IdentitySession | null) => void;

/** Nobody can say who is signed in, until another try succeeds. */
export type ReportTrouble = (retry: (() => Promise<unknown>) | undefined) => void;

interface Answer {
  readonly error?: unknown;
}

/** What the sign-in screen asks of an identity service. Each call answers with an error or may throw one. */
export interface SignInClient {
  create(email: string): Promise<Answer>;
  sendCode(): Promise<Answer>;
  verifyCode(code: string): Promise<Answer>;
  /** "complete" once the attempt has made a session. */
  status(): string | null;
  /** The address has no account, and the attempt is to be carried over into a sign-up. */
  isTransferable(): boolean;
  /** Makes the attempt's session the active one. */
  finalize(): Promise<Answer>;
  signUp: {
    transfer(): Promise<Answer & { status: string | null; missingFields: readonly string[] }>;
    finalize(): Promise<Answer>;
  };
  /** Resolves to whether the user went through with it. */
  continueWithGoogle?(): Promise<boolean>;
  /** Readies the browser for that, until the returned function is called. */
  warmUp?(): () => void;
}
