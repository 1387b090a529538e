/*
 * Places one app icon on a circle around the middle of the scene and blends it between a loud and
 * a locked look. The outer view carries the position and the jostling, so the icon, badge and lock
 * move as one, while each of the three has its own opacity. The index of a bubble varies its
 * movement, and the table of apps supplies the rest.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { contrastOn, withAlpha } from '@/core/color';
import { useTheme } from '@/core/theme';
import { font, radius, typeface } from '@/core/tokens';
import { type GlyphName, Icon, Text } from '@/ui';
import { useBlockerMotion } from './blockerMotion';

interface Distraction {
  /**
   * Also the React key in the scene, so no two entries may share an icon.
   */
  icon: GlyphName;
  color: string;
  /**
   * Text rather than a number, to allow "99+" and "!". Without it no badge is drawn.
   */
  badge?: string;
  /** In degrees, clockwise from the right. */
  angle: number;
}

/**
 * The vertical axis points down on screen, so -98 is near the top and 94 near the bottom. The
 * order matters too, since the index selects amplitude, phase and direction of spin.
 */
export const DISTRACTION_BUBBLES: readonly Distraction[] = [
  { icon: 'bell', color: '#F59E0B', badge: '12', angle: -98 },
  { icon: 'chat', color: '#22C55E', badge: '3', angle: -48 },
  { icon: 'heart', color: '#EC4899', badge: '99+', angle: -6 },
  { icon: 'play-circle', color: '#EF4444', angle: 40 },
  { icon: 'camera', color: '#A855F7', badge: '8', angle: 94 },
  { icon: 'gamepad-variant', color: '#3B82F6', angle: 140 },
  { icon: 'email', color: '#0EA5E9', badge: '5', angle: 186 },
  { icon: 'fire', color: '#F97316', badge: '!', angle: 232 },
];

interface BubbleProps extends Distraction {
  index: number;
  sceneSize: number;
  accent: string;
}

/** An app in the scene about the app blocker: first bright with a badge, then pale with a lock. */
export function Bubble({ icon, color, badge, angle, index, sceneSize, accent }: BubbleProps) {
  const { background } = useTheme().colors;
  const { lapping, drifting } = useBlockerMotion();
  const size = Math.round(0.13 * sceneSize);
  const mark = Math.round(0.058 * sceneSize);
  // Turns a cosine or sine into the offset of the bubble's edge. In a scene of 300 a bubble is 39
  // wide, so 1 gives 256.5 and the bubble ends at 295.5, still inside the scene.
  const corner = (part: number) => sceneSize * (0.5 + 0.42 * part) - size / 2;
  const radians = (angle * Math.PI) / 180;
  // Cycles through three strengths: 3.6, 4.8 and 6 in a scene of 300. Together with the phase,
  // this keeps neighbours from moving in step.
  const amplitude = sceneSize * (0.012 + 0.004 * (index % 3));
  const phase = 0.8 * index;
  const spin = index % 2 === 0 ? 1 : -1;

  const jostle = drifting(({ chaos, float }) => {
    // At least 30% of the movement remains when chaos is 0, so locked bubbles still drift. The
    // rotation below has no such minimum and stops.
    const reach = amplitude * (0.3 + 0.7 * chaos);
    return {
      transform: [
        { translateX: reach * float(phase) },
        { translateY: reach * float(phase + 1.9) },
        { rotate: `${(3 * chaos * spin * float(phase + 0.6)).toFixed(3)}deg` },
        { scale: 0.9 + 0.1 * chaos },
      ],
    };
  });
  // The icon fades to 20% and stays recognisable under the lock, whereas the badge fades out
  // completely.
  const pale = lapping(({ chaos }) => ({ opacity: 0.2 + 0.8 * chaos }));
  const loud = lapping(({ chaos }) => ({ opacity: chaos }));
  const locked = lapping(({ calm }) => ({ opacity: calm, transform: [{ scale: 0.6 + 0.4 * calm }] }));

  // Because start is used instead of left, the circle is mirrored in right-to-left layouts.
  const place = {
    start: corner(Math.cos(radians)),
    top: corner(Math.sin(radians)),
    width: size,
    height: size,
  };
  return (
    <Animated.View style={[styles.box, place, jostle]}>
      <Animated.View
        style={[
          styles.round,
          {
            width: size,
            height: size,
            backgroundColor: withAlpha(color, 0.18),
            borderColor: withAlpha(color, 0.45),
          },
          pale,
        ]}
      >
        <Icon name={icon} size={Math.round(0.5 * size)} color={color} />
      </Animated.View>
      {badge && (
        <Animated.View
          style={[
            styles.round,
            {
              top: -0.3 * mark,
              end: -0.45 * mark,
              height: mark,
              minWidth: mark,
              paddingHorizontal: 0.22 * mark,
            },
            { backgroundColor: '#EF4444', borderColor: background },
            loud,
          ]}
        >
          <Text
            color="#FFFFFF"
            allowFontScaling={false}
            style={{ ...typeface(font.bold), fontSize: 0.58 * mark, lineHeight: 0.75 * mark }}
          >
            {badge}
          </Text>
        </Animated.View>
      )}
      <Animated.View
        style={[
          styles.round,
          { bottom: -0.25 * mark, end: -0.25 * mark, width: 1.1 * mark, height: 1.1 * mark },
          { backgroundColor: accent, borderColor: background },
          locked,
        ]}
      >
        <Icon name="lock" size={Math.round(0.62 * mark)} color={contrastOn(accent)} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute' },
  round: {
    position: 'absolute',
    borderRadius: radius.pill,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
