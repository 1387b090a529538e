import { firstFrame } from '@/core/firstFrame';
import { t, translate } from '@/core/i18n';
import { logger } from '@/core/logger';
import { clamp } from '@/core/numbers';
import { createQueue } from '@/core/queue';
import { DAY_MS, SECOND_MS } from '@/core/time';
import {
  type NotificationDevice,
  type NotificationRequest,
  notificationDevice,
} from '@/platform/notifications';
import { dayEndMs, dayKeyFor, shiftDay } from '@/utils/dayKeys';
import { QUOTE_MOODS } from '@/utils/quotes';
import { REMINDER_CATEGORY } from './notifications';

export interface ReminderSettings {
  readonly enabled: boolean;
  /** HH:MM, '' for the default. */
  readonly time: string;
  /** The weekdays to remind on, as a mask that begins with Sunday. */
  readonly days: string;
  /** The weekdays on which the user studies, as a mask like `days`. */
  readonly studyDays: string;
  readonly streak?: number;
  /** Whether today counts for the streak already. */
  readonly hasStudied?: boolean;
  /** The user is studying until then, so no reminder may show before. */
  readonly heldUntil?: number;
}

export interface ReminderText {
  readonly title: string;
  readonly body: string;
}

interface ReminderMoment {
  readonly hour: number;
  /** 0 = Sunday. */
  readonly weekday: number;
  readonly streak: number;
  readonly hasStudied?: boolean;
  /** Changes the texts from day to day. */
  readonly seed: number;
}

const DEFAULT_TIME = '20:00';
const WEEKDAYS = [0, 1, 2, 3, 4, 5, 6];
const TITLES_PER_PART = 4;
const STREAK_TEXTS = 3;
/** The only streak text that doesn't call the streak at risk. */
const SAFE_STREAK_TEXT = 3;
const GENERAL_TEXTS = 6;
const SAVER_ID = 'streak-saver';
const SAVER_HOUR = 19;
const SAVER_MIN_SECONDS = 60;

const COMEBACKS = [
  { days: 1, priority: 'high' },
  { days: 3, priority: 'default' },
  { days: 7, priority: 'default' },
  { days: 14, priority: 'default' },
] as const;

const weeklyId = (weekday: number) => `study-reminder-${weekday}`;
const LATER_WEEKS = 4;
/**
 * Ids for single reminders. A weekly reminder can't skip one week, or name the streak in that week alone, so
 * the next reminders for such a weekday are scheduled one by one. This concerns two weekdays at most, because
 * a streak that isn't kept up ends tomorrow.
 */
const LATER_IDS = Array.from({ length: 2 * LATER_WEEKS }, (_, nth) => `study-reminder-later-${nth}`);
const comebackId = (days: number) => `reengage-day${days}`;

function dayPart(hour: number): 'morning' | 'afternoon' | 'evening' | 'night' {
  if (hour >= 5 && hour < 12) return 'morning';
  if (hour >= 12 && hour < 17) return 'afternoon';
  return hour >= 17 && hour < 22 ? 'evening' : 'night';
}

function reminderBody(n: number, streak: number, hasStudied?: boolean): string {
  if (streak >= 2 && n % 3 === 0) {
    const text = hasStudied ? SAFE_STREAK_TEXT : ((n / 3) % STREAK_TEXTS) + 1;
    return translate(`notifications.reminder.streak${text}`, { count: streak });
  }
  if (n % 2 === 0) return translate(QUOTE_MOODS.start[n % QUOTE_MOODS.start.length] ?? '');
  return translate(`notifications.reminder.general${(n % GENERAL_TEXTS) + 1}`);
}

function reminderText({ hour, weekday, streak, hasStudied, seed }: ReminderMoment): ReminderText {
  const n = weekday + seed;
  return {
    title: translate(`notifications.reminder.${dayPart(hour)}${(n % TITLES_PER_PART) + 1}`),
    body: reminderBody(n, streak, hasStudied),
  };
}

/** What a reminder at that time would say. */
export function previewReminderContent(time = DEFAULT_TIME, streak = 0): ReminderText {
  const hour = Number.parseInt(time.slice(0, 2), 10);
  return reminderText({ hour: Number.isNaN(hour) ? 20 : hour, weekday: 0, streak, seed: 0 });
}

export const goalReachedContent = (hours: number): ReminderText => ({
  title: t('notifications.goalReachedTitle'),
  body: t('notifications.goalReachedBody', { count: hours }),
});

/** 1 on 1 January. */
function dayOfYear(now: Date): number {
  const start = new Date(now.getFullYear(), 0, 0).getTime();
  return Math.floor((now.getTime() - start) / DAY_MS);
}

function parseTime(time: string): { hour: number; minute: number } {
  const [hour, minute] = (time || DEFAULT_TIME).split(':').map((part) => Number.parseInt(part, 10) || 0);
  return { hour: clamp(hour ?? 0, 0, 23), minute: clamp(minute ?? 0, 0, 59) };
}

const allows = (mask: string, weekday: number) => (mask || '1111111')[weekday] === '1';

