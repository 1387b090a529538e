/*
 * Imitates the system's scheduled notifications with a timer and a state in storage, so they
 * appear only while the page runs. `schedule` stores an entry with its due time and calls `run`,
 * which takes due entries out of the schedule, shows them and sets the timer for the next one.
 * Changes go through `read` and `write`, which fall back to memory when storage refuses. Channels
 * and categories are only stored, and have no effect on what is shown.
 */
import type {
  NotificationCategory,
  NotificationChannel,
  NotificationDevice,
  NotificationRequest,
  NotificationResponse,
  NotificationTrigger,
  PermissionAnswer,
  ShownNotification,
} from './notifications';
import { storage } from './storage';

interface Due extends NotificationRequest {
  readonly id: string;
  readonly at: number;
}

interface Shown extends ShownNotification {
  readonly title: string;
  readonly body: string;
  readonly at: number;
}

interface Stored {
  readonly channels: Readonly<Record<string, NotificationChannel>>;
  readonly categories: Readonly<Record<string, NotificationCategory>>;
  readonly scheduled: readonly Due[];
  /** The latest notifications, the oldest first. */
  readonly shown: readonly Shown[];
}

/** Stores the channels, categories and notifications, even if the browser may not show notifications. */
const KEY = 'local_notifications';
const MAX_SHOWN = 50;
/** A notification that is later than this, after the computer was asleep or the page closed, isn't shown. */
const LATE_MS = 120_000;
const NOTHING: Stored = { channels: {}, categories: {}, scheduled: [], shown: [] };

const responseListeners = new Set<(response: NotificationResponse) => void>();
/**
 * Lets `dismiss` close what this page has shown. After a reload it is empty, and `dismiss` only
 * removes the stored entry.
 */
const onScreen = new Map<string, Notification>();
let showsOverApp: (notification: ShownNotification) => boolean = () => true;
let timer: ReturnType<typeof setTimeout> | undefined;
let lastId = 0;

/**
 * The latest state, if the browser's storage was too full for it. It is lost when the page closes, unless a
 * later change can be stored with it.
 */
let unwritten: Stored | undefined;

const read = (): Stored => unwritten ?? { ...NOTHING, ...JSON.parse(storage.getSync(KEY) ?? '{}') };

function write(changes: Partial<Stored>): void {
  // Set before the attempt, so that after a failure `read` returns the merged state and the next
  // write tries to store all of it.
  unwritten = { ...read(), ...changes };
  try {
    storage.setSync(KEY, JSON.stringify(unwritten));
    unwritten = undefined;
  } catch {}
}

function dueAt(trigger: NotificationTrigger | undefined, now: number): number {
  if (!trigger) return now;
  if ('afterSeconds' in trigger) return now + trigger.afterSeconds * 1000;
  const next = new Date(now);
  next.setHours(trigger.hour, trigger.minute, 0, 0);
  // Adds 0 to 6 days. For a Sunday (1), counted from a Wednesday (`getDay()` 3), it adds (1 - 1 -
  // 3 + 7) % 7 = 4.
  next.setDate(next.getDate() + ((trigger.weekday - 1 - next.getDay() + 7) % 7));
  // If today is the day but the time has passed or is right now, the next one is a week away. So a
  // repeated entry can't be due again at once.
  if (next.getTime() <= now) next.setDate(next.getDate() + 7);
  return next.getTime();
}

const repeats = ({ trigger }: NotificationRequest) => trigger !== undefined && 'weekday' in trigger;

function respond(): void {
  window.focus();
  // Loops over a copy, so that a listener may add or remove listeners meanwhile.
  for (const listener of [...responseListeners]) listener({ action: 'default', data: {} });
}

function show({ id, title, body, sound }: Due, at: number): void {
  const inForeground = typeof document !== 'undefined' && document.visibilityState === 'visible';
  if (inForeground && !showsOverApp({ id, data: {} })) return;
  const others = read().shown.filter((shown) => shown.id !== id);
  // Recorded even without permission. An entry with the same id is replaced and moves to the end,
  // and beyond 50 the oldest are dropped.
  write({ shown: [...others, { id, data: {}, title, body, at }].slice(-MAX_SHOWN) });
  if (permission().status !== 'granted') return;
  try {
    const notification = new Notification(title, { body, tag: id, silent: !sound });
    notification.onclick = respond;
    onScreen.set(id, notification);
  } catch {
    // In some browsers, only service workers can show notifications.
  }
}

/** Shows the notifications that are due, and waits for the next one. */
function run(): void {
  // `schedule` calls this too, so a timer may still be waiting.
  clearTimeout(timer);
  const now = Date.now();
  const { scheduled } = read();
  const due = scheduled.filter(({ at }) => at <= now);
  if (due.length > 0) {
    // Counts from now, not from the missed time, so several missed weeks lead to one entry in the
    // future.
    const again = due.filter(repeats).map((entry) => ({ ...entry, at: dueAt(entry.trigger, now) }));
    // Stored before anything is shown, so that an error while showing can't make the next run show
    // the same entries again.
    write({ scheduled: [...scheduled.filter(({ at }) => at > now), ...again] });
    for (const entry of due) if (now - entry.at < LATE_MS) show(entry, now);
  }
  const next = Math.min(...read().scheduled.map(({ at }) => at));
  // With an empty schedule, `Math.min()` gives Infinity, and no timer is set.
  if (Number.isFinite(next)) timer = setTimeout(run, next - now);
}

function permission(): PermissionAnswer {
  const status = typeof Notification === 'undefined' ? 'denied' : Notification.permission;
  return { status, canAskAgain: status === 'default' };
}

// Delayed, so that the app can call `setForegroundFilter` first.
timer = setTimeout(run, 0);

export const notificationDevice: NotificationDevice = {
  setChannel: async (channel) => write({ channels: { ...read().channels, [channel.id]: channel } }),
  setCategory: async (category) => write({ categories: { ...read().categories, [category.id]: category } }),
  getPermission: async () => permission(),
  async requestPermission() {
    if (permission().canAskAgain) await Notification.requestPermission();
    return permission();
  },
  async schedule(request) {
    const now = Date.now();
    lastId += 1;
    // The counter keeps ids apart that are made in the same millisecond.
    const id = request.id ?? `${now}-${lastId}`;
    const others = read().scheduled.filter((entry) => entry.id !== id);
    write({ scheduled: [...others, { ...request, id, at: dueAt(request.trigger, now) }] });
    run();
  },
  async cancelScheduled(id) {
    const { scheduled } = read();
    const left = scheduled.filter((entry) => entry.id !== id);
    if (left.length < scheduled.length) write({ scheduled: left });
  },
  getShown: async () => read().shown,
  async dismiss(id) {
    onScreen.get(id)?.close();
    onScreen.delete(id);
    const { shown } = read();
    const left = shown.filter((entry) => entry.id !== id);
    if (left.length < shown.length) write({ shown: left });
  },
  setForegroundFilter(shows) {
    showsOverApp = shows;
  },
  onResponse(listener) {
    responseListeners.add(listener);
    return () => void responseListeners.delete(listener);
  },
  getLaunchResponse: () => undefined,
  clearLaunchResponse() {},
};
