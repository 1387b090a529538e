import type { openSound, Sound } from '@/platform/audio';
import type { FocusSoundState, WidgetModule } from '../types';

type FocusSoundCalls = Required<
  Pick<WidgetModule, 'playFocusSound' | 'sendFocusSoundCommand' | 'getFocusSoundState'>
>;

/**
 * Plays a sound while the user studies. The user, a paused run and the device can each pause it. During a
 * pause of the run, the user may play it again.
 */
export function createFocusSound(
  open: typeof openSound,
  changed: (state: FocusSoundState) => void,
  onSecond: () => void,
): FocusSoundCalls {
  let sound: Sound | undefined;
  let soundId = '';
  let heldByUser = false;
  let heldByTimer = false;
  /** Paused on the lock screen, by headphones or by a call. After a call, the device always resumes it. */
  let heldByDevice = false;
  let playAnew = () => {};

  const state = (): FocusSoundState => ({
    active: sound !== undefined,
    playing: sound !== undefined && !heldByUser && !heldByTimer && !heldByDevice,
    soundId,
  });

  function unload(): void {
    sound?.close();
    sound = undefined;
    soundId = '';
  }

  function update(): void {
    if (state().playing) sound?.play();
    else sound?.pause();
    changed(state());
  }

  function command(name: string): void {
    if (!sound) return;
    if (name === 'resume' && heldByDevice) {
      // Opens a new player, because the device would later resume the old one by itself.
      playAnew();
      return;
    }
    if (name === 'stop') unload();
    if (name === 'pause' || name === 'resume') heldByUser = name === 'pause';
    if (name === 'resume' || name.startsWith('timer_')) heldByTimer = name === 'timer_pause';
    update();
  }

  function onToggle(playing: boolean): void {
    const isByUser = playing && !heldByDevice;
    heldByDevice = !playing;
    if (isByUser) command('resume');
    else update();
  }

  function playFocusSound(uri: string, id: string, title: string): void {
    unload();
    sound = open(uri, { loop: true, title, onEnd: () => command('stop'), onToggle, onSecond });
    soundId = id;
    playAnew = () => playFocusSound(uri, id, title);
    heldByUser = false;
    heldByTimer = false;
    heldByDevice = false;
    update();
  }

  return {
    playFocusSound,
    sendFocusSoundCommand: command,
    getFocusSoundState: state,
  };
}
