import { DAY_MS, SECOND_MS } from '@/core/time';
import { SAME_RUN_MS } from '@/timer/link/protocol';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import { MAX_RUN_MS } from '@/utils/timerDefaults';
import type { ServerDatabase } from '../database';
import { type Correction, correctionsOf } from '../sync/corrections';
import type { Command, GivenCommand } from './commands';
import { type Course, isDeed, isOpen, play } from './play';
import { choicesOf } from './sessions';
import { createRelease } from './widgetTaps';

/** How far a device's estimate of the server's time may be off. */
const CLOCK_ERROR_MS = 5 * SECOND_MS;

/** The most commands and runs within a day before and after a command. No student has more. */
const MOST_COMMANDS = 3000;
const MOST_RUNS = 300;

const BEGINS_BLOCK = "begins_run AND (command -> 'pomo' NOT NULL OR command ->> 'type' = 'skip')";
/** Commands of the same instant are replayed in the order of their `id`, in which they arrived. */
const SCHEMA = `
  CREATE TABLE timer_commands (
    id INTEGER PRIMARY KEY,
    account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    story INTEGER NOT NULL,
    at INTEGER NOT NULL,
    begins_run INTEGER NOT NULL,
    command TEXT NOT NULL,
    -- 'counts', or
    -- 'waits' for the rest of its device's queue, however long that is on the way: until the stop is here, a run that ended
    -- long ago would seem to go on, and take the place of the present one;
    -- 'tapped' on a widget: it counts, but only until the device tells the same (widgetTaps.ts);
    -- 'replaced' by what tells the same, or more: kept, in case it is sent again.
    standing TEXT NOT NULL DEFAULT 'counts',
    UNIQUE (account_id, at, command)
  );
  CREATE INDEX timer_commands_by_story ON timer_commands (account_id, story);
  CREATE INDEX timer_commands_to_come ON timer_commands (account_id) WHERE standing != 'counts';
  CREATE INDEX timer_commands_of_cycles ON timer_commands (account_id, at) WHERE ${BEGINS_BLOCK}`;

/** A run or a pomodoro cycle, pieced together from what all of the student's devices reported. */
export interface Story extends Course {
  /** The instant of its first start. */
  readonly id: number;
  /** All its starts. Devices identify it by any of them. */
  readonly names: readonly number[];
  /** When the student last did something to it. */
  readonly lastAt: number;
  readonly corrections: readonly Correction[];
}

