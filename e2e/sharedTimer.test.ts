/*
 * Hands one run back and forth between two devices of the same account, and then asks the server
 * what was stored. The phone pauses only once the run has reached it, and the laptop must follow
 * both the pause and the stop.
 */
import type { SyncPullPage } from '@/account/sync/protocol';
import { formatDuration } from '@/utils/format';
import { databaseWith } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

const EMAIL = 'ada@example.org';

test('a run started on the laptop is paused and stopped on the phone, and is one session', async () => {
  const database = await databaseWith({ goal_hours: 1 }, async () => {});
  const openDevice = () => openApp({ database, account: EMAIL });
  const [laptop, phone] = await Promise.all([openDevice(), openDevice()]);
  await Promise.all([laptop.open('/'), phone.open('/')]);

  await laptop.press('START STUDYING');
  // Any seconds from 06 to 59, so that some time has been studied before the pause.
  await phone.page.getByRole('timer', { name: /:(0[6-9]|[1-5]\d)$/ }).waitFor();
  await phone.press('Pause session');
  await laptop.button('Resume session').waitFor();
  await phone.open('/');
  await phone.press('STOP');
  await laptop.button('START STUDYING').waitFor();

  const ada = await phone.server.signIn(EMAIL);
  const { sessions } = await ada.request<SyncPullPage>('/api/sync/pull?since=0');
  expect(sessions).toHaveLength(1);
  // The session's duration is in seconds, while the formatter takes milliseconds.
  await laptop.page
    .getByRole('timer', { name: formatDuration(sessions[0]!.duration * 1000).displayClock })
    .waitFor();
});
