import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';
import { type Color, useColor } from './useColor';

/** How far the logo is raised next to a line of text, as a fraction of its size. */
export const LOGO_OPTICAL_LIFT = 0.15;

interface AppLogoProps {
  size: number;
  color: Color;
  style?: StyleProp<ViewStyle>;
}

/** The app's logo in one colour. It stands on the lower edge of its square, like a letter on its baseline. */
export const AppLogo = ({ size, color, style }: AppLogoProps) => (
  <Svg aria-hidden width={size} height={size} viewBox="-8.5 -23 113 113" style={style}>
    <G fill="none" stroke={useColor(color)} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M48 10a38 38 0 1 1-32.9 19" strokeWidth={8} />
      <Path d="M33 61V38l15 14 15-14v23" strokeWidth={8} />
    </G>
  </Svg>
);
