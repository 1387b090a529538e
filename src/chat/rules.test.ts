/*
 * Pins down the text rules for chat messages: normal form, link detection, previews, mentions and
 * name colours. Most cases sit right at a boundary, so a small change to a pattern or to the order
 * of steps shows up here.
 */
import { expect, test } from 'vitest';
import {
  insertMention,
  markMentions,
  mentionAtCursor,
  mentionedUsernames,
  removeWholeMention,
  splitMentions,
} from './mentions';
import { nameColor } from './names';
import { hasLink, messagePreview, normalizeText } from './rules';

/**
 * A flag emoji spelled with tag characters. They are invisible, but removing them would leave a
 * plain black flag.
 */
const FLAG = '🏴\u{e0067}\u{e0062}\u{e0073}\u{e0063}\u{e0074}\u{e007f}';

// The third case depends on the order of steps: line ends are trimmed while the zero-width space
// still shields the blank before it, so that blank survives.
test.each([
  ['a \r\n\r\n\r\n\r\nb\t', 'a\n\nb'],
  [' \n\u200b\u2028 ', ''],
  ['a \u200b\nb', 'a \nb'],
  ['e\u0301\u00ad\u202e\tx', 'é x'],
  [`👩\u200d👧${FLAG}`, `👩\u200d👧${FLAG}`],
])('the normal form of %j is %j', (text, normal) => expect(normalizeText(text)).toBe(normal));

test('links are distinguished from other words with dots', () => {
  const links = ['WWW.EXAMPLE', 'see notes.io', 'http://x', 'short.gl/a1b', 'group.ch/+abc'];
  const others = ['version 1.2.3', 'e.g. this', 'example.community', 'hello.world', 'yes.no/maybe'];
  expect([...links, ...others].filter(hasLink)).toEqual(links);
});

test('a preview is one line of whole code points', () => {
  // Each emoji takes two UTF-16 units. Of 81, 79 remain and the ellipsis makes 80, with no emoji
  // cut in half.
  expect(messagePreview('😀'.repeat(81), false)).toBe(`${'😀'.repeat(79)}…`);
  expect([messagePreview('', true), messagePreview('a\n\n b', true)]).toEqual(['📷', '📷 a b']);
});

test.each([
  ['@ABC @abc @def.ghi', ['abc', 'def']],
  ['@ann@bob', ['ann']],
  [`@ab x@abc x.@abc @@abc @${'a'.repeat(21)}`, []],
])('%j mentions %j', (text, names) => expect(mentionedUsernames(text)).toEqual(names));

test('a mention is found while it is typed, inserted whole, and deleted whole if it was picked', () => {
  expect([mentionAtCursor('hi @An', 6), mentionAtCursor('mail@ab', 7)]).toEqual([
    { query: 'an', start: 3 },
    null,
  ]);
  // The whole word is replaced, including the "na" after the cursor. Position 9 is behind the
  // space that follows the name.
  expect(insertMention('hi @anna there', 3, 6, 'Anna')).toEqual({ text: 'hi @Anna there', cursor: 9 });
  const picked = new Set(['anna']);
  expect(removeWholeMention('hi @anna x', 'hi @ann x', picked)).toEqual({ text: 'hi  x', cursor: 3 });
  expect(removeWholeMention('hi @anna x', 'hi @annax', picked)).toBeNull();
  expect(removeWholeMention('hi @anna x', 'hi @ann x', new Set())).toBeNull();
});

test('a mention is still found after an invisible mark was put before its at sign', () => {
  expect(splitMentions(markMentions('شكرا @Ben'), ['ben'])).toEqual([
    { text: 'شكرا \u200e', mention: null },
    { text: '@Ben', mention: 'ben' },
  ]);
});

test("a sender's colour is fixed", () => {
  // In Java's string hash the last word gives -2^31, whose absolute value doesn't fit in 32 signed
  // bits. 2147483648 % 10 is 8, the index of the expected colour.
  expect(['', 'abc', 'polygenelubricants'].map(nameColor)).toEqual(['#E5484D', '#0090FF', '#A18072']);
});
