import { expect, test } from 'vitest';
import { shrinkingSize } from './shrinkingSize';

test.each([
  // Would come out as 32 pixels of 37, as 38 of 44, and as 67 of 72.
  [14, 2.625, 36],
  [22, 2, 43],
  [24, 3, 73],
  [16, 2.625, 42],
])('a text of %i on a screen of density %f has %i pixels', (size, density, pixels) => {
  expect(Math.ceil(shrinkingSize(size, density) * density)).toBe(pixels);
});
