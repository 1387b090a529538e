import { font } from '@/core/tokens';
import { ClockText } from './ClockText';
import { type ClockFaceProps, groupsOf } from './clock';

/** Tells the time when the faces' script can't be loaded. */
export const PlainClock = ({ time, accent, longEdge }: ClockFaceProps) => (
  <ClockText family={font.bold} size={0.15 * longEdge} color={accent}>
    {groupsOf(time).join(':')}
  </ClockText>
);
