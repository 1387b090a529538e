/*
 * Composes the indoor loops: a library, a fireplace, a café and a train. Each recipe scatters
 * short sounds over the loop through the `put` of a layer, adds filtered noise as a background and
 * leaves it to `mix` to bring each part to its loudness in decibels. Gains inside a layer
 * therefore only balance its own events against each other. The voices of the café are computed
 * sample by sample in `sentence`, with filters that move while they run.
 */
import { between, createFilter, draw, filtered, inRoom, mix, RATE, shaped, TURN } from './signal.mjs';
import { arch, ring, rush, tap } from './voices.mjs';

const WOOD = [
  [1, 1],
  [1.9, 0.5],
  [3.4, 0.25],
];
const CHINA = [
  [1, 1],
  [1.58, 0.6],
  [2.41, 0.35],
];

export function library(s) {
  const pages = s.layer((put) => {
    for (const time of s.times(7)) {
      const [length, pan, gain] = [s.random(0.5, 0.85), s.random(-0.8, 0.8), s.random(0.5, 1)];
      // The exponent delays the swell: the value that `arch` has at 0.5 comes at about 0.63 of the
      // page's length.
      const sweep = rush(
        s,
        length,
        'band',
        (part) => 1200 + 2200 * arch(part),
        (part) => arch(part ** 1.5),
        0.9,
      );
      put(sweep, time, gain * 0.5, pan);
      for (let crease = 0; crease < 16; crease++) {
        // The square crowds the creases towards the start of the page: half of them fall into its
        // first quarter.
        put(
          tap(s, s.pitch(1500, 5500), 0.003),
          time + length * s.random() ** 2,
          gain * s.random(0, 0.7),
          pan,
        );
      }
      put(tap(s, 500, 0.025, 0.8), time + length * 0.92, gain, pan);
    }
  });
  const pens = s.layer((put) => {
    for (let time of s.times(11)) {
      const [hertz, pan, gain] = [s.random(2400, 4200), s.random(-0.7, 0.7), s.random(0.5, 1)];
      for (let stroke = s.whole(12, 24); stroke > 0; stroke--) {
        const [length, bend] = [s.random(0.05, 0.16), s.random(-0.3, 0.3)];
        put(
          rush(s, length, 'band', (part) => hertz * (1 + bend * part), arch, 2.5),
          time,
          gain * s.random(0.4, 1),
          pan,
        );
        // Strokes follow each other almost at once, but after about every sixth comes a longer
        // gap, as between words.
        time += length + (s.random() < 0.18 ? s.random(0.15, 0.35) : 0.01);
      }
    }
  });
  const clock = s.layer((put) => {
    // Two pitches alternate, so the loop needs an even number of seconds, or the same tick would
    // sound twice in a row at the repeat. The half second keeps the ticks away from the seam.
    for (let second = 0; second < s.seconds; second++) {
      put(ring(second % 2 ? 1050 : 1250, 0.006, WOOD), second + 0.5, 1, 0.5);
    }
  });
  return mix(
    [0, between(s.pink(), 60, 380)],
    [-8, inRoom(filtered(pages, 'low', 6000), 1.3, 0.35)],
    [-9, inRoom(filtered(pens, 'low', 6000), 1.1, 0.25)],
    [-21, inRoom(clock, 1.5, 0.6)],
    [
      -17,
      inRoom(
        s.shower(0.3, () => ring(s.pitch(110, 240), 0.03, WOOD)),
        1.6,
        0.7,
      ),
    ],
  );
}

export function fireplace(s) {
  const crackle = s.layer((put) => {
    for (let time of s.times(s.seconds * 3, 5)) {
      // The square makes loud cracks rare: a draw of 0.5 gives a gain of 0.5, while the highest is
      // near 1.25.
      const [hertz, pan, gain] = [s.pitch(1100, 4500), s.random(-0.6, 0.6), 0.25 + s.random() ** 2];
      for (let snap = s.whole(1, 7); snap > 0; snap--) {
        put(tap(s, hertz * s.pitch(0.7, 1.4), s.random(0.0005, 0.003)), time, gain * s.random(0.3, 1), pan);
        time += s.pitch(0.006, 0.08);
      }
    }
  });
  const flicker = s.drift(0.13, 0.55, 1);
  const blaze = s.drift(3, 0.7, 1);
  return mix(
    [0, shaped(between(s.pink(), 50, 260), (time) => flicker(time) * blaze(time))],
    [-4, inRoom(crackle, 0.35, 0.25)],
    [-11, s.shower(70, () => tap(s, s.pitch(2500, 8000), 0.0004), s.drift(0.6, 0.1, 1))],
    [-12, s.shower(1.2, () => tap(s, s.pitch(350, 900), 0.005, 4))],
    [-15, shaped(between(s.pink(), 900, 5000), s.drift(0.5, 0.3, 1))],
  );
}

/** The first two resonances of the mouth for some vowels. */
const VOWELS = [
  [720, 1200],
  [530, 1800],
  [320, 2200],
  [520, 900],
  [350, 850],
  [500, 1450],
];

