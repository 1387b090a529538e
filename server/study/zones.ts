import type { DayKey } from '@/utils/rows';

const formats = new Map<string | undefined, Intl.DateTimeFormat>();

function formatIn(timeZone: string | undefined): Intl.DateTimeFormat {
  try {
    // Canada writes dates as day keys are.
    const format = formats.get(timeZone) ?? new Intl.DateTimeFormat('en-CA', { timeZone });
    formats.set(timeZone, format);
    return format;
  } catch {
    return formatIn(undefined);
  }
}

/** The date of an instant in a time zone; in the server's own, where that is unknown. */
export const dayIn = (zone: string | undefined, instant: number): DayKey => formatIn(zone).format(instant);
