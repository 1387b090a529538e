/*
 * Lets the user pick a number of stars, then sends them on according to it. The chosen count
 * drives everything on the sheet: the emoji, the texts, the filled stars and the button's label.
 * Submitting stores that the user has rated, closes the sheet and only then opens the next place,
 * while closing without submitting is tracked as a dismissal. A ref shared by both paths keeps
 * them from being counted together.
 */
import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { AnalyticsEvents, track } from '@/core/analytics';
import { rtlSign } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { useStudyTimer } from '@/timer/useStudyTimer';
import {
  AppBottomSheet,
  Button,
  CurvedArrow,
  DialogTitle,
  MODAL_DISMISS_MS,
  notificationAsync,
  riseIn,
  selectionAsync,
  Text,
  useReduceMotion,
} from '@/ui';
import { openStoreListing } from './outreach';
import { Star } from './Star';
import { RATING_GOLD, ratingEmoji, STARS, STORE_RATING } from './stars';

/**
 * The delay between neighbouring stars when several are filled at once.
 */
const STAGGER_MS = 30;
/**
 * Includes 0 for the state before a choice. The Set drops repeats, since ratings may share an
 * emoji and `Face` uses the emojis as React keys.
 */
const EMOJIS = [...new Set([0, ...STARS].map(ratingEmoji))];

interface RatingPromptSheetProps {
  /** What led to the question, as emitted by `ratingMoment`. */
  source: string;
  /**
   * Expected to unmount the sheet, as `RatingPrompt` does by clearing its state.
   */
  onClose: () => void;
}

/** Asks for a rating in stars. Five lead to the store, fewer to the feedback screen. */
export function RatingPromptSheet({ source, onClose }: RatingPromptSheetProps) {
  const { t } = useTranslation();
  const reduceMotion = useReduceMotion();
  const saveSettings = useStudyTimer((state) => state.saveSettings);
  // Both counts change in one update, because the stars' delays need the previous choice. Going
  // from 2 to 5 stars, `index - before - 1` gives stars 3, 4 and 5 delays of 0, 30 and 60 ms.
  // Going down from 5 to 2, every result is negative and is raised to 0, so the stars change
  // together.
  const [{ stars, before }, setRating] = useState({ stars: 0, before: 0 });
  // A ref changes at once, whereas state would still hold the old value for a second tap that
  // arrives before the next render.
  const submitted = useRef(false);
  const toStore = stars === STORE_RATING;
  // Also the key of the text block, so a new bucket remounts it and replays its entrance. Between
  // 4 and 5 stars, or among 1 to 3, the text stays still.
  const bucket = stars === 0 ? 'idle' : stars <= 3 ? 'low' : 'high';

  // A tap on the current count stops here, so it neither repeats the haptic nor overwrites
  // `before`.
  function choose(count: number) {
    if (count === stars) return;
    setRating({ stars: count, before: stars });
    if (count === STORE_RATING) notificationAsync('success');
    else selectionAsync();
  }

  function submit() {
    if (submitted.current) return;
    submitted.current = true;
    // Set for both destinations, so a low rating counts as rated too. The sheet doesn't wait for
    // the save.
    void saveSettings({ has_rated: true });
    track(AnalyticsEvents.ratingPromptSubmitted, {
      source,
      stars,
      destination: toStore ? 'store' : 'feedback',
    });
    onClose();
    // The next place opens after the sheet has had time to go away. The timer is deliberately not
    // tied to the component's life: `onClose` may unmount the sheet first, and the navigation must
    // still happen. `toStore`, `stars` and `source` keep their values from the moment of the tap.
    setTimeout(() => {
      if (toStore) void openStoreListing(`rating_${source}`);
      else router.navigate(`/feedback?rating=${stars}&source=${source}`);
    }, MODAL_DISMISS_MS);
  }

  // If the sheet reports its closing after a submit, the ref keeps that from being tracked as a
  // dismissal. `stars` tells whether a choice had been made by then.
  function dismiss() {
    if (!submitted.current) track(AnalyticsEvents.ratingPromptDismissed, { source, stars });
    onClose();
  }

  return (
    <AppBottomSheet visible onClose={dismiss}>
      <Face stars={stars} reduceMotion={reduceMotion} />
      <Animated.View key={bucket} style={[styles.texts, reduceMotion ? riseIn(0, 120) : riseIn(4, 220)]}>
        {bucket === 'idle' ? (
          <DialogTitle variant="body" style={styles.centred}>
            {t('misc.rating.idleBody')}
          </DialogTitle>
        ) : (
          <>
            <DialogTitle style={styles.centred}>{t(`misc.rating.${bucket}Title`)}</DialogTitle>
            <Text variant="bodySm" color="textSecondary" style={styles.centred}>
              {t(`misc.rating.${bucket}Body`)}
            </Text>
          </>
        )}
      </Animated.View>
      <View style={styles.stars}>
        {STARS.map((index) => (
          <Star
            key={index}
            index={index}
            filled={index <= stars}
            delay={Math.max(0, index - before - 1) * STAGGER_MS}
            reduceMotion={reduceMotion}
            onPress={() => choose(index)}
          />
        ))}
        <View aria-hidden pointerEvents="none" style={[styles.spark, { transform: [{ scaleX: rtlSign() }] }]}>
          <Svg aria-hidden width={18} height={18}>
            <Path
              d="M5 1.5L6.5 6M10 8.5L15.5 6.5"
              stroke={RATING_GOLD}
              strokeWidth={2}
              strokeLinecap="round"
            />
          </Svg>
        </View>
      </View>
      <View style={styles.hint}>
        <Text variant="metaStrong" color="accent" style={styles.hintText}>
          {t('misc.rating.bestHint')}
        </Text>
        <CurvedArrow color="accent" />
      </View>
      <Button
        full
        label={t(toStore ? 'misc.rating.rateOnPlay' : 'misc.rating.rate')}
        disabled={stars === 0}
        onPress={submit}
      />
    </AppBottomSheet>
  );
}

