import { storage } from '@/platform/storage';
import type { SoundPlayer } from './focusSound';
import { createAlarmTone } from './standIn/alarmTone';
import { createStandIn, type PageClock } from './standIn/module';
import type { WidgetModule } from './types';

/** Stored as "off", it takes the module away, as on a phone without one. */
const SWITCH_KEY = 'marlevo_widget_module';
/** Sent to the window, it does what its detail names as if the user had tapped a home-screen widget. */
const TAP_EVENT = 'marlevo-widget-tap';

const clock: PageClock = {
  now: Date.now,
  after(ms, task) {
    const timer = setTimeout(task, ms);
    return () => clearTimeout(timer);
  },
};

function createPlayer(): SoundPlayer {
  let audio: HTMLAudioElement | undefined;
  return {
    load(uri) {
      audio?.pause();
      audio = new Audio(uri);
      audio.loop = true;
    },
    play: () => void audio?.play().catch(() => {}),
    pause: () => audio?.pause(),
    unload() {
      audio?.pause();
      audio = undefined;
    },
  };
}

function createModule(): WidgetModule | undefined {
  if (typeof window === 'undefined' || storage.getSync(SWITCH_KEY) === 'off') return undefined;
  const { module, widget, emit } = createStandIn({
    storage,
    clock,
    tone: createAlarmTone(),
    player: createPlayer(),
    reload: () => window.location.reload(),
  });
  window.addEventListener(TAP_EVENT, (event) => {
    const { detail } = event as CustomEvent<keyof typeof widget>;
    widget[detail]?.();
  });
  // What only Kotlin can do, a test may bring along.
  const { marlevoWidgetExtras } = window as {
    marlevoWidgetExtras?: (tell: typeof emit) => Partial<WidgetModule>;
  };
  return { ...module, ...marlevoWidgetExtras?.(emit) };
}

export const nativeModule = createModule();
