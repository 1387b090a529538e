/*
 * Holds the place of three cards until the week's data is there: text lines with a button, a
 * progress bar with key figures, and a large disc.
 */
import { SkeletonDivider, SkeletonKpiRow } from '@/ui';
import { Block, Centred, Disc, Line, Pending, PeriodSkeleton, Stack } from '../frame/skeleton';

/**
 * The sizes follow the real cards, such as the disc of 44 for the trophy in `ProgressCard`; keep
 * them in step so the layout doesn't jump.
 */
export const WeeklySkeleton = () => (
  <PeriodSkeleton>
    <Pending gap={12}>
      <Block w={150} h={16} />
      <Stack gap={8}>
        <Block w="95%" h={12} />
        <Block w="88%" h={12} />
        <Block w="70%" h={12} />
      </Stack>
      <Block h={40} r={14} />
    </Pending>
    <Pending>
      <Block w={130} h={16} />
      <Line>
        <Block w={120} h={24} r={8} />
        <Disc d={44} />
      </Line>
      <Block h={10} />
      <SkeletonDivider />
      <SkeletonKpiRow />
    </Pending>
    <Pending>
      <Block w={150} h={16} />
      <Centred>
        <Disc d={150} />
      </Centred>
    </Pending>
  </PeriodSkeleton>
);
