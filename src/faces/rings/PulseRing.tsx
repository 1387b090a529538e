/*
 * Draws the default ring in layers: a track, a pulsing glow, the arc with a gradient, and a
 * pulsing highlight, under the mascot, the clock and the labels. PulseRing turns the progress into
 * one value that the glow, the arc and the highlight share, so they end at the same point. Whether
 * a run is going decides if the two Glow layers are visible and move. The mascot mounts later than
 * the rest, in a box that is there from the start.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { lighten } from '@/core/color';
import { firstFrame } from '@/core/firstFrame';
import { useLoop } from '@/ui';
import { Arc, circleOf } from '../shapes/Arc';
import { WHITE } from '../shapes/colors';
import { layout, square } from '../shapes/layout';
import { usePaint } from '../shapes/usePaint';
import { RingLabels, RingOverlay, RingTopSlot } from './RingLabels';
import { RingTime, ringTimeSize } from './RingTime';
import { type DrawingProps, type RingProps, ringGeometry, statusColor } from './ring';
import { StudyBuddy } from './StudyBuddy';
import { useRingProgress } from './useRingProgress';

/**
 * The time of one breath in or out, so a full cycle takes 3600 ms. The glow's fade-in takes just
 * as long.
 */
const BREATH_MS = 1800;
/**
 * This opacity multiplies with that of the view around it and with that of the strokes inside. The
 * highlight, with 0.3 of its own, thus swings between 0.135 and 0.225. Since the fade is on the
 * outer view, it can run without disturbing the breath.
 */
const BREATH = {
  animationName: { from: { opacity: 0.45 }, to: { opacity: 0.75 } },
  animationDuration: BREATH_MS,
  animationDirection: 'alternate',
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

/** Fades in when a run starts, pulses until it ends, then fades out. */
const Glow = ({ isRunning, children }: { isRunning: boolean; children: ReactNode }) => (
  <Animated.View
    pointerEvents="none"
    style={[
      layout.layer,
      {
        opacity: isRunning ? 1 : 0,
        transitionProperty: 'opacity',
        transitionDuration: isRunning ? BREATH_MS : 300,
        transitionTimingFunction: 'ease-in-out',
      },
    ]}
  >
    <Animated.View style={[BREATH, useLoop(isRunning)]}>{children}</Animated.View>
  </Animated.View>
);

/** The default ring: an arc that glows softly while a run goes, with the mascot above the clock. */
export function PulseRing(props: RingProps) {
  const { progress, size, strokeWidth, isRunning, displayTime, statusText, subStatusText } = props;
  const { accent, colors } = props;
  const { innerD, scale } = ringGeometry(size, strokeWidth);
  const shown = useRingProgress(progress);

  return (
    <View style={[layout.centred, square(size)]}>
      <Arcs
        size={size}
        strokeWidth={strokeWidth}
        accent={accent}
        shown={shown}
        isRunning={isRunning}
        track={colors.border}
      />
      <RingTime displayTime={displayTime} fontSize={ringTimeSize(innerD)} color={colors.text} />
      <RingOverlay size={size}>
        <Mascot size={size} scale={scale} accent={accent} isRunning={isRunning} />
        <RingLabels
          size={size}
          scale={scale}
          text={statusText}
          color={statusColor(props)}
          subText={subStatusText}
          subColor={colors.textSecondary}
        />
      </RingOverlay>
    </View>
  );
}

function Mascot({
  size,
  scale,
  accent,
  isRunning,
}: Pick<RingProps, 'size' | 'accent' | 'isRunning'> & { scale: number }) {
  // RingTopSlot needs the height of its content to centre it, so the view below is always this
  // large, with or without the figure. The figure is only 56 wide at a scale of 1, which leaves 17
  // on each side for the things that stand next to it.
  const box = 90 * scale;
  // The mascot would take a fifth of the home tab's first render, so it follows after the first frame, while
  // the ring fades in.
  const [isDue, setDue] = useState(false);
  // `void` drops the promise, because an effect may return only a cleanup function or nothing. If
  // the first frame is long past, the promise has already resolved and the mascot follows almost
  // at once.
  useEffect(() => void firstFrame.then(() => setDue(true)), []);
  return (
    <RingTopSlot size={size} box={box}>
      <View style={[layout.centred, square(box)]}>
        {isDue && <StudyBuddy isRunning={isRunning} accent={accent} size={56 * scale} />}
      </View>
    </RingTopSlot>
  );
}

function Arcs(props: DrawingProps & { isRunning: boolean; track: string }) {
  const { size, strokeWidth, accent, shown, isRunning, track } = props;
  // The gradient's definition and the stroke that uses it must take their id and paint from the
  // same call, or the stroke wouldn't find its gradient.
  const gradient = usePaint();
  const { radius, scale } = ringGeometry(size, strokeWidth);
  // The margin counts on both sides: a size of 280 at a scale of 1 gives 340, with the centre at
  // 170. The widest glow stroke reaches only 9 beyond the ring, well within the 30. Every canvas
  // below has this side, so that one circle fits them all.
  const side = size + 2 * MARGIN * scale;
  const circle = circleOf(side / 2, radius);
  const glowColor = lighten(accent, 0.35);
  // Later layers cover earlier ones: the glow lies over the track but under the arc, and the
  // highlight lies on the arc. The glow and the highlight have canvases of their own, so that
  // their opacity can change without touching the track or the arc.
  return (
    <>
      <Svg aria-hidden width={side} height={side} style={layout.layer}>
        <Circle {...circle} stroke={track} strokeWidth={strokeWidth} />
      </Svg>
      <Glow isRunning={isRunning}>
        <Svg aria-hidden width={side} height={side}>
          <Arc progress={shown} circle={circle} vanishes>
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
      <Svg aria-hidden width={side} height={side} style={layout.layer}>
        <Defs>
          <LinearGradient id={gradient.id} x1="0%" y1="0%" x2="100%" y2="0%">
            <Stop offset="0%" stopColor={accent} stopOpacity={1} />
            <Stop offset="100%" stopColor={accent} stopOpacity={0.8} />
          </LinearGradient>
        </Defs>
        <Arc progress={shown} circle={circle} vanishes>
          <Circle {...circle} stroke={gradient.paint} strokeWidth={strokeWidth} />
        </Arc>
      </Svg>
      <Glow isRunning={isRunning}>
        <Svg aria-hidden width={side} height={side}>
          <Arc progress={shown} circle={circle} vanishes>
            <Circle {...circle} stroke={WHITE} strokeWidth={0.38 * strokeWidth} strokeOpacity={0.3} />
          </Arc>
        </Svg>
      </Glow>
    </>
  );
}
