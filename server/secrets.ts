import { createHash, randomBytes } from 'node:crypto';
import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { SECOND_MS } from '@/core/time';
import type { Caller, ServerContext } from './context';
import type { ServerDatabase } from './database';
import { Refusal } from './http';

const TICKET_MS = 30 * SECOND_MS;

export const newSecret = () => randomBytes(32).toString('base64url');

/** All that is ever stored of a secret. */
export const hashOf = (secret: string) => createHash('sha256').update(secret).digest('base64url');

/** Lies beside the database's file, so that a copy of that alone doesn't tell what was hashed with it. */
export function keyBeside(db: ServerDatabase): string {
  const path = db.beside('key');
  const known = path && existsSync(path) && readFileSync(path, 'utf8');
  if (known) return known;
  const key = newSecret();
  if (!path) return key;
  // Whole and on the disk before anything is hashed with it.
  writeFileSync(`${path}.new`, key, { mode: 0o600, flush: true });
  renameSync(`${path}.new`, path);
  return key;
}

/** One-time tickets for sockets, whose opening request can carry no token. */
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
