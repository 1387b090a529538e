import type { HttpBindings } from '@hono/node-server';
import type { Context, Hono } from 'hono';
import type { Signal } from '@/core/signal';
import type { ServerDatabase } from './database';
import type { Turn } from './http';

export interface OpenEnv {
  Bindings: HttpBindings;
}

export interface Caller {
  /** The `accounts.id`, which the app knows as `profileId`. */
  accountId: string;
  /** The signed-in device, where the server itself signed it in. */
  login: string | null;
}

export interface SignedInEnv extends OpenEnv {
  Variables: Caller & { turn: Turn };
}

interface AccountChange {
  accountId: string;
  /** "settings" covers the account's record too. */
  kind: 'sessions' | 'settings';
  /** The device that made the change, where it said so. */
  deviceId?: string;
}

/** What every family of routes is built on. */
export interface ServerContext {
  db: ServerDatabase;
  /** The only clock; tests hand in their own. */
  now(): number;
  /** Whom a login belongs to, as `accounts.owner` has it. */
  ownerOf(login: string): string;
  /** The caller's network address, by which limits count those without an account. */
  addressOf(c: Context<OpenEnv>): string;
  /** Does the work of an account's request when it is its turn. Routes of `api` are called so. */
  inTurn<Result>(c: Context, accountId: string, work: () => Promise<Result>): Promise<Result>;
  /** Routes below /api that only a signed-in caller reaches. */
  api: Hono<SignedInEnv>;
  /** Routes below /api that check their caller themselves, such as sockets with a ticket. */
  openApi: Hono<OpenEnv>;
  /** By a sign-out. What was opened with the login ends too. */
  loginEnded: Signal<string>;
  /** Once it is written: the transaction may still be open. */
  accountChanged: Signal<AccountChange>;
  /** Others see the account under another name or picture. */
  personChanged: Signal<string>;
  /** What may be much of an account. It goes before the rest, in steps between which others have their turn. */
  erasures: ((accountId: string) => Iterable<void>)[];
  /** Inside the transaction, before the account's row goes and takes along all that references it. */
  accountDeleting: Signal<string>;
  /** Timers are to be cleared: the database closes next. */
  closing: Signal<void>;
}
