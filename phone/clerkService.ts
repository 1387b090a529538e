/** A small stand-in for Clerk's API, with the requests and responses that Clerk's own client uses. */

interface Session {
  id: string;
  userId: string;
}

/**
 * Starts as 'unverified'. A known address leads to 'verified' and a session at once, an unknown
 * one to 'transferable', from which `signUp` creates the user.
 */
interface Attempt {
  id: string;
  email: string;
  /** The status of the first factor's verification. */
  checked: 'unverified' | 'verified' | 'transferable';
  /**
   * Its presence is what makes the attempt 'complete' and hides it from the client's state.
   */
  sessionId?: string;
  /** The address of Google's sign-in page, which leads back to the app. */
  page?: string;
}

interface Device {
  /**
   * In order of creation. The last one counts as the active session.
   */
  sessions: Session[];
  signIn?: Attempt;
}

export interface ClerkRequest {
  method: string;
  path: string;
  body: URLSearchParams;
  /** The id that the last response gave the device. Empty in its first request. */
  device: string;
}

/**
 * Base64url has no padding and no characters that are special in an address, as the parts of a JWT
 * require.
 */
const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
/** Makes a token with a fake signature, which nothing in these tests checks. */
const unsigned = (claims: object) => `${encode({ alg: 'RS256', kid: 'one' })}.${encode(claims)}.x`;

/**
 * Accepted for every address, as no mail is ever sent.
 */
export const CODE = '424242';

/**
 * `sign` gets the claims and must return the whole token, so a caller that needs a verifiable
 * signature can pass its own.
 */
