import { beforeEach, expect, test, vi } from 'vitest';

const calls: unknown[][] = [];
const create = vi.fn();

const record =
  (name: string) =>
  async (...values: unknown[]) =>
    void calls.push([name, ...values]);

const fakeClient = {
  capture: record('capture'),
  register: record('register'),
  optIn: record('optIn'),
  optOut: record('optOut'),
  flush: record('flush'),
};

vi.mock('@/platform/analyticsClient', () => ({ createAnalyticsClient: create }));
const buildValues: { analyticsKey?: string } = {};
vi.mock('@/platform/buildValues', () => ({ buildValues }));
const deviceLocale: { region?: string } = {};
vi.mock('@/platform/deviceLocale', () => ({ deviceLocale: () => deviceLocale }));

/** Loads the modules anew, like a new launch, but with the same storage. */
async function launch({ firstFrame = true } = {}) {
  vi.resetModules();
  vi.doMock('@/platform/storage', () => ({ storage }));
  const frame = await import('./firstFrame');
  if (firstFrame) frame.announceFirstFrame();
  return { ...(await import('./analytics')), ...frame };
}

const { storage } = await vi.importActual<typeof import('@/platform/storage')>('@/platform/storage');
const settle = () => new Promise((resolve) => setTimeout(resolve));
const sent = () => calls.map(([name, value]) => (name === 'capture' ? value : name));

beforeEach(async () => {
  calls.length = 0;
  create.mockReset().mockResolvedValue(fakeClient);
  buildValues.analyticsKey = 'key';
  deviceLocale.region = 'IN';
  await storage.multiRemove(['ph_anon_distinct_id', 'analytics_opted_out']);
});

test('events wait for the first frame and keep their order and time', async () => {
  const { track, announceFirstFrame } = await launch({ firstFrame: false });
  vi.useFakeTimers({ toFake: ['Date'], now: 1000 });
  track('one', { step: 1 });
  track('two', undefined, { timestamp: new Date(5) });
  await settle();
  expect(create).not.toHaveBeenCalled();
  vi.setSystemTime(3000);
  announceFirstFrame();
  await settle();
  vi.useRealTimers();
  expect(calls.filter(([name]) => name === 'capture')).toEqual([
    ['capture', 'one', { step: 1 }, { timestamp: new Date(1000) }],
    ['capture', 'two', undefined, { timestamp: new Date(5) }],
  ]);
});

test('an install keeps its id', async () => {
  for (const region of ['IN', 'DE']) {
    deviceLocale.region = region;
    (await launch()).track('seen');
    await settle();
  }
  const [first, second] = create.mock.calls.map(([settings]) => settings.distinctId);
  expect(first).toMatch(/^IN-[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  expect(second).toBe(first);
});

test('opting out sends a last event, then nothing more, in later launches too', async () => {
  const first = await launch();
  first.track('seen');
  first.setAnalyticsEnabled(false);
  first.setAnalyticsEnabled(false);
  first.track('unseen');
  await settle();
  expect(sent()).toEqual(['optIn', 'register', 'seen', 'analytics_opted_out', 'flush', 'optOut', 'optOut']);

  create.mockClear();
  await storage.remove('ph_anon_distinct_id');
  const second = await launch();
  expect(second.isAnalyticsEnabled()).toBe(false);
  second.track('unseen');
  second.flushAnalytics();
  await settle();
  expect(create).not.toHaveBeenCalled();
  expect(storage.getSync('ph_anon_distinct_id')).toBeNull();

  second.setAnalyticsEnabled(true);
  second.track('seen again');
  await settle();
  expect(sent().at(-1)).toBe('seen again');
});

test('a user whose choice cannot be read counts as opted out', async () => {
  const read = vi.spyOn(storage, 'getSync').mockImplementation(() => {
    throw new Error('database is locked');
  });
  const { track } = await launch();
  track('unseen');
  read.mockRestore();
  track('unseen');
  await settle();
  expect(create).not.toHaveBeenCalled();
});

test('nothing is sent without a key, and a client that failed to start is not started again', async () => {
  buildValues.analyticsKey = undefined;
  const keyless = await launch();
  keyless.track('unseen');
  keyless.setAnalyticsEnabled(false);
  keyless.setAnalyticsEnabled(true);
  await settle();
  expect(create).not.toHaveBeenCalled();

  buildValues.analyticsKey = 'key';
  create.mockRejectedValue(new Error('no such file'));
  const broken = await launch();
  broken.track('unseen');
  await settle();
  broken.track('unseen');
  await settle();
  expect(create).toHaveBeenCalledOnce();
});
