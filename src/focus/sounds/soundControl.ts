import { createStore, type StoreApi } from 'zustand/vanilla';
import { AnalyticsEvents, type track } from '@/core/analytics';
import type { FocusSoundState, WidgetBridge } from '@/modules/marlevo-widget';
import type { AppStateService } from '@/platform/appState';
import type { StudyTimerState } from '@/timer/state';
import { reported } from '@/ui/overlays/alert';
import { type FocusSound, focusSoundById } from './catalogue';
import { FocusSoundDownloadError, type SoundFiles } from './soundFiles';

export interface FocusSoundControls {
  readonly supported: boolean;
  readonly sound?: FocusSound;
  readonly playing: boolean;
  /** The sound that is being downloaded for the latest request. */
  readonly downloadingId?: string;
  readonly downloadProgress: number;
  readonly failedId?: string;
  /**
   * Chooses a sound, and plays it if there is a run. Resolves to false if the sound couldn't be downloaded,
   * or another one was requested meanwhile.
   */
  select(sound: FocusSound): Promise<boolean>;
  toggle(): void;
  /** Stops the sound and forgets the choice. */
  clear(): void;
  isOnDevice(sound: FocusSound): Promise<boolean>;
}

interface Parts {
  readonly bridge: WidgetBridge;
  readonly files: SoundFiles;
  readonly timer: Pick<StoreApi<StudyTimerState>, 'getState' | 'subscribe'>;
  readonly appState: AppStateService;
  readonly track: typeof track;
}

export const NO_CONTROLS: FocusSoundControls = {
  supported: false,
  playing: false,
  downloadProgress: 0,
  select: async () => false,
  toggle() {},
  clear() {},
  isOnDevice: async () => false,
};

const NO_MARKS = { downloadingId: undefined, failedId: undefined };

function timerCommand({ isRunning, isPaused }: StudyTimerState) {
  if (!isRunning) return 'stop';
  return isPaused ? 'timer_pause' : 'timer_resume';
}

/** Controls the chosen focus sound. Only the user starts it, but it pauses, resumes and ends with the run. */
export function createSoundControl({ bridge, files, timer, appState, track }: Parts) {
  const supported = bridge.isFocusSoundSupported();
  let player = bridge.getFocusSoundState();
  // The number of the latest request. Earlier ones may no longer change the player or what is shown of a
  // download.
  let requests = 0;

  const controls = createStore<FocusSoundControls>(() => ({
    supported,
    playing: supported && player.playing,
    downloadProgress: 0,
    select,
    toggle,
    clear,
    isOnDevice: files.isFocusSoundOnDevice,
  }));

  function setPlayer(state: FocusSoundState): void {
    player = state;
    controls.setState({ playing: supported && state.playing });
  }

  const chosenId = () => timer.getState().settings.focus_sound_id;
  const choose = (id: string) => reported(timer.getState().saveSettings({ focus_sound_id: id }));

  async function download(sound: FocusSound, mark: (marks: Partial<FocusSoundControls>) => void) {
    mark({ downloadingId: sound.id, downloadProgress: 0 });
    const began = Date.now();
    try {
      const uri = await files.ensureFocusSoundFile(sound, (downloadProgress) => mark({ downloadProgress }));
      track(AnalyticsEvents.focusSoundDownloaded, { sound: sound.id, ms: Date.now() - began });
      mark(NO_MARKS);
      return uri;
    } catch (error) {
      const reason = error instanceof FocusSoundDownloadError ? error.reason : 'offline';
      track(AnalyticsEvents.focusSoundDownloadFailed, { sound: sound.id, reason });
      mark({ ...NO_MARKS, failedId: sound.id });
      return undefined;
    }
  }

  async function requestPlay(sound: FocusSound): Promise<boolean> {
    const request = ++requests;
    const mark = (marks: Partial<FocusSoundControls>) => request === requests && controls.setState(marks);
    mark(NO_MARKS);
    const uri = (await files.playableFocusSoundUri(sound)) ?? (await download(sound, mark));
    if (!uri || request !== requests) return false;
    if (timer.getState().isRunning) {
      bridge.playFocusSound(uri, sound.id, sound.name);
      setPlayer({ active: true, playing: true, soundId: sound.id });
    }
    return true;
  }

  async function select(sound: FocusSound): Promise<boolean> {
    if (!(await requestPlay(sound))) return false;
    if (sound.id !== chosenId()) await choose(sound.id);
    return true;
  }

  function toggle(): void {
    const sound = focusSoundById(chosenId());
    if (!sound) return;
    const playing = !player.playing;
    track(AnalyticsEvents.focusSoundToggled, { sound: sound.id, playing });
    if (playing && (!player.active || player.soundId !== sound.id)) {
      void requestPlay(sound);
      return;
    }
    bridge.sendFocusSoundCommand(playing ? 'resume' : 'pause');
    setPlayer({ ...player, playing });
  }

  function clear(): void {
    requests += 1;
    bridge.sendFocusSoundCommand('stop');
    void choose('');
    setPlayer({ active: false, playing: false, soundId: '' });
    controls.setState(NO_MARKS);
  }

  /** Follows the timer and the player until the returned function is called. */
  function start(): () => void {
    if (!supported) return () => {};
    let sent: string | undefined;
    function follow(state: StudyTimerState): void {
      const sound = focusSoundById(state.settings.focus_sound_id);
      if (sound !== controls.getState().sound) controls.setState({ sound });
      const command = timerCommand(state);
      if (!state.isInitialized || command === sent) return;
      sent = command;
      bridge.sendFocusSoundCommand(command);
      if (command === 'stop') controls.setState({ failedId: undefined });
    }
    const events = bridge.addFocusSoundStateListener(setPlayer);
    const ends = [
      () => events.remove(),
      timer.subscribe(follow),
      appState.subscribe((state) => state === 'active' && setPlayer(bridge.getFocusSoundState())),
    ];
    follow(timer.getState());
    return () => {
      for (const end of ends) end();
    };
  }

  return { controls, start };
}
