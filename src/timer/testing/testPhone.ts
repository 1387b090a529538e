import { expect, vi } from 'vitest';
import { createSignal } from '@/core/signal';
import { createWidgetBridge } from '@/modules/marlevo-widget';
import { createStandIn } from '@/modules/marlevo-widget/standIn/module';
import { createPlainModule, type PlainModuleParts } from '@/modules/marlevo-widget/testing/plainModule';
import { testOutlets } from '@/modules/marlevo-widget/testing/testOutlets';
import type { NotificationRequest, NotificationTrigger } from '@/platform/notifications';
import { getSharedDuration, getStreak, getSubjectTombstones, getTotalDurationByDate } from '@/store/queries';
import { resetAllData } from '@/store/resets';
import { getSettings, updateSettings } from '@/store/settings';
import { addSubject, deleteSubject, renameSubject, reorderSubjects } from '@/store/subjects';
import { testDatabase } from '@/store/testing/testDatabase';
import { isEndSaved, isRunSaved, saveTimerSession, splitOverrunSessionsOnce } from '@/store/timerSessions';
import type { TimerServices } from '../engine/services';
import { createStudyTimer } from '../engine/studyTimer';
import type { LinkServices } from '../link/services';
import { createTimerLink } from '../link/timerLink';
import { createReminders } from '../notifications/reminders';
import type { StudyTimerState } from '../state';

const TIMERS = ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] as const;

/** Creates a service whose functions only pass their name to `ask`. */
const asking = <Service>(ask: (name: string) => Promise<void>) =>
  new Proxy({} as Record<string, () => Promise<void>>, {
    get: (_, name: string) => () => ask(name),
  }) as Service;

/** When a notification with that trigger shows next. */
function nextAt(trigger: NotificationTrigger | undefined): number {
  if (!trigger || 'afterSeconds' in trigger) return Date.now() + 1000 * (trigger?.afterSeconds ?? 0);
  const next = new Date();
  next.setHours(trigger.hour, trigger.minute, 0, 0);
  while (next.getDay() !== trigger.weekday - 1 || next.getTime() <= Date.now())
    next.setDate(next.getDate() + 1);
  return next.getTime();
}

/** How the native module's work is done on the phone. Only 'module' has widgets to tap. */
export type ModuleKind = 'module' | 'stand-in' | 'none';

interface PhoneOptions {
  readonly kind?: ModuleKind;
  /**
   * Whether no other phone or server runs in the test. Then a kill clears all timers, and the stand-in, too,
   * keeps running while the app is closed.
   */
  readonly isAlone?: boolean;
  readonly deviceId?: string;
  readonly tellServer?: PlainModuleParts['tellServer'];
}

/**
 * A phone with the app on it. The real database and the widget state survive when the app is killed, and time
 * passes only when a test says so.
 */
