/*
 * Draws the dark gradient behind the story with three soft glows, two in the accent colour and one
 * in violet. Their centres scale with the window, while their sizes are fixed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useWindowSize } from '@/platform/windowSize';
import { type Glow, Glows } from '../Glows';
import { NIGHT, VIOLET } from '../share/themes';

const STEPS = 12;

/** Returns a glow like a blurred disc: half as strong at `edge`, and gone 2.5 times `blur` further out. */
function blurredDisc(x: number, y: number, edge: number, color: string, opacity: number, blur: number): Glow {
  // An edge of 220 with a blur of 90 gives a radius of 445.
  const radius = edge + 2.5 * blur;
  // What a Gaussian blur leaves at the middle of a disc: with those sizes about 95% of the
  // opacity, so 0.45 becomes 0.43.
  const centre = opacity * (1 - Math.exp(-((edge / blur) ** 2) / 2));
  const strength = (offset: number) => 1 / (1 + Math.exp((1.7 * (offset * radius - edge)) / blur));
  const stops = Array.from({ length: STEPS + 1 }, (_, step) => {
    const offset = step / STEPS;
    // At the rim the curve is still at about 1.4%. Subtracting that and rescaling makes the first
    // stop exactly `centre` and the last exactly 0, so no outline shows.
    return [offset, (centre * (strength(offset) - strength(1))) / (strength(0) - strength(1))] as const;
  });
  return { x, y, radius, color, stops };
}

export function WrappedBackground({ accent }: { accent: string }) {
  const { width, height } = useWindowSize();
  const glows = [
    blurredDisc(0.7 * width, 0.08 * height, 220, accent, 0.45, 90),
    blurredDisc(0.1 * width, 0.55 * height, 150, VIOLET, 0.22, 90),
    blurredDisc(0.85 * width, 0.95 * height, 140, accent, 0.18, 100),
  ];
  return (
    <LinearGradient
      pointerEvents="none"
      colors={['#0F172A', NIGHT, '#070B16']}
      style={StyleSheet.absoluteFill}
    >
      <Glows width={width} height={height} glows={glows} />
    </LinearGradient>
  );
}
