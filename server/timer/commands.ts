import * as v from 'valibot';
import { MAX_SUBJECT_LENGTH } from '@/account/sync/protocol';
import { LIMITS, sanitizeConfig } from '@/utils/pomodoro';
import { MAX_RUN_MS } from '@/utils/timerDefaults';
import { text, whole } from '../http';

const at = whole(1, 2 ** 42);
const Length = whole(1, MAX_RUN_MS);
const Subject = text(1, MAX_SUBJECT_LENGTH);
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
    targetMs: v.nullable(Length),
    tz: v.optional(text(1, 100)),
    pomo: v.optional(Config),
    done,
    stopAfterMs: v.optional(Length),
  }),
  v.object({ type: v.literal('pause'), at, runId: v.optional(at) }),
  v.object({ type: v.literal('resume'), at, runId: v.optional(at) }),
  v.object({ type: v.literal('stop'), at, runId: at, studiedMs: whole() }),
  v.object({ type: v.literal('skip'), at, pomoId: at, subject: v.optional(Subject) }),
  v.object({ type: v.literal('subject'), at, pomoId: at, subject: Subject }),
  v.object({ type: v.literal('end'), pomoId: at, done }),
]);

export const CommandRequest = v.object({
  // Not compared: a command from a device that is behind counts as long as it still applies.
  baseVersion: whole(),
  cmd: Command,
  /** The sender has more in its queue. */
  more: v.optional(v.boolean()),
});

export type Command = v.InferOutput<typeof Command>;
export type CommandOf<Type extends Command['type']> = Extract<Command, { type: Type }>;