/** `nowOf` returns the account's own time: see `accountTime.ts`. */
export function createStories(db: ServerDatabase, nowOf: (accountId: string) => number) {
  db.upgrade('timer commands', SCHEMA);
  const find = (accountId: string, where: string, ...values: (number | string)[]) =>
    db.first<{ story: number }>(
      `SELECT story FROM timer_commands WHERE account_id = ?1 AND ${where} LIMIT 1`,
      accountId,
      ...values,
    )?.story;

  const storyNear = (accountId: string, name: number) =>
    find(
      accountId,
      'at > ?2 AND at < ?3 AND (begins_run OR at = ?4) ORDER BY abs(at - ?4)',
      name - SAME_RUN_MS,
      name + SAME_RUN_MS,
      name,
    );

  /**
   * Finds a story by a start. A block that began by itself has no command: it belongs to the cycle before it.
   */
  const storyNamed = (accountId: string, name: number) =>
    storyNear(accountId, name) ?? find(accountId, `at < ?2 AND ${BEGINS_BLOCK} ORDER BY at DESC`, name);

  /**
   * Widgets don't know the start of a run that their phone took over from another device. Their commands are
   * then meant for the shown run.
   */
  const storyOfWidget = (accountId: string, name: number, shownId: number, device: string) =>
    storyNear(accountId, name) ??
    find(accountId, "story = ?2 AND ?3 IN (command ->> 'device', command ->> 'widgetOf')", shownId, device);

  /**
   * Joins the stories that two devices began within a minute of each other, in any order of arrival, unless
   * the student chose two subjects. Returns the id of the joined story.
   */
  function joinNear(accountId: string, at: number, own: number, subject?: string): number {
    const near = db.all<{ story: number }>(
      `SELECT DISTINCT story FROM timer_commands WHERE account_id = ?1 AND at > ?2 AND at < ?3 AND begins_run
        AND (nullif(command ->> 'subject', ?4) = nullif(?5, ?4)) IS NOT 0`,
      accountId,
      at - SAME_RUN_MS,
      at + SAME_RUN_MS,
      DEFAULT_SUBJECT,
      subject ?? null,
    );
    const stories = [own, ...near.map(({ story }) => story)];
    const id = Math.min(...stories);
    for (const story of stories) {
      db.run('UPDATE timer_commands SET story = ? WHERE account_id = ? AND story = ?', id, accountId, story);
    }
    return id;
  }

  function read(accountId: string, ids: readonly number[]): Story[] {
    const rows = db.all<{ story: number; at: number; begins_run: number; command: string }>(
      `SELECT story, at, begins_run, command FROM timer_commands INDEXED BY timer_commands_by_story
        WHERE account_id = ? AND story IN (SELECT value FROM json_each(?)) AND standing IN ('counts', 'tapped') ORDER BY at, id`,
      accountId,
      JSON.stringify(ids),
    );
    const byStory = new Map<number, typeof rows>();
    for (const row of rows) {
      const own = byStory.get(row.story);
      if (own) own.push(row);
      else byStory.set(row.story, [row]);
    }
    return [...byStory].map(([id, own]) => {
      /** Whether another run, begun or resumed after `from`, was still going at `to`. */
      const isElsewhere = (from: number, to: number) =>
        db.first<{ isGoing: number }>(
          `SELECT begins_run OR command ->> 'type' = 'resume' AS isGoing FROM timer_commands
            WHERE account_id = ? AND story != ? AND at > ? AND at < ? AND command ->> 'type' != 'look' ORDER BY at DESC, id DESC`,
          ...[accountId, id, from, to],
        )?.isGoing === 1;
      const commands = own.map(({ command }) => JSON.parse(command) as Command);
      const names = own.filter(({ begins_run }) => begins_run).map(({ at }) => at);
      const lastAt = commands.findLast(isDeed)?.at ?? id;
      const corrections = correctionsOf(db, accountId, names, id, lastAt + MAX_RUN_MS);
      const course = play(commands, nowOf(accountId), corrections, isElsewhere);
      return { id, names, lastAt, corrections, ...course };
    });
  }

  /** Reads the stories that may overlap with these. Looks near each, because they may lie years apart. */
  function readBeside(accountId: string, stories: readonly Story[]): Story[] {
    const own = new Set(stories.map(({ id }) => id));
    const near = db.all<{ story: number }>(
      `SELECT DISTINCT story FROM json_each(?) CROSS JOIN timer_commands
        ON at > value ->> 0 AND at < value ->> 1 WHERE account_id = ?`,
      JSON.stringify(stories.map(({ id, lastAt }) => [id - MAX_RUN_MS, lastAt + MAX_RUN_MS])),
      accountId,
    );
    return read(
      accountId,
      near.map(({ story }) => story).filter((id) => !own.has(id)),
    );
  }

  /** Whether the command would be played with too many others. A refused run stays on its device. */
  function isCrowded(accountId: string, story: number, at: number, isStart: boolean): boolean {
    const { commands, runs } = db.first<{ commands: number; runs: number }>(
      `SELECT count(*) AS commands, count(DISTINCT story) AS runs FROM (
        SELECT id, story FROM timer_commands WHERE account_id = ?1 AND story = ?2 UNION
        SELECT id, story FROM timer_commands WHERE account_id = ?1 AND at > ?3 AND at < ?4)`,
      accountId,
      story,
      at - DAY_MS,
      at + DAY_MS,
    )!;
    return commands >= MOST_COMMANDS || (isStart && runs >= MOST_RUNS);
  }

  /**
   * Stores a command and returns its story. Refuses a command that has no story, starts in the future, or
   * `isCrowded`, and returns undefined. A command that names no run or cycle belongs to the story `shownId`,
   * unless it is a start. An app's command counts once it is released, a widget's at once.
   */
  function keep(accountId: string, given: GivenCommand, shownId: number | undefined): number | undefined {
    const { pomoId, runId = shownId } = given as { pomoId?: number; runId?: number };
    const name = pomoId ?? runId;
    const now = nowOf(accountId);
    const isInFuture = given.at > now + CLOCK_ERROR_MS;
    const at = isInFuture ? now : given.at;
    const isStart = given.type === 'start';
    const beginsRun = isStart || given.type === 'skip';
    const own = isStart
      ? !isInFuture && at
      : name !== undefined &&
        ((given.widgetOf && shownId && storyOfWidget(accountId, name, shownId, given.widgetOf)) ||
          storyNamed(accountId, name));
    const isJoined = beginsRun && !(isStart && given.isAlone);
    const story = own && isJoined ? joinNear(accountId, at, own, given.subject) : own;
    if (!story || isCrowded(accountId, story, at, isStart)) return undefined;
    db.run(
      `INSERT OR IGNORE INTO timer_commands (account_id, story, at, begins_run, command, standing)
        VALUES (?, ?, ?, ?, ?, ?)`,
      accountId,
      story,
      at,
      Number(beginsRun),
      JSON.stringify({ ...(isStart && choicesOf(db, accountId)), ...given, at }),
      given.widgetOf ? 'tapped' : 'waits',
    );
    return story;
  }

  return {
    storyNamed,
    read,
    readBeside,
    release: createRelease(db),

    /** After a reset: forgets all but an open run, so that late commands can't bring back what was erased. */
    forgetEnded(accountId: string, shownId: number | undefined): void {
      const [open] = shownId ? read(accountId, [shownId]) : [];
      const isOver = !open || !isOpen(open);
      db.run(
        'DELETE FROM timer_commands WHERE account_id = ? AND story IS NOT ?',
        accountId,
        isOver ? null : open.id,
      );
    },

    keep,

    /**
     * Stores a `replace`, which ends the story: devices have switched to another run, or the account's time
     * is about to change.
     */
    replace(accountId: string, { id, lastAt }: Story): void {
      // Not before the student's last deed: a device whose clock is a little ahead may have dated it in the
      // future.
      const at = Math.max(nowOf(accountId), lastAt);
      db.run(
        'INSERT INTO timer_commands (account_id, story, at, begins_run, command) VALUES (?, ?, ?, 0, ?)',
        accountId,
        id,
        at,
        JSON.stringify({ type: 'replace', at, story: id }),
      );
    },
  };
}
