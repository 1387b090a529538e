/*
 * Renders focus loops and alarms into Ogg files under `public`, then rewrites the table with the
 * size and checksum of each download. A loop passes from its recipe through loudness, limiter and
 * seam rotation to a search for the best quality that fits; an alarm is only scaled to a fixed
 * peak. Everything runs on import, one sound after another, with one shared encoder that is
 * configured anew for each encoding. The table is read back from disk for all downloads, so a run
 * for a few names needs the files of the others to exist.
 */
import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { createOggEncoder } from 'wasm-media-encoders';
import { root } from '../setup.mjs';
import * as forest from './forest.mjs';
import * as indoors from './indoors.mjs';
import { limited, mix, RATE, withSeamHidden } from './signal.mjs';
import { createStudio } from './studio.mjs';
import * as tones from './tones.mjs';
import * as water from './water.mjs';

// Makes all focus sounds and alarms, or only the named ones: npm run sounds [-- ocean chime]

const LOUDNESS = -23;
const ALARM_PEAK = 0.85;
const MAX_BYTES = 400_000;
const TABLE = `${root}src/focus/sounds/downloads.json`;

/**
 * The length of each loop in seconds, and its recipe. Sounds without single events can be short, and so get a
 * better quality in a file of the same size.
 */
const SOUNDS = {
  rain: [32, water.rain],
  stream: [32, water.stream],
  ocean: [48, water.ocean],
  rain_window: [32, water.rainWindow],
  thunderstorm: [48, water.thunderstorm],
  forest: [48, forest.forest],
  forest_rain: [32, forest.forestRain],
  forest_creek: [48, forest.forestCreek],
  rainforest: [40, forest.rainforest],
  night_forest: [40, forest.nightForest],
  wind: [40, forest.wind],
  library: [48, indoors.library],
  fireplace: [32, indoors.fireplace],
  cafe: [48, indoors.cafe],
  train: [48, indoors.train],
  singing_bowl: [40, tones.singingBowl],
  brown_noise: [32, tones.brownNoise],
  pink_noise: [24, tones.pinkNoise],
  white_noise: [24, tones.whiteNoise],
  gamma_40hz: [24, tones.binaural(200, 40)],
  beta_14hz: [24, tones.binaural(200, 14)],
  alpha_10hz: [24, tones.binaural(180, 10)],
  isochronic_40hz: [24, tones.isochronic],
};
/**
 * Saved in `sounds` instead of the folder for downloads, and left out of the table.
 */
const BUILT_IN = 'rain';

const encoder = await createOggEncoder();

function encode(channels, vbrQuality) {
  // Without a fixed serial number, each run would give different bytes.
  encoder.configure({ channels: channels.length, sampleRate: RATE, vbrQuality, oggSerialNo: 1 });
  const parts = [];
  for (let at = 0; at < channels[0].length; at += RATE) {
    // `Buffer.from` copies the bytes, so later calls of the encoder cannot change the parts
    // already collected.
    parts.push(Buffer.from(encoder.encode(channels.map((channel) => channel.subarray(at, at + RATE)))));
  }
  return Buffer.concat([...parts, encoder.finalize()]);
}

/** Encodes the sound in the best quality that fits into `MAX_BYTES`. */
function encodeToFit(channels) {
  // Neither bound has been tried: -1 is assumed to fit and 10 to be too large. The first try is
  // 4.5, and six halvings shrink the gap from 11 to about 0.17.
  let [fits, tooLarge] = [-1, 10];
  while (tooLarge - fits > 0.2) {
    const quality = (fits + tooLarge) / 2;
    if (encode(channels, quality).length <= MAX_BYTES) fits = quality;
    else tooLarge = quality;
  }
  const bytes = encode(channels, fits);
  // Reached with quality -1 if no try has fitted, which is the first time that this quality is
  // measured.
  if (bytes.length > MAX_BYTES) throw new Error('The loop is too long for its file');
  return bytes;
}

function save(path, bytes) {
  const file = `${root}public/${path}`;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, bytes);
  console.log(`${path}: ${Math.round(bytes.length / 1000)} kB`);
}

const names = process.argv.slice(2);
const wanted = (all) => Object.entries(all).filter(([id]) => names.length === 0 || names.includes(id));
const pathOf = (id) => `${id === BUILT_IN ? 'sounds' : 'focus-sounds/v1'}/focus_${id}.ogg`;

for (const [id, [seconds, compose]] of wanted(SOUNDS)) {
  // With a single layer, `mix` just sets the loudness. The limiter has to come after it, because
  // its knee is a fixed level.
  const loop = limited(mix([LOUDNESS, compose(createStudio(id, seconds))]));
  save(pathOf(id), encodeToFit(withSeamHidden(loop)));
}

for (const [id, compose] of wanted(tones.ALARMS)) {
  // Only the first channel is used, so alarms are mono.
  const [channel] = compose(createStudio(id, 4));
  // Spread into a single `Math.max` call, the 192,000 samples of 4 seconds could exceed the
  // engine's limit for arguments.
  const peak = channel.reduce((highest, value) => Math.max(highest, Math.abs(value)), 0);
  save(`sounds/alarm_${id}.ogg`, encode([channel.map((value) => (value * ALARM_PEAK) / peak)], 5));
}

const downloads = Object.keys(SOUNDS)
  .filter((id) => id !== BUILT_IN)
  .map((id) => {
    const bytes = readFileSync(`${root}public/${pathOf(id)}`);
    return `  "${id}": { "bytes": ${bytes.length}, "md5": "${createHash('md5').update(bytes).digest('hex')}" }`;
  });
writeFileSync(TABLE, `{\n${downloads.join(',\n')}\n}\n`);
