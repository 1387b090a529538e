// Chrome claims to support Azerbaijani, but lacks its month and weekday names: it writes "M12 26, Sat".

const MONTHS = {
  long: 'yanvar fevral mart aprel may iyun iyul avqust sentyabr oktyabr noyabr dekabr'.split(' '),
  short: 'yan fev mar apr may iyn iyl avq sen okt noy dek'.split(' '),
  narrow: '1 2 3 4 5 6 7 8 9 10 11 12'.split(' '),
};

const WEEKDAYS = {
  long: ['bazar', 'bazar ertəsi', 'çərşənbə axşamı', 'çərşənbə', 'cümə axşamı', 'cümə', 'şənbə'],
  short: ['B.', 'B.E.', 'Ç.A.', 'Ç.', 'C.A.', 'C.', 'Ş.'],
  narrow: ['7', '1', '2', '3', '4', '5', '6'],
};

export interface DateWriter {
  /** Takes an instant, and writes its date or time in UTC. */
  format(instant: number): string;
}

const isAzerbaijani = (locale: string) => /^az(-[A-Z]{2})?$/.test(locale);

const lacksNames = () =>
  new Intl.DateTimeFormat('az', { month: 'long', timeZone: 'UTC' }).format(0).toLowerCase() !==
  MONTHS.long[0];

/**
 * Returns a formatter with Azerbaijani names ("26 dekabr 2026, şənbə") if they are needed and the device
 * lacks them.
 */
export function azerbaijaniStandIn(
  locale: string | undefined,
  { day, month, year, weekday }: Intl.DateTimeFormatOptions,
): DateWriter | undefined {
  if (!isAzerbaijani(locale ?? '') || !(month || weekday) || !lacksNames()) return undefined;
  const months = month && MONTHS[month === 'long' || month === 'short' ? month : 'narrow'];
  return {
    format(instant) {
      const date = new Date(instant);
      const parts = [day && date.getUTCDate(), months?.[date.getUTCMonth()], year && date.getUTCFullYear()];
      return [parts.filter(Boolean).join(' '), weekday && WEEKDAYS[weekday][date.getUTCDay()]]
        .filter(Boolean)
        .join(', ');
    },
  };
}
