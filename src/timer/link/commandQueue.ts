import type { TimerCommand } from './protocol';
import { type SyncValues, storedValue } from './storedValue';

const KEY = 'timer_cloud_queue_v1';

export interface QueuedTimerCommand {
  readonly cmd: TimerCommand;
  /** When the student did it, in server time like `toldAt`. */
  readonly at: number;
  /** When the app queued the command. By then it had reported all that was done on the device's widgets. */
  readonly toldAt?: number;
}

/** The commands that the server hasn't accepted yet, oldest first. They are kept across launches. */
export function createCommandQueue(values: SyncValues, key = KEY) {
  const stored = storedValue<readonly QueuedTimerCommand[]>(values, key);

  function all(): readonly QueuedTimerCommand[] {
    const list = stored.get();
    return Array.isArray(list) ? list : [];
  }

  return {
    all,
    add: (entry: QueuedTimerCommand) => stored.set([...all(), entry]),
    clear: () => stored.set(undefined),

    /** Removes the command that was sent, unless the queue was cleared meanwhile. */
    removeHead(sent: QueuedTimerCommand): void {
      const [head, ...others] = all();
      if (JSON.stringify(head) === JSON.stringify(sent)) stored.set(others);
    },
  };
}
