import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import { insertManualSession } from '@/store/manualSessions';
import { updateSettings } from '@/store/settings';
import { startTestServer, type TestServer } from '../../../server/testing/testServer';
import { type TestDevice, testDevice } from '../testing/testDevice';

vi.setConfig({ testTimeout: 60_000 });

let server: TestServer;
beforeAll(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.setSystemTime(new Date('2026-06-06T18:00Z'));
  server = await startTestServer();
});
afterAll(() => server.close());

async function sync(...devices: TestDevice[]): Promise<void> {
  for (const device of devices) {
    await device.engine.syncNow();
    vi.setSystemTime(Date.now() + MINUTE_MS);
  }
}

const study = ({ db }: TestDevice, subject = 'All') =>
  insertManualSession({ startTimeMs: Date.now() - HOUR_MS, durationSec: 600, subject }, db);

test('a device whose database was cleared away gets everything back, and changes nothing elsewhere', async () => {
  const user = await server.signIn('evicted@example.org');
  const [phone, laptop] = [await testDevice(), await testDevice()];
  for (const device of [phone, laptop]) device.launch(user.request);
  await updateSettings({ goal_hours: 1, subjects: ['All', 'Law'] }, phone.db);
  await study(phone, 'Law');
  await sync(phone, laptop);
  const before = await laptop.contents();

  const cleared = await testDevice(phone.stored);
  cleared.launch(user.request);
  await sync(cleared, laptop);
  for (const device of [cleared, laptop]) expect(await device.contents()).toEqual(before);
});
