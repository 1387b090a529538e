/*
 * Tests how sessions are found by text and grouped by day. A session becomes one folded text of
 * subject, note and day words, a query becomes alternatives made of terms, and `matchesSearch`
 * brings the two together. The tables hold queries that must match and ones that must not, mostly
 * on accents, scripts and numbers.
 */
import { expect, test } from 'vitest';
import type { SessionRow } from '@/utils/rows';
import { groupSessionsByDay, matchesSearch, parseSearchQuery, sessionSearchEntry } from './notes';

const session = (fields: Partial<SessionRow>): SessionRow => ({
  id: 1,
  date: '2024-05-09',
  subject: 'Mathematics',
  duration: 60,
  shown_start: null,
  end_time: null,
  source: 'timer',
  notes: null,
  edited_at: null,
  cloud_dirty: 1,
  pomodoro: null,
  utc_offset: null,
  ...fields,
});

// Today is 10 May 2024. 3 finds March by its month number, but not 2023-12-13, where the 3s follow
// other digits. Commas separate alternatives, while words within one must all match: 9 May is both
// a Thursday and yesterday. A query of commas and spaces has no terms and finds nothing.
test.each([
  ['mat', '2024-05-09', true],
  ['3', '2024-03-20', true],
  ['3', '2023-12-13', false],
  ['physics, 2024-05', '2024-05-09', true],
  ['physics、march', '2024-05-09', false],
  ['thursday yesterday', '2024-05-09', true],
  ['yesterday', '2024-05-10', false],
  ['today chapter', '2024-05-10', true],
  ['4', '2024-05-10', true],
  [' , ', '2024-05-10', false],
])('"%s" finds a session of %s: %s', (query, date, found) => {
  const entry = sessionSearchEntry(session({ date, notes: 'Chapter\n4' }), new Date('2024-05-10T00:00'));
  expect(matchesSearch(entry, parseSearchQuery(query))).toBe(found);
});

// In "B1.2" the 2 doesn't stand by itself, so that row matches only because the whole word is also
// looked up. In "第12章" the number may touch letters that have no case.
test.each([
  ['ingilizce', 'İngilizce'],
  ['ışık', 'Işık'],
  ['زیستشناسی', 'زیست\u200cشناسی'],
  ['fisica', 'Física'],
  ['Física', 'Fi\u0301sica'],
  ['francais', 'FRANÇAIS'],
  ['dai so', 'Đại số'],
  ['елка', 'Ёлка'],
  ['اللغة', 'اللُّغة'],
  ['한국', '한국어'.normalize('NFD')],
  ['unit 3', 'Unit 3, exercises'],
  ['B1.2', 'B1.2'],
  ['1.3', 'Unit 1.3'],
  ['3:45', 'Until 3:45'],
  ['chapter 3', '(Chapter_3: waves)'],
  ['12', '第12章'],
])('"%s" finds the subject "%s"', (query, subject) => {
  expect(matchesSearch(sessionSearchEntry(session({ subject })), parseSearchQuery(query))).toBe(true);
});

// The fixture's day, 2024-05-09, has no 2 standing by itself, so its key can't cause a match.
test.each<[string, string]>([
  ...['13', 'B2', '2nd', '1/12', '1.2', '2:45', '2,5'].map((subject): [string, string] => ['2', subject]),
  // Unlike accents, the signs that differ in these rows make another word.
  ['가', '각'],
  ['दन', 'दिन'],
  ['มา', 'ม้า'],
  ['படம', 'பாடம்'],
  ['か', 'が'],
])('"%s" doesn’t find the subject "%s"', (query, subject) => {
  expect(matchesSearch(sessionSearchEntry(session({ subject })), parseSearchQuery(query))).toBe(false);
});

test('sessions are grouped by day, the latest first', () => {
  const rows = [
    session({ id: 1, date: '2024-05-09' }),
    session({ id: 2, shown_start: 5 }),
    session({ id: 3, shown_start: 5 }),
    session({ id: 4, date: '2024-05-10' }),
  ];
  const groups = groupSessionsByDay(rows).map(({ date, total, data }) => [
    date,
    total,
    data.map(({ id }) => id),
  ]);
  // Sessions 2 and 3 start together, so the higher id comes first. Session 1 has no start, counts
  // as 0 and comes last.
  expect(groups).toEqual([
    ['2024-05-10', 60, [4]],
    ['2024-05-09', 180, [3, 2, 1]],
  ]);
});
