import { logger } from '@/core/logger';
import { DAY_MS, MINUTE_MS } from '@/core/time';
import type { Resume } from '@/utils/dayPieces';
import type { FinishedRun } from './finishedRuns';
import { NO_RUN, resumedAt, type TimerRun } from './run';
import type { TimerServices } from './services';

// The keys are written in this order: those that get shorter when a run ends come first. On a full device,
// they make room for the others.
const KEYS = {
  runId: 'timer_session_start_v2',
  offset: 'timer_cloud_linked_v1',
  base: 'timer_base_elapsed_v2',
  target: 'timer_target_ms_v2',
  cap: 'timer_cap_ms_v1',
  elapsed: 'timer_elapsed_v1',
  start: 'timer_start_time_v2',
  firstStart: 'timer_first_start_v1',
  subject: 'timer_subject_v2',
  resumes: 'timer_resumes_v1',
  saved: 'timer_saved_ms_v1',
  utcOffset: 'timer_utc_offset_v1',
  owner: 'timer_countdown_owner_v2',
  actionSeq: 'timer_action_seq_v1',
  paused: 'timer_paused_v2',
};

/** Older versions stored no first start, but the id of the last run that they knew to be on the server. */
const OLD_SHARED_RUN_KEY = 'timer_cloud_run_v1';

type Name = keyof typeof KEYS;
type Values = Readonly<Record<Name, string | number | boolean>>;

const NAMES = Object.keys(KEYS) as Name[];

export interface StoredRun {
  readonly run: TimerRun;
  /** How long the run had lasted when the app last saw it going. */
  readonly seenMs: number;
  /** The native side's action counter at the app's last sync with it. */
  readonly actionSeq?: number;
}

/** The run that is going, or an ended one that is stored nowhere else yet. */
export interface Stored {
  readonly going?: StoredRun;
  readonly ended?: FinishedRun;
}

const ofGoing = ({ run, seenMs, actionSeq = 0 }: StoredRun): Values => ({
  runId: run.runId,
  offset: run.offset ?? '',
  base: run.baseElapsed,
  target: run.target,
  cap: run.capMs,
  // Whole minutes, so that the keys aren't written every second.
  elapsed: seenMs - (seenMs % MINUTE_MS),
  start: run.segmentStart,
  firstStart: run.firstStart,
  subject: run.subject,
  resumes: JSON.stringify(run.resumes),
  saved: run.savedMs,
  utcOffset: run.utcOffset ?? '',
  owner: run.nativeOwned ? 'widget' : 'app',
  actionSeq,
  paused: run.paused,
});

/**
 * Returns an ended run as the keys of a running one. This is needed only on a full device, so it takes no
 * more space than the run did before.
 */
const ofEnded = (session: FinishedRun): Values => ({
  runId: 0,
  offset: session.story ?? '',
  base: 0,
  target: 0,
  cap: 0,
  elapsed: session.durationSec * 1000,
  start: session.endMs,
  firstStart: session.startMs,
  subject: session.subject,
  resumes: JSON.stringify(session.resumes ?? []),
  saved: 0,
  utcOffset: session.utcOffset ?? '',
  owner: session.pomodoro ? 'block' : 'app',
  actionSeq: 0,
  paused: 'ended',
});

function parseResumes(text: string | undefined): Resume[] {
  try {
    return JSON.parse(text ?? '[]');
  } catch {
    return [];
  }
}

/**
 * Completes a run that an older version stored without its first start. The `runId` is that start, in server
 * time if the run is shared.
 */
function completeOld(run: TimerRun, sharedRunId: string | undefined): TimerRun {
  const { runId, segmentStart, baseElapsed } = run;
  const isBroken = runId > 0 && baseElapsed > 0 && segmentStart - baseElapsed - runId <= DAY_MS;
  const firstStart = isBroken ? Math.min(runId, segmentStart) : segmentStart;
  return {
    ...run,
    firstStart,
    offset: sharedRunId === String(runId) ? runId - firstStart : null,
    resumes: isBroken && !run.paused ? resumedAt({ ...run, firstStart }, segmentStart, baseElapsed) : [],
  };
}

function parse(text: (name: Name) => string | undefined, sharedRunId?: string): Stored {
  const number = (name: Name) => Number.parseInt(text(name) ?? '', 10) || 0;
  const start = number('start');
  if (start <= 0) return {};
  const firstStart = number('firstStart') || start;
  const common = {
    subject: text('subject') ?? NO_RUN.subject,
    resumes: parseResumes(text('resumes')),
    utcOffset: text('utcOffset') ? number('utcOffset') : undefined,
  };
  if (text('paused') === 'ended') {
    const times = {
      startMs: firstStart,
      endMs: start,
      endedAt: start,
      durationSec: number('elapsed') / 1000,
    };
    const story = number('offset') || undefined;
    return { ended: { ...common, ...times, story, pomodoro: text('owner') === 'block' } };
  }
  const run: TimerRun = {
    ...common,
    running: true,
    paused: text('paused') === 'true',
    segmentStart: start,
    baseElapsed: number('base'),
    savedMs: number('saved'),
    firstStart,
    runId: number('runId'),
    offset: text('offset') ? number('offset') : null,
    target: number('target'),
    capMs: number('cap'),
    nativeOwned: text('owner') === 'widget',
  };
  const actionSeq = text('actionSeq') ? number('actionSeq') : undefined;
  return {
    going: {
      run: text('firstStart') ? run : completeOld(run, sharedRunId),
      seenMs: number('elapsed'),
      actionSeq,
    },
  };
}

/**
 * Stores the run, so that it survives when the app is closed. Each write is one operation of the store: all
 * of it or nothing.
 */
export function createRunKeys(values: TimerServices['values'], onRefused: () => void) {
  let stored: string | undefined;
  let last: Promise<void> = Promise.resolve();

  return {
    /** Resolves once the latest change is written, or its write has failed. */
    written: () => last,

    /**
     * Brings the keys in line with the run. They hold one run: an ended one that is stored nowhere else takes
     * precedence over a new one.
     */
    sync({ going, ended }: Stored): void {
      const next = ended ? ofEnded(ended) : going && ofGoing(going);
      const wanted = JSON.stringify(next ?? null);
      if (wanted === stored) return;
      stored = wanted;
      const write = next
        ? values.multiSet(NAMES.map((name) => [KEYS[name], String(next[name])]))
        : values.multiRemove(Object.values(KEYS));
      last = write.catch((error) => {
        logger.error('[TIMER] Failed to store the run:', error);
        if (stored === wanted) stored = undefined;
        onRefused();
      });
    },

    async read(): Promise<Stored> {
      const found = new Map(await values.multiGet([...Object.values(KEYS), OLD_SHARED_RUN_KEY]));
      return parse((name) => found.get(KEYS[name]) ?? undefined, found.get(OLD_SHARED_RUN_KEY) ?? undefined);
    },
  };
}
