/*
 * Lets a simulated student, whose deeds depend on a seed, study on several devices for 120 steps,
 * then compares the outcome with the chronicle kept alongside. The server and the traveller share
 * the one `time` object, so it goes back to `BEGINNING` before each seed. A device that joins at
 * the end must match the chronicle, and the other devices must then match that newcomer.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { setDayStartMinutes } from '@/utils/dayKeys';
import { inZone } from '@/utils/testing/fixtures';
import { startTestServer, type TestServer } from '../../../server/testing/testServer';
import { sums } from '../testing/testChronicle';
import { createTraveller } from '../testing/testTraveller';

vi.setConfig({ testTimeout: 120_000 });

const SEEDS = Number(process.env.SEEDS ?? 8);
const FIRST_SEED = Number(process.env.FIRST_SEED ?? 1);
const STEPS = 120;
/** Daylight saving time ends in Europe and America within the weeks that follow. */
const BEGINNING = Date.UTC(2026, 9, 15);

const time = { now: BEGINNING };
let server: TestServer;
beforeAll(async () => {
  server = await startTestServer({ now: () => time.now });
});
afterAll(() => server.close());
afterEach(() => {
  vi.useRealTimers();
  inZone('UTC');
  setDayStartMinutes(0);
});

const seeds = Array.from({ length: SEEDS }, (_, index) => FIRST_SEED + index);

test.each(seeds)('devices that travel keep the time of each day and each subject (seed %i)', async (seed) => {
  time.now = BEGINNING;
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout'], now: time.now });
  const user = await server.signIn(`student${seed}@example.org`);
  const student = await createTraveller(user, time, seed);
  // With the default seeds 1 to 8, only seed 8 takes this path.
  if (seed % 8 === 0) await student.studyForYears();
  for (let step = 0; step < STEPS; step++) await student.live(step);
  const newcomer = await student.settleDown();

  const { sessions, settings } = await newcomer.contents();
  expect({
    seconds: sums(sessions.map(({ date, subject, duration }) => [`${date} ${subject}`, duration])),
    notes: sessions.map(({ notes }) => notes).sort(),
    subjects: [...settings.subjects].sort(),
  }).toEqual(student.chronicle.summary(settings.day_start_time));
  expect(settings.goal_hours).toBe(student.goal());
  for (const device of student.devices) expect(await device.contents()).toEqual({ sessions, settings });

  // Once all devices agree, another sync may cost each just one request: a device that still had
  // something to send would need more.
  const before = student.requests();
  for (const device of student.devices) await student.sync(device);
  expect(student.requests() - before).toBe(student.devices.length);
});
