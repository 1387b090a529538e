import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

export interface SoundOptions {
  readonly loop?: boolean;
  /** A sound with a title keeps playing in the background, and is shown on the lock screen. */
  readonly title?: string;
  /** Called when the sound has ended, or can't be played. */
  onEnd?(failed: boolean): void;
  /** On a phone, called when the sound is paused or resumed on the lock screen, by headphones or a call. */
  onToggle?(playing: boolean): void;
  /** On a phone, called every second of playback, also in the background, where JavaScript timers stop. */
  onSecond?(): void;
}

export interface Sound {
  play(): void;
  pause(): void;
  /** Ends the sound for good. No callback is called after this. */
  close(): void;
}

/** Whether the device can decode a file. */
export const canPlay = (uri: string) =>
  new Promise<boolean>((resolve) => {
    const player = createAudioPlayer({ uri });
    const subscription = player.addListener('playbackStatusUpdate', ({ error, isLoaded }) => {
      if (!error && !isLoaded) return;
      subscription.remove();
      player.release();
      resolve(!error);
    });
  });

/** Opens one of the app's files, a raw resource or one of the device's sounds. */
export function openSound(
  uri: string,
  { loop = false, title, onEnd, onToggle, onSecond }: SoundOptions,
): Sound {
  const player = createAudioPlayer({ uri }, { updateInterval: onSecond ? 1000 : 60_000 });
  player.loop = loop;
  if (title !== undefined) {
    setAudioModeAsync({
      shouldPlayInBackground: true,
      interruptionMode: 'doNotMix',
      // If left out, this becomes `false`, for all sounds and from then on.
      playsInSilentMode: true,
    }).catch(() => {});
    // Without this, Android stops the sound after three minutes in the background.
    player.setActiveForLockScreen(true, { title });
  }
  let isWanted = false;
  let wasPlaying = false;
  const subscription = player.addListener('playbackStatusUpdate', ({ error, didJustFinish, isBuffering }) => {
    if (error || (didJustFinish && !loop)) onEnd?.(Boolean(error));
    else if (!isBuffering && player.playing !== wasPlaying) {
      wasPlaying = player.playing;
      if (wasPlaying !== isWanted) onToggle?.(wasPlaying);
    }
    // Called last, because it may close the player.
    onSecond?.();
  });
  return {
    play() {
      isWanted = true;
      player.play();
    },
    pause() {
      isWanted = false;
      player.pause();
    },
    close() {
      subscription.remove();
      player.pause();
      if (title !== undefined) player.clearLockScreenControls();
      player.remove();
      player.release();
    },
  };
}
