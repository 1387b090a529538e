import { expect, test } from 'vitest';
import { MINUTE_MS } from '@/core/time';
import { countingOf } from './widgetTaps';

/** Turns a text such as "20 pause, 30 resume", in minutes, into commands for a run that begins at 1. */
function deedsOf(text: string, firstId: number, more = {}): Parameters<typeof countingOf>[0] {
  return text.split(', ').flatMap((deed, index) => {
    const [minute, type] = deed.split(' ') as [string, 'pause'];
    return type
      ? [{ id: firstId + index, story: 1, runId: 1, type, at: Number(minute) * MINUTE_MS, ...more }]
      : [];
  });
}

// Each row: its name, what the app reports with exact times, what it knows only as a sum, the taps that
// reached the server, and what counts.
test.each([
  ['nothing heard', '60 stop', '20 pause, 40 resume', '', '20 pause, 40 resume, 60 stop'],
  [
    'all heard',
    '60 stop',
    '20 pause, 40 resume',
    '10 pause, 20 resume, 30 pause, 40 resume',
    '10 pause, 20 resume, 30 pause, 40 resume, 60 stop',
  ],
  [
    'all but the last resume heard',
    '60.001 stop',
    '30 pause, 60 resume',
    '10 pause, 20 resume, 30 pause',
    '10 pause, 20 resume, 30 pause, 50 resume, 60 stop',
  ],
  [
    'one pause not heard',
    '60 stop',
    '20 pause, 50 resume',
    '10 pause, 20 resume',
    '20 pause, 50 resume, 60 stop',
  ],
  [
    'paused in the app, too',
    '50 pause, 55 resume, 60 stop',
    '20 pause, 40 resume',
    '10 pause, 30 resume',
    '10 pause, 30 resume, 50 pause, 55 resume, 60 stop',
  ],
])('%s', (_, known, summed, tapped, expected) => {
  const told = [...deedsOf(known, 1), ...deedsOf(summed, 10, { isSum: true })];
  const counting = [...countingOf(told, deedsOf(tapped, 20)).values()];
  const texts = counting
    .sort((a, b) => a.at - b.at)
    .map(({ at, type }) => `${Math.round(at / MINUTE_MS)} ${type}`);
  expect(texts.join(', ')).toBe(expected);
});

test('a resumed block has as much time left as the phone reports', () => {
  const block = deedsOf('35 stop', 1);
  const sum = [
    ...deedsOf('25 pause', 10, { isSum: true, leftMs: 0 }),
    ...deedsOf('35 resume', 11, { isSum: true, closesSum: true }),
  ].map((deed) => ({ ...deed, at: deed.at - 1 }));
  const counting = countingOf([...block, ...sum], deedsOf('10 pause, 20 resume', 20));
  expect(counting.get(21)).toMatchObject({ type: 'resume', leftMs: 15 * MINUTE_MS });
});
