/*
 * Shows the study timer's ongoing notification, sends one-off notices, asks for the permission to
 * notify and passes on taps on notifications. The service is a set of closures that share a few
 * variables, so a setter takes effect in the foreground filter and in the texts from the next
 * notification on. Timer calls run through one queue, and each offers its content to the native
 * bridge first and draws the app's own form only when the bridge turns it down. Most failures are
 * logged or turned into an answer, but the session and streak notices pass theirs on to the
 * caller.
 */
import { AnalyticsEvents, track as sendEvent } from '@/core/analytics';
import { t } from '@/core/i18n';
import { logger } from '@/core/logger';
import { type WidgetBridge, widgetBridge } from '@/modules/marlevo-widget';
import {
  type NotificationDevice,
  type NotificationResponse,
  notificationDevice,
  type PermissionAnswer,
  type ShownNotification,
} from '@/platform/notifications';
import {
  type OngoingNotification,
  type OngoingNotifications,
  ongoingNotifications,
} from '@/platform/ongoingNotification';
import { formatDuration } from '@/utils/format';
import { createQueue } from '@/utils/queue';
import { subjectLabel } from '@/utils/subjectLabel';

/** Whether notifications may show, and if not, whether the system may still ask for it. */
export type NotificationPermission = 'granted' | 'askable' | 'blocked';

/**
 * Goes into the analytics event alone; it doesn't change how the permission is asked for.
 */
export type PermissionSource = 'timer_start' | 'settings_reminders' | 'settings_banner' | 'onboarding';

export interface NotificationParts {
  readonly device: NotificationDevice;
  readonly ongoing: OngoingNotifications;
  readonly bridge: Pick<WidgetBridge, 'showTimerNotification' | 'cancelNativeTimerNotification'>;
  readonly track: typeof sendEvent;
  readonly now: () => number;
}

export const REMINDER_CATEGORY = 'study-reminder-actions';
export const START_SESSION_ACTION = 'start-session';

/**
 * The running and the paused form share this id, so one cancel covers both. The foreground filter
 * also knows the timer by it.
 */
const TIMER_ID = 'study-timer';
const TIMER_CHANNEL = 'study-timer-channel-v4';
/**
 * Android lets the user, not the app, change a channel's importance once it exists, so different
 * settings need a new id. The ids replaced that way belong in this list, to be deleted.
 */
const OLD_TIMER_CHANNELS = ['study-timer-channel-v3', 'study-timer-channel-v2', 'study-timer-channel'];

/**
 * Here `name` is the last part of a translation key, not the text shown. The ids must match the
 * `channel` that a notice is scheduled with. The timer's channel is missing because `showOwnForm`
 * hands it over with each call.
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

// The system answers a request faster than this when it shows no dialog.
const DIALOG_MIN_MS = 800;

/**
 * A status other than granted is split by `canAskAgain`: denied with true gives 'askable', denied
 * with false gives 'blocked'.
 */
export const permissionFromResponse = ({ status, canAskAgain }: PermissionAnswer): NotificationPermission => {
  if (status === 'granted') return 'granted';
  return canAskAgain ? 'askable' : 'blocked';
};

