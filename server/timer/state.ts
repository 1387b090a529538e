import type { ServerTimerState } from '@/timer/link/protocol';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import type { Counted } from './countOnce';
import { isGoing, resumesOf, totalOf, until } from './run';
import type { Story } from './stories';
import { studyDays } from './studyDays';

type State = Omit<ServerTimerState, 'version'>;

export const IDLE = {
  status: 'idle',
  sessionStart: null,
  elapsedBefore: 0,
  runStartedAt: null,
  targetMs: null,
  resumes: undefined,
  savedMs: undefined,
  utcOffset: undefined,
  stopAfterMs: undefined,
  pomo: null,
} as const;

export const NO_TIMER: ServerTimerState = { ...IDLE, version: 0, subject: DEFAULT_SUBJECT };

/** Returns what devices show of an open run or cycle. */
export function shownState({ waiting, origin, device }: Story, run: Counted | undefined, now: number): State {
  if (!run) return { ...IDLE, subject: origin.subject, device, pomo: waiting ?? null };
  const { start, subject, tz, targetMs, lengthMs, cycle } = run;
  // A countdown keeps its end, even if some of its time counts for other runs. A stopwatch doesn't show such
  // time, and its limit shrinks by as much.
  const spans = targetMs === null ? run.counted : run.spans;
  const past = isGoing(run) ? spans.slice(0, -1) : spans;
  const lostMs = totalOf(until(run.spans, now)) - totalOf(until(run.counted, now));
  // Say a 30-minute countdown was paused after 10, but a tablet that hadn't heard of the pause counted on to
  // 15, and the student continued there. All devices then show 15 of 30, though 5 of these were never
  // studied.
  const unseenMs = targetMs === null ? 0 : lengthMs - targetMs;
  return {
    status: isGoing(run) ? 'running' : 'paused',
    sessionStart: start,
    elapsedBefore: totalOf(past) - unseenMs,
    runStartedAt: isGoing(run) ? spans.at(-1)![0] : null,
    subject,
    targetMs,
    device,
    resumes: resumesOf(start, spans).map(([afterMs, studiedMs]) => [
      afterMs,
      Math.max(0, studiedMs - unseenMs),
    ]),
    savedMs: Math.max(0, -unseenMs),
    utcOffset: tz ? studyDays(tz).utcOffsetAt(start) : undefined,
    ...(targetMs === null && { stopAfterMs: lengthMs - lostMs }),
    pomo: cycle ?? null,
  };
}
