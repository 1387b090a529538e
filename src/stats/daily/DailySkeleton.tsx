/*
 * Draws placeholder shapes for the daily tab in three groups, in the order of DailyTab's first
 * cards: the time, the streak with its key figures, and the records. It takes no props and reads
 * no data.
 */
import { View } from 'react-native';
import { SkeletonDivider, SkeletonKpiRow } from '@/ui';
import { Block, Centred, Disc, Line, Pending, PeriodSkeleton, Stack, times } from '../frame/skeleton';

/**
 * With flex 1, the two tiles of a row share its width equally.
 */
const TILE = { flex: 1, gap: 8 };

/**
 * The sizes are written out here and not taken from the real cards, so a change to the layout of
 * TimeCard or its neighbours has to be repeated here by hand.
 */
export const DailySkeleton = () => (
  <PeriodSkeleton>
    <Pending>
      <Centred gap={14}>
        <Block w={120} h={12} />
        <Block w={180} h={40} r={10} />
        <Block w={170} h={34} r={16} />
      </Centred>
    </Pending>
    <Pending gap={18}>
      <Line>
        <Line gap={16}>
          <Disc d={64} />
          <Stack gap={8}>
            <Block w={90} h={30} r={8} />
            <Block w={70} h={10} />
          </Stack>
        </Line>
        <Block w={54} h={48} r={16} />
      </Line>
      <Block h={40} r={14} />
      <Line>
        {times(7, (day) => (
          <Disc key={day} d={28} />
        ))}
      </Line>
      <SkeletonDivider />
      <SkeletonKpiRow />
    </Pending>
    <Pending>
      <Block w={150} h={16} />
      {times(2, (row) => (
        <Line key={row} gap={12}>
          {times(2, (column) => (
            <View key={column} style={TILE}>
              <Block w={40} h={40} r={12} />
              <Block w={80} h={20} />
              <Block w={60} h={10} />
            </View>
          ))}
        </Line>
      ))}
    </Pending>
  </PeriodSkeleton>
);
