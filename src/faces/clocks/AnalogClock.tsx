import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { font } from '@/core/tokens';
import { DialPlate, Spokes } from '../shapes/DialPlate';
import { layout } from '../shapes/layout';
import { spoke } from '../shapes/polar';
import { ClockColon } from './ClockColon';
import { ClockText } from './ClockText';
import { allGroupsOf, type ClockFaceProps, handAngles } from './clock';
import { GroupRow } from './rows';

const LEADING = 1.2;

/** A dial whose hands jump, next to the same time in digits. */
export function AnalogClock({ time, accent, colors, longEdge, shortEdge }: ClockFaceProps) {
  const side = Math.min(0.8 * shortEdge, 0.34 * longEdge);
  const centre = side / 2;
  const radius = centre - Math.max(2, 0.02 * side);
  const gap = 0.14 * side;
  const size = Math.min((0.92 * longEdge - side - gap) / 4.3, 0.26 * side);
  const { hour, minute, second } = handAngles(time);
  return (
    <View style={[layout.row, { gap }]}>
      <Svg aria-hidden width={side} height={side}>
        <DialPlate
          centre={centre}
          radius={radius}
          accent={accent}
          rim={{ alpha: 0.22, width: Math.max(1, 0.008 * side) }}
          outer={0.94}
          major={{ count: 4, inner: 0.82, width: 0.016 * side }}
          minor={{ count: 12, inner: 0.87, width: 0.01 * side, alpha: 0.4 }}
        />
        <Spokes path={spoke(centre, hour, 0, 0.5 * radius)} color={colors.text} width={0.032 * side} />
        <Spokes path={spoke(centre, minute, 0, 0.74 * radius)} color={colors.text} width={0.022 * side} />
        <Spokes path={spoke(centre, second, 0, 0.84 * radius)} color={accent} width={0.012 * side} />
        <Circle cx={centre} cy={centre} r={0.028 * side} fill={accent} />
      </Svg>
      <GroupRow
        groups={allGroupsOf(time)}
        colon={<ClockColon size={size} lineHeight={LEADING * size} color={accent} />}
        group={(digits) => (
          <ClockText
            family={font.semibold}
            size={size}
            leading={LEADING}
            color={colors.text}
            style={{ letterSpacing: 0.02 * size }}
          >
            {digits}
          </ClockText>
        )}
      />
    </View>
  );
}
