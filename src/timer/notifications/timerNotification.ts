/*
 * Keeps one notification in step with a run. Start, pause and cancel go through one queue, and
 * each logs its failure instead of rejecting. Start and pause offer the state to the native bridge
 * first and build the app's own form only if it returns false; cancel clears both. Labels and
 * clock values are worked out before queueing, so waiting doesn't shift them.
 */
import { t } from '@/core/i18n';
import { logger } from '@/core/logger';
import { createQueue } from '@/core/queue';
import type { WidgetBridge } from '@/modules/marlevo-widget';
import type { OngoingNotification, OngoingNotifications } from '@/platform/ongoingNotification';
import { formatDuration } from '@/utils/format';

interface Parts {
  readonly ongoing: OngoingNotifications;
  readonly bridge: Pick<WidgetBridge, 'showTimerNotification' | 'cancelNativeTimerNotification'>;
  readonly now: () => number;
  /** Returns a stored subject's name as the user sees it. */
  readonly label: (subject: string) => string;
}

/**
 * Shared by the running and the paused form, so one cancel covers both. The foreground filter in
 * `notifications.ts` also lets this id through during a run.
 */
export const TIMER_ID = 'study-timer';
const TIMER_CHANNEL = 'study-timer-channel-v4';
const OLD_TIMER_CHANNELS = ['study-timer-channel-v3', 'study-timer-channel-v2', 'study-timer-channel'];

/**
 * Shows a run's ongoing notification: the native module's or, if the module can't show one, the app's own.
 */
export function createTimerNotification({ ongoing, bridge, now, label }: Parts) {
  // One call after another, so that the last one decides, however long an earlier one takes.
  const timerQueue = createQueue();
  let oldChannelsGone = false;

  async function deleteOldChannels(): Promise<void> {
    if (oldChannelsGone) return;
    // Set before the deletions, and each failure is swallowed, so the clean-up is tried once per
    // service and can't keep the notification from showing.
    oldChannelsGone = true;
    for (const id of OLD_TIMER_CHANNELS) await ongoing.deleteChannel(id).catch(() => {});
  }

  const showOwnForm = (notice: Pick<OngoingNotification, 'title' | 'body' | 'clock'>) =>
    ongoing.show({
      id: TIMER_ID,
      channel: { id: TIMER_CHANNEL, name: t('notifications.channels.studyTimer') },
      ...notice,
    });

  /**
   * Shows the ongoing notification with a clock that counts by itself. A stopwatch's clock ends at `capMs`.
   */
  async function startTimerNotification(
    subjectName: string,
    elapsedMs: number,
    targetMs: number,
    capMs: number,
  ): Promise<void> {
    const subject = label(subjectName);
    // The moment at which an uninterrupted run would have begun. A negative `elapsedMs` counts as
    // 0 here.
    const startEpochMs = now() - Math.max(0, elapsedMs);
    // A target of 0 means a stopwatch, so the cap takes its place. A run already past its end gets
    // `now()`, not a time in the past.
    const until = now() + Math.max(0, (targetMs || capMs) - elapsedMs);
    await timerQueue(async () => {
      await deleteOldChannels();
      if (bridge.showTimerNotification({ subject, startEpochMs, elapsedMs, targetMs, paused: false })) return;
      if (targetMs > 0) {
        await showOwnForm({
          title: t('notifications.timer.countdownTitle', { subject }),
          body: t('notifications.timer.countdownBody'),
          clock: { direction: 'down', at: until, until },
        });
      } else {
        await showOwnForm({
          title: t('notifications.timer.runningTitle', { subject }),
          body: t('notifications.timer.runningBody'),
          clock: { direction: 'up', at: startEpochMs, until },
        });
      }
    }).catch((error) => logger.error('[NOTIFY-KIT] Start notification failed:', error));
  }

  async function pauseTimerNotification(subjectName: string, elapsedMs: number, targetMs = 0): Promise<void> {
    const subject = label(subjectName);
    await timerQueue(async () => {
      // A paused run has no meaningful start, so the epoch is 0 and `elapsedMs` carries the state.
      if (bridge.showTimerNotification({ subject, startEpochMs: 0, elapsedMs, targetMs, paused: true }))
        return;
      // No clock is passed, so the text stands still. With 180,000 of 600,000 ms elapsed it shows
      // 00:07:00 as remaining; without a target it shows the elapsed time.
      const time = formatDuration(targetMs > 0 ? Math.max(0, targetMs - elapsedMs) : elapsedMs).display;
      await showOwnForm({
        title: t('notifications.timer.pausedTitle', { subject }),
        body: t(targetMs > 0 ? 'notifications.timer.pausedRemaining' : 'notifications.timer.pausedElapsed', {
          time,
        }),
      });
    }).catch((error) => logger.error('[NOTIFY-KIT] Pause notification failed:', error));
  }

  const cancelTimerNotification = (): Promise<void> =>
    timerQueue(async () => {
      // Either form may be the one on show, so both are cancelled.
      bridge.cancelNativeTimerNotification();
      await ongoing.cancel(TIMER_ID);
    }).catch((error) => logger.error('[NOTIFY-KIT] Cancel failed:', error));

  return { startTimerNotification, pauseTimerNotification, cancelTimerNotification };
}
