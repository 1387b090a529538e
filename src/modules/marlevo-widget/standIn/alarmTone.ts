/*
 * Draws a short melody into a buffer, sample by sample, and lets the audio context loop it until
 * `stop`. The context is kept from one alarm to the next, while each start makes a new source,
 * because a source node can be started only once.
 */
import type { AlarmTone } from './alarm';

const SECONDS = 2;
const VOLUME = 0.25;
/** Rising, then rest: seconds and hertz. */
const NOTES = [
  [0, 659.26],
  [0.2, 783.99],
  [0.4, 987.77],
  [0.6, 1318.51],
] as const;

/**
 * Fades in over 5 ms to avoid a click, then decays to under 1 % after a second.
 */
const strike = (time: number, hertz: number) =>
  time < 0 ? 0 : Math.sin(2 * Math.PI * hertz * time) * Math.min(1, time * 200) * Math.exp(-5 * time);

function drawTone(context: AudioContext): AudioBuffer {
  const buffer = context.createBuffer(1, SECONDS * context.sampleRate, context.sampleRate);
  const samples = buffer.getChannelData(0);
  for (let index = 0; index < samples.length; index++) {
    const time = index / context.sampleRate;
    samples[index] = VOLUME * NOTES.reduce((sum, [at, hertz]) => sum + strike(time - at, hertz), 0);
  }
  return buffer;
}

/** A chime that repeats by itself, also while the page is hidden and its timers are slow. */
export function createAlarmTone(): AlarmTone {
  let context: AudioContext | undefined;
  let source: AudioBufferSourceNode | undefined;

  function stop(): void {
    source?.stop();
    source = undefined;
  }

  return {
    start() {
      stop();
      context ??= new AudioContext();
      void context.resume();
      source = new AudioBufferSourceNode(context, { buffer: drawTone(context), loop: true });
      source.connect(context.destination);
      source.start();
    },
    stop,
  };
}
