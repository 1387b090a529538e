/*
 * Holds four story slides that present one figure or text each: the introduction, the total hours,
 * the longest streak and the study personality. All are built from the same animated pieces, whose
 * growing delays reveal a slide from top to bottom. Only the total slide keeps state, the measured
 * width of its number, which it needs to make the number fit.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hoursLabel } from '@/charts/kit/labels';
import { withAlpha } from '@/core/color';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { font, typeface } from '@/core/tokens';
import { useWindowSize } from '@/platform/windowSize';
import { AppLogo, CountUp, Icon, LOGO_OPTICAL_LIFT, Ruler, Text } from '@/ui';
import { formatFixed, roundTo } from '@/utils/format';
import { STREAK_COLOR, WHITE } from '../share/themes';
import {
  Center,
  Detail,
  GLASS,
  GlowOrb,
  INK,
  Kicker,
  Reveal,
  ScaleIn,
  SLIDE_PADDING,
  type SlideProps,
  SlideText,
  StatPill,
} from './kit';

/**
 * Also sets how far the logo is lifted in the styles, so the shift stays in proportion.
 */
const LOGO = 52;
/**
 * Two full rows of seven. A streak of 20 days still says 20 in the texts but shows 14 dots.
 */
const MAX_STREAK_DOTS = 14;
/**
 * The largest font size for the total and the size at which it is measured. `Ruler` has to measure
 * at this fixed size: measuring the shrunk text would change the result with every adjustment.
 */
const TOTAL_SIZE = 96;

/**
 * The three pills repeat the month's main figures, and the hours and days among them get slides of
 * their own later in the story.
 */
export function IntroSlide({ data, accent }: SlideProps) {
  const { t } = useTranslation();
  return (
    <Center>
      <ScaleIn from={0.8} delay={60}>
        <GlowOrb color={accent} size={180}>
          <AppLogo size={LOGO} color={WHITE} style={styles.logo} />
        </GlowOrb>
      </ScaleIn>
      <Reveal delay={220} style={styles.your}>
        <SlideText size={15} spacing={3} color={INK.secondary}>
          {t('wrapped.intro.your')}
        </SlideText>
      </Reveal>
      <Reveal delay={340}>
        <SlideText size={46} line={52} spacing={-1}>
          {data.monthLabel}
        </SlideText>
      </Reveal>
      <Reveal delay={460}>
        <SlideText size={30} spacing={6} color={accent}>
          {t('wrapped.intro.wrapped')}
        </SlideText>
      </Reveal>
      <Reveal delay={620} style={[styles.wrapping, styles.pills]}>
        <StatPill icon="clock-outline" color={accent}>
          {hoursLabel(data.totalHours)}
        </StatPill>
        <StatPill icon="lightning-bolt" color={accent}>
          {t('wrapped.sessionCount', { count: data.sessionCount })}
        </StatPill>
        <StatPill icon="calendar-check" color={accent}>
          {t('wrapped.dayCount', { count: data.activeDays })}
        </StatPill>
      </Reveal>
      <Detail delay={780}>{t('wrapped.intro.cta')}</Detail>
    </Center>
  );
}

/**
 * The average is in whole minutes per active day, not per calendar day: 20 hours over 8 active
 * days are 1200 / 8 = 150 minutes. The month needs at least one active day, or this would divide
 * by zero.
 */
export function TotalSlide({ data: { totalHours, activeDays, sessionCount }, accent }: SlideProps) {
  const { t } = useTranslation();
  const { width } = useWindowSize();
  const suffix = t('time.hoursCompact', { value: '' });
  // Before the measurement this is 0, the division gives Infinity, and `Math.min` keeps the full
  // size. If the text then turns out 400 wide with room for 340, the factor is 0.85 and the size
  // 96 * 0.85, rounded down to 81. The letter spacing of -3 doesn't shrink along, which only makes
  // the smaller text a little narrower than the room it has.
  const [widest, setWidest] = useState(0);
  // Shrinks the text: hundreds of hours, or a wide unit, wouldn't fit on a narrow screen.
  const fontSize = Math.floor(TOTAL_SIZE * Math.min(1, (width - 2 * SLIDE_PADDING) / widest));
  // The measured text must be the one that `CountUp` ends with: the same single decimal, suffix
  // and text style. If one of them changes in just one place, the size is computed for a different
  // text.
  return (
    <Center>
      <Kicker>{t('wrapped.total.kicker')}</Kicker>
      <Ruler onMeasure={setWidest}>
        <Text style={[styles.total, { fontSize: TOTAL_SIZE }]}>{formatFixed(totalHours, 1) + suffix}</Text>
      </Ruler>
      <Reveal delay={160} style={styles.totalPlace}>
        <CountUp
          value={totalHours}
          decimals={1}
          suffix={suffix}
          duration={1500}
          style={[styles.total, { fontSize }]}
        />
      </Reveal>
      <Reveal delay={360} style={styles.card}>
        <View style={styles.sessions}>
          <Icon name="lightning-bolt" size={18} color={accent} />
          <SlideText size={18}>{t('wrapped.total.sessions', { count: sessionCount })}</SlideText>
        </View>
        <View style={styles.divider} />
        <SlideText size={15} line={22} face="semibold" color={INK.secondary}>
          {t('wrapped.total.average', { count: roundTo((totalHours * 60) / activeDays) })}
        </SlideText>
      </Reveal>
    </Center>
  );
}

