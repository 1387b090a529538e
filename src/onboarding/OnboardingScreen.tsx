/*
 * Runs the onboarding as a list of steps, recomputed on each render from the notification
 * permission and the app blocker's availability. The current step is stored by its identity, and
 * its position in that list decides what the back and continue buttons do. Subjects, draft and
 * goal are held here and handed to the step views. Continuing past the last step saves everything
 * in one call, and the screen is left only if that succeeds.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { AnalyticsEvents, track } from '@/core/analytics';
import { useTranslation } from '@/core/i18n';
import { useText } from '@/core/tokens';
import { useScreenMetrics } from '@/core/useScreenMetrics';
import { widgetBridge } from '@/modules/marlevo-widget';
import { useSubjectSuggestions } from '@/subjects/useSubjectSuggestions';
import type { NotificationPermission } from '@/timer/notifications/notificationPermission';
import { notifications } from '@/timer/notifications/notifications';
import { useSave } from '@/timer/saving';
import { useSetting } from '@/timer/useSetting';
import { impactAsync, notificationAsync, selectionAsync } from '@/ui';
import { GOAL_DEFAULT } from '@/utils/goal';
import { FlowFrame } from './FlowFrame';
import {
  activeSteps,
  buildSubjectPayload,
  findSubject,
  type OnboardingSubject,
  STEP_APP_BLOCKER,
  STEP_GOAL,
  STEP_GROUPS,
  STEP_METRICS,
  STEP_NOTIFICATIONS,
  STEP_ORDER,
  STEP_SUBJECTS,
  STEP_WELCOME,
  type Step,
  withSubject,
} from './flow';
import { stepSizes } from './sizes';
import { StepAppBlocker } from './steps/StepAppBlocker';
import { StepGoal } from './steps/StepGoal';
import { StepGroups } from './steps/StepGroups';
import { StepMetrics } from './steps/StepMetrics';
import { StepNotifications } from './steps/StepNotifications';
import { StepSubjects } from './steps/StepSubjects';
import { StepWelcome } from './steps/StepWelcome';

/**
 * How long the screen stays, still busy, after a successful save.
 */
const LEAVE_AFTER_MS = 1000;

/** Reports each step the first time it is reached. */
function useStepReports(step: Step) {
  // Starts below the first index, so that index 0 counts as new. Going 0, 1, 2, back to 1 and on
  // to 2 and 3 reports 0, 1, 2 and 3 once each. Indexes come from STEP_ORDER, which doesn't shift
  // when the list of active steps changes.
  const farthest = useRef(-1);
  useEffect(() => {
    const index = STEP_ORDER.indexOf(step);
    if (index <= farthest.current) return;
    farthest.current = index;
    track(AnalyticsEvents.onboardingStepViewed, { step });
  }, [step]);
}

/**
 * The onboarding of new users. It keeps everything that has to outlast a step, and stores nothing before the
 * end.
 */
