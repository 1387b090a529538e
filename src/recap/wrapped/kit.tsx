/*
 * Draws the pieces that slides are put together from: text in one look, entrances, bars, glass
 * surfaces and a page that shrinks its content to fit. A delay given to a block goes unchanged to
 * `useTween`, whose animated value is read in `useAnimatedStyle`, so an entrance plays without
 * rendering React again. The small title and the detail line are both a `SlideText` inside a
 * `Reveal`. React state is kept just in `Center`, which measures the page and the column to find
 * its scale.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { font, lh, ls, radius, typeface } from '@/core/tokens';
import { type GlyphName, Icon, Text, useTween } from '@/ui';
import { Glows } from '../Glows';
import type { WrappedMonth } from '../recaps';
import { WHITE, white } from '../share/themes';

// The building blocks of slides. Delays are in ms from the moment a slide is shown.

export interface SlideProps {
  data: WrappedMonth;
  accent: string;
}

export const INK = { secondary: white(0.72), faint: white(0.55), hairline: white(0.12), track: white(0.08) };

/**
 * Shared by the small title, the pill and the disc of `GlowOrb`, so a change shows in all three.
 * It must stay above `styles`, which spreads it while the module loads.
 */
export const GLASS = { backgroundColor: white(0.08), borderColor: INK.hairline, borderWidth: 1 } as const;

interface BlockProps {
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

interface SlideTextProps {
  size: number;
  color?: string;
  face?: keyof typeof font;
  line?: number;
  spacing?: number;
  capitals?: boolean;
  numberOfLines?: number;
  /** Aligns the text with the start, instead of centring it. */
  atStart?: boolean;
  style?: TextStyle;
  children: ReactNode;
}

export function SlideText(props: SlideTextProps) {
  const { size, color = WHITE, face = 'extrabold', spacing = 0 } = props;
  // A quarter more than the size, rounded: 13 gives 16.25 and so 16. `Detail` passes 24 for its
  // size of 16, where this would give 20.
  const line = props.line ?? Math.round(size * 1.25);
  const look = { ...typeface(font[face]), fontSize: size, lineHeight: lh(line), letterSpacing: ls(spacing) };
  return (
    <Text
      variant={props.capitals ? 'micro' : 'body'}
      color={color}
      numberOfLines={props.numberOfLines}
      style={[look, styles.text, !props.atStart && styles.centredText, props.style]}
    >
      {props.children}
    </Text>
  );
}

/** Fades in while it rises by `y`. */
export function Reveal({ delay, y = 14, style, children }: BlockProps & { y?: number }) {
  // With `y` at 14, a value of 0.25 shows the block at a quarter of its opacity, still 10.5 below
  // its place. The offset is a transform, so the neighbours don't move.
  const shown = useTween(1, 600, delay);
  const entrance = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: (1 - shown.get()) * y }],
  }));
  // `within` keeps long text inside the column, so that it wraps. `entrance` comes last, so it
  // overrides an opacity or a transform in `style`.
  return <Animated.View style={[styles.within, style, entrance]}>{children}</Animated.View>;
}

/** Fades in while it grows to its size. */
export function ScaleIn({ delay, from = 0.7, style, children }: BlockProps & { from?: number }) {
  const shown = useTween(1, 650, delay);
  // The scale starts at `from` and not at 0: with 0.7, halfway is 0.7 + 0.3 × 0.5 = 0.85.
  const entrance = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ scale: from + (1 - from) * shown.get() }],
  }));
  return <Animated.View style={[style, entrance]}>{children}</Animated.View>;
}

interface GrowBarProps extends Omit<BlockProps, 'children'> {
  dimension: 'width' | 'height';
  to: number;
  duration: number;
}

export function GrowBar({ dimension, to, duration, delay, style }: GrowBarProps) {
  const length = useTween(to, duration, delay);
  // Changes the real size and not a scale, so rounded corners aren't stretched. The other
  // dimension has to come from `style`, as the bar has no content to give it one.
  const growth = useAnimatedStyle(() =>
    dimension === 'width' ? { width: length.get() } : { height: length.get() },
  );
  return <Animated.View style={[style, growth]} />;
}

export const SLIDE_PADDING = 32;

/** A column in the middle of the page, scaled down if it is taller than the page. */
export function Center({ children }: BlockProps) {
  const [pageHeight, setPageHeight] = useState(0);
  const [height, setHeight] = useState(0);
  // Both heights are 0 until the first layout, which gives 1. A page of 600 and a column of 750
  // give 0.8; a shorter column isn't enlarged. `onLayout` reports the height before transforms, so
  // the scale doesn't feed back into it.
  const scale = pageHeight > 0 && height > pageHeight ? pageHeight / height : 1;
  return (
    <View onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)} style={styles.page}>
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.column, { transform: [{ scale }] }]}
      >
        {children}
      </View>
    </View>
  );
}

/** A slide's small title. */
export const Kicker = ({ delay, children }: BlockProps) => (
  <Reveal delay={delay} style={styles.kicker}>
    <SlideText size={13} spacing={1.6} capitals>
      {children}
    </SlideText>
  </Reveal>
);

export const Detail = ({ delay, children }: BlockProps) => (
  <Reveal delay={delay}>
    <SlideText size={16} line={24} face="semibold" color={INK.secondary}>
      {children}
    </SlideText>
  </Reveal>
);

const ORB_STOPS = [
  [0, 0.55],
  [0.55, 0.18],
  [1, 0],
] as const;

/** A disc of glass in a glow twice its size. */
export function GlowOrb({ color, size, children }: { color: string; size: number; children: ReactNode }) {
  // A size of 200 gives a glow with a radius of 100 behind a glass disc 100 wide, whose corners
  // are rounded by 50.
  const half = size / 2;
  return (
    <View style={[styles.middle, { width: size, height: size }]}>
      <Glows
        width={size}
        height={size}
        glows={[{ x: half, y: half, radius: half, color, stops: ORB_STOPS }]}
      />
      <View style={[styles.middle, GLASS, { width: half, height: half, borderRadius: half / 2 }]}>
        {children}
      </View>
    </View>
  );
}

export const StatPill = ({ icon, color, children }: { icon: GlyphName; color: string; children: string }) => (
  <View style={styles.pill}>
    <Icon name={icon} size={15} color={color} />
    <SlideText size={14}>{children}</SlideText>
  </View>
);

const styles = StyleSheet.create({
  text: { flexShrink: 1 },
  centredText: { textAlign: 'center' },
  within: { maxWidth: '100%' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  page: { flex: 1, justifyContent: 'center' },
  column: { position: 'absolute', start: 0, end: 0, alignItems: 'center', paddingHorizontal: SLIDE_PADDING },
  kicker: { ...GLASS, borderRadius: radius.pill, paddingHorizontal: 14, paddingVertical: 7 },
  pill: {
    ...GLASS,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderRadius: radius.pill,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
});