/** Every notification that the app shows by itself, and the permission for them. */
export function createNotifications({ device, ongoing, bridge, track, now }: NotificationParts) {
  // Only the last call counts, however long an earlier one takes.
  const timerQueue = createQueue();
  // Only ever turns true. From then on the permission is answered from here without asking the
  // device.
  let granted = false;
  // Limits `primeNotifications` to one 'blocked' report for the life of the service, however often
  // it is called.
  let blockedReported = false;
  let suppressed = false;
  let defaultLabel = '';
  let openChat: string | undefined;

  // Reads the default label at call time, so a label set later holds for the next notification.
  const label = (subject: string) => subjectLabel(subject, defaultLabel);
  // Without the check for undefined, a chat notification that lacks a group id would match while
  // no chat is open.
  const isOpenChat = (data: ShownNotification['data']) =>
    openChat !== undefined && data.type === 'group_chat' && data.groupId === openChat;

  // Installed once, but reads the current values for each notification. The open chat's messages
  // are held back even when suppression is off; the timer's id is exempt from suppression only.
  device.setForegroundFilter(({ id, data }) => !isOpenChat(data) && !(suppressed && id !== TIMER_ID));

  const reportPermission = (outcome: 'granted' | 'denied' | 'blocked', source: PermissionSource) =>
    track(AnalyticsEvents.notificationPermissionAsked, { outcome, source });

  // Answers to reads and to requests both pass through here, so either can set `granted`.
  function noted(answer: PermissionAnswer): NotificationPermission {
    const permission = permissionFromResponse(answer);
    if (permission === 'granted') granted = true;
    return permission;
  }

  async function getNotificationPermission(): Promise<NotificationPermission> {
    if (granted) return 'granted';
    try {
      return noted(await device.getPermission());
    } catch {
      // A failed read counts as blocked, so `primeNotifications` makes no request after it.
      return 'blocked';
    }
  }

  /** Asks the user only when the system would really show its request. */
  async function primeNotifications(source: PermissionSource): Promise<NotificationPermission> {
    const permission = await getNotificationPermission();
    if (permission === 'blocked' && !blockedReported) {
      blockedReported = true;
      reportPermission('blocked', source);
    }
    if (permission !== 'askable') return permission;
    try {
      const answer = noted(await device.requestPermission());
      // A refusal is reported as 'denied' even when the system won't ask again; the returned value
      // keeps that difference.
      reportPermission(answer === 'granted' ? 'granted' : 'denied', source);
      return answer;
    } catch {
      return 'blocked';
    }
  }

  /** Asks in any case. Without a dialog only the system's settings can help. */
  async function requestNotificationPermissionFromUser(
    source: PermissionSource,
  ): Promise<{ state: NotificationPermission; dialogShown: boolean }> {
    if ((await getNotificationPermission()) === 'granted') return { state: 'granted', dialogShown: false };
    try {
      const askedAt = now();
      const answer = await device.requestPermission();
      const took = now() - askedAt;
      // An answer after 120 ms counts as no dialog, one after 2500 ms as a dialog. Exactly 800 ms
      // still counts as none.
      const dialogShown = took > DIALOG_MIN_MS;
      logger.debug(
        `[NOTIF] permission request: ${answer.status} canAskAgain=${answer.canAskAgain} ${took}ms dialogShown=${dialogShown}`,
      );
      const permission = noted(answer);
      const refusal = dialogShown ? 'denied' : 'blocked';
      reportPermission(permission === 'granted' ? 'granted' : refusal, source);
      // Without a dialog, a refusal becomes 'blocked' whatever `canAskAgain` says. Denied with
      // `canAskAgain` true gives 'blocked' after 120 ms, but 'askable' after 2500 ms.
      return { state: permission === 'granted' || dialogShown ? permission : 'blocked', dialogShown };
    } catch (error) {
      logger.debug('[NOTIF] permission request failed:', error);
      return { state: 'blocked', dialogShown: false };
    }
  }

  async function ensureNotificationChannels(): Promise<void> {
    try {
      for (const { name, ...channel } of CHANNELS) {
        await device.setChannel({ ...channel, name: t(`notifications.channels.${name}`) });
      }
    } catch (error) {
      logger.error('[NOTIFICATIONS] Ensure channels failed:', error);
    }
  }

  async function ensureNotificationCategories(): Promise<void> {
    try {
      const title = t('notifications.actions.startSession');
      // `addStartSessionResponseListener` compares against this same action id, so the button and
      // the listener must keep sharing the constant.
      await device.setCategory({ id: REMINDER_CATEGORY, actions: [{ id: START_SESSION_ACTION, title }] });
    } catch (error) {
      logger.error('[NOTIFICATIONS] Ensure categories failed:', error);
    }
  }

  let oldChannelsGone = false;

  async function deleteOldChannels(): Promise<void> {
    if (oldChannelsGone) return;
    // Set before the first await, so the deletion is tried once per service. A channel that fails
    // to go is skipped and not tried again.
    oldChannelsGone = true;
    for (const id of OLD_TIMER_CHANNELS) await ongoing.deleteChannel(id).catch(() => {});
  }

  // A notice without `clock`, as in the paused form, shows fixed text only.
  const showOwnForm = (notice: Pick<OngoingNotification, 'title' | 'body' | 'clock'>) =>
    ongoing.show({
      id: TIMER_ID,
      channel: { id: TIMER_CHANNEL, name: t('notifications.channels.studyTimer') },
      ...notice,
    });

  /** Shows the ongoing notification with a clock that counts by itself. */
  async function startTimerNotification(subjectName: string, elapsedMs: number, targetMs = 0): Promise<void> {
    const subject = label(subjectName);
    // Both times are taken before the queue, so waiting there doesn't shift them. At now =
    // 1,000,000 with 90,000 ms elapsed, the start is 910,000; with a target of 1,500,000 the end
    // is 2,410,000. A target already passed ends now.
    const startEpochMs = now() - Math.max(0, elapsedMs);
    const endMs = now() + Math.max(0, targetMs - elapsedMs);
    await timerQueue(async () => {
      await deleteOldChannels();
      // True means that the native side shows the notification, and a second one from here would
      // double it.
      if (bridge.showTimerNotification({ subject, startEpochMs, elapsedMs, targetMs, paused: false })) return;
      if (targetMs > 0) {
        await showOwnForm({
          title: t('notifications.timer.countdownTitle', { subject }),
          body: t('notifications.timer.countdownBody'),
          clock: { direction: 'down', at: endMs },
        });
      } else {
        await showOwnForm({
          title: t('notifications.timer.runningTitle', { subject }),
          body: t('notifications.timer.runningBody'),
          clock: { direction: 'up', at: startEpochMs },
        });
      }
    }).catch((error) => logger.error('[NOTIFY-KIT] Start notification failed:', error));
  }

  async function pauseTimerNotification(subjectName: string, elapsedMs: number, targetMs = 0): Promise<void> {
    const subject = label(subjectName);
    await timerQueue(async () => {
      if (bridge.showTimerNotification({ subject, startEpochMs: 0, elapsedMs, targetMs, paused: true }))
        return;
      // No clock runs during a pause, so the time is written into the text. A countdown of
      // 1,500,000 ms paused at 600,000 shows the remaining 900,000, and never less than zero; a
      // run without a target shows what has elapsed.
      const time = formatDuration(targetMs > 0 ? Math.max(0, targetMs - elapsedMs) : elapsedMs).display;
      await showOwnForm({
        title: t('notifications.timer.pausedTitle', { subject }),
        body: t(targetMs > 0 ? 'notifications.timer.pausedRemaining' : 'notifications.timer.pausedElapsed', {
          time,
        }),
      });
    }).catch((error) => logger.error('[NOTIFY-KIT] Pause notification failed:', error));
  }

  // Uses the same queue as start and pause, so their order is kept. Either form may be on screen
  // and nothing records which, so both are cancelled.
  const cancelTimerNotification = (): Promise<void> =>
    timerQueue(async () => {
      bridge.cancelNativeTimerNotification();
      await ongoing.cancel(TIMER_ID);
    }).catch((error) => logger.error('[NOTIFY-KIT] Cancel failed:', error));

  async function cancelStudyReminders(): Promise<void> {
    try {
      // These reminders are found by fixed id, so whatever schedules them must use the same ones.
      for (const id of ['break-reminder', 'goal-50', 'goal-100']) await device.cancelScheduled(id);
    } catch (error) {
      logger.error('[NOTIFICATIONS] Cancel study reminders failed:', error);
    }
  }

  const cancelCountdownDoneNotification = (): Promise<void> =>
    device.cancelScheduled('countdown-done').catch(() => {});

  // Each step handles its own failure, so the later ones still run when an earlier one fails.
  async function endSessionNotifications(): Promise<void> {
    await cancelTimerNotification();
    await cancelStudyReminders();
    await cancelCountdownDoneNotification();
  }

  /** Fails when the notice can't be scheduled. */
  const sendSessionCompletionNotification = (subjectName: string, time: string): Promise<void> =>
    device.schedule({
      channel: 'study-celebrations',
      title: t('notifications.sessionFinishedTitle'),
      body: t('notifications.sessionFinishedBody', { time, subject: label(subjectName) }),
      priority: 'default',
      sound: true,
      trigger: { afterSeconds: 1 },
    });

  /** Fails when the notice can't be scheduled. */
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

  // Unlike the two senders above, it logs a failure instead of passing it on.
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

  /** Chat notifications of the open group stay away, and those already shown go. */
  async function dismissOpenChat(): Promise<void> {
    for (const { id, data } of await device.getShown()) {
      if (isOpenChat(data)) await device.dismiss(id);
    }
  }

  function setOpenChat(groupId: string | undefined): void {
    // Must be set before the dismissal starts, because `isOpenChat` reads it. Undefined means that
    // no chat is open, and then nothing is dismissed.
    openChat = groupId;
    if (groupId !== undefined) dismissOpenChat().catch(() => {});
  }

  function addGroupPushResponseListener(listener: (groupId: string, page: 'group' | 'chat') => void) {
    function handle(response: NotificationResponse | undefined): void {
      const { type, groupId } = response?.data ?? {};
      if (type !== 'group_join' && type !== 'group_chat') return;
      // Else the next listener would take it for the response that started the app.
      device.clearLaunchResponse();
      // A response without a text group id is used up all the same, but doesn't reach the
      // listener.
      if (typeof groupId === 'string') listener(groupId, type === 'group_chat' ? 'chat' : 'group');
    }
    // The response that launched the app is handled during this call, so the listener can run
    // before the caller holds the returned `remove`.
    handle(device.getLaunchResponse());
    return { remove: device.onResponse(handle) };
  }

  const addStartSessionResponseListener = (listener: () => void) => ({
    remove: device.onResponse(({ action }) => {
      // Only a press on the action button counts, and only one that comes after registration; the
      // launch response isn't looked at.
      if (action === START_SESSION_ACTION) listener();
    }),
  });

  return {
    ensureNotificationChannels,
    ensureNotificationCategories,
    getNotificationPermission,
    primeNotifications,
    requestNotificationPermissionFromUser,
    startTimerNotification,
    pauseTimerNotification,
    cancelTimerNotification,
    endSessionNotifications,
    cancelStudyReminders,
    cancelCountdownDoneNotification,
    sendSessionCompletionNotification,
    sendStreakMilestoneNotification,
    notifyAutoStopped,
    /** While on, only the timer's notification shows over the app. */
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
 * Built on import with the real platform parts, which also installs the foreground filter. Code
 * that shares this instance shares its remembered permission, open chat and timer queue.
 */
export const notifications = createNotifications({
  device: notificationDevice,
  ongoing: ongoingNotifications,
  bridge: widgetBridge,
  track: sendEvent,
  now: Date.now,
});
