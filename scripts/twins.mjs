/*
 * Generates a TypeScript file that exists to be type-checked: each `.web` or `.node` file in
 * `src/` gets a line that fails to compile if its exports don't fit its twin's.
 */
import { existsSync, mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { sep } from 'node:path';
import { root } from './setup.mjs';

const TWIN = /\.(web|node)\.tsx?$/;

/** Writes `build/twins.ts`, in which the type check compares `.web` and `.node` files with Android's side. */
export function writeTwinCheck() {
  const lines = readdirSync(`${root}src`, { recursive: true })
    .filter((file) => TWIN.test(file))
    .map((file) => {
      const twin = file.replaceAll(sep, '/');
      const android = ['.ts', '.tsx']
        .map((extension) => twin.replace(TWIN, extension))
        .find((path) => existsSync(`${root}src/${path}`));
      return `(await import('@/${twin}')) satisfies typeof import('@/${android}');\n`;
    });
  mkdirSync(`${root}build`, { recursive: true });
  // The empty export makes the file a module, which top-level `await` requires.
  writeFileSync(`${root}build/twins.ts`, `${lines.join('')}export {};\n`);
}
