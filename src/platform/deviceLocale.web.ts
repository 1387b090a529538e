import type { DeviceLocale } from './deviceLocale';

interface WeekInfo {
  /** 1 = Monday to 7 = Sunday. */
  firstDay: number;
}

type LocaleWithWeek = Intl.Locale & { getWeekInfo?(): WeekInfo; weekInfo?: WeekInfo };

/** Cuts off what some systems add to a tag, as in "en-US@posix". Drops a tag without a language, like "C". */
function valid(tag: string): string[] {
  try {
    return Intl.getCanonicalLocales(tag.replace(/[^a-z\d-].*/i, ''));
  } catch {
    return [];
  }
}

export function deviceLocale(): DeviceLocale {
  const clock = new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions();
  const chosen = (globalThis.navigator?.languages ?? []).flatMap(valid);
  const tags = chosen.length > 0 ? chosen : [clock.locale];
  const locale: LocaleWithWeek = new Intl.Locale(tags[0]!);
  const firstDay = (locale.getWeekInfo?.() ?? locale.weekInfo)?.firstDay;
  return {
    tags,
    language: locale.language,
    region: locale.region,
    firstWeekday: firstDay && (firstDay % 7) + 1,
    uses24h: clock.hour12 === undefined ? undefined : !clock.hour12,
    timeZone: clock.timeZone,
  };
}
