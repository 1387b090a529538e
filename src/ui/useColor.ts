import { type ThemeColors, useTheme } from '@/core/theme';

/** The type of all colour props: the name of a theme colour, or any other colour. */
export type Color = keyof ThemeColors | (string & {});

const isName = (color: Color, colors: ThemeColors): color is keyof ThemeColors => color in colors;

export function useColor(color: Color): string;
export function useColor(color: Color | undefined): string | undefined;
export function useColor(color: Color | undefined) {
  const { colors } = useTheme();
  return color !== undefined && isName(color, colors) ? colors[color] : color;
}
