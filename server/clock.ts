import type { Signal } from '@/core/signal';
import { DAY_MS, MINUTE_MS } from '@/core/time';
import type { ServerDatabase } from './database';

/** A clock that was further ahead had all times wrong, and leaves nothing to go on with. */
const MOST_AHEAD_MS = DAY_MS;
/** A clock that is ahead for less leaves no trace: many a machine's is, until it has asked the network after its start. */
const NOTE_MS = 10 * MINUTE_MS;
/** How fast the time goes on while it is ahead. Devices measure it anew every ten minutes. */
const PACE = 0.999;

/**
 * The server's time: the machine's, but when that is set back it goes on evenly, also over a restart, and slowly returns.
 * Otherwise every run that goes would lose what the clock does, and every limit hold for so much longer.
 */
export function createClock(db: ServerDatabase, closing: Signal<void>): () => number {
  db.upgrade('clock', 'CREATE TABLE clock (latest INTEGER NOT NULL)');
  let noted = db.first<{ latest: number }>('SELECT latest FROM clock')?.latest ?? 0;
  let notedAt = performance.now();

  const least = () => Math.floor(noted + PACE * (performance.now() - notedAt));

  function now(): number {
    const present = Date.now();
    return least() > present + MOST_AHEAD_MS ? present : Math.max(present, least());
  }

  function note(latest: number): void {
    noted = latest;
    notedAt = performance.now();
    db.run('REPLACE INTO clock (rowid, latest) VALUES (1, ?)', latest);
  }
  const notes = setInterval(() => note(now()), NOTE_MS).unref();
  closing.subscribe(() => {
    clearInterval(notes);
    note(least());
  });
  return now;
}
