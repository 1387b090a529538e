/*
 * Turns the user's pomodoro actions into commands for the native engine and matching messages for
 * the server. An action first checks that it fits the present phase, then commands the engine,
 * then tells the server. Starting and skipping end with a full native sync, while ending, pausing
 * or resuming a break just reads the cycle again into the shared facts. Advancing commands the
 * engine and syncs, without a server message from here.
 */
import { AnalyticsEvents } from '@/core/analytics';
import { effectiveConfig } from '@/utils/pomodoro';
import type { NativeSync } from './nativeSync';
import type { RunControl } from './runControl';
import type { TimerCore } from './timerCore';

/** The pomodoro cycle is the native engine's; here it is told what the user wants. */
export function createPomodoroControl(
  core: TimerCore,
  control: RunControl,
  { sync, tellServer }: NativeSync,
) {
  const { run, facts, services } = core;
  const { native, notifications, link, track } = services;
  // Set while a focus block begins: a second tap must not begin another.
  let isStarting = false;
  // A call to advance that arrives while another is under way returns at once; it isn't queued.
  let isAdvancing = false;

  function refresh(): void {
    facts.pomo = native.readPomo() ?? null;
    core.changed();
  }

  // Callers reach this without awaiting anything after their own isStarting check, so no second
  // tap fits in between. The finally block lifts the lock even when the sync fails, or no block
  // could be started again.
  async function takeOver(): Promise<void> {
    isStarting = true;
    try {
      await sync(true);
    } finally {
      isStarting = false;
    }
  }

  return {
    /** A cycle waits in a break or for the user. */
    isWaiting: () => facts.pomo !== null && !core.isFocusBlock(),

    async start(): Promise<void> {
      if (!native.pomodoroAvailable || run.running || isStarting) return;
      const config = effectiveConfig(facts.settings);
      control.silenceAlarm();
      const cycle = native.pomodoroCommand('start', {
        config,
        subject: run.subject,
        subjectColor: core.subjectColor(run.subject),
      });
      // Without a cycle the armed countdown stays, and neither analytics nor the server hears of a
      // start.
      if (!cycle) return;
      control.dropTarget();
      const { focusMs, every } = cycle.config;
      track(AnalyticsEvents.pomodoroStarted, { minutes: Math.round(focusMs / 60_000), blocks: every });
      const tz = services.locale().timeZone;
      tellServer({ type: 'start', subject: run.subject, targetMs: focusMs, tz, pomo: config }, cycle.id);
      await takeOver();
      void notifications.primeNotifications('timer_start').then(control.showNotice);
    },

    async skipBreak(): Promise<void> {
      const before = facts.pomo;
      if (!before || core.isFocusBlock() || run.running || isStarting) return;
      const next = native.pomodoroCommand('skip');
      if (next?.phase !== 'focus') return;
      const { config, since } = next;
      // The server's cycle can be continued only if the engine stayed in the same cycle. With a
      // new id, or when the server knows no cycle, the block is announced as a fresh start
      // instead.
      const pomoId = next.id === before.id ? link.serverPomoId() : undefined;
      const tz = services.locale().timeZone;
      tellServer(
        pomoId
          ? { type: 'skip', pomoId }
          : { type: 'start', subject: run.subject, targetMs: config.focusMs, tz, pomo: config },
        since,
      );
      await takeOver();
    },

    end(): void {
      const cycle = facts.pomo;
      if (!cycle || core.isFocusBlock()) return;
      native.pomodoroCommand('end');
      track(AnalyticsEvents.pomodoroEnded, { blocks: cycle.done });
      const pomoId = link.serverPomoId();
      if (pomoId) tellServer({ type: 'end', pomoId });
      refresh();
    },

    pauseBreak(): void {
      if (!facts.pomo || facts.pomo.pausedLeftMs !== null) return;
      native.pomodoroCommand('pauseBreak');
      if (link.serverPomoId()) tellServer({ type: 'pause' });
      refresh();
    },

    resumeBreak(): void {
      if (!facts.pomo || facts.pomo.pausedLeftMs === null) return;
      native.pomodoroCommand('resumeBreak');
      if (link.serverPomoId()) tellServer({ type: 'resume' });
      refresh();
    },

    /** Lets the engine make every change that is due, and follows it. */
    async advance(): Promise<void> {
      if (!native.pomodoroAvailable || isAdvancing) return;
      isAdvancing = true;
      try {
        native.pomodoroCommand('advance');
        await sync();
      } finally {
        isAdvancing = false;
      }
    },
  };
}

export type PomodoroControl = ReturnType<typeof createPomodoroControl>;
