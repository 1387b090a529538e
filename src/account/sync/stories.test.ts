/*
 * Plays stories of a student with several devices against a test server, and checks that the
 * phone, the laptop and a device new to the account end with the same minutes per day and subject.
 * Each table entry names the expected sums and a function that acts on the devices; the shared
 * body after the table signs in, launches the devices, plays the story and syncs. Time zone, day
 * start and clock belong to the process and not to a device, so a story calls `hold` before a
 * device acts in another place. The last test uses backups alone, without an account.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { DAY_MS, HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { saveDayStart } from '@/store/dayStart';
import {
  deleteSession,
  insertManualSession,
  updateSession,
  updateSessionNotes,
} from '@/store/manualSessions';
import { getAllSessions, getLongestStreak } from '@/store/queries';
import { getSettings, updateSettings } from '@/store/settings';
import { addSubject, deleteSubject, renameSubject } from '@/store/subjects';
import { saveTimerSession } from '@/store/timerSessions';
import { minutesFromHHMM, setDayStartMinutes } from '@/utils/dayKeys';
import { GOAL_BY_DAY_NONE, resolveGoalSchedule, STUDY_DAYS_DEFAULT } from '@/utils/goal';
import { inZone } from '@/utils/testing/fixtures';
import { startTestServer, type TestServer } from '../../../server/testing/testServer';
import { serialize } from '../backup/serialize';
import { type TestDevice, testDevice } from '../testing/testDevice';

vi.setConfig({ testTimeout: 60_000 });

let server: TestServer;
let accounts = 0;
beforeAll(async () => {
  // Nothing here advances the timers, and `setSystemTime` moves the clock without firing any. So
  // work that waits for a timeout doesn't run between the steps of a story.
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout'] });
  server = await startTestServer();
});
afterAll(() => server.close());
afterEach(() => {
  inZone('UTC');
  setDayStartMinutes(0);
});

/** Gives the process the device's time zone and day start, and sets the clock. */
async function hold({ db }: TestDevice, zone: string, time: string): Promise<void> {
  inZone(zone);
  vi.setSystemTime(new Date(time));
  setDayStartMinutes(minutesFromHHMM((await getSettings(db)).day_start_time));
}

const first = async ({ db }: TestDevice) => (await getAllSessions(db))[0]!;
const minutesOf = async ({ db }: TestDevice) => {
  const sums: Record<string, number> = {};
  for (const { date, subject, duration } of await getAllSessions(db)) {
    // A session of 3600 s on 2026-06-06 adds 60 to "06 All". Sessions of the same day and subject
    // are added up, so one that was stored twice shows as a doubled sum, while a cut at midnight
    // shows as a second key.
    sums[`${date.slice(8)} ${subject}`] = (sums[`${date.slice(8)} ${subject}`] ?? 0) + duration / 60;
  }
  return sums;
};

/** Saves a run that ends now. */
async function study({ db }: TestDevice, minutes: number, subject = 'All', options = {}): Promise<void> {
  const now = Date.now();
  await saveTimerSession(subject, now - minutes * MINUTE_MS, now, minutes * 60, options, db);
}

/**
 * What a story gets to act on. The third device, the newcomer, is left out on purpose, so that it
 * knows nothing but what the server tells it at the end.
 */
interface World {
  phone: TestDevice;
  laptop: TestDevice;
  user: Awaited<ReturnType<TestServer['signIn']>>;
  sync(...devices: TestDevice[]): Promise<void>;
}

/** The server gets the run from the timer at once, but the new subject "Math" only with the next sync. */
const reuseOfMath =
  (isRenamingHeard: boolean) =>
  async ({ phone, laptop, user, sync }: World) => {
    await addSubject('Math', undefined, phone.db);
    await sync(phone);
    await renameSubject('Math', 'Math I', undefined, phone.db);
    if (isRenamingHeard) await sync(phone, laptop);
    await addSubject('Math', undefined, phone.db);
    // Two subjects have borne the name "Math" by now. The time since which this one exists tells
    // the server which of them the run belongs to.
    const subjectSince = (await getSettings(phone.db)).subject_births.get('Math');
    // One second later, so that the run begins after the new subject was added.
    const start = Date.now() + SECOND_MS;
    vi.setSystemTime(start + HOUR_MS);
    const command = (cmd: object) => user.send('POST', '/api/timer/command', { baseVersion: 0, cmd });
    await command({ type: 'start', at: start, subject: 'Math', subjectSince, targetMs: null, tz: 'UTC' });
    await command({ type: 'stop', at: Date.now(), runId: start, studiedMs: HOUR_MS });
    await sync(laptop);
    // The sync has moved the clock on by a second. It is set back so that the run saved by the
    // phone begins exactly at `start`, like the one on the server.
    vi.setSystemTime(start + HOUR_MS);
    await study(phone, 60, 'Math', { story: start });
  };

