import { clamp } from '@/core/numbers';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { SessionRow } from '@/utils/rows';

/** What the student did to a run, or just saw of it. Each run has a subject of its own. */
export interface Deed {
  readonly at: number;
  readonly device: string;
  readonly type: 'start' | 'resume' | 'pause' | 'stop' | 'look' | 'edit';
  readonly subject: string;
  /** The device showed before that the run or its break went, and how much of it was studied. */
  readonly isGoing: boolean;
  readonly elapsedMs: number;
  readonly isSignedIn: boolean;
}

type Session = Pick<SessionRow, 'subject' | 'shown_start' | 'end_time' | 'duration'>;

/** The least limit of a stopwatch. */
const LIMIT_MS = 4 * HOUR_MS;
const LONGEST_CORRECTION_MS = 5 * MINUTE_MS;
const goesOn = ({ type }: Deed) => type === 'start' || type === 'resume';
const isButton = ({ type }: Deed) => type !== 'look' && type !== 'edit';

/** For how long the run may have gone: after a button that let it go, or after a look at a device that showed it going. */
function longest(deeds: readonly Deed[]): number {
  let [sum, mayGo] = [0, false];
  for (const [index, deed] of deeds.entries()) {
    if (isButton(deed)) mayGo = goesOn(deed);
    else if (deed.type === 'look') mayGo ||= deed.isGoing;
    if (mayGo) sum += (deeds[index + 1]?.at ?? Number.POSITIVE_INFINITY) - deed.at;
  }
  return sum;
}

/** What was studied without doubt: from one button to the next, on a device that showed it. */
function shortest(subject: string, deeds: readonly Deed[]): number {
  const buttons = deeds.filter(isButton);
  let sum = 0;
  for (const [index, { at, isGoing, elapsedMs, ...deed }] of buttons.entries()) {
    const before = buttons[index - 1];
    if (deed.subject !== subject || before?.subject !== subject || !goesOn(before)) continue;
    // Another run may still go elsewhere, and takes this time if it was begun later or is told after a sign-in.
    const past = deeds.slice(0, deeds.indexOf(before)).filter((one) => one.subject !== subject);
    const others = new Map(past.map((one) => [one.subject, one]));
    const mayLose = [...others.values()].some(
      ({ type, isSignedIn }) =>
        type !== 'pause' && type !== 'stop' && (before.type === 'resume' || !isSignedIn),
    );
    const ms = clamp(elapsedMs - before.elapsedMs, 0, at - before.at);
    // What goes on after that long may end by itself.
    if (isGoing && !mayLose) sum += clamp(LIMIT_MS - (elapsedMs - ms), 0, ms);
  }
  return sum;
}

/** What is wrong with the sessions, whatever the rules of the timer are. */
export function judge(deeds: readonly Deed[], sessions: readonly Session[]): string[] {
  const faults: string[] = [];
  const say = (ms: number) => `${Math.round(ms / SECOND_MS)} s`;
  const subjects = new Set([...deeds, ...sessions].map(({ subject }) => subject));
  const shared: Session[] = [];
  for (const subject of subjects) {
    const own = deeds.filter((deed) => deed.subject === subject);
    const rows = sessions.filter((session) => session.subject === subject);
    const studied = rows.reduce((sum, { duration }) => sum + duration * SECOND_MS, 0);
    const edits = own.filter(({ type }) => type === 'edit').length;
    const isEdited = edits > 0;
    const isShared = own.every(({ isSignedIn }) => isSignedIn);
    // What was studied while signed out is filed by that device's clock.
    const slack = (isShared ? 30 : 150) * SECOND_MS;
    // A session that the student corrects stands, even if a late stop says that the run was over before.
    const [least, most] = [
      isEdited ? 0 : shortest(subject, deeds),
      longest(own) + edits * LONGEST_CORRECTION_MS,
    ];
    if (studied < least - slack) faults.push(`${subject} lacks ${say(least - studied)}`);
    if (studied > most + slack) faults.push(`${subject} has ${say(studied - most)} without a button`);
    if (isShared && !isEdited) shared.push(...rows);
  }
  for (const { shown_start: from } of shared) {
    for (const { end_time: to } of shared) {
      const within = shared.filter((one) => one.shown_start! >= from! && one.end_time! <= to!);
      const studied = within.reduce((sum, { duration }) => sum + duration * SECOND_MS, 0);
      if (within.length > 0 && studied > to! - from! + 5 * SECOND_MS)
        faults.push(`${within.map(({ subject }) => subject)} count ${say(studied - to! + from!)} twice`);
    }
  }
  return faults;
}
