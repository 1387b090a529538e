export const ZONES = ['Europe/London', 'Europe/Berlin', 'Asia/Kolkata', 'America/New_York'];

export interface Subject {
  name: string;
  isListed: boolean;
}

/** What became of a subject. */
interface Happening extends Subject {
  readonly subject: Subject;
}

type Known = ReadonlySet<Happening>;

/** A device, a file or a server: what it has certainly heard of, and what it may have heard of besides. */
export interface Place {
  known: Known;
  perhaps: Known;
}

export const UNAWARE: Readonly<Place> = { known: new Set(), perhaps: new Set() };

export interface Study {
  seconds: number;
  start: number;
  zone: string;
  subject: Subject;
  notes: string | null;
}

const formats = new Map(
  ZONES.map((timeZone) => [
    timeZone,
    new Intl.DateTimeFormat('en-US', {
      timeZone,
      hourCycle: 'h23',
      ...{ year: 'numeric', month: 'numeric', day: 'numeric' },
      ...{ hour: 'numeric', minute: 'numeric', second: 'numeric' },
    }),
  ]),
);

function dayOnTheWall(instant: number, zone: string, dayStart: string): string {
  const parts = formats.get(zone)!.formatToParts(instant);
  const [year, month, day, hour, minute] = ['year', 'month', 'day', 'hour', 'minute'].map((type) =>
    Number(parts.find((part) => part.type === type)!.value),
  );
  const [startHour, startMinute] = dayStart.split(':').map(Number);
  return new Date(Date.UTC(year!, month! - 1, day, hour! - startHour!, minute! - startMinute!))
    .toISOString()
    .slice(0, 10);
}

/** The instant at which the day that holds the start ends, or the end if that comes first. */
export function endOfDay(start: number, end: number, zone: string, dayStart: string): number {
  const day = dayOnTheWall(start, zone, dayStart);
  let [last, next] = [start, end];
  if (dayOnTheWall(end - 1, zone, dayStart) === day) return end;
  while (next - last > 1) {
    const middle = Math.floor((last + next) / 2);
    if (dayOnTheWall(middle, zone, dayStart) === day) last = middle;
    else next = middle;
  }
  return next;
}

/** The sum of each key's seconds. */
export function sums(list: readonly (readonly [key: string, seconds: number])[]) {
  const total = new Map<string, number>();
  for (const [key, seconds] of list) total.set(key, (total.get(key) ?? 0) + seconds);
  return Object.fromEntries([...total].sort());
}

/**
 * What a student did, by the clocks on the walls, and who has heard of it. It knows nothing of rows, stamps and records.
 */
export function createChronicle() {
  const all: Subject = { name: 'All', isListed: true };
  const happenings: Happening[] = [];
  const studies = new Set<Study>();
  /** No two lengths are alike, so a length tells whose row it is, and whether it is up to date. */
  const byLength = new Map<number, Study>();

  const together = (a: Known, b: Known): Known =>
    new Set(happenings.filter((one) => a.has(one) || b.has(one)));

  function hear(listener: Place, { known, perhaps }: Place): void {
    listener.known = together(listener.known, known);
    listener.perhaps = together(listener.perhaps, perhaps);
  }

  function listedAs(name: string, known: Known): Subject | undefined {
    const last = new Map([...known].map((happening) => [happening.subject, happening]));
    return [...last.values()].find((one) => one.isListed && one.name === name)?.subject;
  }

  return {
    all,
    hear,

    /** The listed subject of that name. Undefined also while it depends on what the place has heard. */
    subjectCalled({ known, perhaps }: Place, name: string): Subject | undefined {
      if (name === all.name) return all;
      const subject = listedAs(name, known);
      return subject === listedAs(name, perhaps) ? subject : undefined;
    },

    /** The subject that has the name now, listed or not. */
    ownerOf: (name: string) => happenings.find(({ subject }) => subject.name === name)?.subject,
    isListed: (name: string) => happenings.some(({ subject }) => subject.isListed && subject.name === name),

    /** Every subject that was ever called so is known to the last. */
    knowsAllOf: ({ known }: Place, name: string) =>
      happenings
        .filter(({ subject }) => happenings.some((one) => one.subject === subject && one.name === name))
        .every((one) => known.has(one)),

    happen(place: Place, subject: Subject, change: Partial<Subject>): void {
      Object.assign(subject, change);
      happenings.push({ subject, ...subject });
      const news = new Set([happenings.at(-1)!]);
      hear(place, { known: news, perhaps: news });
    },

    isNewLength: (seconds: number) => !byLength.has(seconds),
    studyOf: (seconds: number) => byLength.get(seconds),
    isAlive: (study: Study | undefined): study is Study => study !== undefined && studies.has(study),

    note(study: Study): void {
      studies.add(study);
      byLength.set(study.seconds, study);
    },
    erase: (study: Study) => studies.delete(study),

    /** What every device has to show in the end. */
    summary: (dayStart: string) => ({
      seconds: sums(
        [...studies].map(({ start, zone, subject, seconds }) => [
          `${dayOnTheWall(start, zone, dayStart)} ${subject.name}`,
          seconds,
        ]),
      ),
      notes: [...studies].map(({ notes }) => notes).sort(),
      subjects: [all, ...new Set(happenings.map(({ subject }) => subject).filter(({ isListed }) => isListed))]
        .map(({ name }) => name)
        .sort(),
    }),
  };
}
