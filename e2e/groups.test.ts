/*
 * Plays the group features through the browser against a test server: consent, invitations,
 * presence, chat, the leaderboard and what happens when requests fail. Most students exist only on
 * the server, where helpers such as `student`, `groupOf` and `join` act for them while the page is
 * open. Failures are staged through `server.hooks.intercept`, which stays in force until it is set
 * back to `undefined`. `removeMember` changes a group without the page's doing, so the page has to
 * find out by itself. Jumps of one minute on an installed clock let an open page load again
 * without a press.
 */
import type { Locator } from '@playwright/test';
import type { GlobalBoardPage, GroupSummary, PresenceSnapshot } from '@/groups/records';
import { catalogue as arabic } from '@/locales/ar';
import { chatter } from '../server/testing/testChat';
import { groupOf, join, student, syncStudy } from '../server/testing/testGroups';
import { refuseWith } from '../server/testing/testServer';
import type { App } from './support/browser';
import { databaseWith } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

const emptyDatabase = () => databaseWith({ goal_hours: 1 }, async () => {});
/**
 * Leaves out tabs of the same name that are in the document but hidden.
 */
const tab = ({ page }: App, name: string) =>
  page.getByRole('tab', { name, exact: true }).filter({ visible: true });
const place = ({ page }: App, label: RegExp) => page.getByRole('group', { name: label });

/**
 * Needs the consent page to be open. An available username alone does not enable the button; the
 * end of the text has to come into view first, which is why the note is scrolled to just before
 * the press.
 */
async function consent(app: App, username: string) {
  await app.page.getByLabel('Username').fill(username);
  await app.sees(/is available$/);
  await expect(app.button('Agree and continue')).toBeDisabled();
  await app.page.getByRole('switch', { name: 'Show me on the global leaderboard' }).last().press('Enter');
  await app.page.getByText(/never shared\.$/).evaluate((note) => note.scrollIntoView());
  await app.press('Agree and continue');
}

test('the consent page says at its end that it still needs a username', async () => {
  const app = await openApp({ database: await emptyDatabase(), account: 'nameless@example.org' });
  await app.open('/groups/privacy?then=create');
  await app.press('Scroll to the end to continue');
  // The button has led to the end of the page, where the rule for the missing username has to be
  // in view.
  await expect(app.page.getByText(/^Username · 3–20/)).toBeInViewport();
});

test('one student creates a group, another joins by link, and the group shows their study', async () => {
  const ada = await openApp({
    database: await emptyDatabase(),
    account: 'ada@example.org',
    expectedFaults: /403/,
  });
  await ada.open('/friends?open=create');
  await ada.page.getByLabel('Group name').fill('Night Shift');
  await ada.press('Create');
  await consent(ada, 'Ada');
  // The name is entered again because the consent page came in between. The spaces around it must
  // not matter, as later steps look for "Night Shift".
  await ada.page.getByLabel('Group name').fill('  Night Shift ');
  await ada.press('Create');
  // The code has eight characters, capital letters or digits from 2 to 9. Ben later opens the link
  // with small letters, which has to work as well.
  const code = await ada.page.getByText(/^[A-Z2-9]{8}$/).innerText();
  // Back must not lead to a form, and no form may open again.
  await ada.press('Go back');
  await ada.sees('1 member');

  const ben = await openApp({
    database: await emptyDatabase(),
    account: 'ben@example.org',
    expectedFaults: /403|ERR_FAILED/,
  });
  await ben.open(`/join/${code.toLowerCase()}`);
  await ben.press(/^Join .?Night Shift/);
  await consent(ben, 'ben');
  // Consent alone does not join the group, so the button has to be pressed a second time.
  await ben.press(/^Join .?Night Shift/);
  await ben.sees('Together');
  await ben.open('/');
  await ben.press('START STUDYING');

  // Waits until the server knows of Ben's run, before Ada looks.
  const { request } = await ada.server.signIn('ada@example.org');
  const { groups } = await request<{ groups: GroupSummary[] }>('/api/groups');
  const presence = () => request<PresenceSnapshot>(`/api/groups/${groups[0]!.id}/presence`);
  await expect.poll(async () => (await presence()).members).toHaveLength(1);
  await ada.open('/friends');
  await ada.press('Night Shift');
  // Accepts seconds from 07 to 59: 00:06 does not match yet, 00:07 does. The clock that Ada sees
  // must therefore have run for a while.
  await ada.sees(/^\d\d:(0[7-9]|[1-5]\d)$/);
  await ben.press('STOP');
  // Lets the leaderboard catch up before each look, so the poll below waits only for Ben's
  // finished session to arrive.
  const board = async () => {
    await ada.server.leaderboard.catchUp();
    return request<GlobalBoardPage>('/api/leaderboard?period=week');
  };
  await expect.poll(async () => (await board()).rows).toHaveLength(1);
  // Cuts Ben's page off from the server. The group and the way to its chat then have to come from
  // what his device has kept.
  await ben.page.route('**/api/**', (route) => route.abort());
  await ben.open('/friends');
  await ben.press('Night Shift');
  await ben.press('Open chat');
  await ada.open('/leaderboard');
  // Ada has not studied, so Ben leads the global board and, further below, the group's own.
  await expect(place(ada, /^Rank 1, @ben/)).toBeVisible();

  await tab(ada, 'Groups').click();
  await ada.press('Night Shift');
  await expect(place(ada, /^Rank 1, @ben/)).toBeVisible();
  await tab(ada, 'Members').click();
  await ada.press(/@ben/);
  await ada.press('Remove from group');
  await ada.press('Confirm');
  await expect(ada.page.getByRole('heading', { name: /^1 member$/i })).toBeVisible();
});

