/*
 * Measures a group chat of 1,000 messages with two members, each in an app of their own:
 * scrolling, opening the chat and delivering a message. `clickedAt` and `shownAt` return
 * wall-clock times taken inside the pages. Both pages belong to one started browser, so times from
 * different pages can be subtracted.
 */
import { chatter, fillChat } from '../../../server/testing/testChat';
import { groupOf, student } from '../../../server/testing/testGroups';
import { type App, startBrowser } from '../../support/browser';
import { databaseWith } from '../../support/sampleDatabase';
import { framesDuring, median, print } from '../measure';

const ROUNDS = 7;

/** Waits until a bubble with this text is visible, and returns the time. */
const shownAt = ({ page }: App, text: string) =>
  page.evaluate(
    (text) =>
      new Promise<number>((resolve) => {
        function look() {
          // The comma ends the text in the label, so that "Round 1" doesn't match a "Round 10". A
          // bubble whose opacity is still 0 doesn't count as shown either.
          const bubble = document.querySelector(`article[aria-label*="${text},"]`);
          if (bubble?.checkVisibility({ opacityProperty: true })) resolve(Date.now());
          else requestAnimationFrame(look);
        }
        look();
      }),
    text,
  );

const clickedAt = (app: App, name: string | RegExp) =>
  app.button(name).evaluate((button: HTMLElement) => {
    // Takes the time in the page, right before the click, so the way from the test to the browser
    // isn't counted.
    const at = Date.now();
    button.click();
    return at;
  });

export default async function benchChat() {
  console.log('\nA chat of 1,000 messages, in the browser');
  const { server, openApp, close } = await startBrowser();
  const users = [await student(server, 'ada'), await student(server, 'bob')] as const;
  const { id } = await groupOf(...users);
  fillChat(server, id, [...users], 1000);
  const database = await databaseWith({}, async () => {});
  const [ada, bob] = (await Promise.all(
    users.map(async (user) => {
      await (await chatter(user, id)).api.read(id, 1000);
      const app = await openApp({ database, account: user.email });
      await app.open(`/groups/chat/${id}`);
      await shownAt(app, 'Message 1000');
      return app;
    }),
  )) as [App, App];

  // Wheel events go to what lies under the pointer.
  await ada.page.mouse.move(200, 400);
  const start = ada.page.getByText(/^This is the start/);
  // Scrolls up to the first message before measuring, so the measured part moves down through
  // messages already reached: 120 steps of 60 pixels, 7,200 in all.
  while (!(await start.isVisible())) {
    await ada.page.mouse.wheel(0, -3000);
    await ada.page.waitForTimeout(50);
  }
  const scrolling = await framesDuring(ada, async () => {
    for (let step = 0; step < 120; step++) await ada.page.mouse.wheel(0, 60);
  });
  print('scrolling', scrolling, 'frames a second');

  const openings: number[] = [];
  for (let round = 0; round < 3; round++) {
    await ada.open(`/groups/${id}`);
    await ada.page.waitForTimeout(3000);
    // Starts to look before it clicks, so a bubble that appears quickly isn't noticed late.
    const [shown, clicked] = await Promise.all([shownAt(ada, 'Message 1000'), clickedAt(ada, /^Open chat/)]);
    openings.push(shown - clicked);
  }
  print('opening it from the cache (at most 200)', median(openings), 'ms');

  const deliveries: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    // A text of its own per round keeps `shownAt` from finding an earlier message.
    await ada.page.getByRole('textbox').fill(`Round ${round}`);
    await ada.page.waitForTimeout(500);
    const [shown, clicked] = await Promise.all([shownAt(bob, `Round ${round}`), clickedAt(ada, 'Send')]);
    deliveries.push(shown - clicked);
  }
  print("from send to the other's screen (at most 100)", median(deliveries), 'ms');
  await close();
}