export function OnboardingScreen({ onComplete }: { onComplete: () => void }) {
  const { t } = useTranslation();
  const sizes = stepSizes(useScreenMetrics(false), useText());
  const accent = useSetting('primary_color');
  const reminderTime = useSetting('reminder_time');
  const saveSettings = useSave();
  const { suggestions } = useSubjectSuggestions();

  const [step, setStep] = useState<Step>(STEP_WELCOME);
  // Assumed until the real permission arrives, so the list of steps may change shortly after the
  // first render.
  const [permission, setPermission] = useState<NotificationPermission>('askable');
  const [subjects, setSubjects] = useState<readonly OnboardingSubject[]>([]);
  const [draft, setDraft] = useState('');
  const [goal, setGoal] = useState(GOAL_DEFAULT);
  const [busy, setBusy] = useState(false);
  // A second press can come before the re-render that disables the button.
  const finishing = useRef(false);

  useEffect(() => void notifications.getNotificationPermission().then(setPermission), []);
  useStepReports(step);

  const steps = activeSteps(permission, widgetBridge.appBlockerAvailable);
  // A step that has dropped out of the list counts as position 0. A bare indexOf would give -1,
  // and continuing would then lead to the first step.
  const position = steps.includes(step) ? steps.indexOf(step) : 0;

  // Uses the subjects of the render it was called from, so the subjects step must not be the last:
  // a draft added by the same press would be left out.
  async function finish() {
    if (finishing.current) return;
    finishing.current = true;
    setBusy(true);
    const saved = await saveSettings({
      goal_hours: goal,
      ...buildSubjectPayload(subjects),
      onboarding_complete: true,
    });
    // Sent after each attempt: a failed save and a successful retry give two events, with saved
    // false, then true.
    track(AnalyticsEvents.onboardingCompleted, { skipped: false, saved });
    if (saved) {
      notificationAsync('success');
      setTimeout(onComplete, LEAVE_AFTER_MS);
      return;
    }
    // Only a failed save unlocks the buttons, so that the user can try again. After a success they
    // stay locked until the screen is left.
    finishing.current = false;
    setBusy(false);
  }

  function addSubject(name: string) {
    // Nothing to add gives no new list; the draft then stays as it is.
    const more = withSubject(subjects, name);
    if (!more) return;
    selectionAsync();
    setSubjects(more);
    setDraft('');
  }

  function advance() {
    // A subject that was typed but not added counts too.
    if (step === STEP_SUBJECTS) addSubject(draft);
    // The target comes from this render's position, so a second press before the re-render sets
    // the same step again and skips none.
    const next = steps[position + 1];
    if (next === undefined) return void finish();
    impactAsync('light');
    setStep(next);
  }

  function allowNotifications() {
    // Checked before advance(), which may set the flag itself. A further press during the save
    // thus doesn't ask again. The answer isn't awaited.
    if (!finishing.current) void notifications.primeNotifications('onboarding');
    advance();
  }

  function toggleSubject(name: string) {
    const chosen = findSubject(subjects, name);
    if (!chosen) return addSubject(name);
    selectionAsync();
    // Compares by identity, so findSubject has to return the list's own object, not a copy.
    setSubjects(subjects.filter((subject) => subject !== chosen));
  }

  // Only the current step's element is mounted, so a step loses its local state when it is left.
  const views: Record<Step, ReactNode> = {
    [STEP_WELCOME]: <StepWelcome {...sizes} accent={accent} />,
    [STEP_GROUPS]: <StepGroups {...sizes} accent={accent} />,
    [STEP_METRICS]: <StepMetrics {...sizes} accent={accent} />,
    [STEP_APP_BLOCKER]: <StepAppBlocker {...sizes} accent={accent} />,
    [STEP_SUBJECTS]: (
      <StepSubjects
        {...sizes}
        subjects={subjects}
        suggestions={suggestions}
        draft={draft}
        onDraftChange={setDraft}
        onAdd={addSubject}
        onToggle={toggleSubject}
      />
    ),
    [STEP_GOAL]: <StepGoal {...sizes} goal={goal} onChange={setGoal} />,
    [STEP_NOTIFICATIONS]: (
      <StepNotifications
        {...sizes}
        accent={accent}
        reminderTime={reminderTime}
        goalHours={goal}
        subject={subjects[0]?.name ?? suggestions[0] ?? t('onboarding.fallbackSubject')}
      />
    ),
  };

  // On this step both buttons advance, but only the main one asks for the permission first.
  const asks = step === STEP_NOTIFICATIONS;
  const label = asks ? 'allowNotifications' : step === STEP_WELCOME ? 'getStarted' : 'continue';
  return (
    <FlowFrame
      accent={accent}
      position={position}
      total={steps.length}
      busy={busy}
      label={t(`onboarding.${label}`)}
      onPress={asks ? allowNotifications : advance}
      onBack={() => setStep(steps[position - 1] ?? STEP_WELCOME)}
      onNotNow={asks ? advance : undefined}
    >
      {views[step]}
    </FlowFrame>
  );
}
