import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { withAlpha } from '@/core/color';
import { dirIcon, rtlSign } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { FadeInView, Icon, Touchable } from '@/ui';
import { selectionAsync } from '@/ui/haptics';
import { RING_STYLES, type RingStyleId, ringIndexFor } from './ringStyles';
import type { RingProps } from './rings/ring';

export { DEFAULT_RING_STYLE, RING_STYLES, ringIndexFor, ringStyleFor } from './ringStyles';

export interface RingCarouselHandle {
  /** Shows the chevrons for some seconds more. */
  reveal(): void;
}

interface RingCarouselProps extends RingProps {
  styleId: string;
  /** Stores the user's choice; settles once that has come back in `styleId`, or failed. */
  onSelect: (id: RingStyleId) => Promise<unknown>;
  /** Called just before `onSelect`. */
  onBrowse?: (id: RingStyleId) => void;
  ref?: Ref<RingCarouselHandle>;
}

/** The timer's ring, centred in the window's width; a swipe or the chevrons beside it change its style. */
export function RingCarousel({ styleId, onSelect, onBrowse, ref, ...face }: RingCarouselProps) {
  const { size } = face;
  const [index, setIndex] = useState(() => ringIndexFor(styleId));
  const latestIndex = useRef(index);
  const [seenId, setSeenId] = useState(styleId);
  const [saving, setSaving] = useState(0);
  const { shown, reveal } = useChevrons();
  useImperativeHandle(ref, () => ({ reveal }));

  // While choices are being stored, what comes back may be an older one.
  if (styleId !== seenId) {
    setSeenId(styleId);
    if (!saving) setIndex(ringIndexFor(styleId));
  }
  useLayoutEffect(() => {
    latestIndex.current = index;
  }, [index]);

  const step = async (delta: number) => {
    const next = (latestIndex.current + delta + RING_STYLES.length) % RING_STYLES.length;
    const { id } = RING_STYLES[next]!;
    latestIndex.current = next;
    selectionAsync();
    onBrowse?.(id);
    setSaving((count) => count + 1);
    const saved = onSelect(id);
    setIndex(next);
    reveal();
    await saved;
    setSaving((count) => count - 1);
  };

  const { swipe, pull } = useSwipe((direction) => step(-direction * rtlSign()));
  const frame = Math.round(size * 1.08);
  const { id, Component } = RING_STYLES[index]!;
  return (
    <View style={[styles.centred, { width: size, height: size }]}>
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <Animated.View style={[styles.centred, styles.frame, { width: frame, height: frame }, pull]}>
          <FadeInView key={id} duration={200}>
            <Component {...face} />
          </FadeInView>
        </Animated.View>
      </GestureDetector>
      <Chevron side="start" size={size} shown={shown} onPress={() => step(-1)} onFocus={reveal} />
      <Chevron side="end" size={size} shown={shown} onPress={() => step(1)} onFocus={reveal} />
    </View>
  );
}

const CHEVRONS_MS = 5000;

function useChevrons() {
  const [shown, setShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const reveal = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setShown(false), CHEVRONS_MS);
    setShown(true);
  };
  useEffect(() => {
    reveal();
    return () => clearTimeout(timer.current);
  }, []);
  return { shown, reveal };
}

/** How far a finger must move to change the ring, and by how much the ring gives way to it. */
const SWIPE_LENGTH = 40;
const GIVE = 0.3;

function useSwipe(onSwipe: (direction: 1 | -1) => void) {
  const offset = useSharedValue(0);
  const swipe = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-20, 20])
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
  size: number;
  shown: boolean;
  onPress: () => void;
  onFocus: () => void;
}

/** An arrow at the window's edge, next to the ring. */
function Chevron({ side, size, shown, onPress, onFocus }: ChevronProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  const isStart = side === 'start';
  return (
    <Animated.View
      pointerEvents={shown ? 'auto' : 'none'}
      style={[
        FADE,
        styles.chevron,
        { [side]: 2 - (width - size) / 2, opacity: shown ? 1 : 0, transitionDuration: shown ? 180 : 260 },
      ]}
    >
      <Touchable
        aria-label={t(isStart ? 'home.ringCarousel.previous' : 'home.ringCarousel.next')}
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
