/*
 * Checks that a change made while the server's answers are wrong still reaches both phones of an
 * account soon after the answers are right again. Two phones share a simulated clock and one test
 * server. Each kind of deed is combined with each kind of wrong answer, which the first phone
 * alone receives.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { logger } from '@/core/logger';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { deleteSession, insertManualSession } from '@/store/manualSessions';
import { dataChanged } from '@/timer/signals';
import { createTestTime } from '@/timer/testing/testTime';
import { startTestServer, type TestServer } from '../../../server/testing/testServer';
import { WRONG_ANSWERS } from '../../../server/testing/wrongAnswers';
import { createLinkedPhone, type LinkedPhone } from '../testing/testLinkedPhone';

let server: TestServer;
afterEach(async () => {
  await server.close();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

type Pass = (minutes: number) => Promise<void>;
const log = async ({ db }: LinkedPhone, minutes: number) => {
  // The session starts an hour ago, so one of 20 minutes ended 40 minutes ago and doesn't reach
  // into the future.
  await insertManualSession(
    { startTimeMs: Date.now() - HOUR_MS, durationSec: minutes * 60, subject: 'All' },
    db,
  );
  dataChanged.emit();
};
const deleteFirst = async ({ db }: LinkedPhone) => {
  // Needs a session to be there already: with an empty table, the lookup fails before anything is
  // deleted.
  await deleteSession((await db.first<{ id: number }>('SELECT id FROM sessions'))!.id, db);
  dataChanged.emit();
};

type Deed = (phone: LinkedPhone, pass: Pass) => Promise<unknown>;

/**
 * What the student does before and while the responses are wrong, and the minutes of the sessions that all
 * devices then have.
 */
const DEEDS: Record<string, [before: Deed, meanwhile: Deed, held: number[]]> = {
  'a stop': [
    async (phone, pass) => {
      await phone.state().startTimer();
      await pass(30);
    },
    (phone) => phone.state().stopTimer(),
    [30],
  ],
  'a whole run': [
    async () => {},
    async (phone, pass) => {
      await phone.state().startTimer();
      await pass(30);
      await phone.state().stopTimer();
    },
    [30],
  ],
  'a session logged by hand': [async () => {}, (phone) => log(phone, 20), [20]],
  'a deletion': [(phone) => log(phone, 20), deleteFirst, []],
};

test.each(
  Object.keys(DEEDS).flatMap((deed) => Object.keys(WRONG_ANSWERS).map((wrong) => [deed, wrong] as const)),
)('%s reaches all devices within a minute after %s', async (deed, wrong) => {
  for (const level of ['debug', 'info', 'warn'] as const) vi.spyOn(logger, level).mockReturnValue();
  const time = createTestTime();
  const pass = (minutes: number) => time.pass(minutes * MINUTE_MS);
  server = await startTestServer();
  const ada = await server.signIn('ada@example.org');
  const phones = [await createLinkedPhone(time, 137), await createLinkedPhone(time, -93_400)] as const;
  for (const phone of phones) {
    await phone.launch();
    await phone.signIn(server, ada);
    await time.pass(5 * SECOND_MS);
  }
  const [before, meanwhile, held] = DEEDS[deed]!;
  const [phone] = phones;
  await before(phone, pass);
  // Gives the first part time to sync while answers are still right, so that the second phone can
  // know of the run or session that is then stopped or deleted.
  await time.pass(5 * SECOND_MS);
  let requests = 0;
  // Wraps the answers of the first phone and counts them; the second phone keeps getting right
  // ones.
  phone.net.wrong = (answer) => {
    requests += 1;
    return WRONG_ANSWERS[wrong]!(answer);
  };
  await meanwhile(phone, pass);
  await pass(30);
  // Guards against retrying without a pause: over the 30 minutes of waiting, 400 requests would be
  // about 13 a minute.
  expect(requests).toBeLessThan(400);
  phone.net.wrong = undefined;
  await pass(1);
  for (const { sessions, state } of phones) {
    // Rounded because the waits add seconds: the run in "a stop" lasts about 1,805 seconds, which
    // still counts as 30 minutes.
    expect((await sessions()).map(({ duration }) => Math.round(duration / 60))).toEqual(held);
    // The second phone must also learn that the run is over, not just receive the session.
    expect(state().isRunning).toBe(false);
  }
});
