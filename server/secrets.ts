import { createHash, randomBytes } from 'node:crypto';
import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { SECOND_MS } from '@/core/time';
import type { Caller, ServerContext } from './context';
import type { ServerDatabase } from './database';
import { Refusal } from './http';

const TICKET_MS = 30 * SECOND_MS;

export const newSecret = () => randomBytes(32).toString('base64url');

/** The database has only this hash of a secret, never the secret itself. */
export const hashOf = (secret: string) => createHash('sha256').update(secret).digest('base64url');

/**
 * Returns a key to hash with. It is in a file next to the database, so that a copy of the database alone
 * doesn't reveal what was hashed.
 */
export function keyBeside(db: ServerDatabase): string {
  const path = db.beside('key');
  const known = path && existsSync(path) && readFileSync(path, 'utf8');
  if (known) return known;
  const key = newSecret();
  if (!path) return key;
  // The whole key has to be on the disk before anything is hashed with it.
  writeFileSync(`${path}.new`, key, { mode: 0o600, flush: true });
  renameSync(`${path}.new`, path);
  return key;
}

/** One-time tickets for opening sockets, because the request that opens one can't carry a token. */
export function createTickets<Holder extends Caller>({ now, loginEnded }: ServerContext) {
  const tickets = new Map<string, { holder: Holder; end: number }>();
  loginEnded.subscribe((login) => {
    for (const [hash, { holder }] of tickets) if (holder.login === login) tickets.delete(hash);
  });
  return {
    issue(holder: Holder): string {
      for (const [hash, { end }] of tickets) if (end <= now()) tickets.delete(hash);
      const ticket = newSecret();
      tickets.set(hashOf(ticket), { holder, end: now() + TICKET_MS });
      return ticket;
    },
    redeem(ticket = ''): Holder {
      const found = tickets.get(hashOf(ticket));
      tickets.delete(hashOf(ticket));
      if (!found || found.end <= now()) throw new Refusal(401, 'bad_ticket');
      return found.holder;
    },
  };
}
