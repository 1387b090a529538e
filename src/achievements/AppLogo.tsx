import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

/** How far, in parts of its size, the logo is raised to look centred beside a line of text. */
export const LOGO_OPTICAL_LIFT = 0.15;

interface AppLogoProps {
  size: number;
  color: string;
  style?: StyleProp<ViewStyle>;
}

/** The app's mark, a stopwatch with its initial, in one colour. */
export const AppLogo = ({ size, color, style }: AppLogoProps) => (
  <Svg
    aria-hidden
    width={size}
    height={size}
    viewBox="0 0 100 100"
    fill="none"
    stroke={color}
    strokeWidth={10}
    strokeLinecap="round"
    strokeLinejoin="round"
    style={style}
  >
    <Circle cx={50} cy={61} r={34} />
    <Path d="M50 7v12M39 6h22" />
    <Path d="M36 74V51l14 13 14-13v23" />
  </Svg>
);
