/*
 * Shows the rating that came with the route, takes a written reason and hands both to the mail
 * app. The route's parameters are plain strings, so they are cleaned up before use. The text lives
 * in this component's state until it is sent, and the screen moves on only once the mail app is
 * reported open; otherwise the user stays here with the text intact.
 */
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents, track } from '@/core/analytics';
import { useTranslation } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { useTheme } from '@/core/theme';
import { space, stroke } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { Button, Icon, Input, riseIn, Text, useGoOn, useKeyboardClearance, useReduceMotion } from '@/ui';
import { openFeedbackEmail } from './outreach';
import { RATING_GOLD, ratingEmoji, STARS } from './stars';

/**
 * Applies to the raw text, including spaces at either end that are trimmed before sending.
 */
const MAX_LENGTH = 2000;

/** Asks a user who gave fewer than five stars for the reason, and opens the mail app with their text. */
export function FeedbackScreen() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { paddingHorizontal } = useContentPadding();
  const params = useLocalSearchParams<{ rating?: string; source?: string }>();
  const reduceMotion = useReduceMotion();
  const keyboard = useKeyboardClearance();
  // An empty view of this height closes the page, so the bar with the button is pushed up along
  // with the keyboard. The value is read inside the animated style, so following it takes no
  // re-render.
  const spacer = useAnimatedStyle(() => ({ height: keyboard.get() }));
  const goOn = useGoOn();
  const [typed, setTyped] = useState('');
  const [opening, setOpening] = useState(false);

  // A missing or non-numeric rating parses to NaN, which `|| 0` turns into 0, and larger or
  // negative numbers are clamped. At 0 the row of stars is left out and the title for low ratings
  // is used.
  const rating = clamp(Number.parseInt(params.rating ?? '', 10) || 0, 0, STARS.length);
  // Text of nothing but spaces becomes empty here, which keeps the send button disabled. The
  // counter shows the untrimmed length, because that is what the limit applies to.
  const message = typed.trim();
  // With reduced motion this is `false`, which a React Native style array ignores, so the group
  // appears without an entrance. The delays 0, 80 and 160 let the three groups follow one another.
  const enter = (delay: number) => !reduceMotion && riseIn(10, 260, delay);

  async function send() {
    setOpening(true);
    // `||` rather than `??`, so that an empty source also becomes 'unknown'.
    const source = params.source || 'unknown';
    // Analytics get the length of the message, not its words. The event is sent before the mail
    // app opens, so it counts attempts, including those where no mail app comes up.
    track(AnalyticsEvents.feedbackSubmitted, { source, stars: rating, length: message.length });
    const isOpen = await openFeedbackEmail('rating_prompt', { rating, message });
    setOpening(false);
    if (isOpen) goOn();
  }

  return (
    <View style={styles.page}>
      <ScrollView
        contentContainerStyle={[styles.content, { paddingHorizontal }]}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <Animated.View style={[styles.rating, enter(0)]}>
          <Text aria-hidden allowFontScaling={false} style={styles.emoji}>
            {ratingEmoji(rating)}
          </Text>
          {rating > 0 && (
            <View
              accessible
              role="img"
              aria-label={t('settings.feedback.ratedA11y', { rating })}
              style={styles.stars}
            >
              {STARS.map((star) => (
                <Animated.View key={star} style={!reduceMotion && riseIn(0, 200, 100 + 40 * star)}>
                  <Icon
                    name={star <= rating ? 'star' : 'star-outline'}
                    size={22}
                    color={star <= rating ? RATING_GOLD : 'textTertiary'}
                  />
                </Animated.View>
              ))}
            </View>
          )}
        </Animated.View>
        <Animated.View style={[styles.group, enter(80)]}>
          <Text variant="sectionTitle" role="heading" style={styles.centred}>
            {t(rating === 4 ? 'settings.feedback.titleFour' : 'settings.feedback.titleLow')}
          </Text>
          <Text variant="bodySm" color="textSecondary" style={styles.centred}>
            {t('settings.feedback.subtitle')}
          </Text>
        </Animated.View>
        <Animated.View style={[styles.group, enter(160)]}>
          <Input
            autoFocus
            multiline
            maxLength={MAX_LENGTH}
            value={typed}
            onChangeText={setTyped}
            placeholder={t('settings.feedback.placeholder')}
            aria-label={t('settings.feedback.inputA11y')}
            style={styles.field}
          />
          <Text variant="caption" color="textTertiary" style={styles.counter}>
            {`${typed.length}/${MAX_LENGTH}`}
          </Text>
        </Animated.View>
      </ScrollView>
      <View
        style={[
          styles.bar,
          { paddingHorizontal, paddingBottom: bottom + space.md, borderColor: colors.border },
        ]}
      >
        <Button
          full
          icon="email-fast-outline"
          label={t('settings.feedback.send')}
          disabled={!message}
          loading={opening}
          onPress={send}
        />
      </View>
      <Animated.View style={spacer} />
    </View>
  );
}

/**
 * The field starts at 160 and can grow with its text to 280. On Android a multiline input would
 * otherwise centre its text vertically, hence `textAlignVertical`.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingVertical: space.lg, gap: space.xl },
  rating: { alignItems: 'center', gap: space.xs },
  emoji: { fontSize: 56, lineHeight: 72 },
  stars: { flexDirection: 'row', gap: space.xs },
  group: { gap: space.sm },
  centred: { textAlign: 'center' },
  field: { minHeight: 160, maxHeight: 280, textAlignVertical: 'top' },
  counter: { alignSelf: 'flex-end' },
  bar: { paddingTop: space.md, borderTopWidth: stroke.hairline },
});
