import { draw, filtered, RATE, samples, through } from './signal.mjs';

/** Creates random numbers, noises and layers for one loop. The same name always gives the same sound. */
export function createStudio(name, seconds) {
  let state = [...name].reduce((seed, letter) => Math.imul(seed, 31) + letter.charCodeAt(0), 17) | 1;

  /** Returns an evenly distributed random number, by default between 0 and 1. */
  function random(lowest = 0, highest = 1) {
    state ^= state << 13;
    state ^= state >>> 17;
    state ^= state << 5;
    return lowest + ((state >>> 0) / 2 ** 32) * (highest - lowest);
  }

  const hiss = () => random() + random() - 1;
  const white = () => [draw(seconds, hiss), draw(seconds, hiss)];

  /** Returns noise that loses 3 dB per octave: the sum of low-pass filters that are two octaves apart. */
  const pink = () =>
    through(white(), () => {
      const poles = [16, 64, 256, 1024, 4096, 16_384].map((hertz) => ({
        speed: 1 - Math.exp((-2 * Math.PI * hertz) / RATE),
        gain: hertz ** -0.5,
        value: 0,
      }));
      return (input) => {
        let sum = 0;
        for (const pole of poles) {
          pole.value += pole.speed * (input - pole.value);
          sum += pole.gain * pole.value;
        }
        return sum;
      };
    });

  /** Returns a function of time that wanders between two values, and turns about once in `every` seconds. */
  function drift(every, lowest, highest) {
    const points = Array.from({ length: Math.round(seconds / every) }, () => random(lowest, highest));
    return (time) => {
      const place = (time / seconds) * points.length;
      const index = Math.floor(place);
      const from = points[index % points.length];
      const part = place - index;
      return from + (points[(index + 1) % points.length] - from) * part * part * (3 - 2 * part);
    };
  }

  /** Returns a loop of single sounds. `play` gets `put(sound, time, gain, pan)`, with `pan` from -1 to 1. */
  function layer(play) {
    const length = samples(seconds);
    const loop = [new Float32Array(length), new Float32Array(length)];
    play((sound, time, gain = 1, pan = random(-0.9, 0.9)) => {
      const angle = ((pan + 1) * Math.PI) / 4;
      const [left, right] = [gain * Math.cos(angle), gain * Math.sin(angle)];
      const start = samples(time) + length;
      for (let i = 0; i < sound.length; i++) {
        loop[0][(start + i) % length] += left * sound[i];
        loop[1][(start + i) % length] += right * sound[i];
      }
    });
    return loop;
  }

  return {
    seconds,
    random,
    hiss,
    white,
    pink,
    drift,
    layer,
    brown: () => filtered(filtered(white(), 'band', 70, 0.4), 'low', 4000),
    /** Returns a random number that is evenly distributed over the octaves. */
    pitch: (lowest, highest) => lowest * (highest / lowest) ** random(),
    whole: (lowest, highest) => Math.floor(random(lowest, highest + 1)),
    /** Returns `count` instants of the loop, at irregular distances but without a long gap. */
    times(count, looseness = 0.7) {
      const start = random();
      return Array.from({ length: count }, (_, i) => ((i + start + random(0, looseness)) * seconds) / count);
    },
    /** Sounds at random times, most of them quiet as if far away. `density(time)` is the share that plays. */
    shower: (perSecond, make, density = () => 1) =>
      layer((put) => {
        for (let count = 0; count < perSecond * seconds; count++) {
          const time = random(0, seconds);
          if (random() < density(time)) put(make(), time, 0.1 + random() ** 3);
        }
      }),
  };
}
