import { afterEach, expect, test } from 'vitest';
import { i18nLanguage, richText, setI18nLanguage, t, translate } from './i18n';

afterEach(() => setI18nLanguage('en'));

test('a count chooses the plural form', () => {
  expect(t('home.celebration.sessionsToday', { count: 1 })).toBe('1 session today');
  expect(t('home.celebration.sessionsToday', { count: 0 })).toBe('0 sessions today');
});

test.each([
  ['Maths', 'Studying Maths'],
  ['\u202eMaths', 'Studying Maths'],
  ['\u2069جبر', 'Studying \u2068جبر\u2069'],
])('the name %j can’t change the direction of its sentence', (subject, text) => {
  expect(t('home.status.studying', { subject })).toBe(text);
});

test('a right-to-left text keeps a Latin value together, but adds no marks to a link', () => {
  setI18nLanguage('ur');
  expect(translate('none', { start: '9 AM', end: '10:00', name: 'ada' }, '{{start}} {{end}} @{{name}}')).toBe(
    '\u20689 AM\u2069 10:00 \u2068@ada\u2069',
  );
  expect(translate('none', { link: 'https://example.com' }, '{{link}}')).toBe('https://example.com');
});

test('a language without the text falls back to English, then to the default, then to the key', () => {
  setI18nLanguage('de');
  expect(i18nLanguage()).toBe('de');
  expect(t('common.done')).toBe('Done');
  expect(translate('common.nothing', {}, 'else')).toBe('else');
  expect(translate('common.constructor')).toBe('common.constructor');
});

test('a wrong key or a missing value does not compile, and would show the key or placeholder', () => {
  // @ts-expect-error
  expect(t('common.wrong')).toBe('common.wrong');
  // @ts-expect-error
  expect(t('timer.duration.hm', { h: 1 })).toBe('1h {{m}}m');
  const either = ['timer.duration.m', 'common.done'] as const;
  // @ts-expect-error
  expect(either.map((key) => t(key))).toEqual(['{{m}}m', 'Done']);
});

test('a value that ends in a full stop is not followed by another one', () => {
  expect(t('regional.timeSample', { time: '8:00 a.m.' })).toBe('Session times show as 8:00 a.m.');
});

test('a percentage stays on one line', () => {
  setI18nLanguage('de');
  expect(translate('none', { pct: 8 }, 'Ziel: {{pct}} % ')).toBe('Ziel: 8\u00a0% ');
});

test('an empty text is not replaced by its key', () => {
  expect(t('wrapped.personality.gettingStarted.window')).toBe('');
});

test.each(['{{time}}', '$t(common.done)', '$&', '<b>x</b>', 'a & b'])(
  'the value %s is shown as typed',
  (value) => {
    expect(t('regional.timeSample', { time: value })).toBe(`Session times show as ${value}.`);
    expect(richText('timer.finishesAt', { time: value })).toEqual([
      { text: 'Finishes ~ ' },
      { tag: 'b', text: value },
    ]);
  },
);
