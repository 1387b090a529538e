/*
 * Drives the app's own client code through sign-in, timer, sync, groups, chat and the deletion of
 * the account, so that a server receives the requests which that code sends. `sendEverything` runs
 * the parts in a fixed order, because later ones build on earlier ones: sync edits sessions in the
 * database that the timer used, ben joins the group that ada created, and ada then manages ben.
 * One phone serves both accounts, and each sign-in switches the account scope. Nothing is compared
 * with an expected result here.
 */
import type { IdentitySession } from '@/account/identity/identity';
import { createOwnIdentity } from '@/account/identity/ownIdentity';
import { unregisterPushToken, watchPushToken } from '@/account/pushRegistration';
import { eraseCopiesAndWipe } from '@/account/startAfresh';
import { createSyncEngine } from '@/account/sync/syncEngine';
import { ERASED_KEY } from '@/account/sync/syncState';
import { testDevice } from '@/account/testing/testDevice';
import { chatApi, chatImageUrl, chatSocketPath } from '@/chat/chatApi';
import { THUMB_PREFIX } from '@/chat/rules';
import { type AccountScope, currentScope, switchScope } from '@/core/accountScope';
import { cloud, cloudAuthHeaders, cloudRequest, openRequest, setCloudTokenGetter } from '@/core/api';
import { kvStore } from '@/core/kvStore';
import { createQueue } from '@/core/queue';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import { groupApi, previewInvite } from '@/groups/groupApi';
import { createGroupFeed } from '@/groups/groupFeed';
import type { GroupSummary } from '@/groups/records';
import { loginSecret } from '@/platform/loginSecret';
import type { Database } from '@/store/database';
import { deleteSession, insertManualSession, updateSession } from '@/store/manualSessions';
import { getAllSessions } from '@/store/queries';
import { createPhone } from '@/timer/testing/testPhone';
import { JPEG } from '../testing/testChat';
import { SHARE_ALL } from '../testing/testGroups';

/** Unlike `expect.poll`, this doesn't move the phone's clock. */
async function until(isSo: () => unknown): Promise<void> {
  // `setImmediate` gives the event loop a turn between two tries, so that answers can arrive.
  // There is no time limit: a condition that never holds waits forever.
  while (!(await isSo())) await new Promise(setImmediate);
}

/**
 * Keeps the latest session that the identity reports. The callback changes the token getter and
 * the scope together, so that requests and stored data belong to the same account. Without a
 * session, both become undefined.
 */
function createSignIn(readCode: () => string) {
  let session: IdentitySession | null = null;
  const { client } = createOwnIdentity((next) => {
    session = next;
    setCloudTokenGetter(next?.getToken);
    switchScope(next?.userId);
  });
  return {
    async signIn(name: string): Promise<AccountScope> {
      await client.create(`${name}@example.org`);
      await client.sendCode();
      await client.verifyCode(readCode());
      await client.signUp.finalize();
      await cloud.me();
      // The `!` relies on the callback above having set the scope during the sign-in.
      return currentScope()!;
    },
    async signOut(): Promise<void> {
      await session?.signOut();
      // Also waits for the stored secret to go, so that the next sign-in doesn't start with the
      // previous login still there.
      await until(async () => (await loginSecret.read()) === null);
    },
  };
}

/** Widgets send their commands without the app, with a key of their own. */
function sendFromWidget(key: string, cmd: object): boolean {
  const headers = { 'Content-Type': 'application/json', 'X-Device-Key': key };
  const body = JSON.stringify({ baseVersion: 0, cmd });
  // Nobody waits for the answer, so `true` only means that the request was started.
  void fetch('/api/timer/command', { method: 'POST', headers, body });
  return true;
}

