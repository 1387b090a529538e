import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated';
import { LTR, rtlSign } from '@/core/direction';
import { clamp } from '@/core/numbers';
import { hiddenProps } from '@/platform/control';
import { useScrollRest } from '@/platform/scrolling';
import { type FriendsPage, PAGES } from './pages';

interface PagerProps {
  selected: FriendsPage;
  /** Whether it scrolls to a newly selected page, or jumps. */
  animated: boolean;
  /** Set by the pager: 0 on the left page, 1 on the right one. */
  progress: SharedValue<number>;
  onSwipe: (page: FriendsPage) => void;
  children: Record<FriendsPage, ReactNode>;
}

type Size = { width: number; height: number };

/**
 * Shows the two pages side by side. Scrolls from left to right even in a right-to-left layout, so that
 * offsets mean the same everywhere.
 */
export function Pager(props: PagerProps) {
  const [size, setSize] = useState<Size>();
  return (
    <View
      testID="pager"
      style={styles.area}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width > 0) setSize({ width: layout.width, height: layout.height });
      }}
    >
      {size && <Scroller {...props} size={size} />}
    </View>
  );
}

function Scroller({ selected, animated, progress, onSwipe, size, children }: PagerProps & { size: Size }) {
  const scroller = useRef<Animated.ScrollView>(null);
  const { width } = size;
  const index = PAGES.indexOf(selected);
  const [contentOffset] = useState({ x: index * width, y: 0 });

  const place = useEffectEvent((maySlide: boolean) => {
    const slides = maySlide && animated;
    if (!slides) progress.set(index);
    scroller.current?.scrollTo({ x: index * width, animated: slides });
  });
  useEffect(() => place(true), [index]);
  useLayoutEffect(() => {
    // Scroll twice: now, because a browser would report the old scroll position, and in the next frame,
    // because a phone lays the pages out first.
    place(false);
    const frame = requestAnimationFrame(() => place(false));
    return () => cancelAnimationFrame(frame);
  }, [size]);

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) =>
    progress.set(clamp(contentOffset.x / width, 0, 1)),
  );
  const restProps = useScrollRest(scroller, (x) => {
    const page = PAGES[x < width / 2 ? 0 : 1]!;
    if (page !== selected) onSwipe(page);
  });

  return (
    <Animated.ScrollView
      {...restProps}
      ref={scroller}
      horizontal
      pagingEnabled
      bounces={false}
      overScrollMode="never"
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      contentOffset={contentOffset}
      onScroll={onScroll}
      style={LTR}
    >
      {PAGES.map((page) => (
        <View
          key={page}
          {...hiddenProps(page !== selected)}
          style={[size, { direction: rtlSign() < 0 ? 'rtl' : 'ltr' }]}
        >
          {children[page]}
        </View>
      ))}
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
