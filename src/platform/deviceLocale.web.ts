import type { DeviceLocale } from './deviceLocale';

interface WeekInfo {
  /** 1 = Monday to 7 = Sunday. */
  firstDay: number;
}

type LocaleWithWeek = Intl.Locale & { getWeekInfo?(): WeekInfo; weekInfo?: WeekInfo };

export function deviceLocale(): DeviceLocale {
  const clock = new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions();
  const tags = globalThis.navigator?.languages?.length ? navigator.languages : [clock.locale];
  const locale: LocaleWithWeek = new Intl.Locale(tags[0] ?? clock.locale);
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
