import { View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { font } from '@/core/tokens';
import { useLoop } from '@/ui';
import { underWhite, WHITE } from '../shapes/colors';
import { layout } from '../shapes/layout';
import { usePaint } from '../shapes/usePaint';
import { ClockText } from './ClockText';
import { type ClockFaceProps, groupsOf } from './clock';

const OPACITIES = [0.95, 0.62, 0.9, 0.55, 0.92];

const drift = (travel: number) =>
  ({
    animationName: {
      from: { transform: [{ translateX: -travel }] },
      to: { transform: [{ translateX: travel }] },
    },
    animationDuration: 9000,
    animationDirection: 'alternate',
    animationTimingFunction: 'ease-in-out',
  }) satisfies CSSAnimationProperties;

/** White digits on a band of colour that drifts from side to side. */
export function AuroraClock({ time, accent, longEdge, shortEdge, still }: ClockFaceProps) {
  const size = Math.min((0.72 * longEdge) / 4.4, 0.3 * shortEdge);
  const width = Math.min(0.9 * longEdge, 6 * size);
  const height = 2.1 * size;
  return (
    <View style={[layout.centred, layout.clipped, { width, height, borderRadius: 0.28 * height }]}>
      <Band width={1.6 * width} height={height} color={underWhite(accent)} travel={still ? 0 : 0.3 * width} />
      <ClockText
        family={font.extrabold}
        size={size}
        leading={1.2}
        color={WHITE}
        style={{
          letterSpacing: 0.01 * size,
          textShadowColor: 'rgba(0,0,0,0.28)',
          textShadowOffset: { width: 0, height: 2 },
          textShadowRadius: 0.06 * size,
        }}
      >
        {groupsOf(time).join(':')}
      </ClockText>
    </View>
  );
}

function Band({
  width,
  height,
  color,
  travel,
}: {
  width: number;
  height: number;
  color: string;
  travel: number;
}) {
  const { id, paint } = usePaint();
  return (
    <Animated.View style={[layout.layer, { width, height }, useLoop(), travel > 0 && drift(travel)]}>
      <Svg aria-hidden width={width} height={height}>
        <Defs>
          <LinearGradient id={id} x1="0%" y1="10%" x2="100%" y2="90%">
            {OPACITIES.map((opacity, place) => (
              <Stop key={place} offset={place / 4} stopColor={color} stopOpacity={opacity} />
            ))}
          </LinearGradient>
        </Defs>
        <Rect width={width} height={height} fill={paint} />
      </Svg>
    </Animated.View>
  );
}
