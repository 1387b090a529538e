import { between, draw, filtered, TURN } from './signal.mjs';
import { arch, glide, ring } from './voices.mjs';

// Each pitch that `sine` draws has a whole number of periods in its loop, so that no seam is heard.

const sine = (hertz, time, phase = 0) => Math.sin(TURN * hertz * time + phase);

/** A bowl's modes, `[hertz, beat, gain]`: each is two pitches close together, which makes it waver. */
const MODES = [
  [174, 0.625, 1],
  [486.5, 1.75, 0.42],
  [905.25, 2.875, 0.13],
  [1418, 4.125, 0.035],
];

export function singingBowl(s) {
  const modes = MODES.map((mode) => [...mode, s.drift(5, 0.6, 1)]);
  const side = (turned) =>
    draw(s.seconds, (time) =>
      modes.reduce(
        (sum, [hertz, beat, gain, touch]) =>
          sum + gain * touch(time) * (sine(hertz, time) + 0.4 * sine(hertz + beat, time, turned)),
        0,
      ),
    );
  return [side(0), side(1.6)];
}

export const brownNoise = (s) => s.brown();
export const pinkNoise = (s) => filtered(s.pink(), 'high', 25);
export const whiteNoise = (s) => between(s.white(), 25, 16_000);

/** One pitch for each ear; the beat is their difference. */
export const binaural = (hertz, beat) => (s) =>
  [hertz, hertz + beat].map((pitch) => draw(s.seconds, (time) => sine(pitch, time)));

export function isochronic(s) {
  const pulses = draw(s.seconds, (time) => sine(400, time) * arch((time * 40) % 1));
  return [pulses, pulses];
}

const flat = (part) => Math.min(1, 25 * part, 25 * (1 - part));
const beep = (seconds, hertz) => glide(seconds, () => hertz, flat, 0.3);

/** Plays the notes, each `[sound, time]`, as often in the loop as `times` says. */
const pattern = (times, notes) => (s) =>
  s.layer((put) => {
    for (let round = 0; round < times; round++) {
      for (const [sound, time] of notes()) put(sound, (round * s.seconds) / times + time, 1, 0);
    }
  });

const BELL = [
  [1, 1],
  [2, 0.35],
  [3.01, 0.15],
  [4.2, 0.06],
];

export const ALARMS = {
  beep: pattern(4, () => [0, 0.35].map((time) => [beep(0.22, 988), time])),
  chime: pattern(2, () =>
    [659.3, 830.6, 987.8, 1318.5].map((hertz, i) => [ring(hertz, 0.22, BELL), i * 0.16]),
  ),
  pulse: pattern(8, () => [[glide(0.38, () => 660, arch, 0.6), 0]]),
  siren: pattern(2, () => [[glide(1.96, (part) => 620 + 620 * arch((2 * part) % 1), flat, 0.25), 0]]),
  digital: pattern(4, () => [0, 0.125, 0.25, 0.375].map((time) => [beep(0.07, 2048), time])),
};
