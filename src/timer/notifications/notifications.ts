/*
 * Builds the service through which the app sets up channels and buttons, shows its own
 * notifications and reacts to presses on them. The suppression flag, the open chat and the default
 * subject label live in one closure: setters change them, and the foreground filter and the texts
 * read them at the moment of use. The timer's notification and the permission come from their own
 * factories and are merged into the same object. Channels and categories are set up by separate
 * calls, not on creation, because their names depend on the language.
 */
import { track } from '@/core/analytics';
import { t } from '@/core/i18n';
import { logger } from '@/core/logger';
import { type WidgetBridge, widgetBridge } from '@/modules/marlevo-widget';
import {
  type NotificationDevice,
  type NotificationResponse,
  notificationDevice,
  type ShownNotification,
} from '@/platform/notifications';
import { type OngoingNotifications, ongoingNotifications } from '@/platform/ongoingNotification';
import { subjectLabel } from '@/utils/subjectLabel';
import { createNotificationPermission } from './notificationPermission';
import { createTimerNotification, TIMER_ID } from './timerNotification';

/**
 * Everything the service touches outside itself, passed in so that tests can replace the device,
 * the clock and the tracking.
 */
export interface NotificationParts {
  readonly device: NotificationDevice;
  readonly ongoing: OngoingNotifications;
  readonly bridge: Pick<WidgetBridge, 'showTimerNotification' | 'cancelNativeTimerNotification'>;
  readonly track: typeof track;
  readonly now: () => number;
}

/**
 * The reminders name this category in their requests, and `ensureNotificationCategories` registers
 * it with its button. Both sides need the same id for the button to appear.
 */
export const REMINDER_CATEGORY = 'study-reminder-actions';
const START_SESSION_ACTION = 'start-session';

/** Notifications that earlier versions scheduled for a run, by their ids. */
const RUN_NOTICES = ['break-reminder', 'goal-50', 'goal-100', 'countdown-done'];

/**
 * `name` is the last part of a translation key, not the text shown. The ids are also what the
 * requests name as their `channel`, so the two must change together.
 */
const CHANNELS = [
  { id: 'study-reminders', name: 'reminders', importance: 'high' },
  { id: 'study-breaks', name: 'breaks', importance: 'high' },
  { id: 'study-celebrations', name: 'celebrations', importance: 'default' },
  { id: 'study-retention', name: 'retention', importance: 'default' },
  { id: 'group_joins', name: 'groupJoins', importance: 'default' },
  { id: 'group_quiet', name: 'groupJoinsQuiet', importance: 'low', silent: true },
  { id: 'group_chat', name: 'groupChat', importance: 'high' },
  { id: 'group_chat_quiet', name: 'groupChatQuiet', importance: 'low', silent: true },
] as const;

/**
 * The channel of a focus sound's controls. The app names it, because the audio library would show its id as
 * the name.
 */
const SOUND_CHANNEL = { id: 'expo_audio_channel', importance: 'low', silent: true } as const;

