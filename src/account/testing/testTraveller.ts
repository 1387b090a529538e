/*
 * Plays a random but repeatable story against a test server, to check that devices which sync,
 * export, import and share a Drive file end up with the right data. Each call of live moves the
 * common time on, takes a snapshot of one device with lookAt and hands it to one action, which
 * changes the device's database and tells the chronicle. Devices, server, Drive file and exports
 * carry known and perhaps, which hear passes on when data travels. Zone, clock and day start are
 * global to the process, so hold must run before work on a device. settleDown ends the lost
 * requests and brings the devices together.
 */
import { vi } from 'vitest';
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
import type { TestServer } from '../../../server/testing/testServer';
import { validate } from '../backup/envelope';
import { merge } from '../backup/merge';
import { serialize } from '../backup/serialize';
import { createDriveSync } from '../drive/driveSync';
import type { SyncPullPage } from '../sync/protocol';
import { createChronicle, endOfDay, type Place, type Subject, UNAWARE, ZONES } from './testChronicle';
import { testDevice } from './testDevice';
import { type DriveFile, driveOf } from './testSharer';

/**
 * Some of these are awkward as keys: constructor and __proto__ exist on plain objects, which also
 * list a key like 101 ahead of text keys. Math is also the beginning of Math I.
 */
const NAMES = ['Math', 'Math I', 'Piano', 'constructor', '__proto__', '101'];
const DAY_STARTS = ['00:00', '04:00', '05:30'];
const BEHIND_MS = 15 * MINUTE_MS;

/** Returns a die whose throws are always the same for one seed. */
export function dice(seed: number) {
  // The products stay below 2^53, so the arithmetic is exact. With seed 1 the state starts at
  // 7919, the first throw makes it 382258049, and with six sides the result is 5. Results run from
  // 0 to sides - 1. A seed of 0 would give 0 forever, so use another.
  let state = seed * 7919;
  return (sides: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % sides;
  };
}

async function createDevice(zone: string, clockError: number, file: DriveFile) {
  const device = await testDevice();
  const driveSync = createDriveSync({
    drive: driveOf(file),
    db: device.db,
    values: device.values,
    turn: createQueue(),
    onMerged: async () => {},
  });
  // Extends the device object itself. A spread copy would keep the status of this moment, but sync
  // has to read the status after the engine has run.
  return Object.assign(device, { zone, clockError, driveSync, isSignedIn: false, ...UNAWARE });
}
type Device = Awaited<ReturnType<typeof createDevice>>;

/**
 * Creates a student who travels with three devices, whose clocks are off and whose requests get lost. The
 * dice choose what is done on which device, and the chronicle records it.
 */
