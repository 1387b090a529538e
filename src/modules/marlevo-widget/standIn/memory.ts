import type { KeyValueStorage } from '@/platform/storage';
import type { PomoState } from '@/utils/pomodoro';
import type { PendingStop, WidgetEvent, WidgetState } from '../types';

/** What the module keeps while the app is closed. */
export interface Memory {
  readonly state: WidgetState;
  readonly stops: readonly PendingStop[];
  readonly events: readonly WidgetEvent[];
  readonly pomo: PomoState | null;
  /** When the run began; its `startEpochMs` moves with every resume. */
  readonly firstStart: number;
  /** The studied time at which the app wants the run ended; 0 for none. */
  readonly endAfterMs: number;
}

export interface Run {
  readonly paused: boolean;
  /** When the running segment began. */
  readonly start: number;
  readonly base: number;
  readonly target: number;
}

export type StateChanges = { readonly [Key in keyof WidgetState]?: string | number | boolean };

const KEY = 'marlevo_widget';
const EMPTY: Memory = { state: {}, stops: [], events: [], pomo: null, firstStart: 0, endAfterMs: 0 };

const asText = (value: unknown) => String(typeof value === 'number' ? Math.round(value) : value);
const numberIn = (text: string | undefined) => Number(text ?? 0) || 0;

function parse(text: string | null): Memory {
  try {
    return { ...EMPTY, ...JSON.parse(text ?? '{}') };
  } catch {
    return EMPTY;
  }
}

function runIn({ state }: Memory): Run | undefined {
  if (state.isRunning !== 'true') return undefined;
  return {
    paused: state.paused === 'true',
    start: numberIn(state.startEpochMs),
    base: numberIn(state.baseElapsedMs),
    target: numberIn(state.targetMs),
  };
}

function firstStart(before: Memory, run: Run | undefined, told: unknown): number {
  if (!run) return 0;
  if (Number(told) > 0) return Number(told);
  const last = runIn(before);
  // Only a pause, or a clock that was set, moves the start of a run that goes on.
  const isNew = !last || (run.start !== last.start && run.base === 0 && !last.paused);
  return isNew ? run.start - run.base : before.firstStart;
}

/** The module's memory, re-read each time: until a moment ago another tab may have led the app. */
export function createStandInMemory(storage: Pick<KeyValueStorage, 'getSync' | 'setSync'>) {
  let text: string | null = null;
  let memory = EMPTY;

  function read(): Memory {
    const stored = storage.getSync(KEY);
    if (stored !== text) {
      memory = parse(stored);
      text = stored;
    }
    return memory;
  }

  function write(changes: Partial<Memory>): void {
    const next = { ...read(), ...changes };
    const nextText = JSON.stringify(next);
    storage.setSync(KEY, nextText);
    memory = next;
    text = nextText;
  }

  return {
    read,
    write,
    run: () => runIn(read()),
    number: (key: keyof WidgetState) => numberIn(read().state[key]),

    /** Merges the changes into the widget state. */
    change(changes: StateChanges, others: Partial<Memory> = {}): void {
      const before = read();
      const texts = Object.entries(changes).map(([key, value]) => [key, asText(value)]);
      // Only a phone's module can speak to the server by itself, and the app would wait for it to.
      const state: WidgetState = { ...before.state, ...Object.fromEntries(texts), cloudKey: '' };
      const run = runIn({ ...before, state });
      write({ ...others, state, firstStart: firstStart(before, run, changes.sessionStartEpochMs) });
    },
  };
}
