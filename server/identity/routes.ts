import type { Context, MiddlewareHandler } from 'hono';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';
import * as v from 'valibot';
import { CODE_LENGTH, EMAIL_RE } from '@/account/profileRules';
import { DAY_MS, HOUR_MS, SECOND_MS } from '@/core/time';
import type { Caller, ServerContext, SignedInEnv } from '../context';
import { Refusal, readBody, text } from '../http';
import { changeOwner } from '../leaderboard/fairPlay';
import { accountFor } from '../me/accounts';
import { rateLimit } from '../rateLimit';
import { hashOf } from '../secrets';
import { type ClerkSession, clerkTokenReader } from './clerkTokens';
import { CODE_MS, createEmailCodes } from './emailCodes';
import { createLogins } from './logins';

export interface IdentityOptions {
  /** Sends a sign-in code to the owner of the address. */
  deliverCode(email: string, code: string): void;
  /** With this key, Clerk identifies the students, and the server's own sign-in is off. */
  clerkPublishableKey?: string;
}

type CallerOfToken = (token: string) => Caller | undefined | Promise<Caller | undefined>;

/**
 * The limit for one network address, which a whole school may share. It counts requests for codes, and
 * separately the attempts to use one.
 */
const CODES_AN_HOUR = 200;

const COOKIE = 'marlevo_login';
const COOKIE_RULES = { path: '/api/auth', httpOnly: true, sameSite: 'Strict' } as const;
/** The longest that browsers allow; each use renews it. */
const COOKIE_SECONDS = (400 * DAY_MS) / SECOND_MS;

// The address is printed in a terminal, where control characters are commands.
const Email = v.pipe(text(3, 254), v.toLowerCase(), v.regex(EMAIL_RE), v.regex(/^\P{C}*$/u));
const Verification = v.object({ email: Email, code: text(CODE_LENGTH, CODE_LENGTH), inCookie: v.boolean() });

function keepInCookie(c: Context, secret: string): void {
  const secure = c.req.header('Origin')?.startsWith('https:');
  setCookie(c, COOKIE, secret, { ...COOKIE_RULES, secure, maxAge: COOKIE_SECONDS });
}

async function secretOf(c: Context) {
  const { secret } = await readBody(c, v.object({ secret: v.nullish(text(1, 100)) }));
  return { secret: secret ?? getCookie(c, COOKIE) ?? '', inCookie: !secret };
}

function ownSignIn(context: ServerContext, { deliverCode }: IdentityOptions): CallerOfToken {
  const { openApi, now, addressOf, inTurn, once } = context;
  const countCode = rateLimit(now, CODES_AN_HOUR, HOUR_MS, 'too_many_requests');
  const countTry = rateLimit(now, CODES_AN_HOUR, HOUR_MS, 'too_many_requests');
  const codes = createEmailCodes(context);
  const logins = createLogins(context);

  openApi.post('/auth/code', async (c) => {
    const { email } = await readBody(c, v.object({ email: Email }));
    once(
      c,
      () => {
        countCode(addressOf(c));
        deliverCode(email, codes.issue(email, addressOf(c)));
      },
      { lastsMs: CODE_MS },
    );
    return c.body(null, 204);
  });

  openApi.post('/auth/verify', async (c) => {
    const { email, code, inCookie } = await readBody(c, Verification);
    const { secret, ...verified } = once(
      c,
      () => {
        countTry(addressOf(c));
        codes.redeem(email, code, addressOf(c));
        const { id, isNew } = accountFor(context, email);
        return { user: { id, email }, isNew, secret: logins.begin(id) };
      },
      { lastsMs: CODE_MS },
    );
    if (inCookie) keepInCookie(c, secret);
    return c.json({ ...verified, secret: inCookie ? undefined : secret });
  });

  openApi.post('/auth/token', async (c) => {
    const { secret, inCookie } = await secretOf(c);
    const userId = logins.accountOf(secret);
    if (!userId) throw new Refusal(401, 'signed_out');
    return inTurn(c, userId, async () => {
      const granted = logins.newToken(secret);
      if (inCookie) keepInCookie(c, secret);
      return c.json({ ...granted, userId });
    });
  });

  openApi.post('/auth/sign-out', async (c) => {
    logins.end((await secretOf(c)).secret);
    deleteCookie(c, COOKIE, COOKIE_RULES);
    return c.body(null, 204);
  });

  return logins.callerOf;
}

/**
 * Sessions outlive their account, with an empty `account_id`: a device that is still signed in must not
 * create the account again.
 */
const CLERK_SESSIONS = 'CREATE TABLE clerk_sessions (login TEXT PRIMARY KEY, account_id TEXT NOT NULL)';

const NO_EMAIL =
  "Bans don't outlast an account: Clerk's session tokens lack the e-mail address (see docs/releasing.md).";

function clerkSignIn(context: ServerContext, publishableKey: string): CallerOfToken {
  const { db, now, ownerOf } = context;
  const sessionOf = clerkTokenReader(publishableKey, now);
  let hasWarned = false;

  function callerIn(session: ClerkSession): Caller {
    const login = hashOf(session.id);
    const known = db.first<Caller>(
      'SELECT account_id AS accountId, login FROM clerk_sessions WHERE login = ?',
      login,
    );
    if (known) return known;
    const { id: accountId } = accountFor(context, session.userId);
    db.run('INSERT INTO clerk_sessions VALUES (?, ?)', login, accountId);
    return { accountId, login };
  }

  return async (token) => {
    const session = await sessionOf(token);
    if (!session) return undefined;
    const caller = callerIn(session);
    // The mailbox identifies the owner, because someone who signs up again has a new user id.
    if (session.email) changeOwner(db, caller.accountId, ownerOf(session.email));
    else if (!hasWarned) console.warn(NO_EMAIL);
    hasWarned ||= !session.email;
    return caller;
  };
}

/**
 * Returns the middleware that protects all routes that need an account. Without Clerk, also adds the routes
 * of the server's own sign-in.
 */
export function identityRoutes(context: ServerContext, options: IdentityOptions) {
  const { db, accountDeleting } = context;
  db.upgrade('clerk sessions', CLERK_SESSIONS);
  accountDeleting.subscribe((accountId) => {
    db.run("UPDATE clerk_sessions SET account_id = '' WHERE account_id = ?", accountId);
  });
  const key = options.clerkPublishableKey;
  const callerOf = key ? clerkSignIn(context, key) : ownSignIn(context, options);
  const authenticate: MiddlewareHandler<SignedInEnv> = async (c, next) => {
    const token = c.req.header('Authorization')?.match(/^Bearer (.+)$/)?.[1];
    const caller = token && (await callerOf(token));
    if (!caller) throw new Refusal(401, 'signed_out');
    c.set('accountId', caller.accountId);
    c.set('login', caller.login);
    c.header('Cache-Control', 'no-store');
    await next();
  };
  return authenticate;
}
