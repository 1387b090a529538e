import type { GoalSchedule } from './goal';

/** Settings as they travel between devices. */
export interface SettingsVersion {
  /** When the student last changed each one, by its name. Older versions leave this out. */
  readonly changed_at?: Readonly<Record<string, number>>;
}

type Members = Readonly<Record<string, unknown>>;

const textOf = (settings: object, name: string) => JSON.stringify((settings as Members)[name]);
const stampOf = ({ changed_at }: SettingsVersion, name: string) => changed_at?.[name] ?? 0;

/** The student chooses both at once: a plan of the week would hide a later goal for every day. */
const GOAL: readonly string[] = ['goal_hours', 'goal_by_day'] satisfies (keyof GoalSchedule)[];
const chosenWith = (name: string) => (GOAL.includes(name) ? GOAL : [name]);

/** In the order of the names, since settings are compared as text. */
const stampsOf = (names: readonly string[], stamp: (name: string) => number) =>
  Object.fromEntries(
    names
      .map((name) => [name, stamp(name)] as const)
      .filter(([name, at]) => name !== 'changed_at' && at > 0)
      .sort(),
  );

/** The stamps of settings after a change: later than all before, even by a clock that is ahead. */
export const stampsAfter = (before: SettingsVersion, next: object, now: number) =>
  stampsOf([...new Set([...Object.keys(before), ...Object.keys(next)])], (name) => {
    const choice = chosenWith(name);
    const isChanged = choice.some((one) => ![undefined, textOf(before, one)].includes(textOf(next, one)));
    return isChanged
      ? Math.max(now, ...choice.map((one) => stampOf(before, one) + 1))
      : stampOf(before, name);
  });

/**
 * What two versions make together. Per setting the later change wins, and one that a version lacks is no opinion of
 * it. Where no times tell, as from older versions, a value that still is as both last `agreed` gives way to the other.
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
    // One change may look different on two devices: each has joined the subjects with others. Unless both choose the
    // same version, they go on swapping theirs.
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