/** The notifications that the app itself shows, except for reminders, and the permission for all of them. */
export function createNotifications(parts: NotificationParts) {
  const { device } = parts;
  let suppressed = false;
  let defaultLabel = '';
  let openChat: string | undefined;

  const label = (subject: string) => subjectLabel(subject, defaultLabel);
  // `label` reads `defaultLabel` on each call, so a default set after creation still reaches the
  // timer's titles.
  const timer = createTimerNotification({ ...parts, label });
  const isOpenChat = (data: ShownNotification['data']) =>
    openChat !== undefined && data.type === 'group_chat' && data.groupId === openChat;

  // Registered once. It reads the current state whenever it is asked, so the setters needn't
  // register it again. The open chat's messages are hidden even without a run. During a run only
  // `TIMER_ID` passes.
  device.setForegroundFilter(({ id, data }) => !isOpenChat(data) && !(suppressed && id !== TIMER_ID));

  async function ensureNotificationChannels(): Promise<void> {
    try {
      // `name` is taken out of the rest, so that the translated name replaces the key. One failure
      // ends the loop and is logged, and the returned promise still resolves.
      for (const { name, ...channel } of CHANNELS) {
        await device.setChannel({ ...channel, name: t(`notifications.channels.${name}`) });
      }
      await device.setChannel({ ...SOUND_CHANNEL, name: t('focus.sheet.title') });
    } catch (error) {
      logger.error('[NOTIFICATIONS] Ensure channels failed:', error);
    }
  }

  async function ensureNotificationCategories(): Promise<void> {
    try {
      const title = t('notifications.actions.startSession');
      await device.setCategory({ id: REMINDER_CATEGORY, actions: [{ id: START_SESSION_ACTION, title }] });
    } catch (error) {
      logger.error('[NOTIFICATIONS] Ensure categories failed:', error);
    }
  }

  async function cancelStudyReminders(): Promise<void> {
    try {
      // The ids are fixed, so these can be cancelled without knowing whether they were ever
      // scheduled.
      for (const id of RUN_NOTICES) await device.cancelScheduled(id);
    } catch (error) {
      logger.error('[NOTIFICATIONS] Cancel study reminders failed:', error);
    }
  }

  async function endSessionNotifications(): Promise<void> {
    // Both are started at once, because the next run may show its own notification a moment later.
    await Promise.all([timer.cancelTimerNotification(), cancelStudyReminders()]);
  }

  /** Rejects if the notification can't be scheduled. */
  const sendSessionCompletionNotification = (subjectName: string, time: string): Promise<void> =>
    device.schedule({
      channel: 'study-celebrations',
      title: t('notifications.sessionFinishedTitle'),
      body: t('notifications.sessionFinishedBody', { time, subject: label(subjectName) }),
      priority: 'default',
      sound: true,
      trigger: { afterSeconds: 1 },
    });

  /** Rejects if the notification can't be scheduled. */
  const sendStreakMilestoneNotification = (count: number): Promise<void> =>
    device.schedule({
      id: `streak-milestone-${count}`,
      channel: 'study-celebrations',
      title: t('notifications.streakMilestoneTitle'),
      body: t('notifications.streakMilestoneBody', { count }),
      priority: 'high',
      sound: true,
      trigger: { afterSeconds: 1 },
    });

  // Unlike the two senders above, it catches its own failure, so a caller needn't handle a
  // rejection. The fixed id means that every such notice goes by the same name.
  async function notifyAutoStopped(hours: number): Promise<void> {
    try {
      await device.schedule({
        id: 'auto-stopped',
        channel: 'study-celebrations',
        title: t('timer.autoStoppedTitle'),
        body: t('timer.autoStoppedBody', { hours }),
        priority: 'high',
      });
    } catch (error) {
      logger.error('[NOTIFICATIONS] Auto-stop notice failed:', error);
    }
  }

  /** Removes the open group's chat notifications that show already. `isOpenChat` holds back new ones. */
  async function dismissOpenChat(): Promise<void> {
    for (const { id, data } of await device.getShown()) {
      // `isOpenChat` reads the current `openChat` for each entry. If the user switches chats while
      // this waits, the remaining entries are compared with the new chat.
      if (isOpenChat(data)) await device.dismiss(id);
    }
  }

  function setOpenChat(groupId: string | undefined): void {
    // Must be set before the dismissal starts, because `isOpenChat` compares with it. `undefined`
    // means that no chat is open, and then nothing is dismissed. A failed dismissal is ignored, as
    // the filter works without it.
    openChat = groupId;
    if (groupId !== undefined) dismissOpenChat().catch(() => {});
  }

  function addGroupPushResponseListener(listener: (groupId: string, page: 'group' | 'chat') => void) {
    // Serves both the response that started the app, which may be missing, and later ones. Other
    // types return before the launch response is cleared, so it stays for whoever handles them.
    function handle(response: NotificationResponse | undefined): void {
      const { type, groupId } = response?.data ?? {};
      if (type !== 'group_join' && type !== 'group_chat') return;
      // Otherwise the next listener would take it for the response that started the app.
      device.clearLaunchResponse();
      // The payload is untyped here, so a group id that isn't a string is dropped. 'group_chat'
      // opens the 'chat' page and 'group_join' the 'group' page.
      if (typeof groupId === 'string') listener(groupId, type === 'group_chat' ? 'chat' : 'group');
    }
    // The listener may be called right here, before the caller has received the object with
    // `remove`.
    handle(device.getLaunchResponse());
    return { remove: device.onResponse(handle) };
  }

  const addStartSessionResponseListener = (listener: () => void) => ({
    remove: device.onResponse(({ action }) => {
      // Compares the pressed button's id, so opening a reminder in another way doesn't call the
      // listener.
      if (action === START_SESSION_ACTION) listener();
    }),
  });

  // The functions defined here use the closure and not `this`, so they can be passed on by
  // themselves, as `useNotificationWords` does in its promise chain.
  return {
    ...createNotificationPermission(parts),
    ...timer,
    ensureNotificationChannels,
    ensureNotificationCategories,
    endSessionNotifications,
    sendSessionCompletionNotification,
    sendStreakMilestoneNotification,
    notifyAutoStopped,
    /** While on, the open app shows no notification but the timer's. */
    setSessionNotificationsSuppressed(on: boolean) {
      suppressed = on;
    },
    setDefaultSubjectLabel(label: string | null | undefined) {
      defaultLabel = label ?? '';
    },
    setOpenChat,
    addGroupPushResponseListener,
    addStartSessionResponseListener,
  };
}

export type NotificationService = ReturnType<typeof createNotifications>;

/**
 * The app's shared instance. Creating it registers the foreground filter, so importing this module
 * already has that effect.
 */
export const notifications = createNotifications({
  device: notificationDevice,
  ongoing: ongoingNotifications,
  bridge: widgetBridge,
  track,
  now: Date.now,
});