/** All emojis are in the same place, so that one can fade out while the next fades in. */
function Face({ stars, reduceMotion }: { stars: number; reduceMotion: boolean }) {
  // The new emoji fades in more slowly than the old one fades out; reduced motion shortens both.
  const [inMs, outMs] = reduceMotion ? [120, 100] : [220, 160];
  return (
    <View aria-hidden style={styles.face}>
      {EMOJIS.map((emoji) => {
        // Compares emojis, not counts, so moving between ratings with the same emoji starts no
        // fade.
        const shown = emoji === ratingEmoji(stars);
        return (
          <Animated.View
            key={emoji}
            style={[
              StyleSheet.absoluteFill,
              {
                opacity: shown ? 1 : 0,
                transitionProperty: 'opacity',
                transitionDuration: shown ? inMs : outMs,
                transitionTimingFunction: 'ease-out',
              },
            ]}
          >
            <Text allowFontScaling={false} style={styles.emoji}>
              {emoji}
            </Text>
          </Animated.View>
        );
      })}
    </View>
  );
}

/**
 * `texts` has a minimum height so that the stars below don't shift between shorter and longer
 * texts. `spark` is placed with `end`, which follows the reading direction, but its path doesn't,
 * so the drawing is mirrored separately with `scaleX`.
 */
const styles = StyleSheet.create({
  face: { width: 96, height: 96, alignSelf: 'center' },
  emoji: { fontSize: 68, lineHeight: 88, marginTop: 4, textAlign: 'center' },
  texts: { minHeight: 72, justifyContent: 'center', gap: space.xs },
  centred: { textAlign: 'center' },
  stars: { flexDirection: 'row', justifyContent: 'space-between', marginTop: space.md },
  spark: { position: 'absolute', top: 0, end: 0 },
  hint: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'flex-end',
    gap: space.xs,
    paddingEnd: space.xl,
    marginBottom: space.xl,
  },
  hintText: { flexShrink: 1 },
});
