/*
 * Translates and shows the quote whose key the rotation hook supplies, in a fold that is open only
 * during a run.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useRotatingQuote } from '@/faces/useRotatingQuote';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { FadeInView, Fold, Text } from '@/ui';
import { useHomeMetrics } from './useHomeMetrics';

/** Shows motivating quotes during a run. */
export function Quote() {
  const { t } = useTranslation();
  const { quoteSize, quoteGap } = useHomeMetrics();
  const isRunning = useStudyTimer((state) => state.isRunning);
  // Serves as translation key and as React key. A new quote therefore mounts a new view, which
  // fades in from the start.
  const key = useRotatingQuote(isRunning);
  // At size 14 the box is at least 42 high and a line is 20, so quotes of one and two lines take
  // the same room.
  return (
    <Fold open={isRunning}>
      <View style={[styles.box, { minHeight: 3 * quoteSize, marginBottom: quoteGap }]}>
        <FadeInView key={key} duration={500}>
          <Text
            color="textSecondary"
            style={[styles.quote, { fontSize: quoteSize, lineHeight: Math.round(1.45 * quoteSize) }]}
          >
            {t('home.quoted', { quote: t(key) })}
          </Text>
        </FadeInView>
      </View>
    </Fold>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center' },
  quote: { fontStyle: 'italic', textAlign: 'center' },
});
