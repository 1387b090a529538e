import type { Sound, SoundOptions } from './audio';
import { readBytes } from './files.web';

/** The sample rate of the sound files. If a browser resampled them, a loop would click at its seam. */
const SAMPLE_RATE = 48_000;
const FADE_SECONDS = 0.03;

/** Sounds that are raw resources on Android are in `public/sounds/` for browsers. */
const addressOf = (uri: string) => uri.replace(/^android\.resource:\/\/[^/]+\/raw\/(\w+)$/, '/sounds/$1.ogg');

/** Fetches a sound's file, which the browser then keeps in its cache. */
export const fetchSound = (uri: string) => readBytes(addressOf(uri));

export const canPlay = (uri: string) =>
  readBytes(uri)
    .then((bytes) => new OfflineAudioContext(1, 1, SAMPLE_RATE).decodeAudioData(bytes))
    .then(Boolean, () => false);

// Plays a buffer source, because an <audio> element leaves a gap between the rounds of a loop.
export function openSound(uri: string, { loop = false, onEnd }: SoundOptions): Sound {
  const context = new AudioContext({ sampleRate: SAMPLE_RATE, latencyHint: 'playback' });
  const volume = new GainNode(context, { gain: 0 });
  volume.connect(context.destination);
  let isClosed = false;
  let silence: ReturnType<typeof setTimeout> | undefined;

  const end = (failed: boolean) => void (isClosed || onEnd?.(failed));

  function fadeTo(gain: number, then?: () => Promise<void>): void {
    clearTimeout(silence);
    volume.gain.setTargetAtTime(gain, context.currentTime, FADE_SECONDS);
    if (then) silence = setTimeout(then, 8000 * FADE_SECONDS);
  }

  async function load(): Promise<void> {
    const buffer = await context.decodeAudioData(await fetchSound(uri));
    if (isClosed) return;
    const source = new AudioBufferSourceNode(context, { buffer, loop });
    source.onended = () => end(false);
    source.connect(volume);
    source.start();
  }
  load().catch(() => end(true));

  return {
    play() {
      context.resume().catch(() => {});
      fadeTo(1);
    },
    pause: () => fadeTo(0, () => context.suspend()),
    close() {
      isClosed = true;
      fadeTo(0, () => context.close());
    },
  };
}