async function startPhone() {
  const phone = await createPhone({ isAlone: false, deviceId: 'phone', tellServer: sendFromWidget });
  const app = await phone.launch((url) => new WebSocket(url));
  return {
    ...phone,
    ...app,
    /** Does something with the timer, waits until the server knows of it, and lets some minutes pass. */
    async act(deed: () => unknown, minutes = 1): Promise<void> {
      await deed();
      // The queue has to be empty before the clock moves on, so that a command reaches the server
      // in the minute in which it was given.
      await until(() => !app.link.hasQueuedTimerCommands());
      await phone.pass(minutes * MINUTE_MS);
    },
    /** Opens the app after two minutes in the background. */
    async comeBack(): Promise<void> {
      app.link.setTimerLinkActive(false);
      await phone.pass(2 * MINUTE_MS);
      app.link.setTimerLinkActive(true);
      await until(app.link.isTimerLinkOpen);
    },
  };
}

type Phone = Awaited<ReturnType<typeof startPhone>>;

async function changeProfile(): Promise<void> {
  await cloud.patchMe({ displayName: 'Ada', avatarUrl: 'https://img.clerk.com/ada' });
  await cloud.patchMe({ language: 'de', languageUpdatedAt: Date.now() });
  await groupApi.checkUsername('ada');
  await groupApi.setProfile({ username: 'ada', avatarEmoji: '🦊' });
}

/**
 * Takes the timer through a plain run, a run with a target, a pomodoro with its break, and a run
 * from the widget. The second argument of `act` is the number of minutes that pass after the step.
 */
async function study(
  scope: AccountScope,
  { state, link, show, act, comeBack, widget }: Phone,
): Promise<void> {
  /** Opens the app, which notices what has ended by itself. */
  const look = () => show('active');
  await state().addSubject('Maths');
  state().setCurrentSubject('Maths');
  // The server learns of this run only later, when the timers are linked.
  await state().startTimer();
  link.setTimerLinkEnabled(scope);
  await act(comeBack);
  await act(() => state().pauseTimer());
  await act(() => state().resumeTimer());
  await act(() => state().saveSettings({ timer_auto_stop_hours: 5 }));
  // The socket is still open, so this sends a ping.
  await act(() => link.setTimerLinkActive(true));
  await act(() => state().stopTimer());

  // The target is as long as the one minute that `act` lets pass after the start, so the `look`
  // that follows finds the target reached.
  await state().setTargetMs(MINUTE_MS);
  await act(() => state().startTimer());
  await act(look);

  await act(() => state().startPomodoro(), 25);
  // From here to `pauseBreak`, three minutes pass: one after this `look`, two within `comeBack`,
  // and none after it. The zeros keep the break short, so that it is still there to be paused,
  // resumed and skipped.
  await act(look);
  await act(comeBack, 0);
  await act(() => state().pauseBreak());
  await act(() => state().resumeBreak(), 0);
  await act(() => state().setCurrentSubject('All'), 0);
  await act(() => state().skipBreak(), 25);
  await act(look);
  await act(() => state().endPomodoro());

  // The widget is asked for anew at each step. If there is none, `?.` skips the command without an
  // error, and its request is simply not sent.
  await act(() => widget()?.start());
  await act(() => widget()?.pause());
  await act(() => widget()?.resume());
  await act(() => widget()?.stop());
  // No stop follows, so this run is still going when `study` returns.
  await act(() => state().startTimer());
}

/**
 * Each call makes a new engine with a queue of its own. It has nobody to inform, so `publish` and
 * `onRemoteChange` do nothing.
 */
const startSync = (scope: AccountScope, db: Database) =>
  createSyncEngine(scope, {
    db,
    values: kvStore,
    turn: createQueue(),
    publish() {},
    async onRemoteChange() {},
  });

