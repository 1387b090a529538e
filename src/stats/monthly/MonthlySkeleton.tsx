/*
 * Stands in for the monthly tab while it has no data, with blocks that roughly follow its cards
 * from top to bottom.
 */
import { radius } from '@/core/tokens';
import { Skeleton, SkeletonDivider, SkeletonKpiRow } from '@/ui';
import { Block, Centred, Disc, Line, Pending, PeriodSkeleton, times } from '../frame/skeleton';
import { Well } from './EvolutionPanel';

/**
 * The counts mirror the real content: three lines for the leading, rising and cooling subject, and
 * five for the weeks below the gauge. `Well` is the frame of the real panel, and its blocks pulse
 * because `Pending` wraps them in a `SkeletonGroup`.
 */
export const MonthlySkeleton = () => (
  <PeriodSkeleton>
    <Skeleton height={78} radius={radius.card} />
    <Pending>
      <Block w={150} h={16} />
      <SkeletonKpiRow />
      <SkeletonDivider />
      <Well>
        <Line gap={6}>
          <Block w={16} h={16} r={4} />
          <Block w={110} h={12} />
        </Line>
        {times(3, (row) => (
          <Line key={row}>
            <Block w={62} h={10} />
            <Block w={130} h={14} />
          </Line>
        ))}
        <SkeletonDivider />
        <Block h={13} />
        <Block w="60%" h={13} />
      </Well>
    </Pending>
    <Pending>
      <Block w={120} h={16} />
      <Centred>
        <Disc d={168} />
      </Centred>
      <SkeletonDivider />
      <Block w={80} h={9} />
      {times(5, (week) => (
        <Line key={week} gap={12}>
          <Block w={52} h={11} />
          <Block h={10} />
          <Block w={65} h={11} />
        </Line>
      ))}
    </Pending>
    <Pending>
      <Block w={130} h={16} />
      <Block h={208} r={12} />
    </Pending>
  </PeriodSkeleton>
);
