import type { Context } from 'hono';
import * as v from 'valibot';
import { DAY_MS } from '@/core/time';
import type { ServerContext } from '../context';
import { Refusal, readBody, text } from '../http';
import { rateLimit } from '../rateLimit';
import { hashOf, newSecret } from '../secrets';
import type { SyncService } from '../sync/routes';
import { CommandRequest } from './commands';
import { timerSockets } from './sockets';
import { createTimers } from './timers';

const MOST_KEYS = 20;
/** The most that one account may send. A device keeps the rest in its queue, and sends it later. */
const COMMANDS_A_DAY = 3000;

/** Keys with which a phone's widgets send commands while the app is closed. They allow nothing else. */
const KEYS_SCHEMA = `CREATE TABLE timer_device_keys (
  hash TEXT PRIMARY KEY,
  account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
  login TEXT NOT NULL,
  device TEXT NOT NULL
)`;
const KeyRequest = v.object({ device: text(1, 100) });

export function timerRoutes(context: ServerContext, sync: SyncService) {
  const { db, api, openApi, inTurn, now, loginEnded } = context;
  db.upgrade('timer device keys', KEYS_SCHEMA);
  loginEnded.subscribe((login) => void db.run('DELETE FROM timer_device_keys WHERE login = ?', login));
  const timers = createTimers(context, sync);
  timerSockets(context, timers);

  const countCommand = rateLimit(now, COMMANDS_A_DAY, DAY_MS);

  async function command(c: Context, accountId: string, widgetOf?: string) {
    countCommand(accountId);
    return c.json(timers.command(accountId, await readBody(c, CommandRequest), widgetOf));
  }

  api.get('/timer', ({ json, req, var: { accountId } }) =>
    json({ ...timers.read(accountId, Number(req.query('now')) || 0), epoch: sync.epochOf(accountId) }),
  );
  api.post('/timer/command', (c) => command(c, c.var.accountId));

  openApi.post('/timer/command', async (c, next) => {
    const key = c.req.header('X-Device-Key');
    if (key === undefined) return next();
    const sql = 'SELECT account_id AS id, device FROM timer_device_keys WHERE hash = ?';
    const owner = db.first<{ id: string; device: string }>(sql, hashOf(key));
    if (!owner) throw new Refusal(401, 'bad_key');
    return inTurn(c, owner.id, () => command(c, owner.id, owner.device));
  });

  api.post('/timer/device-key', async (c) => {
    const { device } = await readBody(c, KeyRequest);
    const { accountId, login } = c.var;
    const key = newSecret();
    db.run('INSERT INTO timer_device_keys VALUES (?, ?, ?, ?)', hashOf(key), accountId, login, device);
    db.run(
      `DELETE FROM timer_device_keys WHERE rowid IN (SELECT rowid FROM timer_device_keys
        WHERE account_id = ? ORDER BY rowid DESC LIMIT -1 OFFSET ${MOST_KEYS})`,
      accountId,
    );
    return c.json({ key });
  });

  api.delete('/timer/device-key', async (c) => {
    const { key } = await readBody(c, v.object({ key: text(1, 200) }));
    db.run('DELETE FROM timer_device_keys WHERE hash = ? AND account_id = ?', hashOf(key), c.var.accountId);
    return c.body(null, 204);
  });

  return { nowOf: timers.nowOf, stateOf: timers.stateOf, settled: timers.settled };
}

export type TimerService = ReturnType<typeof timerRoutes>;
