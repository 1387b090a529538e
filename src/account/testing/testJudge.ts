import { clamp, sum } from '@/core/numbers';
import { DAY_MS, HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { SessionRow } from '@/utils/rows';

/** Something that the student did to a run, or a look at it. Each run has its own subject. */
export interface Deed {
  readonly at: number;
  readonly device: string;
  readonly type: 'start' | 'resume' | 'pause' | 'stop' | 'look' | 'edit';
  readonly subject: string;
  /** Whether the device showed the run or its break going before the deed, and how much was studied. */
  readonly isGoing: boolean;
  readonly elapsedMs: number;
  readonly isSignedIn: boolean;
  /**
   * A tap on the widget of a phone without signal. The app learns later how long was studied, but not when.
   */
  readonly isUnheard?: boolean;
}

type Session = Pick<SessionRow, 'date' | 'subject' | 'shown_start' | 'end_time' | 'duration'>;

type Span = readonly [from: number, to: number];

/** The shortest limit that a stopwatch can have. */
const LIMIT_MS = 4 * HOUR_MS;
const LONGEST_CORRECTION_MS = 5 * MINUTE_MS;
const ALWAYS: Span = [Number.NEGATIVE_INFINITY, Number.POSITIVE_INFINITY];
const goesOn = ({ type }: Deed) => type === 'start' || type === 'resume';
const isButton = ({ type }: Deed) => type !== 'look' && type !== 'edit';

const within = ([from, to]: Span, [start, end]: Span) =>
  Math.max(0, Math.min(to, end) - Math.max(from, start));

/**
 * Returns when the run may have been going: after a button that starts it, or a look at a device that showed
 * it going.
 */
function possible(deeds: readonly Deed[]): Span[] {
  let mayGo = false;
  return deeds.flatMap((deed, index) => {
    if (isButton(deed)) mayGo = goesOn(deed);
    else if (deed.type === 'look') mayGo ||= deed.isGoing;
    return mayGo ? [[deed.at, deeds[index + 1]?.at ?? Number.POSITIVE_INFINITY] as const] : [];
  });
}

const longest = (spans: readonly Span[], time: Span) => sum(spans.map((span) => within(span, time)));

/**
 * Returns what was surely studied that day: from one button to the next, on a device that showed the run
 * going.
 */
function shortest(subject: string, deeds: readonly Deed[], day: Span): number {
  const buttons = deeds.filter(isButton);
  let ms = 0;
  for (const [index, { at, isGoing, elapsedMs, ...deed }] of buttons.entries()) {
    const before = buttons[index - 1];
    if (deed.subject !== subject || before?.subject !== subject || !goesOn(before)) continue;
    // Another run may still be going elsewhere. This time counts for that run if it was begun later than this
    // one, or is reported only after a sign-in.
    const past = deeds.slice(0, deeds.indexOf(before)).filter((one) => one.subject !== subject);
    const others = new Map(past.map((one) => [one.subject, one]));
    const mayLose = [...others.values()].some(
      ({ type, isSignedIn }) =>
        type !== 'pause' && type !== 'stop' && (before.type === 'resume' || !isSignedIn),
    );
    const shown = clamp(elapsedMs - before.elapsedMs, 0, at - before.at);
    // A run that exceeds its limit may end by itself.
    const sure = clamp(LIMIT_MS - (elapsedMs - shown), 0, shown);
    const elsewhere = at - before.at - within([before.at, at], day);
    if (isGoing && !mayLose) ms += Math.max(0, sure - elsewhere);
  }
  return ms;
}

/**
 * Returns what is wrong with a student's sessions, whatever the rules of the timer are. `dayStart` is when
 * their days begin.
 */
export function judge(deeds: readonly Deed[], sessions: readonly Session[], dayStart: string): string[] {
  const faults: string[] = [];
  const say = (ms: number) => `${Math.round(ms / SECOND_MS)} s`;
  const subjects = new Set([...deeds, ...sessions].map(({ subject }) => subject));
  const beginOf = (date: string) => Date.parse(`${date}T${dayStart}Z`);
  const dates = new Set([
    ...sessions.map(({ date }) => date),
    ...deeds.map(({ at }) => new Date(at - beginOf('1970-01-01')).toISOString().slice(0, 10)),
  ]);
  const days = [...dates].map((date): [string, Span] => [date, [beginOf(date), beginOf(date) + DAY_MS]]);
  const shared: Session[] = [];
  for (const subject of subjects) {
    const own = deeds.filter((deed) => deed.subject === subject);
    const rows = sessions.filter((session) => session.subject === subject);
    const edits = own.filter(({ type }) => type === 'edit').length;
    const isEdited = edits > 0;
    const isShared = own.every(({ isSignedIn }) => isSignedIn);
    // Study while signed out is dated by the device's own clock, which may be off.
    const slack = (isShared ? 30 : 150) * SECOND_MS;
    const spans = possible(own);
    const isUnheard = own.some((deed) => deed.isUnheard);
    for (const [name, day] of [['all', ALWAYS] as const, ...(isUnheard ? [] : days)]) {
      // A clock that is off by minutes also has midnight at another time.
      const spare = isShared || day === ALWAYS ? slack : HOUR_MS / 2;
      const ofDay = rows.filter(({ date }) => day === ALWAYS || date === name);
      const studied = ofDay.reduce((sum, { duration }) => sum + duration * SECOND_MS, 0);
      // A session that the student corrects stays, even if a late stop says that the run was over before.
      const [least, most] = [
        isEdited ? 0 : shortest(subject, deeds, day),
        longest(spans, day) + edits * LONGEST_CORRECTION_MS,
      ];
      if (studied < least - spare) faults.push(`${subject} (${name}) lacks ${say(least - studied)}`);
      if (studied > most + spare)
        faults.push(`${subject} (${name}) has ${say(studied - most)} without a button`);
    }
    if (!isShared || isEdited) continue;
    shared.push(...rows);
    if (isUnheard || spans.length === 0) continue;
    const early = spans[0]![0] - Math.min(...rows.map(({ shown_start }) => shown_start!));
    // A run that is stopped while it is paused may end with the stop.
    const end = Math.max(spans.at(-1)![1], own.findLast(isButton)!.at);
    const late = Math.max(...rows.map(({ end_time }) => end_time!)) - end;
    if (early > slack) faults.push(`${subject} begins ${say(early)} before its run`);
    if (late > slack) faults.push(`${subject} ends ${say(late)} after its run`);
  }
  for (const { shown_start: from } of shared) {
    for (const { end_time: to } of shared) {
      const inside = shared.filter((one) => one.shown_start! >= from! && one.end_time! <= to!);
      const studied = inside.reduce((sum, { duration }) => sum + duration * SECOND_MS, 0);
      if (inside.length > 0 && studied > to! - from! + 5 * SECOND_MS)
        faults.push(`${inside.map(({ subject }) => subject)} count ${say(studied - to! + from!)} twice`);
    }
  }
  return faults;
}
