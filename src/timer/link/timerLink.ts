import type { PomoConfig } from '@/utils/pomodoro';

/** A change of the timer that the user's devices share through the server. */
export type TimerCommand =
  | {
      readonly type: 'start';
      readonly subject: string;
      /** Null for a stopwatch. */
      readonly targetMs: number | null;
      readonly tz?: string;
      readonly pomo?: PomoConfig;
      /** The cap of a stopwatch. */
      readonly stopAfterMs?: number;
    }
  | { readonly type: 'pause' | 'resume' }
  | { readonly type: 'stop'; readonly runId: number; readonly studiedMs: number }
  | { readonly type: 'skip' | 'end'; readonly pomoId: number };

export interface TimerLink {
  isTimerLinkEnabled(): boolean;
  /** Queues the command with the local instant of the action; does nothing while the link is off. */
  sendTimerCommand(command: TimerCommand, at?: number): Promise<void>;
  clearTimerQueue(): Promise<void>;
  /** Server time minus local time. */
  serverOffset(): number;
  /** The start of the server's run, when it began about when the given one did. */
  serverRunFor(runId: number): number | undefined;
  /** The id of the server's pomodoro cycle. */
  serverPomoId(): number | undefined;
}

/** Without a server each device keeps its own timer. */
export const timerLink: TimerLink = {
  isTimerLinkEnabled: () => false,
  async sendTimerCommand() {},
  async clearTimerQueue() {},
  serverOffset: () => 0,
  serverRunFor: () => undefined,
  serverPomoId: () => undefined,
};
