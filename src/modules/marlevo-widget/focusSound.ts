/*
 * Decides whether the sound should be heard, and brings the player and the app in line with that.
 * The calls share `active` and two holds, one for the user and one for the timer. A call changes
 * these and then runs `update`, which derives the state afresh, so a resume by one side leaves the
 * other's hold in place.
 */
import type { FocusSoundState, WidgetModule } from './types';

/** Plays one sound over and over. */
export interface SoundPlayer {
  load(uri: string): void;
  play(): void;
  pause(): void;
  unload(): void;
}

type FocusSoundCalls = Required<
  Pick<WidgetModule, 'playFocusSound' | 'sendFocusSoundCommand' | 'getFocusSoundState'>
>;

/** The sound heard while studying. It plays unless the user or the paused run holds it. */
export function createFocusSound(
  player: SoundPlayer | undefined,
  changed: (state: FocusSoundState) => void,
): FocusSoundCalls {
  let soundId = '';
  let active = false;
  let heldByUser = false;
  let heldByTimer = false;

  const state = (): FocusSoundState => ({ active, playing: active && !heldByUser && !heldByTimer, soundId });

  function update(): void {
    const now = state();
    if (now.playing) player?.play();
    else if (active) player?.pause();
    else player?.unload();
    changed(now);
  }

  return {
    playFocusSound(uri, id) {
      player?.load(uri);
      soundId = id;
      active = true;
      heldByUser = false;
      heldByTimer = false;
      update();
    },
    sendFocusSoundCommand(command) {
      if (!active) return;
      // After 'pause' and 'timer_pause', a 'timer_resume' alone leaves the sound paused.
      if (command === 'pause' || command === 'resume') heldByUser = command === 'pause';
      if (command === 'timer_pause' || command === 'timer_resume') heldByTimer = command === 'timer_pause';
      if (command === 'stop') {
        active = false;
        soundId = '';
      }
      update();
    },
    getFocusSoundState: state,
  };
}
