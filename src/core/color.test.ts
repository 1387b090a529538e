import { expect, test } from 'vitest';
import {
  accentGradient,
  colorDistance,
  contrast,
  contrastOn,
  darken,
  ensureContrast,
  flattenOn,
  hsvToHex,
  lighten,
  normalizeHex,
  withAlpha,
} from './color';

test.each([
  [normalizeHex('abc'), '#AABBCC'],
  [normalizeHex('  #5a80f5 '), '#5A80F5'],
  [normalizeHex('#5a80f'), undefined],
  [withAlpha('#5a80f5', 0.08), '#5A80F514'],
  [withAlpha('#5a80f5', 0.3), '#5A80F54D'],
  [withAlpha('#5a80f5', 1.5), '#5A80F5FF'],
  [withAlpha('#5a80f5ff', 0.5), '#5a80f5ff'],
  [darken('#5a80f5', 0.25), '#4460B8'],
  [lighten('#5a80f5', 0.08), '#678AF6'],
  [flattenOn('#FFFFFF80', '#000000'), '#808080'],
  [flattenOn('#5A80F526', '#F4F4F5'), '#DDE3F5'],
  [flattenOn('#5a80f5', '#000000'), '#5a80f5'],
  [flattenOn('rgba(0,0,0,0.35)', '#000000'), 'rgba(0,0,0,0.35)'],
  [contrastOn('#5a80f5'), '#202020'],
  [contrastOn('#777777'), '#FFFFFF'],
  [ensureContrast('#F97316', '#F4F4F5', 3), '#EA6406'],
  [ensureContrast('#050505', '#777777', 10), '#050505'],
  [ensureContrast('#060606', '#777777', 10), '#F0F0F0'],
  [hsvToHex(-30, 1, 1), '#FF0080'],
  [hsvToHex(390, 1, 1), '#FF8000'],
])('colour %#: %s', (actual, expected) => {
  expect(actual).toBe(expected);
});

test('an accent gives a gradient with a readable text colour', () => {
  expect(accentGradient('#5a80f5', 'dark')).toEqual({
    stops: ['#6864EB', '#4D6DD1', '#3670A8'],
    ink: '#FFFFFF',
    base: '#4D6DD1',
  });
  expect(accentGradient('#5a80f5', 'light').stops).toEqual(['#6360F8', '#496EDE', '#3376B5']);
  expect(accentGradient('#F2B004', 'dark')).toMatchObject({
    stops: ['#E0D11E', '#D19803', '#D67000'],
    ink: '#202020',
  });
  expect(accentGradient('#808080', 'dark').stops).toEqual(['#9B9B9B', '#8C8C8C', '#918A8A']);
});

test('contrast and distance are measured', () => {
  expect(contrast('#FFFFFF', '#000000')).toBe(21);
  expect(contrast('#777777', '#FFFFFF')).toBeCloseTo(4.478, 3);
  expect(colorDistance('#5a80f5', '#527BFF')).toBeCloseTo(3.11, 2);
  expect(colorDistance('nothing', '#527BFF')).toBe(100);
});
