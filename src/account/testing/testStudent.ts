import { expect, vi } from 'vitest';
import { logger } from '@/core/logger';
import { DAY_MS, HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { saveDayStart } from '@/store/dayStart';
import { deleteSession, updateSession } from '@/store/manualSessions';
import { getAllSessions } from '@/store/queries';
import { studiedToday } from '@/timer/selectors';
import { createTestTime } from '@/timer/testing/testTime';
import type { SessionRow } from '@/utils/rows';
import { startTestServer } from '../../../server/testing/testServer';
import type { Deed } from './testJudge';
import { createLinkedPhone, type LinkedPhone } from './testLinkedPhone';

/** A Wednesday, on which each test begins. */
const FIRST_DAY = Date.UTC(2026, 2, 4);
const WEEK = ['Wed', 'Thu', 'Fri', 'Sat', 'Sun', 'Mon', 'Tue'];
/** How long the student looks at a device before and after a tap. */
const LOOK_MS = 5 * SECOND_MS;
/** The suffix of a deed that is done at once, before the device has a response from the server. */
const AT_ONCE = ' at once';
/** How long a request and its response take together. */
const TRIP_MS = 80;
const DRIFT_MS = 4 * SECOND_MS;

/** How far the devices' clocks are ahead. */
const AHEAD_MS = { phone: 137, laptop: -93_400, tablet: 41_000 };
type DeviceName = keyof typeof AHEAD_MS | 'server';

/** Returns a line such as "Wed 09:00 phone start": when the student does what, and on which device. */
const deedText = (at: number, device: string, deed: string) => {
  const time = new Date(at).toISOString();
  return `${WEEK[Math.floor((at - FIRST_DAY) / DAY_MS)]} ${time.slice(11, 19).replace(/:00$/, '')} ${device} ${deed}`;
};

/** Reads a line such as "Wed 09:00 phone start". Without a day, it has the day of the line before. */
function parse(line: string, before: number) {
  const [, day, hour, minute, second, device, deed] =
    /^(?:(\w{3}) )?(\d\d):(\d\d)(?::(\d\d))? (\w+) (.+)$/.exec(line.trim()) ?? [];
  const clock = Number(hour) * HOUR_MS + Number(minute) * MINUTE_MS + Number(second ?? 0) * SECOND_MS;
  const midnight = day ? FIRST_DAY + WEEK.indexOf(day) * DAY_MS : before - (before % DAY_MS);
  return { at: midnight + clock, device: device as DeviceName, deed: String(deed) };
}

/** Returns a time such as "1:05", or "0:00:20" if it isn't in whole minutes. */
export function clockText(ms: number, slackMs: number): string {
  const minutes = Math.round(ms / MINUTE_MS);
  const isWhole = Math.abs(ms - minutes * MINUTE_MS) <= slackMs;
  const text = new Date(isWhole ? minutes * MINUTE_MS : ms).toISOString().slice(11, isWhole ? 16 : 19);
  return text.replace(/^0/, '');
}

/** Returns what was studied on each day, such as "Maths 1:00, Thu Maths 0:30". */
function studyText(rows: readonly Pick<SessionRow, 'date' | 'subject' | 'duration'>[]): string {
  const seconds = new Map<string, number>();
  for (const { date, subject, duration } of rows) {
    const day = WEEK[(Date.parse(date) - FIRST_DAY) / DAY_MS];
    const key = `${day === WEEK[0] ? '' : `${day} `}${subject}`;
    seconds.set(key, (seconds.get(key) ?? 0) + duration);
  }
  const texts = [...seconds].map(([key, sum]) => `${key} ${clockText(sum * SECOND_MS, SECOND_MS)}`);
  return texts.join(', ') || 'nothing';
}

/** What a device shows: the run or, if there is none, the pomodoro cycle between two blocks. */
export type Screen = 'running' | 'paused' | 'break' | 'break paused' | 'ready' | 'over';

/**
 * Chooses a deed for what a device shows. `isComplete`: all blocks of the cycle are done, so the next block
 * begins another cycle.
 */
export type Choose = (screen: { readonly phase: Screen; readonly isComplete?: boolean }) => string;

/** What the student can do with the timer on each screen. */
const BUTTONS: Record<Screen, readonly string[]> = {
  running: ['pause', 'stop'],
  paused: ['resume', 'stop'],
  break: ['start', 'pause', 'stop'],
  'break paused': ['start', 'resume', 'stop'],
  ready: ['start', 'stop'],
  over: ['start', 'pomodoro'],
};
const NEEDS_NO_LOOK = ['offline', 'online', 'close', 'lost', 'unlucky', 'shut', 'open', 'taps'];
const isButton = (verb: string) => Object.values(BUTTONS).some((verbs) => verbs.includes(verb));

interface Device extends LinkedPhone {
  readonly name: string;
  isSignedIn: boolean;
  isUnheard?: boolean;
}

/** Creates a student with three devices, who does what a text says. */
export async function createStudent({ dayStart = '00:00', subjects = [] as readonly string[] } = {}) {
  // Mutes the log: being offline is normal in these tests.
  for (const level of ['debug', 'info', 'warn'] as const) vi.spyOn(logger, level).mockReturnValue();
  const time = createTestTime();
  const phones = {
    phone: await createLinkedPhone(time, AHEAD_MS.phone, 'linked module'),
    laptop: await createLinkedPhone(time, AHEAD_MS.laptop),
    tablet: await createLinkedPhone(time, AHEAD_MS.tablet),
  };
  /** How far the server's clock is ahead. */
  let aheadMs = 0;
  /** How long the server's machine has stood still without counting that time, as a virtual machine may. */
  let stoodMs = 0;
  const server = await startTestServer({
    now: () => Date.now() + aheadMs,
    bootedAt: () => aheadMs + stoodMs,
  });
  const user = await server.signIn('ada@example.org');
  const devices = new Map<string, Device>();
  const log: string[] = [];
  const deeds: Deed[] = [];
  /** Where a device had another screen than the text says, or lacked the button. */
  const surprises: string[] = [];
  /** Returns what happened, for the message of a failed test. */
  const tale = () => [...log, ...surprises].join('\n');
  /** Devices that stay open on the desk until they are shut. */
  const open = new Set<Device>();
  vi.setSystemTime(FIRST_DAY);

  for (const [name, phone] of Object.entries(phones)) {
    await phone.launch();
    await phone.signIn(server, user);
    if (devices.size === 0) {
      await phone.state().saveSettings({ day_start_time: dayStart });
      for (const subject of subjects) await phone.state().addSubject(subject);
    }
    await time.pass(LOOK_MS);
    phone.net.tripMs = TRIP_MS;
    devices.set(name, { ...phone, name, isSignedIn: true });
  }

  const now = () => Date.now();
  /** Lets time pass. If it is long, the student soon puts away all devices that aren't in `open`. */
  async function until(at: number): Promise<void> {
    const left = at - now();
    if (left > 3 * LOOK_MS) {
      await time.pass(LOOK_MS);
      for (const device of devices.values()) {
        if (open.has(device) || !device.isUp()) continue;
        note(device, 'look');
        await device.putAway();
      }
      await time.pass(left - LOOK_MS);
    } else if (left > 0) await time.pass(left);
  }

  /** Returns the phone in the state that its widget shows, whatever the app knows. */
  const onWidget = (device: Device): Device => ({
    ...device,
    isUnheard: !device.net.isOnline,
    state: () => ({ ...device.state(), ...device.widget()!.shows() }),
  });

  async function takeUp(device: Device): Promise<void> {
    if (device.isUp()) return;
    await device.takeUp();
    note(device, 'look');
  }

  function screenOf(device: Device): { phase: Screen; elapsed: number; isComplete?: boolean } {
    const { isRunning, isPaused, pomo, elapsedMs, targetMs } = device.state();
    // The widget of a closed app keeps counting after the end of a countdown.
    const elapsed = Math.min(elapsedMs, targetMs || elapsedMs);
    if (isRunning) return { phase: isPaused ? 'paused' : 'running', elapsed };
    if (!pomo) return { phase: 'over', elapsed: 0 };
    const phase = pomo.pausedLeftMs === null ? 'break' : 'break paused';
    const isComplete = pomo.done >= pomo.config.every;
    return { phase: pomo.phase === 'ready' ? 'ready' : phase, elapsed: 0, isComplete };
  }

  const isWaiting = (device: Device) => ['break', 'break paused', 'ready'].includes(screenOf(device).phase);

  /** Notes a deed for `judge`. Call this before the deed is done. */
  function note(device: Device, type: Deed['type'], subject = device.state().currentSubject): void {
    const { phase, elapsed: elapsedMs } = screenOf(device);
    const { name, isSignedIn, isUnheard } = device;
    if (type === 'look' && phase === 'over') return;
    const isGoing = phase === 'running' || phase === 'break';
    deeds.push({ at: now(), device: name, type, subject, isGoing, elapsedMs, isSignedIn, isUnheard });
  }

  /** Describes the screen: "Maths 1:05", "Maths 0:10 left", "Maths 1:05 paused", "break" or "nothing". */
  function screenText(device: Device): string {
    const { phase, elapsed } = screenOf(device);
    const { currentSubject, targetMs, remainingMs } = device.state();
    if (phase === 'over') return 'nothing';
    if (phase !== 'running' && phase !== 'paused') return phase;
    const clock = targetMs ? `${clockText(remainingMs, DRIFT_MS)} left` : clockText(elapsed, DRIFT_MS);
    return `${currentSubject} ${clock}${phase === 'paused' ? ' paused' : ''}`;
  }

  /** Corrects or deletes the latest session that the device lists, or changes the day start. */
  async function edit(device: Device, verb: string, amount: string, of?: string): Promise<void> {
    const { name, db, state } = device;
    const { unjudgedSince } = state();
    const session = (await getAllSessions(db)).find(
      ({ subject, shown_start: start }) =>
        (!of || subject === of) && (unjudgedSince === null || start! < unjudgedSince),
    );
    const leftMs = Number(amount) * MINUTE_MS;
    if (verb === 'dayStart') await saveDayStart(amount, db);
    else if (!session || leftMs > session.duration * SECOND_MS)
      surprises.push(deedText(now(), name, `has nothing to ${verb}`));
    else {
      const { id, shown_start, subject } = session;
      note(device, 'edit', subject);
      if (verb === 'delete') await deleteSession(id, db);
      else
        await updateSession(id, { startTimeMs: shown_start!, durationSec: leftMs / SECOND_MS, subject }, db);
    }
    await state().loadSettings();
    await state().notifySessionsChanged();
  }

  /** Taps a button on the widget or a notification, which wakes the phone for a moment. */
  async function tap(device: Device, button: string, subject?: string, lengthMs = 0): Promise<void> {
    const isAsleep = device.isOpen() && !device.isUp();
    if (isAsleep) device.clock.sleptMs += performance.now();
    const widget = device.widget()!;
    if (subject) widget.choose(subject);
    await time.settle();
    note(onWidget(device), button === 'pomodoro' ? 'start' : (button as Deed['type']));
    if (button === 'start') widget.start(lengthMs);
    else if (button !== 'look') widget[button as 'pomodoro' | 'pause' | 'resume' | 'stop']();
    await time.settle();
    if (isAsleep) device.clock.sleptMs -= performance.now();
  }

  async function act(device: Device, deed: string, isAtOnce = false): Promise<void> {
    const [verb = '', ...words] = deed.split(' ');
    const subject = words.find((word) => /^[A-Z]/.test(word));
    const amount = words.find((word) => /^-?\d/.test(word)) ?? 0;
    const { net, isSignedIn } = device;
    const { phase } = screenOf(device);
    const isPossible = {
      leave: isSignedIn,
      return: !isSignedIn && net.isOnline,
      offline: net.isOnline,
      online: !net.isOnline,
      close: device.isOpen(),
      limit: isSignedIn && net.isOnline,
      clock: isSignedIn && net.isOnline,
    }[verb];
    if (!(isPossible ?? (!isButton(verb) || BUTTONS[phase].includes(verb)))) {
      if (isButton(verb)) surprises.push(deedText(now(), device.name, `shows ${phase}, without "${verb}"`));
      if (!NEEDS_NO_LOOK.includes(verb)) await act(device, 'look');
      return;
    }
    const timer = device.state();
    const isCycleWaiting = isWaiting(device);
    log.push(deedText(now(), device.name, deed + (isAtOnce ? AT_ONCE : '')));
    if (subject && isButton(verb)) timer.setCurrentSubject(subject);
    if (isButton(verb)) note(device, verb === 'pomodoro' ? 'start' : (verb as Deed['type']));
    switch (verb) {
      case 'start': {
        const lengthMs = Number(amount) * MINUTE_MS;
        if (!isCycleWaiting) await timer.setTargetMs(lengthMs);
        await timer.startTimer();
        break;
      }
      case 'pomodoro':
        await timer.startPomodoro();
        break;
      case 'pause':
        await (isCycleWaiting ? timer.pauseBreak() : timer.pauseTimer());
        break;
      case 'resume':
        await (isCycleWaiting ? timer.resumeBreak() : timer.resumeTimer());
        break;
      case 'stop':
        await timer.stopTimer();
        break;
      case 'limit':
        await timer.saveSettings({ timer_auto_stop_hours: Number(amount) });
        break;
      case 'clock':
        device.clock.aheadMs += Number(amount) * MINUTE_MS;
        await device.setOnline(true);
        break;
      case 'leave':
        device.isSignedIn = false;
        await time.passUntil(device.signOut());
        break;
      case 'return':
        device.isSignedIn = true;
        await time.passUntil(device.signIn(server, user));
        break;
      case 'correct':
      case 'delete':
      case 'dayStart':
        await edit(device, verb, String(amount), subject);
        break;
      case 'taps':
        await tap(device, words[0]!, subject, Number(amount) * MINUTE_MS);
        break;
      case 'call':
        await timer.renameSubject(words[0]!, words[1]!);
        break;
      case 'shows':
        if (screenText(device) !== words.join(' '))
          surprises.push(deedText(now(), device.name, `shows ${screenText(device)}, not ${words.join(' ')}`));
        break;
      case 'today': {
        const today = clockText(studiedToday(timer), DRIFT_MS);
        if (today !== words[0])
          surprises.push(deedText(now(), device.name, `has ${today} today, not ${words[0]}`));
        break;
      }
      case 'open':
        await takeUp(device);
        open.add(device);
        break;
      case 'look':
        break;
      case 'offline':
      case 'online':
        await device.setOnline(verb === 'online');
        break;
      case 'close':
        device.kill();
        break;
      case 'shut':
        // After this wait, the server has the last command, and its response is under way.
        await time.pass(0.75 * TRIP_MS);
        open.delete(device);
        await device.putAway();
        break;
      case 'unlucky':
        // The server gets the next command, but the response is lost.
        net.losesAnswer = true;
        break;
      case 'lost':
        device.kill();
        devices.delete(device.name);
        break;
      default:
        expect.unreachable(deed);
    }
    await time.settle();
  }

  /** Does `deed`. If that is a function, it chooses the deed for the screen that the device shows. */
  async function live(at: number, name: string, deed: string | Choose, isAtOnce = false): Promise<void> {
    const device = devices.get(name)!;
    const needsNoLook = NEEDS_NO_LOOK.includes(String(deed).split(' ')[0]!);
    await until(needsNoLook || isAtOnce ? at : at - LOOK_MS);
    if (!needsNoLook) {
      await takeUp(device);
    }
    if (!isAtOnce) await until(at);
    if (device.isUp()) note(device, 'look');
    await act(device, typeof deed === 'string' ? deed : deed(screenOf(device)), isAtOnce);
  }

  /** Taps what `choose` returns for the screen that the phone's widget shows. */
  async function tapWidget(at: number, choose: Choose): Promise<void> {
    await until(at);
    const [phone] = devices.values() as unknown as [Device];
    await act(phone, `taps ${choose(screenOf(onWidget(phone)))}`);
  }

  async function play(text: string): Promise<void> {
    for (const line of text.trim().split('\n')) {
      const { at, device, deed } = parse(line, now());
      if (device === 'server') {
        await until(at);
        const [verb, minutes] = deed.split(' ');
        const nextMs = Number(minutes) * MINUTE_MS;
        if (verb === 'stood') stoodMs += nextMs;
        aheadMs = verb === 'stood' ? aheadMs - nextMs : nextMs;
        // The server checks its clock every minute, and at every request for a timer.
        await user.request('/api/timer');
        continue;
      }
      await live(at, device, deed.replace(AT_ONCE, ''), deed.endsWith(AT_ONCE));
    }
  }

  /**
   * Brings all devices online, stops what still runs, and returns the sessions that all of them then have.
   */
  async function finish() {
    // Lets the last deed reach the server before the next one.
    await time.pass(LOOK_MS);
    for (const device of devices.values()) {
      await device.setOnline(true);
      await takeUp(device);
      if (!device.isSignedIn) await act(device, 'return');
      await time.pass(2 * LOOK_MS);
      note(device, 'look');
    }
    const [inHand] = devices.values() as unknown as [Device];
    // A cycle that was begun while signed out may still wait on its own device for the next block.
    const hasOwnCycle = deeds.some(({ isSignedIn }) => !isSignedIn);
    const shown = (device: Device) => (hasOwnCycle && isWaiting(device) ? 'over' : screenOf(device).phase);
    for (const device of devices.values())
      expect(shown(device), `${device.name}\n${tale()}`).toBe(shown(inHand));
    for (let stops = 0; stops < 9 && screenOf(inHand).phase !== 'over'; stops++) {
      await act(inHand, 'stop');
      await time.pass(2 * LOOK_MS);
    }
    for (const { net } of devices.values()) net.tripMs = 0;
    // Waits for requests that are under way, and for sessions that a clock ahead has put into the server's
    // future.
    const aheads = [...devices.values()].map(({ clock }) => clock.aheadMs - MINUTE_MS);
    await time.pass(Math.max(TRIP_MS, ...aheads));
    for (const device of [...devices.values(), ...devices.values()]) await device.sync();
    const rows = await inHand.sessions();
    for (const device of devices.values()) {
      expect(await device.sessions(), `${device.name}\n${tale()}`).toEqual(rows);
      expect(await device.serverSessions(), `server\n${tale()}`).toEqual(rows);
    }
    return { rows, studied: studyText(rows) };
  }

  return {
    firstDay: FIRST_DAY,
    server,
    devices,
    log,
    deeds,
    surprises,
    tale,
    live,
    tapWidget,
    play,
    finish,
  };
}
