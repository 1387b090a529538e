// Indexes count UTF-16 code units, as a text field does. Names are reported in lower case.

import { RTL_LETTER } from '@/core/languages';

export interface MentionRange {
  /** The index of the at sign. */
  start: number;
  end: number;
  username: string;
}

export interface MentionToken {
  query: string;
  start: number;
}

export interface MentionEdit {
  text: string;
  cursor: number;
}

const MENTION = /(^|[^\w@.])@(\w{3,20})(?!\w)/g;

const mentionRanges = (text: string): MentionRange[] =>
  [...text.matchAll(MENTION)].map((match) => {
    const [whole, before = '', name = ''] = match;
    return {
      start: match.index + before.length,
      end: match.index + whole.length,
      username: name.toLowerCase(),
    };
  });

export const mentionedUsernames = (text: string) => [
  ...new Set(mentionRanges(text).map(({ username }) => username)),
];

/**
 * Prepares a text for display: in a right-to-left text, invisible marks keep each at sign in front of its
 * name.
 */
export const markMentions = (text: string) =>
  RTL_LETTER.test(text) ? text.replace(MENTION, '$1\u200E@$2') : text;

/** The mention that is being typed, and ends at the cursor. */
export function mentionAtCursor(text: string, cursor: number): MentionToken | null {
  const before = text.slice(0, cursor);
  const typed = /(?:^|[^\w@.])@(\w{0,20})$/.exec(before)?.[1];
  return typed === undefined ? null : { query: typed.toLowerCase(), start: before.length - typed.length - 1 };
}

export function insertMention(text: string, start: number, cursor: number, username: string): MentionEdit {
  const head = `${text.slice(0, start)}@${username} `;
  return { text: head + text.slice(cursor).replace(/^\w*\s?/, ''), cursor: head.length };
}

/**
 * Extends a deletion that cut into picked mentions, so that it removes them completely. Returns null if it
 * touched none.
 */
export function removeWholeMention(
  before: string,
  after: string,
  usernames: ReadonlySet<string>,
): MentionEdit | null {
  if (after.length >= before.length) return null;
  let start = 0;
  while (start < after.length && before[start] === after[start]) start += 1;
  if (!before.endsWith(after.slice(start))) return null;

  let end = start + before.length - after.length;
  let isTouched = false;
  for (const range of mentionRanges(before)) {
    if (!usernames.has(range.username) || range.end <= start || range.start >= end) continue;
    start = Math.min(start, range.start);
    end = Math.max(end, range.end);
    isTouched = true;
  }
  return isTouched ? { text: before.slice(0, start) + before.slice(end), cursor: start } : null;
}

export interface MentionSegment {
  text: string;
  mention: string | null;
}

/** Splits a text into mentions and the parts between them. Only the given usernames count as mentions. */
export function splitMentions(text: string, usernames: readonly string[]): MentionSegment[] {
  const segments: MentionSegment[] = [];
  let done = 0;
  for (const { start, end, username } of mentionRanges(text)) {
    if (!usernames.includes(username)) continue;
    segments.push({ text: text.slice(done, start), mention: null });
    segments.push({ text: text.slice(start, end), mention: username });
    done = end;
  }
  return [...segments, { text: text.slice(done), mention: null }].filter((segment) => segment.text);
}
