import type { WidgetState } from '@/modules/marlevo-widget';
import { effectiveConfig } from '@/utils/pomodoro';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import { amountIn } from './amountIn';
import type { FinishedRuns } from './finishedRuns';
import type { TimerCore } from './timerCore';

/** The native side's action counter, which rises with every tap on a widget. */
export const actionSeq = (widget: WidgetState) => Number(widget.pendingActionSeq ?? 0);

/** Whether the native side has a run that an idle app doesn't know. */
export function hasNewRun(widget: WidgetState, finished: FinishedRuns): boolean {
  const start = amountIn(widget.startEpochMs);
  // Whether the widget state still has a run that is over. `sessionStartEpochMs` alone doesn't prove that:
  // only the app writes it, so it is also the previous run's if a widget began the run.
  const isLeftover = finished.isOver(amountIn(widget.sessionStartEpochMs)) && start < finished.lastEnd();
  if (widget.isRunning !== 'true' || finished.isOver(start)) return false;
  return start > 0 ? !isLeftover : widget.paused === 'true';
}

/** Returns a follower that writes the run, and what the widgets show besides it, to the widget state. */
export function pushWidgetState({
  services: { native },
  run,
  facts,
  plans,
  clock,
  finished,
  ...core
}: TimerCore): () => void {
  let written: readonly unknown[] = [];

  const common = () => ({
    subjects: facts.settings.subjects,
    subjectColors: Object.fromEntries(facts.settings.subject_colors),
    streak: facts.streak,
    todayTotalMs: facts.todayTotal,
    defaultSubjectLabel: facts.settings.default_subject_label,
    autoStopMs: core.stopwatchCapMs(),
    alarmEnabled: plans.sessionAlarm,
    ringtoneUri: facts.settings.focus_alarm_uri,
    ...(native.pomodoroAvailable && {
      pomoMode: facts.settings.timer_mode === 'pomodoro' ? ('1' as const) : ('' as const),
      pomoConfig: JSON.stringify(effectiveConfig(facts.settings)),
    }),
  });

  const withColor = (subject: string) => ({ subject, subjectColor: core.subjectColor(subject) });

  const running = () => ({
    isRunning: true,
    view: 'running' as const,
    ...withColor(run.subject),
    startEpochMs: run.segmentStart,
    sessionStartEpochMs: run.firstStart,
    paused: run.paused,
    baseElapsedMs: run.baseElapsed,
    targetMs: run.target,
  });

  function idle(widget: WidgetState) {
    const { subjects } = facts.settings;
    const chosen = subjects.find((name) => name === core.nameOf(widget.subject ?? ''));
    // During a cycle, the next focus block is for the subject that was chosen in the break.
    const subject = facts.pomo ? run.subject : (chosen ?? subjects[0] ?? DEFAULT_SUBJECT);
    const keepsView = widget.view === 'summary' || facts.pomo !== null;
    return {
      isRunning: false,
      paused: false,
      startEpochMs: 0,
      sessionStartEpochMs: 0,
      baseElapsedMs: 0,
      targetMs: 0,
      ...(!keepsView && { view: 'idle' as const }),
      ...((facts.pomo || subject !== widget.subject) && withColor(subject)),
    };
  }

  /** Whether the run has reached its end. The native side ends it then, and may just have done so. */
  const isDue = () => run.running && !run.paused && clock.elapsed() >= (run.target || core.stopwatchCapMs());

  /** Whether the native side may have done something with the run that the app hasn't followed yet. */
  const isAhead = (widget: WidgetState) =>
    actionSeq(widget) !== (plans.handledActionSeq ?? 0) ||
    isDue() ||
    (!run.running && hasNewRun(widget, finished));

  return () => {
    const { ready, handledActionSeq = 0, sessionAlarm } = plans;
    if (!ready || plans.isBehind) return;
    const { settings, streak, todayTotal, pomo } = facts;
    const inputs = [
      ...Object.values(run),
      handledActionSeq,
      sessionAlarm,
      settings,
      streak,
      todayTotal,
      pomo !== null,
    ];
    if (inputs.every((input, index) => Object.is(input, written[index]))) return;
    const widget = native.readWidgetState();
    const ofRun = widget && !isAhead(widget) && (run.running ? running() : idle(widget));
    const isWritten = widget && native.setWidgetState({ ...common(), ...ofRun });
    written = isWritten ? inputs : [];
    if (!isWritten) core.retrySoon();
  };
}
