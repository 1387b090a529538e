/*
 * Turns a number of hours into a bar that glides to its share of a fixed height. The text, the
 * star and the colours come from an ordinary render, while the height lives in an animated value
 * that only the bar's style reads. The same duration text goes to `figureProps` along with the
 * label.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { font, radius, space, typeface } from '@/core/tokens';
import { FitText, Icon, Text } from '@/ui';
import { figureProps } from './kit/axes';
import { shareOf } from './kit/geometry';
import { hoursAndMinutes, hoursToMs, narrowDuration } from './kit/labels';
import { useGlide } from './kit/motion';

interface AnimatedBarProps {
  label: string;
  /** In hours. */
  value: number;
  /** The hours at which the bar is `maxHeight` tall. */
  maxValue?: number;
  maxHeight: number;
  delay: number;
  isToday: boolean;
  /**
   * Has no effect on a day without study, as the star also needs a value above 0.
   */
  isBestDay: boolean;
  isRest?: boolean;
}

/** One day's column of the week's bar chart. */
export function AnimatedBar(props: AnimatedBarProps) {
  const { label, value, maxValue = 10, maxHeight, delay, isToday, isBestDay, isRest = false } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  // A maximum of zero or less is replaced by 1, so the share is never taken of zero. Half a share
  // of a `maxHeight` of 120 gives a target of 60.
  const height = useGlide(shareOf(value, maxValue > 0 ? maxValue : 1) * maxHeight, { delay, duration: 1000 });
  // Reads the height inside the animated style, so the frames of the animation do not render the
  // component again.
  const grown = useAnimatedStyle(() => ({ height: height.get() }));
  const ms = hoursToMs(value);
  // A rest day with study is drawn like other days, with its bar and duration. Only the label's
  // colour still shows the rest, unless the day is today.
  const rests = isRest && value === 0;
  const look = isToday
    ? { backgroundColor: colors.primary }
    : {
        backgroundColor: withAlpha(colors.primary, 0.31),
        borderColor: withAlpha(colors.primary, 0.38),
        borderWidth: 1.5,
      };

  return (
    <View {...figureProps(label, rests ? t('stats.charts.rest') : hoursAndMinutes(ms))} style={styles.column}>
      <View style={[styles.box, { height: maxHeight }]}>
        {rests && (
          <FitText variant="caption" color="textTertiary" minScale={0.7}>
            {t('stats.charts.rest')}
          </FitText>
        )}
        {isBestDay && value > 0 && <Icon name="star" size={12} color="accent" />}
        {value > 0 && (
          <Text variant="tab" color="textSecondary" style={styles.value}>
            {narrowDuration(ms, hoursAndMinutes)}
          </Text>
        )}
        <Animated.View style={[styles.bar, look, grown]} />
      </View>
      <FitText
        variant="caption"
        color={isToday ? 'text' : isRest ? 'textTertiary' : 'textSecondary'}
        minScale={0.7}
        style={[styles.label, isToday && styles.today]}
      >
        {label}
      </FitText>
    </View>
  );
}

/**
 * `box` is equally tall in all columns that share a `maxHeight` and aligns its content to the
 * bottom. The bars therefore stand on one line, and the star and the duration ride on top of them.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', gap: space.md },
  box: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'flex-end', gap: space.xs },
  value: { textAlign: 'center' },
  bar: { width: 26, borderRadius: 4, borderTopLeftRadius: radius.sm, borderTopRightRadius: radius.sm },
  label: { maxWidth: '92%' },
  today: typeface(font.semibold),
});
