/*
 * Sets up two chats to look at, one of texts and one of photos. Each `prepare` function gets a
 * fresh group from `meet`, fills it through the chat API and opens the chat page last, so that the
 * views find its messages there. No view gives a path, so they all work on that page.
 */
import { albumClientId } from '@/chat/rules';
import { chatter, fillChat } from '../../../server/testing/testChat';
import { groupOf, student } from '../../../server/testing/testGroups';
import type { App } from '../../support/browser';
import { paintPhoto } from '../../support/photos';
import type { Sheet } from '../sheet';

/**
 * Counts on across calls, so that no two students share a name: the first call makes ada1, grace2
 * and omar3, the next ada4, grace5 and omar6.
 */
let casts = 0;

/** Creates a group with three new students for each sheet. */
async function meet(app: App) {
  const names = ['ada', 'grace', 'omar'].map((name) => name + ++casts);
  const [ada, grace, omar] = await Promise.all(names.map((name) => student(app.server, name)));
  await grace!.send('PATCH', '/api/me', { avatarEmoji: '🦊', displayName: 'Grace Hopper' });
  const { id } = await groupOf(ada!, grace!, omar!);
  // The browser is signed in as Ada, so her messages are the page's own and those of the others
  // come from outside.
  await app.signIn(ada!.email);
  const people = {
    ada: await chatter(ada!, id),
    grace: await chatter(grace!, id),
    omar: await chatter(omar!, id),
  };
  return { id, names, ...people };
}

async function talk(app: App) {
  const { id, names, ada, grace, omar } = await meet(app);
  // Filled in before the written messages, so that these come last in the chat.
  fillChat(app.server, id, [grace, omar, ada], 70);
  const question = await grace.say('Has anyone started on the lab report? 🧪');
  await ada.say('Half of it. The error bars are killing me', { replyTo: question.seq });
  await omar.say('سأبدأ الليلة بعد العشاء، هل نلتقي في المكتبة؟');
  // One long word without a space to wrap at, right after a message that runs from right to left.
  await omar.say('Donaudampfschifffahrtselektrizitätenhauptbetriebswerkbauunterbeamtengesellschaft');
  // The message must be sent first, because removing it takes its `seq`.
  await omar.api.remove(id, (await omar.say('oops')).seq);
  const done = await ada.say('Two hours done 🎉');
  // Ada's read mark stops at her own message, before Grace sends the last two.
  await ada.api.read(id, done.seq);
  await grace.say(`@${names[0]} library at 4?`, { replyTo: done.seq });
  await grace.say('👍🏽🔥');
  // With Ada's reaction on the next line, this message ends up with two 🔥 and one 👏.
  for (const one of [grace, omar]) await one.api.react(id, done.seq, '🔥');
  await ada.api.react(id, done.seq, '👏');
  await ada.api.react(id, question.seq, '😮');
  await app.open(`/groups/chat/${id}`);
}

async function sharePhotos(app: App) {
  const { id, ada, grace } = await meet(app);
  async function post(who: typeof ada, hue: number, text: string, clientId: string) {
    const { file, ...image } = await paintPhoto(app.page, hue);
    // Copies the bytes into an ArrayBuffer of exactly their length, because the `.buffer` of a
    // Node Buffer can be a larger pool that it shares. The upload comes before the message, which
    // needs the name it returns.
    const { name } = await who.api.uploadImage(id, new Uint8Array(file.buffer).buffer);
    await who.say(text, { clientId, image: { ...image, name } });
  }
  await post(grace, 20, '', 'single');
  // Makes one album: the three messages have the same 32-letter id and differ in the index. Their
  // hues are 100, 170 and 240, and only the first has a text. Each is awaited, so they are sent in
  // order.
  for (const index of [0, 1, 2]) {
    await post(
      ada,
      100 + 70 * index,
      index ? '' : 'The view from my desk',
      albumClientId('a'.repeat(32), index),
    );
  }
  await app.open(`/groups/chat/${id}`);
}

/**
 * Finds a message by a part of its text. If several match, it takes the last one on the page.
 */
const bubble = ({ page }: App, text: string) => page.getByRole('article', { name: text }).last();

export const sheets: Sheet[] = [
  {
    prepare: talk,
    views: [
      { caption: 'a chat', act: (app) => bubble(app, 'library').waitFor() },
      {
        caption: 'a held message',
        // Keeps the button down for 900 ms before the release, which makes the click a long press.
        act: (app) => bubble(app, 'library').getByText('library').click({ delay: 900 }),
      },
      {
        caption: 'a reply with a mention',
        async act({ page }) {
          await page.getByRole('banner').getByRole('button').nth(1).click();
          await page.getByRole('textbox').pressSequentially('Sure!\nAnd you, @');
        },
      },
      { caption: 'who reacted', press: ['🔥'] },
    ],
  },
  {
    prepare: sharePhotos,
    views: [
      {
        caption: 'photos',
        async act({ page }) {
          // The wait starts before the click, since the event could otherwise pass unnoticed.
          const picker = page.waitForEvent('filechooser');
          await page.locator('textarea + button').click();
          await (await picker).setFiles([
            (await paintPhoto(page, 0)).file,
            (await paintPhoto(page, 200)).file,
          ]);
        },
      },
      { caption: 'the menu', press: ['chat.menu'] },
      { caption: 'the rules', press: ['chat.rulesTitle'] },
      {
        caption: 'a photo',
        press: ['common.done'],
        act: (app) => bubble(app, 'desk').getByRole('button').first().click(),
      },
    ],
  },
];
