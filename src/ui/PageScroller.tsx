import { createContext, type ReactNode, type RefObject, use, useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View, type ViewProps } from 'react-native';
import { space } from '@/core/tokens';
import { reveal } from '@/platform/scrolling';
import { Icon } from './Icon';
import { FadeInView } from './motion/FadeInView';
import { Pressable } from './Pressable';

/** If the hidden end of the page is no taller than this, it is only padding. */
const END_SLACK = space.xxl;
const HINT_HEIGHT = 24;

const Scroller = createContext<RefObject<ScrollView | null> | undefined>(undefined);

interface PageScrollerProps extends Pick<ScrollViewProps, 'contentContainerStyle'> {
  children: ReactNode;
}

/**
 * Scrolls the content of a page that has a button below it. Because such a page looks complete, an arrow
 * shows when there is more.
 */
export function PageScroller({ contentContainerStyle, children }: PageScrollerProps) {
  const scroller = useRef<ScrollView>(null);
  const sizes = useRef({ room: 0, content: 0, frame: 0, offset: 0 });
  const [isLong, setLong] = useState(false);
  const [hasMore, setHasMore] = useState(false);

  function measured(change: Partial<typeof sizes.current>) {
    const { room, content, frame, offset } = Object.assign(sizes.current, change);
    setLong(room > 0 && content - room > END_SLACK);
    setHasMore(content - frame - offset > END_SLACK);
  }
  const scrollOn = () => scroller.current?.scrollTo({ y: sizes.current.offset + 0.8 * sizes.current.frame });

  return (
    <View style={styles.fill} onLayout={({ nativeEvent }) => measured({ room: nativeEvent.layout.height })}>
      <ScrollView
        ref={scroller}
        contentContainerStyle={contentContainerStyle}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={32}
        onLayout={({ nativeEvent }) => measured({ frame: nativeEvent.layout.height })}
        onContentSizeChange={(_, content) => measured({ content })}
        onScroll={({ nativeEvent }) => measured({ offset: nativeEvent.contentOffset.y })}
      >
        <Scroller value={scroller}>{children}</Scroller>
      </ScrollView>
      {isLong && (
        // The arrow has its own strip below the content, where it covers no controls. Keyboard and screen
        // reader users don't need it: the page scrolls along with them.
        <Pressable accessible={false} aria-hidden tabIndex={-1} onPress={scrollOn} style={styles.hint}>
          {hasMore && (
            <FadeInView duration={150}>
              <Icon name="chevron-down" size={HINT_HEIGHT} color="accent" />
            </FadeInView>
          )}
        </Pressable>
      )}
    </View>
  );
}

/** For content that was just opened: the `PageScroller` around it scrolls it into view. */
export function Revealed(props: ViewProps) {
  const scroller = use(Scroller);
  const view = useRef<View>(null);
  const isShown = useRef(false);
  function show() {
    if (isShown.current || !scroller?.current || !view.current) return;
    isShown.current = true;
    reveal(scroller.current, view.current, { margin: space.md, animated: true });
  }
  return <View {...props} ref={view} onLayout={show} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hint: { height: HINT_HEIGHT, alignItems: 'center' },
});
