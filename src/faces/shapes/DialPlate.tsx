import { Circle, Path } from 'react-native-svg';
import { withAlpha } from '@/core/color';
import { circleOf } from './Arc';
import { range, spoke } from './polar';

/** Lines with round ends, all in one path. */
export const Spokes = ({ path, color, width }: { path: string; color: string; width: number }) => (
  <Path d={path} stroke={color} strokeWidth={width} strokeLinecap="round" fill="none" />
);

interface Ticks {
  count: number;
  /** Where the ticks end, as a fraction of the radius. */
  inner: number;
  width: number;
}

interface DialPlateProps {
  centre: number;
  radius: number;
  accent: string;
  rim: { alpha: number; width: number };
  /** Where all ticks begin, as a fraction of the radius. */
  outer: number;
  major: Ticks;
  /** `count` includes the places of the major ticks, where no minor ones are drawn. */
  minor?: Ticks & { alpha: number };
}

/** The rim and the ticks of a dial. */
export function DialPlate({ centre, radius, accent, rim, outer, major, minor }: DialPlateProps) {
  const pathOf = ({ count, inner }: Ticks, skipped?: number) =>
    range(0, count)
      .filter((place) => !skipped || place % (count / skipped) > 0)
      .map((place) => spoke(centre, (360 * place) / count, outer * radius, inner * radius))
      .join('');
  return (
    <>
      <Circle {...circleOf(centre, radius)} stroke={withAlpha(accent, rim.alpha)} strokeWidth={rim.width} />
      {minor && (
        <Spokes
          path={pathOf(minor, major.count)}
          color={withAlpha(accent, minor.alpha)}
          width={minor.width}
        />
      )}
      <Spokes path={pathOf(major)} color={accent} width={major.width} />
    </>
  );
}
