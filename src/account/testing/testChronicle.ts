export const ZONES = ['Europe/London', 'Europe/Berlin', 'Asia/Kolkata', 'America/New_York'];

export interface Subject {
  name: string;
  isListed: boolean;
}

/** A change of a subject: what it is called afterwards, and whether it is listed. */
interface Happening extends Subject {
  readonly subject: Subject;
}

type Known = ReadonlySet<Happening>;

/** A device, a file or a server, with the changes that it certainly knows, and all that it may know. */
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

/** Returns when the day of `start` ends, or `end` if that comes first. */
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

export function sums(list: readonly (readonly [key: string, seconds: number])[]) {
  const total = new Map<string, number>();
  for (const [key, seconds] of list) total.set(key, (total.get(key) ?? 0) + seconds);
  return Object.fromEntries([...total].sort());
}

/**
 * Records what a student did, in local time, and which places know of it. Tests compare the app with it, so
 * it uses none of the app's rows, stamps and deletion records.
 */
export function createChronicle() {
  const all: Subject = { name: 'All', isListed: true };
  const happenings: Happening[] = [];
  const studies = new Set<Study>();
  /** Each length is used only once, so it tells which study a row is, and whether the row is up to date. */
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

    /**
     * Returns the listed subject of that name. Undefined if there is none, or if the place may lack a change
     * that matters for this.
     */
    subjectCalled({ known, perhaps }: Place, name: string): Subject | undefined {
      if (name === all.name) return all;
      const subject = listedAs(name, known);
      return subject === listedAs(name, perhaps) ? subject : undefined;
    },

    /** Returns the subject that has the name now, listed or not. */
    ownerOf: (name: string) => happenings.find(({ subject }) => subject.name === name)?.subject,
    isListed: (name: string) => happenings.some(({ subject }) => subject.isListed && subject.name === name),

    /** Whether the place knows every change of all subjects that ever had this name. */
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

    /** Returns what every device has to show in the end. */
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
