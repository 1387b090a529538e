import { afterEach, expect, test, vi } from 'vitest';
import { direction } from '@/platform/direction';
import { directionMark, dirIcon, rtlSign, syncLayoutDirection } from './direction';
import { kvStore } from './kvStore';

const NOW = Date.UTC(2026, 2, 11, 15);

afterEach(() => vi.restoreAllMocks());

test('arrows and offsets are mirrored in a right-to-left layout', () => {
  expect([dirIcon('chevron-left'), rtlSign()]).toEqual(['chevron-left', 1]);
  vi.spyOn(direction, 'isRtl').mockReturnValue(true);
  expect([dirIcon('chevron-left'), dirIcon('arrow-up'), rtlSign()]).toEqual([
    'chevron-right',
    'arrow-up',
    -1,
  ]);
});

test.each([
  ['50 XP من إنجازين', true, '\u200f'],
  ['\u2068Ada\u2069 הצטרפה', true, '\u200f'],
  ['50 من XP', true, ''],
  ['+50 XP', true, ''],
  ['\u2068علي\u2069 joined', false, '\u200e'],
  ['مرحبا Ada', false, ''],
])(
  '"%s" takes the layout’s direction only if it is in the app’s language (right to left: %s)',
  (text, rtl, mark) => {
    vi.spyOn(direction, 'isRtl').mockReturnValue(rtl);
    expect(directionMark(text)).toBe(mark);
  },
);

test.each([
  ['', true],
  [`rtl@${NOW - 5000}`, false],
  [`rtl@${NOW - 20_000}`, true],
  [`ltr@${NOW}`, true],
  ['rtl@soon', true],
])('with the last attempt stored as "%s", the app restarts: %s', (attempt, restarts) => {
  vi.spyOn(Date, 'now').mockReturnValue(NOW);
  kvStore.setItemSync('rtl_reload_attempt', attempt);
  const force = vi.spyOn(direction, 'force').mockReturnValue();
  const reload = vi.fn();
  syncLayoutDirection(true, reload);
  expect(force.mock.calls).toEqual(restarts ? [[true]] : []);
  expect(reload).toHaveBeenCalledTimes(restarts ? 1 : 0);
});

test('the app does not restart if it already has the right layout direction', () => {
  const reload = vi.fn();
  syncLayoutDirection(false, reload);
  expect(reload).not.toHaveBeenCalled();
});
