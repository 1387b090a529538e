import { changesAhead, isBreak, type PomoState } from '@/utils/pomodoro';
import { DEFAULT_SUBJECT, subjectLabel } from '@/utils/subjectLabel';
import type { WidgetState } from '../types';

/** The end of a run, block or break that comes by itself unless the user steps in. */
export type Ending = {
  readonly at: number;
  /** The subject's name as the user sees it. */
  readonly subject: string;
  /** The alarm sound: '' for the default, undefined for none. */
  readonly alarmUri?: string;
} & (
  | { readonly what: 'countdown' | 'stopwatch'; readonly lengthMs: number }
  /** The end of a pomodoro block or break. `next` is the cycle's state after it. */
  | { readonly what: 'phase'; readonly next: PomoState }
);

export const subjectOf = (state: WidgetState) =>
  subjectLabel(state.subject || DEFAULT_SUBJECT, state.defaultSubjectLabel);

export const alarmUriOf = (state: WidgetState) =>
  state.alarmEnabled === 'true' ? (state.ringtoneUri ?? '') : undefined;

export function endingOfRun(state: WidgetState, at: number, lengthMs: number): Ending {
  const subject = subjectOf(state);
  return Number(state.targetMs) > 0
    ? { what: 'countdown', at, subject, lengthMs, alarmUri: alarmUriOf(state) }
    : { what: 'stopwatch', at, subject, lengthMs };
}

/** Returns the end of the current block or break, and all that follow until the cycle waits for the user. */
export const endingsOfCycle = (state: WidgetState, firstAt: number, from: PomoState): Ending[] =>
  Array.from(changesAhead(from, firstAt), ({ at, next }) => ({
    what: 'phase',
    at,
    subject: subjectOf(state),
    next,
    alarmUri: isBreak(next) ? alarmUriOf(state) : undefined,
  }));
