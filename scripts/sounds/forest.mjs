/*
 * Composes the outdoor loops from synthesized birds, insects, frogs, leaves and wind. Each
 * exported recipe takes the studio `s`, the source of its randomness, noise and loop length,
 * builds layers with it and hands them to `mix` with a loudness in decibels. Bird songs are only
 * lists of notes, which `birds` places in time and space; the other helpers return finished
 * layers. Between the layers just the differences in loudness count, because `index.mjs` sets the
 * level of the whole loop afterwards.
 */
import { between, filtered, inRoom, mix, shaped, TURN } from './signal.mjs';
import { arch, glide, ring, rush, tap } from './voices.mjs';
import { drips, gurgle, rainFarAway } from './water.mjs';

/**
 * The second argument of `make` stops short of 1: with 10 notes it runs from 0 to 0.9.
 */
const repeat = (count, make) => Array.from({ length: count }, (_, i) => make(i, i / count));
const constant = (value) => () => value;
/**
 * Full volume after the first eighth of a note, fading from three quarters on. The square softens
 * both ends: halfway up, at 0.0625, the gain is 0.25.
 */
const held = (part) => Math.min(1, 8 * part, 4 * (1 - part)) ** 2;

// A song is a list of notes, each `[sound, seconds until the next, gain]`. No two songs are the same.

function fluting(s, hertz) {
  return repeat(s.whole(4, 7), () => {
    const length = s.random(0.09, 0.26);
    // The cube keeps the shake small in most notes: a draw of 0.5 gives 0.00875 of the possible
    // 0.07.
    const [from, bend, shake] = [hertz * s.pitch(0.8, 1.35), s.random(-0.25, 0.3), s.random() ** 3 * 0.07];
    // `part` is a share of the note, so `length * part` is in seconds, and the shake stays at 45
    // Hz in short and long notes alike.
    const pitch = (part) =>
      from * (1 + bend * arch(part * 0.7) + shake * Math.sin(TURN * 45 * length * part));
    return [glide(length, pitch, held, 0.08), length + s.random(0.02, 0.09), s.random(0.6, 1)];
  });
}

/**
 * Each note falls from 1.3 to 0.85 times `hertz`, and the song as a whole sinks by almost a fifth.
 * A note fills 70% of its pace, which leaves a gap before the next.
 */
function trill(s, hertz) {
  const pace = s.random(0.06, 0.085);
  return repeat(s.whole(10, 18), (_, along) => [
    glide(pace * 0.7, (part) => hertz * (1.3 - 0.45 * part) * (1 - 0.2 * along)),
    pace,
    0.25 + 0.5 * arch(along * 0.8),
  ]);
}

/**
 * The count is even, so the song ends on the lower note.
 */
const seesaw = (s, hertz) =>
  repeat(2 * s.whole(2, 4), (i) =>
    i % 2
      ? [glide(0.13, (part) => hertz * (0.76 - 0.03 * part), held), 0.22, 0.6]
      : [glide(0.08, (part) => hertz * (1 + 0.1 * arch(part))), 0.12, 0.5],
  );

/**
 * The pitch starts at 0.75 times `hertz`, peaks at 1.25 about two thirds through and ends near
 * 1.09.
 */
const chirps = (s, hertz) =>
  repeat(s.whole(2, 4), () => [
    glide(s.random(0.04, 0.07), (part) => hertz * (0.75 + 0.5 * Math.sin(2.4 * part)), arch, 0.1),
    s.random(0.14, 0.35),
    s.random(0.4, 0.7),
  ]);

function whoops(s, hertz) {
  // Drawn once, so that all calls of a song rise alike. Only their start sinks: with three calls
  // to 1, 0.95 and 0.9 times `hertz`.
  const rise = s.random(0.3, 0.6);
  return repeat(s.whole(2, 4), (_, along) => [
    glide(0.3, (part) => hertz * (1 - 0.15 * along) * (1 + rise * part ** 2), arch, 0.2),
    s.random(0.38, 0.46),
    0.8,
  ]);
}

/** Each singer is `[song, hertz, times in the loop, gain]`, and always sings from the same place. */
function birds(s, singers) {
  const songs = s.layer((put) => {
    for (const [index, [song, hertz, count, near]] of singers.entries()) {
      const pan = (index % 2 ? 1 : -1) * s.random(0.2, 0.8);
      for (let time of s.times(count)) {
        const strength = near * s.random(0.7, 1);
        for (const [sound, pause, gain] of song(s, hertz * s.random(0.96, 1.04))) {
          put(sound, time, gain * strength, pan);
          // The pause counts from the start of the note, not from its end.
          time += pause;
        }
      }
    }
  });
  return inRoom(songs, 1.5, 0.5);
}

const air = (s, highest) => shaped(between(s.pink(), 90, highest), s.drift(4, 0.6, 1));

const crickets = (s, count) =>
  s.layer((put) => {
    for (let cricket = 0; cricket < count; cricket++) {
      const hertz = s.random(3300, 4900);
      const pulse = glide(0.022, (part) => hertz * (1.02 - 0.04 * part));
      const [pulses, pace] = [s.whole(3, 5), s.random(0.028, 0.036)];
      const pan = (cricket % 2 ? 1 : -1) * s.random(0.1, 0.9);
      const mood = s.drift(1.6, 0, 1);
      for (const time of s.times(Math.round(s.seconds * s.random(1.3, 2.6)), 0.12)) {
        // The root of a negative number would be NaN, hence the lower bound. Later crickets are
        // quieter: the third has half the gain of the first.
        const gain = Math.max(0, mood(time)) ** 0.5 / (1 + cricket * 0.5);
        for (let i = 0; i < pulses; i++) put(pulse, time + i * pace, gain * (i ? 1 : 0.6), pan);
      }
    }
  });

