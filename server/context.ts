import type { HttpBindings } from '@hono/node-server';
import type { Context, Hono } from 'hono';
import type { Signal } from '@/core/signal';
import type { ServerDatabase } from './database';
import type { Turn } from './http';
import type { Leftovers } from './leftovers';
import type { OnceRules } from './once';

export interface OpenEnv {
  Bindings: HttpBindings;
}

export interface Caller {
  /** The `accounts.id`, which the app knows as `profileId`. */
  accountId: string;
  /** The signed-in device. */
  login: string;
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
  /** The machine's clock. What lies ahead of it is from before it was set back. */
  now(): number;
  /** When the machine was started, by that clock: this changes only when the clock is set. */
  bootedAt(): number;
  /** Whom a login belongs to, as `accounts.owner` has it. */
  ownerOf(login: string): string;
  /** The caller's network address, by which limits count those without an account. */
  addressOf(c: Context<OpenEnv>): string;
  /** Does the work of an account's request when it is its turn. Routes of `api` are called so. */
  inTurn<Result>(c: Context, accountId: string, work: () => Promise<Result>): Promise<Result>;
  /** Does a request's work unless it was done before, and gives its result either way. */
  once<Result>(c: Context, work: () => Result, rules?: OnceRules<Result>): Result;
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
  /** Inside the transaction by which an account ends, before anything of it is gone. */
  accountDeleting: Signal<string>;
  /** What may be much of an account that has ended. Yields between its steps. */
  erasures: ((accountId: string) => Iterable<void>)[];
  /** Erases what is left of accounts and groups that have ended, while others have their turn. */
  leftovers: Leftovers;
  /** Timers are to be cleared: the database closes next. */
  closing: Signal<void>;
}
