import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

export interface SoundOptions {
  readonly loop?: boolean;
  /** With a title it plays on behind other apps, and the lock screen shows it. */
  readonly title?: string;
  /** It has played to its end, or can't be played. */
  onEnd?(failed: boolean): void;
  /** It was paused or resumed from outside: on the lock screen, by headphones or a call. */
  onToggle?(playing: boolean): void;
  /** Comes every second while it plays, in the background too, where the script's timers stand still. */
  onSecond?(): void;
}

export interface Sound {
  play(): void;
  pause(): void;
  /** For good; nothing is reported any more. */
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

/** Opens a file of the app's, a raw resource or one of the device's sounds. */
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
      // Left out, it is off: for all sounds, and for good.
      playsInSilentMode: true,
    }).catch(() => {});
    // Else Android stops it after three minutes in the background.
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
    // Last, for it may close the player.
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
