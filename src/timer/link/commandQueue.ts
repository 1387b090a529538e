import type { TimerCommand } from './protocol';
import { type SyncValues, storedValue } from './storedValue';

const KEY = 'timer_cloud_queue_v1';

export interface QueuedTimerCommand {
  readonly cmd: TimerCommand;
  /** In server time, as is `toldAt`. */
  readonly at: number;
  /** When the app told of it. By then it had told of all that was done on the device's widgets. */
  readonly toldAt?: number;
}

/** The commands that the server has yet to take, oldest first. They outlive the app. */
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

    /** Unless the queue was cleared while the entry was on its way. */
    removeHead(sent: QueuedTimerCommand): void {
      const [head, ...others] = all();
      if (JSON.stringify(head) === JSON.stringify(sent)) stored.set(others);
    },
  };
}