test('an invitation outlives a reload, Back and Forward until the student has signed in', async () => {
  const app = await openApp({ database: await emptyDatabase(), expectedFaults: /40[01]/ });
  const { page } = app;
  const { inviteCode } = await groupOf(await student(app.server, 'ida'));
  await app.open(`/join/${inviteCode}`);
  await app.press('Sign in to join');
  const email = page.getByRole('textbox', { name: 'Email' });
  await email.waitFor();
  // The email step is left and entered again in three ways. The invitation has to survive all of
  // them, because the last check expects the sign-in to end at its address.
  await page.reload();
  await email.waitFor();
  await page.goBack();
  await app.button('Sign in to join').waitFor();
  await page.goForward();
  await email.fill('jim@example.org');
  await app.press('Email me a code');
  const code = page.getByRole('textbox', { name: 'Code' });
  await code.waitFor();
  // The server holds each code by email address. It can be read here because the field for it has
  // appeared, which follows the request for a code.
  await code.fill(app.server.codes.get('jim@example.org')!);
  await expect(page).toHaveURL(`/join/${inviteCode}`);
});

test('an open group page shows who joins and leaves, and an open chat the new names of its group and members', async () => {
  const app = await openApp({ database: await emptyDatabase(), expectedFaults: /404/ });
  const [gia, hal] = [await student(app.server, 'gia'), await student(app.server, 'hal')];
  const group = await groupOf(gia);
  await app.signIn(gia.email);
  await app.page.clock.install();
  await app.open(`/groups/${group.id}`);
  await app.sees('Together');
  await join(hal, group);
  // Hal joined on the server, without any press in this page. The jump of one minute makes the
  // page notice him, and the later ones do the same for his leaving and for Gia's return.
  await app.page.clock.fastForward('01:00');
  await expect(place(app, /^Rank 2, @hal/)).toBeVisible();
  await tab(app, 'Members').click();
  await hal.send('POST', `/api/groups/${group.id}/leave`, {});
  await app.page.clock.fastForward('01:00');
  await expect(app.page.getByRole('heading', { name: /^1 member$/i })).toBeVisible();

  await join(hal, group);
  // Hal writes before the chat is opened, so it already holds a message whose sender and group are
  // then renamed.
  await (await chatter(hal, group.id)).say('Anyone here?');
  await app.press('Open chat');
  await app.sees('hal');
  // The clock is not moved after these two changes, so the open chat has to receive the new names
  // without such a jump.
  await hal.send('PATCH', '/api/me', { username: 'hal_9000' });
  await gia.send('PATCH', `/api/groups/${group.id}`, { name: 'Night Shift', emoji: '🎯' });
  await app.sees('hal_9000');
  await app.sees('🎯 Night Shift');

  // As if Gia left the group and joined it again on another device.
  app.server.groups.removeMember(group.id, gia.profileId);
  await app.sees(/^You're no longer in this group/);
  await join(gia, group);
  await app.page.clock.fastForward('01:00');
  await app.sees('Anyone here?');
});

test('the chosen tab survives a rotation and a reload, and a failed load is retried by button or by itself', async () => {
  const app = await openApp({
    database: await emptyDatabase(),
    account: 'cleo@example.org',
    expectedFaults: /429|404/,
  });
  const group = await groupOf(await student(app.server, 'cleo'));
  await app.open('/friends');
  // Puts the mouse over the page's content, where the wheel's sideways turn then moves from one
  // tab to the next.
  await app.button('Create a group').hover();
  await app.page.mouse.wheel(400, 0);
  await expect(tab(app, 'Leaderboard')).toHaveAttribute('aria-selected', 'true');
  await app.page.setViewportSize({ width: 915, height: 600 });
  // After the rotation one page is 915 pixels wide, so the second tab has to begin at exactly 1 ×
  // 915. An offset kept from the old width would leave it between two tabs.
  await expect(app.page.getByTestId('pager').locator('> div')).toHaveJSProperty('scrollLeft', 915);
  await app.open('/friends');
  await expect(app.page.getByText(/^Only timer time counts/)).toBeInViewport();
  await app.open('/groups?open=join');
  // Small letters and a hyphen get past the form, so the answer is about the invitation and not
  // about how the code is written.
  await app.page.getByLabel('Invite code').fill('abcd-2345');
  await app.press('Join');
  await app.sees(/^This invite doesn't work any more/);

  for (const [path, text] of [
    [`/join/${group.inviteCode}`, 'Open group'],
    [`/groups/${group.id}`, 'Together'],
    [`/groups/edit?id=${group.id}`, 'Save'],
  ] as const) {
    // Refuses only addresses that go on after `invites/` or `groups/`; everything else is answered
    // as usual. The list at `/api/groups` therefore still loads here, whereas the hook further
    // below refuses just that list.
    app.server.hooks.intercept = (request, answer, connection) =>
      /\/api\/(invites|groups)\//.test(request.url) ? refuseWith(429)(request, answer, connection) : answer();
    await app.open(path);
    await app.sees('Try again');
    // The server has to answer again before the button is pressed, or the second attempt would
    // fail as well.
    app.server.hooks.intercept = undefined;
    await app.press('Try again');
    await app.sees(text);
  }

  await app.page.clock.install();
  app.server.hooks.intercept = (request, answer, connection) =>
    request.url.endsWith('/api/groups') ? refuseWith(429)(request, answer, connection) : answer();
  await app.open('/friends');
  await tab(app, 'Groups').click();
  await app.page.getByRole('alert').waitFor();
  app.server.hooks.intercept = undefined;
  // Nobody presses "Try again" this time. A minute later the page has to have repeated the request
  // itself and removed the button.
  await app.page.clock.fastForward('01:00');
  await expect(app.page.getByText('Try again')).toHaveCount(0);
});

test('an error from the server is shown in view, wherever the page is scrolled', async () => {
  const app = await openApp({
    database: await emptyDatabase(),
    account: 'owner@example.org',
    expectedFaults: /500/,
  });
  // With the owner there are thirteen members, so the list is long and the actions sit at
  // different heights.
  const names = Array.from({ length: 12 }, (_, index) => `friend${index}`);
  const friends = await Promise.all(names.map((name) => student(app.server, name)));
  const { id } = await groupOf(await student(app.server, 'owner'), ...friends);
  // Reading and signing in still work; only requests that change something get the 500. The hook
  // is removed at the end, so the steps between two calls run normally.
  const refused = async (act: () => Promise<void>) => {
    app.server.hooks.intercept = (request, answer, connection) =>
      request.method === 'GET' || request.url.includes('/auth/')
        ? answer()
        : refuseWith(500)(request, answer, connection);
    await act();
    // A ratio of 1 demands that the whole message is in view, not just its edge.
    await expect(app.page.getByText(/^Something went wrong/)).toBeInViewport({ ratio: 1 });
    await app.press('OK');
    app.server.hooks.intercept = undefined;
  };

  await app.open(`/groups/${id}`);
  await tab(app, 'Members').click();
  // The request follows the confirmation, so both presses belong to the refused act.
  await refused(() => app.press('New link').then(() => app.press('Confirm')));
  await app.press(/^@friend0/);
  await refused(() => app.press('Make admin'));
  await app.press(/^@friend0/);
  await app.press('Remove from group');
  await refused(() => app.press('Confirm'));
  await app.open('/groups/privacy');
  const times = app.page.getByRole('switch', { name: /^My session times/ }).last();
  await refused(() => times.click());
  // The click has turned the switch, but the server has refused the change, so it has to go back
  // to being on.
  await expect(times).toBeChecked();
});

test('a removed member is told so, and can no longer open anything of the group', async () => {
  const app = await openApp({ database: await emptyDatabase(), expectedFaults: /404/ });
  const [eve, finn] = [await student(app.server, 'eve'), await student(app.server, 'finn')];
  const group = await groupOf(finn, eve);
  await app.signIn(eve.email);
  await app.open('/friends');
  await app.press('Study Squad');
  await app.button('Open chat').waitFor();
  // Finn's row shows that the group has loaded. Only then is Eve removed, so the page holds a
  // group that she is no longer in.
  await app.page.getByRole('group', { name: /^Rank 1, @finn/ }).waitFor();
  app.server.groups.removeMember(group.id, eve.profileId);
  // The page learns of the removal through what it does next, here by opening a tab, and further
  // below by leaving the chat and by saving the form.
  await tab(app, 'Activity').click();
  await app.sees("You're no longer in this group.");
  await expect(app.button(/^(Open chat|Invite friends)/)).toHaveCount(0);
  await app.press('Study with friends');
  await app.button('Create a group').waitFor();
  await expect(app.button('Study Squad')).toHaveCount(0);

  await join(eve, group);
  await app.open(`/groups/${group.id}`);
  await app.press('Open chat');
  // Waits until the chat has loaded, so that the removal happens while it is open.
  await app.sees(/^This is the start/);
  app.server.groups.removeMember(group.id, eve.profileId);
  await app.press('Back');
  await app.sees("You're no longer in this group.");

  await join(eve, group);
  await app.open(`/groups/edit?id=${group.id}`);
  await app.page.getByLabel('Group name').fill('Mine');
  app.server.groups.removeMember(group.id, eve.profileId);
  await app.press('Save');
  await app.sees("You're no longer in this group.");
});

/** Returns for each match how far from the left it begins. */
const drawnAt = (line: Locator, pattern: RegExp) =>
  line.evaluate((element, pattern) => {
    // The element's first child has to be the text node that holds the whole line, since matches
    // in other children are not looked at. `index` follows the order in which the text is stored,
    // while the rectangle of that one character tells where it is drawn, so comparing two results
    // shows whether they were swapped.
    const text = element.firstChild!;
    return Array.from(text.textContent!.matchAll(pattern), ({ index }) => {
      const range = document.createRange();
      range.setStart(text, index);
      range.setEnd(text, index + 1);
      return range.getBoundingClientRect().x;
    });
  }, pattern);

test("a session's times keep their order next to a subject that is written from right to left", async () => {
  const app = await openApp({ database: await databaseWith({ time_format: '24h' }, async () => {}) });
  const [ida, jad] = [await student(app.server, 'ida'), await student(app.server, 'jad')];
  const { id } = await groupOf(ida, jad);
  await syncStudy(jad, Date.now(), { hours: 1, subject: 'جبر' });
  await app.signIn(ida.email);
  await app.open(`/groups/${id}`);
  await tab(app, 'Activity').click();
  const [start, end] = await drawnAt(app.page.getByText('جبر'), /\d+:\d+/g);
  // The start is stored before the end. It also has to be drawn further left, which the
  // right-to-left subject beside them could reverse.
  expect(start).toBeLessThan(end!);
});

test('a username next to an Arabic word keeps its @ in front', async () => {
  const app = await openApp({ database: await databaseWith({ app_language: 'ar' }, async () => {}) });
  const kim = await student(app.server, 'kim');
  const { id } = await groupOf(kim);
  await app.signIn(kim.email);
  await app.open(`/groups/${id}`);
  // The app runs in Arabic here, so the tab's name is taken from that catalogue.
  await tab(app, arabic.social.group.tabMembers).click();
  // The first match is the sign and the second the name, so the sign has to be drawn further left
  // even within a right-to-left line.
  const [sign, name] = await drawnAt(app.page.getByText(/@kim.*·/), /@|kim/g);
  expect(sign).toBeLessThan(name!);
});
