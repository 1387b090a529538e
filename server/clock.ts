import type { Signal } from '@/core/signal';
import { DAY_MS, MINUTE_MS } from '@/core/time';
import type { ServerDatabase } from './database';

/** A clock that was further ahead had all times wrong, and leaves nothing to go on with. */
const MOST_AHEAD_MS = DAY_MS;
/** What doesn't count of each minute while it is ahead. Devices measure it anew every ten minutes. */
const RETURN_MS = 60;

/**
 * The server's time: the machine's, but when that is set back it goes on evenly, also over a restart, and slowly returns.
 * Otherwise every run that goes would lose what the clock does, and every limit hold for so much longer.
 */
export function createClock(db: ServerDatabase, closing: Signal<void>): () => number {
  db.upgrade('clock', 'CREATE TABLE clock (latest INTEGER NOT NULL)');
  let at = db.first<{ latest: number }>('SELECT latest FROM clock')?.latest ?? 0;
  let since = performance.now();

  function now(): number {
    const passed = Math.max(0, performance.now() - since);
    since += passed;
    at += passed;
    const present = Date.now();
    if (at < present || at > present + MOST_AHEAD_MS) at = present;
    return Math.floor(at);
  }

  const note = () => void db.run('REPLACE INTO clock (rowid, latest) VALUES (1, ?)', now());
  const notes = setInterval(() => {
    note();
    since += RETURN_MS;
  }, MINUTE_MS).unref();
  closing.subscribe(() => {
    clearInterval(notes);
    note();
  });
  return now;
}