const insects = (s, hertz, beat) => {
  const swell = s.drift(5, 0.4, 1);
  const buzz = filtered(filtered(s.white(), 'band', hertz, 9), 'band', hertz, 9);
  // The gain swings between 0.4 and 1.6 times the swell. `beat` times the loop's seconds has to be
  // a whole number, or the buzz jumps where the loop repeats: 62 × 40 = 2480.
  return shaped(buzz, (time) => swell(time) * (1 + 0.6 * Math.sin(TURN * beat * time)));
};

const THROAT = [
  [1, 1],
  [2.1, 0.5],
];

const frogs = (s, calls) =>
  s.layer((put) => {
    for (const time of s.times(calls, 2)) {
      const [pulses, pan, gain] = [s.whole(7, 12), s.random(-0.8, 0.8), s.random(0.4, 1)];
      const pulse = ring(s.pitch(520, 900), 0.005, THROAT);
      // The added ones keep the first and last pulse off the ends of the arch: 7 pulses sit at 1/8
      // to 7/8.
      for (let i = 0; i < pulses; i++) put(pulse, time + i * 0.024, gain * arch((i + 1) / (pulses + 1)), pan);
    }
  });

const onLeaves = (s, perSecond) =>
  s.shower(perSecond, () => tap(s, s.pitch(450, 2600), s.random(0.002, 0.006), 2.5), s.drift(1.5, 0.4, 1));

export const forest = (s) =>
  mix(
    [
      0,
      birds(s, [
        [fluting, 2100, 9, 1],
        [trill, 4000, 6, 0.8],
        [seesaw, 4300, 5, 0.6],
        [chirps, 3800, 12, 0.6],
        [fluting, 2900, 10, 0.35],
        [trill, 5200, 7, 0.25],
        [chirps, 5400, 16, 0.25],
      ]),
    ],
    [-4, air(s, 1500)],
  );

export const forestRain = (s) =>
  mix(
    [0, inRoom(onLeaves(s, 110), 1, 0.35)],
    [-2, rainFarAway(s, 2800)],
    [-11, drips(s, 3)],
    [-16, inRoom(crickets(s, 3), 1.4, 0.7)],
  );

export const forestCreek = (s) =>
  mix(
    [0, inRoom(gurgle(s, 4, 650, 2200), 0.8, 0.3)],
    [-6, air(s, 2200)],
    [
      -7,
      birds(s, [
        [fluting, 2600, 5, 1],
        [chirps, 4400, 7, 0.8],
        [trill, 4700, 4, 0.6],
      ]),
    ],
  );

export const rainforest = (s) =>
  mix(
    [
      0,
      birds(s, [
        [whoops, 1050, 7, 1],
        [fluting, 3000, 9, 0.6],
        [whoops, 1900, 8, 0.45],
        [trill, 2700, 6, 0.5],
        [chirps, 4800, 14, 0.3],
      ]),
    ],
    [-7, insects(s, 5600, 62)],
    [-8, inRoom(frogs(s, 26), 1.2, 0.5)],
    [-6, inRoom(onLeaves(s, 14), 1.2, 0.4)],
    [-12, drips(s, 2)],
    [-3, air(s, 2400)],
  );

export const nightForest = (s) =>
  mix(
    [0, inRoom(crickets(s, 8), 1.3, 0.45)],
    [-8, insects(s, 2900, 38)],
    [-15, inRoom(filtered(frogs(s, 16), 'low', 900), 1.6, 0.7)],
    [-2, air(s, 450)],
  );

export function wind(s) {
  // In a loop of 40 s a gust takes 8 s, so `early` can bring it forward by up to 2.4 s.
  const [early, strength, flutter] = [s.drift(5, 0, 0.3), s.drift(4, 0.5, 0.7), s.drift(0.9, 0.8, 1)];
  // Five gusts of about the same size: with a single strong one, everybody would notice the loop.
  const gust = (time) => (0.3 + strength(time) * arch((5 * time) / s.seconds + early(time))) * flutter(time);
  // The same gust moves the filter and the gain, so the wind gets higher as it gets louder.
  const sough = (lowest, range, q) =>
    shaped(
      filtered(s.pink(), 'band', (time) => lowest + range * gust(time), q),
      (time) => 0.25 + gust(time),
    );
  const leaves = s.shower(
    1200,
    () => rush(s, s.random(0.015, 0.04), 'band', constant(s.pitch(2000, 6500)), arch, 2),
    gust,
  );
  // The leaves follow each gust 0.4 s late. Adding the loop's length keeps the time from going
  // below zero at the start, but takes it past the loop's end, so `gust` has to repeat with the
  // loop.
  return mix(
    [0, sough(180, 520, 1.1)],
    [-11, sough(420, 560, 9)],
    [-3, shaped(leaves, (time) => gust(time + s.seconds - 0.4) ** 1.5)],
  );
}
