/*
 * Checks that dates in Azerbaijani come out the same on a device that lacks the language's names.
 * A mocked Intl answers in English to imitate such a device.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { applyLocalePrefs } from '@/core/locale';
import { azerbaijaniStandIn } from './azerbaijaniDates';
import { formatDateParts } from './format';

/**
 * Taken before any mocking, so the mock can call the real constructor without calling itself.
 */
const { DateTimeFormat } = Intl;

function forgetAzerbaijani() {
  // Must be a normal function, since arrow functions can't be called with `new`.
  vi.spyOn(Intl, 'DateTimeFormat').mockImplementation(function withoutNames(_locale, options) {
    return new DateTimeFormat('en', options);
  });
}

afterEach(() => vi.restoreAllMocks());

test.each<Intl.DateTimeFormatOptions>([
  { month: 'long', year: 'numeric' },
  { month: 'short', day: 'numeric' },
  { weekday: 'short' },
  { weekday: 'narrow' },
  { weekday: 'long', day: 'numeric', month: 'long', year: 'numeric' },
])('a device without the Azerbaijani names writes %o like one that has them', (options) => {
  // The 26ths of 2026 cover all twelve months and all seven weekdays.
  const dates = Array.from({ length: 12 }, (_, month) => new Date(2026, month, 26));
  const expected = dates.map((date) => new DateTimeFormat('az', options).format(date));
  forgetAzerbaijani();
  applyLocalePrefs({ language: 'az', deviceRegion: 'US', localeOverride: '', weekStart: 'monday' });
  expect(dates.map((date) => formatDateParts(date, options))).toEqual(expected);
});

test('the stand-in isn’t used for names that the device has, for clock times or for other languages', () => {
  // Must run before the mock, while the device still has the names.
  expect(azerbaijaniStandIn('az-AZ', { month: 'long' })).toBeUndefined();
  forgetAzerbaijani();
  expect(azerbaijaniStandIn('az-AZ', { hour: 'numeric' })).toBeUndefined();
  expect(azerbaijaniStandIn('tr-AZ', { month: 'long' })).toBeUndefined();
});
