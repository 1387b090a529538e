import { readdirSync } from 'node:fs';
import { root } from '../../scripts/setup.mjs';

/** Prints how fast the whole app is, or only the named features: npm run bench home. Slowness is no error. */
export default async function bench(features: string[]) {
  const all = readdirSync(`${root}e2e/bench/rows`).map((file) => file.replace('.ts', ''));
  for (const feature of features.length > 0 ? features : all) {
    await (await import(`./rows/${feature}.ts`)).default();
  }
}
