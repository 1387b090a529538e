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
  /** Identifies the device's sign-in. */
  login: string;
}

export interface SignedInEnv extends OpenEnv {
  Variables: Caller & { turn: Turn };
}

interface AccountChange {
  accountId: string;
  /** "settings" also stands for changes to the account's own record, such as its name. */
  kind: 'sessions' | 'settings';
  /** The device that made the change, if it sent its id. */
  deviceId?: string;
}

/** Shared by all families of routes. */
export interface ServerContext {
  db: ServerDatabase;
  /** The machine's clock. A stored time that is ahead of it is from before the clock was set back. */
  now(): number;
  /** When the machine was started, by its own clock. While it runs, only setting the clock changes this. */
  bootedAt(): number;
  /** Returns the hash of the person behind an e-mail address or user id, as in `accounts.owner`. */
  ownerOf(login: string): string;
  /** Returns the caller's network address, by which limits count callers without an account. */
  addressOf(c: Context<OpenEnv>): string;
  /** Does the work of an account's request when its turn comes. All routes of `api` are called this way. */
  inTurn<Result>(c: Context, accountId: string, work: () => Promise<Result>): Promise<Result>;
  /** Does a request's work. If the app repeats the request, returns the first result (see `OnceRules`). */
  once<Result>(c: Context, work: () => Result, rules?: OnceRules<Result>): Result;
  /** Routes below /api that only a signed-in caller reaches. */
  api: Hono<SignedInEnv>;
  /** Routes below /api that check their caller themselves, such as sockets with a ticket. */
  openApi: Hono<OpenEnv>;
  /** Emits a login that was signed out: close its sockets, and delete its tickets and keys. */
  loginEnded: Signal<string>;
  /** Emitted once the change is written. Its transaction may still be open. */
  accountChanged: Signal<AccountChange>;
  /** Emits an account that others now see with another name or picture. */
  personChanged: Signal<string>;
  /** Emitted inside the transaction that ends an account, before any of its data is deleted. */
  accountDeleting: Signal<string>;
  /** Each function erases data of which an ended account may have a lot, and yields between its steps. */
  erasures: ((accountId: string) => Iterable<void>)[];
  /** Erases the data of ended accounts and groups, in steps between other requests. */
  leftovers: Leftovers;
  /** Emitted just before the database closes: clear all timers. */
  closing: Signal<void>;
}
