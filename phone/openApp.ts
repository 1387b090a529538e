import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { format } from 'node:util';
import { afterEach, beforeEach, expect, jest } from '@jest/globals';
import { SERVER_MARK } from '@/core/wire';
import type { AppSettings } from '@/store/settings';

// biome-ignore lint/suspicious/noExplicitAny: what natives.js keeps
export const { device } = globalThis as any;

let faults: string[] = [];
let endProcess = () => {};

beforeEach(() => {
  faults = [];
  Object.assign(device, { isMute: false, isSilent: false, apiLevel: 35, reloads: 0, isRtlForced: false });
  Object.assign(device, { secrets: new Map(), keystore: 'working' });
  Object.assign(device, { language: 'en', uses24h: false, timeZone: 'UTC' });
  device.setScriptZone();
  device.folder = mkdtempSync(join(tmpdir(), 'marlevo-'));
  for (const name of ['documents', 'cache']) mkdirSync(join(device.folder, name));
  for (const kept of [device.scheduled, device.shown, device.triggers, device.channels]) kept.clear();
  for (const level of ['error', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation((...values) => {
      // Expected in these tests: Reanimated finds no view for a ref, and a list has no layout to scroll by.
      if (!/animatedRef is not initialized|bootstrap initial scroll aborted/.test(values[0]))
        faults.push(format(...values));
    });
  }
  jest.useFakeTimers({ now: new Date(2026, 2, 11, 15) });
});

afterEach(() => {
  endProcess();
  rmSync(device.folder, { recursive: true });
  expect([...new Set(faults)]).toEqual([]);
});

/** The pages of each stack from the bottom up, as last seen. The key is the lowest page. */
const stacks = new Map<string, string[]>();

/** Reports pages that have changed places, because React Native never removes such a page. */
function checkOrder(pages: string[]): void {
  const stack = pages[0] ?? '';
  const before = (stacks.get(stack) ?? []).filter((page) => pages.includes(page));
  const now = pages.filter((page) => before.includes(page));
  if (before.join() !== now.join()) faults.push(`Pages changed places: ${before} became ${now}`);
  stacks.set(stack, pages);
}

/** Reports what React's test renderer accepts, but Android doesn't. */
// biome-ignore lint/suspicious/noExplicitAny: the renderer's tree
function checkViews(node: any, parent = '', room = Number.POSITIVE_INFINITY): void {
  if (Array.isArray(node)) for (const child of node) checkViews(child, parent, room);
  else if (typeof node === 'string' && node && !/Text/.test(parent))
    faults.push(`"${node}" stands outside a Text`);
  else if (node?.type) {
    if (node.type === 'RNSScreenStack')
      checkOrder(node.children.map(({ props }: { props: { screenId: string } }) => props.screenId));
    if (/^[a-z]/.test(node.type)) faults.push(`<${node.type}> is no view of Android's`);
    if (/NaN/.test(node.props.d ?? '')) faults.push(`<${node.type}> has a path that is no number`);
    if (node.props.blurRadius) faults.push(`<${node.type}> crashes when another blurs at the same time`);
    const own = node.props.propList ?? [];
    if (own.includes('strokeDashoffset') && !own.includes('strokeDasharray'))
      faults.push(`<${node.type}> loses its strokeDashoffset, as it has no strokeDasharray of its own`);
    const { overflow, maxHeight } = node.props.jestAnimatedStyle?.value ?? {};
    if (overflow === 'hidden' && maxHeight !== undefined)
      faults.push(`<${node.type}> lets its text grow no taller than it is itself`);
    const style = require('react-native').StyleSheet.flatten(node.props.style) ?? {};
    if (node.props.adjustsFontSizeToFit && !style.paddingBottom)
      faults.push(`"${textOf(node)}" shrinks where its height is rounded down`);
    if (style.flexWrap === 'wrap-reverse' && style.paddingTop)
      faults.push(`<${node.type}> has the room above its lines below them`);
    const isHigh = style.lineHeight + 2 * (style.marginVertical ?? 0) > room;
    if (isHigh && style.position !== 'absolute')
      faults.push(`"${textOf(node)}" is cut off below, as its place is lower than its line`);
    checkViews(node.children, node.type, style.height);
  }
}

// biome-ignore lint/suspicious/noExplicitAny: the renderer's tree
const textOf = (node: any): string =>
  typeof node === 'string' ? node : (node.children ?? []).map(textOf).join('');

/**
 * Returns the text of each live region, whose changes TalkBack announces. Regions that may collapse are left
 * out, because Android keeps no view for them.
 */
// biome-ignore lint/suspicious/noExplicitAny: the renderer's tree
export function liveTexts(screen: any): string[] {
  const regions = screen.UNSAFE_root.findAll(
    // biome-ignore lint/suspicious/noExplicitAny: the renderer's tree
    ({ type, props }: any) => type === 'View' && props['aria-live'] === 'polite',
  );
  return regions
    .filter(({ props }: { props: object }) => 'collapsable' in props && !props.collapsable)
    .map(textOf);
}

/** Returns the labels and texts that TalkBack finds on the screen. */
// biome-ignore lint/suspicious/noExplicitAny: the renderer's tree
function heard(node: any): string[] {
  if (Array.isArray(node)) return node.flatMap(heard);
  const { props = {}, type, children } = node ?? {};
  if (!type || props['aria-hidden'] || props.importantForAccessibility === 'no-hide-descendants') return [];
  if (type === 'Text') return [textOf(node)];
  return [props['aria-label'] ?? props.accessibilityLabel ?? '', ...heard(children ?? [])];
}

/**
 * Lets the seconds pass, and counts how often each text with a digit changes, which TalkBack would announce.
 * Returns the highest count.
 */
export async function repeats({ screen, wait }: Awaited<ReturnType<typeof openApp>>, seconds: number) {
  const changes: number[] = [];
  let before = heard(screen.toJSON());
  for (let second = 0; second < seconds; second++) {
    await wait();
    const now = heard(screen.toJSON());
    for (const [place, text] of now.entries())
      if (/\d/.test(text) && text !== before[place]) changes[place] = (changes[place] ?? 0) + 1;
    before = now;
  }
  return Math.max(0, ...changes.filter(Boolean));
}

/** Returns all that the app has told TalkBack to announce since the process began. */
export const announced = (): string[] =>
  require('react-native').AccessibilityInfo.announceForAccessibility.mock.calls.flat();

const hasSessions = (file: { first(sql: string): unknown }) =>
  file.first(`SELECT 1 FROM sqlite_master WHERE name = 'sessions'`);

/** Starts a new process of the app, which shows nothing yet. An earlier process is killed without notice. */
export function startProcess(): void {
  endProcess();
  jest.resetModules();
  device.plugIn();
}

/** Acts as if the student had tapped a notification or one of its buttons. */
export function respond(response: object) {
  const { act } = require('@testing-library/react-native/pure');
  const { DeviceEventEmitter } = require('react-native');
  return act(async () => DeviceEventEmitter.emit('onDidReceiveNotificationResponse', response));
}

export const pushTap = (type: string, groupId: string) => ({
  actionIdentifier: 'tap',
  notification: {
    request: { content: {}, trigger: { type: 'push', remoteMessage: { data: { type, groupId } } } },
  },
});

export const shownPath = (): string =>
  require('expo-router/build/global-state/store').store.getRouteInfo().pathname;

/** The server's response to a pull if the device already has everything. */
export const NOTHING_NEW = {
  seq: 0,
  erased_at: 0,
  hasMore: false,
  sessions: [],
  deletedSessions: [],
  deletedSubjects: [],
};

/** Returns a response of the server in the form in which `fetch` returns it. */
export function answerOf(body: object = {}, status = 200) {
  const text = JSON.stringify(body);
  const headers = new Headers({ [SERVER_MARK]: '1' });
  return {
    ok: status < 400,
    status,
    headers,
    text: async () => text,
    json: async () => JSON.parse(text),
  };
}

interface Opening {
  path?: string;
  database?: Uint8Array;
  /** Whether the process is running already, because a notification has woken it. */
  isWoken?: boolean;
}

/** Starts the app as the phone does, in a new process unless `isWoken` is set. */
export async function openApp({ path = '/', database, isWoken = false }: Opening = {}) {
  const now = Date.now();
  if (!isWoken) startProcess();
  if (database) writeFileSync(join(device.folder, 'Marlevo.db'), database);
  const { AppState } = require('react-native');
  const { act, render, fireEvent } = require('@testing-library/react-native/pure');
  // The testing library has set the fake clock to the real time while it loaded.
  jest.setSystemTime(now);
  const { ExpoRoot, router } = require('expo-router');
  const context = require('expo-router/build/testing-library/require-context-ponyfill').default;
  const { createElement } = require('react');

  // The app catches errors and only logs them, so a logged failure fails the test.
  const { logger } = require('@/core/logger');
  logger.debug = (...values: unknown[]) => String(values[0]).includes('failed') && console.error(...values);
  logger.info = () => {};

  const listeners = new Set<(state: string) => void>();
  AppState.currentState = 'active';
  AppState.addEventListener = (event: string, listener: (state: string) => void) => {
    if (event === 'change') listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  };

  const wait = async (ms = 1000) => {
    for (let step = 0; step < 4; step++) await act(async () => void jest.advanceTimersByTime(ms / 4));
    checkViews(screen.toJSON());
  };
  const turn = async (state: string) => {
    AppState.currentState = state;
    await act(async () => {
      for (const listener of [...listeners]) listener(state);
    });
  };

  process.env.EXPO_ROUTER_IMPORT_MODE = 'sync';
  const start = () =>
    render(createElement(ExpoRoot, { context: context(join(__dirname, '../src/routes')), location: path }));
  let screen = start();
  endProcess = () => {
    endProcess = () => {};
    screen.unmount();
    jest.clearAllTimers();
    for (const file of device.connections.splice(0)) file.close();
  };
  await wait();

  return {
    get screen() {
      return screen;
    },
    wait,
    fireEvent,
    async press(name: string | RegExp, role = 'button') {
      await act(async () => fireEvent.press(screen.getAllByRole(role, { name }).at(-1)));
      await wait();
    },
    async go(to: string) {
      await act(async () => router.navigate(to));
      await wait();
    },
    async saveSettings(patch: Partial<AppSettings>) {
      const { studyTimer } = require('@/timer/device');
      await act(async () => void studyTimer.snapshots.getState().saveSettings(patch));
      await wait();
    },
    leave: () => act(async () => router.canDismiss() && router.dismissAll()),
    /** Opens a link as if the student had tapped it in another app. */
    async followLink(url: string) {
      const { Linking } = require('react-native');
      const follow = Linking.addEventListener.mock.calls.findLast(([type]: [string]) => type === 'url')[1];
      await act(async () => void follow({ url }));
      await wait();
    },
    /** Presses the phone's back button. */
    async back() {
      await act(async () => require('react-native').DeviceEventEmitter.emit('hardwareBackPress'));
      await wait();
    },
    /** Moves the app to the background, where Android runs no timers of the script, and lets time pass. */
    async sleep(ms: number) {
      if (AppState.currentState !== 'background') await turn('background');
      jest.setSystemTime(Date.now() + ms);
    },
    async wake() {
      await turn('active');
      await wait();
    },
    /** Replaces the app's window, as Android may do while the process keeps running. */
    async replaceWindow() {
      await turn('background');
      screen.unmount();
      device.window = { staysAwake: false };
      await act(async () => {});
      screen = start();
      await turn('active');
      await wait();
    },
    texts: (): string[] =>
      screen.queryAllByText(/\w/).flatMap(({ props }: { props: { children: unknown } }) => props.children),
    sessions: () => device.connections.findLast(hasSessions).all('SELECT * FROM sessions'),
  };
}

/** Restarts the script in the same process, where the old script's database connections are still open. */
export async function restartScript() {
  const left = device.connections.splice(0);
  const app = await openApp();
  device.connections.unshift(...left);
  return app;
}