test.each<[string, Record<string, number>, (world: World) => Promise<unknown>]>([
  [
    'a run shared in London stays whole on a laptop in Berlin',
    { '06 All': 110 },
    async ({ phone, laptop, user, sync }) => {
      // The run lasts from 22:00 to 23:50 in London, which is 23:00 to 00:50 in Berlin. A laptop
      // that went by its own zone would cut it into 60 minutes on the 6th and 50 on the 7th.
      await hold(phone, 'Europe/London', '2026-06-06T23:50');
      const [start, now] = [Date.now() - 110 * MINUTE_MS, Date.now()];
      const command = (cmd: object) => user.send('POST', '/api/timer/command', { baseVersion: 0, cmd });
      await command({ type: 'start', at: start, subject: 'All', targetMs: null, tz: 'Europe/London' });
      await command({ type: 'stop', at: now, runId: start, studiedMs: 110 * MINUTE_MS });
      await study(phone, 110, 'All', { story: start });
      await sync(phone);
      await hold(laptop, 'Europe/Berlin', '2026-06-07T09:00');
      await sync(laptop);
    },
  ],
  [
    'a changed day start neither cuts a run nor counts it twice',
    { '05 All': 120 },
    async ({ phone, laptop, sync }) => {
      await saveDayStart('04:00', phone.db);
      // The run lasts from 23:00 to 01:00. With a day that starts at 04:00, all of it belongs to
      // the 5th.
      await hold(phone, 'Europe/Berlin', '2026-06-06T01:00');
      await study(phone, 120);
      // The run goes to the laptop and back by backup before any sync. If it weren't recognised as
      // the same one, the sum would be 240.
      await laptop.restore(await serialize(phone.db), 'merge');
      await phone.restore(await serialize(laptop.db), 'merge');
      // From here on midnight divides the days, which would split the run into 60 and 60 if it
      // were dated anew.
      await saveDayStart('00:00', phone.db);
      await sync(phone, laptop);
    },
  ],
  [
    'a night of which nobody noted the place keeps its day on every device',
    { '05 All': 60 },
    async ({ phone, user, sync }) => {
      const start_time = Date.parse('2026-06-06T02:00Z');
      // The row has no `utc_offset`, so a device has to date it by its own place. In UTC, 02:00
      // comes before the day start of 04:00, hence the 5th. In Tokyo the same moment is 11:00 on
      // the 6th.
      const night = { date: '2026-06-06', subject: 'All', duration: 3600, source: 'timer', notes: null };
      await user.push({
        sessions: [{ ...night, edited_at: null, start_time, end_time: start_time + HOUR_MS }],
      });
      await sync(phone);
      await saveDayStart('04:00', phone.db);
      await sync(phone);
      await phone.signOut();
      await hold(phone, 'Asia/Tokyo', '2026-06-07T12:00');
      phone.launch(user.request);
      await sync(phone);
      // The closing syncs, and with them the newcomer's first one, happen in UTC again.
      await hold(phone, 'UTC', '2026-06-07T12:00');
    },
  ],
  [
    'a note written offline stands beside another length and subject given elsewhere',
    { '06 Math': 30 },
    async ({ phone, laptop, sync }) => {
      await study(phone, 60);
      await sync(phone, laptop);
      await updateSessionNotes((await first(phone)).id, 'Limits', phone.db);
      const { id, shown_start } = await first(laptop);
      await updateSession(id, { startTimeMs: shown_start!, durationSec: 1800, subject: 'Math' }, laptop.db);
      // The laptop sends its edit first, the phone merges it with its note and sends that, and the
      // laptop needs a second turn to get the note.
      await sync(laptop, phone, laptop);
      expect([(await first(phone)).notes, (await first(laptop)).notes]).toEqual(['Limits', 'Limits']);
    },
  ],
  [
    'what was deleted stays so, although another device wrote a note and this clock is behind',
    {},
    async ({ phone, laptop, sync }) => {
      await study(phone, 60);
      await updateSessionNotes((await first(phone)).id, 'Limits', phone.db);
      await sync(phone, laptop);
      await updateSessionNotes((await first(phone)).id, 'Series', phone.db);
      // The deletion now gets a time before both notes, and the laptop hasn't heard of "Series".
      // Comparing times alone would bring the session back.
      vi.setSystemTime(Date.now() - 15 * MINUTE_MS);
      await deleteSession((await first(laptop)).id, laptop.db);
      await sync(laptop, phone);
    },
  ],
  [
    'a setting that was seen is changed also by a clock that is behind',
    {},
    async ({ phone, laptop, sync }) => {
      await updateSettings({ goal_hours: 5 }, phone.db);
      await sync(phone, laptop);
      // The laptop has seen the 5, so its 3 is the later decision, although its clock gives it an
      // earlier time.
      vi.setSystemTime(Date.now() - 15 * MINUTE_MS);
      await updateSettings({ goal_hours: 3 }, laptop.db);
      await sync(laptop);
      vi.setSystemTime(Date.now() + 15 * MINUTE_MS);
      await sync(phone, laptop);
      for (const { db } of [phone, laptop]) expect((await getSettings(db)).goal_hours).toBe(3);
    },
  ],
  [
    'a setting changed offline takes back none that was changed elsewhere',
    {},
    async ({ phone, laptop, sync }) => {
      await sync(phone, laptop);
      await updateSettings({ timer_mode: 'pomodoro' }, phone.db);
      await saveDayStart('04:00', laptop.db);
      // Each device has changed another setting without knowing of the other's change. If settings
      // were replaced as a whole, the phone's upload would put the day start back.
      await sync(laptop, phone, laptop);
      for (const { db } of [phone, laptop])
        expect(await getSettings(db)).toMatchObject({ day_start_time: '04:00', timer_mode: 'pomodoro' });
    },
  ],
  [
    'one goal for every day, set offline, replaces the plan of a week that was made elsewhere before',
    {},
    async ({ phone, laptop, sync }) => {
      await sync(phone, laptop);
      const plan = resolveGoalSchedule([1, 1, 2, 1, 1, 1, 1], STUDY_DAYS_DEFAULT);
      await updateSettings(plan, laptop.db);
      await sync(laptop);
      // The phone's goal is set a minute after the laptop's plan, but without knowing of it.
      vi.setSystemTime(Date.now() + MINUTE_MS);
      const goal = { goal_hours: 3, goal_by_day: GOAL_BY_DAY_NONE };
      await updateSettings(goal, phone.db);
      await sync(phone, laptop);
      // Both fields are compared, because 3 hours together with the laptop's plan for the week
      // would be a mixture that nobody chose.
      for (const { db } of [phone, laptop]) expect(await getSettings(db)).toMatchObject(goal);
    },
  ],
  [
    'a note that the server hears of before the end of its run stays',
    { '06 All': 60 },
    async ({ phone, user, sync }) => {
      const [start, now] = [Date.now() - HOUR_MS, Date.now()];
      const command = (cmd: object) => user.send('POST', '/api/timer/command', { baseVersion: 0, cmd });
      await command({ type: 'start', at: start, subject: 'All', targetMs: null, tz: 'UTC' });
      await study(phone, 60, 'All', { story: start });
      await updateSessionNotes((await first(phone)).id, 'Limits', phone.db);
      // The server knows the run as started but not as stopped while the phone already offers it
      // with a note. The stop that follows makes the server save the run itself, and that must not
      // remove the note.
      await sync(phone, phone);
      await command({ type: 'stop', at: now, runId: start, studiedMs: HOUR_MS });
      await sync(phone);
      expect(await first(phone)).toMatchObject({ notes: 'Limits' });
    },
  ],
  [
    'a session of a clock that is ahead waits alone',
    { '06 All': 65 },
    async ({ phone, laptop, sync }) => {
      await study(phone, 60);
      // The second run ends at 20:00 by the wrong clock, two hours after the real time.
      vi.setSystemTime(Date.now() + 2 * HOUR_MS);
      await study(phone, 5);
      vi.setSystemTime(Date.now() - 2 * HOUR_MS);
      // With the clock right again, the 5 minutes lie in the future and have to wait, but they
      // must not hold up the 60.
      await sync(phone, laptop);
      expect(await minutesOf(laptop)).toEqual({ '06 All': 60 });
      // Once the time has come, the closing syncs deliver the rest, which gives 65.
      vi.setSystemTime(Date.now() + 2 * HOUR_MS);
    },
  ],
  [
    'a restored backup undoes later edits, notes, sessions and names everywhere',
    { '06 Math': 60 },
    async ({ phone, laptop, sync }) => {
      await addSubject('Math', undefined, phone.db);
      await study(phone, 60, 'Math');
      const backup = await serialize(phone.db);
      const { id, shown_start } = await first(phone);
      const edit = {
        startTimeMs: shown_start! + HOUR_MS / 2,
        durationSec: 60,
        subject: 'Math',
        notes: 'Oops',
      };
      // These steps change what the backup holds: start, length, note and name of its session, and
      // one more session on the day before. After the restore all of that must be gone on the
      // laptop too, which has already received it.
      await updateSession(id, edit, phone.db);
      await renameSubject('Math', 'Maths', undefined, phone.db);
      await insertManualSession({ ...edit, startTimeMs: Date.now() - DAY_MS }, phone.db);
      await sync(phone, laptop);
      await phone.restore(backup, 'replace');
      await sync(phone, laptop);
      expect((await getSettings(laptop.db)).subjects).toEqual(['All', 'Math']);
      expect(await first(laptop)).toMatchObject({ shown_start, notes: null });
    },
  ],
  [
    'a subject that a restored backup had deleted stays off the list, though its name is on a session',
    { '06 Math': 60 },
    async ({ phone, laptop, sync }) => {
      await addSubject('Math', undefined, phone.db);
      await study(phone, 60, 'Math');
      await sync(phone, laptop);
      await deleteSubject('Math', phone.db);
      // The backup is made after the deletion, so it holds a session named "Math" but no such
      // subject. The list must not be filled up from the names on sessions.
      await phone.restore(await serialize(phone.db), 'replace');
      await sync(phone, laptop);
      expect((await getSettings(laptop.db)).subjects).toEqual(['All']);
    },
  ],
  [
    'a run of a new Math reaches the server before the renaming of the old one',
    { '06 Math': 60 },
    reuseOfMath(false),
  ],
  [
    'a run of a new Math reaches a laptop that has heard only of the old one’s renaming',
    { '06 Math': 60 },
    reuseOfMath(true),
  ],
  [
    'a new subject under a used name keeps its sessions when a device returns',
    { '06 Math': 20, '06 Math I': 75 },
    async ({ phone, laptop, user, sync }) => {
      await addSubject('Math', undefined, phone.db);
      await study(phone, 60, 'Math');
      await sync(phone, laptop);
      await renameSubject('Math', 'Math I', undefined, phone.db);
      await sync(phone);
      await phone.signOut();
      vi.setSystemTime(Date.now() + HOUR_MS);
      // The laptop doesn't know of the rename yet, and times the old subject.
      await study(laptop, 15, 'Math');
      await addSubject('Math', undefined, phone.db);
      await study(phone, 20, 'Math');
      phone.launch(user.request);
      // The laptop's 15 minutes belong to the old subject, now "Math I", which makes 60 + 15 = 75.
      // The phone's 20 minutes under the same name belong to the new one and stay "Math".
      await sync(laptop, phone, laptop);
      expect((await getSettings(laptop.db)).subjects.toSorted()).toEqual(['All', 'Math', 'Math I']);
    },
  ],
])('%s', async (_, expected, play) => {
  // Early enough in the evening that runs of an hour stay within the 6th, in UTC and without a day
  // start.
  vi.setSystemTime(new Date('2026-06-06T18:00Z'));
  // The stories share one server, so each needs an account of its own.
  const user = await server.signIn(`student${++accounts}@example.org`);
  const [phone, laptop, newcomer] = [await testDevice(), await testDevice(), await testDevice()];
  for (const device of [phone, laptop, newcomer]) device.launch(user.request);
  const sync = async (...devices: TestDevice[]) => {
    for (const device of devices) {
      await device.engine.syncNow();
      // The clock stands still by itself. This second gives whatever follows a later time than the
      // exchange before it.
      vi.setSystemTime(Date.now() + SECOND_MS);
    }
  };
  await play({ phone, laptop, user, sync });
  // The phone's second turn fetches what the laptop has just sent. The newcomer comes last and
  // builds its history from the server alone.
  await sync(phone, laptop, phone, newcomer);
  for (const device of [phone, laptop, newcomer]) expect(await minutesOf(device)).toEqual(expected);
});

test('study days in India survive a stay in New York, a changed day start and a restored backup', async () => {
  inZone('Asia/Kolkata');
  const [phone, tablet] = [await testDevice(), await testDevice()];
  for (let day = 1; day <= 20; day++) {
    // The hours run from 9 to 20. The session that ends at 09:00 on the 12th in India ends at
    // 23:30 on the 11th in New York, so dating it anew would put two sessions on one day and break
    // the streak of 20.
    vi.setSystemTime(new Date(2026, 5, day, 9 + (day % 12)));
    await study(phone, 60);
  }
  inZone('America/New_York');
  // Two changes while the process is in New York, ending with the day start it had: both the way
  // there and the way back must leave the days alone.
  for (const dayStart of ['04:00', '00:00']) await saveDayStart(dayStart, phone.db);
  await tablet.restore(await serialize(phone.db), 'replace');
  for (const { db } of [phone, tablet]) expect(await getLongestStreak(db)).toBe(20);
});
