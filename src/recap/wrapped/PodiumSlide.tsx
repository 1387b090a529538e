/*
 * Ranks the month's top subjects, each with its hours, its share and a bar in the subject's
 * colour. Bars are measured against the first subject, so the list has to arrive with the most
 * hours first. The slide doesn't sort or shorten the list itself, and the count above it is a
 * separate figure from the recap.
 */
import { StyleSheet, View } from 'react-native';
import { hoursLabel } from '@/charts/kit/labels';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { PHONE_MAX } from '@/core/metrics';
import { useWindowSize } from '@/platform/windowSize';
import { useSubjectColors } from '@/subjects/useSubjectColors';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';
import { Center, GrowBar, INK, Kicker, Reveal, SLIDE_PADDING, type SlideProps, SlideText } from './kit';

export function PodiumSlide({ data: { topSubjects, subjectCount }, accent }: SlideProps) {
  const { t } = useTranslation();
  const subjectColors = useSubjectColors();
  const subjectLabel = useSubjectLabel();
  // The bars grow to a width in pixels, not a percentage, so the slide works it out here. The cap
  // matches the column of `StoryFrame`, which is no wider than a phone even in a large window.
  const width = Math.min(useWindowSize().width, PHONE_MAX) - 2 * SLIDE_PADDING;
  // The 1 stands in when there is no subject or the first has zero hours, and avoids a division by
  // zero. If a later subject had more hours than the first, its bar would be wider than its track.
  const most = topSubjects[0]?.hours || 1;
  return (
    <Center>
      <Kicker>{t('wrapped.podium.kicker')}</Kicker>
      <Reveal delay={160} style={styles.count}>
        <SlideText size={20}>{t('wrapped.podium.subjects', { count: subjectCount })}</SlideText>
      </Reveal>
      <View style={[styles.list, { width }]}>
        {topSubjects.map(({ name, hours, pct }, place) => {
          // Colours are looked up by the stored name, not by the label shown. A subject without a
          // colour takes the accent. The name is also the React key, so it must be unique in the
          // list.
          const fill = { backgroundColor: subjectColors.get(name) ?? accent };
          const label = subjectLabel(name);
          // With 10 hours in first place, 4 hours and a width of 300, the bars are 300 and 120
          // wide. The minimum of 14 is slightly more than the bar's height of 12, so even a tiny
          // share keeps its rounded ends. Each bar starts 100 after its row, and each row 120
          // after the one above.
          return (
            <Reveal key={name} delay={300 + place * 120}>
              <View style={styles.row}>
                <View style={[styles.rank, fill]}>
                  <SlideText size={13}>{place + 1}</SlideText>
                </View>
                <SlideText size={16} atStart numberOfLines={2} style={styles.name}>
                  {place === 0 ? t('wrapped.podium.favorite', { name: label }) : label}
                </SlideText>
                <SlideText size={13} color={INK.secondary}>
                  {t('wrapped.podium.share', { hours: hoursLabel(hours), pct })}
                </SlideText>
              </View>
              <View style={[styles.bar, styles.track, LTR]}>
                <GrowBar
                  dimension="width"
                  to={Math.max(14, (hours / most) * width)}
                  duration={850}
                  delay={400 + place * 120}
                  style={[styles.bar, fill]}
                />
              </View>
            </Reveal>
          );
        })}
      </View>
    </Center>
  );
}

/**
 * Track and fill share the `bar` style, which gives them the same height and rounded ends.
 */
const styles = StyleSheet.create({
  count: { marginTop: 14, marginBottom: 4 },
  list: { marginTop: 20, gap: 18 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 8 },
  rank: { width: 26, height: 26, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  // Without `minWidth`, browsers would let a long word take up the space of the hours.
  name: { flex: 1, minWidth: 0 },
  bar: { height: 12, borderRadius: 6 },
  track: { backgroundColor: INK.track },
});
