import * as v from 'valibot';
import { DAY_START_MAX_MINUTES } from '@/utils/dayKeys';
import { MAX_SUBJECT_LENGTH } from '@/utils/names';
import { LIMITS, sanitizeConfig } from '@/utils/pomodoro';
import { MAX_RUN_MS } from '@/utils/timerDefaults';
import { text, whole } from '../http';

const at = whole(1, 2 ** 42);
const Length = whole(1, MAX_RUN_MS);
const Subject = text(1, MAX_SUBJECT_LENGTH);
const subjectSince = v.optional(whole());
const tz = v.optional(text(1, 100));
/** What a command is meant for: a run, a cycle or, for a block of a cycle, both. */
const meant = { runId: v.optional(at), pomoId: v.optional(at) };
const flag = v.optional(v.boolean());
const change = { at, ...meant, leftMs: v.optional(whole(0, MAX_RUN_MS)), isSum: flag, closesSum: flag };
/** How many focus blocks were finished before this block or break. */
const done = v.optional(whole(0, LIMITS.every[1]));

const Config = v.pipe(
  v.object({ focusMs: Length, shortMs: Length, longMs: Length, every: whole(), autoStart: v.boolean() }),
  v.transform(sanitizeConfig),
);

const Command = v.variant('type', [
  v.object({
    type: v.literal('start'),
    at,
    subject: Subject,
    subjectSince,
    targetMs: v.nullable(Length),
    tz,
    dayStart: v.optional(whole(0, DAY_START_MAX_MINUTES)),
    pomo: v.optional(Config),
    done,
    begunAt: v.optional(at),
    stopAfterMs: v.optional(Length),
    isAlone: flag,
  }),
  v.object({ type: v.literal('pause'), ...change }),
  v.object({ type: v.literal('resume'), ...change }),
  v.object({
    type: v.literal('look'),
    at,
    ...meant,
    leftMs: whole(0, MAX_RUN_MS),
    done,
  }),
  v.object({ type: v.literal('leave'), at, runId: v.optional(at) }),
  v.object({ type: v.literal('return'), at, runId: v.optional(at) }),
  v.object({ type: v.literal('cap'), at, ...meant, stopAfterMs: Length }),
  v.object({
    type: v.literal('stop'),
    at,
    ...meant,
    runId: at,
    studiedMs: whole(),
    isDue: flag,
  }),
  v.object({ type: v.literal('skip'), at, pomoId: at, done, subject: v.optional(Subject), subjectSince, tz }),
  v.object({ type: v.literal('subject'), at, pomoId: at, subject: Subject, subjectSince }),
  v.object({ type: v.literal('end'), at, pomoId: at, done }),
]);

export const CommandRequest = v.object({
  // The timer's version on the device. Ignored, because a command counts however late it arrives.
  baseVersion: whole(),
  cmd: Command,
  /** Whether the device has more commands in its queue. */
  more: v.optional(v.boolean()),
  device: v.optional(text(1, 100)),
  /** When the app queued the command. By then it had reported all that was done on its widgets. */
  toldAt: v.optional(at),
});

export type CommandRequest = v.InferOutput<typeof CommandRequest>;
export type GivenCommand = CommandRequest['cmd'] &
  Pick<CommandRequest, 'device'> & {
    /** The device whose widget sent the command by itself, without the app. */
    readonly widgetOf?: string;
  };
/**
 * A stored command. A `replace` comes from the server itself, and ends a story (a run or a pomodoro cycle).
 */
export type Command = GivenCommand | { type: 'replace'; at: number; story: number; device?: undefined };
