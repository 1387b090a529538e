/*
 * Draws grey placeholders in the layout of the advanced tab while its content isn't there yet. It
 * takes no props and holds no state, so the sizes are fixed numbers that have to be kept in step
 * with the real cards by hand. The top group stands for the activity area, the period pills and
 * the period heading. The five `Pending` blocks below follow the card order of `AdvancedTab`:
 * summary, focus hours, momentum, depth and subjects.
 */
import { StyleSheet, View } from 'react-native';
import { radius, space } from '@/core/tokens';
import { SkeletonDivider, SkeletonGroup, SkeletonKpiRow } from '@/ui';
import { CardColumn, Gutters } from '../frame/StatsPage';
import { Block, Centred, Disc, Line, Pending, Stack, times } from '../frame/skeleton';

/**
 * Heights of the placeholder histogram bars, also used as their React keys, so no value may occur
 * twice. The tallest, 76, stays below the 90 of `styles.bars`. Six bars of 13% take up 78% of the
 * width, and `space-between` divides the other 22% into five gaps of 4.4%.
 */
const DEPTH_BARS = [34, 58, 76, 62, 40, 22];

/**
 * The two inline width lists use the index as key because they repeat values, such as 10 and 76.
 * The counts copy the real cards: seven rows for the weekdays, three lines for the best hours and
 * two for the momentum legend.
 */
export const AdvancedSkeleton = () => (
  <View aria-busy>
    <Gutters>
      <SkeletonGroup style={styles.top}>
        <Line>
          <Block w={150} h={20} />
          <Block w={70} h={16} />
        </Line>
        <Block w={200} h={12} />
        <Block h={136} r={12} />
        <Line>
          <Line gap={4}>
            {[28, 10, 10, 10, 10, 28].map((width, index) => (
              <Block key={index} w={width} h={10} r={width > 10 ? 5 : 2} />
            ))}
          </Line>
          <Block w={22} h={22} />
        </Line>
        <Line gap={8}>
          {[52, 46, 58, 76, 76].map((width, index) => (
            <Block key={index} w={width} h={32} r={radius.pill} />
          ))}
        </Line>
        <Line>
          <Stack gap={8}>
            <Block w={110} h={16} />
            <Block w={80} h={11} />
          </Stack>
          <Block w={64} h={34} r={12} />
        </Line>
      </SkeletonGroup>
    </Gutters>
    <CardColumn>
      <Pending>
        <Block w={190} h={16} />
        <Centred gap={8}>
          <Line gap={8}>
            <Block w={96} h={28} r={8} />
            <Block w={48} h={20} r={radius.pill} />
          </Line>
          <Block w={120} h={11} />
        </Centred>
        <SkeletonKpiRow />
      </Pending>
      <Pending gap={12}>
        <Block w={130} h={16} />
        <Block w="90%" h={11} />
        <Stack gap={3}>
          {times(7, (row) => (
            <Block key={row} h={13} r={3} />
          ))}
        </Stack>
        <SkeletonDivider />
        <Block w={100} h={9} />
        {times(3, (row) => (
          <Line key={row} gap={8}>
            <Disc d={14} />
            <Block w={120} h={12} />
          </Line>
        ))}
      </Pending>
      <Pending gap={12}>
        <Block w={110} h={16} />
        <Block w="85%" h={11} />
        <Block h={214} r={12} />
        {times(2, (row) => (
          <Line key={row}>
            <Line gap={8}>
              <Block w={16} h={3} r={2} />
              <Block w={90} h={12} />
            </Line>
            <Block w={52} h={12} />
          </Line>
        ))}
        <Centred>
          <Block w={110} h={22} r={radius.pill} />
        </Centred>
      </Pending>
      <Pending gap={12}>
        <Line>
          <Block w={120} h={16} />
          <Block w={62} h={16} />
        </Line>
        <Block w="95%" h={11} />
        <Block w="70%" h={11} />
        <View style={styles.bars}>
          {DEPTH_BARS.map((height) => (
            <Block key={height} w="13%" h={height} />
          ))}
        </View>
        <Line>
          {DEPTH_BARS.map((height) => (
            <Block key={height} w="13%" h={9} />
          ))}
        </Line>
      </Pending>
      <Pending>
        <Block w={140} h={16} />
        {times(4, (subject) => (
          <Stack key={subject} gap={6}>
            <Line>
              <Line gap={8}>
                <Disc d={10} />
                <Block w={96} h={13} />
              </Line>
              <Block w={56} h={13} />
            </Line>
            <Block h={6} r={3} />
          </Stack>
        ))}
      </Pending>
    </CardColumn>
  </View>
);

/**
 * The fixed height keeps the row's size independent of the bars, and `flex-end` makes them all
 * stand on one baseline.
 */
const styles = StyleSheet.create({
  top: { paddingTop: space.md, gap: space.md },
  bars: { height: 90, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
});
