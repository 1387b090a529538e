import { expect, test } from 'vitest';
import { shrinkingSize } from './shrinkingSize';

test.each([
  // Android would shrink the first three: from 37 to 32 pixels, from 44 to 38, and from 72 to 67.
  [14, 2.625, 36],
  [22, 2, 43],
  [24, 3, 73],
  [16, 2.625, 42],
])('a text of %i on a screen of density %f has %i pixels', (size, density, pixels) => {
  expect(Math.ceil(shrinkingSize(size, density) * density)).toBe(pixels);
});