async function syncChanges(scope: AccountScope, { db, state, pass }: Phone): Promise<void> {
  const { syncNow } = startSync(scope, db);
  await syncNow();
  // `study` moves the clock on by 71 minutes, so a start five hours ago lies before its runs. The
  // edit below moves the session back by another hour, still clear of them.
  const startTimeMs = Date.now() - 5 * HOUR_MS;
  const id = await insertManualSession({ startTimeMs, durationSec: 600, subject: 'Maths' }, db);
  await syncNow();
  await updateSession(id, { startTimeMs: startTimeMs - HOUR_MS, notes: 'Algebra' }, db);
  await deleteSession((await getAllSessions(db))[0]!.id, db);
  await state().renameSubject('Maths', 'Algebra');
  await syncNow();

  // A tablet changes the same sessions later, but syncs first. So the server corrects the phone's.
  const tablet = await testDevice();
  tablet.launch(cloudRequest);
  await tablet.engine.syncNow();
  for (const row of await getAllSessions(db)) await updateSession(row.id, { notes: 'Phone' }, db);
  // This minute makes the tablet's changes later than the phone's, which decides whose are kept.
  await pass(MINUTE_MS);
  // The tablet must have received at least two sessions in its first sync: one to delete and one
  // to edit.
  const [first, second] = await getAllSessions(tablet.db);
  await deleteSession(first!.id, tablet.db);
  await updateSession(second!.id, { notes: 'Tablet' }, tablet.db);
  await tablet.engine.syncNow();
  // With a pull first, the phone would learn of the tablet's changes before it sent its own
  // outdated ones, and the server would have nothing to correct.
  await syncNow({ pull: false });
  await tablet.signOut();
}

async function registerForNotifications(scope: AccountScope): Promise<void> {
  watchPushToken(scope);
  // Registering goes on in the background. Its mark in the store is awaited, so that unregistering
  // can't overtake it.
  await until(() => kvStore.getItem('push_token_sent_v1'));
  await unregisterPushToken(scope);
}

async function joinGroup({ id, inviteCode }: GroupSummary): Promise<void> {
  await previewInvite(inviteCode);
  await groupApi.setProfile({ username: 'ben' });
  await groupApi.saveSharing({ ...SHARE_ALL, notifyJoins: false });
  await groupApi.join(inviteCode);
  await groupApi.leave(id);
  // Ben joins again because he has to be a member at the end: he writes a message next, and later
  // ada gives him a role and removes him.
  await groupApi.join(inviteCode);
  await chatApi.acceptRules();
  // This is message 1 of the chat. `chat` replies to it, reports it and takes ben's id from it.
  await chatApi.send(id, { clientId: 'first', text: 'Hello', replyTo: null });
}

/** While sync is off, the app itself reports what the group may see. */
async function reportStudy(scope: AccountScope, { db }: Phone): Promise<void> {
  // `sessionsIn` reads this variable anew at each call. So the first `reconcile` sees at most one
  // session, and the second, after the list was emptied, sees that it is gone.
  let sessions = (await getAllSessions(db)).slice(0, 1);
  const feed = createGroupFeed(scope, { sessionsIn: async () => sessions, timeZone: () => 'UTC' });
  await feed.setGroupFeedEnabled(true);
  await feed.reportPresence({ status: 'studying', startedAt: Date.now(), elapsedBefore: 0, subject: 'All' });
  await feed.reconcile();
  sessions = [];
  await feed.reconcile();
}

async function readGroups(id: string): Promise<void> {
  await groupApi.list();
  await groupApi.discover();
  await groupApi.live();
  await groupApi.live(true);
  await groupApi.get(id);
  await groupApi.get(id, { members: false });
  await groupApi.leaderboard(id, 'week');
  await groupApi.leaderboard(id, 'week', 1);
  await groupApi.activity(id);
  await groupApi.activity(id, `${Date.now()}:0`);
  await groupApi.presence(id);
  await groupApi.presence(id, true);
  await groupApi.setGlobal(true);
  await groupApi.global('month');
}

