/*
 * Plays through the recovery after a server has been set back to an older copy of its data. The
 * copy is taken ten minutes into a run on the phone, so it lacks the end of that run, a later
 * change of settings and the whole run begun on the laptop afterwards. Both devices are offline
 * during the swap, and the laptop's app is killed as well, so it has to recover from what it
 * stored. In the end, the server and both devices have to hold the two runs in full and the newer
 * setting.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DAY_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { createTestTime } from '@/timer/testing/testTime';
import { startTestServer, type TestServer } from '../../../../server/testing/testServer';
import { createLinkedPhone } from '../../testing/testLinkedPhone';

vi.setConfig({ testTimeout: 60_000 });

let server: TestServer | undefined;
// The server is closed only if the test got as far as starting one.
afterEach(async () => {
  await server?.close();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('a server restored from an older copy loses neither the runs since then nor the settings', async () => {
  const time = createTestTime();
  const phones = [await createLinkedPhone(time, 137), await createLinkedPhone(time, -93_400)] as const;
  const [phone, laptop] = phones;
  server = await startTestServer();
  const ada = await server.signIn('ada@example.org');
  for (const one of phones) {
    await one.launch();
    await one.signIn(server, ada);
    // Each device saves a setting and gets a minute before the next one signs in, so both have
    // settings of their own to bring along.
    await one.state().saveSettings({ onboarding_complete: true });
    await time.pass(MINUTE_MS);
  }
  await phone.state().saveSettings({ goal_hours: 1 });
  await phone.state().startTimer();
  await time.pass(10 * MINUTE_MS);
  // The copy holds goal_hours 1 and a run that is 10 minutes old and still going. Calling the
  // returned function later sets the server back to this state.
  const putBack = server.copy();
  await time.pass(20 * MINUTE_MS);
  // The run ends after 10 + 20 = 30 minutes. Neither this stop nor the goal of 5 hours below is in
  // the copy.
  await phone.state().stopTimer();
  await phone.state().saveSettings({ goal_hours: 5 });
  await time.pass(MINUTE_MS);
  await laptop.state().startTimer();
  await time.pass(10 * MINUTE_MS);

  // Neither device may talk to the server between the end of the old state and the return of the
  // copy, or it could notice the change halfway.
  for (const one of phones) await one.setOnline(false);
  putBack();
  // The laptop loses its memory but keeps its stored data, while the phone's app lives on. The
  // story thus covers both ways of meeting the older server.
  laptop.kill();
  for (const one of phones) await one.setOnline(true);
  await laptop.launch();
  await laptop.signIn(server, ada);
  await time.pass(5 * MINUTE_MS);
  // The phone shows the laptop's run again, although that run was begun after the copy was taken.
  // It can have learned of it only from the devices, not from the copy.
  expect(phone.state()).toMatchObject({ isRunning: true });
  // 10 minutes before the swap and 5 after it make the 15 expected below.
  await laptop.state().stopTimer();
  await time.pass(DAY_MS);
  // Two rounds are needed: what the laptop sends in the first one reaches the phone only when it
  // syncs again.
  for (const one of [...phones, ...phones]) await one.sync();

  const minutes = (rows: readonly { duration: number }[]) =>
    rows.map(({ duration }) => Math.round((duration * SECOND_MS) / MINUTE_MS));
  // Neither 10, which would be the first run cut off at the copy, nor a second row for the same
  // run is accepted.
  expect(minutes(await phone.serverSessions())).toEqual([30, 15]);
  for (const one of phones) {
    expect(minutes(await one.sessions())).toEqual([30, 15]);
    // The copy had 1. The newer value has to win on both devices, although the server came back
    // with the older one.
    expect(one.state().settings.goal_hours).toBe(5);
  }
});
