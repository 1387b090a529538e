import { expect, test, vi } from 'vitest';
import { createStore } from 'zustand/vanilla';
import { createWidgetBridge, type WidgetModule } from '@/modules/marlevo-widget';
import { appState } from '@/platform/appState';
import { DEFAULT_STATE, type StudyTimerState } from '@/timer/state';
import { testFiles } from '../testing/testFiles';
import { focusSoundById } from './catalogue';
import { createSoundControl } from './soundControl';
import { createSoundFiles } from './soundFiles';

const RAIN = focusSoundById('rain')!;
const OCEAN = focusSoundById('ocean')!;

function duringRun() {
  const told: string[] = [];
  const player: Partial<WidgetModule> = {
    playFocusSound: (_, id) => void told.push(`play ${id}`),
    sendFocusSoundCommand: (command) => void told.push(command),
    addListener: () => ({ remove() {} }),
  };
  const timer = createStore<StudyTimerState>((set) => ({
    ...DEFAULT_STATE,
    isInitialized: true,
    isRunning: true,
    async saveSettings(patch) {
      set(({ settings }) => ({ settings: { ...settings, ...patch } }));
      return true;
    },
  }));
  const { files, transfers } = testFiles();
  const { controls, start } = createSoundControl({
    bridge: createWidgetBridge(player as WidgetModule),
    files: createSoundFiles(files, '/'),
    timer,
    appState,
    track() {},
  });
  start();
  return { told, timer, now: controls.getState, transfer: () => vi.waitUntil(() => transfers[0]) };
}

test('the sound follows the run, but only the user starts it', async () => {
  const { told, timer, now } = duringRun();
  await now().select(RAIN);
  timer.setState({ isPaused: true });
  timer.setState({ isPaused: false });
  now().toggle();
  now().toggle();
  timer.setState({ isRunning: false });
  timer.setState({ isRunning: true });
  expect(told.join()).toBe('timer_resume,play rain,timer_pause,timer_resume,pause,resume,stop,timer_resume');
});

test.each([OCEAN.download!.md5, undefined])('a newer choice wins over a download of %s', async (content) => {
  const { told, now, transfer } = duringRun();
  const older = now().select(OCEAN);
  const { end } = await transfer();
  expect(now().downloadingId).toBe('ocean');
  await now().select(RAIN);
  expect(now().downloadingId).toBeUndefined();
  end(content);
  expect(await older).toBe(false);
  expect([now().sound, now().failedId, told.at(-1)]).toEqual([RAIN, undefined, 'play rain']);
});

test('a sound whose download ends after the run is chosen, but not played', async () => {
  const { told, timer, now, transfer } = duringRun();
  const choice = now().select(OCEAN);
  const { end } = await transfer();
  timer.setState({ isRunning: false });
  end(OCEAN.download!.md5);
  expect([await choice, now().sound, told.at(-1)]).toEqual([true, OCEAN, 'stop']);
});
