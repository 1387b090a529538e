/*
 * Starts and ends a pomodoro cycle, and skips, pauses or resumes its breaks, by handing commands
 * to the native module. The module holds the actual state: after a command, `sync` reads it back
 * into the shared `run` and `facts`. Starting and skipping also sync beforehand, so that their
 * checks don't rely on an outdated phase.
 */
import { AnalyticsEvents } from '@/core/analytics';
import { MINUTE_MS } from '@/core/time';
import { effectiveConfig } from '@/utils/pomodoro';
import type { Countdown } from './countdown';
import type { NativeSync } from './nativeSync';
import type { RunControl } from './runControl';
import type { SharedRun } from './sharedRun';
import type { TimerCore } from './timerCore';

/** Sends the user's commands to the native module's pomodoro engine, which runs the cycle. */
export function createPomodoroControl(
  core: TimerCore,
  control: RunControl,
  countdown: Countdown,
  shared: SharedRun,
  { sync }: NativeSync,
) {
  const { run, facts, services } = core;
  const { native, track } = services;

  /** The cycle, while it is in a break or waits for the user to begin the next block. */
  const waiting = () => (core.isFocusBlock() ? null : facts.pomo);

  function changeBreak(command: 'pauseBreak' | 'resumeBreak'): void {
    native.pomodoroCommand(command);
    sync();
  }

  return {
    waiting,

    async start(): Promise<void> {
      sync();
      if (!native.pomodoroAvailable || run.running) return;
      const config = effectiveConfig(facts.settings);
      const { subject } = run;
      control.silenceAlarm();
      const cycle = native.pomodoroCommand('start', {
        config,
        subject,
        subjectColor: core.subjectColor(subject),
      });
      if (!cycle) return;
      const { focusMs, every } = cycle.config;
      track(AnalyticsEvents.pomodoroStarted, { minutes: Math.round(focusMs / MINUTE_MS), blocks: every });
      // Awaited only at the end, so that the new block is taken over and its notice requested
      // without waiting for this promise.
      const isStored = countdown.set(0);
      sync();
      control.showFirstNotice();
      await isStored;
    },

    async skipBreak(): Promise<void> {
      sync();
      // If the sync above finds a focus block already going, no break is left to skip.
      if (!waiting() || run.running) return;
      native.pomodoroCommand('skip');
      sync();
    },

    end(): void {
      const cycle = waiting();
      if (!cycle) return;
      native.pomodoroCommand('end');
      track(AnalyticsEvents.pomodoroEnded, { blocks: cycle.done });
      shared.tellCycleEnded();
      sync();
    },

    pauseBreak(): void {
      // Without a waiting cycle, the left side is undefined, which `===` keeps apart from null.
      if (waiting()?.pausedLeftMs === null) changeBreak('pauseBreak');
    },

    resumeBreak(): void {
      // Checks the type, because 0 ms left would fail a truthiness test.
      if (typeof waiting()?.pausedLeftMs === 'number') changeBreak('resumeBreak');
    },
  };
}
