import { createFilter, draw, RATE, TURN } from './signal.mjs';

// Functions that return single sounds. Those that need random numbers take the studio first.

/** Rises and falls once as `part` goes from 0 to 1. */
export const arch = (part) => Math.sin(Math.PI * part) ** 2;

/** The volume of a struck sound, which starts without a click and has died away after six times `decay`. */
const struck = (time, decay, attack = 0.0005) => Math.min(1, time / attack) * Math.exp(-time / decay);

/** A tone whose pitch and volume are functions of its progress from 0 to 1. */
export function glide(seconds, hertzAt, gainAt = arch, overtone = 0) {
  let phase = 0;
  return draw(seconds, (time) => {
    phase += (TURN * hertzAt(time / seconds)) / RATE;
    return gainAt(time / seconds) * (Math.sin(phase) + overtone * Math.sin(2 * phase));
  });
}

/** A bubble in water: smaller ones sound higher and shorter, and the pitch rises on the way up. */
export function bubble(hertz, rise = 0.5) {
  const decay = 0.002 + 7 / hertz;
  return glide(
    6 * decay,
    (part) => hertz * (1 + rise * part),
    (part) => struck(part * 6 * decay, decay, 0.001),
  );
}

/** A short knock that hardly rings, such as a drop on a leaf. */
export function tap({ hiss }, hertz, decay, q = 1.5) {
  const body = createFilter('band', hertz, q);
  return draw(7 * decay + (2 * q) / hertz, (time) => body(hiss() * struck(time, decay, 0.0002)));
}

/** A ringing sound with partials `[ratio, gain]`, of which the higher ones die away sooner. */
export const ring = (hertz, decay, partials) =>
  draw(7 * decay, (time) =>
    partials.reduce(
      (sum, [ratio, gain]) =>
        sum + gain * struck(time, decay / ratio ** 0.7) * Math.sin(TURN * hertz * ratio * time),
      0,
    ),
  );

/** Noise whose filter frequency and volume are functions of its progress from 0 to 1. */
export function rush({ hiss }, seconds, kind, hertzAt, gainAt, q) {
  const filter = createFilter(kind, hertzAt(0), q);
  return draw(seconds, (time) => filter(hiss(), hertzAt(time / seconds)) * gainAt(time / seconds));
}