export async function createPhone({
  kind = 'module',
  isAlone = true,
  deviceId = 'test',
  tellServer,
}: PhoneOptions = {}) {
  vi.useFakeTimers({
    now: new Date(2026, 2, 3, 12),
    toFake: ['Date', 'performance', ...(isAlone ? TIMERS : [])],
  });
  const db = await testDatabase();
  const disk = new Map<string, string>();
  const notes: string[] = [];
  /** The notifications that the phone will show, by their ids, and when it shows them next. */
  const planned = new Map<string, NotificationRequest & { at: number }>();
  // Whether the timer's notification shows, and whether the screen is kept on.
  const held = new Set<'notice' | 'screen'>();
  const trouble = {
    /** Whether the settings can't be read, and whether settings and sessions can't be written. */
    reading: false,
    writing: false,
    /** The run's keys can be neither read nor written. */
    keys: false,
    keysWriting: false,
    journalReading: false,
    journalWriting: false,
    moduleWriting: false,
    /** How many of the next calls fail, by the native function's name. */
    calls: new Map<string | symbol, number>(),
    refusals: 0,
  };
  const refuse = (fails: boolean) => {
    trouble.refusals += Number(fails);
    if (fails) throw new Error('trouble');
  };
  const clock = { aheadMs: 0, sleptMs: 0 };
  const now = () => Date.now() + clock.aheadMs;
  let kill = () => {};
  let killModule = () => {};
  let widget: ReturnType<typeof createPlainModule>['widget'] | undefined;

  function note(name: string): void {
    notes.push(name);
    if (name === 'startTimerNotification' || name === 'pauseTimerNotification') held.add('notice');
    const endsAll = name === 'endSessionNotifications';
    if (endsAll || name === 'cancelTimerNotification') held.delete('notice');
    if (name === 'activate') held.add('screen');
    if (name === 'deactivate') held.delete('screen');
  }

  /** Gives a killed process its own copy of the disk, so that nobody else reads what it still writes. */
  function diskOf(isAlive: () => boolean) {
    let copy: typeof disk | undefined;
    return () => {
      if (!isAlive()) copy ??= new Map(disk);
      return copy ?? disk;
    };
  }

  function createModule(isAlive: () => boolean) {
    const ownDisk = diskOf(isAlive);
    const write = (key: string, value: string) => {
      refuse(trouble.moduleWriting);
      ownDisk().set(key, value);
    };
    if (kind === 'module') {
      const disk = {
        get: () => ownDisk().get('native_module'),
        set: (text: string) => write('native_module', text),
      };
      const plain = createPlainModule({ disk, now, tellServer });
      widget = plain.widget;
      return plain.module;
    }
    return createStandIn({
      storage: { getSync: (key) => ownDisk().get(key) ?? null, setSync: write },
      clock: {
        now,
        after(ms, task) {
          const timer = setTimeout(() => isAlive() && task(), ms);
          return () => clearTimeout(timer);
        },
      },
      outlets: testOutlets().outlets,
    }).module;
  }

  const startModule = (isAlive: () => boolean) =>
    new Proxy(createModule(isAlive), {
      get(module, name) {
        const left = trouble.calls.get(name) ?? 0;
        if (left === 0) return Reflect.get(module, name);
        trouble.calls.set(name, left - 1);
        return () => refuse(true);
      },
    });

  function createServices(
    isAlive: () => boolean,
    appState: TimerServices['appState'],
    openSocket: LinkServices['openSocket'],
  ): TimerServices {
    /**
     * Does the work a moment later. If the app is killed first, the work isn't done. If it is killed during
     * the work, it never gets the result.
     */
    async function outcome<Value>(work: () => Value | Promise<Value>, fails = false): Promise<Value> {
      const never = new Promise<never>(() => {});
      for (let turn = 0; turn < 5; turn++) await undefined;
      if (!isAlive()) return never;
      refuse(fails);
      const value = await work();
      return isAlive() ? value : never;
    }
    const ownDisk = diskOf(isAlive);
    const service = <Service>() => asking<Service>((name) => outcome(() => note(name)));
    const write = (work: () => void) => outcome(work, trouble.keys || trouble.keysWriting);
    const setAll = (pairs: [string, string][]) => {
      for (const [key, value] of pairs) disk.set(key, value);
    };
    const removeAll = (keys: string[]) => {
      for (const key of keys) disk.delete(key);
    };
    const device: Omit<TimerServices, 'link'> = {
      now,
      steady: () => performance.now() - clock.sleptMs,
      values: {
        getItem: (key) => outcome(() => disk.get(key) ?? null),
        setItem: (key, value) => write(() => setAll([[key, value]])),
        removeItem: (key) => write(() => removeAll([key])),
        multiGet: (keys) => outcome(() => keys.map((key) => [key, disk.get(key) ?? null]), trouble.keys),
        multiSet: (pairs) => write(() => setAll(pairs)),
        multiRemove: (keys) => write(() => removeAll(keys)),
        getItemSync(key) {
          refuse(trouble.journalReading);
          return ownDisk().get(key) ?? null;
        },
        setItemSync(key, value) {
          refuse(trouble.journalWriting);
          ownDisk().set(key, value);
        },
      },
      store: {
        getSettings: () => outcome(() => getSettings(db), trouble.reading),
        updateSettings: (patch) => outcome(() => updateSettings(patch, db), trouble.writing),
        resetAllData: () => outcome(() => resetAllData(db), trouble.writing),
        addSubject: (name, color) => outcome(() => addSubject(name, color, db)),
        deleteSubject: (name) => outcome(() => deleteSubject(name, db)),
        renameSubject: (from, to, color) => outcome(() => renameSubject(from, to, color, db)),
        reorderSubjects: (names) => outcome(() => reorderSubjects(names, db)),
        getSubjectTombstones: () => outcome(() => getSubjectTombstones(db)),
        saveTimerSession: (subject, start, end, seconds, options) =>
          outcome(() => saveTimerSession(subject, start, end, seconds, options, db), trouble.writing),
        isRunSaved: (start) => outcome(() => isRunSaved(start, db)),
        isEndSaved: (end) => outcome(() => isEndSaved(end, db)),
        splitOverrunSessionsOnce: () => outcome(() => splitOverrunSessionsOnce(db)),
        getTotalDurationByDate: (day) => outcome(() => getTotalDurationByDate(day, db)),
        getSharedDuration: (day, since) => outcome(() => getSharedDuration(day, since, db)),
        getStreak: (openDays) => outcome(() => getStreak(openDays, db)),
      },
      native: createWidgetBridge(kind === 'none' ? undefined : startModule(isAlive)),
      notifications: service(),
      reminders: createReminders(
        {
          schedule: (request) =>
            outcome(() => void planned.set(request.id ?? '', { ...request, at: nextAt(request.trigger) })),
          cancelScheduled: (id) => outcome(() => void planned.delete(id)),
          async dismiss() {},
        },
        now,
      ),
      keepAwake: service(),
      appState,
      locale: () => ({ tags: ['en'], timeZone: new Intl.DateTimeFormat().resolvedOptions().timeZone }),
      track: () => {},
    };
    return {
      ...device,
      link: createTimerLink({ ...device, baseUrl: 'http://test', deviceId, openSocket }),
    };
  }

  /** Lets everything happen that is due by now. */
  const settle = () => vi.advanceTimersByTimeAsync(0);

  return {
    db,
    disk,
    notes,
    planned,
    held,
    trouble,
    /** How far the phone's clock is ahead of the true time, and how long its steady clock stood still. */
    clock,
    settle,
    /** What the user does on a home-screen widget. */
    widget: () => widget,

    /** Starts the app. If it is running, it is killed first. */
    async launch(openSocket: LinkServices['openSocket'] = () => expect.fail('There is no server')) {
      kill();
      killModule();
      let isAlive = true;
      const shown = createSignal<'active' | 'background'>();
      let visibility: 'active' | 'background' = 'active';
      const appState: TimerServices['appState'] = {
        current: () => visibility,
        subscribe: shown.subscribe,
      };
      const services = createServices(() => isAlive, appState, openSocket);
      const timer = createStudyTimer(services);
      kill = () => {
        isAlive = false;
        visibility = 'background';
        held.delete('screen');
        if (!isAlone) return;
        const now = Date.now();
        vi.clearAllTimers();
        // `clearAllTimers` has set the clock back to its beginning.
        vi.setSystemTime(now);
      };
      timer.start();
      await settle();
      return {
        state: (): StudyTimerState => timer.snapshots.getState(),
        subscribe: timer.snapshots.subscribe,
        snapshots: timer.snapshots,
        appState,
        link: services.link,
        async show(next: 'active' | 'background') {
          visibility = next;
          shown.emit(next);
          await settle();
        },
      };
    },

    /** Closes the app. The native side keeps working. */
    kill() {
      kill();
      kill = () => {};
      killModule();
      let isAlive = true;
      killModule = () => {
        isAlive = false;
      };
      // With other phones in the test, the stand-in isn't started: its timers would outlive it.
      if (kind === 'module' || (kind === 'stand-in' && isAlone)) startModule(() => isAlive);
    },

    /** Lets time pass while the app keeps working. */
    pass: (ms: number) => vi.advanceTimersByTimeAsync(ms),

    /** Lets time pass while nothing works, as on a phone in deep sleep. */
    async sleep(ms: number) {
      vi.setSystemTime(Date.now() + ms);
      await settle();
    },

    /** The stored seconds of each study day. */
    async studiedByDay(): Promise<Map<string, number>> {
      const rows = await db.all<{ date: string; total: number }>(
        'SELECT date, SUM(duration) AS total FROM sessions GROUP BY date',
      );
      return new Map(rows.map(({ date, total }) => [date, total]));
    },

    /** The stored study time of all sessions, in seconds. */
    async studied(): Promise<number> {
      const row = await db.first<{ total: number | null }>('SELECT SUM(duration) AS total FROM sessions');
      return row?.total ?? 0;
    },
  };
}
