/*
 * Lays out a scrolling column of choices above a fixed footer with the button for agreeing.
 * Layout, content size and scroll events all go through `checkRead`, which sets `isRead` once and
 * never takes it back. That flag removes the arrow button, changes the footer's text and, together
 * with `hasName`, enables the button. The choices and the saving belong to the parent, which
 * passes them as `children` and `onAgree`.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, shadow, space, stroke } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { CentredText, NoticeCard } from '@/groups/NoticeCard';
import { screenReader } from '@/platform/screenReader';
import { Button, Icon, KeyboardLift, Live, Touchable } from '@/ui';

/**
 * Tolerance for the end of the page. With a frame of 600 and content of 1000, an offset of 376 is
 * enough, because 376 + 600 = 1000 - 24.
 */
const END_SLACK = 24;

interface ConsentPageProps {
  hasName: boolean;
  isBusy: boolean;
  /**
   * Takes precedence over both hints in the footer.
   */
  error?: string;
  onAgree: () => void;
  children: ReactNode;
}

/**
 * Shows the choices about sharing before the user's first group. The user can agree only after scrolling to
 * the end, or at once with a screen reader.
 */
export function ConsentPage({ hasName, isBusy, error, onAgree, children }: ConsentPageProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const padding = useContentPadding();
  const scroller = useRef<ScrollView>(null);
  // A ref, because the three values come from separate events and storing them shouldn't render
  // the page again. 0 means not measured yet.
  const sizes = useRef({ frame: 0, content: 0, offset: 0 });
  const [isRead, setRead] = useState(false);

  // `void` keeps the promise from being returned to React, which expects a cleanup function or
  // nothing.
  useEffect(() => void screenReader.isOn().then((isOn) => isOn && setRead(true)), []);

  // Merges the one value that has changed and then compares all three. Without the checks for 0,
  // the empty start values would pass, since 0 + 0 is more than 0 - 24. Content shorter than the
  // frame counts as read without scrolling.
  function checkRead(change: Partial<typeof sizes.current>) {
    const { frame, content, offset } = Object.assign(sizes.current, change);
    if (frame > 0 && content > 0 && offset + frame >= content - END_SLACK) setRead(true);
  }

  // Appears only once the page has been read and the name is still missing, as until then the
  // footer asks the user to scroll.
  const nameHint = `${t('social.privacy.usernameLabel')} · ${t('social.privacy.usernameHelp')}`;
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>
        <ScrollView
          ref={scroller}
          contentContainerStyle={padding}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={32}
          onLayout={({ nativeEvent }) => checkRead({ frame: nativeEvent.layout.height })}
          onContentSizeChange={(_, content) => checkRead({ content })}
          onScroll={({ nativeEvent }) => checkRead({ offset: nativeEvent.contentOffset.y })}
        >
          <KeyboardLift style={styles.blocks}>
            <NoticeCard
              emoji="🤝"
              emojiSize={36}
              title={t('social.privacy.consentTitle')}
              message={t('social.privacy.consentBody')}
            />
            {children}
          </KeyboardLift>
        </ScrollView>
        {!isRead && (
          <Touchable
            aria-label={t('social.privacy.readToEnd')}
            onPress={() => scroller.current?.scrollToEnd()}
            style={[styles.toEnd, shadow.overlay, { backgroundColor: colors.accent }]}
          >
            <Icon name="chevron-double-down" color="onAccent" />
          </Touchable>
        )}
      </View>
      <View
        style={[
          styles.footer,
          {
            paddingHorizontal: padding.paddingHorizontal,
            paddingBottom: bottom + space.lg,
            backgroundColor: colors.card,
            borderTopColor: colors.border,
          },
        ]}
      >
        <Live>
          {(error || !isRead || !hasName) && (
            <CentredText variant="meta" color={error ? 'danger' : 'textSecondary'}>
              {error ?? (isRead ? nameHint : t('social.privacy.readToEnd'))}
            </CentredText>
          )}
        </Live>
        <Button
          full
          label={t('social.privacy.agree')}
          disabled={!hasName || !isRead}
          loading={isBusy}
          onPress={onAgree}
        />
      </View>
    </View>
  );
}

/**
 * `toEnd` is placed with `end`, so it follows the reading direction. It lies over the scroll view,
 * outside its content, and so doesn't move with it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  blocks: { gap: space.lg, paddingBottom: space.xl },
  toEnd: {
    position: 'absolute',
    end: space.lg,
    bottom: space.md,
    width: 44,
    height: 44,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  footer: { gap: space.sm, paddingTop: 14, borderTopWidth: stroke.thin },
});
