/*
 * Builds stereo loops of rain, streams, surf and storms by stacking steady noise with layers of
 * many short sounds. The scenes take a studio `s` and hand `mix` pairs of a level and a loop. All
 * draw from the studio's one random sequence, so adding or moving a call changes the sounds made
 * after it.
 */
import { between, filtered, inRoom, mix, shaped } from './signal.mjs';
import { arch, bubble, ring, rush, tap } from './voices.mjs';

export const rainFarAway = (s, highest) => shaped(between(s.pink(), 250, highest), s.drift(4, 0.8, 1));

const patter = (s, perSecond) =>
  s.shower(perSecond, () => tap(s, s.pitch(1200, 7000), s.random(0.0006, 0.002)), s.drift(3, 0.6, 1));

export const drips = (s, perSecond) =>
  inRoom(
    s.shower(perSecond, () => bubble(s.pitch(900, 2800), s.random(0.4, 1))),
    0.7,
    0.3,
  );

export const rain = (s) =>
  mix(
    [0, rainFarAway(s, 6000)],
    [-3, filtered(patter(s, 220), 'low', 6000)],
    [-8, s.shower(14, () => tap(s, s.pitch(500, 1600), 0.004, 3))],
    [-13, drips(s, 4)],
  );

/** Each stone gurgles in its own place, at its own pitch and in spurts. */
export const gurgle = (s, stones, lowest, highest) =>
  s.layer((put) => {
    for (let stone = 0; stone < stones; stone++) {
      // Spaces the stones evenly in octaves, not in hertz: nine from 380 to 2600 are each about
      // 1.27 times the one before. It takes at least two stones, as one would divide 0 by 0.
      const hertz = lowest * (highest / lowest) ** (stone / (stones - 1));
      const pan = s.random(-0.8, 0.8);
      const spurt = s.drift(s.random(0.1, 0.3), 0, 1);
      for (const time of s.times(s.seconds * 45, 4)) {
        // Squaring deepens the pauses between spurts: at 0.5, a quarter of the bubbles play.
        if (s.random() > spurt(time) ** 2) continue;
        const gain = (0.15 + s.random() ** 2) * (lowest / hertz) ** 0.4;
        put(bubble(hertz * s.pitch(0.7, 1.4), s.random(0.2, 0.9)), time, gain, pan);
      }
    }
  });

export const stream = (s) =>
  mix(
    [0, inRoom(gurgle(s, 9, 380, 2600), 0.4, 0.25)],
    [-9, s.shower(300, () => bubble(s.pitch(2500, 7000)))],
    [-6, shaped(between(s.pink(), 200, 3500), s.drift(0.2, 0.7, 1))],
  );

export function ocean(s) {
  const waves = s.layer((put) => {
    for (const time of s.times(6, 0.3)) {
      const length = s.random(10, 12);
      const size = s.random(0.8, 1);
      const crest = s.random(0.24, 0.32);
      // Both halves reach 1 at the crest, so the volume doesn't jump. With a crest of 0.25, it is
      // 0.5 at part 0.125 and down to 0.125 at part 0.625.
      const swell = (part) => (part < crest ? arch(part / crest / 2) : ((1 - part) / (1 - crest)) ** 3);
      const from = s.random(-0.25, 0.25);
      // A wave breaks along the shore, on one side a little before the other.
      for (const side of [-1, 1]) {
        // The sign of `from` decides which side breaks first. An instant below 0 is fine, because
        // `layer` wraps it to the loop's end.
        const at = time + side * from;
        // `swell` sets the volume and, squared, the filter frequency, so the wave is brightest
        // when loudest.
        const water = rush(s, length, 'low', (part) => 260 + 1700 * size * swell(part) ** 2, swell, 0.5);
        const foam = rush(
          s,
          length * 0.7,
          'band',
          (part) => 2400 + 2600 * part,
          (part) => arch(part ** 0.55),
          0.7,
        );
        put(water, at, size, side * 0.85);
        // Foam starts just before the crest: at 2.7 s if a wave of 10 s peaks at 3 s.
        put(foam, at + length * crest * 0.9, size * 0.16, side * 0.85);
        for (let count = 0; count < 250; count++) {
          const part = s.random();
          const fizz = bubble(s.pitch(1800, 6000));
          put(fizz, at + length * (crest + 0.6 * part), 0.014 * arch(part) * s.random() ** 2);
        }
      }
    }
  });
  return mix([0, waves], [-11, shaped(between(s.pink(), 50, 500), s.drift(5, 0.7, 1))]);
}

const PANE = [
  [1, 1],
  [2.3, 0.6],
  [4.1, 0.4],
];

export const rainWindow = (s) =>
  mix(
    [-1, rainFarAway(s, 1300)],
    [-1, s.shower(34, () => ring(s.pitch(750, 1700), 0.004, PANE), s.drift(2, 0.35, 1))],
    [-7, s.shower(70, () => tap(s, s.pitch(2500, 5000), 0.0008, 3))],
    [-8, s.shower(5, () => ring(s.pitch(190, 330), 0.014, PANE))],
    [-15, filtered(gurgle(s, 2, 600, 1100), 'low', 1200)],
  );

export function thunderstorm(s) {
  const thunder = s.layer((put) => {
    for (const time of s.times(4, 0.5)) {
      const pan = s.random(-0.5, 0.5);
      const length = s.random(5, 8);
      // The thunder of one flash arrives again and again, each time from further away and duller.
      for (let roll = 0; roll < 26; roll++) {
        // The power crowds the rolls towards the flash: half of them fall in about the first 35%
        // of `length`.
        const late = s.random() ** 1.5;
        const hertz = s.random(150, 330) * (1 - 0.55 * late);
        const clap = rush(
          s,
          s.random(1, 3),
          'low',
          (part) => hertz * (1 - 0.5 * part),
          (part) => arch(part ** 0.35),
        );
        // The two pan ranges add up to 0.9 at most, within the -1 to 1 that `layer` expects.
        put(clap, time + late * length, s.random(0.3, 1) * (1 - 0.7 * late), pan + s.random(-0.4, 0.4));
      }
    }
  });
  return mix(
    [0, shaped(between(s.pink(), 180, 5000), s.drift(3, 0.7, 1))],
    [
      -7,
      filtered(
        s.shower(700, () => tap(s, s.pitch(900, 3500), 0.003)),
        'low',
        3500,
      ),
    ],
    [-2, inRoom(between(thunder, 35, 500), 2.5, 0.5)],
  );
}