/** Uses the chat, and returns who wrote the first message. */
async function chat(id: string): Promise<string> {
  await chatApi.acceptRules();
  const socket = new WebSocket(chatSocketPath(id, (await chatApi.ticket(id)).ticket));
  // Nothing waits for this socket. The ping leaves whenever the socket opens, while the requests
  // below go on.
  socket.onopen = () => socket.send('ping');
  await chatApi.first(id);
  await chatApi.older(id, 2);
  const { name } = await chatApi.uploadImage(id, JPEG);
  // The small preview travels inside the message as base64. The image itself was uploaded before,
  // and the message refers to it by `name`.
  const image = { name, w: 4, h: 3, thumb: THUMB_PREFIX + Buffer.from(JPEG).toString('base64') };
  const { message } = await chatApi.send(id, { clientId: 'photo', text: 'Hi @ben', replyTo: 1, image });
  await fetch(chatImageUrl(id, name), { headers: await cloudAuthHeaders() });
  await chatApi.sync(id, 1);
  await chatApi.read(id, message.seq);
  // Removes the photo message only after its image was fetched and it was marked as read. Message
  // 1 stays for the reports and reactions below.
  await chatApi.remove(id, message.seq);
  await chatApi.mute(id, Date.now() + HOUR_MS);
  await chatApi.mute(id, null);
  await chatApi.setNotify('mentions');
  await chatApi.members(id, 'b');
  await chatApi.report(id, 1);
  await chatApi.report(id, 1, 'spam');
  await chatApi.react(id, 1, '👍');
  return (await chatApi.react(id, 1, null)).message.sender;
}

/**
 * The order matters: the role and the reports come while the member still belongs to the group,
 * and the group is deleted last because each step before it needs the group.
 */
async function manageGroup(id: string, member: string): Promise<void> {
  await chatApi.block(member);
  await chatApi.unblock(member);
  await groupApi.setRole(id, member, 'admin');
  await groupApi.report(id, member, 'fake_time');
  await groupApi.report(id, member, 'other', 'Adverts');
  await groupApi.remove(id, member);
  await groupApi.rename(id, 'Night Owls', '🦉');
  await groupApi.resetInvite(id);
  await groupApi.deleteGroup(id);
}

async function eraseData(scope: AccountScope, { db }: Phone): Promise<void> {
  const { syncNow } = startSync(scope, db);
  await syncNow();
  // As if the server had gone back to a backup from before a reset.
  await kvStore.setItem(ERASED_KEY, String(Date.now()));
  await syncNow();
  const services = { db, values: kvStore, request: cloudRequest, askDriveTime: async () => undefined };
  await eraseCopiesAndWipe(async () => {}, services);
}

/**
 * Makes the app send each kind of request, with and without its optional parts. `readCode` returns the sign-in code from
 * the last e-mail.
 */
export async function sendEverything(readCode: () => string): Promise<void> {
  const phone = await startPhone();
  const { signIn, signOut } = createSignIn(readCode);
  await openRequest('/api');

  let scope = await signIn('ada');
  await changeProfile();
  await study(scope, phone);
  await syncChanges(scope, phone);
  await registerForNotifications(scope);
  await groupApi.sharing();
  await groupApi.saveSharing(SHARE_ALL);
  const { group } = await groupApi.create('Study Squad', '🚀');
  // Comes before the sign-out, while ada's login can still be used.
  await phone.link.leave(scope);
  await signOut();

  scope = await signIn('ben');
  await joinGroup(group);
  await reportStudy(scope, phone);
  await signOut();

  scope = await signIn('ada');
  // The link was left before the first sign-out. It has to be enabled again, or `comeBack` would
  // wait forever for it to open.
  phone.link.setTimerLinkEnabled(scope);
  await phone.act(phone.comeBack);
  await readGroups(group.id);
  // `chat` runs first, as the argument. It returns the sender of message 1, which is ben, and
  // `manageGroup` then removes him.
  await manageGroup(group.id, await chat(group.id));
  await eraseData(scope, phone);
  switchScope(undefined);
  // Has to be the last request, because it ends the login that the others need.
  await cloud.deleteAccount();
}
