import { expect, test } from 'vitest';
import { APP_COLORS, resolveAccent, resolveTheme, subjectColorFor } from './theme';

test('only accents that are too faint on the light theme are darkened', () => {
  const pushed = APP_COLORS.filter((color) => resolveAccent(color.primary, 'light') !== color.primary);
  expect(pushed.map((color) => [color.name, resolveAccent(color.primary, 'light')])).toEqual([
    ['Orange', '#EA6406'],
    ['Amber', '#BB7808'],
    ['Cyan', '#0594AC'],
    ['Lime', '#609510'],
    ['Green', '#0E9D6D'],
    ['Gold', '#A98A24'],
  ]);
  for (const color of APP_COLORS) expect(resolveAccent(color.primary, 'oled')).toBe(color.dark);
});

test('a theme and an accent give all colours', () => {
  expect(resolveTheme('light', '#5a80f5')).toMatchObject({
    primary: '#5a80f5',
    accentWash: '#5A80F514',
    accentTint: '#5A80F51F',
    accentBorder: '#5A80F54D',
    accentPressed: '#4F71D8',
    onAccent: '#202020',
  });
  expect(resolveTheme('dark', '#5a80f5')).toMatchObject({
    primary: '#527BFF',
    accentWash: '#527BFF1F',
    accentPressed: '#6086FF',
  });
  expect(resolveTheme('oled', '#5a80f5')).toMatchObject({ accentWash: '#527BFF24', accentTint: '#527BFF33' });
  expect(resolveTheme('dark', '#1E40AF')).toMatchObject({ primary: '#356BF3', onAccent: '#FFFFFF' });
  expect(resolveTheme('dark').primary).toBe('#5a80f5');
  expect(resolveTheme('dark', '#5A80F5').primary).toBe('#5A80F5');
  expect(resolveTheme('dark', '#1E40AF')).toBe(resolveTheme('dark', '#1E40AF'));
});

test.each([
  ['#1E40AF', 'dark', '#356BF3'],
  ['#356BF3', 'light', '#1E40AF'],
  ['#F97316', 'light', '#F97316'],
  ['#FFFF00', 'light', '#8F8F00'],
])('subject colour %s on %s is %s', (color, theme, expected) => {
  expect(subjectColorFor(color, theme)).toBe(expected);
});