/** A sentence in no language: the voice falls towards its end while the mouth moves from vowel to vowel. */
function sentence(s, hertz) {
  const syllables = Array.from({ length: s.whole(5, 14) }, () => ({
    vowel: VOWELS[s.whole(0, VOWELS.length - 1)],
    tune: s.random(0.85, 1.25),
    stress: s.random(0.35, 1),
    seconds: s.random(0.11, 0.27),
  }));
  const total = syllables.reduce((sum, { seconds }) => sum + seconds, 0);
  // Higher voices get higher resonances, as from a smaller mouth: 720 Hz becomes 828 Hz.
  const size = hertz > 160 ? 1.15 : 1;
  const mouth = [5, 8].map((q) => createFilter('band', 1000, q));
  const now = { first: 500, second: 1450, tune: 1 };
  let [index, begun, phase] = [0, 0, 0];
  return draw(total, (time) => {
    // One step per sample is enough, since a syllable lasts at least 0.11 s, or 5280 samples. The
    // last sample lies before `total`, so the index stays within the list.
    if (time > begun + syllables[index].seconds) begun += syllables[index++].seconds;
    const { vowel, tune, stress, seconds } = syllables[index];
    // Each sample closes 0.07% of the distance, so the mouth needs roughly 30 ms for most of the
    // way to a vowel. The tune below takes about 80 ms.
    now.first += (vowel[0] * size - now.first) * 0.0007;
    now.second += (vowel[1] * size - now.second) * 0.0007;
    now.tune += (tune - now.tune) * 0.00025;
    // Adding up the phase lets the pitch change without a jump in the wave. Over the sentence the
    // pitch factor falls from 1.1 to 0.85.
    phase = (phase + (hertz * now.tune * (1.1 - (0.25 * time) / total) * (1 + 0.2 * s.hiss())) / RATE) % 1;
    // The phase becomes a falling sawtooth from 1 to -1, whose many overtones give the two filters
    // something to pick from.
    const breath = 1 - 2 * phase + 0.5 * s.hiss();
    const voiced =
      mouth[0](breath, now.first) + 0.8 * mouth[1](breath, now.second) + 0.1 * Math.sin(TURN * phase);
    // The root broadens the arch, so a syllable stays loud for longer: a value of 0.25 becomes
    // 0.5.
    return voiced * stress * arch((time - begun) / seconds) ** 0.5;
  });
}

export function cafe(s) {
  const talk = s.layer((put) => {
    for (let guest = 0; guest < 16; guest++) {
      // Low and high voices take turns. The high ones lie above the 160 Hz at which `sentence`
      // enlarges the resonances.
      const hertz = guest % 2 ? s.random(95, 135) : s.random(175, 230);
      const pan = s.random(-0.9, 0.9);
      for (const time of s.times(Math.round(s.seconds / 3.6), 0.6)) {
        // Later guests seem further away: the last has 0.4 times the gain of the first.
        put(sentence(s, hertz), time, s.random(0.6, 1) / (1 + guest * 0.1), pan);
      }
    }
  });
  const cups = s.layer((put) => {
    for (let time of s.times(20, 1.5)) {
      const [pan, gain] = [s.random(-0.9, 0.9), s.random(0.3, 1)];
      // Made once per event, so that all its touches sound like the same cup.
      const clink = ring(s.pitch(1900, 3600), s.random(0.025, 0.07), CHINA);
      for (let touch = s.whole(1, 4); touch > 0; touch--) {
        put(clink, time, gain * s.random(0.4, 1), pan);
        time += s.random(0.07, 0.24);
      }
    }
  });
  return mix(
    [0, inRoom(between(talk, 110, 2000), 1, 0.75)],
    [-14, inRoom(cups, 0.9, 0.5)],
    [
      -18,
      inRoom(
        s.shower(0.6, () => ring(s.pitch(160, 380), 0.02, WOOD)),
        0.9,
        0.6,
      ),
    ],
    [-10, between(s.pink(), 60, 900)],
  );
}

/**
 * The loop has to last a whole number of rail pairs, because `sway` takes two rails for one swing:
 * 48 s hold 30 rails and 15 swings.
 */
const RAIL_SECONDS = 1.6;
/** When the axles of two bogies meet the joint, and how hard. */
const AXLES = [
  [0, 0.8],
  [0.14, 1],
  [0.52, 0.6],
  [0.66, 0.8],
];

export function train(s) {
  const joints = s.layer((put) => {
    for (let rail = 0; rail < Math.round(s.seconds / RAIL_SECONDS); rail++) {
      const gap = s.random(0.7, 1);
      for (const [after, weight] of AXLES) {
        const time = rail * RAIL_SECONDS + 0.3 + after + s.random(0, 0.006);
        // Parts the two bogies: the axles at 0 and 0.14 s sound on one side, those at 0.52 and
        // 0.66 s on the other.
        const pan = after < 0.3 ? -0.3 : 0.3;
        put(ring(s.random(88, 102), 0.04, WOOD), time, gap * weight * 0.3, pan);
        put(tap(s, s.random(380, 480), 0.025, 2), time, gap * weight * 3, pan);
        put(tap(s, s.random(1200, 1600), 0.012, 3), time, gap * weight * 1.1, pan);
      }
    }
  });
  const sway = (time) => 1 + 0.15 * Math.sin((TURN * time) / (2 * RAIL_SECONDS));
  return mix(
    [0, inRoom(joints, 0.4, 0.35)],
    [0, shaped(between(s.pink(), 40, 240), sway)],
    [-7, filtered(s.pink(), 'band', s.drift(4, 520, 760), 1.4)],
    [-19, s.shower(9, () => tap(s, s.pitch(1500, 3200), 0.003, 6), s.drift(1, 0, 1))],
  );
}
