import type { openSound, Sound } from '@/platform/audio';
import type { FocusSoundState, WidgetModule } from '../types';

type FocusSoundCalls = Required<
  Pick<WidgetModule, 'playFocusSound' | 'sendFocusSoundCommand' | 'getFocusSoundState'>
>;

/** The sound heard while studying. The user and a pause of the run hold it; the user may play it in a pause. */
export function createFocusSound(
  open: typeof openSound,
  changed: (state: FocusSoundState) => void,
  onSecond: () => void,
): FocusSoundCalls {
  let sound: Sound | undefined;
  let soundId = '';
  let heldByUser = false;
  let heldByTimer = false;

  const state = (): FocusSoundState => ({
    active: sound !== undefined,
    playing: sound !== undefined && !heldByUser && !heldByTimer,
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
    if (name === 'stop') unload();
    if (name === 'pause' || name === 'resume') heldByUser = name === 'pause';
    if (name === 'resume' || name.startsWith('timer_')) heldByTimer = name === 'timer_pause';
    update();
  }

  return {
    playFocusSound(uri, id, title) {
      unload();
      sound = open(uri, {
        loop: true,
        title,
        onEnd: () => command('stop'),
        onToggle: (playing) => command(playing ? 'resume' : 'pause'),
        onSecond,
      });
      soundId = id;
      heldByUser = false;
      heldByTimer = false;
      update();
    },
    sendFocusSoundCommand: command,
    getFocusSoundState: state,
  };
}
