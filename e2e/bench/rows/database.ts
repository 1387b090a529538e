/*
 * Times the queries, the search and the statistics in Node, on a database file without a browser.
 * The sessions are read once up front, and the functions that work on rows share that list, so
 * their figures contain no reading. `time` repeats the work 30 times, so whatever is passed to it
 * must bear repetition.
 */
import { openFile } from '@/platform/database.node';
import { type SearchEntries, search, searchEntries } from '@/sessions/list/listRules';
import { connect, initDatabase } from '@/store/database';
import { getAllSessions, getSessionsInRange, getStreak, getTotalDurationByDate } from '@/store/queries';
import { saveTimerSession } from '@/store/timerSessions';
import {
  computeActivityCalendar,
  computeMomentum,
  computePunchCard,
  computeSessionDepth,
} from '@/utils/activity';
import { getTodayKey } from '@/utils/dayKeys';
import { computePeriodSummary, prepareSessions, previousPeriod, resolvePeriod } from '@/utils/periods';
import { study, withDatabaseFile } from '../../support/sampleDatabase';

import { time } from '../measure';

export default async function benchDatabase() {
  await withDatabaseFile(async (path) => {
    const file = openFile(path);
    const db = connect(file);
    await initDatabase(db);
    await study(db, 3650, 7);
    const sessions = await getAllSessions(db);
    console.log(`\nThe database with ${sessions.length} sessions`);
    // Moves on by 1 ms per save, so that no two rounds save the same start. With `at` at T, the
    // run goes from T to T + 60,001, because `at++` has already counted up when the end is
    // computed.
    let at = Date.now() - 1000;
    await time('save a run', () => saveTimerSession('Biology', at++, at + 60_000, 60, {}, db));
    await time("today's total", () => getTotalDurationByDate(getTodayKey(), db));
    await time('the streak', () => getStreak([], db));
    const { startKey, endKey } = resolvePeriod('month');
    await time('one month', () => getSessionsInRange(startKey, endKey, db));
    await time('all sessions', () => getAllSessions(db));
    let entries: SearchEntries = new Map();
    await time('prepare the search', () => {
      // The entries of the last round stay for the search below.
      entries = searchEntries(sessions, (subject) => subject);
    });
    await time('search for a word', () => search(entries, 'biology drew'));
    const rows = prepareSessions(sessions);
    // Takes the last session as the earliest, which relies on a list that runs from new to old. An
    // empty list passes undefined.
    const period = resolvePeriod('all', { firstKey: sessions.at(-1)?.date });
    await time('figures of all time: summary', () => computePeriodSummary(rows));
    await time('  calendar', () => computeActivityCalendar(rows, period.startKey, period.endKey));
    await time('  punch card', () => computePunchCard(rows));
    await time('  momentum', () => computeMomentum(rows, period, [], previousPeriod(period)));
    await time('  session depth', () => computeSessionDepth(rows));
    await file.close();
  });
}
