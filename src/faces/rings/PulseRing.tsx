import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Circle, Defs, G, LinearGradient, Stop } from 'react-native-svg';
import { RingLabels, RingOverlay, RingTopSlot } from './RingLabels';
import { RingTime, ringTimeSize } from './RingTime';
import { lighten, type RingProps, ringGeometry } from './ring';
import { StudyBuddy } from './StudyBuddy';
import { useArcProps, useRingProgress } from './useRingProgress';

/** Gives all its circles the same dash. */
const Arc = Animated.createAnimatedComponent(G);

const BREATH_MS = 1800;
const BREATH = {
  animationName: { from: { opacity: 0.75 }, to: { opacity: 0.45 } },
  animationDuration: BREATH_MS,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

/** Room for the glow around the face. */
const MARGIN = 30;

/** Strokes that add up to a soft glow: how much wider each is than the ring, and its opacity. */
const GLOW = [
  [1.5, 0.08],
  [3, 0.08],
  [5, 0.065],
  [7, 0.065],
  [9, 0.065],
  [11.5, 0.065],
  [14, 0.065],
  [16, 0.065],
  [18, 0.065],
] as const;

/** Rises when a run starts, breathes until it ends, and fades. */
const Glow = ({ isRunning, children }: { isRunning: boolean; children: ReactNode }) => (
  <Animated.View
    pointerEvents="none"
    style={[
      styles.layer,
      {
        opacity: isRunning ? 1 : 0,
        transitionProperty: 'opacity',
        transitionDuration: isRunning ? BREATH_MS : 300,
        transitionTimingFunction: 'ease-in-out',
      },
    ]}
  >
    <Animated.View style={[BREATH, { animationPlayState: isRunning ? 'running' : 'paused' }]}>
      {children}
    </Animated.View>
  </Animated.View>
);

/** The default ring: an arc that glows softly while a run goes, with the mascot above the clock. */
export function PulseRing(props: RingProps) {
  const { progress, size, strokeWidth, isRunning, displayTime, statusText, subStatusText } = props;
  const { accent, colors } = props;
  const { radius, circumference, innerD, scale } = ringGeometry(size, strokeWidth);
  const arc = useArcProps(useRingProgress(progress), circumference);

  const side = size + 2 * MARGIN * scale;
  const centre = side / 2;
  const circle = { cx: centre, cy: centre, r: radius, fill: 'none' } as const;
  const dash = { ...arc, transform: `rotate(-90 ${centre} ${centre})` };
  const glowColor = lighten(accent, 0.35);
  const mascotBox = 90 * scale;

  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <Svg width={side} height={side} style={styles.layer}>
        <Circle {...circle} stroke={colors.border} strokeWidth={strokeWidth} />
      </Svg>
      <Glow isRunning={isRunning}>
        <Svg width={side} height={side}>
          <Arc {...dash}>
            {GLOW.map(([extra, opacity]) => (
              <Circle
                key={extra}
                {...circle}
                stroke={glowColor}
                strokeWidth={strokeWidth + extra * scale}
                strokeOpacity={opacity}
              />
            ))}
          </Arc>
        </Svg>
      </Glow>
      <Svg width={side} height={side} style={styles.layer}>
        <Defs>
          <LinearGradient id="pulseGrad" x1="0%" y1="0%" x2="100%" y2="0%">
            <Stop offset="0%" stopColor={accent} stopOpacity={1} />
            <Stop offset="100%" stopColor={accent} stopOpacity={0.8} />
          </LinearGradient>
        </Defs>
        <Arc {...dash}>
          <Circle {...circle} stroke="url(#pulseGrad)" strokeWidth={strokeWidth} />
        </Arc>
      </Svg>
      <Glow isRunning={isRunning}>
        <Svg width={side} height={side}>
          <Arc {...dash}>
            <Circle {...circle} stroke="#FFFFFF" strokeWidth={0.38 * strokeWidth} strokeOpacity={0.3} />
          </Arc>
        </Svg>
      </Glow>
      <View style={styles.layer}>
        <RingTime displayTime={displayTime} fontSize={ringTimeSize(innerD)} color={colors.text} />
      </View>
      <RingOverlay size={size}>
        <RingTopSlot size={size} box={mascotBox}>
          <View style={[styles.box, { width: mascotBox, height: mascotBox }]}>
            <StudyBuddy isRunning={isRunning} accent={accent} size={56 * scale} />
          </View>
        </RingTopSlot>
        <RingLabels
          size={size}
          scale={scale}
          text={statusText}
          color={isRunning ? accent : colors.textSecondary}
          subText={subStatusText}
          subColor={colors.textSecondary}
        />
      </RingOverlay>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  layer: { position: 'absolute' },
});
