/*
 * Draws the animated scene at the top of the settings from vector shapes, coloured by the theme's
 * accent and a light or dark set of inks. The shapes are grouped in layers, and a layer with a
 * `motion` swings as one piece around its `pivot`. Layers are painted in order, so later ones
 * cover earlier ones. The mascot's parts come from `buddyArt` and are spread over two layers, so
 * the head can move while the body stays put.
 */
import { StyleSheet } from 'react-native';
import { Circle, Ellipse, G, Line, Path, Rect } from 'react-native-svg';
import { isDarkTheme, useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { buddyArt, INKS } from '@/faces/rings/buddyArt';
import { SCENE_LAP_MS, Scene, SceneLayer, Steam, sway, useReduceMotion } from '@/ui';

/** Places the mascot's own drawing within this one. */
const BUDDY = 'translate(56 21.5) scale(1.2)';

/**
 * The later key wins over the duration that `sway` may set. Half a lap lets the tail finish two
 * rounds in one lap of the scene, so both meet again at its end.
 */
const TAIL = { ...sway(9), animationDuration: SCENE_LAP_MS / 2 };

/** Returns the outline of a cogwheel around the origin. */
function cog(radius: number, teeth: number): string {
  // The four corners of one tooth. The first number is the position around the wheel, in parts of
  // the space one tooth gets; the second is the distance from the centre, in parts of the radius.
  // A tooth is 0.6 wide at its foot and 0.34 at its tip, which leaves a gap of 0.4 before the
  // next.
  const corners = [
    [-0.3, 0.74],
    [-0.17, 1],
    [0.17, 1],
    [0.3, 0.74],
  ] as const;
  const points = Array.from({ length: teeth }).flatMap((_, tooth) =>
    corners.map(([turn, reach]) => {
      // For `cog(9, 8)`, the last corner of tooth 0 lies at 2π × 0.3 / 8, or 13.5 degrees, and
      // 0.74 × 9 = 6.66 from the centre. That gives the point '6.48 1.55'.
      const angle = (2 * Math.PI * (tooth + turn)) / teeth;
      return [Math.cos(angle), Math.sin(angle)].map((part) => (part * reach * radius).toFixed(2)).join(' ');
    }),
  );
  // Joins the corners with straight lines. The closing Z draws the gap between the last tooth and
  // the first. As the wheel lies around the origin, its user moves it into place with a
  // `translate` and must give the layer the same point as `pivot`, or it would swing off its
  // centre.
  return `M${points.join('L')}Z`;
}

/** A drawing of the mascot at home: music on, the lamp lit, the cat asleep on its books. */
export function SettingsHero({ rests }: { rests: boolean }) {
  const { theme, colors } = useTheme();
  const { accent } = colors;
  const isDark = isDarkTheme(theme);
  // `outline` is the scene's default ink; `paper` and `tint` fill the objects that don't take the
  // accent.
  const { outline, paper, tint } = isDark ? INKS.dark : INKS.light;
  // Shirt, open book and head are drawn in the mascot's own coordinates, so each group needs the
  // `BUDDY` transform to fit together. It maps x to 56 + 1.2x and y to 21.5 + 1.2y: the cheek at
  // 22.2, 21 lands at 82.64, 46.7. A layer's pivot is given in scene coordinates instead: the
  // head's 89.6 is the mascot's x of 28, midway between its cheeks. The headphones share the
  // head's group and so move with it.
  const art = buddyArt(accent, isDark);

  return (
    <Scene
      width={180}
      height={88.5}
      ink={outline}
      inkWidth={1.7}
      still={useReduceMotion()}
      rests={rests}
      style={styles.scene}
    >
      <SceneLayer>
        <Path d="M46 80C40 44 60 12 92 12S142 46 136 80Z" fill={accent} fillOpacity={0.1} stroke="none" />
      </SceneLayer>
      <SceneLayer motion={sway(2.5)} pivot={[147, 1]}>
        <Path d="M140 24L124 79H172L154 24Z" fill={accent} fillOpacity={0.12} stroke="none" />
        <Line x1={147} y1={1.5} x2={147} y2={14} />
        <Circle cx={147} cy={24} r={3.2} fill={paper} strokeWidth={1.4} />
        <Path d="M136.5 24Q137.5 14 147 14Q156.5 14 157.5 24Z" fill={accent} />
      </SceneLayer>
      <SceneLayer motion={sway(-2)} pivot={[28, 6]}>
        <Path d="M18 15L28 6L38 15" strokeWidth={1.2} />
        <Circle cx={28} cy={6} r={1.3} fill={accent} strokeWidth={1.2} />
        <Rect x={9} y={15} width={38} height={29} rx={5} fill={paper} />
        {[
          [23, 33],
          [29.5, 22],
          [36, 29],
        ].map(([y, knob]) => (
          <G key={y}>
            <Line x1={15} x2={41} y1={y} y2={y} strokeOpacity={0.25} />
            <Line x1={15} x2={knob} y1={y} y2={y} stroke={accent} />
            <Circle cx={knob} cy={y} r={2.3} fill={paper} strokeWidth={1.3} />
          </G>
        ))}
      </SceneLayer>
      <SceneLayer motion={sway(14)} pivot={[117, 18]}>
        <G transform="translate(117 18)" strokeWidth={1.4}>
          <Path d={cog(9, 8)} fill={accent} />
          <Circle r={2.8} fill={paper} />
        </G>
      </SceneLayer>
      <SceneLayer motion={sway(-20)} pivot={[104, 9]}>
        <G transform="translate(104 9)" strokeWidth={1.3}>
          <Path d={cog(6, 6)} fill={paper} />
          <Circle r={1.5} />
        </G>
      </SceneLayer>
      <SceneLayer motion={sway(5)} pivot={[23, 70]}>
        <G strokeWidth={1.4}>
          <Path d="M23 70V58M23 68L18 63M23 68L28 63" />
          <Path d="M23 61Q17.5 55 23 49Q28.5 55 23 61Z" fill={accent} />
          <Path d="M19.5 64.5Q11.5 64.5 11.5 56.5Q19.5 56.5 19.5 64.5Z" fill={paper} />
          <Path d="M26.5 64.5Q34.5 64.5 34.5 56.5Q26.5 56.5 26.5 64.5Z" fill={paper} />
        </G>
      </SceneLayer>
      <SceneLayer>
        <G transform={BUDDY} stroke="none">
          {art.shirt}
          {art.openBook}
        </G>
        <Path d="M16 70H30L28 80H18Z" fill={tint} />
        <Path d="M56.5 72.5Q60.5 72 60 75Q59.6 77.4 56 77" strokeWidth={1.5} />
        <Path d="M45.5 70H57L56 78Q55.7 80 54 80H48.5Q46.8 80 46.5 78Z" fill={paper} />
        <Line x1={48.2} x2={54.3} y1={73.6} y2={73.6} stroke={accent} />
        <Rect x={127} y={74} width={37} height={6} rx={1.8} fill={accent} />
        <Rect x={130} y={68.5} width={32} height={5.5} rx={1.8} fill={paper} />
        <Path d="M136 68.5Q136 54 148 54Q160 54 160 68.5Z" fill={paper} />
        <Path d="M146 56.5V59M150.2 56.5L149.8 59M154 58.3L152.8 60.3" stroke={accent} strokeWidth={1.4} />
        <Path
          d="M128 61L128 53.5L133 56.5H137L142 53.5L142 61Q142.5 68.5 135 68.5Q127.5 68.5 128 61Z"
          fill={paper}
        />
        <Path
          d="M130.6 62Q131.9 63.3 133.2 62M136.8 62Q138.1 63.3 139.4 62M134.7 64.8H135.3"
          strokeWidth={1.1}
        />
        <Path
          d="M122.5 46H126L122.5 50H126M127.5 39H132L127.5 44H132"
          strokeWidth={1.1}
          strokeOpacity={0.55}
        />
        <Path d="M5 80H175" strokeWidth={2} />
        <Path d="M34 84.5H62M68 84.5H74M112 84.5H146" strokeOpacity={0.25} />
      </SceneLayer>
      <SceneLayer motion={sway(4)} pivot={[89.6, 55]}>
        <G transform={BUDDY} stroke="none">
          {art.head}
          <Ellipse cx={22.2} cy={21} rx={1.6} ry={1} fill={accent} fillOpacity={0.45} />
          <Ellipse cx={33.8} cy={21} rx={1.6} ry={1} fill={accent} fillOpacity={0.45} />
          <G stroke={outline} strokeWidth={1.4}>
            <Path d="M23 18.3Q24.5 16.6 26 18.3M30 18.3Q31.5 16.6 33 18.3" strokeWidth={1.2} />
            <Path d="M15.5 16C14.5 -0.5 41.5 -0.5 40.5 16" />
            <Rect x={13.6} y={13.5} width={4.8} height={9} rx={2.4} fill={accent} />
            <Rect x={37.6} y={13.5} width={4.8} height={9} rx={2.4} fill={accent} />
          </G>
        </G>
      </SceneLayer>
      <SceneLayer motion={sway(-8)} pivot={[66, 40]}>
        <Path d="M60.5 30V22.5L66.5 20.5V28" stroke={accent} strokeWidth={1.4} />
        <Circle cx={58.8} cy={30} r={1.1} fill={accent} stroke={accent} />
        <Circle cx={64.8} cy={28} r={1.1} fill={accent} stroke={accent} />
      </SceneLayer>
      <SceneLayer motion={TAIL} pivot={[160, 66]}>
        <Path d="M160 66C166 67 170 65 169.5 60C169 57 170 55 172.5 55" strokeWidth={2.4} />
      </SceneLayer>
      <Steam x={[49.5, 53.5]} y={67} strokeWidth={1.2} strokeOpacity={0.6} />
    </Scene>
  );
}

/**
 * Takes the full width it is given, while the shapes above keep their coordinates in a scene of
 * 180 by 88.5.
 */
const styles = StyleSheet.create({ scene: { width: '100%', marginBottom: space.xs } });