export async function createTraveller(
  user: Awaited<ReturnType<TestServer['signIn']>>,
  time: { now: number },
  seed: number,
) {
  const roll = dice(seed);
  // An empty list yields undefined in spite of the return type, so callers whose list can be empty
  // must check the result. It still uses up one throw.
  const pick = <Item>(items: readonly Item[]): Item => items[roll(items.length || 1)]!;
  const chronicle = createChronicle();
  const { all, hear, subjectCalled } = chronicle;
  const starts = new Set<number>();
  const files: (Place & { text: string })[] = [];
  const drive: DriveFile & Place = { ...UNAWARE, exportedAt: '' };
  // What the server has for certain, and what it may have got from syncs that failed.
  const cloud = { ...UNAWARE };
  let isCalm = true;
  let goal = 2;
  // In true time, not in the time of a device's clock.
  let lastSharedEnd = 0;
  let requests = 0;

  // An offline request never reaches the server, but a lost one has been carried out there and
  // only its answer is missing. A device must therefore cope with sending the same change again.
  // Each fate has a chance of one in eight, and a calm request throws no dice.
  const request: CloudRequest = async <Answer>(...call: Parameters<CloudRequest>) => {
    requests += 1;
    const fate = isCalm ? 'fine' : pick(['offline', 'lost', 'fine', 'fine', 'fine', 'fine', 'fine', 'fine']);
    if (fate === 'offline') throw new CloudError(0, 'offline');
    const answer = await user.request<Answer>(...call);
    if (fate === 'lost') throw new CloudError(0, 'timeout');
    return answer;
  };

  // live adds this and BEHIND_MS to every step. With 15 minutes, a step takes at least 31: if the
  // fast device stamps an action t + 15, the slow one stamps the next at t + 31 - 15 = t + 16 or
  // later, so the order of the stamps is the true order.
  const aheadMs = pick([15, 15, 120]) * MINUTE_MS;
  const devices = [
    await createDevice(ZONES[0]!, 0, drive),
    await createDevice(pick(ZONES), -BEHIND_MS, drive),
    await createDevice(pick(ZONES), aheadMs, drive),
  ];

  /** Gives the process the device's time zone, clock and day start. */
  async function hold(device: Device): Promise<void> {
    // All devices run in one process, so whatever the previous device set is still in force until
    // it is replaced here.
    inZone(device.zone);
    vi.setSystemTime(time.now + device.clockError);
    setDayStartMinutes(minutesFromHHMM((await getSettings(device.db)).day_start_time));
  }

  async function sync(device: Device): Promise<boolean> {
    if (!device.isSignedIn) return false;
    await hold(device);
    await device.engine.syncNow();
    const isDone = device.status?.state === 'idle';
    // Taken before the device hears from the server, so that the server is credited with what the
    // device had when the sync began.
    const { perhaps } = device;
    // A failed sync may have stopped anywhere, so it makes nothing certain: each side keeps its
    // own known and hears only the other's perhaps.
    hear(device, isDone ? cloud : { ...cloud, known: device.known });
    hear(cloud, isDone ? device : { known: cloud.known, perhaps });
    return isDone;
  }

  function signIn(device: Device): void {
    device.launch(request);
    device.isSignedIn = true;
  }

  // Lengths identify sessions, as lookAt finds the study of a row by its duration. A throw of 24
  // gives 1500 seconds, or 1501 if 1500 is taken.
  function newLength(): number {
    for (let seconds = 60 * (1 + roll(180)); ; seconds++) if (chronicle.isNewLength(seconds)) return seconds;
  }

  /** Returns a random minute of the last two days, and never the same one twice. */
  function someStart(now: number, seconds: number): number {
    // The session must have ended by now. At 12:00:30 with 1500 seconds, the latest start is
    // 11:35:30, which is rounded down to 11:35:00.
    const latest = now - seconds * SECOND_MS;
    for (;;) {
      const start = Math.floor((latest - roll(2 * 24 * 60) * MINUTE_MS) / MINUTE_MS) * MINUTE_MS;
      if (starts.has(start)) continue;
      starts.add(start);
      return start;
    }
  }

  /** Returns what the next action can use: the device, one of its subjects and one of its latest sessions. */
  async function lookAt(device: Device) {
    const { db } = device;
    await hold(device);
    const dayStart = (await getSettings(db)).day_start_time;
    const name = pick([...NAMES, all.name].filter((one) => subjectCalled(device, one)));
    const subject = subjectCalled(device, name)!;
    const row = pick((await getAllSessions(db)).slice(0, 40));
    const study = row && chronicle.studyOf(row.duration);
    // A row can outlive its study here, if another device deleted the session and this one hasn't
    // heard of it.
    const held = row && chronicle.isAlive(study) ? { row, study } : undefined;
    // The note stands for the subject too, since relabel changes both together and gives each note
    // the number of its step. Without a held session both sides are undefined, and so is the
    // result.
    const labelled = held?.row.notes === held?.study.notes ? held : undefined;
    return {
      device,
      db,
      now: time.now + device.clockError,
      dayStart,
      name,
      subject,
      isKnownWhole: subject !== all && chronicle.knowsAllOf(device, name),
      free: NAMES.filter((one) => chronicle.knowsAllOf(device, one) && !chronicle.isListed(one)),
      /** The session, unless it was deleted on another device. */
      held,
      /** The session, if the device also knows its latest note and subject. */
      labelled,
    };
  }
  type Moment = Awaited<ReturnType<typeof lookAt>>;

  /**
   * Sends a run to the server, as the timer does, unless it overlaps the last one: an account has only one
   * run at a time. Returns whether it was sent.
   */
  async function shareRun({ db, device, name }: Moment, start: number, seconds: number): Promise<boolean> {
    // Compares true times, as a shared run ends at time.now whatever the device's clock says.
    if (start <= lastSharedEnd) return false;
    lastSharedEnd = time.now;
    // Goes directly to the server and not through request, so these commands can't get lost.
    const command = (cmd: object) => user.send('POST', '/api/timer/command', { baseVersion: 0, cmd });
    const subjectSince = (await getSettings(db)).subject_births.get(name);
    const asked = { subject: name, subjectSince, targetMs: null, tz: device.zone };
    await command({ type: 'start', at: start, ...asked });
    await command({ type: 'stop', at: time.now, runId: start, studiedMs: seconds * SECOND_MS });
    return true;
  }

  async function run(moment: Moment, isShared = false): Promise<void> {
    const { device, db, now, dayStart, name, subject } = moment;
    // The server is told the true time, so a shared run must end at the same instant on the
    // device. Other runs follow the device's own clock.
    const end = isShared ? time.now : now;
    const seconds = newLength();
    const start = end - seconds * SECOND_MS;
    const midnight = endOfDay(start, end, device.zone, dayStart);
    // A run across the end of a day becomes two sessions. If the day ends 1500 seconds into a run
    // of 3600, the parts are 1500 and 2100; without a crossing, the second part is 0 and isn't
    // recorded.
    const before = midnight === end ? seconds : Math.floor((midnight - start) / SECOND_MS);
    const parts = [before, seconds - before];
    // Two equal parts couldn't be told apart by length. This must be settled before shareRun,
    // because afterwards the server would have a run that the chronicle lacks.
    if (parts[0] === parts[1] || !parts.every(chronicle.isNewLength)) return;
    if (isShared && !(await shareRun(moment, start, seconds))) return;
    await saveTimerSession(name, start, end, seconds, isShared ? { story: start } : {}, db);
    for (const [index, length] of parts.entries()) {
      const begun = index === 0 ? start : midnight;
      if (length > 0) {
        chronicle.note({ seconds: length, start: begun, zone: device.zone, subject, notes: null });
      }
    }
  }

  async function log({ device, db, now, name, subject }: Moment): Promise<void> {
    const seconds = newLength();
    const start = someStart(now, seconds);
    // Can throw a ManualSessionError, which live ignores. The chronicle is told only afterwards,
    // so it has no session that was refused.
    await insertManualSession({ startTimeMs: start, durationSec: seconds, subject: name }, db);
    chronicle.note({ seconds, start, zone: device.zone, subject, notes: null });
  }

  // live picks from the values of this object, so adding, removing or reordering actions changes
  // the story of a seed. Throws made inside an action shift the later ones too.
  const actions: Record<string, (moment: Moment, step: number) => unknown> = {
    run: (moment) => run(moment),
    async sharedRun(moment) {
      const { device, db, dayStart, name, subject } = moment;
      if (!(await sync(device))) return;
      // The sync may have brought another day start, which has to be set again.
      await hold(device);
      const page = await user.request<SyncPullPage>('/api/sync/pull?since=0');
      // The moment was taken before the sync. The run is split by its day start and recorded under
      // its subject, so it is dropped if the device or the account now differs.
      const days = [(await getSettings(db)).day_start_time, page.settings?.data.day_start_time];
      if (days.every((one) => one === dayStart) && subjectCalled(device, name) === subject) {
        await run(moment, true);
      }
    },
    log,
    async correct({ device, db, now, labelled }) {
      // Skips times that were corrected on another device, until the correction has arrived here.
      if (!labelled || labelled.row.duration !== labelled.study.seconds) return;
      const { row, study } = labelled;
      const seconds = newLength();
      const isMoved = roll(2) === 0;
      const start = isMoved ? someStart(now, seconds) : row.shown_start!;
      const { subject, notes } = row;
      await updateSession(row.id, { startTimeMs: start, durationSec: seconds, subject, notes }, db);
      // The study changes only once the update has succeeded. A session that keeps its start also
      // keeps the zone it was recorded in.
      if (isMoved) Object.assign(study, { start, zone: device.zone });
      study.seconds = seconds;
      chronicle.note(study);
    },
    async note({ db, labelled }, step) {
      if (!labelled) return;
      labelled.study.notes = `Note ${step}`;
      await updateSessionNotes(labelled.row.id, labelled.study.notes, db);
    },
    async relabel({ db, labelled, name, subject }, step) {
      if (!labelled) return;
      const notes = `Label ${step}`;
      Object.assign(labelled.study, { notes, subject });
      await updateSession(labelled.row.id, { subject: name, notes }, db);
    },
    async remove({ db, held }) {
      if (!held) return;
      await deleteSession(held.row.id, db);
      chronicle.erase(held.study);
    },
    async add({ device, db, free }) {
      const name = pick(free);
      if (!name) return;
      await addSubject(name, '#aa3355', db);
      // A name can still belong to a subject that is no longer listed; adding it lists that
      // subject again.
      const subject: Subject = chronicle.ownerOf(name) ?? { name, isListed: true };
      chronicle.happen(device, subject, { isListed: true });
    },
    async rename({ device, db, free, name, subject, isKnownWhole }) {
      // Free names may have an unlisted owner, and those are left out here.
      const unused = pick(free.filter((one) => !chronicle.ownerOf(one)));
      if (!unused || !isKnownWhole) return;
      await renameSubject(name, unused, undefined, db);
      chronicle.happen(device, subject, { name: unused });
    },
    async drop({ device, db, name, subject, isKnownWhole }) {
      if (!isKnownWhole || roll(2)) return;
      await deleteSubject(name, db);
      chronicle.happen(device, subject, { isListed: false });
    },
    dayStart: ({ db }) => roll(3) === 0 && saveDayStart(pick(DAY_STARTS), db),
    async settings({ db }) {
      // A goal that differs from the one on this device.
      goal = 1 + (((await getSettings(db)).goal_hours + roll(7)) % 8);
      await updateSettings({ goal_hours: goal }, db);
    },
    travel({ device }) {
      device.zone = pick(ZONES);
    },
    async export({ device, db }) {
      // Keeps what the device knew at the export, as an import much later brings only that.
      files.push({ text: await serialize(db), known: device.known, perhaps: device.perhaps });
    },
    async import({ device, db }) {
      const file = pick(files);
      if (!file) return;
      await merge(validate(file.text), 'merge', {}, db);
      hear(device, file);
    },
    // Needs no account, so signed-out devices exchange data this way as well.
    async drive({ device }) {
      await device.driveSync.markDirty();
      await device.driveSync.syncNow();
      hear(drive, device);
      hear(device, drive);
    },
    async kill({ device }) {
      if (!device.isSignedIn) return;
      // Leaves the device 0 to 2 writes during the sync. The limit must be lifted before the
      // relaunch, or it would hold for the new launch too.
      device.writesToLive = roll(3);
      await sync(device);
      device.writesToLive = Number.POSITIVE_INFINITY;
      device.launch(request);
    },
    async signOut({ device }) {
      if (device.isSignedIn) await device.signOut();
      device.isSignedIn = false;
    },
    signIn: ({ device }) => device.isSignedIn || signIn(device),
  };

  // Each device syncs once before the test begins: at its first sync, the account's settings win.
  for (const device of devices) {
    await updateSettings({ onboarding_complete: true }, device.db);
    signIn(device);
    await sync(device);
  }
  isCalm = false;

  return {
    devices,
    chronicle,
    sync,
    // A function, because a plain property would keep the value from the time of the return.
    goal: () => goal,
    requests: () => requests,

    /** Adds more sessions than a pull has on one page. */
    async studyForYears(): Promise<void> {
      const days = Array.from({ length: 2000 }, (_, index) => {
        // Lengths from 20000 to 21999 stay clear of those from newLength, which start from at most
        // 10800.
        const seconds = 20_000 + index;
        const start = time.now - (index + 3) * DAY_MS + 12 * HOUR_MS;
        chronicle.note({ seconds, start, zone: 'Europe/London', subject: all, notes: null });
        const date = new Date(start).toISOString().slice(0, 10);
        const times = { date, duration: seconds, start_time: start, end_time: start + seconds * SECOND_MS };
        return { ...times, subject: all.name, source: 'timer', notes: null, edited_at: null };
      });
      for (let sent = 0; sent < days.length; sent += 500) {
        const sessions = days.slice(sent, sent + 500);
        await user.push({ sessions });
      }
    },

    /** Lets some hours pass, and then does one thing on one device. */
    async live(step: number): Promise<void> {
      // Passes enough time that a later action also has the later time, however the clocks are off.
      time.now += aheadMs + BEHIND_MS + MINUTE_MS + roll(9 * 60) * MINUTE_MS + roll(60_000);
      const device = pick(devices);
      const moment = await lookAt(device);
      try {
        await pick([...Object.values(actions), actions.run!, actions.run!, log])(moment, step);
      } catch (error) {
        // Some sessions can't be entered, because they would cross the start of a day.
        if (!(error instanceof ManualSessionError)) throw error;
      }
      if (roll(3) === 0) await sync(device);
    },

    /**
     * Signs in everywhere, and lets all devices sync for hours. Then signs in a new device, and returns it.
     */
    async settleDown(): Promise<Device> {
      isCalm = true;
      for (const device of devices) if (!device.isSignedIn) signIn(device);
      const newcomer = await createDevice(pick(ZONES), 0, drive);
      // One round isn't enough: what the last device uploads can reach the first one only in the
      // next round.
      for (let round = 0; round < 4; round++) {
        time.now += HOUR_MS;
        for (const device of devices) {
          if (!(await sync(device))) throw new Error('A device could not sync');
        }
      }
      // The newcomer took no part in the rounds, so what it shows after this sync comes from the
      // server.
      signIn(newcomer);
      await sync(newcomer);
      return newcomer;
    },
  };
}
