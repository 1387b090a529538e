import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import type { CloudRequest } from '@/core/accountScope';
import { CloudError } from '@/core/api';
import { createQueue } from '@/core/queue';
import { DAY_MS, HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { saveDayStart } from '@/store/dayStart';
import { ManualSessionError } from '@/store/manualSessionError';
import {
  deleteSession,
  insertManualSession,
  updateSession,
  updateSessionNotes,
} from '@/store/manualSessions';
import { getAllSessions } from '@/store/queries';
import { getSettings, updateSettings } from '@/store/settings';
import { addSubject, deleteSubject, renameSubject } from '@/store/subjects';
import { saveTimerSession } from '@/store/timerSessions';
import { minutesFromHHMM, setDayStartMinutes } from '@/utils/dayKeys';
import { inZone } from '@/utils/testing/fixtures';
import { startTestServer, type TestServer } from '../../../server/testing/testServer';
import { validate } from '../backup/envelope';
import { merge } from '../backup/merge';
import { serialize } from '../backup/serialize';
import { createDriveSync } from '../drive/driveSync';
import { testDevice } from '../testing/testDevice';
import type { SyncPullPage } from './protocol';

vi.setConfig({ testTimeout: 120_000 });

const SEEDS = Number(process.env.SEEDS ?? 8);
const FIRST_SEED = Number(process.env.FIRST_SEED ?? 1);
const STEPS = 120;
const ZONES = ['Europe/London', 'Europe/Berlin', 'Asia/Kolkata', 'America/New_York'];
const NAMES = ['Math', 'Math I', 'Piano', 'constructor', '__proto__', '101'];
const DAY_STARTS = ['00:00', '04:00', '05:30'];
/** The clocks of both continents change within the weeks that follow. */
const BEGINNING = Date.UTC(2026, 9, 15);

let server: TestServer;
let trueNow = BEGINNING;
beforeAll(async () => {
  server = await startTestServer({ now: () => trueNow });
});
afterAll(() => server.close());
afterEach(() => {
  vi.useRealTimers();
  inZone('UTC');
  setDayStartMinutes(0);
});

function dice(seed: number) {
  let state = seed * 7919;
  return (sides: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % sides;
  };
}

// The diary: what the student did, by the clocks on the walls. It knows nothing of rows, stamps and records.

interface Subject {
  name: string;
  isListed: boolean;
}

/** What became of a subject. Devices hear of it sooner or later. */
interface Happening extends Subject {
  subject: Subject;
}

interface Study {
  seconds: number;
  start: number;
  zone: string;
  subject: Subject;
  notes: string | null;
}

const formats = new Map(
  ZONES.map((timeZone) => [
    timeZone,
    new Intl.DateTimeFormat('en-US', {
      timeZone,
      hourCycle: 'h23',
      ...{ year: 'numeric', month: 'numeric', day: 'numeric' },
      ...{ hour: 'numeric', minute: 'numeric', second: 'numeric' },
    }),
  ]),
);

function dayOnTheWall(instant: number, zone: string, dayStart: string): string {
  const parts = formats.get(zone)!.formatToParts(instant);
  const [year, month, day, hour, minute] = ['year', 'month', 'day', 'hour', 'minute'].map((type) =>
    Number(parts.find((part) => part.type === type)!.value),
  );
  const [startHour, startMinute] = dayStart.split(':').map(Number);
  return new Date(Date.UTC(year!, month! - 1, day, hour! - startHour!, minute! - startMinute!))
    .toISOString()
    .slice(0, 10);
}

/** The instant at which the day that holds the start ends, or the end if that comes first. */
function endOfDay(start: number, end: number, zone: string, dayStart: string): number {
  const day = dayOnTheWall(start, zone, dayStart);
  let [last, next] = [start, end];
  if (dayOnTheWall(end - 1, zone, dayStart) === day) return end;
  while (next - last > 1) {
    const middle = Math.floor((last + next) / 2);
    if (dayOnTheWall(middle, zone, dayStart) === day) last = middle;
    else next = middle;
  }
  return next;
}

const seeds = Array.from({ length: SEEDS }, (_, index) => FIRST_SEED + index);

test.each(seeds)('devices on the road keep each day’s and each subject’s time: seed %i', async (seed) => {
  trueNow = BEGINNING;
  vi.useFakeTimers({ toFake: ['Date'], now: trueNow });
  const roll = dice(seed);
  const pick = <Item>(items: readonly Item[]): Item => items[roll(items.length || 1)]!;
  const user = await server.signIn(`student${seed}@example.org`);
  let isCalm = true;
  let goal = 2;
  let lastSharedEnd = 0;
  let requests = 0;

  const request: CloudRequest = async <Answer>(...call: Parameters<CloudRequest>) => {
    requests += 1;
    const fate = isCalm ? 'fine' : pick(['offline', 'lost', 'fine', 'fine', 'fine', 'fine', 'fine', 'fine']);
    if (fate === 'offline') throw new CloudError(0, 'offline');
    const answer = await user.request<Answer>(...call);
    if (fate === 'lost') throw new CloudError(0, 'timeout');
    return answer;
  };

  const all: Subject = { name: 'All', isListed: true };
  const happenings: Happening[] = [];
  const studies = new Set<Study>();
  /** No two lengths are alike, so a length tells whose row it is, and whether it is up to date. */
  const byLength = new Map<number, Study>();
  const starts = new Set<number>();

  type Known = ReadonlySet<Happening>;
  const listedAs = (name: string, known: Known) => {
    const last = new Map([...known].map((happening) => [happening.subject, happening]));
    return [...last.values()].find((one) => one.isListed && one.name === name)?.subject;
  };
  const together = (a: Known, b: Known): Known =>
    new Set(happenings.filter((one) => a.has(one) || b.has(one)));
  /** What a place has certainly heard of, and what it may have heard of besides. */
  interface Place {
    known: Known;
    perhaps: Known;
  }
  const nothing: Place = { known: new Set(), perhaps: new Set() };
  function hear(listener: Place, { known, perhaps }: Place): void {
    listener.known = together(listener.known, known);
    listener.perhaps = together(listener.perhaps, perhaps);
  }

  const files: (Place & { text: string })[] = [];
  const drive: Place & { text?: string; exportedAt: string } = { ...nothing, exportedAt: '' };
  const cloud = { ...nothing };

  async function newDevice(zone: string, clockError: number) {
    const device = await testDevice();
    const driveSync = createDriveSync({
      drive: {
        signInSilently: async () => ({ email: '', name: null, photo: null }),
        getRemoteMeta: async () =>
          drive.text ? { fileId: 'f', exportedAt: drive.exportedAt, modifiedTime: null } : null,
        downloadBackup: async () => drive.text!,
        uploadBackup: async (text: string, exportedAt: string) => {
          Object.assign(drive, { text, exportedAt });
          return 'f';
        },
      } as unknown as Parameters<typeof createDriveSync>[0]['drive'],
      db: device.db,
      values: device.values,
      turn: createQueue(),
      onMerged: async () => {},
    });
    return Object.assign(device, {
      zone,
      clockError,
      driveSync,
      isSignedIn: false,
      ...nothing,
    });
  }
  type Device = Awaited<ReturnType<typeof newDevice>>;
  const aheadMs = pick([15, 15, 120]) * MINUTE_MS;
  const behindMs = 15 * MINUTE_MS;
  const devices = [
    await newDevice(ZONES[0]!, 0),
    await newDevice(pick(ZONES), -behindMs),
    await newDevice(pick(ZONES), aheadMs),
  ];

  const clockOf = (device: Device) => trueNow + device.clockError;

  /** The process becomes that device. */
  async function hold(device: Device): Promise<void> {
    inZone(device.zone);
    vi.setSystemTime(clockOf(device));
    setDayStartMinutes(minutesFromHHMM((await getSettings(device.db)).day_start_time));
  }

  async function sync(device: Device): Promise<boolean> {
    if (!device.isSignedIn) return false;
    await hold(device);
    await device.engine.syncNow();
    const isDone = device.status?.state === 'idle';
    const { perhaps } = device;
    hear(device, isDone ? cloud : { ...cloud, known: device.known });
    hear(cloud, isDone ? device : { known: cloud.known, perhaps });
    return isDone;
  }

  function signIn(device: Device): void {
    device.launch(request);
    device.isSignedIn = true;
  }
  // Where a device meets the account for the first time, the account's settings win.
  for (const device of devices) {
    await updateSettings({ onboarding_complete: true }, device.db);
    signIn(device);
    await sync(device);
  }
  isCalm = false;

  /** Every subject that was ever called so is known to the last. */
  const knowsAllOf = ({ known }: Device, name: string) =>
    happenings
      .filter(({ subject }) => happenings.some((one) => one.subject === subject && one.name === name))
      .every((one) => known.has(one));

  function happen(device: Device, subject: Subject, change: Partial<Subject>): void {
    Object.assign(subject, change);
    happenings.push({ subject, ...subject });
    const news = new Set([happenings.at(-1)!]);
    hear(device, { known: news, perhaps: news });
  }

  function newLength(): number {
    for (let seconds = 60 * (1 + roll(180)); ; seconds++) if (!byLength.has(seconds)) return seconds;
  }

  /** More than one page of a pull. */
  async function studyForYears(): Promise<void> {
    const days = Array.from({ length: 2000 }, (_, index) => {
      const seconds = 20_000 + index;
      const start = BEGINNING - (index + 3) * DAY_MS + 12 * HOUR_MS;
      note({ seconds, start, zone: 'Europe/London', subject: all, notes: null });
      const date = new Date(start).toISOString().slice(0, 10);
      const times = { date, duration: seconds, start_time: start, end_time: start + seconds * SECOND_MS };
      return { ...times, subject: 'All', source: 'timer', notes: null, edited_at: null };
    });
    for (let sent = 0; sent < days.length; sent += 500) {
      const sessions = days.slice(sent, sent + 500);
      await user.send('POST', '/api/sync/push', { sessions, deletedSessions: [], deletedSubjects: [] });
    }
  }

  function note(study: Study): void {
    studies.add(study);
    byLength.set(study.seconds, study);
  }

  if (seed % 8 === 0) await studyForYears();
  for (let step = 0; step < STEPS; step++) {
    // Whatever the clocks say, the later one of two things is later.
    trueNow += aheadMs + behindMs + MINUTE_MS + roll(9 * 60) * MINUTE_MS + roll(60_000);
    const device = pick(devices);
    const { db } = device;
    await hold(device);
    const now = clockOf(device);
    const dayStart = (await getSettings(db)).day_start_time;

    /** Undefined also while it depends on what the device has heard. */
    function subjectCalled(name: string): Subject | undefined {
      if (name === 'All') return all;
      const subject = listedAs(name, device.known);
      return subject === listedAs(name, device.perhaps) ? subject : undefined;
    }
    const name = pick([...NAMES, 'All'].filter(subjectCalled));
    const subject = subjectCalled(name)!;
    const isKnownWhole = subject !== all && knowsAllOf(device, name);
    const free = NAMES.filter(
      (one) =>
        knowsAllOf(device, one) &&
        !happenings.some(({ subject }) => subject.isListed && subject.name === one),
    );

    const row = pick((await getAllSessions(db)).slice(0, 40));
    const study = row && byLength.get(row.duration);
    const isAlive = study !== undefined && studies.has(study);
    const hasTimes = isAlive && row?.duration === study.seconds;
    const hasLabel = isAlive && row?.notes === study.notes;

    async function run(isShared: boolean): Promise<void> {
      const base = isShared ? trueNow : now;
      const seconds = newLength();
      const start = base - seconds * SECOND_MS;
      const midnight = endOfDay(start, base, device.zone, dayStart);
      const before = midnight === base ? seconds : Math.floor((midnight - start) / SECOND_MS);
      const parts = [before, seconds - before];
      if (parts[0] === parts[1] || parts.some((part) => byLength.has(part))) return;
      if (isShared) {
        // The account has one timer.
        if (start <= lastSharedEnd) return;
        lastSharedEnd = base;
        const command = (cmd: object) => user.send('POST', '/api/timer/command', { baseVersion: 0, cmd });
        const subjectSince = (await getSettings(db)).subject_births.get(name);
        const asked = { subject: name, subjectSince, targetMs: null, tz: device.zone };
        await command({ type: 'start', at: start, ...asked });
        await command({ type: 'stop', at: base, runId: start, studiedMs: seconds * SECOND_MS });
      }
      const options = isShared ? { run: start, isLinked: true } : {};
      await saveTimerSession(name, start, base, seconds, options, db);
      for (const [index, length] of parts.entries()) {
        const begun = index === 0 ? start : midnight;
        if (length > 0) note({ seconds: length, start: begun, zone: device.zone, subject, notes: null });
      }
    }

    /** Any minute of the last two days that no session began at. */
    function someStart(seconds: number): number {
      const latest = now - seconds * SECOND_MS;
      for (;;) {
        const start = Math.floor((latest - roll(2 * 24 * 60) * MINUTE_MS) / MINUTE_MS) * MINUTE_MS;
        if (starts.has(start)) continue;
        starts.add(start);
        return start;
      }
    }

    const actions: Record<string, () => unknown> = {
      run: () => run(false),
      async sharedRun() {
        if (!(await sync(device))) return;
        await hold(device);
        const page = await user.request<SyncPullPage>('/api/sync/pull?since=0');
        const days = [(await getSettings(db)).day_start_time, page.settings?.data.day_start_time];
        if (days.every((one) => one === dayStart) && subjectCalled(name) === subject) await run(true);
      },
      async log() {
        const seconds = newLength();
        const start = someStart(seconds);
        await insertManualSession({ startTimeMs: start, durationSec: seconds, subject: name }, db);
        note({ seconds, start, zone: device.zone, subject, notes: null });
      },
      async correct() {
        if (!row || !hasTimes || !hasLabel) return;
        const seconds = newLength();
        const isMoved = roll(2) === 0;
        const start = isMoved ? someStart(seconds) : row.start_time!;
        const { subject, notes } = row;
        await updateSession(row.id, { startTimeMs: start, durationSec: seconds, subject, notes }, db);
        if (isMoved) Object.assign(study, { start, zone: device.zone });
        study.seconds = seconds;
        byLength.set(seconds, study);
      },
      async note() {
        if (!row || !hasLabel) return;
        study.notes = `Note ${step}`;
        await updateSessionNotes(row.id, study.notes, db);
      },
      async relabel() {
        if (!row || !hasLabel) return;
        Object.assign(study, { notes: `Label ${step}`, subject });
        await updateSession(row.id, { subject: name, notes: study.notes }, db);
      },
      async remove() {
        if (!row || !isAlive) return;
        await deleteSession(row.id, db);
        studies.delete(study);
      },
      async add() {
        const name = pick(free);
        if (!name) return;
        await addSubject(name, '#aa3355', db);
        const old = happenings.find(({ subject }) => subject.name === name)?.subject;
        happen(device, old ?? { name, isListed: true }, { isListed: true });
      },
      async rename() {
        const unused = pick(free.filter((one) => !happenings.some(({ subject }) => subject.name === one)));
        if (!unused || !isKnownWhole) return;
        await renameSubject(name, unused, undefined, db);
        happen(device, subject, { name: unused });
      },
      async drop() {
        if (!isKnownWhole || roll(2)) return;
        await deleteSubject(name, db);
        happen(device, subject, { isListed: false });
      },
      dayStart: () => roll(3) === 0 && saveDayStart(pick(DAY_STARTS), db),
      async settings() {
        // Another one than the device shows.
        goal = 1 + (((await getSettings(db)).goal_hours + roll(7)) % 8);
        await updateSettings({ goal_hours: goal }, db);
      },
      travel() {
        device.zone = pick(ZONES);
      },
      async export() {
        files.push({ text: await serialize(db), known: device.known, perhaps: device.perhaps });
      },
      async import() {
        const file = pick(files);
        if (!file) return;
        await merge(validate(file.text), 'merge', {}, db);
        hear(device, file);
      },
      async drive() {
        await device.driveSync.markDirty();
        await device.driveSync.syncNow();
        hear(drive, device);
        hear(device, drive);
      },
      async kill() {
        if (!device.isSignedIn) return;
        device.writesToLive = roll(3);
        await sync(device);
        device.writesToLive = Number.POSITIVE_INFINITY;
        device.launch(request);
      },
      async signOut() {
        if (device.isSignedIn) await device.signOut();
        device.isSignedIn = false;
      },
      signIn: () => device.isSignedIn || signIn(device),
    };
    try {
      await pick([...Object.values(actions), actions.run, actions.run, actions.log])!();
    } catch (error) {
      // Some hours can't be entered: they are two days.
      if (!(error instanceof ManualSessionError)) throw error;
    }
    if (roll(3) === 0) await sync(device);
  }

  isCalm = true;
  for (const device of devices) if (!device.isSignedIn) signIn(device);
  const newcomer = await newDevice(pick(ZONES), 0);
  for (let round = 0; round < 4; round++) {
    trueNow += HOUR_MS;
    for (const device of devices) expect(await sync(device)).toBe(true);
  }
  signIn(newcomer);
  await sync(newcomer);

  const { sessions, settings } = await newcomer.contents();
  const sums = (list: readonly (readonly [string, number])[]) => {
    const total = new Map<string, number>();
    for (const [key, seconds] of list) total.set(key, (total.get(key) ?? 0) + seconds);
    return Object.fromEntries([...total].sort());
  };
  expect(sums(sessions.map(({ date, subject, duration }) => [`${date} ${subject}`, duration]))).toEqual(
    sums(
      [...studies].map(({ start, zone, subject, seconds }) => [
        `${dayOnTheWall(start, zone, settings.day_start_time)} ${subject.name}`,
        seconds,
      ]),
    ),
  );
  expect(sessions.map(({ notes }) => notes).sort()).toEqual([...studies].map(({ notes }) => notes).sort());
  const listed = new Set(happenings.map(({ subject }) => subject).filter(({ isListed }) => isListed));
  expect([...settings.subjects].sort()).toEqual(['All', ...[...listed].map(({ name }) => name)].sort());
  expect(settings.goal_hours).toBe(goal);
  for (const device of devices) expect(await device.contents()).toEqual({ sessions, settings });

  requests = 0;
  for (const device of devices) await sync(device);
  expect(requests).toBe(devices.length);
});
