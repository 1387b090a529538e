import { APP_COLORS, FALLBACK_ACCENT } from '@/core/theme';
import type { AppSettings } from '@/store/settings';
import type { NotificationPermission } from '@/timer/notifications/notificationPermission';
import { trimName } from '@/utils/names';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';

// Analytics reports these ids, so their values must never change.
export const STEP_WELCOME = 0;
export const STEP_SUBJECTS = 2;
export const STEP_GOAL = 3;
export const STEP_NOTIFICATIONS = 4;
export const STEP_METRICS = 6;
export const STEP_APP_BLOCKER = 7;
export const STEP_GROUPS = 8;

export const STEP_ORDER = [
  STEP_WELCOME,
  STEP_GROUPS,
  STEP_METRICS,
  STEP_APP_BLOCKER,
  STEP_SUBJECTS,
  STEP_GOAL,
  STEP_NOTIFICATIONS,
] as const;

export type Step = (typeof STEP_ORDER)[number];

/** The steps that make sense on this device. */
export const activeSteps = (permission: NotificationPermission, hasAppBlocker: boolean) =>
  STEP_ORDER.filter(
    (step) =>
      (step !== STEP_APP_BLOCKER || hasAppBlocker) &&
      (step !== STEP_NOTIFICATIONS || permission === 'askable'),
  );

export interface OnboardingSubject {
  readonly name: string;
  readonly color: string;
}

type Chosen = readonly OnboardingSubject[];

const MAX_CHIPS = 8;

const sameName = (a: string, b: string) => a.toLowerCase() === b.toLowerCase();

export const findSubject = (chosen: Chosen, name: string) =>
  chosen.find((subject) => sameName(subject.name, name));

/** Adds a subject, in the first free colour. Returns undefined if the name is empty or already taken. */
export function withSubject(chosen: Chosen, typed: string): Chosen | undefined {
  const name = trimName(typed);
  if (!name || sameName(name, DEFAULT_SUBJECT) || findSubject(chosen, name)) return undefined;
  const free = APP_COLORS.find(({ primary }) => chosen.every(({ color }) => color !== primary));
  return [...chosen, { name, color: free?.primary ?? FALLBACK_ACCENT }];
}

/** Returns the chosen subjects and then the remaining suggestions, as many as fit into the grid. */
export const subjectChips = (chosen: Chosen, suggestions: readonly string[]) =>
  [...chosen.map(({ name }) => name), ...suggestions.filter((name) => !findSubject(chosen, name))].slice(
    0,
    MAX_CHIPS,
  );

export const buildSubjectPayload = (chosen: Chosen): Pick<AppSettings, 'subjects' | 'subject_colors'> => ({
  subjects: [DEFAULT_SUBJECT, ...chosen.map(({ name }) => name)],
  subject_colors: new Map(chosen.map(({ name, color }) => [name, color])),
});
