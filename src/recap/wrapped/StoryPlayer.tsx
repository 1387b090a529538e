/*
 * Plays a month's recap as a story: a series of slides, then a share card with confetti and a
 * share button. `usePlayback` holds the current page and its progress. The two tap zones send
 * touches to it, the page number picks the slide, and the shared values drive the segments. The
 * zones lie behind the frame, so the close button and the footer stay usable.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/i18n';
import { Button, ConfettiBurst, Pressable, Text } from '@/ui';
import type { WrappedMonth } from '../recaps';
import { monthFigures } from '../share/cardFigures';
import { ShareCard } from '../share/ShareCard';
import { appShareTheme, WHITE } from '../share/themes';
import { BestDaySlide } from './BestDaySlide';
import { IntroSlide, PersonalitySlide, StreakSlide, TotalSlide } from './figureSlides';
import { HeatmapSlide } from './HeatmapSlide';
import { Center, INK, type SlideProps } from './kit';
import { PodiumSlide } from './PodiumSlide';
import { FOOTER_HEIGHT, ProgressSegment, StoryFrame } from './StoryFrame';
import { usePlayback } from './usePlayback';

/**
 * The shares of the width: in a window 400 wide, 128 go back and 272 go on. `step` is what a tap
 * adds to the page, and it is also the React key.
 */
const ZONES = [
  { step: -1, flex: 32, label: 'misc.goBack' },
  { step: 1, flex: 68, label: 'wrapped.story.tapToContinue' },
] as const;

/** Returns the slides for a month with study. Slides that would have nothing to show are left out. */
export const slidesOf = ({ topSubjects, longestStreak }: WrappedMonth): ComponentType<SlideProps>[] => [
  IntroSlide,
  TotalSlide,
  HeatmapSlide,
  ...(topSubjects.length > 0 ? [PodiumSlide] : []),
  BestDaySlide,
  ...(longestStreak >= 2 ? [StreakSlide] : []),
  PersonalitySlide,
];

interface StoryPlayerProps extends SlideProps {
  /**
   * Null if the level couldn't be read. The card is shown all the same.
   */
  level: number | null;
  onShare: () => void;
}

/** Plays a month's slides, then shows its share card. If the number of slides changes, change the `key`. */
export function StoryPlayer({ data, accent, level, onShare }: StoryPlayerProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // The month must have study in it. The intro and the total are shown regardless, and the total
  // divides by the number of active days.
  const slides = slidesOf(data);
  // The extra page is the share card. With seven slides, pages 0 to 6 are slides and page 7 is the
  // card.
  const pageCount = slides.length + 1;
  const { page, playback, progress, activeIndex } = usePlayback(pageCount);
  // Undefined on the last page, and that alone switches the content to the card and the footer to
  // the share button. Every slide is a different component, so React mounts a new one on each page
  // change and its entrance animations start from the beginning.
  const Slide = slides[page];
  // The zones come first so that the frame is drawn above them. The page between header and footer
  // ignores touches, which lets a tap on a slide or the card reach the zones, and they stop above
  // the footer and the bottom inset.
  return (
    <>
      <View style={[styles.zones, { bottom: FOOTER_HEIGHT + bottom }]}>
        {ZONES.map(({ step, flex, label }) => (
          <Pressable
            key={step}
            role="button"
            aria-label={t(label)}
            onPressIn={playback.press}
            onPressOut={playback.release}
            onPress={() => playback.tap(step)}
            style={{ flex }}
          />
        ))}
      </View>
      <StoryFrame
        segments={Array.from({ length: pageCount }, (_, i) => (
          <ProgressSegment key={i} i={i} progress={progress} activeIndex={activeIndex} />
        ))}
        footer={
          Slide ? (
            <Text aria-hidden variant="caption" color={INK.faint} style={styles.caption}>
              {t('wrapped.story.tapToContinue')}
            </Text>
          ) : (
            <Button
              full
              fill={WHITE}
              icon="share-variant"
              label={t('wrapped.story.share')}
              onPress={onShare}
            />
          )
        }
      >
        <View
          pointerEvents="none"
          role="region"
          aria-label={data.monthLabel}
          aria-live="polite"
          style={styles.page}
        >
          {Slide ? (
            <Slide data={data} accent={accent} />
          ) : (
            <>
              <ConfettiBurst accent={accent} />
              <Center>
                <ShareCard data={{ ...monthFigures(data), theme: appShareTheme(accent), level }} />
              </Center>
            </>
          )}
        </View>
      </StoryFrame>
    </>
  );
}

/**
 * `zones` fills the whole screen; the `bottom` set where it is used comes later in the style list
 * and replaces the zero from `absoluteFill`.
 */
const styles = StyleSheet.create({
  zones: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  page: { flex: 1 },
  caption: { textAlign: 'center' },
});
