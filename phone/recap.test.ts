/*
 * Opens the recap of a month from sample data and lets fake time turn its pages, without a tap. It
 * then shares the picture and compares what reached the phone's share sheet, which `device`
 * records.
 */
import { expect, test } from '@jest/globals';
import { STORY_PAGE_MS } from '@/recap/wrapped/playback';
import { sampleDatabase } from '../e2e/support/sampleDatabase';
import { device, openApp } from './openApp';

test("the story plays to its end by itself, and the month's picture goes to the share sheet", async () => {
  const app = await openApp({ database: await sampleDatabase(), path: '/wrapped?year=2026&month=1' });
  await app.wait();
  const pages = [
    /^WRAPPED$/,
    /a total of/i,
    /your consistency/i,
    /top subjects/i,
    /best day/i,
    /longest streak/i,
    /personality/i,
  ];
  // Each page must be showing before its time is up, so a wrong order or pace fails at the page
  // concerned.
  for (const page of pages) {
    expect(app.screen.getByText(page)).toBeTruthy();
    await app.wait(STORY_PAGE_MS);
  }
  await app.press('Share my Wrapped');
  await app.wait();
  // Views have no native handle in tests, but the screenshot needs one.
  Object.defineProperty(require('react-native'), 'findNodeHandle', { value: () => 1 });
  await app.press('Share');
  expect(device.sharedFiles.at(-1)).toEqual({
    uri: 'file:///cache/1440x2160.png',
    mimeType: 'image/png',
    dialogTitle: 'Share your progress',
  });
});
