import type { WidgetState } from '@/modules/marlevo-widget';
import { effectiveConfig } from '@/utils/pomodoro';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import type { TimerCore } from './timerCore';

/** Rises with everything that the user does on a widget and the pomodoro engine by itself. */
export const actionSeq = (widget: WidgetState) => Number(widget.pendingActionSeq ?? 0);

/** Keeps the state that the widgets show in line with the run and what they need around it. */
export function writeWidgetStateSync({
  services: { native },
  run,
  facts,
  plans,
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
    alarmEnabled: run.running ? plans.sessionAlarm : facts.settings.focus_alarm_enabled,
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
    const isListed = subjects.some((name) => name === widget.subject);
    // The next focus block goes by the subject chosen in the break.
    const subject = facts.pomo ? run.subject : (subjects[0] ?? DEFAULT_SUBJECT);
    const keepsView = widget.view === 'summary' || facts.pomo !== null;
    return {
      isRunning: false,
      paused: false,
      startEpochMs: 0,
      sessionStartEpochMs: 0,
      baseElapsedMs: 0,
      targetMs: 0,
      ...(!keepsView && { view: 'idle' as const }),
      ...((facts.pomo || !isListed) && withColor(subject)),
    };
  }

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
    // What the native side did with the run meanwhile stands until the app has followed it.
    const ofRun =
      widget && actionSeq(widget) === handledActionSeq && (run.running ? running() : idle(widget));
    const isWritten = widget && native.setWidgetState({ ...common(), ...ofRun });
    written = isWritten ? inputs : [];
    if (!isWritten) core.retrySoon();
  };
}
