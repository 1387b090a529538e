/*
 * Draws a terminal window with a title bar, a command and the time as its output. All measures
 * derive from one font size, which follows from the two edges, so the window scales as a whole.
 * The time is split by `groupsOf`, which leaves out the hours while they are zero.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { steps } from 'react-native-reanimated';
import { withAlpha } from '@/core/color';
import { LTR } from '@/core/direction';
import { clockFont } from '@/core/tokens';
import { useLoop } from '@/ui';
import { disc, layout } from '../shapes/layout';
import { ClockText } from './ClockText';
import { type ClockFaceProps, groupsOf } from './clock';

// Part of the picture, and so the same in every language.
const TITLE = 'focus — session';
const COMMAND = '$ study --focus --watch';
const PROMPT = '> ';

/**
 * With two steps and no jump at either end, the cursor is fully visible for 530 ms and then gone
 * for 530 ms, without a fade.
 */
const BLINK = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
  animationDuration: 1060,
  animationTimingFunction: steps(2, 'jump-none'),
} as const;

/** The time as the output of a command, with a blinking cursor. */
export function TerminalClock({ time, accent, longEdge, shortEdge, still }: ClockFaceProps) {
  // The window is 7.84 font sizes wide, so the first limit keeps it within 80% of the long edge.
  // Edges of 800 and 400 allow 81.6 and 80: the size is 80 and the window 627 wide.
  const size = Math.max(14, Math.min((0.8 * longEdge) / 7.84, 0.2 * shortEdge));
  const padding = 0.72 * size;
  const small = Math.max(9, 0.34 * size);
  // Shared by all four texts. The time sets its own `color` after the spread, which must stay in
  // that order for the full accent to win.
  const dim = { family: clockFont.mono, color: withAlpha(accent, 0.5) };
  const frame = { width: 7.84 * size, borderRadius: 0.2 * size, borderColor: withAlpha(accent, 0.3) };
  const titleBar = {
    gap: 0.6 * small,
    paddingHorizontal: padding,
    paddingVertical: 0.7 * small,
    borderColor: withAlpha(accent, 0.18),
    backgroundColor: withAlpha(accent, 0.07),
  };
  // When `still` is set, `BLINK` is left out and the cursor simply stays visible.
  const cursor = {
    width: Math.max(2, 0.14 * size),
    height: 1.05 * size,
    marginLeft: 0.26 * size,
    backgroundColor: accent,
  };
  return (
    <View style={[LTR, layout.clipped, styles.window, frame]}>
      <View style={[layout.row, styles.titleBar, titleBar]}>
        {[0.55, 0.4, 0.28].map((alpha) => (
          <View key={alpha} style={disc(0.62 * small, withAlpha(accent, alpha))} />
        ))}
        <ClockText {...dim} size={small} numberOfLines={1} style={{ marginLeft: 0.4 * small }}>
          {TITLE}
        </ClockText>
      </View>
      <View style={[styles.body, { padding, paddingTop: 0.8 * padding, gap: 0.3 * size }]}>
        <ClockText {...dim} size={small} numberOfLines={1}>
          {COMMAND}
        </ClockText>
        <View style={layout.row}>
          <ClockText {...dim} size={size} leading={1.3}>
            {PROMPT}
          </ClockText>
          <ClockText {...dim} size={size} leading={1.3} color={accent} numberOfLines={1}>
            {groupsOf(time).join(':')}
          </ClockText>
          <Animated.View style={[cursor, useLoop(), !still && BLINK]} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { borderWidth: 1 },
  titleBar: { borderBottomWidth: 1 },
  body: { alignItems: 'flex-start' },
});
