import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { withAlpha } from '@/core/color';
import { dirIcon, rtlSign } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { layout } from '@/core/tokens';
import { dropClick } from '@/platform/scrolling';
import { FadeInView, Icon, selectionAsync, Touchable } from '@/ui';
import { RING_STYLES, type RingStyleId, ringIndexFor, ringStyleFor } from './ringStyles';
import type { RingProps } from './rings/ring';

export interface RingCarouselHandle {
  /** Shows the chevrons, which hide again after some seconds. */
  reveal(): void;
}

interface RingCarouselProps extends RingProps {
  styleId: string;
  /** Saves the chosen style. The promise settles when `styleId` has the new value, or saving has failed. */
  onSelect: (id: RingStyleId) => Promise<unknown>;
  /** Called just before `onSelect`. */
  onBrowse?: (id: RingStyleId) => void;
  ref?: Ref<RingCarouselHandle>;
}

/** A chosen style that is still being saved. */
interface Choice {
  readonly id: RingStyleId;
}

/** The timer's ring in the middle of the page. A swipe, or the chevrons next to it, change its style. */
export function RingCarousel({ styleId, onSelect, onBrowse, ref, ...face }: RingCarouselProps) {
  const { size } = face;
  // The latest choice is shown until it is saved: after quick taps, `styleId` first gets the older ones.
  const latest = useRef<Choice>(undefined);
  const [choice, setChoice] = useState<Choice>();
  const { shown, reveal } = useChevrons();
  useImperativeHandle(ref, () => ({ reveal }));

  function show(next?: Choice) {
    latest.current = next;
    setChoice(next);
  }

  async function step(delta: number) {
    const index = ringIndexFor(latest.current?.id ?? styleId) + delta + RING_STYLES.length;
    const next = { id: RING_STYLES[index % RING_STYLES.length]!.id };
    selectionAsync();
    onBrowse?.(next.id);
    const stored = onSelect(next.id);
    show(next);
    reveal();
    await stored;
    if (latest.current === next) show();
  }

  const { swipe, pull } = useSwipe((direction) => step(-direction * rtlSign()));
  const frame = Math.round(size * 1.08);
  const { id, Component } = ringStyleFor(choice?.id ?? styleId);
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={[styles.centred, { alignSelf: 'stretch', height: size }]}>
        <Animated.View style={[styles.centred, styles.frame, { width: frame, height: frame }, pull]}>
          <FadeInView key={id} duration={200}>
            <Component {...face} />
          </FadeInView>
        </Animated.View>
        <Chevron side="start" shown={shown} onPress={() => void step(-1)} onFocus={reveal} />
        <Chevron side="end" shown={shown} onPress={() => void step(1)} onFocus={reveal} />
      </View>
    </GestureDetector>
  );
}

const CHEVRONS_MS = 5000;

function useChevrons() {
  // When the chevrons were shown, or '' while they are hidden. This is also their `purpose`, so that a tap on
  // a hidden chevron shows the chevrons, but doesn't change the style.
  const [shown, setShown] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const reveal = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setShown(''), CHEVRONS_MS);
    setShown((since) => since || `${performance.now()}`);
  };
  const revealAtFirst = useEffectEvent(reveal);
  useEffect(() => {
    revealAtFirst();
    return () => clearTimeout(timer.current);
  }, []);
  return { shown, reveal };
}

/** How far a finger must move to change the style, and the fraction of its way by which the ring follows. */
const SWIPE_LENGTH = 40;
const GIVE = 0.3;

function useSwipe(onSwipe: (direction: 1 | -1) => void) {
  const offset = useSharedValue(0);
  const swipe = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-20, 20])
    // Prevents a mouse drag that begins on a chevron from also pressing it.
    .onStart(() => scheduleOnRN(dropClick))
    .onUpdate(({ translationX }) => offset.set(translationX * GIVE))
    .onEnd(({ translationX }) => {
      if (Math.abs(translationX) >= SWIPE_LENGTH) scheduleOnRN(onSwipe, translationX > 0 ? 1 : -1);
    })
    .onFinalize(() => offset.set(withSpring(0, { damping: 20, stiffness: 260 })));
  const pull = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return { swipe, pull };
}

const FADE = { transitionProperty: 'opacity', transitionTimingFunction: 'ease-in-out' } as const;

interface ChevronProps {
  side: 'start' | 'end';
  shown: string;
  onPress: () => void;
  onFocus: () => void;
}

/** An arrow in the page's margin, next to the ring. */
function Chevron({ side, shown, onPress, onFocus }: ChevronProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const isStart = side === 'start';
  return (
    <Animated.View
      style={[
        FADE,
        styles.chevron,
        { [side]: 2 - layout.gutter, opacity: shown ? 1 : 0, transitionDuration: shown ? 180 : 260 },
      ]}
    >
      <Touchable
        aria-label={t(isStart ? 'home.ringCarousel.previous' : 'home.ringCarousel.next')}
        purpose={shown}
        hitSlop={14}
        onPress={onPress}
        onFocus={onFocus}
        style={styles.arrow}
      >
        <Icon
          name={dirIcon(isStart ? 'chevron-left' : 'chevron-right')}
          size={28}
          color={withAlpha(colors.textSecondary, 0.55)}
        />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  frame: { position: 'absolute' },
  chevron: { position: 'absolute', width: 34 },
  arrow: { alignItems: 'center' },
});
