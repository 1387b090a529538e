import { expect, test } from 'vitest';
import { DAY_MS, MINUTE_MS } from '@/core/time';
import type { ChatOutboxItem } from '../engine/types';
import type { ChatMessage } from '../records';
import { albumClientId } from '../rules';
import { buildChatRows } from './rows';

const NOON = new Date(2026, 2, 11, 12).getTime();
const ALBUM = 'a'.repeat(32);
const IMAGE = { name: `${'b'.repeat(32)}.jpg`, w: 4, h: 3 };

const piece = (index: number) => ({ clientId: albumClientId(ALBUM, index), image: IMAGE });

/** Both the given messages and the returned rows are oldest first. */
function rowsOf(given: Partial<ChatMessage>[], more: Partial<Parameters<typeof buildChatRows>[0]> = {}) {
  const messages = given.map((message, index) => ({
    ...{ seq: index + 1, rev: 1, clientId: `c${index}`, sender: 'bob', text: 'hi', createdAt: NOON },
    ...{
      replyTo: null,
      reply: null,
      image: null,
      mentions: [],
      reactions: {},
      state: 0 as const,
      ...message,
    },
  }));
  return buildChatRows({
    messages: messages.reverse(),
    pending: [],
    more: true,
    meId: 'me',
    ...more,
  }).reverse();
}

const keysOf = (...values: Parameters<typeof rowsOf>) =>
  rowsOf(...values).map(({ key }) => key.replace(ALBUM, ''));

test('consecutive bubbles are interrupted by another sender, a pause, a new day and the unread divider', () => {
  const later = { createdAt: NOON + 10 * MINUTE_MS + 1 };
  const tomorrow = { createdAt: NOON + DAY_MS };
  const rows = rowsOf(
    [{}, { createdAt: NOON + 5 * MINUTE_MS }, later, { ...later, sender: 'me' }, tomorrow, tomorrow],
    {
      more: false,
      readMark: 5,
    },
  );
  expect(rows.map((row) => (row.kind === 'msg' ? row.first : row.key))).toEqual([
    ...['d-2026-03-11', true, false, true, true],
    ...['d-2026-03-12', true, 'unread-6', true],
  ]);
});

test("the unread divider is above the first unread message, not above the reader's own one before it", () => {
  const keys = keysOf([{}, { sender: 'me' }, {}], { readMark: 1 });
  expect(keys).toEqual(['m-bob-c0', 'm-me-c1', 'unread-3', 'm-bob-c2']);
});

test('an album is one row while it is being sent, and if it is split, its parts have different keys', () => {
  const unsent = (index: number): ChatOutboxItem => ({
    ...{ clientId: piece(index).clientId, groupId: 'g', text: '', replyTo: null, createdAt: NOON },
    ...{ image: { uri: 'photo', w: 4, h: 3 }, status: 'sending', error: null },
  });
  expect(rowsOf([{ ...piece(0), sender: 'me' }], { pending: [0, 1, 2].map(unsent) })).toMatchObject([
    { key: `a-${ALBUM}`, album: [{ m: { seq: 1 } }, { m: { seq: -1 } }, { m: { seq: -1 } }] },
  ]);
  expect(keysOf([piece(0), piece(1), { sender: 'cleo' }, piece(2), piece(3)])).toEqual([
    'a--1',
    'm-cleo-c2',
    'a-',
  ]);
  expect(keysOf([{ ...piece(0), state: 1, image: null }, piece(1), piece(2)])).toEqual(['a-']);
  expect(keysOf([piece(0), piece(1)], { blocked: ['bob'] })).toEqual(['m-bob-al-0', 'm-bob-al-1']);
});

test('a photo with a forged name is removed, and so is a forged thumbnail', () => {
  const rows = rowsOf([
    { image: { ...IMAGE, name: '../../me' } },
    { image: { ...IMAGE, thumb: 'https://spy' } },
  ]);
  expect(rows.map((row) => row.kind === 'msg' && row.m.image)).toEqual([null, IMAGE]);
});