/**
 * `slidesOf` includes this slide from a streak of two days. The accent isn't used here: the flame
 * and the dots keep the streak colour whatever theme the user has.
 */
export function StreakSlide({ data: { longestStreak: count } }: SlideProps) {
  const { t } = useTranslation();
  return (
    <Center>
      <ScaleIn delay={80} style={styles.flame}>
        <GlowOrb color={STREAK_COLOR} size={170}>
          <Icon name="fire" size={48} color={STREAK_COLOR} />
        </GlowOrb>
      </ScaleIn>
      <Kicker delay={220}>{t('wrapped.streak.kicker')}</Kicker>
      <Reveal delay={320} style={styles.streak}>
        <SlideText size={56} spacing={-1.5}>
          {t('wrapped.dayCount', { count })}
        </SlideText>
      </Reveal>
      <Reveal delay={460} style={[styles.wrapping, styles.dots, LTR]}>
        {Array.from({ length: Math.min(count, MAX_STREAK_DOTS) }, (_, day) => (
          <View key={day} style={styles.dot} />
        ))}
      </Reveal>
      <Detail delay={620}>{t('wrapped.streak.detail', { count })}</Detail>
    </Center>
  );
}

export function PersonalitySlide({ data: { personality }, accent }: SlideProps) {
  const { t } = useTranslation();
  // These are ready-made texts from the recap, so the slide chooses nothing itself. `window` is
  // the span of peak hours and hides the browser's global of that name inside this component.
  const { emoji, label, window, blurb } = personality;
  return (
    <Center>
      <Kicker>{t('wrapped.personality.kicker')}</Kicker>
      <ScaleIn from={0.8} delay={160} style={styles.emoji}>
        <GlowOrb color={accent} size={190}>
          <SlideText size={52}>{emoji}</SlideText>
        </GlowOrb>
      </ScaleIn>
      <Reveal delay={300}>
        <SlideText size={36} spacing={-0.5}>
          {label}
        </SlideText>
      </Reveal>
      <Reveal delay={420} style={styles.peak}>
        <StatPill icon="clock-outline" color={accent}>
          {t('wrapped.personality.peakHours', { window })}
        </StatPill>
      </Reveal>
      <Detail delay={560}>{blurb}</Detail>
    </Center>
  );
}

/**
 * The gap of 8 in `wrapping` serves both the pills and the streak dots, and the width of `dots`
 * relies on it: seven dots of 18 and six gaps make 174, which leaves 2 of the 176 spare. A larger
 * gap or dot needs a larger width, or the seventh dot wraps to the next row.
 */
const styles = StyleSheet.create({
  wrapping: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  logo: { transform: [{ translateY: -LOGO * LOGO_OPTICAL_LIFT }] },
  your: { marginTop: 8 },
  pills: { marginTop: 26, marginBottom: 22 },
  totalPlace: { marginVertical: 18 },
  total: {
    ...typeface(font.extrabold),
    // With digits of the same width, the number is never wider while it counts up than at the end.
    fontVariant: ['tabular-nums'],
    color: WHITE,
    letterSpacing: -3,
    textAlign: 'center',
  },
  card: {
    ...GLASS,
    alignSelf: 'stretch',
    alignItems: 'center',
    borderRadius: 22,
    paddingHorizontal: 20,
    paddingVertical: 18,
  },
  sessions: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  divider: { alignSelf: 'stretch', height: 1, marginVertical: 14, backgroundColor: INK.hairline },
  flame: { marginBottom: 6 },
  streak: { marginTop: 12, marginBottom: 6 },
  // Fits seven dots in a row, with a little space for the rounding to pixels.
  dots: { width: 176, marginTop: 6, marginBottom: 16 },
  dot: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 2,
    borderColor: STREAK_COLOR,
    backgroundColor: withAlpha(STREAK_COLOR, 0.35),
  },
  emoji: { marginVertical: 8 },
  peak: { marginTop: 12, marginBottom: 16 },
});
