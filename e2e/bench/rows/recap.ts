/*
 * Measures achievements and recaps in two parts. The first times the computations in Node over one
 * long list of sessions, and the second opens the app with a separate sample database to watch the
 * story play and a picture being shared.
 */
import { computeLevel } from '@/achievements/rules/levels';
import { scoreAchievements } from '@/achievements/rules/scoring';
import { computeAchievementStats } from '@/achievements/rules/stats';
import { openFile } from '@/platform/database.node';
import { PERIODS, selectionFrom } from '@/recap/selection';
import { cardFigures } from '@/recap/share/cardFigures';
import { STORY_PAGE_MS } from '@/recap/wrapped/playback';
import { connect, initDatabase } from '@/store/database';
import { getAllSessions } from '@/store/queries';
import { goalLookup } from '@/utils/goal';
import { startBrowser } from '../../support/browser';
import { sampleDatabase, study, withDatabaseFile } from '../../support/sampleDatabase';
import { framesDuring, print, time } from '../measure';

/**
 * Returns the sessions as a list in memory, so the file can be closed before anything is timed and
 * no figure includes reading.
 */
const tenYears = () =>
  withDatabaseFile(async (path) => {
    const file = openFile(path);
    const db = connect(file);
    await initDatabase(db);
    await study(db, 3650, 7);
    const sessions = await getAllSessions(db);
    await file.close();
    return sessions;
  });

export default async function benchRecap() {
  const sessions = await tenYears();
  const goal = goalLookup(2, '[1,2,3,4,3,2,1]');
  console.log(`\nAchievements and recaps of ${sessions.length} sessions`);
  await time('achievement figures, scores and level', () => {
    // Both results build on the same figures, so these are computed once per round.
    const stats = computeAchievementStats(sessions, 100, goal);
    return [scoreAchievements(stats), computeLevel(stats)];
  });
  // Prints a row per period. The selection is made inside the timed work and so counts as part of
  // it.
  for (const period of PERIODS) {
    await time(`a ${period}'s card with its trend`, () =>
      cardFigures(sessions, selectionFrom({ period }), goal),
    );
  }

  const browser = await startBrowser();
  const app = await browser.openApp({ database: await sampleDatabase() });
  await app.open('/wrapped');
  await app.sees('WRAPPED');
  // The work is nothing but waiting, for the time of four pages of the story, so the frames are
  // those that the story itself lets through.
  const frames = await framesDuring(app, () => app.page.waitForTimeout(4 * STORY_PAGE_MS));
  print('frames a second while the story plays', frames, '');
  await app.open('/share');
  await app.sees(/^Level \d+$/);
  const start = performance.now();
  // Waits for the download before pressing, so that a fast one isn't missed. The time includes
  // finding and pressing the button.
  await Promise.all([app.page.waitForEvent('download'), app.press('Share')]);
  print('from "Share" to the picture', performance.now() - start, 'ms');
  await browser.close();
}
