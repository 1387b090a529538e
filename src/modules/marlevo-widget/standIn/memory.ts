import type { KeyValueStorage } from '@/platform/storage';
import type { PomoState } from '@/utils/pomodoro';
import type { PendingStop, WidgetEvent, WidgetState } from '../types';

/** The data that the module keeps while the app is closed. */
export interface Memory {
  readonly state: WidgetState;
  readonly stops: readonly PendingStop[];
  readonly events: readonly WidgetEvent[];
  readonly pomo: PomoState | null;
  /** When the run began; its `startEpochMs` moves with every resume. */
  readonly firstStart: number;
  /** The studied time after which the app wants the run to end; 0 if it has set none, as during a pause. */
  readonly endAfterMs: number;
}

export interface Run {
  readonly paused: boolean;
  /** When the run last started or resumed. */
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
  // The start of a run that continues moves only after a pause, or when the clock was changed.
  const isNew = !last || (run.start !== last.start && run.base === 0 && !last.paused);
  return isNew ? run.start - run.base : before.firstStart;
}

/** Reads and writes the memory. Always reads anew: until a moment ago, another tab may have run the app. */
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
      // With a `cloudKey`, the app would let the module contact the server, which only the native one can do.
      const state: WidgetState = { ...before.state, ...Object.fromEntries(texts), cloudKey: '' };
      const run = runIn({ ...before, state });
      write({ ...others, state, firstStart: firstStart(before, run, changes.sessionStartEpochMs) });
    },
  };
}
