import { font } from '@/core/tokens';
import { accentInk } from '../shapes/colors';
import { ClockText } from './ClockText';
import { type ClockFaceProps, groupsOf } from './clock';

/** Shown when the script with the other clocks can't be loaded. */
export const PlainClock = ({ time, accent, colors, longEdge }: ClockFaceProps) => (
  <ClockText family={font.bold} size={0.15 * longEdge} color={accentInk(accent, colors)}>
    {groupsOf(time).join(':')}
  </ClockText>
);
