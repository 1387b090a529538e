/*
 * Sets the groups of digits in one text size and puts colons drawn as dots between them.
 */
import { clockFont } from '@/core/tokens';
import { ClockColon } from './ClockColon';
import { ClockText } from './ClockText';
import { type ClockFaceProps, groupsOf } from './clock';
import { GroupRow } from './rows';

/**
 * Shared by the digits and the colon, so that the colon's box is as high as a line of the digits.
 */
const LEADING = 1.12;

/** Thin digits, and nothing else. */
export function MinimalClock({ time, accent, colors, longEdge, shortEdge }: ClockFaceProps) {
  // On a face of 800 by 400 the limits are 167 and 176, so the size is 167.
  const size = Math.min((0.9 * longEdge) / 4.3, 0.44 * shortEdge);
  return (
    <GroupRow
      groups={groupsOf(time)}
      colon={<ClockColon size={size} lineHeight={LEADING * size} color={accent} dotEms={0.062} />}
      group={(digits) => (
        <ClockText
          family={clockFont.hairline}
          size={size}
          leading={LEADING}
          color={colors.text}
          style={{ letterSpacing: 0.01 * size }}
        >
          {digits}
        </ClockText>
      )}
    />
  );
}
