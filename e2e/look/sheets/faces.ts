/*
 * Lists the faces of the timer: the rings on the home page, before and during a session, and the
 * clocks in two landscape windows. `studyFor` prepares a session that has already run for the
 * given time. `rings` and `clocks` are used by two sheets each, and their views go from one face
 * to the next, so they have to run in order.
 */
import type { App } from '../../support/browser';
import { CLOCKS, chooseClock, ground, LANDSCAPE, nextRing, openFocus, RINGS } from '../../support/faces';
import type { Sheet, View } from '../sheet';

const settings = { goal_hours: 6 } as const;

const studyFor = (time: string) => async (app: App) => {
  // The fake clock has to be there before the page opens, so that the app's timers run on it. The
  // jump then takes no real time: '23:45' is 23 minutes and 45 seconds, '01:23:45' also has an
  // hour.
  await app.page.clock.install();
  await app.open('/');
  await app.press(app.texts.home.cta.start);
  await app.page.clock.fastForward(time);
};

/**
 * Place 0 is falsy, so the first view shows the ring that is already there, and each later one
 * moves on by one.
 */
const rings: View[] = RINGS.map((caption, place) => (place ? { caption, act: nextRing } : { caption }));

const clocks: View[] = CLOCKS.map((caption, place) =>
  place
    ? { caption, act: (app) => chooseClock(app, caption) }
    : { caption, act: (app) => openFocus(app).then(() => ground(app).waitFor()) },
);

export const sheets: Sheet[] = [
  { settings, settleMs: 800, prepare: (app) => app.open('/'), views: rings },
  { settings, settleMs: 800, prepare: studyFor('23:45'), views: rings },
  { settings, settleMs: 400, device: { size: LANDSCAPE }, prepare: studyFor('01:23:45'), views: clocks },
  {
    settings,
    settleMs: 400,
    device: { size: { width: 800, height: 360 } },
    prepare: studyFor('46:57'),
    views: [
      ...clocks,
      {
        caption: 'Paused',
        act: (app) =>
          ground(app)
            .click()
            .then(() => app.press(app.texts.focus.pauseSession)),
      },
      { caption: 'The menu', press: ['focus.clockStyle'] },
    ],
  },
  {
    settings: { ...settings, study_days: '0000000' },
    prepare: studyFor('01:23:45'),
    views: [
      {
        caption: 'A window that stays upright',
        act: (app) => openFocus(app).then(() => ground(app).click()),
      },
    ],
  },
];
