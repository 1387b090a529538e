import { type Browser, type BrowserContext, chromium, type Locator, type Page } from '@playwright/test';
import { catalogue as english } from '@/locales/en';
import { findChromium, root } from '../../scripts/setup.mjs';
import { startTestServer, type TestServer, type TestUser } from '../../server/testing/testServer';
import { type Simulation, simulateModule } from './simulatedModule';
import { storeDatabase } from './storedDatabase';

export interface Device {
  /** In CSS pixels. By default that of a common phone. */
  size?: { width: number; height: number };
  /** Has a touch screen, for `page.touchscreen`. */
  touch?: boolean;
  /** Lays the pages out from right to left whatever the language. */
  rtl?: boolean;
  reducedMotion?: boolean;
  /** The permission for notifications, by default 'denied'. With 'default', a request is granted. */
  notifications?: 'default' | 'denied';
  /** The bytes of the database that the app finds; without them it starts for the first time. */
  database?: Uint8Array;
  /** The texts in the language that the database names. By default English. */
  texts?: typeof english;
  /** The e-mail address of the account to which the device is signed in. */
  account?: string;
  /** Simulates a module with home-screen widgets, the app blocker and the ringtone picker. */
  simulatedModule?: Simulation;
}

export interface App {
  page: Page;
  /** The texts in the device's language, for helpers that work in every language. */
  texts: typeof english;
  /** The server, which all devices of a test file share. */
  server: TestServer;
  /** Signs in without the sign-in page, from the next `open` on. The result sends requests as this user. */
  signIn(email: string): Promise<TestUser>;
  /** Loads a page afresh, as a link from outside does, and waits until the app shows it. */
  open(path: string): Promise<void>;
  /** The button with exactly this name. */
  button(name: string | RegExp): Locator;
  press(name: string | RegExp): Promise<void>;
  /** Waits until exactly this text is visible. */
  sees(text: string | RegExp): Promise<void>;
  /** Everything that went wrong in the browser so far. */
  faults: string[];
  close(): Promise<void>;
}

/** Replaces what differs between browsers: the permission for notifications, and sharing. */
function settleAnswers(notifications: NotificationPermission): void {
  Object.defineProperty(Notification, 'permission', {
    get: () => sessionStorage.permission ?? notifications,
  });
  Notification.requestPermission = async () => {
    if (Notification.permission === 'default') sessionStorage.permission = 'granted';
    return Notification.permission;
  };
  // Without these two functions of the browser, the app downloads or copies what it shares.
  for (const name of ['share', 'canShare']) Reflect.deleteProperty(Navigator.prototype, name);
}

const splashIsGone = () => document.getElementById('splash')?.classList.contains('gone') ?? true;

/** Starts a server with the web build, and Chromium. Each `openApp` returns a new device. */
export async function startBrowser(flags: string[] = []) {
  const server = await startTestServer({ webFolder: `${root}dist` });
  const browser: Browser = await chromium.launch({
    executablePath: findChromium(),
    args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', ...flags],
  });
  const address = `http://localhost:${server.port}`;

  async function openApp(device: Device = {}): Promise<App> {
    const context: BrowserContext = await browser.newContext({
      baseURL: address,
      viewport: device.size ?? { width: 412, height: 915 },
      reducedMotion: device.reducedMotion ? 'reduce' : 'no-preference',
      locale: 'en-US',
      hasTouch: device.touch,
    });
    const faults: string[] = [];
    context.on('weberror', (fault) => faults.push(String(fault.error().stack ?? fault.error())));
    context.on('console', (message) => message.type() === 'error' && faults.push(message.text()));
    await context.addInitScript(settleAnswers, device.notifications ?? 'denied');
    const page = await context.newPage();
    const getByRole = page.getByRole.bind(page);
    // Leaves out inert elements: students can't use what is under a dialog or fading out.
    page.getByRole = (role, options) =>
      options?.includeHidden
        ? getByRole(role, options)
        : getByRole(role, options).and(page.locator(':not([inert], [inert] *)'));
    if (device.simulatedModule) await page.addInitScript(simulateModule, device.simulatedModule);
    if (device.rtl) {
      await page.addInitScript(() => {
        localStorage.setItem('forced_layout_direction', 'rtl');
        // Looks as if the app had just tried to turn the layout back, so that it never tries again.
        localStorage.setItem('rtl_reload_attempt', 'ltr@Infinity');
      });
    }
    const open = async (path: string) => {
      await page.goto(path);
      await page.waitForFunction(splashIsGone);
    };
    if (device.database) {
      await page.goto('/favicon.ico');
      await storeDatabase(page, device.database);
    }
    const signIn = async (email: string) => {
      const user = await server.signIn(email);
      const cookie = { name: 'marlevo_login', value: user.secret, domain: 'localhost', path: '/api/auth' };
      await context.addCookies([{ ...cookie, httpOnly: true }]);
      await page.goto('/favicon.ico');
      const stored = JSON.stringify({ id: user.profileId, email });
      await page.evaluate((stored) => localStorage.setItem('signed_in_user', stored), stored);
      return user;
    };
    if (device.account) await signIn(device.account);
    const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
    return {
      page,
      texts: device.texts ?? english,
      server,
      signIn,
      open,
      button,
      press: (name) => button(name).click(),
      sees: (text) => page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor(),
      faults,
      close: () => context.close(),
    };
  }

  return {
    server,
    openApp,
    async close() {
      await browser.close();
      await server.close();
    },
  };
}
