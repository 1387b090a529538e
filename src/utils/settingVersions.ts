import type { GoalSchedule } from './goal';

/** Settings as devices exchange them: the value of each setting by its name, and `changed_at`. */
export interface SettingsVersion {
  /** When the student last changed each setting, by its name. Older versions of the app leave this out. */
  readonly changed_at?: Readonly<Record<string, number>>;
}

type Members = Readonly<Record<string, unknown>>;

const textOf = (settings: object, name: string) => JSON.stringify((settings as Members)[name]);
const stampOf = ({ changed_at }: SettingsVersion, name: string) => changed_at?.[name] ?? 0;

/**
 * The student chooses these two settings at once, so a change to one also counts for the other. Otherwise, an
 * older weekly plan would hide a newer goal for every day.
 */
const GOAL: readonly string[] = ['goal_hours', 'goal_by_day'] satisfies (keyof GoalSchedule)[];
const chosenWith = (name: string) => (GOAL.includes(name) ? GOAL : [name]);

/** Sorted by name, because settings are compared as text. */
const stampsOf = (names: readonly string[], stamp: (name: string) => number) =>
  Object.fromEntries(
    names
      .map((name) => [name, stamp(name)] as const)
      .filter(([name, at]) => name !== 'changed_at' && at > 0)
      .sort(),
  );

/**
 * Returns the stamps of all settings after a change. A changed setting gets a later stamp than it had, even if
 * that came from a clock that is ahead.
 */
export const stampsAfter = (before: SettingsVersion, next: object, now: number) =>
  stampsOf([...new Set([...Object.keys(before), ...Object.keys(next)])], (name) => {
    const choice = chosenWith(name);
    const isChanged = choice.some((one) => ![undefined, textOf(before, one)].includes(textOf(next, one)));
    return isChanged
      ? Math.max(now, ...choice.map((one) => stampOf(before, one) + 1))
      : stampOf(before, name);
  });

/**
 * Joins two versions of the settings. For each setting the later change wins, and a version that lacks a
 * setting doesn't count for it. Older versions of the app send no `changed_at`. Then a value that differs from
 * `agreed`, the last version that both sides had, wins over one that doesn't.
 */
export function joinedSettings<Version extends SettingsVersion>(
  ours: Version,
  theirs: Partial<Version>,
  agreed: SettingsVersion = {},
): Version {
  function isTheirs(name: string): boolean {
    const [our, their, old] = [ours, theirs, agreed].map((version) => textOf(version, name));
    if (their === undefined || our === undefined) return our === undefined;
    const laterBy = stampOf(theirs, name) - stampOf(ours, name);
    const isTimed = theirs.changed_at !== undefined || old === undefined;
    if (isTimed && laterBy !== 0) return laterBy > 0;
    // The same change may lead to different values on two devices, because each joins the changed subjects with
    // its own. Both have to choose the same value here, or they would keep swapping them.
    if (isTimed && stampOf(ours, name) > 0) return their < our;
    return our === old || their !== old;
  }
  const names = [...new Set([...Object.keys(ours), ...Object.keys(theirs)])];
  const sideOf = (name: string) => (isTheirs(name) ? theirs : ours);
  return {
    ...Object.fromEntries(names.map((name) => [name, (sideOf(name) as Members)[name]])),
    changed_at: stampsOf(names, (name) => stampOf(sideOf(name), name)),
  } as unknown as Version;
}