/** Schedules the notifications that bring the user back to studying. None of these calls rejects. */
export function createReminders(
  device: Pick<NotificationDevice, 'schedule' | 'cancelScheduled' | 'dismiss'>,
  now: () => number = Date.now,
  ready: Promise<void> = Promise.resolve(),
) {
  // One after another, so that the last of several overlapping calls decides.
  const queue = createQueue();
  void queue(() => ready);
  let latestSync = 0;

  const run = (failure: string, task: () => Promise<void>): Promise<void> =>
    queue(task).catch((error) => logger.error(failure, error));

  /** Cancels a reminder that isn't true any more, and removes it if it shows already. */
  async function takeBack(id: string): Promise<void> {
    await device.cancelScheduled(id);
    await device.dismiss(id);
  }

  async function cancelComebacks(): Promise<void> {
    for (const { days } of COMEBACKS) await takeBack(comebackId(days));
  }

  function weeklyReminders(settings: ReminderSettings): NotificationRequest[] {
    const { time, days, studyDays, streak = 0, hasStudied, heldUntil = 0 } = settings;
    const { hour, minute } = parseTime(time);
    const seed = dayOfYear(new Date(now()));
    const streakEnd = dayEndMs(shiftDay(dayKeyFor(now()), hasStudied ? 1 : 0));
    const laterIds = [...LATER_IDS];
    const planned: NotificationRequest[] = [];
    for (const weekday of WEEKDAYS) {
      if (!allows(days, weekday) || !allows(studyDays, weekday)) continue;
      const next = new Date(now());
      next.setHours(hour, minute, 0, 0);
      next.setDate(next.getDate() + ((weekday - next.getDay() + 7) % 7));
      if (next.getTime() <= now()) next.setDate(next.getDate() + 7);

      const id = weeklyId(weekday);
      const usual = {
        channel: 'study-reminders',
        ...reminderText({ hour, weekday, streak: 0, seed }),
        priority: 'high',
        sound: true,
        category: REMINDER_CATEGORY,
      } as const;
      const known = next.getTime() < streakEnd ? streak : 0;
      const first = { ...usual, ...reminderText({ hour, weekday, streak: known, hasStudied, seed }) };
      const isHeld = next.getTime() < heldUntil;
      if (!isHeld && first.body === usual.body) {
        planned.push({ ...usual, id, trigger: { weekday: weekday + 1, hour, minute } });
        continue;
      }
      const once = () => ({ afterSeconds: Math.ceil((next.getTime() - now()) / SECOND_MS) });
      if (!isHeld) planned.push({ ...first, id, trigger: once() });
      for (const laterId of laterIds.splice(0, LATER_WEEKS)) {
        next.setDate(next.getDate() + 7);
        planned.push({ ...usual, id: laterId, trigger: once() });
      }
    }
    return planned;
  }

  /**
   * Replaces the weekly reminders. Cancels old ones last, so that some remain even if the app is killed in
   * between.
   */
  function syncDailyStudyReminders(settings: ReminderSettings): Promise<void> {
    latestSync += 1;
    const sync = latestSync;
    return run('[NOTIFICATIONS] Sync daily study reminders failed:', async () => {
      if (sync !== latestSync) return;
      const planned = settings.enabled ? weeklyReminders(settings) : [];
      for (const reminder of planned) await device.schedule(reminder);
      const ids = planned.map(({ id }) => id);
      for (const id of [...WEEKDAYS.map(weeklyId), ...LATER_IDS]) {
        if (!ids.includes(id)) await device.cancelScheduled(id);
        if (settings.hasStudied) await device.dismiss(id);
      }
    });
  }

  const cancelStreakSaverReminder = (): Promise<void> =>
    run('[NOTIFICATIONS] Cancel streak saver failed:', () => takeBack(SAVER_ID));

  /** Schedules a reminder for this evening about a streak that would end today. */
  async function scheduleStreakSaverReminder(count: number): Promise<void> {
    if (count <= 0) return;
    await run('[NOTIFICATIONS] Schedule streak saver failed:', async () => {
      await device.cancelScheduled(SAVER_ID);
      const evening = new Date(now()).setHours(SAVER_HOUR, 0, 0, 0);
      const afterSeconds = Math.floor((evening - now()) / SECOND_MS);
      const isToday = dayKeyFor(evening) === dayKeyFor(now());
      if (!isToday || afterSeconds < SAVER_MIN_SECONDS) return;
      await device.schedule({
        id: SAVER_ID,
        channel: 'study-retention',
        title: t('notifications.streakSaverTitle', { count }),
        body: t('notifications.streakSaverBody'),
        priority: 'high',
        sound: true,
        trigger: { afterSeconds },
      });
    });
  }

  const cancelReEngagementReminders = (): Promise<void> =>
    run('[NOTIFICATIONS] Cancel re-engagement failed:', cancelComebacks);

  /**
   * Schedules a notification for each of the `COMEBACKS`, `days` days from now. They are cancelled when the
   * app is opened.
   */
  const scheduleReEngagementReminders = (): Promise<void> =>
    run('[NOTIFICATIONS] Schedule re-engagement failed:', async () => {
      await cancelComebacks();
      for (const { days, priority } of COMEBACKS) {
        await device.schedule({
          id: comebackId(days),
          channel: 'study-retention',
          title: t(`notifications.reengage.day${days}Title`),
          body: t(`notifications.reengage.day${days}Body`),
          priority,
          sound: true,
          trigger: { afterSeconds: (days * DAY_MS) / SECOND_MS },
        });
      }
    });

  return {
    syncDailyStudyReminders,
    scheduleStreakSaverReminder,
    cancelStreakSaverReminder,
    scheduleReEngagementReminders,
    cancelReEngagementReminders,
  };
}

export type ReminderService = ReturnType<typeof createReminders>;

export const reminders = createReminders(notificationDevice, Date.now, firstFrame);
