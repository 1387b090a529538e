import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { type PlainTextKey, useTranslation } from '@/core/i18n';
import { lh, size, space, useText } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { screenReader } from '@/platform/screenReader';
import { PageScroller, RichText, Text } from '@/ui';
import { enter, TIER_CONTENT, TIER_HEADING } from './motion';
import { STEP_SUBTITLE_LINES } from './sizes';

interface StepShellProps {
  title: PlainTextKey;
  /** The colour of the title's marked words; the theme's accent unless given. */
  titleAccent?: string;
  subtitle: string;
  largeSubtitle?: boolean;
  /** Where the heading is: above the body, in the space below it, or together with it in the middle. */
  titlePlacement: 'top' | 'bottom' | 'middle';
  /** The body enters before the heading, not after it. */
  bodyFirst?: boolean;
  topGap: number;
  children: ReactNode;
}

/** The frame of every step: its heading and its body, entering one after the other. */
export function StepShell(props: StepShellProps) {
  const { title, titleAccent, subtitle, largeSubtitle, titlePlacement, bodyFirst, topGap, children } = props;
  const { richText } = useTranslation();
  const { paddingHorizontal } = useContentPadding();
  const { screenTitle } = useText();
  const [isLong, setLong] = useState(false);
  const pieces = richText(title);
  // The focus stays on the button that led to this step, so screen readers have to be told the title.
  const sayTitle = useEffectEvent(() => screenReader.announce(pieces.map(({ text }) => text).join('')));
  useEffect(() => sayTitle(), []);

  const heading = (
    <Animated.View
      style={[{ gap: largeSubtitle ? space.sm : 2 }, enter(bodyFirst ? TIER_CONTENT : TIER_HEADING)]}
    >
      <RichText
        role="heading"
        variant="screenTitle"
        pieces={pieces}
        marked={{ color: titleAccent ?? 'accent' }}
        // A title that doesn't fit on one line gets a smaller font.
        onLayout={({ nativeEvent }) => {
          if (nativeEvent.layout.height > 1.5 * screenTitle.lineHeight) setLong(true);
        }}
        style={[styles.centred, isLong && { fontSize: size.h1, lineHeight: lh(32) }]}
      />
      <Text
        variant={largeSubtitle ? 'bodySm' : 'meta'}
        color="textSecondary"
        numberOfLines={titlePlacement === 'middle' ? undefined : STEP_SUBTITLE_LINES}
        style={styles.centred}
      >
        {subtitle}
      </Text>
    </Animated.View>
  );
  const body = (
    <Animated.View style={enter(bodyFirst ? TIER_HEADING : TIER_CONTENT)}>{children}</Animated.View>
  );

  return (
    <PageScroller contentContainerStyle={[styles.content, { paddingHorizontal, paddingTop: topGap }]}>
      {titlePlacement === 'top' && (
        <>
          {heading}
          <View style={[styles.rest, { paddingVertical: space.lg }]}>{body}</View>
        </>
      )}
      {titlePlacement === 'bottom' && (
        <>
          {body}
          <View style={[styles.rest, { paddingVertical: topGap }]}>{heading}</View>
        </>
      )}
      {titlePlacement === 'middle' && (
        <View style={[styles.rest, { gap: topGap, paddingBottom: topGap }]}>
          {body}
          {heading}
        </View>
      )}
    </PageScroller>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  rest: { flexGrow: 1, justifyContent: 'center' },
  centred: { textAlign: 'center' },
});
