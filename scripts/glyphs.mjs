/*
 * Collects the quoted words of the source and keeps the entries of the icon font's map that have
 * such a name.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { root } from './setup.mjs';

const ALL = '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialCommunityIcons.json';
const SRC = join(root, 'src');

/** Writes the icons that the code names to `ui/glyphs.json`: the font's whole list is 200 kB of script. */
export function writeGlyphs() {
  // Matches any quoted word in lower case, icon or not. A name that is put together at run time
  // isn't found, so its icon would be missing.
  const words = new Set(
    readdirSync(SRC, { recursive: true })
      .filter((path) => /\.tsx?$/.test(path) && !/^locales|\.test\./.test(path))
      .flatMap((path) => readFileSync(join(SRC, path), 'utf8').match(/(?<=['"])[a-z0-9-]+(?=['"])/g) ?? []),
  );
  const used = Object.entries(createRequire(import.meta.url)(ALL)).filter(([name]) => words.has(name));
  const text = `${JSON.stringify(Object.fromEntries(used), null, 2)}\n`;
  const file = join(SRC, 'ui', 'glyphs.json');
  // An unchanged file isn't touched, so nothing that watches it reacts.
  if (readFileSync(file, 'utf8') !== text) writeFileSync(file, text);
}