export function createClerk({ issuer = 'https://id.test', sign = unsigned } = {}) {
  const users = new Map<string, { email: string; firstName: string | null; lastName: string | null }>();
  const devices = new Map<string, Device>();
  /** `wantsFreshCheck`: Clerk asks the student to sign in again before it deletes a user. */
  const settings = { wantsFreshCheck: false };
  // Shared by all kinds of ids. With a single device, signing up by email gives device_1, sia_2,
  // user_3, sua_4 and sess_5.
  let count = 0;
  const newId = (kind: string) => `${kind}_${++count}`;

  function tokenOf({ id, userId }: Session) {
    // JWT times are in seconds. A token made at 1000 is valid from 990, which allows for a clock
    // that is slightly behind, until 1060.
    const now = Math.floor(Date.now() / 1000);
    return {
      object: 'token',
      jwt: sign({ sid: id, sub: userId, iss: issuer, iat: now, nbf: now - 10, exp: now + 60 }),
    };
  }

  // Throws if the user is gone. That is why `me` ends a user's sessions before it deletes the
  // user.
  function userJson(id: string) {
    const { email, firstName, lastName } = users.get(id)!;
    return {
      id,
      first_name: firstName,
      last_name: lastName,
      delete_self_enabled: true,
      primary_email_address_id: 'email',
      email_addresses: [{ id: 'email', email_address: email }],
    };
  }

  // Times and token are made anew for each response, so a session never runs out by itself here.
  // It ends only when it is removed.
  const sessionJson = (session: Session) => ({
    id: session.id,
    status: 'active',
    expire_at: Date.now() + 7 * 86_400_000,
    abandon_at: Date.now() + 30 * 86_400_000,
    last_active_at: Date.now(),
    last_active_token: tokenOf(session),
    user: userJson(session.userId),
    public_user_data: {},
  });

  // `page` is undefined for a sign-in by email, and the field then disappears when the response is
  // turned into JSON.
  const signInJson = ({ id, email, checked, sessionId, page }: Attempt) => ({
    id,
    status: sessionId ? 'complete' : 'needs_first_factor',
    identifier: email,
    supported_first_factors: [{ strategy: 'email_code', email_address_id: 'email', safe_identifier: email }],
    first_factor_verification: { status: checked, external_verification_redirect_url: page },
    created_session_id: sessionId ?? null,
  });

  // An attempt that is 'transferable' has no session yet and therefore stays visible, so the app
  // can go on to create the account.
  const clientJson = ({ sessions, signIn }: Device) => ({
    id: 'client',
    sessions: sessions.map(sessionJson),
    // A sign-in attempt ends once it has created its session.
    sign_in: signIn && !signIn.sessionId ? signInJson(signIn) : null,
    last_active_session_id: sessions.at(-1)?.id ?? null,
  });

  // `status` has to be a number, since that is how the outer `answer` recognizes a refusal.
  // Ordinary bodies have a text there, such as 'active', or nothing.
  const refuse = (status: number, code: string) => ({ status, body: { errors: [{ code, message: code }] } });

  function begin(device: Device, userId: string): string {
    const session = { id: newId('sess'), userId };
    device.sessions.push(session);
    return session.id;
  }

  // Covers all devices, so deleting a user also ends the sessions on the user's other devices.
  function endSessions(isEnded: (session: Session) => boolean): void {
    for (const device of devices.values()) device.sessions = device.sessions.filter((one) => !isEnded(one));
  }

  const findUser = (email: string) => [...users].find(([, user]) => user.email === email)?.[0];

  function accept(device: Device, signIn: Attempt) {
    const userId = findUser(signIn.email);
    signIn.checked = userId ? 'verified' : 'transferable';
    // For an unknown address no session begins here. The app has to ask for '/sign_ups' next.
    if (userId) signIn.sessionId = begin(device, userId);
    return signInJson(signIn);
  }

  function attempt(device: Device, signIn: Attempt, code: string | null) {
    // Checked before the code itself, so repeating a code whose answer got lost is refused even if
    // the code is right.
    if (signIn.checked !== 'unverified') return refuse(400, 'verification_already_verified');
    return code === CODE ? accept(device, signIn) : refuse(422, 'form_code_incorrect');
  }

  function signUp(device: Device) {
    const { signIn } = device;
    if (signIn?.checked !== 'transferable') return refuse(400, 'client_state_invalid');
    const id = newId('user');
    users.set(id, { email: signIn.email, firstName: null, lastName: null });
    // The attempt is used up, so it can't create a second account.
    device.signIn = undefined;
    return {
      id: newId('sua'),
      status: 'complete',
      missing_fields: [],
      created_session_id: begin(device, id),
      created_user_id: id,
    };
  }

  function me(device: Device, method: string, body: URLSearchParams) {
    // Needs at least one session, which `answer` makes sure of before it calls this.
    const { userId } = device.sessions.at(-1)!;
    if (method === 'DELETE') {
      // Comes before any change, so a refused deletion leaves both user and sessions as they were.
      if (settings.wantsFreshCheck) return refuse(403, 'session_reverification_required');
      endSessions((session) => session.userId === userId);
      users.delete(userId);
      return { id: userId, object: 'user', deleted: true };
    }
    // Any method except DELETE sets both names, and a name that the body leaves out becomes null.
    Object.assign(users.get(userId)!, { firstName: body.get('first_name'), lastName: body.get('last_name') });
    return userJson(userId);
  }

  /** Returns the response's body or, for a refusal, its status and body. */
  function answer(device: Device, { method, path, body }: ClerkRequest): object | null {
    // The path '/client/sign_ins/sia_2/attempt_first_factor' gives the kind 'sign_ins', the id
    // 'sia_2' and the last part as the action. The leading slash yields an empty first part, which
    // is skipped.
    const [, root, kind, id, action] = path.split('/');
    if (root === 'environment')
      return { auth_config: { single_session_mode: true }, user_settings: {}, display_config: {} };
    if (root === 'me')
      return device.sessions.length > 0 ? me(device, method, body) : refuse(401, 'authentication_invalid');
    if (!kind) return clientJson(device);
    // Without an id, all sessions of this device end, while other devices keep theirs.
    if (kind === 'sessions' && !id) {
      device.sessions = [];
      return clientJson(device);
    }
    if (kind === 'sessions') {
      const session = device.sessions.find((one) => one.id === id);
      if (!session) return refuse(401, 'authentication_invalid');
      if (action === 'tokens') return tokenOf(session);
      // The local `session` outlives its removal and is still described in the response. Other
      // actions, such as 'touch', change nothing.
      if (action === 'remove' || action === 'end') endSessions((one) => one === session);
      return sessionJson(session);
    }
    // Also refuses an id that a newer attempt has replaced, since a device holds one attempt at a
    // time. The lines below may therefore rely on `signIn`.
    if (id && device.signIn?.id !== id) return refuse(404, 'resource_not_found');
    if (id && action === 'attempt_first_factor') return attempt(device, device.signIn!, body.get('code'));
    // A sign-in through Google has no code to check. The first request for it after it was created
    // counts as the student's return from Google's page.
    if (id && device.signIn!.page && device.signIn!.checked === 'unverified')
      return accept(device, device.signIn!);
    if (id) return signInJson(device.signIn!);
    // Follows the branches for existing attempts, so a session only blocks the start of another
    // sign-in or sign-up.
    if (device.sessions.length > 0) return refuse(400, 'session_exists');
    if (kind === 'sign_ups') return signUp(device);
    // A return address marks a sign-in through Google. It is encoded, so that its own query can't
    // mix with that of the page.
    const back = body.get('redirect_url');
    device.signIn = {
      id: newId('sia'),
      email: body.get('identifier') ?? 'grace@example.org',
      checked: 'unverified',
      page: back ? `${issuer}/google?back=${encodeURIComponent(back)}` : undefined,
    };
    return signInJson(device.signIn);
  }

  return {
    users,
    settings,
    /** Drops all sign-in attempts, as Clerk does with those that aren't finished within a day. */
    dropAttempts(): void {
      for (const device of devices.values()) device.signIn = undefined;
    },
    sessions: () => [...devices.values()].flatMap(({ sessions }) => sessions.map(({ id }) => id)),
    answer(request: ClerkRequest) {
      // A first request has no id and gets a new one, which the response returns and later
      // requests have to repeat. An unknown id starts out as an empty device under that name.
      const name = request.device || newId('device');
      const device = devices.get(name) ?? { sessions: [] };
      devices.set(name, device);
      // Has to run before the client is described below, so that the response already shows a
      // session that this request began or ended.
      const given = answer(device, request) as { status?: unknown; body?: object };
      if (typeof given.status === 'number') return { status: given.status, device: name, body: given.body! };
      // Unlike other responses, a token isn't wrapped.
      const body = 'jwt' in given ? given : { response: given, client: clientJson(device) };
      return { status: 200, device: name, body };
    },
  };
}
