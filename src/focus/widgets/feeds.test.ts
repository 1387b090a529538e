/*
 * Tests the figures of the insights widget and the conditions under which the feeds write. The
 * figures are computed from fixed rows. For the writes, a real bridge runs on a fake native module
 * whose state merges everything written so far, so that a feed can read back what it wrote before.
 */
import { expect, test, vi } from 'vitest';
import { createWidgetBridge, type WidgetModule } from '@/modules/marlevo-widget';
import type { SessionRow } from '@/utils/rows';
import { sessionOn } from '@/utils/testing/fixtures';
import { computeWidgetInsights, createWidgetFeeds } from './feeds';

// No fake timers are installed, so this replaces only the date, and the timeout in the last test
// really elapses.
vi.setSystemTime(new Date(2026, 2, 11, 15));

const row = (date: string, subject: string, minutes: number, begun?: number) =>
  sessionOn(date, minutes * 60, begun, { subject, ...(!begun && { shown_start: null }) });

test('this week is compared with as many days just before it', () => {
  // This week has 40 + 10 + 30 + 20 = 100 minutes against the 80 of 7 March, hence 25 %; 2 March
  // is too far back to count. Art and Law tie at 40 minutes, and the first one wins. The median of
  // 10, 20, 30 and 40 is 25 minutes, or 1500 seconds.
  const sessions = [
    row('2026-03-02', 'Art', 500),
    row('2026-03-07', 'Art', 80),
    row('2026-03-09', 'Art', 40, 9 * 60 + 40),
    row('2026-03-10', 'Law', 10),
    row('2026-03-10', 'Law', 30),
    row('2026-03-10', 'Math', 20),
  ];
  expect(computeWidgetInsights(sessions, '2026-03-11')).toMatchObject({
    weekDeltaPct: 25,
    bestHour: 9,
    topSubject: 'Art',
    typicalSec: 1500,
  });
  expect(computeWidgetInsights([], '2026-03-11')).toMatchObject({
    weekDeltaPct: null,
    bestHour: null,
    topSubject: '',
  });
});

function feedsWith(widgets: number) {
  const writes: Record<string, string>[] = [];
  const native: Partial<WidgetModule> = {
    getWidgetCount: () => widgets,
    getState: () => JSON.stringify(Object.assign({}, ...writes)),
    setState: (json) => void writes.push(JSON.parse(json)),
  };
  const read = vi.fn(async (): Promise<SessionRow[]> => []);
  return { writes, read, ...createWidgetFeeds(createWidgetBridge(native as WidgetModule), read) };
}

// With a count of 0 the insights return before the read. The second push of quotes finds its own
// text in the bridge's state and skips the write.
test('nothing is read without a widget, and nothing is written twice', async () => {
  const { writes, read, pushWidgetInsights, pushWidgetQuotePool } = feedsWith(0);
  await pushWidgetInsights();
  pushWidgetQuotePool();
  pushWidgetQuotePool();
  expect([read.mock.calls, writes.map(Object.keys)]).toEqual([[], [['quotePool']]]);
});

test('if pushes overlap, only the latest is written', async () => {
  const { writes, read, pushWidgetInsights } = feedsWith(1);
  const slowly = (rows: SessionRow[]) => new Promise<SessionRow[]>((resolve) => setTimeout(resolve, 5, rows));
  // The first push gets its rows 5 ms after the second. By then its number is outdated, so 'Old'
  // is dropped although it arrives last.
  read.mockReturnValueOnce(slowly([row('2026-03-11', 'Old', 5)]));
  read.mockResolvedValueOnce([row('2026-03-11', 'New', 5)]);
  await Promise.all([pushWidgetInsights(), pushWidgetInsights()]);
  expect(writes.map(({ insights }) => JSON.parse(insights!).topSubject)).toEqual(['New']);
});
