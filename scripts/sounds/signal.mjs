// A loop is a pair of channels that is played again and again without a gap. So each effect has to continue
// from the loop's end into its beginning.

export const RATE = 48_000;
export const TURN = 2 * Math.PI;

export const samples = (seconds) => Math.round(seconds * RATE);
const gainOf = (decibels) => 10 ** (decibels / 20);

/** Returns a sound with one channel, given as a function of time. */
export function draw(seconds, valueAt) {
  const sound = new Float32Array(samples(seconds));
  for (let i = 0; i < sound.length; i++) sound[i] = valueAt(i / RATE);
  return sound;
}

/** Returns a state-variable filter, whose frequency may change while it runs. */
export function createFilter(kind, hertz = 1000, q = Math.SQRT1_2) {
  let g = Math.tan((Math.PI * hertz) / RATE);
  let first = 0;
  let second = 0;
  return (input, tunedTo) => {
    if (tunedTo) g = Math.tan((Math.PI * tunedTo) / RATE);
    const band = (first + g * (input - second)) / (1 + g * (g + 1 / q));
    const low = second + g * band;
    first = 2 * band - first;
    second = 2 * low - second;
    if (kind === 'low') return low;
    return kind === 'band' ? band / q : input - band / q - low;
  };
}

/**
 * Sends each channel through a process with a memory, such as a filter. The process first gets the loop's
 * end, so that the beginning continues it.
 */
export function through(loop, createProcess, memorySeconds = 1) {
  return loop.map((channel, side) => {
    const step = createProcess(side);
    const { length } = channel;
    for (let i = length - samples(memorySeconds); i < length; i++) step(channel[i], i / RATE);
    return channel.map((value, i) => step(value, i / RATE));
  });
}

/** `hertz` is a number or a function of time. */
export const filtered = (loop, kind, hertz, q) =>
  through(loop, () => {
    const moves = typeof hertz === 'function';
    const filter = createFilter(kind, moves ? hertz(0) : hertz, q);
    return (value, time) => filter(value, moves && hertz(time));
  });

export const between = (loop, lowest, highest) => filtered(filtered(loop, 'high', lowest), 'low', highest);

export const shaped = (loop, gainAt) =>
  loop.map((channel) => channel.map((value, i) => value * gainAt(i / RATE)));

function createDelay(seconds) {
  const line = new Float32Array(samples(seconds));
  let at = 0;
  return {
    read: () => line[at],
    write(value) {
      line[at] = value;
      at = (at + 1) % line.length;
    },
  };
}

const ECHOES = [0.0313, 0.0371, 0.0419, 0.0473, 0.0539, 0.0617];
const SCATTER = [0.0113, 0.0053, 0.0019];

/** Adds the echo of a room in which a sound dies away after `seconds`. `wet` is the echo's share. */
export function inRoom(loop, seconds, wet) {
  const createRoom = (side) => {
    const echoes = ECHOES.map((delay) => ({
      ...createDelay(delay + side * 0.0011),
      keeps: 0.001 ** (delay / seconds),
      dull: 0,
    }));
    const scatter = SCATTER.map((delay) => createDelay(delay + side * 0.0003));
    return (input) => {
      let sum = 0;
      for (const echo of echoes) {
        echo.dull += 0.75 * (echo.read() - echo.dull);
        echo.write(input + echo.dull * echo.keeps);
        sum += echo.dull / echoes.length;
      }
      for (const line of scatter) {
        const late = line.read();
        const fed = sum + 0.6 * late;
        line.write(fed);
        sum = late - 0.6 * fed;
      }
      return (1 - wet) * input + wet * sum;
    };
  };
  return through(loop, createRoom, 2 * seconds);
}

/** Returns the loudness in decibels, weighted like human hearing and close to LUFS. */
function loudness(loop) {
  const weighted = through(loop, () => {
    const rumble = createFilter('high', 38, 0.5);
    const treble = createFilter('low', 1700, 0.5);
    return (value) => {
      const heard = rumble(value);
      return 1.585 * heard - 0.585 * treble(heard);
    };
  });
  let energy = 0;
  for (const channel of weighted) for (const value of channel) energy += value * value;
  return 10 * Math.log10(energy / loop[0].length) - 0.7;
}

/** Adds up layers, each `[loudness, loop]`. */
export function mix(...layers) {
  const sum = layers[0][1].map(({ length }) => new Float32Array(length));
  for (const [wanted, loop] of layers) {
    const gain = gainOf(wanted - loudness(loop));
    for (const [side, channel] of loop.entries()) {
      for (let i = 0; i < channel.length; i++) sum[side][i] += gain * channel[i];
    }
  }
  return sum;
}

const KNEE = 0.35;
const CEILING = 0.6;

/** Rounds off the rare peaks, and leaves some headroom for what the encoder adds. */
export const limited = (loop) =>
  loop.map((channel) =>
    channel.map((value) => {
      const over = Math.abs(value) - KNEE;
      const room = CEILING - KNEE;
      return over > 0 ? Math.sign(value) * (KNEE + room * Math.tanh(over / room)) : value;
    }),
  );

/**
 * The encoder's errors at the two ends of a file differ, which leaves a tiny step where the loop repeats.
 * This rotates the loop so that the step is where the most hiss covers it.
 */
export function withSeamHidden(loop) {
  const span = samples(0.01);
  const brightness = (from) => {
    let [bends, energy] = [0, 0];
    for (const channel of loop) {
      for (let i = from + 2; i < from + span; i++) {
        bends += (channel[i] - 2 * channel[i - 1] + channel[i - 2]) ** 2;
        energy += channel[i] ** 2;
      }
    }
    return bends / energy;
  };
  let best = { at: 0, cover: 0.001 };
  for (let at = span; at + span <= loop[0].length; at += span) {
    const cover = Math.min(brightness(at - span), brightness(at));
    if (cover > best.cover) best = { at, cover };
  }
  return loop.map((channel) => channel.map((_, i) => channel[(i + best.at) % channel.length]));
}
