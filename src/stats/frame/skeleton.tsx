import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { useText } from '@/core/tokens';
import { SkeletonBox, SkeletonCard, SkeletonGroup } from '@/ui';
import { CardColumn, HeaderBar } from './StatsPage';

/** A placeholder with a width, a height and a corner radius. It pulses only within a `SkeletonGroup`. */
export const Block = ({ w, h, r = 6 }: { w?: DimensionValue; h: number; r?: number }) => (
  <SkeletonBox width={w} height={h} radius={r} style={styles.shrink} />
);

export const Disc = ({ d }: { d: number }) => <Block w={d} h={d} r={d / 2} />;

export const times = (count: number, draw: (index: number) => ReactNode) =>
  Array.from({ length: count }, (_, index) => draw(index));

interface GroupProps {
  gap?: number;
  children: ReactNode;
}

/** Places blocks side by side. Without a gap, they are spread over the whole width. */
export const Line = ({ gap, children }: GroupProps) => (
  <View style={[styles.line, gap === undefined ? styles.spread : { gap }]}>{children}</View>
);

export const Stack = ({ gap, children }: GroupProps) => <View style={{ gap }}>{children}</View>;

export const Centred = ({ gap, children }: GroupProps) => (
  <View style={[styles.centred, { gap }]}>{children}</View>
);

/** A card whose blocks pulse. */
export const Pending = ({ gap = 16, children }: GroupProps) => (
  <SkeletonCard>
    <SkeletonGroup style={{ gap }}>{children}</SkeletonGroup>
  </SkeletonCard>
);

/** The skeleton of a `PeriodPage`. */
export function PeriodSkeleton({ children }: { children: ReactNode }) {
  const { cardTitle } = useText();
  return (
    <View aria-busy>
      <SkeletonGroup>
        <HeaderBar>
          <Block w={160} h={cardTitle.lineHeight} />
          <Block w={22} h={22} />
        </HeaderBar>
      </SkeletonGroup>
      <CardColumn>{children}</CardColumn>
    </View>
  );
}

const styles = StyleSheet.create({
  shrink: { flexShrink: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  spread: { justifyContent: 'space-between' },
  centred: { alignItems: 'center' },
});
